import { apiConstants } from '#/shell/configuration'
import { getDeviceInformation } from '#/shell/session'
import { AppStrings } from '#/theme/strings'
import { type EventDimensions, mapEventDimensions, type NumberedDimensions } from './dimensions'
import { EAnalyticsEventCategory, EAnalyticsEventType } from './events'
import { matomoClient } from './matomo-client'
import { customUrl } from './page-urls'
import {
  getExpiredPageView,
  initializeMatomo,
  setCustomDimensions,
  setLastMatomoTrackViewEvent,
} from './shared-tracker'

type DataMapper = { transformData(dimensions: EventDimensions | undefined): EventDimensions }
type Subscriber = { getUser(): { userId?: string | number } }

let lastPageUrl: string | undefined

/**
 * Sends what the classes of the core report by named dimensions. Like the senders of the screens it
 * never fails towards its callers, and they need not wait for it. Hits of the time before the device
 * has its tracking id wait in the tracker.
 */
export class AnalyticsService {
  constructor(
    private readonly analyticsDataMapperService: DataMapper,
    private readonly subscriberService: Subscriber,
  ) {}

  async ensureInitialized(): Promise<void> {
    await this.startTracker()
  }

  /** The value and the type are for the callers' readers; the tracker does not receive them. */
  async trackEvent(
    category: string,
    action: string,
    name: string,
    _value: string,
    _eventType: EAnalyticsEventType,
    dimensions?: EventDimensions,
    url?: string,
  ): Promise<void> {
    try {
      const appVersion = await this.startTracker()
      const expired = getExpiredPageView()
      if (expired) {
        const { customTitle, customUrl, customInformation } = expired
        this.sendPageView(customTitle, customUrl, customInformation, appVersion)
      }
      setCustomDimensions(this.numbered(dimensions), appVersion)
      matomoClient.trackEvent(category, action, name, eventUrl(url))
    } catch {
      // A hit that cannot be sent is lost; the user must not notice.
    }
  }

  async trackPageView(title: string, url: string, dimensions?: EventDimensions): Promise<void> {
    try {
      const appVersion = await this.startTracker()
      this.sendPageView(title, url, this.numbered(dimensions), appVersion)
    } catch {
      // As for events.
    }
  }

  async outlinkTrackEvent(name: string, value: string, domainName: string): Promise<void> {
    const { Common } = EAnalyticsEventCategory
    const { OutLink } = EAnalyticsEventType
    await this.trackEvent(
      Common,
      AppStrings.outlink,
      name,
      value,
      OutLink,
      { domainName },
      domainName,
    )
  }

  addUseId(): void {
    const { userId } = this.subscriberService.getUser()
    if (userId) matomoClient.setUserId(String(userId))
  }

  private async startTracker(): Promise<string> {
    const device = await getDeviceInformation()
    initializeMatomo(device?.trackingId)
    return device?.appVersion ?? ''
  }

  private numbered(dimensions: EventDimensions | undefined): NumberedDimensions {
    return mapEventDimensions(this.analyticsDataMapperService.transformData(dimensions))
  }

  private sendPageView(
    title: string,
    url: string,
    dimensions: NumberedDimensions | undefined,
    appVersion: string,
  ) {
    this.addUseId()
    setCustomDimensions(dimensions, appVersion)
    lastPageUrl = url
    matomoClient.trackScreenView(url, title)
    setLastMatomoTrackViewEvent(url, title, dimensions)
  }
}

/** The absolute address of an event; without an address it belongs to the last page view. */
function eventUrl(url: string | undefined): string | undefined {
  const { domainUrl } = apiConstants
  if (url) return url.startsWith(domainUrl) ? url : `${domainUrl}/${url}`
  return lastPageUrl === '' ? customUrl.listings : lastPageUrl
}
