import type { EAnalyticsEventType, EventDimensions } from '#/analytics/events'
import type { AnalyticsPort } from '../ports'

export type ReportedEvent = {
  category: string
  action: string
  type: EAnalyticsEventType
  name?: string
  dimensions?: EventDimensions
  /** Without one the event belongs to the last page view. */
  url?: string
}

/**
 * Records of the API may lack any field, and a report must never stop the search or the tap that it
 * tells of. So the event is described in here: what cannot be described or sent is dropped.
 */
export async function sendEvent(
  analytics: AnalyticsPort,
  describe: () => ReportedEvent | undefined,
): Promise<void> {
  try {
    const event = describe()
    if (!event) return
    const { category, action, name = '', type, dimensions, url } = event
    await analytics.trackEvent(category, action, name, '', type, dimensions, url)
  } catch {
    // Nobody waits for a report, and nobody could mend it.
  }
}

export async function sendPageView(
  analytics: AnalyticsPort,
  describe: () => { title: string; url: string; dimensions?: EventDimensions },
): Promise<void> {
  try {
    const { title, url, dimensions } = describe()
    await analytics.trackPageView(title, url, dimensions)
  } catch {
    // As for events.
  }
}
