import type { SavedSearchRecord } from '#/core/records'
import { checkFilterDefaultPrices } from '#/features/search/listing-filter'
import { capitalizeFirstLetterOfEachWord, renderPageType } from '#/ui/display/common-helpers'
import { getLandSizeLabel } from '#/ui/display/formats'
import { renderSearchAddress } from '#/ui/search/search-navigation'
import { ESaleMethod } from '#/urls'

/** Where a saved search looks. */
export const getPlaceText = ({ mapAreaDisplayName, locations }: SavedSearchRecord): string =>
  mapAreaDisplayName || renderSearchAddress(locations)

type Prices = Pick<SavedSearchRecord, 'priceFrom' | 'priceTo' | 'saleMethod'>

export function priceData({ priceFrom, priceTo, saleMethod }: Prices): string {
  const { isDefaultPriceFrom, isDefaultPriceTo } = checkFilterDefaultPrices(
    { priceFrom: priceFrom || null, priceTo: priceTo || null },
    saleMethod === ESaleMethod.lease,
  )
  const lowest = isDefaultPriceFrom ? 'Any' : `$${priceFrom}`
  const highest = isDefaultPriceTo ? 'Any' : `$${priceTo}`
  return `${lowest} - ${highest}`
}

export function getCountText(count: number | undefined, isExact: boolean | undefined): string {
  if (!count) return 'Any'
  return isExact ? String(count) : `${count} +`
}

export const getLandText = ({ landSizeFrom, landSizeTo }: Partial<SavedSearchRecord>): string =>
  landSizeFrom || landSizeTo
    ? `${getLandSizeLabel(landSizeFrom)} - ${getLandSizeLabel(landSizeTo)}`
    : ''

export const getSaleMethodText = (saleMethod = ''): string =>
  capitalizeFirstLetterOfEachWord(renderPageType([saleMethod]) ?? '')
