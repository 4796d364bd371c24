import { compareSemver } from './store-version'

test.each([
  ['3.1', '3.1.0', 0],
  ['3.10.0', '3.9.5', 1],
  ['3.1.9', '3.2.0', -1],
  ['4.0', '4', 0],
  ['', '1', -1],
])('compares %j with %j', (a, b, expected) => {
  expect(compareSemver(a, b)).toBe(expected)
})
