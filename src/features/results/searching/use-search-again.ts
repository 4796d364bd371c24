import { useFilters } from '#/core'
import type { MapBox } from '#/core/records'
import { getBox } from '#/core/search/map-box'
import { useReadSearchState, useSetSchoolInfo } from '#/core/state'
import { saveUserLocation, setMapScreenMapDisplayType } from '#/features/map/map-slices'
import { useClearPreviews } from '#/features/map/use-clear-previews'
import { inCludeSurroundingSubrub } from '#/features/search/filter-slice'
import {
  getMaxValue,
  getMinValue,
  type PanelFilter,
  setFilterData,
} from '#/features/search/listing-filter'
import {
  setIsAffordableSearchHeadingVisible,
  updateSelectedPropertyMatomo,
} from '#/features/search/listing-search-slice'
import { userLocationTrackEvent } from '#/features/search/search-analytics'
import {
  type ChosenLocation,
  getSelectedLocationObj,
  handlePriceFromTo,
} from '#/features/search/search-input'
import { useStartSearch } from '#/features/search/start-search'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { store, useAppDispatch } from '#/shell/store'
import { AppStrings } from '#/theme/strings'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { MapMode } from '#/ui/display/common-helpers'
import { getInspectionAuctionListingDate } from '#/ui/display/property-times'
import { EListingSrTabs, isCurrentLocationSelected } from '#/ui/search/search-navigation'
import { setAuctionDate } from '../days/auction-slice'
import { setInspectionDate } from '../days/inspection-slice'
import { useSendSearch } from './use-send-search'

/** Searches the places of the window; the results stay open. */
export function useSearchOnResults(places: readonly ChosenLocation[]) {
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const clearPreviews = useClearPreviews()
  const setSchoolInfo = useSetSchoolInfo()
  const startSearch = useStartSearch()
  const send = useSendSearch()
  const afterResults = useTrailingCall(500)

  const searchAround = async (place: ChosenLocation, box: MapBox) => {
    const { route } = store.getState().listingSearch
    const { userLocation } = store.getState().listingSrMap
    userLocationTrackEvent()
    // Results that open forget the place of the device and the style of the map.
    afterResults(() => {
      dispatch(saveUserLocation(userLocation))
      if (store.getState().listingSrMap.mapDisplayType !== MapMode.MAP) {
        dispatch(setMapScreenMapDisplayType(MapMode.MAP))
      }
    })
    if (route !== EListingSrTabs.listTab) {
      return startSearch({ where: { box, name: AppStrings.currentLocation } }, send)
    }
    const { locations, ...filters } = readState().appliedFilters
    NavigationService.navigate(RouteNames.listingSearch, {
      ...place,
      filter: { ...filters, ...box },
    })
  }

  return () =>
    guarded('/ListingAutoComplete/onSearchClick', () => {
      const { route, selectedSearch } = store.getState().listingSearch
      const day = getInspectionAuctionListingDate()
      if (route === EListingSrTabs.inspectionTab) dispatch(setInspectionDate(day))
      if (route === EListingSrTabs.auctionTab) dispatch(setAuctionDate(day))
      dispatch(setIsAffordableSearchHeadingVisible(false))
      clearPreviews()
      if (readState().listingSrResponse.schoolInfo) setSchoolInfo([])

      const [place] = places
      const box = isCurrentLocationSelected(places) && getBox(place)
      if (place && box) return searchAround(place, box)

      dispatch(saveUserLocation(undefined))
      // The panel offers that for suburbs alone, and could not turn it on again for the others.
      dispatch(inCludeSurroundingSubrub(true))
      if (route !== EListingSrTabs.listTab) dispatch(updateSelectedPropertyMatomo(places))
      const filter = { ...readState().appliedFilters, includeSurrounding: true }
      return startSearch({ where: { places }, filter }, (filters) =>
        send(filters, { searchKeyword: selectedSearch, fromModuleType: readState().isFrom }),
      )
    })
}

/** Runs the search on screen once more, for the same places or area, with another filter. */
export function useApplyFilter() {
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const clearPreviews = useClearPreviews()
  const startSearch = useStartSearch()
  const { execute: searchWithFilter } = useFilters()

  return (panelFilter: PanelFilter) => {
    dispatch(setIsAffordableSearchHeadingVisible(false))
    clearPreviews()
    const chips = getSelectedLocationObj(store.getState().listingSearch.selectedProperty)
    const { appliedFilters, isFrom } = readState()
    const chosen = setFilterData(panelFilter)
    const tab = panelFilter.saleMethod
    handlePriceFromTo(chosen, getMinValue(tab), getMaxValue(tab))
    // The estimates are the map's to switch, whatever the panel remembers of them.
    const { priceFrom, priceTo, includeOrbelProperties, ...others } = chosen
    const filter = {
      ...others,
      ...(priceFrom && { priceFrom }),
      ...(priceTo && { priceTo }),
      ...(appliedFilters.includeOrbelProperties && { includeOrbelProperties: true }),
    }
    startSearch({ filter, panelFilter }, (filters) =>
      searchWithFilter({
        filters,
        fromModuleType: isFrom,
        pageNo: 1,
        ...(chips.length && { selectedLocations: chips }),
      }),
    )
  }
}
