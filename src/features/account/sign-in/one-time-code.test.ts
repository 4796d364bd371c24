import { enterText, transformOTP } from './one-time-code'

test.each`
  code      | index | text               | result    | next
  ${'....'} | ${0}  | ${'4'}             | ${'4...'} | ${1}
  ${'4...'} | ${0}  | ${''}              | ${'....'} | ${0}
  ${'4...'} | ${1}  | ${'a'}             | ${null}   | ${null}
  ${'4...'} | ${0}  | ${'47'}            | ${'47..'} | ${2}
  ${'42..'} | ${0}  | ${'47'}            | ${'72..'} | ${1}
  ${'42..'} | ${0}  | ${'74'}            | ${'72..'} | ${1}
  ${'....'} | ${0}  | ${'0427'}          | ${'0427'} | ${4}
  ${'12..'} | ${2}  | ${'Code: 04 27\n'} | ${'0427'} | ${4}
`('"$text" in cell $index of $code', ({ code, index, text, result, next }) => {
  const cells = [...code].map((digit) => digit.replace('.', ''))
  const entry = enterText(cells, index, text)
  expect(entry?.cells.map((cell) => cell || '.').join('') ?? null).toBe(result)
  expect(entry?.next ?? null).toBe(next)
})

test.each([
  [['0', '4', '2', '7'], 427],
  [['0', '4', '2', ''], 0],
])('the code %j is sent as %i', (cells, sent) => {
  expect(transformOTP(cells)).toBe(sent)
})
