import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { GeoPoint } from '#/core/records'
import { type MapRegion, MarkerView } from '#/platform/map'
import { apiConstants } from '#/shell/configuration'
import { guarded } from '#/shell/guarded'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { LocationMap } from './LocationMap'
import { firstLook, lookAfterMove } from './location-map-look'

export type MapLayerAction = (typeof AppStrings)['clickMapSatelliteView' | 'clickMapStreetView']

type Props = {
  toggleModal: () => void
  address: string
  location: GeoPoint
  /** The user has moved the map for the first time. */
  mapMoveMatomo?: () => void
  /** The map has turned into a picture from above by itself. */
  trackViewNearMapSatellite?: () => void
  trackMapLayerChange?: (action: MapLayerAction) => void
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
    trackMapLayerChange?.(AppStrings.clickMapStreetView)
  }

  const chooseSatellite = () => {
    setLook({ ...look, isSatellite: true })
    trackMapLayerChange?.(AppStrings.clickMapSatelliteView)
  }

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
          <LocationMap
            mapBaseStyleUrl={
              look.isSatellite ? apiConstants.mapboxSatelliteStyleUrl : apiConstants.mapboxUrl
            }
            centerPoint={location}
            onRegionDidChange={onRegionChange}
            onStyleLost={() =>
              setLook({
                ...look,
                isSatellite: !look.isSatellite,
                isStreetChosen: look.isSatellite,
              })
            }
            onAttributionTap={toggleModal}
          >
            <MarkerView coordinate={[location.lon, location.lat]} stacking={9999}>
              <Icon
                iconName={iconConstants.mapLocationPin}
                size={60}
                color={AppColors.primary}
                aria-label={address}
              />
            </MarkerView>
          </LocationMap>
          <View style={styles.tabs} role="tablist">
            <MapModeTabs text="Map" isSelected={!look.isSatellite} onPress={chooseStreet} />
            <View style={styles.divider} />
            <MapModeTabs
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

const MapModeTabs = ({ text, isSelected, isDisabled = false, onPress }: TabProps) => (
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
