import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import type { OrbelDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import type { SuburbTrendRecord } from '#/core/suburb-trends/records'
import { SuburbTrendInfo } from '#/features/property-sections/SuburbTrendInfo'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { TextView } from '#/ui/text/TextView'

type Props = {
  property: Pick<OrbelDetailRecord, 'suburbName' | 'postcode' | 'state'>
  suburbMonthlyYearlyTrend: Maybe<SuburbTrendRecord>
  onHandleLayout: (event: LayoutChangeEvent) => void
}

/** How the market around a tracked home goes. */
export const TrackPropertySuburbTrend = ({
  property: { suburbName, postcode, state },
  suburbMonthlyYearlyTrend: trend,
  onHandleLayout,
}: Props) =>
  trend ? (
    <View style={styles.block} onLayout={onHandleLayout}>
      <TextView
        title={`${suburbName ?? ''} ${AppStrings.trends}`}
        style={styles.heading}
        role="heading"
      />
      <SuburbTrendInfo
        isDisplayAllData
        trendsTitle={trend.propertyType ?? ''}
        initialSuburbTrendsResponse={trend}
        suburbInfo={{
          suburbName: suburbName ?? '',
          postcode: postcode ?? '',
          state: state ?? '',
        }}
        cardContainerStyle={styles.card}
      />
    </View>
  ) : null

const styles = StyleSheet.create({
  block: { marginVertical: 8, paddingVertical: 24, backgroundColor: AppColors.white },
  heading: {
    marginHorizontal: 16,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 26,
  },
  card: { marginVertical: 0, paddingVertical: 0 },
})
