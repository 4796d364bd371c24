import type { InternalAxiosRequestConfig } from 'axios'
import { setClarityUserId } from '#/analytics/clarity'
import { setMatomoUserId } from '#/analytics/tracker'
import { diContainer } from '#/core/registry'
import {
  getNotificationsData,
  updateNotificationSettings,
} from '#/features/account/account-setting-slice'
import { getProfileData } from '#/features/account/my-account-slice'
import { detechtUserState, mobileLogin } from '#/features/account/session-actions'
import { removeAccount, signOut } from '#/features/account/sign-out'
import {
  AsyncfetchSavedProperties,
  toggleSearchModal,
  updateSelectedSearchtext,
} from '#/features/home/home-slice'
import { setNotificationAllowed } from '#/features/notifications/notification-slice'
import {
  getPendingNotificationUrl,
  setPendingNotificationUrl,
} from '#/features/notifications/push-service'
import { addFriendsEmailAddress } from '#/features/saved/msp-slice'
import { deletePushToken } from '#/platform/push-messages'
import { getUserToken, navigateToAppStack, navigateToAuthStack } from '#/shell/session'
import { store } from '#/shell/store'
import { openToastHost } from '#/shell/toasts'
import { provide } from './provide'
import { queryClient } from './query-cache'
import { SrCacheService } from './services/sr-cache-service'

const mockStored = new Map<string, string>()
jest.mock('#/platform/async-store', () => ({
  asyncStore: {
    get: async (key: string) => mockStored.get(key) ?? null,
    set: async (key: string, text: string) => mockStored.set(key, text),
    remove: async (key: string) => mockStored.delete(key),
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
  deletePushToken: jest.fn(),
  onPushTokenChange: () => () => {},
}))
jest.mock('#/platform/cookies', () => ({
  getCookies: async () => ({}),
  clearCookies: async () => {},
}))
jest.mock('./debugging', () => ({}))
jest.mock('#/analytics/tracker')
jest.mock('#/analytics/clarity', () => ({
  setClarityUserId: jest.fn(),
  setClarityUserIdForLogin: jest.fn(),
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn(), provideErrorPost: jest.fn() }))
jest.mock('#/analytics/visitor-record', () => ({
  ...jest.requireActual('#/analytics/visitor-record'),
  getAnalyticsRecord: async () => undefined,
}))

/** What the back end answers to a path that ends like this; a number fails with that status. */
let mockAnswers: Record<string, object | string | number> = {}
const mockAsked: string[] = []

provide()
jest.mock('axios', () => {
  const axios = jest.requireActual('axios')
  axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    const [address = ''] = String(config.url).split('?')
    mockAsked.push(address)
    const answer = await (Object.entries(mockAnswers).find(([path]) =>
      address.endsWith(path),
    )?.[1] ?? {})
    const reply = typeof answer === 'number' ? { status: answer } : { status: 200, data: answer }
    return { ...reply, config, headers: {} }
  }
  return axios
})

const ada = { email: 'ada@example.com', firstName: 'Ada', lastName: 'Lovelace' }
const answers = {
  '/login': { data: { ...ada, token: 'session-1', subscriberId: 7, isNewUser: false } },
  '/subscriber/profile/': { data: { profile: ada, situations: { buying: { buyBedrooms: 3 } } } },
  '/subscriber/notifications': { success: true, data: { nglEmail: true, privacyOptIn: true } },
  '/shortlist-listings': { data: { onMarketListings: [{ id: 1 }] } },
  '/login/logout': { success: true },
  '/delete-subscriber/': { success: true },
}

const silence = new Promise(() => {})

const toasts: string[] = []
openToastHost(({ message }) => toasts.push(message), false)
diContainer.register('SrCacheService', SrCacheService)
jest.useFakeTimers()

/** Long enough for the next failure to be told again, and for whoever waits for an answer. */
const settle = () => jest.advanceTimersByTimeAsync(7000)

// That the device has asked for the permission holds for its next user too.
store.dispatch(setNotificationAllowed(true))
navigateToAuthStack()
const signedOut = store.getState()

