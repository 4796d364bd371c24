import { logError, provideErrorPost } from './error-log'
import { provideStore } from './store'

let mockLookUp: () => Promise<string>
jest.mock('./public-ip', () => ({ lookUpPublicIp: () => mockLookUp() }))

const post = jest.fn()
provideErrorPost(post)

const provide = (dispatch: (thunk: (...given: unknown[]) => unknown) => unknown) =>
  provideStore({ getState: () => ({}), dispatch } as unknown as Parameters<typeof provideStore>[0])

const runThunks = () =>
  provide((action) => {
    if (typeof action === 'function')
      return action(
        () => undefined,
        () => ({}),
        undefined,
      )
  })

beforeEach(() => {
  post.mockReset().mockResolvedValue({})
  mockLookUp = async () => '203.0.113.7'
  runThunks()
})

const failure = new TypeError('no such field')

test.each([
  ['an error', failure, { errorMessage: 'no such field', errorStack: failure.stack }],
  [
    'a refused request',
    { status: 404 },
    { errorMessage: '{"status":404}', errorStack: 'No stack trace' },
  ],
  ['a text', 'refused', { errorMessage: 'refused', errorStack: 'No stack trace' }],
])('reports %s', async (_, error, expected) => {
  await logError({ error, eventName: '/area/step' })
  expect(post).toHaveBeenCalledTimes(1)
  const [address, record, headers] = post.mock.calls[0]
  expect(address).toMatch(/\/api\/pubui\/mobile\/logs\/error$/)
  expect(record).toMatchObject({ screen: 'unknown/area/step', ...expected })
  expect(record.userAgent).toMatch(/-203\.0\.113\.7$/)
  expect(headers).toEqual({ 'x-kor-brix-token': '' })
})

test('a failing address look-up leaves the address out, and nothing else', async () => {
  mockLookUp = async () => {
    throw new Error('offline')
  }
  await logError({ error: 'x', eventName: '/a' })
  expect(post).toHaveBeenCalledTimes(1)
  expect(post.mock.calls[0][1].userAgent).toMatch(/-$/)
})

test('a log that fails stays quiet', async () => {
  post.mockRejectedValue({ status: 500 })
  await expect(logError({ error: 'x', eventName: '/a' })).resolves.toBeUndefined()
  provide(() => {
    throw new Error('no store')
  })
  await expect(logError({ error: 'x', eventName: '/a' })).resolves.toBeUndefined()
})
