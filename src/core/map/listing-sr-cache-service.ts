import { UrlService } from '#/urls'
import { withoutFailing } from '../failures'
import type { SearchReportsPort, SrCachePort } from '../ports'
import type {
  ApiAnswer,
  ListingFilter,
  ListingPinRecord,
  ListingsByIdsRequest,
  OrbelPropertyRecord,
  SearchItem,
  SearchResponseBody,
} from '../records'
import { getFirstListings, mergeWithCache } from '../search/cache-merge'
import type { ListingSrRepositoryImpl } from '../search/listing-sr-repository'
import { confirmed } from '../search/refused-answer'
import { getLocationFromAppliedFilters } from '../search/result-pages'
import { atOnce, type WhenShown } from '../search/when-shown'

/** What lies in the part of the map that is in view. */
export type VisibleMarkers = {
  listingPinsInBound: ListingPinRecord[]
  orbelPinsInBound: OrbelPropertyRecord[]
}

type MapAnswer = {
  response: SearchResponseBody
  filters: ListingFilter
  deviceType?: string
  whenShown?: WhenShown
}

/** Joins the answer of a map search with the pins that the map shows already. */
export class ListingSrCacheService {
  readonly MAX_PINS: number
  readonly MAX_LISTINGS: number

  constructor(
    private readonly srCacheService: SrCachePort,
    private readonly srAnalyticsService: Pick<SearchReportsPort, 'trackPaginationInteraction'>,
    private readonly listingSrRepository: Pick<ListingSrRepositoryImpl, 'getListingsByIds'>,
  ) {
    this.MAX_PINS = srCacheService.MAX_PINS
    this.MAX_LISTINGS = srCacheService.MAX_LISTINGS
  }

  processListingSrResponse({ response, filters, deviceType, whenShown }: MapAnswer) {
    const load = this.loader(filters, deviceType, whenShown)
    return mergeWithCache(response, filters, this.srCacheService, load)
  }

  updateCache(visible: VisibleMarkers | undefined, listings: SearchItem[]): void {
    if (!visible) return
    this.srCacheService.updatePins(visible.listingPinsInBound)
    this.srCacheService.updateOrbel(visible.orbelPinsInBound)
    this.srCacheService.updateListings(listings)
  }

  clear(): void {
    this.srCacheService.clear()
  }

  getUpdatedListingsFullData(
    pins: readonly ListingPinRecord[],
    known: readonly SearchItem[],
    filters: ListingFilter,
    deviceType?: string,
    whenShown?: WhenShown,
  ): Promise<SearchItem[]> {
    return getFirstListings(pins, known, filters, this.loader(filters, deviceType, whenShown))
  }

  async getListingsByIds(
    deviceType: string | undefined,
    filters: ListingFilter,
    body: ListingsByIdsRequest,
    url: string,
    whenShown = atOnce,
  ): Promise<ApiAnswer<SearchItem[]>> {
    const answer = await this.listingSrRepository.getListingsByIds(body)
    const locations = this.getLocationFromAppliedFilters(filters)
    whenShown(() =>
      withoutFailing(() =>
        this.srAnalyticsService.trackPaginationInteraction(
          deviceType,
          filters,
          answer.data,
          locations,
          url,
        ),
      ),
    )
    return answer
  }

  readonly getLocationFromAppliedFilters = getLocationFromAppliedFilters

  private loader(filters: ListingFilter, deviceType?: string, whenShown?: WhenShown) {
    return async (listingIds: number[]): Promise<SearchItem[]> => {
      const url = UrlService.ListingSr.getUrlFromListingSrData(filters) ?? ''
      const body = { listingIds, saleMethod: filters.saleMethod[0] ?? '' }
      const { data } = confirmed(
        await this.getListingsByIds(deviceType, filters, body, url, whenShown),
      )
      return data
    }
  }
}

declare module '#/core/registry' {
  interface Services {
    ListingSrCacheService: ListingSrCacheService
  }
}
