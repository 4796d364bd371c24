import { asyncStore } from '#/platform/async-store'
import { openLink } from '#/platform/links'
import {
  cancelAllNotifications,
  cancelNotification,
  getBadge,
  type LocalNotification,
  type NotificationEvent,
  prepareNotifications,
  requestNotificationPermission,
  setBadge,
  showNotification,
} from '#/platform/notifications'
import {
  deletePushToken,
  getPushToken,
  onPushTokenChange,
  type PushMessage,
} from '#/platform/push-messages'
import { pushNotificationActionUrl } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { getIsLoggedIn } from '#/shell/session/stored-login'
import { getLoginToken } from '#/shell/session/token'
import { HAS_NOTIFICATION, NOTIFICATION_ALLOWED } from '#/shell/session-keys'
import { store } from '#/shell/store'
import { isAndroid, isAndroid13OrAbove } from '#/theme/device-constants'
import { onNotificationPressMatomo } from './notification-analytics'
import { NotificationAppState, RegisterDeviceFromWhere } from './notification-enums'
import { registerDevice, setHasNotification, setNotificationAllowed } from './notification-slice'
import { setPendingNotificationUrl } from './pending-notification'

export { setLocalHasNotification, setLocalNotificationAllowed } from './notification-flags'
export * from './pending-notification'

type Data = LocalNotification['data']
type Pressed = Partial<Pick<LocalNotification, 'id' | 'data'>>

/** These functions run without a screen and without a caller that could react to a failure. */
const logFailure = (name: string, error: unknown) => {
  logError({ error, eventName: `/notificationService/${name}` })
}

// Permission and registration

/** Asks the user whether the app may notify. The inbox shows from then on, whatever the answer. */
export async function requestUserPermission(): Promise<boolean> {
  try {
    const isGranted = (isAndroid && !isAndroid13OrAbove) || (await requestNotificationPermission())
    store.dispatch(setNotificationAllowed(true))
    return isGranted
  } catch (error) {
    logFailure('requestUserPermission', error)
    store.dispatch(setNotificationAllowed(false))
    return false
  }
}

export async function createChannelAndGetToken(
  userToken: string,
  fromWhere: RegisterDeviceFromWhere,
): Promise<void> {
  if (!userToken) return
  await createNotificationChannels()
  await getFCMToken(userToken, fromWhere)
}

export async function createNotificationChannels(): Promise<void> {
  try {
    await prepareNotifications()
  } catch (error) {
    logFailure('createNotificationChannels', error)
  }
}

/** Stored for as long as the device's push token is that of a session that has ended. */
const STALE_PUSH_TOKEN = 'stale_push_token'

let stopTokenRefresh: (() => void) | undefined

export async function getFCMToken(
  userToken: string,
  fromWhere: RegisterDeviceFromWhere,
): Promise<void> {
  try {
    if (await asyncStore.get(STALE_PUSH_TOKEN)) await deleteDevicePushToken()
    const fcmToken = await getPushToken()
    if (fcmToken) store.dispatch(registerDevice({ fcmToken, userToken, fromWhere }))
  } catch (error) {
    logFailure('getFCMToken', error)
  }
  // A device that could not be registered is when its token comes.
  stopTokenRefresh?.()
  stopTokenRefresh = onPushTokenChange(registerRefreshedToken)
}

/** The session may have ended since the device was registered, or be that of somebody else. */
async function registerRefreshedToken(fcmToken: string): Promise<void> {
  const userToken = getLoginToken()
  if (!fcmToken || !userToken) return
  const fromWhere = RegisterDeviceFromWhere.whenRefreshToken
  await store.dispatch(registerDevice({ fcmToken, userToken, fromWhere }))
}

/**
 * For the end of a session, which the back end may not have heard of. Without a network this is made
 * up for before the next user is registered, who would else get the messages of the last one.
 */
export async function deleteDevicePushToken(): Promise<void> {
  try {
    await asyncStore.set(STALE_PUSH_TOKEN, 'true')
    await deletePushToken()
    await asyncStore.remove(STALE_PUSH_TOKEN)
  } catch (error) {
    logFailure('deleteDevicePushToken', error)
  }
}

