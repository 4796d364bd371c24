import type {
  ListingFilter,
  LocationRecord,
  SearchLocation,
  SearchRequest,
  SearchResponseBody,
} from '../records'

/** A search as the user finds it again. */
export type RememberedSearch = {
  displayName: string[]
  pageUrl: string
  filters?: ListingFilter | SearchRequest
  locations?: (SearchLocation | LocationRecord)[]
}

export interface RecentSearchesKeeper {
  addLocationToRecentSearches(tab: string, search: RememberedSearch): void
}

export interface RecentlyViewed {
  handleRecentlyViewedUpdates(answer: SearchResponseBody): SearchResponseBody
}
