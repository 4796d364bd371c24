import { useIsFocused } from '@react-navigation/native'
import { EAnalyticsEventCategory } from '#/analytics/events'
import type { EListingCategory } from '#/core'
import { pickCorners } from '#/core/search/map-box'
import { useSetAppliedFilters } from '#/core/state'
import { saveUserLocation } from '#/features/map/map-slices'
import { FilterComponent } from '#/features/search/FilterPanel'
import { EListingsTabs, type PanelFilter, setFilterData } from '#/features/search/listing-filter'
import {
  saveMapLatLongs,
  saveSelectedProperty as saveSearchedPlaces,
  setRouteValue,
} from '#/features/search/listing-search-slice'
import { onTrackPurchasePowerCalculatorFilterClick } from '#/features/search/PurchasingPowerCard'
import { PropertySearch } from '#/features/search/SearchModal'
import { searchPageTrackEvent, userLocationTrackEvent } from '#/features/search/search-analytics'
import type { ChosenLocation } from '#/features/search/search-input'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { EListingSrTabs, isCurrentLocationSelected } from '#/ui/search/search-navigation'
import { UrlService } from '#/urls'
import {
  getListSearchResult,
  saveSelectedProperty,
  toggleSearchModal,
  updateListingSearch,
  updateSelectedSearchtext,
} from './home-slice'

type Props = { saleMethod: EListingCategory; placeholder: string }

/** The search window of the home screen, from the typed place through the filters to the results. */
export function HomeSearch({ saleMethod, placeholder }: Props) {
  const dispatch = useAppDispatch()
  const setAppliedFilters = useSetAppliedFilters()
  // The first home screen stays below a second one, and would open its window too.
  const isOnTop = useIsFocused()
  const isAsked = useAppSelector((state) => state.Home.showSearchModal)
  const places = useAppSelector((state) => state.Home.selectedProperty)
  const suggestions = useAppSelector((state) => state.Home.sectionedProperty)
  const hasFoundNothing = useAppSelector((state) => state.Home.noDataFound)
  const typedText = useAppSelector((state) => state.Home.selectedSearch)
  const isEstimate = saleMethod === EListingsTabs.estimate

  const suggest = (text: string, isMultiSuburb: boolean) => {
    if (!typedText) dispatch(updateSelectedSearchtext(text))
    const chosen = places.map(({ state, locationType, locationId }) => ({
      state,
      locationType: locationType?.toLowerCase(),
      locationId,
    }))
    const search = isMultiSuburb
      ? { suburb: text, isMultiSearchEnabled: true, excludeLocations: chosen }
      : { suburb: text, isPropertiesOnly: isEstimate }
    return dispatch(getListSearchResult(search)).unwrap()
  }

  const choose = (locations: ChosenLocation[]) =>
    guarded('/HomeHeader/onChangeLocation', () => {
      if (!locations.length) dispatch(updateSelectedSearchtext(''))
      dispatch(saveSelectedProperty(locations))
    })

  const showResults = (filter: PanelFilter) =>
    guarded('/HomeFilter/filterChange', () => {
      if (isCurrentLocationSelected(places)) searchAround(filter)
      else searchPlaces(filter)
      dispatch(setRouteValue(EListingSrTabs.listTab))
      dispatch(saveSelectedProperty([]))
      dispatch(updateListingSearch([]))
      dispatch(toggleSearchModal(false))
    })

  const searchAround = (filter: PanelFilter) => {
    const [here] = places
    const box = pickCorners(here)
    const boxed = { ...setFilterData(filter), ...box }
    dispatch(saveMapLatLongs(box))
    setAppliedFilters(boxed)
    NavigationService.navigateToListingSearch({ ...here, filter: boxed })
    userLocationTrackEvent()
  }

  const searchPlaces = (filter: PanelFilter) => {
    setAppliedFilters(setFilterData(filter))
    dispatch(saveSearchedPlaces(places))
    dispatch(saveUserLocation(undefined))
    NavigationService.navigateToListingSearch({
      locations: places,
      filter: { ...filter },
      searchKeyword: typedText,
    })
  }

  const leaveForCalculator = () => {
    onTrackPurchasePowerCalculatorFilterClick('BUY')
    dispatch(toggleSearchModal(false))
  }

  return (
    <PropertySearch
      isModalVisible={isAsked && isOnTop}
      selectedLocation={places}
      searchResults={suggestions}
      isEmptySearchResults={hasFoundNothing}
      filterComponent={
        <FilterComponent
          selectedProperties={places}
          saleMethod={saleMethod}
          onShowPress={showResults}
          onPurchasingPowerCardPress={leaveForCalculator}
        />
      }
      onToggleModal={(flag) => dispatch(toggleSearchModal(flag))}
      onUpdateListing={(list) => dispatch(updateListingSearch(list))}
      onChangeLocation={choose}
      fetchSearchResults={suggest}
      onSearchPageTrack={(place) => searchPageTrackEvent(typedText, place, getCategory(place))}
      onChangeUserLocation={(position) => dispatch(saveUserLocation(position))}
      isNonSuburbFilterRedirect
      searchPlaceHolder={placeholder}
      recentSearchType={saleMethod}
      isShowSearchButton={!isEstimate}
      isSuggested={!isEstimate}
    />
  )
}

function getCategory(place: ChosenLocation): EAnalyticsEventCategory {
  if (place.schoolNameSlug) return EAnalyticsEventCategory.SchoolCatchment
  if (place.projectSlug) return EAnalyticsEventCategory.NewDevelopments
  return hasEstimatePage(place) ? EAnalyticsEventCategory.Orbel : EAnalyticsEventCategory.Listings
}

const hasEstimatePage = ({ streetAddress, suburbName, state, postcode }: ChosenLocation) =>
  Boolean(
    streetAddress &&
      UrlService.PriceEstimator.getUrlFromData({ streetAddress, suburbName, state, postcode }),
  )
