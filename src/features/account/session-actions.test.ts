import { configureStore } from '@reduxjs/toolkit'
import { provideStore, store } from '#/shell/store'
import { openToastHost } from '#/shell/toasts'
import { loginReducer } from './login-slice'
import { otpVerify } from './session-actions'

jest.mock('#/analytics/clarity', () => ({}))
jest.mock('#/features/notifications/push-service', () => ({ createChannelAndGetToken: () => {} }))
jest.mock('#/platform/async-store', () => ({ asyncStore: { setMany: async () => {} } }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/analytics/visitor-record', () => ({
  getAnalyticsRecord: jest.fn(),
  transformAnalyticsRecord: jest.fn(),
}))

let mockExchange: object | undefined
jest.mock('#/shell/requests', () => ({
  post: async (address: string) => {
    if (!address.endsWith('/login')) return { data: { data: { guid: 'ticket' } } }
    return mockExchange ? { data: await mockExchange } : Promise.reject({ status: 503 })
  },
}))

provideStore(configureStore({ reducer: { login: loginReducer } as never }))
const toasts: string[] = []
openToastHost(({ message }) => toasts.push(message), false)

test.each([
  ['is refused', { success: false, message: 'Account locked' }, ['Account locked']],
  ['gives no token', { data: {} }, ['Something went wrong, please try again!']],
  // The failed request has told the user already.
  ['fails', undefined, []],
])('a right code whose exchange %s has to be replaced', async (_, exchange, told) => {
  mockExchange = exchange
  toasts.length = 0
  const answer = await store.dispatch(otpVerify({ transformedOTP: 1234, email: 'a@b.c' })).unwrap()
  expect(answer).toMatchObject({ success: false, needsNewCode: true })
  expect(toasts).toEqual(told)
})

test('a sign-in that the user has called off signs nobody in', async () => {
  let answer = (_: object) => {}
  mockExchange = new Promise((resolve) => {
    answer = resolve
  })
  toasts.length = 0
  const check = store.dispatch(otpVerify({ transformedOTP: 1234, email: 'a@b.c' }))
  await new Promise(setImmediate)
  check.abort()
  answer({ data: { token: 'session' } })
  await new Promise(setImmediate)
  expect([store.getState().login.profile.token, toasts]).toEqual(['', []])
})
