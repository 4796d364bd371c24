/** The sale method as the filter has it. */
export const ESuburbTrendSaleMethod = { BUY: 'Buy', RENT: 'Rent' } as const
export type ESuburbTrendSaleMethod =
  (typeof ESuburbTrendSaleMethod)[keyof typeof ESuburbTrendSaleMethod]

export const ESuburbTrendPropertyType = { HOUSE: 'House', UNIT: 'Apartment & Unit' } as const
export type ESuburbTrendPropertyType =
  (typeof ESuburbTrendPropertyType)[keyof typeof ESuburbTrendPropertyType]

/** The sale method as requests and records have it. */
export const ESuburbTrendPayloadSaleMethod = { sale: 'Sale', rent: 'Rent' } as const
export type ESuburbTrendPayloadSaleMethod =
  (typeof ESuburbTrendPayloadSaleMethod)[keyof typeof ESuburbTrendPayloadSaleMethod]

export const ESuburbTrendPayloadPropertyType = {
  house: 'House',
  apartment: 'Apartment & Unit',
} as const
export type ESuburbTrendPayloadPropertyType =
  (typeof ESuburbTrendPayloadPropertyType)[keyof typeof ESuburbTrendPayloadPropertyType]

export const ESuburbTrendGrowthTrend = {
  POSITIVE: 'POSITIVE',
  NEGATIVE: 'NEGATIVE',
  STABLE: 'STABLE',
} as const
export type ESuburbTrendGrowthTrend =
  (typeof ESuburbTrendGrowthTrend)[keyof typeof ESuburbTrendGrowthTrend]

type Loose<Fields> = { [Name in keyof Fields]?: Fields[Name] | null }

/** A month, or a year without a month. */
export type SuburbTrendPoint = Loose<{
  /** 0 or nothing when there were too few transactions. */
  medianPrice: number
  propertyTransactedCount: number
  year: number
  /** From 1 to 12. */
  month: number
  /** The period in words. */
  dateRangeText: string
  /** Stands below the point and tells it from the others. */
  label: string
}>

/** How the market of a suburb goes for one kind of home. All but the lists looks back 12 months. */
export type SuburbTrendRecord = Loose<{
  saleMethod: string
  propertyType: string
  /** 0 stands for homes of any size. */
  bedroom: number
  isAllBedroom: boolean
  monthTrend: readonly SuburbTrendPoint[]
  yearTrend: readonly SuburbTrendPoint[]
  /** The bedroom counts to choose from. */
  dynamicBedrooms: readonly number[]
  /** Of a week for rentals. */
  medianPrice: number
  /** In percent, be it as a text. */
  growth: number | string
  growthTrend: string
  entryLevelPrice: number
  highEndPrice: number
  averageDaysOnMarket: number
  propertyTransactedCount: number
  /** In percent. */
  rentalYield: number
}>

export type SuburbTrendQuery = {
  suburbName: string
  postcode: string
  state: string
  saleMethod: ESuburbTrendPayloadSaleMethod
  propertyType: ESuburbTrendPayloadPropertyType
  /** 0 asks for homes of any size. */
  bedroom: number
}
