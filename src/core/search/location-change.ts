import type { EModuleType } from '../enums'
import type { ListingFilter, SelectedLocation } from '../records'
import type { SearchPresentation } from './listing-sr-mapper'
import type { WhenShown } from './when-shown'

/** What was chosen to search for. */
export type LocationChange = {
  selectedLocations: SelectedLocation[]
  appliedFilters: ListingFilter
  /** The text that was typed. */
  searchKeyword?: string
  fromModuleType?: EModuleType
  /** Where a new development opens. */
  screenName?: string
  props?: object
  deviceType?: string
  url?: string
  whenShown?: WhenShown
}

export interface LocationChangeHandler {
  /** Gives nothing when there are no results to show. */
  handle(change: LocationChange): Promise<SearchPresentation | undefined>
}

export const noPageUrl = () => new Error('URL not generated from UrlService')
