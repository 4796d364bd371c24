import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { ESuburbTrendGrowthTrend, useSuburbTrend } from '#/core'
import type { PartnerDisclaimer } from '#/core/records'
import type { SuburbTrendRecord } from '#/core/suburb-trends/records'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import type { EDisclaimerPageType } from '#/shell/partner-disclaimer'
import { RouteNames } from '#/shell/routes'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Button } from '#/ui/controls/Button'
import { formatAUDPrice } from '#/ui/display/formats'
import { handlesuburbName } from '#/ui/display/listing-display'
import { InfoTooltip } from '#/ui/overlays/InfoTooltip'
import { Image } from '#/ui/pictures/Image'
import { ContentCard } from '#/ui/sections/ContentCard'
import { DividerView } from '#/ui/sections/DividerView'
import { TextView } from '#/ui/text/TextView'
import { SuburbTrendDisclaimer } from './SuburbDisclaimers'
import { type Trend, TrendFilters } from './TrendFilters'
import { TrendLineChart } from './TrendLineChart'
import {
  type SuburbOfTrend,
  type TrendMatomoDetails,
  trackOnChangeFilterMatomoEvent,
} from './trend-filter-event'
import {
  getMainStatistics,
  getNoDataText,
  getTooltipText,
  getTrendCaption,
  getTrendStatistics,
  type TrendStatistic,
} from './trend-texts'

type Props = {
  /** What the page knows already. */
  initialSuburbTrendsResponse: SuburbTrendRecord
  suburbInfo: SuburbOfTrend
  /** Shows all figures, for a card whose page names the suburb and fixes the type of homes. */
  isDisplayAllData?: boolean
  /** The type of homes, in a card with all figures. */
  trendsTitle?: string
  /** Without it the choice of a filter is not reported. */
  matomoDetails?: TrendMatomoDetails
  /** Told when the profile of the suburb has opened. */
  onHandleMarkerInsightMatomoEvent?: () => void
  partnerDisclaimerInfo?: PartnerDisclaimer
  disclaimerPageType?: EDisclaimerPageType
  onHandleLayout?: (event: LayoutChangeEvent) => void
  cardContainerStyle?: StyleProp<ViewStyle>
  chartContainerStyle?: StyleProp<ViewStyle>
  /** Of each filter, in per cent of their row. */
  selectMaxWidth?: number
}

/** How the market of a suburb goes. */
export function SuburbTrendInfo({
  initialSuburbTrendsResponse,
  suburbInfo,
  isDisplayAllData = false,
  trendsTitle = '',
  matomoDetails,
  onHandleMarkerInsightMatomoEvent,
  partnerDisclaimerInfo,
  disclaimerPageType,
  onHandleLayout,
  cardContainerStyle,
  chartContainerStyle,
  selectMaxWidth = 47,
}: Props) {
  const trend = useSuburbTrend({ initialSuburbTrendsResponse, ...suburbInfo })
  const { suburbTrends, shownFilterState: shownFilter } = trend
  const suburb = placeName(suburbInfo.suburbName)
  const statistics = isDisplayAllData
    ? getTrendStatistics(suburbTrends, shownFilter)
    : getMainStatistics(suburbTrends, shownFilter)

  const openSuburb = () =>
    guarded('/SuburbTrendInfo/onPressNavigateToSuburbPage', () => {
      const { state, postcode, suburbName } = suburbInfo
      if (!state || !postcode || !suburbName) return
      NavigationService.push(RouteNames.subUrbScreen, { state, postcode, name: suburbName })
      onHandleMarkerInsightMatomoEvent?.()
    })

  return (
    <ContentCard
      leftIconName={isDisplayAllData ? '' : iconConstants.priceTrend}
      titleText={isDisplayAllData ? '' : handlesuburbName(suburb)}
      onHandleLayout={onHandleLayout}
      cardContainerStyle={cardContainerStyle}
    >
      <View style={styles.body}>
        <TrendFilters
          trend={trend}
          title={trendsTitle && `${trendsTitle} trends`}
          hasPropertyType={!isDisplayAllData}
          width={selectMaxWidth}
          onChange={(type, value) => {
            if (matomoDetails) {
              trackOnChangeFilterMatomoEvent(matomoDetails, suburbInfo, type, value)
            }
          }}
        />
        {trend.tryAgain && (
          <View style={styles.failure}>
            <TextView
              title="These figures could not be loaded."
              containerStyle={styles.shrinking}
              style={styles.failureText}
            />
            <Button buttonTitle="Try again" onPress={trend.tryAgain} />
          </View>
        )}
        <View style={trend.isLoading && styles.outdated} aria-busy={trend.isLoading}>
          {!isDisplayAllData && (
            <TextView
              title={getTrendCaption(shownFilter, suburbInfo.suburbName)}
              style={styles.caption}
            />
          )}
          <Chart trend={trend} suburb={suburbInfo} containerStyle={chartContainerStyle} />
          <View style={styles.statistics}>
            {statistics.map((statistic) => (
              <Statistic key={statistic.label} {...statistic} />
            ))}
          </View>
        </View>
        {!isDisplayAllData && (
          <>
            <DividerView thickness={0.5} containerStyle={styles.divider} />
            <Button
              buttonTitle={`${suburb} Market Insights`}
              buttonTitleStyle={styles.suburbText}
              rightIconName={iconConstants.chevronright}
              rightIconSize={24}
              rightIconColor={AppColors.blackShade1}
              containerStyle={styles.suburb}
              activeOpacity={1}
              onPress={openSuburb}
            />
            <SuburbTrendDisclaimer
              disclaimerInfo={partnerDisclaimerInfo}
              state={suburbInfo.state}
              pageType={disclaimerPageType}
              mainContainerStyle={styles.disclaimer}
            />
          </>
        )}
      </View>
    </ContentCard>
  )
}

