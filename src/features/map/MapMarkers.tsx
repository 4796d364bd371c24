import { useIsFocused } from '@react-navigation/native'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { customUrl } from '#/analytics/page-urls'
import { getSelectedMarkersData, useServices } from '#/core'
import type { GeoPoint, LocationRecord, SchoolInfoRecord } from '#/core/records'
import {
  useListingSrResponse,
  usePreviewSelection,
  useReadSearchState,
  useSchoolInfo,
  useSetPreviewSelection,
} from '#/core/state'
import { MarkerView } from '#/platform/map'
import { guarded } from '#/shell/guarded'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { isAndroid } from '#/theme/device-constants'
import { iconConstants, iconFrames } from '#/theme/icons'
import { Icon } from '#/ui/pictures/Icon'
import { DrawnMarkers } from './DrawnMarkers'
import { drawMarkers, markerAnchor, pricePinLimit, stacking } from './drawn-markers'
import { ActiveClusteredMarkerSvg, ActiveStandardMarkerSvg } from './MarkerDrawings'
import { type SchoolPreview, setSchoolPreviewData } from './map-slices'
import { getMarkerPriceText, markerSVGWidth } from './marker-kinds'
import { useMarkerPress } from './use-marker-press'

const markerId = (id: string | number) => `PointAnnotationView_${id}`

/**
 * Everything that stands on the results map. The map draws the homes itself, from pictures: as views
 * a few dozen of them would already slow it down.
 */
export const NewMarkers = memo(function NewMarkers() {
  const schools = useSchoolInfo()
  const userLocation = useAppSelector((state) => state.listingSrMap.userLocation)
  return (
    <>
      <HomeMarkers />
      {schools.length > 0 && <SchoolMarker zIndex={stacking.school} />}
      {userLocation && (
        <UserLocationMarker userLocation={userLocation} zIndex={stacking.userLocation} />
      )}
    </>
  )
})

function HomeMarkers() {
  const { pins, orbelProperties, pinsTotal } = useListingSrResponse()
  const [selected] = usePreviewSelection()
  const openMarker = useMarkerPress()
  return (
    <DrawnMarkers
      drawn={drawMarkers(pins, orbelProperties.data, pinsTotal)}
      // The chosen home is drawn by the active marker.
      hiddenId={selected?.id}
      onPress={openMarker}
    />
  )
}

/** The marker whose homes are previewed. */
export function ActiveMarker() {
  const response = useListingSrResponse()
  const selection = usePreviewSelection()
  const [first] = selection
  if (!first) return null
  const home = getSelectedMarkersData(response, first)
  if (!home?.location) return null

  const { lat, lon } = home.location
  const isPriced = 'isListing' in home && response.pinsTotal <= pricePinLimit
  const price = isPriced ? getMarkerPriceText(home) : ''
  return (
    <MarkerView key={markerId(first.id)} coordinate={[lon, lat]} anchor={markerAnchor}>
      <View id={markerId(first.id)}>
        {selection.length > 1 ? (
          <ActiveClusteredMarkerSvg
            text={String(selection.length)}
            isRecentlyViewed={home.isRecentlyViewed}
          />
        ) : price ? (
          <ActiveStandardMarkerSvg listingPrice={price} svgWidth={markerSVGWidth(price)} />
        ) : (
          <View style={styles.activeDot} />
        )}
      </View>
    </MarkerView>
  )
}

export function SchoolMarker({ zIndex }: { zIndex: number }) {
  const schools = useSchoolInfo()
  const showSchools = useSchoolPress()
  return schools.map(
    ({ id, full_name, location }) =>
      location && (
        <MarkerView key={id} coordinate={[location.lon, location.lat]} stacking={zIndex}>
          <View id={markerId(id)}>
            <Icon
              iconName={iconConstants.schoolPin}
              width={50}
              height={57}
              viewBox={iconFrames.schoolPin}
              isDisabled={false}
              activeOpacity={1}
              onPress={showSchools}
              aria-label={full_name}
            />
          </View>
        </MarkerView>
      ),
  )
}

/** Shows the cards of all schools of the search. */
function useSchoolPress() {
  const { srAnalyticsService } = useServices()
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const setPreviewSelection = useSetPreviewSelection()

  return () =>
    guarded('/ListingSr/SchoolMarker/onMarkerClicked', () => {
      const { appliedFilters, listingSrResponse, schoolInfo } = readState()
      if (!schoolInfo.length) return
      setPreviewSelection([])
      dispatch(setSchoolPreviewData(schoolInfo.map(toPreview)))

      const [place] = listingSrResponse.locationESRecords ?? []
      const [searched] = appliedFilters.locations ?? []
      srAnalyticsService.trackSchoolCardInteraction(
        place && searched ? { ...place, schoolName: searched.schoolName } : toPlace(schoolInfo[0]),
        customUrl.listings,
      )
    })
}

const toPreview = ({
  full_name: title = '',
  suburb = '',
  state_code: state = '',
  postcode = '',
  school_level: level = '',
  religion = '',
  gender = '',
  isBoundaryHidden,
}: SchoolInfoRecord): SchoolPreview => ({
  title,
  subTitle: `${suburb}, ${state} ${postcode}`,
  type: [level, religion, gender],
  state,
  isBoundaryHidden,
})

const toPlace = (school?: SchoolInfoRecord): LocationRecord => ({
  state: school?.state_code,
  suburbName: school?.suburb,
  postcode: school?.postcode,
  schoolName: school?.full_name || school?.schoolName,
})

type UserLocationProps = { userLocation?: GeoPoint; zIndex: number }

/** Where the device is, with a circle that spreads from it. */
export function UserLocationMarker({ userLocation, zIndex }: UserLocationProps) {
  const isFocused = useIsFocused()
  if (!userLocation) return null
  return (
    <MarkerView coordinate={[userLocation.lon, userLocation.lat]} stacking={zIndex} isUntouchable>
      <View id="PointAnnotationView" style={styles.userLocation}>
        <Animated.View key={String(isFocused)} style={[styles.userCircle, pulse.circle]} />
        <View style={styles.userDot} />
      </View>
    </MarkerView>
  )
}

const pulse = css.create({
  circle: {
    animationName: {
      from: { transform: [{ scale: 1 }], opacity: 0.7 },
      to: { transform: [{ scale: 2.5 }], opacity: 0 },
    },
    animationDuration: '2s',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
})

const userSize = 25

const styles = StyleSheet.create({
  activeDot: { width: 18, height: 18, borderRadius: 9, backgroundColor: AppColors.blackShade1 },
  // Android cuts off what leaves a marker's view.
  userLocation: { overflow: 'visible', margin: isAndroid ? 20 : 0 },
  userCircle: {
    ...StyleSheet.absoluteFill,
    borderRadius: userSize / 2,
    backgroundColor: AppColors.primary,
  },
  userDot: {
    width: userSize,
    height: userSize,
    borderRadius: userSize / 2,
    borderWidth: 3.5,
    borderColor: AppColors.white,
    backgroundColor: AppColors.primary,
  },
})
