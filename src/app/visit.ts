import { initializeClarity } from '#/analytics/clarity'
import { setStateManagementStrategy } from '#/core'
import {
  getLocalHasNotification,
  getLocalNotificationAllowed,
} from '#/features/notifications/push-service'
import { apiConstants } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import {
  setFirstVisitTimestamp,
  setPrevVisitTimestamp,
  setTrackingId,
  setVisitCount,
} from '#/shell/session'
import { isUpdateRelaunch } from './script-updates'

/** Books this launch as a visit and readies what analytics need. */
export async function initializeAppAnalytics(): Promise<void> {
  await setVisitCount()
  await setFirstVisitTimestamp()
  await setPrevVisitTimestamp()
  if (await isUpdateRelaunch()) return

  try {
    await setTrackingId()
    await getLocalHasNotification()
    await getLocalNotificationAllowed()
    setStateManagementStrategy('redux')
    initializeClarity(apiConstants.clarityTrackingId, { logLevel: 'none' })
  } catch (error) {
    logError({ error, eventName: '/App/initializeAppAnalytics' })
  }
}
