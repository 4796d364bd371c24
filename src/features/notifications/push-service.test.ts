import { configureStore } from '@reduxjs/toolkit'
import type { LocalNotification } from '#/platform/notifications'
import { provideStore, store } from '#/shell/store'
import { NotificationType } from './notification-enums'
import { getNotificationDetails, notificationReducer } from './notification-slice'
import type * as PendingNotification from './pending-notification'
import {
  clearAllNotifications,
  createChannelAndGetToken,
  deleteDevicePushToken,
  getPushNotificationUrl,
  listenNotificationBackgroundEvent,
  listenNotificationForegroundEvent,
  onMessageReceived,
} from './push-service'

const mockStored = new Map<string, string>()
jest.mock('#/platform/async-store', () => ({
  asyncStore: {
    get: async (key: string) => mockStored.get(key) ?? null,
    set: async (key: string, text: string) => mockStored.set(key, text),
    remove: async (key: string) => mockStored.delete(key),
  },
}))

const mockTray = { shown: [] as LocalNotification[], badge: 0 }
jest.mock('#/platform/notifications', () => ({
  prepareNotifications: async () => {},
  showNotification: async (content: Omit<LocalNotification, 'id'>) => {
    mockTray.shown.push({ ...content, id: String(mockTray.shown.length) })
  },
  cancelNotification: async (id: string) => {
    mockTray.shown = mockTray.shown.filter((one) => one.id !== id)
  },
  cancelAllNotifications: async () => {
    mockTray.shown = []
  },
  getBadge: async () => mockTray.badge,
  setBadge: async (count: number) => {
    mockTray.badge = count
  },
}))

const mockDeleteToken = jest.fn()
const mockGetToken = jest.fn(async () => 'push-1')
let mockRefreshToken: (token: string) => void
jest.mock('#/platform/push-messages', () => ({
  deletePushToken: () => mockDeleteToken(),
  getPushToken: () => mockGetToken(),
  onPushTokenChange: (listener: typeof mockRefreshToken) => {
    mockRefreshToken = listener
    return () => {}
  },
}))

const mockOpened: string[] = []
jest.mock('#/platform/links', () => ({ openLink: async (url: string) => mockOpened.push(url) }))

const mockRequests: unknown[] = []
jest.mock('#/shell/requests', () => ({
  get: async (address: string) => {
    mockRequests.push(address.split('/mobile/')[1])
    const id = Number(address.split('/').at(-1)?.replace('?', ''))
    if (id === 1) await new Promise((resolve) => setTimeout(resolve, 5))
    return { status: 200, data: { data: { listings: [{ id }] } } }
  },
  post: async (_address: string, body: { fcmToken: string; fromWhere: string }) => {
    mockRequests.push([body.fcmToken, body.fromWhere])
    return { status: 200, data: {} }
  },
}))
let mockUserToken = ''
jest.mock('#/shell/session/token', () => ({
  getLoginToken: () => mockUserToken,
  sessionHeader: (token = mockUserToken) => ({ 'x-kor-brix-token': token }),
}))
jest.mock('#/analytics/tracker')
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

const settle = () => new Promise((resolve) => setTimeout(resolve, 0))

const data = { notificationId: '7', notificationType: 'x', title: 'Sold? 50% & more', body: 'é' }
const key = 'PENDING_NOTIFICATION_URL'

beforeEach(() => {
  mockStored.clear()
  mockStored.set('isLoggedIn', 'true')
  Object.assign(mockTray, { shown: [], badge: 0 })
  mockOpened.length = 0
  mockRequests.length = 0
  provideStore(configureStore({ reducer: { notification: notificationReducer } as never }))
})

/** The module as a new launch finds it: its memory is empty, the device's store is not. */
function launch() {
  let pending: typeof PendingNotification | undefined
  jest.isolateModules(() => {
    pending = require('./pending-notification')
  })
  if (!pending) throw new Error('The module did not load')
  return pending
}

test('a pending link holds at once, outlives the launch and is given once', async () => {
  const first = launch()
  const writing = first.setPendingNotificationUrl('tarnwick://one')
  expect(first.getPendingNotificationUrl()).toBe('tarnwick://one')
  await writing

  const second = launch()
  expect(second.getPendingNotificationUrl()).toBeUndefined()
  // The app asks twice when it starts and comes to the foreground in the same moment.
  const open = async () => {
    await second.loadPendingNotificationUrl()
    return second.consumePendingNotificationUrl()
  }
  expect(await Promise.all([open(), open()])).toEqual(['tarnwick://one', undefined])
  expect(mockStored.has(key)).toBe(false)
})

test('the link carries the whole data behind its only question mark', () => {
  const [, text = '', ...rest] = getPushNotificationUrl(data).split('?')
  expect(rest).toEqual([])
  expect(JSON.parse(decodeURIComponent(text))).toEqual(data)
})

