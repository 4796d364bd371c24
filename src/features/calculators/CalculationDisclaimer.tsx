import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { DisclaimerInfo } from '#/features/property-sections/DisclaimerInfo'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import {
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { InformationPanel } from '#/ui/sections/InformationPanel'
import { KorText } from '#/ui/text/KorText'

type Props = { paragraphs: readonly string[]; children?: ReactNode }

/** Leads to what a calculator's figures are worth. */
export function CalculationDisclaimer({ paragraphs, children }: Props) {
  const [sheet, { snapToIndex, setCurrentSheet, onChange }] = useCustomBottomSheet()

  const open = () => {
    setCurrentSheet(actionSheetType.calcInfo)
    snapToIndex()
  }

  return (
    <>
      <DisclaimerInfo
        disclaimerText={AppStrings.calculationDisclaimer2}
        iconSize={18}
        iconColor={AppColors.infoCircleStroke}
        onPress={open}
        containerStyle={styles.link}
      />
      <CustomBottomSheet
        ref={sheet}
        label={AppStrings.calculationDisclaimer}
        handleSheetChanges={onChange}
      >
        <InformationPanel title={AppStrings.calculationDisclaimer}>
          {paragraphs.map((text) => (
            <KorText key={text} text={text} style={styles.text} />
          ))}
          {children}
        </InformationPanel>
      </CustomBottomSheet>
    </>
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end' },
  text: { fontSize: 15, lineHeight: 21 },
})
