import type { Maybe } from '#/core/records/api-record'
import {
  getRecentSearchLandText,
  getRecentSearchPriceText,
  type RecentSearchFilters,
  type RecentSearchRecord,
} from '#/features/search/recent-search-texts'
import { isPad } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { getRecentSearchDisplayName } from '#/ui/display/address-display'
import { ESaleMethod } from '#/urls'

/** "Richmond, VIC 3121 & 2 more" */
export function getRecentSearchTitle(search: RecentSearchRecord): string {
  const name = getRecentSearchDisplayName(search) ?? ''
  const others = (search.locations?.length ?? 0) - 1
  return others > 0 ? `${name} & ${others} more` : name
}

/** "$400 - $5K • 2+ bedrooms", or the empty text for a search without such filters. */
export function getRecentSearchSummary(filters: RecentSearchFilters): string {
  const land = getRecentSearchLandText(filters)
  return [
    getRecentSearchPriceText(filters),
    getCount(filters.bedrooms, filters.exactBeds, 'bedroom'),
    getCount(filters.bathrooms, filters.exactBaths, 'bathroom'),
    getCount(filters.carparks, filters.exactCars, 'car space'),
    land && `${land} land size`,
  ]
    .filter(Boolean)
    .join(' • ')
}

function getCount(count: Maybe<number>, isExact: Maybe<boolean>, noun: string): string {
  if (!count) return ''
  return `${count}${isExact ? '' : '+'} ${noun}${count === 1 && isExact ? '' : 's'}`
}

const shownTypes = isPad ? 3 : 2

/** What the chips of a kept search say: how the homes are offered, and their types. */
export function getRecentSearchChips({ saleMethod, propertyTypes }: RecentSearchFilters) {
  const types = propertyTypes?.length ? propertyTypes : [AppStrings.allProperties]
  const others = types.length - shownTypes
  return {
    saleMethod: getSaleMethodText([saleMethod ?? []].flat()),
    propertyTypes: [...types.slice(0, shownTypes), ...(others > 0 ? [`+${others}`] : [])],
  }
}

function getSaleMethodText(saleMethods: readonly string[]): string {
  if (!saleMethods.length) return ''
  if (saleMethods.includes(ESaleMethod.sold)) return AppStrings.sold
  return saleMethods.includes(ESaleMethod.lease) ? AppStrings.rent : AppStrings.buy
}
