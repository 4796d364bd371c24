import { useSetAppliedFilters } from '#/core/state'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch } from '#/shell/store'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { setFilterData } from './listing-filter'
import { saveSelectedProperty, setRouteValue } from './listing-search-slice'
import type { RecentSearchRecord } from './recent-search-texts'
import { getRecentSearchLocation } from './search-input'

/** Opens the list of results for the places and filters of a recent search. */
export function useRepeatSearch() {
  const dispatch = useAppDispatch()
  const setAppliedFilters = useSetAppliedFilters()

  return ({ locations = [], displayName, filters }: RecentSearchRecord) => {
    const named = getRecentSearchLocation([displayName].flat(), locations)
    dispatch(setRouteValue(EListingSrTabs.listTab))
    setAppliedFilters(setFilterData(filters ?? {}))
    dispatch(saveSelectedProperty(named))
    NavigationService.navigateToListingSearch({ locations: named, filter: filters })
  }
}