beforeEach(async () => {
  mockAnswers = { ...answers }
  await store.dispatch(mobileLogin('ticket'))
  navigateToAppStack()
  await store.dispatch(getProfileData())
  await store.dispatch(getNotificationsData())
  await store.dispatch(AsyncfetchSavedProperties())
  store.dispatch(updateSelectedSearchtext('Kew'))
  store.dispatch(toggleSearchModal(true))
  store.dispatch(addFriendsEmailAddress('ben@example.com'))
  mockStored.set('korUser', JSON.stringify({ userId: 7, ...ada }))
  await setPendingNotificationUrl('tarnwick://ada')
  queryClient.setQueryData(['inbox'], [{ id: 1 }])
  await settle()
  toasts.length = mockAsked.length = 0
  jest.clearAllMocks()
})

test.each([
  ['a logout', signOut, {}],
  ['a logout that the back end refuses', signOut, { '/login/logout': { success: false } }],
  ['a logout without a network', signOut, { '/login/logout': 400, 'logout-device': 400 }],
  ['a logout that nobody answers', signOut, { '/login/logout': silence, 'logout-device': silence }],
  ['a logout of an expired session', signOut, { '/login/logout': 401, 'logout-device': 401 }],
  ['the deletion of the account', removeAccount, {}],
  ['an answer 401', () => store.dispatch(getProfileData()), { '/subscriber/profile/': 401 }],
])('%s leaves nothing of the user behind', async (_, end, changed) => {
  expect(store.getState().myAccount.situations.buying.buyBedrooms).toBe(3)
  const mapHomes = diContainer.get('SrCacheService')
  mockAnswers = { ...answers, ...changed }
  end()
  await settle()

  expect(store.getState()).toEqual(signedOut)
  expect([...mockStored.entries()].join()).not.toMatch(/ada|lovelace|session-1|7|consent/i)
  expect([getUserToken(), getPendingNotificationUrl()]).toEqual(['', undefined])
  expect(queryClient.getQueryData(['inbox'])).toBeUndefined()
  expect(diContainer.get('SrCacheService')).not.toBe(mapHomes)
  expect(deletePushToken).toHaveBeenCalled()
  expect(setMatomoUserId).toHaveBeenLastCalledWith('')
  expect(setClarityUserId).toHaveBeenLastCalledWith(0)
  expect(await store.dispatch(detechtUserState()).unwrap()).toEqual({
    isLoggedIn: false,
    token: '',
    subscriberId: 0,
  })
})

test.each([
  ['refuses', { success: false }],
  ['fails at', 500],
  ['answers unreadably', '<html>'],
  ['does not confirm', Promise.resolve(null)],
])('an account whose deletion the back end %s stays signed in', async (_, answer) => {
  const before = store.getState().login
  mockAnswers = { ...answers, '/delete-subscriber/': answer }
  await removeAccount()
  await settle()

  expect(store.getState().login).toEqual(before)
  expect(mockStored.get('token')).toBe('session-1')
  expect(toasts).toEqual(['Something went wrong, please try again!'])
  expect(mockAsked.at(-1)).toMatch(/register-device$/)
})

test('what the last user asked for does not reach the next one', async () => {
  const late = (answer: object | number) => new Promise((give) => setTimeout(give, 10_000, answer))
  mockAnswers = {
    ...answers,
    '/subscriber/notifications/': late({ success: true }),
    '/subscriber/profile/': late(answers['/subscriber/profile/']),
    '/shortlist-listings': late(401),
  }
  store.dispatch(updateNotificationSettings({ settingName: 'privacyOptIn', isSendEmail: false }))
  store.dispatch(getProfileData())
  store.dispatch(AsyncfetchSavedProperties())
  await signOut()

  mockAnswers = { '/login': { data: { email: 'ben@example.com', token: 'session-2' } } }
  await store.dispatch(mobileLogin('ticket'))
  await settle()
  const asBenCame = [store.getState(), [...mockStored], [...toasts]]
  await jest.advanceTimersByTimeAsync(10_000)
  expect([store.getState(), [...mockStored], toasts]).toEqual(asBenCame)
})
