import { ESchoolCatchmentSrPageType } from '#/urls'
import { removeObjectKeys } from '../collections'
import { useServices, useSharedService } from '../contexts'
import { EModuleType } from '../enums'
import { useListingsByGridIds } from '../map/useListingsByGridIds'
import type { ListingFilter } from '../records'
import { useReadSearchState, useRunSearch, useSetAppliedFilters } from '../state'
import { noPageUrl } from './location-change'
import { getSelectedLocationNameFromSrPageResponse } from './location-names'
import { confirmed } from './refused-answer'
import { getRecentSearchesTab, withSearchedSaleMethods } from './sale-methods'
import { ignoreFailure, useShowResults } from './useSortAndFilter'

/** Searches with other filters, in the filters' places or else in the area of the map. */
export function useListingSrFilters() {
  const { listingSrService, listingSrServiceWithNullAnalyticsService, srCacheService } =
    useServices()
  const { listingService, subscriberService, recentSearchService } = useSharedService()
  const { retrieveListingsByGridIds } = useListingsByGridIds()
  const readState = useReadSearchState()
  const runSearch = useRunSearch()
  const showResults = useShowResults()
  const setAppliedFilters = useSetAppliedFilters()

  const searchPlaces = async (filters: ListingFilter, moduleType?: EModuleType) => {
    const { isFrom, toggleSeeAll, deviceType, appliedFilters } = readState()
    const urlFilters = removeObjectKeys(filters, ['size', 'zoom', 'pageType'])
    const shownPageType = appliedFilters.pageType
    const isListing = shownPageType === ESchoolCatchmentSrPageType.listing
    const url = listingSrService.getUrlFromListingSrData(isFrom, {
      ...urlFilters,
      ...(shownPageType && !isListing && { pageType: shownPageType }),
    })
    if (!url) throw noPageUrl()

    const isProject =
      isFrom === EModuleType.PROJECT || filters.pageType === ESchoolCatchmentSrPageType.project
    const service = toggleSeeAll ? listingSrServiceWithNullAnalyticsService : listingSrService
    const { success, data } = confirmed(
      await service.getSearchListingsByLocation(
        deviceType,
        { ...urlFilters, ...(isProject && { pageType: ESchoolCatchmentSrPageType.project }) },
        url,
      ),
    )
    if (!toggleSeeAll && moduleType !== EModuleType.PROJECT) {
      recentSearchService.addLocationToRecentSearches(
        getRecentSearchesTab(urlFilters.saleMethod[0]),
        {
          displayName: getSelectedLocationNameFromSrPageResponse(data),
          pageUrl: url,
          filters: { ...urlFilters, pageType: filters.pageType },
          locations: urlFilters.locations,
        },
      )
    }
    return {
      url,
      filters: { ...urlFilters, pageType: shownPageType },
      response: {
        success,
        data: subscriberService.isLoggedIn()
          ? data
          : listingService.updatePropertiesWithRecentlyView(data),
      },
    }
  }

  const onFilterChange = async (
    filters: ListingFilter,
    moduleType?: EModuleType,
    pageNumber?: number,
  ): Promise<void> => {
    srCacheService.clear()
    if (listingService.checkLocationsInUrlData(filters)) {
      const page = pageNumber || 1
      const search = () => searchPlaces({ ...withSearchedSaleMethods(filters), page }, moduleType)
      await runSearch(search, showResults).catch(ignoreFailure)
      return
    }
    const { pageType } = readState().appliedFilters
    const searching = retrieveListingsByGridIds(filters)
    const { newest } = readState().runningSearches
    await searching
    if (readState().runningSearches.newest === newest) setAppliedFilters({ ...filters, pageType })
  }

  return { onFilterChange }
}
