import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { GeoPoint } from '#/core/records'
import { guarded } from '#/features/search/guarded'
import { canOpenLink } from '#/platform/links'
import { MapCamera, type MapRegion, MapView, MarkerView } from '#/platform/map'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { WebLinks } from '#/theme/web-links'
import { Icon } from '#/ui/Icon'
import { NativeModalView } from '#/ui/NativeModalView'
import { TextView } from '#/ui/TextView'
import { Touchable } from '#/ui/Touchable'
import { firstLook, lookAfterMove } from './location-map-look'

type Props = {
  toggleModal: () => void
  address: string
  location: GeoPoint
  /** The user has moved the map for the first time. */
  mapMoveMatomo?: () => void
  /** The map has turned into a picture from above by itself. */
  trackViewNearMapSatellite?: () => void
  trackMapLayerChange?: (action: 'ClickMapSatelliteView' | 'ClickMapStreetView') => void
}

/** Where a home lies, on a map that fills the screen. It starts anew each time it is drawn. */
export function LocationMapModel({
  toggleModal,
  address,
  location,
  mapMoveMatomo,
  trackViewNearMapSatellite,
  trackMapLayerChange,
}: Props) {
  const [look, setLook] = useState(firstLook)
  const hasMoved = useRef(false)

  const onRegionChange = (region: MapRegion) =>
    guarded('/LocationMapModel/onRegionDidChange', () => {
      if (region.isUserInteraction && !hasMoved.current) {
        hasMoved.current = true
        mapMoveMatomo?.()
      }
      const next = lookAfterMove(look, region, location)
      setLook(next)
      if (next.isSatellite && !look.isSatellite) trackViewNearMapSatellite?.()
    })

  const chooseStreet = () => {
    setLook({ ...look, isSatellite: false, isStreetChosen: true })
    trackMapLayerChange?.('ClickMapStreetView')
  }

  const chooseSatellite = () => {
    setLook({ ...look, isSatellite: true })
    trackMapLayerChange?.('ClickMapSatelliteView')
  }

  const openMapMaker = () =>
    guarded('LocationMap/onPressMapBoxLogo', async () => {
      const url = WebLinks.mapBoxLink
      if (!(await canOpenLink(url))) return
      NavigationService.navigate(RouteNames.commonWebView, { url })
      toggleModal()
    })

  return (
    <NativeModalView
      visible
      onRequestClose={toggleModal}
      presentationStyle="fullScreen"
      backdropColor={AppColors.white}
      backdropOpacity={1}
      isSafeArea
      contentStyle={styles.modal}
    >
      <View style={styles.screen}>
        <View style={styles.header}>
          <TextView
            title={address}
            containerStyle={styles.addressContainer}
            style={styles.address}
            numberOfLines={1}
          />
          <Icon
            iconName={iconConstants.crossIconMap}
            size={24}
            color={AppColors.darkColor}
            isDisabled={false}
            onPress={toggleModal}
            aria-label="Close"
          />
        </View>
        <View style={styles.mapArea}>
          <MapView
            style={styles.map}
            styleUrl={
              look.isSatellite ? apiConstants.mapboxSatelliteStyleUrl : apiConstants.mapboxUrl
            }
            logoPosition={ornaments.logo}
            attributionPosition={ornaments.attribution}
            onRegionChange={onRegionChange}
          >
            <MapCamera
              center={[location.lon, location.lat]}
              zoomLevel={18.2}
              minZoomLevel={3}
              maxZoomLevel={19}
              maxBounds={australia}
            />
            <MarkerView coordinate={[location.lon, location.lat]} stacking={9999}>
              <Icon
                iconName={iconConstants.mapLocationPin}
                size={60}
                color={AppColors.primary}
                aria-label={address}
              />
            </MarkerView>
          </MapView>
          <Touchable
            style={styles.mapMaker}
            onPress={openMapMaker}
            accessibilityRole="link"
            aria-label="About the map"
          />
          <View style={styles.tabs} role="tablist">
            <Tab text="Map" isSelected={!look.isSatellite} onPress={chooseStreet} />
            <View style={styles.divider} />
            <Tab
              text="Satellite"
              isSelected={look.isSatellite}
              isDisabled={look.isSatelliteLocked}
              onPress={chooseSatellite}
            />
          </View>
        </View>
      </View>
    </NativeModalView>
  )
}

type TabProps = { text: string; isSelected: boolean; isDisabled?: boolean; onPress: () => void }

const Tab = ({ text, isSelected, isDisabled = false, onPress }: TabProps) => (
  <Touchable
    style={styles.tab}
    accessibilityRole="tab"
    aria-selected={isSelected}
    disabled={isSelected || isDisabled}
    onPress={onPress}
  >
    <TextView title={text} style={[styles.tabText, isSelected && styles.selectedText]} />
    <View style={[styles.indicator, isSelected && styles.selectedIndicator]} />
  </Touchable>
)

const australia: { ne: [number, number]; sw: [number, number] } = {
  ne: [154.569469029, -10.6681857235],
  sw: [113, -45.5],
}

const ornaments = {
  logo: { bottom: 2, left: 2 },
  attribution: { bottom: 2, left: WIDTH / 4.6 },
}

const styles = StyleSheet.create({
  modal: { flex: 1 },
  screen: { flex: 1, width: '100%', backgroundColor: AppColors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
  },
  addressContainer: { flex: 1 },
  address: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, color: AppColors.blackShade1 },
  mapArea: { flex: 1 },
  map: { flex: 1 },
  mapMaker: { position: 'absolute', left: 0, bottom: 0, width: 90, height: 20 },
  tabs: {
    position: 'absolute',
    top: 8,
    left: 8,
    flexDirection: 'row',
    borderRadius: 10,
    backgroundColor: AppColors.white,
  },
  divider: { width: 1, backgroundColor: AppColors.grayShade1 },
  tab: { alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: 12 },
  tabText: { marginVertical: 11, fontSize: 14, lineHeight: 20, color: AppColors.subTitleGray },
  selectedText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, color: AppColors.darkColor },
  indicator: { width: 20, height: 3, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  selectedIndicator: { backgroundColor: AppColors.primary },
})
