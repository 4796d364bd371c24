import {
  type ESuburbTrendGrowthTrend,
  ESuburbTrendPropertyType,
  ESuburbTrendSaleMethod,
} from '#/core'
import type { SuburbTrendRecord } from '#/core/suburb-trends/records'
import type { TrendTooltip } from '#/core/suburb-trends/trend-chart'
import {
  getGrowthTrend,
  leadingNumber,
  type TrendFilterState,
} from '#/core/suburb-trends/trend-filter'
import { placeName } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { formatAUDPrice, formatNumber } from '#/ui/display/formats'
import { ELowerCasePropertyTypes } from './trend-options'

const isForSale = ({ saleMethod }: TrendFilterState) => saleMethod === ESuburbTrendSaleMethod.BUY

const getSaleWord = (filter: TrendFilterState) =>
  isForSale(filter) ? ELowerCasePropertyTypes.sale : ELowerCasePropertyTypes.rent

/** "3 bedroom houses" */
function getHomes({ bedrooms, propertyType }: TrendFilterState): string {
  const count = leadingNumber(bedrooms)
  const size = count ? `${count} ${ELowerCasePropertyTypes.bedroom} ` : ''
  const isUnit = propertyType === ESuburbTrendPropertyType.UNIT
  const type = isUnit
    ? ELowerCasePropertyTypes.apartmentAndUnit
    : `${ELowerCasePropertyTypes.house}s`
  return size + type
}

export const getTrendCaption = (filter: TrendFilterState, suburbName: string): string =>
  `Median ${getSaleWord(filter)} price for ${getHomes(filter)} in ${placeName(suburbName)}`

const fewestSales = 5
const enoughSales = 10

/** Stands for the chart when there is none. */
export function getNoDataText(
  { propertyTransactedCount }: SuburbTrendRecord,
  filter: TrendFilterState,
  { suburbName, state }: { suburbName: string; state: string },
): string {
  const count = propertyTransactedCount ?? 0
  if (count > enoughSales) return AppStrings.weDontHaveQuiteEnoughDataYet
  const sales =
    count < fewestSales ? AppStrings.fewerThan5SalesYear : `${count} sales this year for`
  const place = placeName(suburbName || state)
  return `${AppStrings.weDontHaveQuiteEnoughDataYet}\n${sales} ${getHomes(filter)} in ${place}, ${AppStrings.marketDataRequiresAtLeast10Sales}`
}

/** What the bubble over a point of the chart says below the price. */
export const getTooltipText = (
  { propertyTransactedCount }: TrendTooltip,
  filter: TrendFilterState,
): string =>
  `Median ${getSaleWord(filter)} price based on ${propertyTransactedCount} ${isForSale(filter) ? 'sales' : 'leased'}`

/** "$1.25m" */
export const getTrendPrice = (amount: number): string =>
  `$${String(formatNumber(amount)).toLowerCase()}`

export type TrendStatistic = {
  label: string
  value: string
  information: string
  /** Which way a growth went. */
  growthTrend?: ESuburbTrendGrowthTrend
}

/** What is known of the last 12 months. */
export function getTrendStatistics(
  trend: SuburbTrendRecord,
  filter: TrendFilterState,
): TrendStatistic[] {
  const isSale = isForSale(filter)
  const { entryLevelPrice, highEndPrice, rentalYield, averageDaysOnMarket } = trend
  return [
    getMedian(trend, isSale),
    {
      label: 'Price range',
      value:
        entryLevelPrice && highEndPrice
          ? `${getTrendPrice(entryLevelPrice)} - ${getTrendPrice(highEndPrice)}`
          : '-',
      information: isSale ? AppStrings.saleRangeTooltip : AppStrings.rentalRangeTooltip,
    },
    {
      label: 'Rental yield',
      value: rentalYield ? `${rentalYield}%` : '-',
      information: AppStrings.rentalYieldTooltip,
    },
    getGrowth(trend, isSale),
    {
      label: isSale ? 'Properties sold' : 'Properties leased',
      value: String(trend.propertyTransactedCount || 0),
      information: isSale ? AppStrings.propertiesSoldTooltip : AppStrings.propertiesLeasedTooltip,
    },
    {
      label: 'Average days on market',
      value: averageDaysOnMarket ? `${averageDaysOnMarket} days` : '0',
      information: isSale
        ? AppStrings.daysOnMarketSaleTooltip
        : AppStrings.daysOnMarketRentalTooltip,
    },
  ]
}

/** The two that matter most, as far as they are known. */
export function getMainStatistics(
  trend: SuburbTrendRecord,
  filter: TrendFilterState,
): TrendStatistic[] {
  const isSale = isForSale(filter)
  return [
    ...(trend.medianPrice ? [getMedian(trend, isSale)] : []),
    ...(Number(trend.growth) ? [getGrowth(trend, isSale)] : []),
  ]
}

const getMedian = ({ medianPrice }: SuburbTrendRecord, isSale: boolean): TrendStatistic => ({
  label: isSale ? AppStrings.medianSalePriceText : AppStrings.medianRentPriceText,
  value: medianPrice ? formatAUDPrice(medianPrice) : '-',
  information: isSale ? AppStrings.medianSalePriceTooltip : AppStrings.medianRentalPriceTooltip,
})

function getGrowth(trend: SuburbTrendRecord, isSale: boolean): TrendStatistic {
  const growth = Number(trend.growth)
  return {
    label: 'Past 12 month growth',
    value: growth ? `${growth.toFixed(1)}%` : '-',
    information: isSale ? AppStrings.pastGrowthSaleTooltip : AppStrings.pastGrowthRentalTooltip,
    growthTrend: growth ? getGrowthTrend(growth) : undefined,
  }
}
