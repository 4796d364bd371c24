import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSuburbTrend } from '#/core'
import type { SuburbTrendsMetrics } from '#/core/affordability/records'
import { TrendLineChart } from '#/features/property-sections/TrendLineChart'
import { TREND_PERIOD_OPTIONS } from '#/features/property-sections/trend-options'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { formatAUDPrice } from '#/ui/display/formats'
import { TextView } from '#/ui/text/TextView'
import {
  formatCompact,
  getNoTrendText,
  getTrendRecord,
  getTrendSubtitle,
  type TrendOf,
} from './trend-record'

type Props = {
  metrics: SuburbTrendsMetrics
  homes: TrendOf & { stateName: string; postcode: string }
}

/** How the prices of a suburb have gone. It keeps the figures it starts with. */
export function AffordabilitySuburbTrends({ metrics, homes }: Props) {
  const [period, setPeriod] = useState('5 year trend')
  const { currentChartData, onTrendFilterChange } = useSuburbTrend({
    initialSuburbTrendsResponse: getTrendRecord(homes, metrics),
    suburbName: homes.suburbName,
    state: homes.stateName,
    postcode: homes.postcode,
    trendPeriod: period,
  })

  return (
    <View style={styles.section}>
      <TextView
        title={`${placeName(homes.suburbName)} Suburb Trends`}
        style={styles.sectionTitle}
        role="heading"
      />
      <View style={styles.card}>
        <View>
          <TextView title={AppStrings.medianSalePriceText} style={styles.title} />
          <TextView title={getTrendSubtitle(homes)} style={styles.subtitle} />
        </View>
        <AccessibleSelect
          dropDownList={TREND_PERIOD_OPTIONS}
          selectedValue={period}
          maxWidth={60}
          fontSize={14}
          aria-label="Period"
          onValueChange={(value) => {
            setPeriod(value)
            onTrendFilterChange('trendPeriod', value)
          }}
        />
        {currentChartData.tooltipData.length ? (
          <Chart {...currentChartData} />
        ) : (
          <TextView title={getNoTrendText(homes)} style={styles.noData} />
        )}
        <TextView title={AppStrings.currentMarketPriceRangeText} style={styles.title} />
        <PriceRangeDisplay {...metrics} />
      </View>
    </View>
  )
}

type ChartData = ReturnType<typeof useSuburbTrend>['currentChartData']

const Chart = ({ chartData, tooltipData }: ChartData) => (
  <TrendLineChart
    key={tooltipData.length}
    data={chartData.map(({ medianPrice, label }) => ({
      value: Number(medianPrice) || 0,
      label: label ?? '',
    }))}
    pointerLabelComponent={([point]) => {
      const told = tooltipData.find(({ label }) => label === point?.label)
      return (
        told && (
          <View style={styles.bubble}>
            <TextView title={told.dateRangeText} style={styles.bubbleText} />
            <TextView title={formatAUDPrice(told.medianPrice)} style={styles.bubblePrice} />
          </View>
        )
      )
    }}
  />
)

type Prices = Pick<SuburbTrendsMetrics, 'entryLevelPrice' | 'medianPrice' | 'highEndPrice'>

const PriceRangeDisplay = ({ entryLevelPrice, medianPrice, highEndPrice }: Prices) => (
  <View style={styles.prices}>
    <Price label={AppStrings.entry} price={entryLevelPrice} />
    <View style={styles.dash} />
    <Price label={AppStrings.median} price={medianPrice} />
    <View style={styles.dash} />
    <Price label={AppStrings.highEnd} price={highEndPrice} />
  </View>
)

const Price = ({ label, price }: { label: string; price?: number }) => (
  <View style={styles.price}>
    <TextView title={label} style={styles.priceLabel} />
    <TextView title={formatCompact(price)} style={styles.priceText} />
  </View>
)

const styles = StyleSheet.create({
  section: { gap: 12 },
  sectionTitle: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 18, lineHeight: 24 },
  card: { gap: 16, padding: 16, borderWidth: 1, borderRadius: 12, borderColor: AppColors.divider },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 22 },
  subtitle: { fontSize: 14, lineHeight: 20, color: AppColors.subTitleGray },
  noData: { marginVertical: 40, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  bubble: {
    gap: 4,
    padding: 10,
    borderRadius: 8,
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
  },
  bubbleText: { fontSize: 12, lineHeight: 16 },
  bubblePrice: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 20 },
  prices: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.greencolor,
    backgroundColor: AppColors.lightGreenShade2,
  },
  dash: { width: 10, height: 1, backgroundColor: AppColors.greencolor },
  price: { flex: 1, alignItems: 'center', gap: 2 },
  priceLabel: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
  priceText: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 22 },
})