// Messages

export async function onMessageReceived({ data }: PushMessage): Promise<void> {
  if (!data || !(await getIsLoggedIn())) return
  try {
    store.dispatch(setHasNotification(true))
    await displayLocalNotification(data.title ?? '', data.body ?? '', data)
    await addBadgeCount()
  } catch (error) {
    logFailure('onMessageReceived', error)
  }
}

export async function displayLocalNotification(
  title: string,
  body: string,
  data: Data,
): Promise<void> {
  try {
    await showNotification({ title, body, data })
  } catch (error) {
    logFailure('displayLocalNotification', error)
  }
}

// What users do with notifications

export async function listenNotificationForegroundEvent(event: NotificationEvent): Promise<void> {
  basedOnAppState(event.type, event, NotificationAppState.foreground)
}

export async function listenNotificationBackgroundEvent(event: NotificationEvent): Promise<void> {
  basedOnAppState(event.type, event, NotificationAppState.background)
}

export function basedOnAppState(
  type: NotificationEvent['type'],
  { notification }: { notification: Pressed },
  appState: NotificationAppState,
): void {
  try {
    if (type !== 'pressed') decrementBadgeCount()
    else if (appState === NotificationAppState.foreground) onNotificationPress(notification)
    else if (notification.data) {
      // The app opens the link when it comes to the foreground.
      setPendingNotificationUrl(getPushNotificationUrl(notification.data))
    }
  } catch (error) {
    logFailure('basedOnAppState', error)
  }
}

export async function onNotificationPress(notification: Pressed): Promise<void> {
  const { data } = notification
  if (!data) return
  try {
    if (data.notificationId) {
      await openLink(getPushNotificationUrl(data))
      onNotificationPressMatomo()
    }
  } catch (error) {
    logFailure('onNotificationPress', error)
  }
  await removeBadgeClearNotification(notification)
}

/** The link that opens the notification's screen; it carries the whole data. */
export const getPushNotificationUrl = (data: Data): string =>
  `${pushNotificationActionUrl}${encodeURIComponent(JSON.stringify(data))}`

export async function removeBadgeClearNotification({ id }: Pressed): Promise<void> {
  await removeBadgeCount()
  try {
    if (id) await cancelNotification(id)
  } catch (error) {
    logFailure('removeBadgeClearNotification', error)
  }
}

// The number on the app's icon, which only iOS has

export const addBadgeCount = () => changeBadge('addBadgeCount', (count) => count + 1)
export const decrementBadgeCount = () =>
  changeBadge('decrementBadgeCount', (count) => Math.max(0, count - 1))
export const removeBadgeCount = () => changeBadge('removeBadgeCount', () => 0)

let lastChange = Promise.resolve()

/** One after the other: messages that arrive together would all count from the same number. */
function changeBadge(name: string, change: (count: number) => number): Promise<void> {
  lastChange = lastChange.then(async () => {
    try {
      await setBadge(change(await getBadge()))
    } catch (error) {
      logFailure(name, error)
    }
  })
  return lastChange
}

/** For the end of a session: the next user finds no notification of the last one. */
export async function clearAllNotifications(): Promise<void> {
  store.dispatch(setHasNotification(false))
  try {
    await cancelAllNotifications()
  } catch (error) {
    logFailure('clearAllNotifications', error)
  }
  await removeBadgeCount()
}

// The flags as the last run has left them

export async function getLocalHasNotification(): Promise<boolean> {
  try {
    const hasNotification = (await asyncStore.get(HAS_NOTIFICATION)) === 'true'
    store.dispatch(setHasNotification(hasNotification))
    return hasNotification
  } catch (error) {
    logFailure('getLocalHasNotification', error)
    return false
  }
}

export async function getLocalNotificationAllowed(): Promise<boolean> {
  try {
    const isAllowed = (await asyncStore.get(NOTIFICATION_ALLOWED)) === 'true'
    store.dispatch(setNotificationAllowed(isAllowed))
    return isAllowed
  } catch (error) {
    logFailure('getLocalNotificationAllowed', error)
    return false
  }
}
