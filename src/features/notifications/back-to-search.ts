import { useSetAppliedFilters } from '#/core/state'
import {
  clearSrListings,
  saveMapLatLongs,
  saveSelectedProperty,
  setRouteValue,
} from '#/features/results/listing-search-slice'
import { setFilterData } from '#/features/search/listing-filter'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { EListingSrTabs } from '#/ui/search-navigation'
import { backToSearchPageMatomo } from './notification-analytics'
import type { NotificationDetailsRecord } from './notification-records'
import { getNavigationParams } from './saved-search-navigation'

/** Gives the function that opens the whole saved search which a notification came from. */
export function useBackToSearch() {
  const dispatch = useAppDispatch()
  const setAppliedFilters = useSetAppliedFilters()

  const openSearch = ({ searchCriteria, savedSearchUrl }: NotificationDetailsRecord) => {
    if (!searchCriteria) return
    const criteria = { ...searchCriteria, saveSearchUrl: savedSearchUrl }
    const params = getNavigationParams(criteria)
    if (params) {
      dispatch(saveSelectedProperty(params.locations))
      setAppliedFilters(setFilterData(params.filter))
      NavigationService.navigateToListingSearch(params)
    } else {
      const { topLeftLatitude, topLeftLongitude, bottomRightLatitude, bottomRightLongitude } =
        criteria
      const box = { bottomRightLatitude, bottomRightLongitude, topLeftLatitude, topLeftLongitude }
      const filter = {
        ...setFilterData({ ...criteria, carparks: criteria.carSpaces ?? 0 }),
        ...box,
      }
      setAppliedFilters(filter)
      dispatch(saveSelectedProperty([]))
      dispatch(saveMapLatLongs(box))
      NavigationService.navigate(RouteNames.listingSearch, { ...criteria, filter })
    }
    dispatch(setRouteValue(EListingSrTabs.listTab))
    dispatch(clearSrListings(true))
  }

  return (details: NotificationDetailsRecord) => {
    backToSearchPageMatomo()
    try {
      openSearch(details)
    } catch (error) {
      logError({ error, eventName: '/NotificationDetail/onPressBackToSearch' })
    }
  }
}
