import type {
  ListingCountMetrics,
  SuburbDetailResponse,
  SuburbTrendsMetrics,
} from '#/core/affordability/records'
import { numberWithCommas } from '#/ui/formats'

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

export const getMarketStats = (
  trends: SuburbTrendsMetrics = {},
  counts: ListingCountMetrics = {},
): StatTileItem[] => [
  { key: 'growth', subtitle: 'Past 12 month growth', ...toPercent(trends.last12MonthsGrowth) },
  {
    key: 'totalSold',
    subtitle: 'Past 12 months',
    ...toCount(counts.totalSoldCount, '', ' sold'),
  },
  {
    key: 'matchingSold',
    subtitle: 'Matching your search',
    ...toCount(counts.filterSoldCount, '', ' sold'),
  },
]

export const getRentalStats = (
  trends: SuburbTrendsMetrics = {},
  counts: ListingCountMetrics = {},
): StatTileItem[] => [
  { key: 'rentalYield', subtitle: 'Rental yield', ...toPercent(trends.last12MonthsRentalYield) },
  {
    key: 'rentalMedianWeekly',
    subtitle: 'Median rental price',
    ...toCount(trends.last12MonthsRentalMedianWeeklyPrice, '$', ' pw'),
  },
  {
    key: 'totalLeaseCount',
    subtitle: 'Total rentals available',
    ...toCount(counts.totalLeaseCount),
  },
]

/** How many of the homes on the market the budget is enough for; nothing when it is for none. */
export function getShareText({ data }: SuburbDetailResponse): string {
  const { totalSaleCount: all, filterSaleCount: affordable } = data?.listingCountMetrics ?? {}
  if (!all || !affordable) return ''
  const share = Math.round((affordable / all) * 100)
  return `${share}% of current listings (${affordable} of ${all}) are within your budget`
}
