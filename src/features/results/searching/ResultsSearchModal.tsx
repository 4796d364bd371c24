import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { EAnalyticsEventCategory } from '#/core'
import { useSelectedLocationName } from '#/core/state'
import { saveUserLocation } from '#/features/map/map-slices'
import { FilterComponent } from '#/features/search/FilterPanel'
import { toggleFilter } from '#/features/search/filter-slice'
import { EListingsTabs, type PanelFilter } from '#/features/search/listing-filter'
import {
  getListSearchResult,
  setIsSearchModal,
  updateListingSearch,
  updateSelectedSearch,
} from '#/features/search/listing-search-slice'
import { onTrackPurchasePowerCalculatorFilterClick } from '#/features/search/PurchasingPowerCard'
import { PropertySearch } from '#/features/search/SearchModal'
import { searchPageTrackEvent } from '#/features/search/search-analytics'
import {
  type ChosenLocation,
  filterBySelectedDate,
  getDataFromUrl,
} from '#/features/search/search-input'
import { useWindowPlaces } from '#/features/search/use-window-places'
import { guarded } from '#/shell/guarded'
import { store, useAppDispatch, useAppSelector } from '#/shell/store'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { useApplyFilter, useSearchOnResults } from './use-search-again'

/** The search window of the results: it starts another search on them, or filters this one. */
export function ListingAutoComplete() {
  const dispatch = useAppDispatch()
  const { isSearchModal, selectedProperty, sectionedProperty, mapLatLongs, noDataFound } =
    useAppSelector((state) => state.listingSearch)
  const { show: isFilterAsked, finishedFilter } = useAppSelector((state) => state.filter)
  const [areaName] = useSelectedLocationName()
  const [places, setPlaces] = useWindowPlaces(selectedProperty, isSearchModal)
  const suggestions = useSuggestions(places)
  const search = useSearchOnResults(places)
  const applyFilter = useApplyFilter()
  const day = useDayOfTab()
  const close = useCloseWindow()

  const shownPlaces =
    mapLatLongs?.topLeftLatitude && isFilterAsked
      ? [{ ...mapLatLongs, displayText: areaName, locationType: 'MapLatLong' }]
      : places

  const changePlaces = (chosen: ChosenLocation[]) =>
    guarded('/ListingAutoComplete/onUpdateListing', () => {
      if (!chosen.length) dispatch(updateSelectedSearch(''))
      setPlaces(chosen)
    })

  const leaveForCalculator = () => {
    if (finishedFilter.saleMethod === EListingsTabs.buy) {
      onTrackPurchasePowerCalculatorFilterClick('BUY')
    }
    close()
  }

  const showFiltered = (filter: PanelFilter) => {
    applyFilter(filter)
    close()
  }

  return (
    <PropertySearch
      isModalVisible={isSearchModal}
      selectedLocation={shownPlaces}
      searchResults={sectionedProperty}
      filterComponent={
        <FilterComponent
          selectedProperties={shownPlaces}
          mapLatLongs={mapLatLongs}
          onShowPress={showFiltered}
          onPurchasingPowerCardPress={leaveForCalculator}
          {...day}
        />
      }
      displayFilter={isFilterAsked}
      isEmptySearchResults={noDataFound}
      isRecentSearches={false}
      onToggleModal={(isVisible) => dispatch(setIsSearchModal(isVisible))}
      onUpdateListing={suggestions.replace}
      onChangeLocation={changePlaces}
      fetchSearchResults={suggestions.fetch}
      onSearchClick={search}
      onSearchPageTrack={reportOpenedPage}
      onToggleFilter={() => dispatch(toggleFilter())}
      onChangeUserLocation={(coordinates) => dispatch(saveUserLocation(coordinates))}
    />
  )
}

/** The window goes with the results too: the next ones would open below it. */
function useCloseWindow(): () => void {
  const dispatch = useAppDispatch()
  const close = useCallback(() => {
    dispatch(setIsSearchModal(false))
    if (store.getState().filter.show) dispatch(toggleFilter())
  }, [dispatch])
  useFocusEffect(useCallback(() => close, [close]))
  return close
}

function useSuggestions(places: readonly ChosenLocation[]) {
  const dispatch = useAppDispatch()
  const running = useRef<{ abort: () => void }>(undefined)

  const fetch = (text: string, isMultiSearchEnabled: boolean) => {
    if (!store.getState().listingSearch.selectedSearch) dispatch(updateSelectedSearch(text))
    const excludeLocations = places.map(({ state, locationType, locationId }) => ({
      state,
      locationType: locationType?.toLowerCase(),
      locationId,
    }))
    running.current?.abort()
    const request = dispatch(
      getListSearchResult({
        suburb: text,
        ...(isMultiSearchEnabled && { isMultiSearchEnabled, excludeLocations }),
      }),
    )
    running.current = request
    return request.unwrap()
  }

  const replace = (suggestions: ChosenLocation[]) =>
    guarded('/ListingAutoComplete/onUpdateListing', () => {
      // An answer to what was typed before would bring its suggestions back.
      running.current?.abort()
      dispatch(updateListingSearch(suggestions))
    })

  return { fetch, replace }
}

/** What the filters have to know of the day on show: its homes are counted. */
function useDayOfTab() {
  const route = useAppSelector((state) => state.listingSearch.route)
  const inspections = useAppSelector((state) => state.listingSearchInspection)
  const auctions = useAppSelector((state) => state.listingSearchAuction)

  if (route === EListingSrTabs.inspectionTab) {
    const day = filterBySelectedDate(inspections.inspectionsByDate, inspections.selectedDate)
    return { isInspection: true, IADate: getDataFromUrl(day?.inspectionSrPageLink ?? '') }
  }
  if (route === EListingSrTabs.auctionTab) {
    const day = filterBySelectedDate(auctions.auctionsByDate, auctions.selectedDate)
    return { isAuction: true, IADate: getDataFromUrl(day?.auctionSrPageLink ?? '') }
  }
  return {}
}

/** Reports a place that has a page of its own. */
const reportOpenedPage = (place: ChosenLocation) =>
  guarded('/ListingAutoComplete/onSearchClickPageTrack', () =>
    searchPageTrackEvent(store.getState().listingSearch.selectedSearch, place, getCategory(place)),
  )

function getCategory(place: ChosenLocation): EAnalyticsEventCategory {
  if (place.schoolNameSlug) return EAnalyticsEventCategory.SchoolCatchment
  if (place.projectSlug) return EAnalyticsEventCategory.NewDevelopments
  const hasEstimate = place.state && place.suburbName && place.postcode && place.streetAddress
  return hasEstimate ? EAnalyticsEventCategory.Orbel : EAnalyticsEventCategory.Listings
}
