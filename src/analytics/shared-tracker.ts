import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import type { NumberedDimensions } from './dimensions'
import { matomoClient } from './matomo-client'

// One tracker serves the senders of the screens and the analytics service of the core. What they
// share besides it is here: its start, its slots and the last page view.

const PAGE_VIEW_WINDOW = 30 * 60 * 1000
const APP_VERSION_SLOT = 61

type LastMatomoTrackViewEvent = {
  customUrl: string
  customTitle: string
  customInformation: NumberedDimensions | undefined
  /** When the current window began: the time of its first page view, not of this one. */
  timestamp: number
}

let lastView: LastMatomoTrackViewEvent | undefined

/** Starts the tracker once the device has its tracking id; tells whether it runs. */
export function initializeMatomo(trackingId: string | null | undefined): boolean {
  if (!matomoClient.isInitialised() && trackingId) {
    const { phpUrl, siteId } = apiConstants.matomo
    matomoClient.initialise(`${phpUrl}/matomo.php`, siteId, trackingId)
  }
  return matomoClient.isInitialised()
}

/**
 * Sets every slot, so that nothing of an earlier hit stays. The hit must follow without a wait, or
 * another one sets its own slots in between.
 */
export function setCustomDimensions(
  dimensions: NumberedDimensions | undefined,
  appVersion: string,
): void {
  for (let slot = 1; slot <= AppStrings.numberOfMatomoDimension; slot++) {
    const value = dimensions?.[`dimension${slot}`]
    matomoClient.setDimension(slot, value ? String(value) : null)
  }
  matomoClient.setDimension(APP_VERSION_SLOT, appVersion)
}

export function setLastMatomoTrackViewEvent(
  customUrl: string,
  customTitle: string,
  customInformation: NumberedDimensions | undefined,
): void {
  const timestamp = lastView && !isWindowOver(lastView) ? lastView.timestamp : Date.now()
  lastView = { customUrl, customTitle, customInformation, timestamp }
}

export const getLastMatomoTrackViewEvent = (): LastMatomoTrackViewEvent | undefined => lastView

/** The page view that must go out again before the next event, if there is one. */
export const getExpiredPageView = (): LastMatomoTrackViewEvent | undefined =>
  lastView && isWindowOver(lastView) ? lastView : undefined

const isWindowOver = ({ timestamp }: LastMatomoTrackViewEvent) =>
  Date.now() - timestamp > PAGE_VIEW_WINDOW
