import { ESchoolCatchmentSrPageType } from '#/urls'
import { EAppsPageType, EModuleType } from '../enums'
import { withoutFailing } from '../failures'
import type { AnalyticsManagerPort, SrAnalyticsPort } from '../ports'
import type { ListingFilter, ListingSrResponse } from '../records'
import {
  ListingSrMapper,
  type LocationSearchRequest,
  type SearchPresentation,
} from './listing-sr-mapper'
import type { ListingSrRepositoryImpl } from './listing-sr-repository'
import { type LocationChange, type LocationChangeHandler, noPageUrl } from './location-change'
import { LocationMapper } from './location-mapper'
import { getSelectedLocationNameFromResponse } from './location-names'
import { confirmed } from './refused-answer'
import { getRecentSearchesTab, withSearchedSaleMethods } from './sale-methods'
import type { RecentlyViewed, RecentSearchesKeeper } from './search-memory'
import { UrlServiceFactory } from './url-service-factory'
import { atOnce } from './when-shown'

/** Searches the homes of any places but schools. */
export class ListingChangeHandler implements LocationChangeHandler {
  constructor(
    private readonly srAnalyticsService: SrAnalyticsPort,
    private readonly listingSrRepository: ListingSrRepositoryImpl,
    private readonly recentSearchService: RecentSearchesKeeper,
    private readonly analyticsManagerService: AnalyticsManagerPort,
    private readonly recentlyViewService: RecentlyViewed,
  ) {}

  async handle(change: LocationChange): Promise<SearchPresentation> {
    const { selectedLocations, appliedFilters, fromModuleType, searchKeyword } = change
    const { whenShown = atOnce } = change
    const pageType = this.getAppsPageType(fromModuleType, appliedFilters)
    // Every report of this search reads it.
    this.analyticsManagerService.set(pageType)

    const locations = LocationMapper.toLocations(selectedLocations)
    this.srAnalyticsService.trackFilterSearchInteraction(
      appliedFilters,
      locations,
      searchKeyword,
      undefined,
      change.url,
    )

    const filters = withSearchedSaleMethods(appliedFilters)
    const request = ListingSrMapper.toApiRequest(filters, locations)
    const moduleType = this.getCurrentModuleType(filters, fromModuleType)
    const pageUrl = UrlServiceFactory.getUrlStrategy(moduleType)?.getUrlFromSrData(request)
    if (!pageUrl) throw noPageUrl()

    const answer = confirmed(await this.listingSrRepository.getSearchResultsByLocation(request))
    whenShown(() => {
      this.trackPageViewInteraction(change.deviceType, request, answer.data, pageUrl)
      if (pageType === EAppsPageType.NewDevSr) return
      this.recentSearchService.addLocationToRecentSearches(
        getRecentSearchesTab(request.saleMethod[0]),
        {
          displayName: getSelectedLocationNameFromResponse(answer.data),
          pageUrl,
          filters: request,
          locations,
        },
      )
    })
    return ListingSrMapper.toPresentation({
      response: this.recentlyViewService.handleRecentlyViewedUpdates(answer),
      filters,
      url: pageUrl,
      fromModuleType: moduleType,
      location: locations,
    })
  }

  getAppsPageType(fromModuleType: EModuleType | undefined, filters: ListingFilter): EAppsPageType {
    return this.getCurrentModuleType(filters, fromModuleType) === EModuleType.PROJECT
      ? EAppsPageType.NewDevSr
      : EAppsPageType.ListingSr
  }

  getCurrentModuleType(filters: ListingFilter, fromModuleType?: EModuleType): EModuleType {
    const isProject =
      filters.pageType === ESchoolCatchmentSrPageType.project ||
      fromModuleType === EModuleType.PROJECT
    return isProject ? EModuleType.PROJECT : EModuleType.HOME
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
