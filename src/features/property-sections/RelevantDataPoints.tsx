import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import {
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { Icon } from '#/ui/pictures/Icon'
import { InformationPanel } from '#/ui/sections/InformationPanel'
import { Label } from '#/ui/text/Label'
import type { RelevantDataPoint } from './relevant-data-points'

/** Short facts of a home and its suburb, with how far to trust them. */
export function RelevantDataPoints({ points }: { points: readonly RelevantDataPoint[] }) {
  const [sheet, { snapToIndex, onChange, setCurrentSheet }] = useCustomBottomSheet()
  const [pressed, setPressed] = useState<string>()
  if (points.length === 0) return null

  const openDisclaimer = () => {
    setCurrentSheet(actionSheetType.propertyEstimation)
    snapToIndex()
  }

  return (
    <View style={styles.points}>
      {points.map(({ label, onClick }) => (
        <Label
          key={label}
          text={label}
          textStyle={[styles.text, label === pressed && styles.pressed]}
          disabled={!onClick}
          onPress={() => {
            setPressed(label)
            onClick?.()
          }}
        />
      ))}
      <Icon
        iconName={iconConstants.infoCircle}
        size={18}
        color={AppColors.infoCircleStroke}
        isDisabled={false}
        onPress={openDisclaimer}
        aria-label={AppStrings.disclaimer}
      />
      <CustomBottomSheet ref={sheet} label={AppStrings.disclaimer} handleSheetChanges={onChange}>
        <RelevantDataPointDisclaimer />
      </CustomBottomSheet>
    </View>
  )
}

export const RelevantDataPointDisclaimer = () => (
  <InformationPanel
    title={AppStrings.disclaimer}
    text={AppStrings.relevantDataPointDisclaimer}
    isBranded
  />
)

const styles = StyleSheet.create({
  points: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  text: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 12 },
  pressed: { textDecorationLine: 'underline' },
})
