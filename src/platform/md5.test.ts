import { createHash } from 'node:crypto'

// By its full name, or the phones' file would answer.
const { md5 } = jest.requireActual<typeof import('./md5')>('./md5.ts')

test.each([
  '',
  'a',
  'ü'.repeat(40),
  'x'.repeat(55),
  'x'.repeat(56),
  'x'.repeat(64),
  'x'.repeat(999),
])('the digest of "%s" is the one that others work out', async (text) => {
  expect(await md5(text)).toBe(createHash('md5').update(text).digest('hex'))
})
