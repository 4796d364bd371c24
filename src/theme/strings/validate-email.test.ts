import { validateEmail } from './validate-email'

const wrong = 'Please enter a valid email address.'

test.each([
  ['', 'Email field is required'],
  ['ann.lee-2@example.com.au', ''],
  ['ann@mail-host.co', ''],
  ['ann@example.info', ''],
  ['ann@mail.example.com', ''],
  ['ann..lee@example.com', wrong],
  ['.ann@example.com', wrong],
  ['ann+homes@example.com', wrong],
  ['ännchen@example.com', wrong],
  ['ann@example', wrong],
  [' ann@example.com', wrong],
])('"%s"', (value, message) => {
  expect(validateEmail(value, 'Email')).toBe(message)
})

test('a long text without an @ is refused at once', () => {
  const start = performance.now()
  expect(validateEmail('a'.repeat(50_000))).toBe(wrong)
  expect(performance.now() - start).toBeLessThan(1000)
})
