import { StyleSheet, View } from 'react-native'
import { BarChart } from 'react-native-gifted-charts'
import type { BarPoint } from '#/features/property-sections/neighbours'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { heightScale, widthScale } from '#/theme/scaling'

/** How people spread over bands or kinds. */
export const TrendBarChart = ({ barData }: { barData: BarPoint[] }) => (
  <View style={styles.box}>
    <BarChart
      data={barData}
      height={heightScale(130)}
      barWidth={widthScale(20)}
      initialSpacing={widthScale(20)}
      spacing={widthScale(40)}
      frontColor={AppColors.lightGreyColor}
      noOfSections={5}
      rulesType="dashed"
      dashGap={3}
      xAxisThickness={0}
      yAxisThickness={0}
      yAxisLabelWidth={widthScale(20)}
      yAxisTextStyle={styles.label}
      xAxisLabelTextStyle={[styles.label, styles.barLabel]}
      xAxisTextNumberOfLines={2}
      allowFontScaling={false}
      isAnimated
      disableScroll
    />
  </View>
)

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  label: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 9,
    lineHeight: 12,
    color: AppColors.placeholderColor,
  },
  /** Keeps the names of long bands apart. */
  barLabel: { paddingHorizontal: 4 },
})