test('messages are shown and counted, and a press in the foreground opens its link', async () => {
  await Promise.all([onMessageReceived({ data }), onMessageReceived({ data: { title: 'No id' } })])
  await onMessageReceived({})
  expect(mockTray).toMatchObject({ shown: [{ title: data.title, data }, {}], badge: 2 })
  expect(store.getState().notification.hasNotification).toBe(true)
  expect(mockStored.get('has_notification')).toBe('true')

  const [withId, withoutId] = mockTray.shown as [LocalNotification, LocalNotification]
  await listenNotificationForegroundEvent({ type: 'dismissed', notification: withoutId })
  await settle()
  expect(mockTray.badge).toBe(1)

  await listenNotificationForegroundEvent({ type: 'pressed', notification: withoutId })
  await settle()
  expect(mockOpened).toEqual([])
  expect(mockTray).toMatchObject({ shown: [withId], badge: 0 })

  await listenNotificationForegroundEvent({ type: 'pressed', notification: withId })
  await settle()
  expect(mockOpened).toEqual([getPushNotificationUrl(data)])
  expect(mockTray.shown).toEqual([])
})

test('a press in the background leaves the link for when the app is in front', async () => {
  const notification = { id: '1', title: '', body: '', data }
  await listenNotificationBackgroundEvent({ type: 'pressed', notification })
  await settle()
  expect(mockOpened).toEqual([])
  expect(mockStored.get(key)).toBe(getPushNotificationUrl(data))
})

test.each([
  ['abc-1_2', NotificationType.singleShortlistListing, 'shortlist-listing/details/abc-1_2'],
  [12, NotificationType.multipleSavedSearchListings, 'search-filter/details/12'],
  ['../../login/logout', NotificationType.singleShortlistListing, undefined],
  ['1?x=', NotificationType.singleShortlistListing, undefined],
  ['', NotificationType.singleShortlistListing, undefined],
  ['12', 'constructor', undefined],
])('notification %p of type %p is asked for at %p', async (id, type, path) => {
  await store.dispatch(getNotificationDetails({ userToken: 'token', type, id }))
  expect(mockRequests).toEqual(path ? [`push-notification/${path}`] : [])
})

test('the details are those of the notification opened last', async () => {
  const type = NotificationType.singleShortlistListing
  const open = (id: number) => store.dispatch(getNotificationDetails({ userToken: 't', type, id }))
  await Promise.all([open(1), open(2)])
  expect(store.getState().notification.notificationDetails).toEqual({ listings: [{ id: 2 }] })
})

test('a new push token is registered for whoever is signed in, and for nobody else', async () => {
  await createChannelAndGetToken('', 'whenInitialize')
  expect(mockRequests).toEqual([])

  mockUserToken = 'token'
  await createChannelAndGetToken('token', 'whenInitialize')
  mockRefreshToken('push-2')
  await settle()
  mockUserToken = ''
  mockRefreshToken('push-3')
  await settle()
  expect(mockRequests).toEqual([
    ['push-1', 'whenInitialize'],
    ['push-2', 'whenRefreshToken'],
  ])
})

test('a phone that had no push token when it was asked is registered when it has one', async () => {
  mockUserToken = 'token'
  mockRefreshToken = () => {}
  mockGetToken.mockRejectedValueOnce(new Error('Not yet'))
  await createChannelAndGetToken('token', 'whenInitialize')
  mockRefreshToken('push-1')
  await settle()
  mockUserToken = ''
  expect(mockRequests).toEqual([['push-1', 'whenRefreshToken']])
})

test('a message for a user who has signed out is not shown', async () => {
  mockStored.delete('isLoggedIn')
  await onMessageReceived({ data })
  expect(mockTray).toEqual({ shown: [], badge: 0 })
  expect(store.getState().notification.hasNotification).toBe(false)
})

test('a push token that could not be deleted is not registered for the next user', async () => {
  mockDeleteToken.mockRejectedValueOnce(new Error('No network'))
  await deleteDevicePushToken()
  mockDeleteToken.mockImplementation(async () => mockRequests.push('deleted'))
  for (const from of ['whenLogin', 'whenInitialize'] as const) {
    await createChannelAndGetToken('token', from)
    await settle()
  }
  expect(mockRequests).toEqual(['deleted', ['push-1', 'whenLogin'], ['push-1', 'whenInitialize']])
})

test('clearing leaves no notification and no unread mark', async () => {
  await onMessageReceived({ data })
  await clearAllNotifications()
  expect(mockTray).toEqual({ shown: [], badge: 0 })
  expect(mockStored.get('has_notification')).toBe('false')
})
