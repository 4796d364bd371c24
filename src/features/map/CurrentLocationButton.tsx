import { StyleSheet } from 'react-native'
import type { MapBox } from '#/core/records'
import type { GeoPoint } from '#/core/records/address'
import {
  useIsMapSrLoading,
  usePreviewSelection,
  useReadSearchState,
  useSetAppliedFilters,
} from '#/core/state'
import { saveMapLatLongs, saveSelectedProperty } from '#/features/search/listing-search-slice'
import { userLocationTrackEvent } from '#/features/search/search-analytics'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { store, useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { MapMode } from '#/ui/display/common-helpers'
import { Icon } from '#/ui/pictures/Icon'
import { ELocationType } from '#/ui/search/search-navigation'
import { getCurrentPositionWithBounds } from '../search/current-position'
import { withoutEmptyPageType } from './map-moves'
import { saveUserLocation, setMapScreenMapDisplayType } from './map-slices'

/** Searches around the device. */
export function CurrentLocationButton() {
  const isSearching = useIsMapSrLoading()
  const hasPreview = usePreviewSelection().length > 0
  const { isLocationPinVisible, schoolPreviewData } = useAppSelector((state) => state.listingSrMap)
  const searchAround = useSearchAround()

  const isCovered = hasPreview || schoolPreviewData.length > 0
  if (isCovered || (isSearching && !isLocationPinVisible)) return null
  return (
    <Icon
      iconName={iconConstants.currentLocationIcon}
      size={18}
      color={AppColors.lightGreyColor}
      containerStyle={styles.button}
      isDisabled={false}
      onPress={() => getCurrentPositionWithBounds(searchAround)}
      aria-label={AppStrings.currentLocation}
    />
  )
}

function useSearchAround() {
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const setAppliedFilters = useSetAppliedFilters()
  const afterResults = useTrailingCall(500)

  return (box: MapBox, position: GeoPoint) =>
    guarded('/CurrentLocationButton/onPressGetUserPosition', () => {
      const place = {
        ...box,
        displayText: AppStrings.currentLocation,
        locationType: ELocationType.userLocation,
      }
      const filter = { ...withoutEmptyPageType(readState().appliedFilters), ...box }
      dispatch(saveSelectedProperty([place]))
      dispatch(saveMapLatLongs(box))
      setAppliedFilters({ ...filter, page: 1, zoom: 12 })
      NavigationService.navigate(RouteNames.listingSearch, { ...place, filter })
      userLocationTrackEvent()
      // Results that open forget the place of the device and the style of the map.
      afterResults(() => {
        dispatch(saveUserLocation(position))
        if (store.getState().listingSrMap.mapDisplayType !== MapMode.MAP) {
          dispatch(setMapScreenMapDisplayType(MapMode.MAP))
        }
      })
    })
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    padding: 10,
    borderRadius: 8,
    backgroundColor: AppColors.white,
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.2)',
  },
})
