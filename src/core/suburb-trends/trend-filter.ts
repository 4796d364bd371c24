import {
  ESuburbTrendGrowthTrend,
  ESuburbTrendPayloadPropertyType,
  ESuburbTrendPayloadSaleMethod,
  ESuburbTrendPropertyType,
  ESuburbTrendSaleMethod,
  type SuburbTrendPoint,
  type SuburbTrendQuery,
  type SuburbTrendRecord,
} from './records'

export type TrendFilterState = {
  propertyType: ESuburbTrendPropertyType
  saleMethod: ESuburbTrendSaleMethod
  /** "Bedrooms" for homes of any size, else "1 Bedroom", "2 Bedrooms" ... */
  bedrooms: string
  /** "1 year trend" ... "5 year trend" */
  trendPeriod: string
}

export type TrendFilterType = keyof TrendFilterState

export const allBedrooms = 'Bedrooms'

const bedroomText = (count: number) => `${count} ${count > 1 ? 'Bedrooms' : 'Bedroom'}`

/** The number that a chosen option starts with; 0 for homes of any size. */
export const leadingNumber = (option: string): number => Number.parseInt(option, 10) || 0

const isUnit = (propertyType: unknown) => propertyType === ESuburbTrendPropertyType.UNIT

/** The filter that a record answers. */
export const getTrendFilter = (
  { propertyType, saleMethod, isAllBedroom, bedroom }: SuburbTrendRecord,
  trendPeriod = '1 year trend',
): TrendFilterState => ({
  propertyType: isUnit(propertyType)
    ? ESuburbTrendPropertyType.UNIT
    : ESuburbTrendPropertyType.HOUSE,
  saleMethod:
    saleMethod === ESuburbTrendPayloadSaleMethod.sale
      ? ESuburbTrendSaleMethod.BUY
      : ESuburbTrendSaleMethod.RENT,
  bedrooms: isAllBedroom || !bedroom ? allBedrooms : bedroomText(bedroom),
  trendPeriod,
})

/** Homes of another type come in other sizes, so a change of the kind asks for all of them. */
export const getTrendQuery = (
  suburb: Pick<SuburbTrendQuery, 'suburbName' | 'postcode' | 'state'>,
  filter: TrendFilterState,
  changed: TrendFilterType,
): SuburbTrendQuery => ({
  ...suburb,
  saleMethod:
    filter.saleMethod === ESuburbTrendSaleMethod.RENT
      ? ESuburbTrendPayloadSaleMethod.rent
      : ESuburbTrendPayloadSaleMethod.sale,
  propertyType: isUnit(filter.propertyType)
    ? ESuburbTrendPayloadPropertyType.apartment
    : ESuburbTrendPayloadPropertyType.house,
  bedroom: changed === 'bedrooms' ? leadingNumber(filter.bedrooms) : 0,
})

export const getDynamicBedroomOptions = ({ dynamicBedrooms }: SuburbTrendRecord) => [
  { label: 'All Bedrooms', value: allBedrooms },
  ...(dynamicBedrooms ?? []).map((count) => ({
    label: bedroomText(count),
    value: bedroomText(count),
  })),
]

export function getGrowthTrend(growth: unknown): ESuburbTrendGrowthTrend {
  if (typeof growth !== 'number' || !growth) return ESuburbTrendGrowthTrend.STABLE
  return growth > 0 ? ESuburbTrendGrowthTrend.POSITIVE : ESuburbTrendGrowthTrend.NEGATIVE
}

/** The answer with all its fields; an answer without a record tells of no homes at all. */
export function transformResponse(
  answer: SuburbTrendRecord | null | undefined,
  { saleMethod, propertyType }: SuburbTrendQuery,
): SuburbTrendRecord {
  if (!answer) {
    return {
      saleMethod,
      propertyType,
      bedroom: null,
      isAllBedroom: true,
      monthTrend: [],
      yearTrend: [],
      dynamicBedrooms: [],
      medianPrice: null,
      growth: null,
      growthTrend: null,
      entryLevelPrice: null,
      highEndPrice: null,
      averageDaysOnMarket: null,
      propertyTransactedCount: null,
      rentalYield: null,
    }
  }
  return {
    saleMethod: answer.saleMethod ?? '',
    propertyType: answer.propertyType ?? '',
    bedroom: answer.bedroom ?? 0,
    isAllBedroom: answer.bedroom === 0,
    monthTrend: answer.monthTrend?.map(transformPoint) ?? [],
    yearTrend: answer.yearTrend?.map(transformPoint) ?? [],
    dynamicBedrooms: answer.dynamicBedrooms ?? [],
    medianPrice: answer.medianPrice ?? 0,
    growth: answer.growth ?? 0,
    growthTrend: answer.growthTrend ?? '',
    entryLevelPrice: answer.entryLevelPrice ?? 0,
    highEndPrice: answer.highEndPrice ?? 0,
    averageDaysOnMarket: answer.averageDaysOnMarket ?? 0,
    propertyTransactedCount: answer.propertyTransactedCount ?? 0,
    rentalYield: answer.rentalYield ?? 0,
  }
}

const transformPoint = (point: SuburbTrendPoint): SuburbTrendPoint => ({
  medianPrice: point.medianPrice ?? 0,
  propertyTransactedCount: point.propertyTransactedCount ?? 0,
  year: point.year ?? 0,
  month: point.month,
  dateRangeText: point.dateRangeText ?? '',
  label: point.label ?? '',
})
