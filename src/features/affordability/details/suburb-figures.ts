import type { ListingCountMetrics, SuburbTrendsMetrics } from '#/core/affordability/records'
import { numberWithCommas } from '#/ui/display/formats'

export type StatTileItem = {
  key: string
  value: string
  subtitle: string
  /** Whether things go up or down. */
  trend?: 'positive' | 'negative'
}

type Figure = unknown

const none = '-'

const isNumber = (figure: Figure): figure is number =>
  typeof figure === 'number' && Number.isFinite(figure)

function toPercent(figure: Figure): Pick<StatTileItem, 'value' | 'trend'> {
  if (!isNumber(figure)) return { value: none }
  return { value: `${figure}%`, trend: figure < 0 ? 'negative' : 'positive' }
}

const toCount = (figure: Figure, before = '', after = '') => ({
  value: isNumber(figure) && figure ? `${before}${numberWithCommas(figure)}${after}` : none,
})

const statKeys = {
  growth: 'growth',
  totalSold: 'totalSold',
  matchingSold: 'matchingSold',
  rentalYield: 'rentalYield',
  rentalMedianWeekly: 'rentalMedianWeekly',
  totalLeaseCount: 'totalLeaseCount',
} as const

type Stat = { key: keyof typeof statKeys; subtitle: string }

const marketPerformanceStats: Stat[] = [
  { key: statKeys.growth, subtitle: 'Past 12 month growth' },
  { key: statKeys.totalSold, subtitle: 'Past 12 months' },
  { key: statKeys.matchingSold, subtitle: 'Matching your search' },
]

const rentalPerformanceStats: Stat[] = [
  { key: statKeys.rentalYield, subtitle: 'Rental yield' },
  { key: statKeys.rentalMedianWeekly, subtitle: 'Median rental price' },
  { key: statKeys.totalLeaseCount, subtitle: 'Total rentals available' },
]

const tilesOf =
  (stats: Stat[]) =>
  (trends: SuburbTrendsMetrics = {}, counts: ListingCountMetrics = {}): StatTileItem[] => {
    const values = {
      growth: toPercent(trends.last12MonthsGrowth),
      totalSold: toCount(counts.totalSoldCount, '', ' sold'),
      matchingSold: toCount(counts.filterSoldCount, '', ' sold'),
      rentalYield: toPercent(trends.last12MonthsRentalYield),
      rentalMedianWeekly: toCount(trends.last12MonthsRentalMedianWeeklyPrice, '$', ' pw'),
      totalLeaseCount: toCount(counts.totalLeaseCount),
    }
    return stats.map((stat) => ({ ...stat, ...values[stat.key] }))
  }

export const getMarketStats = tilesOf(marketPerformanceStats)
export const getRentalStats = tilesOf(rentalPerformanceStats)

/** How many of the homes on the market the budget is enough for; nothing when it is for none. */
export function getShareText(counts: ListingCountMetrics = {}): string {
  const { totalSaleCount: all, filterSaleCount: affordable } = counts
  if (!all || !affordable) return ''
  const share = Math.round((affordable / all) * 100)
  return `${share}% of current listings (${affordable} of ${all}) are within your budget`
}
