import { configureStore } from '@reduxjs/toolkit'
import type { AuthSessionResult } from '#/platform/auth-session'
import { provideStore, store } from '#/shell/store'
import { loginReducer } from '../login-slice'
import { handleDeepLinkUrl, onLoginWithSocial, socialSignInTypes } from './social-sign-in'

let mockResult: AuthSessionResult
let mockUrl = ''
jest.mock('#/platform/auth-session', () => ({
  openAuthSession: async (url: string) => {
    mockUrl = url
    return mockResult
  },
  closeAuthSession: async () => {},
}))
const mockAlerts: string[] = []
jest.mock('./system-alert', () => ({
  showSystemAlert: (title: string) => mockAlerts.push(title),
}))
const mockTickets: string[] = []
jest.mock('#/shell/requests', () => ({
  get: async () => ({ status: 200, data: {} }),
  post: async (address: string, body: { guid: string }) => {
    if (address.endsWith('/login')) mockTickets.push(body.guid)
    return Promise.reject({ status: 500 })
  },
}))
jest.mock('#/analytics/tracker', () => ({ trackMatomoEvent: async () => {} }))
jest.mock('#/analytics/clarity', () => ({}))
jest.mock('#/features/notifications/push-service', () => ({}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/analytics/visitor-record', () => ({
  getAnalyticsRecord: async () => undefined,
  transformAnalyticsRecord: () => null,
}))
jest.mock('#/platform/async-store', () => ({ asyncStore: { get: async () => null } }))

const isInProgress = () => store.getState().login.isSocialLoginInProgress

beforeEach(() => {
  mockAlerts.length = mockTickets.length = 0
  provideStore(
    configureStore({ reducer: { login: loginReducer } }) as unknown as Parameters<
      typeof provideStore
    >[0],
  )
})

test.each`
  query                            | alerts       | tickets
  ${'state=STATE&guid=g1'}         | ${[]}        | ${['g1']}
  ${'state=STATE&guid=g1&guid=g2'} | ${[]}        | ${[]}
  ${'state=STATE'}                 | ${['Error']} | ${[]}
  ${'state=stale&guid=g1'}         | ${['Error']} | ${[]}
`('a page that leads back with $query', async ({ query, alerts, tickets }) => {
  mockResult = 'returned'
  await store.dispatch(onLoginWithSocial({ socialType: socialSignInTypes.apple }))
  const asked = new URL(mockUrl).searchParams
  expect(asked.get('identity_provider')).toBe('SignInWithApple')
  expect(store.getState().login.socialType).toBe('Apple')
  expect(isInProgress()).toBe(true)

  const state = asked.get('state') ?? ''
  await store.dispatch(handleDeepLinkUrl(`tarnwick://auth?${query.replace('STATE', state)}`))
  expect([mockAlerts, mockTickets]).toEqual([alerts, tickets])
  // No session came of it, so the buttons must work again.
  expect(isInProgress()).toBe(false)
})

test.each([
  ['tarnwick://auth?state=&guid=stranger', 1],
  ['tarnwick://push-notification-action?%7B%7D', 0],
])('without an attempt %s signs nobody in', async (link, alerts) => {
  await store.dispatch(handleDeepLinkUrl(link))
  expect([mockAlerts.length, mockTickets]).toEqual([alerts, []])
})

test.each<AuthSessionResult>(['cancelled', 'unavailable'])('an attempt ends %s', async (result) => {
  mockResult = result
  await store.dispatch(onLoginWithSocial({ socialType: socialSignInTypes.google }))
  expect(isInProgress()).toBe(false)
})
