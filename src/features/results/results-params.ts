import type { MapBox } from '#/core/records'
import type { setFilterData } from '#/features/search/listing-filter'
import type { ChosenLocation } from '#/features/search/search-input'
import { RouteNames } from '#/shell/routes'
import type { EListingSrTabs } from '#/ui/search/search-navigation'

/** In the panel's form or in that of a request; for an area of the map it can hold the corners. */
type AnyFilter = Parameters<typeof setFilterData>[0]

/**
 * What the results are opened with: places to search, or the corners of an area of the map. The
 * record of a single place may lie spread among them.
 */
export type ListingSearchParams = Partial<MapBox> &
  Omit<ChosenLocation, 'filter' | 'locationType'> & {
    /** The device's own place has "userLocation". */
    locationType?: string
    locations?: readonly ChosenLocation[]
    filter?: AnyFilter
    /** What was typed to find the places. */
    searchKeyword?: string
    isFromAffordabilitySearch?: boolean
    /** The account keeps this search already. */
    isSaved?: boolean
    selectedTab?: EListingSrTabs
  }

declare module '#/shell/routes' {
  interface RouteParams {
    [RouteNames.listingSearch]: ListingSearchParams
  }
}
