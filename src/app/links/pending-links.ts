import { CommonActions } from '@react-navigation/native'
import {
  consumePendingNotificationUrl,
  loadPendingNotificationUrl,
} from '#/features/notifications/push-service'
import { openLink } from '#/platform/links'
import { logError } from '#/shell/error-log'
import { navigationRef } from '#/shell/navigation'
import { store } from '../store'
import { getStateFromLink } from './link-states'
import { consumePendingDeepLink } from './pending-deep-link'

/** Opens the notification that waited; it comes back to the app as an incoming link. */
export async function openPendingUrl() {
  try {
    await loadPendingNotificationUrl()
    const url = await consumePendingNotificationUrl()
    if (url) await openLink(url)
  } catch (error) {
    logError({ error, eventName: '/rootNavigation/openPendingNotificationUrl' })
  }
}

/** While the store's version is required the link goes on waiting, for the launch after the update. */
export async function openPendingDeepLink() {
  if (store.getState().login.isAppVersionIsNotUpdated) return
  try {
    const url = await consumePendingDeepLink()
    const state = url && getStateFromLink(url)
    if (state && navigationRef.isReady()) navigationRef.dispatch(CommonActions.reset(state))
  } catch (error) {
    logError({ error, eventName: '/rootNavigation/openPendingDeepLink' })
  }
}
