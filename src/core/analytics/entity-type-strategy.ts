import type { EAnalyticsEventCategory, EventDimensions } from '#/analytics/events'
import type { ReportedFilter } from '../ports'
import type { SearchItem, SearchLocation } from '../records'
import type { PathAndTitle } from './results-page'

/** How one kind of results page, or one kind of result, is reported. */
export interface EntityTypeAnalyticsStrategy {
  getEventCategory(): EAnalyticsEventCategory
  deriveUrlPathAndTitle(screen: string | null | undefined): PathAndTitle
  getPageViewCommonDimensions(
    filter: ReportedFilter,
    locations: SearchLocation[] | undefined,
  ): EventDimensions
  getEventTrackingCommonDimensions(result: SearchItem): EventDimensions
}

/** What the strategies ask of the listing service. */
export interface ListingKinds {
  getListingTypeBySaleMethod(saleMethods: string[]): string[]
  getListingTypeByStatus(status: string | undefined, saleMethod: string | undefined): string[]
}
