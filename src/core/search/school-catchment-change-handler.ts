import { ESchoolCatchmentSrPageType, UrlService } from '#/urls'
import { removeObjectKeys } from '../collections'
import { EAppsPageType, EModuleType } from '../enums'
import { withoutFailing } from '../failures'
import type { AnalyticsManagerPort, SrAnalyticsPort } from '../ports'
import type { ListingFilter, ListingSrResponse, SearchLocation } from '../records'
import {
  ListingSrMapper,
  type LocationSearchRequest,
  type SearchPresentation,
  UrlMapper,
} from './listing-sr-mapper'
import type { ListingSrRepositoryImpl } from './listing-sr-repository'
import { type LocationChange, type LocationChangeHandler, noPageUrl } from './location-change'
import { LocationMapper } from './location-mapper'
import { confirmed } from './refused-answer'
import { getRecentSearchesTab } from './sale-methods'
import type { RecentlyViewed, RecentSearchesKeeper } from './search-memory'
import { atOnce } from './when-shown'

/** Searches the homes in the catchment of a school. */
export class SchoolCatchmentChangeHandler implements LocationChangeHandler {
  constructor(
    private readonly listingSrRepository: ListingSrRepositoryImpl,
    private readonly srAnalyticsService: SrAnalyticsPort,
    private readonly recentSearchService: RecentSearchesKeeper,
    private readonly analyticsManagerService: AnalyticsManagerPort,
    private readonly recentlyViewService: RecentlyViewed,
  ) {}

  async handle(change: LocationChange): Promise<SearchPresentation> {
    const { selectedLocations, appliedFilters, fromModuleType, searchKeyword } = change
    const { whenShown = atOnce } = change
    this.analyticsManagerService.set(EAppsPageType.SchoolSr)

    const locations = LocationMapper.toLocations(selectedLocations)
    const urlParams = this.toUrlParams(appliedFilters, locations, fromModuleType)
    const pageUrl = UrlService.SchoolCatchmentSr.getUrlFromSchoolCatchmentSrData(urlParams)
    this.srAnalyticsService.trackFilterSearchInteraction(
      appliedFilters,
      locations,
      searchKeyword,
      undefined,
      change.url,
    )
    if (!pageUrl) throw noPageUrl()

    const request = ListingSrMapper.toApiRequest(appliedFilters, locations)
    const answer = confirmed(await this.listingSrRepository.getSearchResultsByLocation(request))
    whenShown(() => {
      this.trackPageViewInteraction(change.deviceType, request, answer.data, pageUrl)
      this.recentSearchLocation(change, pageUrl)
    })
    return ListingSrMapper.toPresentation({
      response: this.recentlyViewService.handleRecentlyViewedUpdates(answer),
      filters: urlParams,
      url: pageUrl,
      fromModuleType: EModuleType.SCHOOL,
      location: locations,
    })
  }

  toUrlParams(
    filters: ListingFilter,
    locations: SearchLocation[],
    fromModuleType?: EModuleType,
  ): ListingFilter {
    const pageType =
      fromModuleType === EModuleType.PROJECT ? ESchoolCatchmentSrPageType.project : filters.pageType
    return {
      ...removeObjectKeys(UrlMapper.toUrlData(filters), ['pageType']),
      locations,
      ...(pageType && pageType !== ESchoolCatchmentSrPageType.listing && { pageType }),
    }
  }

  /** The search screen offers the school itself again, so its whole records are kept. */
  recentSearchLocation(
    { selectedLocations, appliedFilters, fromModuleType }: LocationChange,
    pageUrl: string,
  ): void {
    if (fromModuleType === EModuleType.PROJECT) return
    this.recentSearchService.addLocationToRecentSearches(
      getRecentSearchesTab(appliedFilters.saleMethod[0]),
      {
        displayName: selectedLocations.slice(0, 1).map(({ displayName }) => displayName),
        pageUrl,
        filters: appliedFilters,
        locations: selectedLocations.flatMap(({ value }) => value ?? []),
      },
    )
  }

  trackPageViewInteraction(
    deviceType: string | undefined,
    request: LocationSearchRequest,
    data: ListingSrResponse,
    pageUrl: string,
  ): void {
    withoutFailing(() =>
      this.srAnalyticsService.processPageViewEvents(deviceType, request, data, pageUrl),
    )
  }
}
