import type { EAnalyticsEventType, EventDimensions } from '#/analytics/events'
import type { EAppsPageType } from '../enums'
import type {
  ListingFilter,
  ListingSrResponse,
  LocationRecord,
  SearchItem,
  SearchLocation,
  SearchRequest,
  StreetRecord,
} from '../records'

export interface AnalyticsPort {
  trackEvent(
    category: string,
    action: string,
    name: string,
    value: string,
    eventType: EAnalyticsEventType,
    dimensions?: EventDimensions,
    url?: string,
  ): Promise<void>
  trackPageView(title: string, url: string, dimensions?: EventDimensions): Promise<void>
}

/** A filter is reported as it was applied or as it was sent. */
export type ReportedFilter = ListingFilter | SearchRequest

/** What every search reports. The silent analytics offer it too. */
export interface SearchReportsPort {
  trackFilterSearchInteraction(
    filters: ReportedFilter,
    locations: SearchLocation[] | undefined,
    searchKeyword?: string,
    listingIdOrGnafId?: string,
    url?: string,
  ): void
  processPageViewEvents(
    deviceType: string | undefined,
    filters: ReportedFilter,
    response: ListingSrResponse,
    url?: string,
  ): void
  trackPaginationInteraction(
    deviceType: string | undefined,
    filters: ReportedFilter,
    listings: SearchItem[],
    locations: SearchLocation[],
    url?: string,
  ): void
}

export interface SrAnalyticsPort extends SearchReportsPort {
  trackSearchResultsAnalytics(
    deviceType: string | undefined,
    filters: ReportedFilter,
    response: ListingSrResponse,
    url?: string,
  ): void
  trackFirstTimeMapMoveInteraction(
    filters: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
    url?: string,
  ): void
  trackSeeAllButtonInteraction(
    filters: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
    url?: string,
  ): void
  trackMapLayerSwitchInteraction(category: string, action: string, url?: string): void
  trackSaveSearchInteraction(
    filters: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
    emailFrequency?: string,
    searchKeyword?: string,
    url?: string,
  ): void
  trackProjectDetailInteraction(project: LocationRecord, searchKeyword?: string, url?: string): void
}

export interface ListingAnalyticsPort {
  saveOrDeleteNoteTrackEvent(
    category: string,
    action: string,
    message: string,
    listingId?: string,
    url?: string,
  ): void
}

/** Holds the kind of results page on screen, which decides how a search is reported. */
export interface AnalyticsManagerPort {
  get(): EAppsPageType
  set(pageType: EAppsPageType): void
}
