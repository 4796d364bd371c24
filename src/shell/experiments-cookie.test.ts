import type { AxiosResponse } from 'axios'
import { logError } from './error-log'
import { handleResponseCookies, parseExperiments } from './experiments-cookie'

jest.mock('#/platform/cookies', () => ({ getCookies: async () => ({ v_experiments: '%E0%A4%A' }) }))
jest.mock('./error-log', () => ({ logError: jest.fn() }))
jest.mock('./store', () => ({ store: { dispatch: jest.fn() } }))

test.each([
  ['', {}],
  ['map%3Anew%2C%20price%3Aold', { map: 'new', price: 'old' }],
  ['map:new, broken, :nameless, map:newer:extra', { map: 'newer' }],
])('the experiments in %j', (cookie, expected) => {
  expect(parseExperiments(cookie)).toEqual(expected)
})

test('a cookie that cannot be read is reported once, not with the answer to each report', async () => {
  const answer = { config: { url: 'https://site.test/api' } } as AxiosResponse
  for (let count = 0; count < 3; count++) await handleResponseCookies(answer)
  expect(logError).toHaveBeenCalledTimes(1)
})
