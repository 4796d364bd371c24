import { StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { type EstimateRecord, isShowLoveThisProperty } from '#/ui/display/estimate-display'
import { SectionHeader } from '#/ui/sections/SectionHeader'
import { TextView } from '#/ui/text/TextView'
import { RelevantDataPoints } from './RelevantDataPoints'
import type { RelevantDataPoint } from './relevant-data-points'

type Props = {
  estimationDetails: EstimateRecord & { pyloGraph?: Maybe<string> }
  relevantDataPoints: readonly RelevantDataPoint[]
}

/** What is known of a home in words. */
export const PropertyDescription = ({ estimationDetails, relevantDataPoints }: Props) => (
  <View style={styles.block}>
    <SectionHeader
      titleText={AppStrings.propertyDescription}
      leftIconName={iconConstants.home}
      leftIconColor={AppColors.blackColor}
    />
    <RelevantDataPoints points={relevantDataPoints} />
    <TextView
      title={estimationDetails.pyloGraph}
      containerStyle={[
        styles.description,
        !isShowLoveThisProperty(estimationDetails) && styles.lowered,
      ]}
      style={styles.text}
    />
  </View>
)

const styles = StyleSheet.create({
  block: {
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 24,
    marginVertical: 8,
    backgroundColor: AppColors.white,
  },
  description: { paddingVertical: 12 },
  lowered: { marginTop: 16 },
  text: { fontSize: 16, lineHeight: 24 },
})