type ChartProps = { trend: Trend; suburb: SuburbOfTrend; containerStyle?: StyleProp<ViewStyle> }

function Chart({ trend, suburb, containerStyle }: ChartProps) {
  const { currentChartData, suburbTrends, shownFilterState: filter } = trend
  const { chartData, tooltipData } = currentChartData
  if (tooltipData.length === 0) {
    return <TextView title={getNoDataText(suburbTrends, filter, suburb)} style={styles.noData} />
  }

  const points = chartData.map(({ medianPrice, label }) => ({
    value: Number(medianPrice) || 0,
    label: label ?? '',
  }))
  return (
    <TrendLineChart
      key={tooltipData.length}
      data={points}
      chartContainerStyle={[styles.chart, containerStyle]}
      pointerLabelComponent={([point]) => {
        const told = tooltipData.find(({ label }) => label === point?.label)
        return (
          told && (
            <View style={styles.bubble}>
              <TextView title={told.dateRangeText} style={styles.bubbleText} />
              <TextView title={formatAUDPrice(told.medianPrice)} style={styles.bubblePrice} />
              <TextView title={getTooltipText(told, filter)} style={styles.bubbleText} />
            </View>
          )
        )
      }}
    />
  )
}

const growthColors = {
  POSITIVE: AppColors.success,
  NEGATIVE: AppColors.redShade,
  STABLE: AppColors.blackShade1,
} satisfies Record<ESuburbTrendGrowthTrend, string>

const Statistic = ({ label, value, information, growthTrend }: TrendStatistic) => (
  <View style={styles.statistic}>
    <View style={styles.value}>
      <TextView
        title={value}
        containerStyle={styles.shrinking}
        style={[styles.valueText, growthTrend && { color: growthColors[growthTrend] }]}
      />
      {growthTrend && (
        <Image
          source={{
            uri:
              growthTrend === ESuburbTrendGrowthTrend.POSITIVE
                ? ConstImages.greenArrowUp
                : ConstImages.redArrowDown,
          }}
          style={styles.arrow}
        />
      )}
    </View>
    <View style={styles.label}>
      <TextView title={label} containerStyle={styles.shrinking} style={styles.labelText} />
      <InfoTooltip text={information} size={18} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  body: { marginTop: 20 },
  shrinking: { flexShrink: 1 },
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
  },
  failureText: { fontSize: 14, lineHeight: 20 },
  /** Until the figures for the chosen filter are there. */
  outdated: { opacity: 0.4 },
  caption: { marginTop: 20, marginHorizontal: 16, fontSize: 16, lineHeight: 22 },
  noData: {
    marginVertical: 80,
    marginHorizontal: 16,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  chart: { marginTop: 20, marginHorizontal: 8 },
  bubble: {
    gap: 4,
    padding: 10,
    borderRadius: 8,
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
  },
  bubbleText: { fontSize: 12, lineHeight: 16 },
  bubblePrice: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 20 },
  statistics: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 16,
    marginTop: 20,
    marginHorizontal: 16,
  },
  statistic: {
    flexGrow: 1,
    flexBasis: '45%',
    alignItems: 'center',
    gap: 4,
    paddingTop: 16,
    borderTopWidth: 0.5,
    borderColor: AppColors.divider,
  },
  value: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  valueText: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.blackShade1,
  },
  arrow: { width: 10, height: 10 },
  label: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  labelText: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: AppColors.iconColor },
  divider: { marginTop: 20, marginBottom: 8, marginHorizontal: 16 },
  suburb: {
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 0,
    backgroundColor: AppColors.transparent,
  },
  suburbText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, color: AppColors.blackShade1 },
  disclaimer: { marginTop: 10, marginHorizontal: 16 },
})
