import { pickCorners } from '#/core/search/map-box'
import { useSetAppliedFilters } from '#/core/state'
import { setFilterData } from '#/features/search/listing-filter'
import {
  clearSrListings,
  saveMapLatLongs,
  saveSelectedProperty,
  setRouteValue,
} from '#/features/search/listing-search-slice'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch } from '#/shell/store'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { ESaleMethod } from '#/urls'
import type { SavedSearchCriteria } from './notification-records'
import { getNavigationParams } from './saved-search-navigation'

/** Gives the function that runs a saved search again, at its places or in its area of the map. */
export function useOpenSavedSearch() {
  const dispatch = useAppDispatch()
  const setAppliedFilters = useSetAppliedFilters()

  return (criteria: SavedSearchCriteria) => {
    const search = { ...criteria, saleMethod: criteria.saleMethod ?? ESaleMethod.sale }
    const params = getNavigationParams(search)
    if (params) {
      dispatch(saveSelectedProperty(params.locations))
      dispatch(saveMapLatLongs(undefined))
      setAppliedFilters(setFilterData(params.filter))
      NavigationService.navigateToListingSearch({ ...params, isSaved: true })
    } else {
      const box = pickCorners(search)
      const filter = { ...setFilterData({ ...search, carparks: search.carSpaces ?? 0 }), ...box }
      setAppliedFilters(filter)
      dispatch(saveSelectedProperty([]))
      dispatch(saveMapLatLongs(box))
      NavigationService.navigateToListingSearch({ ...search, filter, isSaved: true })
    }
    dispatch(setRouteValue(EListingSrTabs.listTab))
    dispatch(clearSrListings(true))
  }
}
