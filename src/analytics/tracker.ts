import { getDeviceInformation } from '#/shell/session'
import type { NumberedDimensions } from './dimensions'
import { matomoClient } from './matomo-client'
import {
  getExpiredPageView,
  initializeMatomo,
  setCustomDimensions,
  setLastMatomoTrackViewEvent,
} from './shared-tracker'

/** The tracking id is stored while the app starts; a hit of the first moments waits for it. */
const START_ATTEMPTS = 5
const WAIT_BETWEEN_ATTEMPTS = 1000

export type MatomoPageViewRequest = {
  customUrl: string
  customTitle: string
  customInformation?: NumberedDimensions
}

export type MatomoEventRequest = {
  customEventCategory: string
  customEventAction: string
  customEventName?: string
  customInformation?: NumberedDimensions
  /** Sent unchanged; without one the event belongs to the last page view. */
  customUrl?: string
}

let lastPageUrl: string | undefined

/** Sends a page view. Never fails, and nobody needs to wait for it. */
export async function trackMatomoPageView(view: MatomoPageViewRequest): Promise<void> {
  try {
    const appVersion = await startTracker()
    if (appVersion !== undefined && isPresent(view.customUrl) && isPresent(view.customTitle)) {
      sendPageView(view, appVersion)
    }
  } catch {
    // A hit that cannot be sent is lost; the user must not notice.
  }
}

/**
 * Sends an event, after the last page view once more when its 30 minutes are over. Never fails, and
 * nobody needs to wait for it.
 */
export async function trackMatomoEvent(event: MatomoEventRequest): Promise<void> {
  try {
    const appVersion = await startTracker()
    if (appVersion === undefined) return

    const expiredView = getExpiredPageView()
    if (expiredView) sendPageView(expiredView, appVersion)

    const { customEventCategory: category, customEventAction: action } = event
    if (!isPresent(category) || !isPresent(action)) return
    setCustomDimensions(event.customInformation, appVersion)
    const url = event.customUrl || lastPageUrl
    matomoClient.trackEvent(category, action, event.customEventName ?? '', url)
  } catch {
    // As for page views.
  }
}

/** Names the signed-in user, or nobody with an empty text, if the tracker runs already. */
export async function setMatomoUserId(userId: string): Promise<void> {
  if (matomoClient.isInitialised()) matomoClient.setUserId(userId)
}

/** The app version when the tracker runs, nothing when it cannot be started. */
async function startTracker(): Promise<string | undefined> {
  for (let attempt = 1; attempt <= START_ATTEMPTS; attempt++) {
    const device = await getDeviceInformation()
    if (!device || initializeMatomo(device.trackingId)) return device?.appVersion
    await new Promise((resolve) => setTimeout(resolve, WAIT_BETWEEN_ATTEMPTS))
  }
}

function sendPageView(view: MatomoPageViewRequest, appVersion: string) {
  const { customUrl, customTitle, customInformation } = view
  setCustomDimensions(customInformation, appVersion)
  lastPageUrl = customUrl
  matomoClient.trackScreenView(customUrl, customTitle)
  setLastMatomoTrackViewEvent(customUrl, customTitle, customInformation)
}

/** Callers take texts from records of the API, which may lack them whatever their type says. */
const isPresent = (text: string | null | undefined) => text !== undefined && text !== null
