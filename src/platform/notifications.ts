import { randomHex } from './random'

export type LocalNotification = {
  id: string
  title: string
  body: string
  data: Record<string, string>
}

export type NotificationEvent = {
  /** `action-pressed`: a press on a button of the notification. */
  type: 'pressed' | 'dismissed' | 'action-pressed'
  notification: LocalNotification
}

type EventHandler = (event: NotificationEvent) => void

const shown = new Map<string, Notification>()
const handlers = new Set<EventHandler>()

/** Tells the system what kind of notifications the app has; to be called before the first one. */
export const prepareNotifications = async (): Promise<void> => {}

/** Shows a notification at once; none appears where the user has not allowed it. */
export async function showNotification(content: Omit<LocalNotification, 'id'>): Promise<void> {
  if (!(await mayShowNotifications())) return
  const notification = { ...content, id: randomHex(16) }
  const view = new Notification(content.title, { body: content.body, tag: notification.id })
  const report = (type: NotificationEvent['type']) => {
    if (!shown.delete(notification.id)) return
    for (const handler of handlers) handler({ type, notification })
  }
  view.onclick = () => {
    window.focus()
    report('pressed')
    view.close()
  }
  view.onclose = () => report('dismissed')
  shown.set(notification.id, view)
}

/** Events of notifications while the app is open. */
export function onNotificationEvent(handler: EventHandler): () => void {
  handlers.add(handler)
  return () => {
    handlers.delete(handler)
  }
}

/** Events while the app is in the background; to be called before the root component is registered. */
export const setBackgroundNotificationHandler = (_handler: EventHandler): void => {}

/** The notification whose press has started the app, if one has. */
export const getInitialNotification = async (): Promise<LocalNotification | undefined> => undefined

export async function cancelNotification(id: string): Promise<void> {
  const view = shown.get(id)
  shown.delete(id)
  view?.close()
}

export async function cancelAllNotifications(): Promise<void> {
  for (const id of [...shown.keys()]) await cancelNotification(id)
}

/** The number on the app's icon. Only iOS has one; elsewhere it is always 0. */
export const getBadge = async (): Promise<number> => 0

export const setBadge = async (_count: number): Promise<void> => {}

/** Asks the user, where the system wants it, whether the app may show notifications. */
export const requestNotificationPermission = async (): Promise<boolean> =>
  'Notification' in window && (await Notification.requestPermission()) === 'granted'

/** What the system's settings say now, without asking the user. */
export const mayShowNotifications = async (): Promise<boolean> =>
  'Notification' in window && Notification.permission === 'granted'

/** The system's settings for the app's notifications; a browser has none that could be opened. */
export const openNotificationSettings = async (): Promise<void> => {}
