import { ESuburbTrendPropertyType, ESuburbTrendSaleMethod } from '#/core'

/** What a trend can be filtered by. */
export const ESelectionTypes = {
  PROPERTY_TYPE: 'propertyType',
  SALE_METHOD: 'saleMethod',
  BEDROOMS: 'bedrooms',
  TREND_PERIOD: 'trendPeriod',
} as const
export type ESelectionTypes = (typeof ESelectionTypes)[keyof typeof ESelectionTypes]

/** The words for the filters inside of a sentence. */
export const ELowerCasePropertyTypes = {
  house: 'house',
  apartmentAndUnit: 'apartments & units',
  sale: 'sale',
  rent: 'rental',
  bedroom: 'bedroom',
} as const

const toOption = <Value extends string>(value: Value) => ({ label: value, value })

export const PROPERTY_TYPE_OPTIONS = Object.values(ESuburbTrendPropertyType).map(toOption)
export const SALE_METHOD_OPTIONS = Object.values(ESuburbTrendSaleMethod).map(toOption)
export const TREND_PERIOD_OPTIONS = [1, 2, 3, 4, 5].map((years) => toOption(`${years} year trend`))
