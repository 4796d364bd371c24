import { asyncStore } from '#/platform/async-store'
import { logError } from '#/shell/error-log'
import { HAS_NOTIFICATION, NOTIFICATION_ALLOWED } from '#/shell/session-keys'

export async function setLocalHasNotification(hasNotification: boolean): Promise<void> {
  try {
    await asyncStore.set(HAS_NOTIFICATION, String(hasNotification))
  } catch (error) {
    logError({ error, eventName: '/notificationService/setLocalHasNotification' })
  }
}

export async function setLocalNotificationAllowed(isAllowed: boolean): Promise<void> {
  try {
    await asyncStore.set(NOTIFICATION_ALLOWED, String(isAllowed))
  } catch (error) {
    logError({ error, eventName: '/notificationService/setLocalNotificationAllowed' })
  }
}
