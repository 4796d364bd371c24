// By its full name, or the phones' file would answer.
const { share } = jest.requireActual<typeof import('./share')>('./share.ts')

const content = { message: 'Come and see', url: 'https://example.com/home' }

function standIn(browser: object) {
  Object.defineProperty(globalThis, 'navigator', { value: browser, configurable: true })
}

test('a browser without a share sheet copies text and address', async () => {
  const writeText = jest.fn()
  standIn({ clipboard: { writeText } })
  expect(await share(content)).toBe('copied')
  expect(writeText).toHaveBeenCalledWith('Come and see\nhttps://example.com/home')
})

test('closing the share sheet is no failure, a refusal is one', async () => {
  standIn({ share: () => Promise.reject(new DOMException('closed', 'AbortError')) })
  expect(await share(content)).toBe('cancelled')
  standIn({ share: () => Promise.reject(new DOMException('no', 'NotAllowedError')) })
  await expect(share(content)).rejects.toThrow('no')
})
