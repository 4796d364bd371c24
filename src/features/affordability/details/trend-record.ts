import { ESuburbTrendPropertyType } from '#/core'
import type { SuburbTrendsMetrics } from '#/core/affordability/records'
import {
  ESuburbTrendPayloadSaleMethod,
  type SuburbTrendPoint,
  type SuburbTrendRecord,
} from '#/core/suburb-trends/records'
import { placeName } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { formatNumber } from '#/ui/display/formats'

/** The homes that a trend is about. */
export type TrendOf = { propertyType: string; bedrooms: string; suburbName: string }

const isHouse = ({ propertyType }: Pick<TrendOf, 'propertyType'>) =>
  propertyType.toLowerCase() === 'house'

const withDefaults = (points: readonly SuburbTrendPoint[] = []) =>
  points.map((point) => ({
    ...point,
    medianPrice: point.medianPrice || null,
    propertyTransactedCount: point.propertyTransactedCount ?? 0,
  }))

export const getTrendRecord = (
  { bedrooms, ...homes }: TrendOf,
  metrics: SuburbTrendsMetrics,
): SuburbTrendRecord => ({
  saleMethod: ESuburbTrendPayloadSaleMethod.sale,
  propertyType: isHouse(homes) ? ESuburbTrendPropertyType.HOUSE : ESuburbTrendPropertyType.UNIT,
  isAllBedroom: bedrooms === 'any',
  bedroom: bedrooms === 'any' ? null : Number(bedrooms),
  monthTrend: withDefaults(metrics.soldMonthTrends),
  yearTrend: withDefaults(metrics.soldYearTrends),
})

const getHomesText = (homes: TrendOf) =>
  `${isHouse(homes) ? 'houses' : 'apartments & units'} in ${placeName(homes.suburbName)}`

export const getTrendSubtitle = (homes: TrendOf): string =>
  `${homes.bedrooms === 'any' ? 'All' : `${homes.bedrooms}+`} bedroom ${getHomesText(homes)}`

export function getNoTrendText(homes: TrendOf): string {
  const size = homes.bedrooms === 'any' ? '' : `${homes.bedrooms} bedroom `
  return (
    `${AppStrings.weDontHaveQuiteEnoughDataYet}\n` +
    `${AppStrings.fewerThan5SalesYear} ${size}${getHomesText(homes)}, ` +
    AppStrings.marketDataRequiresAtLeast10Sales
  )
}

/** "$1.25m" */
export const formatCompact = (price = 0): string => `$${formatNumber(price, 2)}`.toLowerCase()
