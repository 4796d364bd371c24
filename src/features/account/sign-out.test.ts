import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { getUserToken, provideSignOut } from '#/shell/session'
import { endSession } from '#/shell/session/sign-out'
import { provideStore, store } from '#/shell/store'
import { openToastHost } from '#/shell/toasts'
import { notificationReducer } from '../notifications/notification-slice'
import { accountSettingReducer, getNotificationsData } from './account-setting-slice'
import { loginReducer } from './login-slice'
import { getProfileData, myAccountReducer } from './my-account-slice'
import { detechtUserState, mobileLogin } from './session-actions'
import { removeAccount, signOut, signOutSteps } from './sign-out'

const mockStored = new Map<string, string>()
jest.mock('#/platform/async-store', () => ({
  asyncStore: {
    get: async (key: string) => mockStored.get(key) ?? null,
    set: async (key: string, text: string) => mockStored.set(key, text),
    setMany: async (texts: Record<string, string>) => {
      for (const [key, text] of Object.entries(texts)) mockStored.set(key, text)
    },
    getMany: async (keys: string[]) =>
      Object.fromEntries(keys.map((key) => [key, mockStored.get(key) ?? null])),
    removeMany: async (keys: string[]) => {
      for (const key of keys) mockStored.delete(key)
    },
  },
}))
jest.mock('#/platform/sync-store', () => ({
  syncStore: {
    getText: (key: string) => mockStored.get(key),
    set: (key: string, text: string) => mockStored.set(key, text),
    remove: (key: string) => mockStored.delete(key),
  },
}))
jest.mock('#/platform/notifications', () => ({
  cancelAllNotifications: async () => {},
  prepareNotifications: async () => {},
  getBadge: async () => 0,
  setBadge: async () => {},
}))
jest.mock('#/platform/push-messages', () => ({
  getPushToken: async () => 'push-1',
  onPushTokenChange: () => () => {},
}))
jest.mock('#/analytics/tracker', () => ({
  setMatomoUserId: async () => {},
  trackMatomoEvent: async () => {},
}))
jest.mock('#/analytics/clarity', () => ({
  setClarityUserId: async () => true,
  setClarityUserIdForLogin: async () => true,
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn(), provideErrorPost: jest.fn() }))
jest.mock('#/ui/visitor-record', () => ({
  ...jest.requireActual('#/ui/visitor-record'),
  getAnalyticsRecord: async () => undefined,
}))

/** What the back end answers to a path that ends like this; a number refuses with that status. */
let mockAnswers: Record<string, object | number> = {}
const mockAsked: string[] = []
jest.mock('#/shell/requests', () => {
  const ask = async (address: string) => {
    mockAsked.push(address)
    const answer = Object.entries(mockAnswers).find(([path]) => address.endsWith(path))?.[1] ?? {}
    return typeof answer === 'number'
      ? Promise.reject({ status: answer })
      : { status: 200, data: answer }
  }
  return { get: ask, post: ask }
})

const ada = { email: 'ada@example.com', firstName: 'Ada', lastName: 'Lovelace' }
const answers = {
  '/login': { data: { ...ada, token: 'session-1', subscriberId: 7, isNewUser: false } },
  '/subscriber/profile/': { data: { profile: ada, situations: { buying: { buyBedrooms: 3 } } } },
  '/subscriber/notifications': { success: true, data: { nglEmail: true, privacyOptIn: true } },
  '/login/logout': { success: true },
  '/delete-subscriber/': { success: true },
}

provideStore(
  configureStore({
    reducer: combineReducers({
      login: loginReducer,
      myAccount: myAccountReducer,
      accountSetting: accountSettingReducer,
      notification: notificationReducer,
    }),
  }) as unknown as Parameters<typeof provideStore>[0],
)
const clearQueries = jest.fn()
provideSignOut(signOutSteps(clearQueries))

const toasts: string[] = []
openToastHost(({ message }) => toasts.push(message), false)

const signedOut = store.getState()

beforeEach(async () => {
  mockAnswers = { ...answers }
  await store.dispatch(mobileLogin('ticket'))
  await store.dispatch(getProfileData())
  await store.dispatch(getNotificationsData())
  mockStored.set('korUser', JSON.stringify({ userId: 7, ...ada }))
  toasts.length = mockAsked.length = 0
  clearQueries.mockClear()
})

test.each([
  ['a logout', signOut, {}],
  ['a logout that the back end refuses', signOut, { '/login/logout': { success: false } }],
  ['a logout without a network', signOut, { '/login/logout': 400, 'logout-device': 400 }],
  ['the deletion of the account', removeAccount, {}],
  ['a session that the back end has ended', endSession, {}],
])('%s leaves nothing of the user behind', async (_, end, changed) => {
  expect(store.getState().myAccount.situations.buying.buyBedrooms).toBe(3)
  mockAnswers = { ...answers, ...changed }
  await end()

  expect(store.getState()).toEqual(signedOut)
  expect([...mockStored.entries()].join()).not.toMatch(/ada|lovelace|session-1|7/i)
  expect(getUserToken()).toBe('')
  expect(clearQueries).toHaveBeenCalled()
  expect(await store.dispatch(detechtUserState()).unwrap()).toEqual({
    isLoggedIn: false,
    token: '',
    subscriberId: 0,
  })
})

test.each([
  ['refuses', { success: false }, ['Something went wrong, please try again!']],
  // The failed request has told the user already.
  ['fails at', 500, []],
])('an account whose deletion the back end %s stays signed in', async (_, answer, told) => {
  const before = store.getState().login
  mockAnswers = { ...answers, '/delete-subscriber/': answer }
  await removeAccount()
  await new Promise(setImmediate)

  expect(store.getState().login).toEqual(before)
  expect(mockStored.get('token')).toBe('session-1')
  expect(toasts).toEqual(told)
  expect(mockAsked.at(-1)).toMatch(/register-device$/)
})

test('what the last user asked for does not reach the next one', async () => {
  const late = store.dispatch(getProfileData())
  await endSession()
  await late
  expect(store.getState().myAccount).toEqual(signedOut.myAccount)
})
