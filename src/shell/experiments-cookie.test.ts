import { parseExperiments } from './experiments-cookie'

jest.mock('#/platform/cookies', () => ({}))
jest.mock('./error-log', () => ({}))

test.each([
  ['', {}],
  ['map%3Anew%2C%20price%3Aold', { map: 'new', price: 'old' }],
  ['map:new, broken, :nameless, map:newer:extra', { map: 'newer' }],
])('the experiments in %j', (cookie, expected) => {
  expect(parseExperiments(cookie)).toEqual(expected)
})
