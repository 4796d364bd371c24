import type { ListingFilter } from '#/core/records'
import type { Loose } from '#/core/records/api-record'
import { getLandSizeLabel, transformCurrency } from '#/ui/display/formats'
import { ESaleMethod } from '#/urls'
import { checkFilterDefaultPrices } from './listing-filter'
import type { ChosenLocation } from './search-input'

export type RecentSearchFilters = Loose<Omit<ListingFilter, 'saleMethod'>> & {
  saleMethod?: string | readonly string[]
}

/** A search that was kept, or one home or new development that was opened, which has no filters. */
export type RecentSearchRecord = {
  /** One name for each place. */
  displayName: string | string[]
  pageUrl?: string
  filters?: RecentSearchFilters
  locations?: ChosenLocation[]
  timeStamp?: string
}

/** "Richmond, VIC 3121 & 2 more", for a kept search or for chosen places. */
export function getRecentSearchDisplayText(
  search: RecentSearchRecord | readonly ChosenLocation[],
): string {
  if (isList(search)) return withOthers(search[0]?.displayText, search.length)
  const { displayName, locations = [] } = search
  if (typeof displayName === 'string') return displayName
  return locations.length > 1 ? withOthers(displayName[0], locations.length) : displayName.join(',')
}

const isList = (
  search: RecentSearchRecord | readonly ChosenLocation[],
): search is readonly ChosenLocation[] => Array.isArray(search)

const withOthers = (first = '', count: number) =>
  count > 1 ? `${first} & ${count - 1} more` : first

/** "$500K - $1.3M", or the empty text for a search of every price. */
export function getRecentSearchPriceText(filters: RecentSearchFilters): string {
  const { priceFrom, priceTo, saleMethod } = filters
  const isRent = [saleMethod].flat()[0] === ESaleMethod.lease
  const { isDefaultPriceFrom, isDefaultPriceTo } = checkFilterDefaultPrices(filters, isRent)
  if (isDefaultPriceFrom && isDefaultPriceTo) return ''
  if (priceFrom && priceTo && priceFrom !== priceTo) {
    return `${toShortAmount(priceFrom)} - ${toShortAmount(priceTo)}`
  }
  if (priceTo) return `Up to ${toShortAmount(priceTo)}`
  return priceFrom ? `From ${toShortAmount(priceFrom)}` : ''
}

const toShortAmount = (price: number) => `$${transformCurrency(price, 1)}`

/** "400 ㎡ - Any", or the empty text for a search of every size. */
export const getRecentSearchLandText = ({ landSizeFrom, landSizeTo }: RecentSearchFilters) =>
  landSizeFrom || landSizeTo
    ? `${getLandSizeLabel(landSizeFrom)} - ${getLandSizeLabel(landSizeTo)}`
    : ''
