import type { MapBox } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { getSetCorners } from '#/core/search/map-box'
import { EPropertyTypes, ESoldTimePeriod } from '#/urls'
import { type FilterOption, filterPropertyOptions } from './filter-options'
import {
  checkFilterDefaultPrices,
  compareFilters,
  defaultFilters,
  EListingsTabs,
  filterTypes,
  getSaleMethod,
  type PanelFilter,
  transformProperty,
} from './listing-filter'
import { getSearchBodyParamsForCount } from './request-bodies'
import type { ChosenLocation } from './search-input'

const { land, studio } = EPropertyTypes

/** What the panel opens with: the filter applied last, or the defaults with the host's tab. */
export function getFirstFilter(applied: PanelFilter, tab: string | undefined): PanelFilter {
  if (compareFilters(applied, defaultFilters)) return applied
  return { ...defaultFilters, saleMethod: tab ?? defaultFilters.saleMethod }
}

export const getResetFilter = ({ saleMethod }: PanelFilter): PanelFilter => ({
  ...defaultFilters,
  saleMethod,
})

/**
 * A buyer's highest price, unless they have set one: that of the filter applied last, or else what
 * they can pay, if that is above the lowest. A weekly rent is no price to buy at.
 */
export function withPurchasePower(
  filter: PanelFilter,
  applied: PanelFilter,
  maxPrice: number,
): PanelFilter {
  if (filter.priceTo) return filter
  const appliedPrice = applied.saleMethod === EListingsTabs.rent ? undefined : applied.priceTo
  const priceTo = appliedPrice || maxPrice
  return priceTo > (filter.priceFrom ?? 0) ? { ...filter, priceTo } : filter
}

/** Land has no rooms and studios no bedrooms to choose a number of. */
export function isSectionVisible(
  fieldName: string,
  { saleMethod, propertyTypes }: PanelFilter,
): boolean {
  const areAll = (...types: string[]) =>
    propertyTypes.length > 0 && propertyTypes.every((type) => types.includes(type))
  switch (fieldName) {
    case filterTypes.soldWithin:
      return saleMethod === EListingsTabs.sold
    case filterTypes.bedrooms:
      return !areAll(land, studio)
    case filterTypes.bathrooms:
    case filterTypes.carparks:
      return !areAll(land)
    default:
      return true
  }
}

export function getFilteredPropertyOptions(filter: PanelFilter): readonly FilterOption<string>[] {
  const { bedrooms, bathrooms, carparks, exactBeds, exactBaths, exactCars, saleMethod } = filter
  const without = (...types: string[]) =>
    filterPropertyOptions.filter(({ value }) => !types.includes(value))
  if (bedrooms > 0 || exactBeds) return without(land, studio)
  const hasOtherRooms = bathrooms > 0 || carparks > 0 || exactBaths || exactCars
  return hasOtherRooms || saleMethod === EListingsTabs.rent ? without(land) : filterPropertyOptions
}

/** Takes a value out of the list or puts it in; an empty one empties the list. */
export function toggleArrayValue<Value>(list: Maybe<readonly Value[]>, value: Value): Value[] {
  return value ? transformProperty(list, { value }) : []
}

/** The filter after a choice, without the choices that this one rules out. */
export function changeFilter(
  filter: PanelFilter,
  fieldName: keyof PanelFilter,
  value: string | number | boolean,
): PanelFilter {
  const held = filter[fieldName]
  const changed: PanelFilter = {
    ...filter,
    [fieldName]: Array.isArray(held) ? toggleArrayValue(held, String(value)) : value,
  }
  switch (fieldName) {
    case 'saleMethod':
      return {
        ...(value === EListingsTabs.rent ? withoutTypes(changed, land) : changed),
        priceFrom: undefined,
        priceTo: undefined,
        soldWithin: ESoldTimePeriod.oneYear,
      }
    case 'bedrooms':
    case 'exactBeds':
      return withoutTypes(changed, land, studio)
    case 'bathrooms':
    case 'exactBaths':
    case 'carparks':
    case 'exactCars':
      return withoutTypes(changed, land)
    default:
      return changed
  }
}

const withoutTypes = (filter: PanelFilter, ...types: string[]): PanelFilter => ({
  ...filter,
  propertyTypes: filter.propertyTypes.filter((type) => !types.includes(type)),
})

export type CountScope = {
  selectedProperties: readonly ChosenLocation[]
  mapLatLongs?: Maybe<Partial<MapBox>>
  isInspection: boolean
  isAuction: boolean
  /** The day of the inspections or auctions. */
  IADate: string
}

/**
 * What is asked for the number of homes. It is no search request: the sale method is a text, and
 * fields without a value are left out.
 */
export function getCountBody(filter: PanelFilter, scope: CountScope): object {
  const { selectedProperties, mapLatLongs, isInspection, isAuction, IADate } = scope
  const { saleMethod, priceFrom, priceTo, soldWithin, features, buildStatus } = filter
  const prices = checkFilterDefaultPrices(filter, saleMethod === EListingsTabs.rent)
  return {
    saleMethod: getSaleMethod(saleMethod),
    propertyTypes: filter.propertyTypes,
    ...(selectedProperties.length > 0 && getSearchBodyParamsForCount(selectedProperties)),
    bathrooms: filter.bathrooms || undefined,
    bedrooms: filter.bedrooms || undefined,
    carparks: filter.carparks || undefined,
    priceTo: prices.isDefaultPriceTo ? undefined : (priceTo ?? undefined),
    priceFrom: prices.isDefaultPriceFrom ? undefined : (priceFrom ?? undefined),
    features: features.length ? features : undefined,
    inspectionStartAt: isInspection ? IADate : undefined,
    auctionAt: isAuction ? IADate : undefined,
    landSizeFrom: filter.landSizeFrom || undefined,
    landSizeTo: filter.landSizeTo || undefined,
    exactBaths: filter.exactBaths,
    exactBeds: filter.exactBeds,
    exactCars: filter.exactCars,
    includeSurrounding: filter.includeSurrounding,
    excludeUnderContract: filter.excludeUnderContract,
    ...getSetCorners(mapLatLongs),
    soldWithin: soldWithin === ESoldTimePeriod.oneYear ? undefined : soldWithin,
    buildStatus: buildStatus.length ? buildStatus : undefined,
  }
}
