import {
  ELocationGroupId,
  getLocationsDetails,
  useFilters,
  useLocationChange,
  useServices,
} from '#/core'
import type { MapBox } from '#/core/records'
import { useReadSearchState, useSetAppliedFilters, useSetSchoolInfo } from '#/core/state'
import { userLocationTrackEvent } from '#/features/home/home-analytics'
import { applyFilterOnLocation } from '#/features/map/map-library'
import { saveUserLocation, setMapScreenMapDisplayType } from '#/features/map/map-slices'
import { inCludeSurroundingSubrub, toggleFilter } from '#/features/search/filter-slice'
import { guarded } from '#/features/search/guarded'
import { type PanelFilter, setFilterData } from '#/features/search/listing-filter'
import { type ChosenLocation, getSelectedLocationObj } from '#/features/search/search-input'
import { NavigationService } from '#/shell/navigation'
import { store, useAppDispatch } from '#/shell/store'
import { MapMode } from '#/ui/common-helpers'
import { getInspectionAuctionListingDate } from '#/ui/property-times'
import {
  EListingSrTabs,
  getMultiSearchEnabled,
  isCurrentLocationSelected,
} from '#/ui/search-navigation'
import { setAuctionDate } from './auction-slice'
import { setInspectionDate } from './inspection-slice'
import {
  clearSrListings,
  saveMapLatLongs,
  saveSelectedProperty,
  setIsAffordableSearchHeadingVisible,
  setIsSearchModal,
  updateSelectedPropertyMatomo,
} from './listing-search-slice'
import { useClearPreviews } from './use-clear-previews'
import { useTrailingCall } from './use-trailing-call'

/** Searches the places of the window; the results stay open. */
export function useSearchOnResults(places: readonly ChosenLocation[]) {
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const setAppliedFilters = useSetAppliedFilters()
  const clearPreviews = useClearPreviews()
  const setSchoolInfo = useSetSchoolInfo()
  const { execute: searchPlaces } = useLocationChange()
  const afterResults = useTrailingCall(500)

  const searchAround = ({ locationType, displayText, ...place }: ChosenLocation) => {
    const { locations, ...filters } = readState().appliedFilters
    const box = getCorners(place)
    const { route } = store.getState().listingSearch
    const { userLocation } = store.getState().listingSrMap
    dispatch(saveMapLatLongs(box))
    setAppliedFilters({ ...filters, ...box })
    if (route === EListingSrTabs.listTab) {
      NavigationService.navigateToListingSearch({
        ...place,
        locationType,
        displayText,
        filter: { ...filters, ...box },
      })
    }
    userLocationTrackEvent()
    // Results that open forget the place of the device and the style of the map.
    afterResults(() => {
      dispatch(saveUserLocation(userLocation))
      if (store.getState().listingSrMap.mapDisplayType !== MapMode.MAP) {
        dispatch(setMapScreenMapDisplayType(MapMode.MAP))
      }
    })
  }

  return () =>
    guarded('/ListingAutoComplete/onSearchClick', () => {
      const { route, selectedSearch } = store.getState().listingSearch
      const day = getInspectionAuctionListingDate()
      if (route === EListingSrTabs.inspectionTab) dispatch(setInspectionDate(day))
      if (route === EListingSrTabs.auctionTab) dispatch(setAuctionDate(day))
      dispatch(saveSelectedProperty(places))
      dispatch(setIsAffordableSearchHeadingVisible(false))
      clearPreviews()
      if (readState().listingSrResponse.schoolInfo) setSchoolInfo([])

      const [place] = places
      if (place && isCurrentLocationSelected(places)) return searchAround(place)

      searchPlaces({
        searchKeyword: selectedSearch,
        selectedLocations: getSelectedLocationObj(places),
        fromModuleType: readState().isFrom,
      })
      dispatch(saveUserLocation(undefined))
      dispatch(saveMapLatLongs(undefined))
      dispatch(inCludeSurroundingSubrub(getMultiSearchEnabled(places)))
      if (route !== EListingSrTabs.listTab) dispatch(updateSelectedPropertyMatomo(places))
    })
}

const getCorners = (box: Partial<MapBox>): Partial<MapBox> => ({
  topLeftLatitude: box.topLeftLatitude,
  topLeftLongitude: box.topLeftLongitude,
  bottomRightLatitude: box.bottomRightLatitude,
  bottomRightLongitude: box.bottomRightLongitude,
})

/** Runs the search on screen once more, for the same places or area, with another filter. */
export function useApplyFilter() {
  const dispatch = useAppDispatch()
  const { listingSrService } = useServices()
  const readState = useReadSearchState()
  const clearPreviews = useClearPreviews()
  const { execute: searchWithFilter } = useFilters()

  return (panelFilter: PanelFilter) => {
    dispatch(clearSrListings(true))
    dispatch(setIsAffordableSearchHeadingVisible(false))
    const chips = getSelectedLocationObj(store.getState().listingSearch.selectedProperty)
    const { appliedFilters, isFrom } = readState()
    const { priceFrom, priceTo, ...filter } = setFilterData(panelFilter)
    const locations =
      chips[0]?.groupId === ELocationGroupId.STREET
        ? listingSrService.getStreetLocationWithArray(chips)
        : getLocationsDetails(chips)
    const { includeOrbelProperties } = appliedFilters
    const filters = applyFilterOnLocation(appliedFilters, {
      ...filter,
      ...(priceFrom && { priceFrom }),
      ...(priceTo && { priceTo }),
      ...(appliedFilters.locations?.length && { locations }),
      ...(includeOrbelProperties && { includeOrbelProperties }),
    })
    clearPreviews()
    searchWithFilter({
      filters,
      fromModuleType: isFrom,
      pageNo: 1,
      ...(chips.length && { selectedLocations: chips }),
    })
    dispatch(toggleFilter())
    dispatch(setIsSearchModal(false))
  }
}
