import { applicationId } from 'expo-application'
import * as Notifications from 'expo-notifications'
import { AppState, Linking, Platform } from 'react-native'
import type { LocalNotification, NotificationEvent } from './notifications'

type EventHandler = (event: NotificationEvent) => void

const channel = 'general'
const iosDismissal = 'com.apple.UNNotificationDismissActionIdentifier'

const handlers = new Set<EventHandler>()
let backgroundHandler: EventHandler | undefined

// Otherwise the system hides the notifications of an open app.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: true,
  }),
})

const launch = Notifications.getLastNotificationResponse()

Notifications.addNotificationResponseReceivedListener((response) => {
  const notification = toLocalNotification(response.notification)
  // The press that starts the app may come as an event too.
  if (notification.id === launch?.notification.request.identifier) return
  const event = { type: toEventType(response.actionIdentifier), notification }
  // Nobody listens yet while the first screen is on its way.
  if (AppState.currentState !== 'active' || handlers.size === 0) backgroundHandler?.(event)
  else for (const handler of handlers) handler(event)
})

export async function prepareNotifications(): Promise<void> {
  if (Platform.OS === 'ios') {
    // Without a category iOS doesn't tell of a dismissal.
    await Notifications.setNotificationCategoryAsync(channel, [], { customDismissAction: true })
  } else if (!(await Notifications.getNotificationChannelAsync(channel))) {
    // A channel that names no sound file has the system's sound.
    await Notifications.setNotificationChannelAsync(channel, {
      name: 'General',
      importance: Notifications.AndroidImportance.DEFAULT,
      enableVibrate: true,
    })
  }
}

export async function showNotification(content: Omit<LocalNotification, 'id'>): Promise<void> {
  await Notifications.scheduleNotificationAsync({
    content: { ...content, sound: true, categoryIdentifier: channel },
    trigger: { channelId: channel },
  })
}

export function onNotificationEvent(handler: EventHandler): () => void {
  handlers.add(handler)
  return () => {
    handlers.delete(handler)
  }
}

export function setBackgroundNotificationHandler(handler: EventHandler): void {
  backgroundHandler = handler
}

export const getInitialNotification = async (): Promise<LocalNotification | undefined> =>
  launch && toEventType(launch.actionIdentifier) === 'pressed'
    ? toLocalNotification(launch.notification)
    : undefined

export const cancelNotification = (id: string): Promise<void> =>
  Notifications.dismissNotificationAsync(id)

export const cancelAllNotifications = (): Promise<void> =>
  Notifications.dismissAllNotificationsAsync()

export const getBadge = async (): Promise<number> =>
  Platform.OS === 'ios' ? Notifications.getBadgeCountAsync() : 0

export async function setBadge(count: number): Promise<void> {
  if (Platform.OS === 'ios') await Notifications.setBadgeCountAsync(count)
}

export const requestNotificationPermission = async (): Promise<boolean> =>
  isAllowed(await Notifications.requestPermissionsAsync())

export const mayShowNotifications = async (): Promise<boolean> =>
  isAllowed(await Notifications.getPermissionsAsync())

export const openNotificationSettings = (): Promise<void> =>
  Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
        { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
      ])
    : Linking.openSettings()

const isAllowed = ({ granted, ios }: Notifications.NotificationPermissionsStatus) =>
  granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL

function toEventType(action: string): NotificationEvent['type'] {
  if (action === Notifications.DEFAULT_ACTION_IDENTIFIER) return 'pressed'
  return action === iosDismissal ? 'dismissed' : 'action-pressed'
}

function toLocalNotification({ request }: Notifications.Notification): LocalNotification {
  const { title, body, data } = request.content
  return {
    id: request.identifier,
    title: title ?? '',
    body: body ?? '',
    data: Object.fromEntries(
      Object.entries(data ?? {}).map(([key, value]) => [key, String(value)]),
    ),
  }
}
