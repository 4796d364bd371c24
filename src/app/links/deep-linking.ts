import { onNotificationPressMatomo } from '#/features/notifications/notification-analytics'
import {
  consumePendingNotificationUrl,
  getPendingNotificationUrl,
  getPushNotificationUrl,
  listenNotificationForegroundEvent,
  loadPendingNotificationUrl,
  removeBadgeClearNotification,
  setPendingNotificationUrl,
} from '#/features/notifications/push-service'
import { getInitialLink, onLink } from '#/platform/links'
import { getInitialNotification, onNotificationEvent } from '#/platform/notifications'
import { deepLinkUrl, LOGIN_GUID_PATH, pushNotificationAction } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { getIsLoggedIn } from '#/shell/session/stored-login'
import { EactiveStack } from '#/shell/store/splash-slice'
import { checkAppUpdateAvailable } from '#/shell/store-version'
import { hasScriptUpdate } from '../script-updates'
import { store } from '../store'
import { getStateFromPath, prefixes } from './link-states'
import { savePendingDeepLink } from './pending-deep-link'

type Listener = (url: string) => void

/** How the navigation container finds, awaits and reads the links that reach the app. */
export const deepLinkingConfig = { prefixes, getInitialURL, subscribe, getStateFromPath }

/** The link to start with. The container draws nothing until this settles. */
async function getInitialURL(): Promise<string | null> {
  try {
    const isTooOld = await checkAppUpdateAvailable()
    const url = await getInitialLink()
    if (isTooOld) return await keep(url)
    if (await hasScriptUpdate()) {
      const pressed = await getInitialNotification()
      if (pressed) await setPendingNotificationUrl(getPushNotificationUrl(pressed.data))
      return await keep(url)
    }
    return await getNotificationOrLink(url)
  } catch (error) {
    logError({ error, eventName: 'linking/getInitialURL' })
    return null
  }
}

async function getNotificationOrLink(url: string | null): Promise<string | null> {
  await loadPendingNotificationUrl()
  if (getPendingNotificationUrl()) {
    return isAppOpen() && (await getIsLoggedIn())
      ? ((await consumePendingNotificationUrl()) ?? null)
      : null
  }
  const pressed = await getInitialNotification()
  if (pressed) {
    onNotificationPressMatomo()
    removeBadgeClearNotification(pressed)
    const link = getPushNotificationUrl(pressed.data)
    if (isAppOpen()) return link
    await setPendingNotificationUrl(link)
    return null
  }
  if (!url || !(await getIsLoggedIn())) return await keep(url)
  keepIfSessionEnds(url)
  return url
}

function subscribe(listener: Listener): () => void {
  const stopLinks = onLink((url) => onReceiveURL(url, listener))
  const stopNotifications = onNotificationEvent(listenNotificationForegroundEvent)
  return () => {
    stopLinks()
    stopNotifications()
  }
}

async function onReceiveURL(url: string, follow: Listener) {
  // The sign-in screen takes it, and may be done before the checks below are.
  if (isSignInLink(url)) return
  const isNotification = url.includes(pushNotificationAction)
  try {
    if (await checkAppUpdateAvailable()) await keep(url)
    else if (await hasScriptUpdate()) {
      await (isNotification ? setPendingNotificationUrl(url) : keep(url))
    } else if (isNotification && !isAppOpen()) await setPendingNotificationUrl(url)
    else if (isAppOpen() || (await getIsLoggedIn())) {
      if (!isNotification) keepIfSessionEnds(url)
      follow(url)
    } else await keep(url)
  } catch (error) {
    logError({ error, eventName: 'linking/onReceiveURL' })
  }
}

/** Who signs out or deletes the account there leaves nothing to the next user. */
const signOutScreens = new Set<string | undefined>([
  RouteNames.myAccountScreen,
  RouteNames.accountSetting,
])

/** The page's first requests may learn that the session is over: then the link waits for the next one. */
function keepIfSessionEnds(url: string) {
  const stop = store.subscribe(() => {
    if (store.getState().splash.activeStack !== EactiveStack.auth) return
    stop()
    if (!signOutScreens.has(NavigationService.getCurrentRoute()?.name)) keep(url)
  })
  // The longest that an answer may take.
  setTimeout(stop, 30_000)
}

/** A sign-in link is for this moment alone, and for nobody's eyes. */
async function keep(url: string | null): Promise<null> {
  if (url && !isSignInLink(url)) await savePendingDeepLink(url)
  return null
}

const isSignInLink = (url: string) =>
  url.includes(LOGIN_GUID_PATH) || url.startsWith(`${deepLinkUrl}auth`)

const isAppOpen = () => store.getState().splash.activeStack === EactiveStack.app
