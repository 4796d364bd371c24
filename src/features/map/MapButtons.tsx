import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { useSeeAllToggle, useServices } from '#/core'
import { useAppliedFilters, useIsFrom } from '#/core/state'
import { guarded } from '#/shell/guarded'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, FONT_WEIGHT } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { MapMode } from '#/ui/display/common-helpers'
import { TextView } from '#/ui/text/TextView'
import { useStartSearch } from '../search/start-search'
import { getAnalyticsEventCategory } from './map-library'
import { setMapScreenMapDisplayType } from './map-slices'
import { useClearPreviews } from './use-clear-previews'

/** What can be switched on the results map. */
export const MapScreenButtons = memo(function MapScreenButtons() {
  const { srAnalyticsService } = useServices()
  const dispatch = useAppDispatch()
  const isFrom = useIsFrom()
  const currentMode = useAppSelector((state) => state.listingSrMap.mapDisplayType)

  const changeMode = (mode: MapMode) =>
    guarded('/MapScreenButtons/dispatchMapModeTractEvent', () => {
      if (mode === currentMode) return
      dispatch(setMapScreenMapDisplayType(mode))
      srAnalyticsService.trackMapLayerSwitchInteraction(
        getAnalyticsEventCategory(isFrom),
        mode === MapMode.MAP ? AppStrings.clickMapStreetView : AppStrings.clickMapSatelliteView,
        customUrl.listings,
      )
    })

  return (
    <View style={styles.row}>
      <MapToggle currentMode={currentMode} onChangeMapMode={changeMode} />
      <SeeAllButton />
    </View>
  )
})

type MapToggleProps = { currentMode: MapMode | ''; onChangeMapMode: (mode: MapMode) => void }

export const MapToggle = ({ currentMode, onChangeMapMode }: MapToggleProps) => {
  const selected = currentMode || MapMode.MAP
  return (
    <View style={styles.toggle} role="radiogroup">
      <ModeButton
        title="Map"
        isSelected={selected === MapMode.MAP}
        barWidth={20}
        onPress={() => onChangeMapMode(MapMode.MAP)}
      />
      <View style={styles.divider} />
      <ModeButton
        title="Satellite"
        isSelected={selected === MapMode.SATELLITE}
        barWidth={30}
        onPress={() => onChangeMapMode(MapMode.SATELLITE)}
      />
    </View>
  )
}

type ModeButtonProps = {
  title: string
  isSelected: boolean
  barWidth: number
  onPress: () => void
}

const ModeButton = ({ title, isSelected, barWidth, onPress }: ModeButtonProps) => (
  <Touchable
    style={styles.mode}
    onPress={onPress}
    accessibilityRole="radio"
    aria-checked={isSelected}
  >
    <TextView title={title} style={[styles.modeText, isSelected && styles.selectedMode]} />
    {isSelected && <View style={[styles.bar, { width: barWidth }]} />}
  </Touchable>
)

/** Shows the homes that are not on the market too. */
export function SeeAllButton() {
  const filters = useAppliedFilters()
  const startSearch = useStartSearch()
  const { executeOnSeeAllToggle, executeOffSeeAllToggle } = useSeeAllToggle()
  const clearPreviews = useClearPreviews()
  const isOn = filters.includeOrbelProperties ?? false

  const toggle = () => {
    if (isOn) {
      executeOffSeeAllToggle(false)
      clearPreviews()
      return
    }
    const filter = { ...filters, includeOrbelProperties: true }
    startSearch({ filter }, () => executeOnSeeAllToggle(true))
  }

  return (
    <View style={styles.seeAll}>
      <TextView title="See all" style={styles.seeAllText} />
      <Touchable
        style={styles.switch}
        onPress={toggle}
        accessibilityRole="switch"
        aria-checked={isOn}
        aria-label="See all"
      >
        <View style={styles.track}>
          <Text style={[styles.seeAllText, isOn ? styles.onText : styles.offText]}>
            {isOn ? AppStrings.on : AppStrings.off}
          </Text>
          <View style={[styles.knob, isOn ? styles.onKnob : styles.offKnob]} />
        </View>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 10,
    width: '100%',
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  toggle: {
    flexDirection: 'row',
    height: 40,
    borderRadius: 8,
    backgroundColor: AppColors.white,
  },
  mode: { justifyContent: 'center', alignItems: 'center', paddingHorizontal: 12 },
  modeText: {
    fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
    fontSize: 12,
    fontWeight: FONT_WEIGHT.FW_400,
    lineHeight: 18,
    color: AppColors.subTitleGray,
  },
  selectedMode: {
    fontSize: 14,
    fontWeight: FONT_WEIGHT.FW_500,
    color: AppColors.blackShade1,
  },
  bar: {
    position: 'absolute',
    bottom: 0,
    height: 4,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: AppColors.primary,
  },
  divider: { width: 1, backgroundColor: AppColors.whiteShade1 },
  seeAll: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: 152,
    height: 48,
    borderRadius: 8,
    backgroundColor: AppColors.primary,
  },
  seeAllText: {
    fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
    fontSize: 16,
    fontWeight: FONT_WEIGHT.FW_500,
    lineHeight: 20,
    color: AppColors.white,
  },
  switch: { width: 55, height: 24, justifyContent: 'center' },
  track: {
    width: 60,
    height: 25,
    borderRadius: 15,
    justifyContent: 'center',
    backgroundColor: AppColors.mapSeeAllOnBackground,
  },
  onText: { marginRight: 20, textAlign: 'center' },
  offText: { marginLeft: 20, textAlign: 'center' },
  knob: { position: 'absolute', width: 20, height: 20, borderRadius: 10 },
  onKnob: { left: 35, backgroundColor: AppColors.white },
  offKnob: { left: 4, backgroundColor: AppColors.primary },
})
