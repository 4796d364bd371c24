import type { ListingFilter } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { getSetCorners } from '#/core/search/map-box'
import { ESaleMethod, ESoldTimePeriod } from '#/urls'

/** The tabs of a search; the first three are the sale methods of the filter panel. */
export const EListingsTabs = {
  buy: 'Buy',
  rent: 'Rent',
  sold: 'Sold',
  estimate: 'Estimate',
} as const
export type EListingsTabs = (typeof EListingsTabs)[keyof typeof EListingsTabs]

export const EBuildStatus = {
  newBuildCompleted: 'isNewConstruction',
  homeAndLandPackage: 'isHomeAndLand',
} as const
export type EBuildStatus = (typeof EBuildStatus)[keyof typeof EBuildStatus]

/** The fields that the panel offers choices for. */
export const filterTypes = {
  saleMethod: 'saleMethod',
  propertyTypes: 'propertyTypes',
  priceFrom: 'priceFrom',
  priceTo: 'priceTo',
  bedrooms: 'bedrooms',
  bathrooms: 'bathrooms',
  carparks: 'carparks',
  features: 'features',
  landSizeFrom: 'landSizeFrom',
  landSizeTo: 'landSizeTo',
  exactBaths: 'exactBaths',
  exactBeds: 'exactBeds',
  exactCars: 'exactCars',
  soldWithin: 'soldWithin',
  buildStatus: 'buildStatus',
} as const

// A price at its bound is no limit. Rents are per week.
export const PRICE_MIN = 50_000
export const PRICE_MAX = 20_000_000
export const PRICE_MIN_RENT = 50
export const PRICE_MAX_RENT = 5000

/**
 * The filter as the panel edits and the store keeps it: the sale method is a tab. A search takes
 * the other form, `ListingFilter`, with a list of wire values; `setFilterData` makes both.
 */
export type PanelFilter = {
  propertyTypes: readonly string[]
  bedrooms: number
  bathrooms: number
  saleMethod: string
  features: readonly string[]
  carparks: number
  /** `null` is a price that was cleared. */
  priceFrom?: number | null
  priceTo?: number | null
  exactBaths?: boolean
  exactBeds?: boolean
  exactCars?: boolean
  includeSurrounding: boolean
  excludeUnderContract: boolean
  landSizeFrom?: number
  landSizeTo?: number
  soldWithin?: string
  buildStatus: readonly EBuildStatus[]
  page?: number
  includeOrbelProperties?: boolean
}

export const defaultFilters: PanelFilter = {
  propertyTypes: [],
  bedrooms: 0,
  bathrooms: 0,
  saleMethod: EListingsTabs.buy,
  features: [],
  carparks: 0,
  priceFrom: undefined,
  priceTo: undefined,
  exactBaths: false,
  exactBeds: false,
  exactCars: false,
  includeSurrounding: true,
  excludeUnderContract: false,
  landSizeFrom: 0,
  landSizeTo: 0,
  soldWithin: ESoldTimePeriod.oneYear,
  buildStatus: [],
}

type SaleMethod = Maybe<string | readonly string[]>

/** Either form, the data of a search page's link, a saved search, or a sale method alone. */
type AnyFilter = Loose<
  Pick<
    ListingFilter,
    | 'priceFrom'
    | 'priceTo'
    | 'bedrooms'
    | 'bathrooms'
    | 'carparks'
    | 'exactBeds'
    | 'exactBaths'
    | 'exactCars'
    | 'landSizeFrom'
    | 'landSizeTo'
    | 'soldWithin'
    | 'includeSurrounding'
    | 'excludeUnderContract'
    | 'includeOrbelProperties'
    | 'sort'
    | 'topLeftLatitude'
    | 'topLeftLongitude'
    | 'bottomRightLatitude'
    | 'bottomRightLongitude'
  >
> & {
  saleMethod?: SaleMethod
  propertyTypes?: Maybe<readonly (string | { name: string })[]>
  features?: Maybe<readonly string[]>
  buildStatus?: Maybe<readonly string[]>
}

/** The filter in the form that a search takes, or in the panel's. The given one stays as it is. */
export function setFilterData(filter: AnyFilter, toPanel: true): PanelFilter
export function setFilterData(filter: AnyFilter, toPanel?: false): ListingFilter
export function setFilterData(filter: AnyFilter, toPanel = false): PanelFilter | ListingFilter {
  const { carparks, bathrooms, bedrooms, sort } = filter
  if (toPanel) {
    return {
      saleMethod: convertSaleMethod(filter.saleMethod, true),
      ...getCommonFields(filter),
      carparks: carparks ?? 0,
      bathrooms: bathrooms ?? 0,
      bedrooms: bedrooms ?? 0,
    }
  }
  return {
    saleMethod: convertSaleMethod(filter.saleMethod),
    ...getCommonFields(filter),
    ...(carparks && { carparks }),
    ...(bathrooms && { bathrooms }),
    ...(bedrooms && { bedrooms }),
    ...(sort && { sort }),
    ...getSetCorners(filter),
  }
}

