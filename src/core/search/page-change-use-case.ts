import { removeObjectKeys } from '../collections'
import type { EModuleType } from '../enums'
import { messageOf, withoutFailing } from '../failures'
import type { SrAnalyticsPort, ToasterPort } from '../ports'
import type {
  ListingFilter,
  ListingPinRecord,
  ListingSrResponse,
  ListingsByIdsRequest,
  SearchItem,
  SearchLocation,
} from '../records'
import type { ListingSrRepositoryImpl } from './listing-sr-repository'
import { filterProjectHomes, homeFilters } from './project-homes'
import { confirmed } from './refused-answer'
import { getLocationFromAppliedFilters, getPinsForPage } from './result-pages'
import { withSearchedSaleMethods } from './sale-methods'
import { UrlServiceFactory } from './url-service-factory'
import { atOnce, type WhenShown } from './when-shown'

export type PageRequest = {
  /** Counted from 1. */
  pageNumber: number
  listingSrResponse: ListingSrResponse
  appliedFilters: ListingFilter
  deviceType?: string
  isFrom?: EModuleType
  whenShown?: WhenShown
}

export type ResultPage = { filters: ListingFilter; listings: SearchItem[]; url?: string }

export const PageChangeMapper = {
  getPinsForPage,

  getListingQuery: (
    pins: readonly Pick<ListingPinRecord, 'id'>[],
    { saleMethod: [saleMethod = ''] }: ListingFilter,
  ): ListingsByIdsRequest => ({ listingIds: pins.map(({ id }) => id), saleMethod }),

  getLocationFromAppliedFilters,
  applyFiltersToListings: filterProjectHomes,
  ...homeFilters,
}

/** Loads the homes of a further page; the answer of a search has those of the first one only. */
export class PageChangeUseCase {
  constructor(
    private readonly listingSrRepository: ListingSrRepositoryImpl,
    private readonly srAnalyticsService: SrAnalyticsPort,
    private readonly toasterService: ToasterPort,
  ) {}

  /** Gives nothing for a page beyond the results, and after a failure. */
  async execute(request: PageRequest): Promise<ResultPage | undefined> {
    const { pageNumber, listingSrResponse, appliedFilters, deviceType, isFrom } = request
    const { whenShown = atOnce } = request
    try {
      const filters = { ...withSearchedSaleMethods(appliedFilters), page: pageNumber }
      const { size, pins } = listingSrResponse
      const pagePins = PageChangeMapper.getPinsForPage(pageNumber, size, pins)
      if (pagePins.length === 0) return undefined

      const query = PageChangeMapper.getListingQuery(pagePins, filters)
      const url = this.getUrlFromListingSrData(isFrom, filters)
      const { data } = confirmed(await this.listingSrRepository.getListingsByIds(query))
      // An empty page would take the place of the homes on screen.
      if (data.length === 0) return undefined
      const locations = PageChangeMapper.getLocationFromAppliedFilters(filters)
      whenShown(() => this.trakePaginationEvent(deviceType, filters, data, locations, url ?? ''))
      return { filters, listings: PageChangeMapper.applyFiltersToListings(data, filters), url }
    } catch (problem) {
      this.toasterService.customToaster(messageOf(problem), 'error')
      return undefined
    }
  }

  getUrlFromListingSrData(
    moduleType: EModuleType | undefined,
    filters: ListingFilter,
  ): string | undefined {
    const urls = UrlServiceFactory.getUrlStrategy(moduleType)
    return urls?.getUrlFromSrData(removeObjectKeys(filters, ['zoom', 'pageType']))
  }

  trakePaginationEvent(
    deviceType: string | undefined,
    filters: ListingFilter,
    listings: SearchItem[],
    locations: SearchLocation[],
    url: string,
  ): void {
    withoutFailing(() =>
      this.srAnalyticsService.trackPaginationInteraction(
        deviceType,
        filters,
        listings,
        locations,
        url,
      ),
    )
  }
}

declare module '#/core/registry' {
  interface Services {
    PageChangeUseCase: PageChangeUseCase
  }
}