function getCommonFields(filter: AnyFilter) {
  const { saleMethod, priceFrom, priceTo, exactBeds, exactBaths, exactCars } = filter
  const { landSizeFrom, landSizeTo, soldWithin } = filter
  const prices = checkFilterDefaultPrices(filter, isRentFilter(saleMethod))
  const isSold = toList(saleMethod).includes(ESaleMethod.sold)
  return {
    page: 1,
    includeSurrounding: filter.includeSurrounding ?? true,
    excludeUnderContract: filter.excludeUnderContract ?? false,
    ...(isNumber(priceTo) && !prices.isDefaultPriceTo && { priceTo }),
    ...(isNumber(priceFrom) && !prices.isDefaultPriceFrom && { priceFrom }),
    propertyTypes: (filter.propertyTypes ?? []).map((type) =>
      typeof type === 'string' ? type : type.name,
    ),
    ...(isBoolean(exactBeds) && { exactBeds }),
    ...(isBoolean(exactBaths) && { exactBaths }),
    ...(isBoolean(exactCars) && { exactCars }),
    ...(landSizeFrom && { landSizeFrom }),
    ...(landSizeTo && { landSizeTo }),
    features: [...(filter.features ?? [])],
    ...(filter.includeOrbelProperties && { includeOrbelProperties: true }),
    ...(isSold && { soldWithin: soldWithin ?? ESoldTimePeriod.oneYear }),
    buildStatus: (filter.buildStatus ?? []).filter(isBuildStatus),
  }
}

const isNumber = (value: Maybe<number>) => typeof value === 'number'
const isBoolean = (value: Maybe<boolean>) => typeof value === 'boolean'

const buildStatuses: readonly string[] = Object.values(EBuildStatus)
const isBuildStatus = (value: string): value is EBuildStatus => buildStatuses.includes(value)

const toList = (saleMethod: SaleMethod): readonly string[] =>
  typeof saleMethod === 'string' ? [saleMethod] : (saleMethod ?? [])

const isRentFilter = (saleMethod: SaleMethod) =>
  saleMethod === EListingsTabs.rent || toList(saleMethod)[0] === ESaleMethod.lease

const tabs: readonly string[] = Object.values(EListingsTabs)

const tabsOfSaleMethods = new Map<string, EListingsTabs>([
  [ESaleMethod.sale, EListingsTabs.buy],
  [ESaleMethod.lease, EListingsTabs.rent],
  [ESaleMethod.sold, EListingsTabs.sold],
  [ESaleMethod.auction, EListingsTabs.sold],
])

export const saleMethodToListingTabs = (saleMethod: string): EListingsTabs | undefined =>
  tabsOfSaleMethods.get(saleMethod)

export function getSaleMethod(tab: Maybe<string>): ESaleMethod {
  if (tab === EListingsTabs.rent) return ESaleMethod.lease
  return tab === EListingsTabs.sold ? ESaleMethod.sold : ESaleMethod.sale
}

/** Of several methods the first counts. What is neither a tab nor a wire value stays as it is. */
export function convertSaleMethod(saleMethod: SaleMethod, toPanel: true): string
export function convertSaleMethod(saleMethod: SaleMethod, toPanel?: false): string[]
export function convertSaleMethod(given: SaleMethod, toPanel = false): SaleMethod {
  // A saved search may come without one.
  const saleMethod = given ?? ESaleMethod.sale
  const [method = ''] = toList(saleMethod)
  const tab = saleMethodToListingTabs(method)
  if (toPanel) return tab ?? saleMethod
  if (tabs.includes(method)) return [getSaleMethod(method)]
  return tab ? [method] : saleMethod
}

type Prices = Loose<{ priceFrom: number; priceTo: number }>

/** Once one price is cleared, the other is not compared with its bound. */
export function checkFilterDefaultPrices({ priceFrom, priceTo }: Prices, isRent = false) {
  if (priceFrom === null || priceTo === null) {
    return { isDefaultPriceFrom: priceFrom === null, isDefaultPriceTo: priceTo === null }
  }
  return {
    isDefaultPriceFrom: priceFrom === (isRent ? PRICE_MIN_RENT : PRICE_MIN),
    isDefaultPriceTo: priceTo === (isRent ? PRICE_MAX_RENT : PRICE_MAX),
  }
}

export const getMinValue = (tab: string): number =>
  tab === EListingsTabs.rent ? PRICE_MIN_RENT : PRICE_MIN

export const getMaxValue = (tab: string): number =>
  tab === EListingsTabs.rent ? PRICE_MAX_RENT : PRICE_MAX

/**
 * Whether the filter differs from the reference in one of the reference's fields. Lists compare by
 * identity: a filter whose lists were chosen anew counts as changed, even when they are empty again.
 */
export const compareFilters = (filter: PanelFilter, reference: Partial<PanelFilter>): boolean => {
  const values = new Map<string, unknown>(Object.entries(filter))
  return Object.entries(reference).some(([field, value]) => values.get(field) !== value)
}

/** Takes the option's value out of the list, or puts it in. */
export function transformProperty<Value>(
  list: Maybe<readonly Value[]>,
  { value }: { value: Value },
): Value[] {
  if (!Array.isArray(list)) return []
  return list.includes(value) ? list.filter((one) => one !== value) : [...list, value]
}
