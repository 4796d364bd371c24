import { cleanSaleMethodsArray, EListingStatus, ESaleMethod } from '#/urls'
import { EListingCategory, EListingPageType } from '../enums'

const isSame = (a: string | undefined | null, b: string) => a?.toLowerCase() === b.toLowerCase()

/** How a home is sold, or was. */
export function getSaleMethod(status?: string, saleMethod?: string): ESaleMethod {
  if (isSame(status, EListingStatus.sold)) return ESaleMethod.sold
  return isSame(saleMethod, ESaleMethod.lease) ? ESaleMethod.lease : ESaleMethod.sale
}

export function renderPageType(saleMethods: readonly string[]): EListingPageType {
  if (saleMethods.includes(ESaleMethod.sale)) return EListingPageType.buy
  return saleMethods.includes(ESaleMethod.lease) ? EListingPageType.rent : EListingPageType.sold
}

/** The tab under which a search is remembered. */
export function getRecentSearchesTab(saleMethod?: string): EListingCategory {
  if (saleMethod === ESaleMethod.lease) return EListingCategory.rent
  return saleMethod === ESaleMethod.sold ? EListingCategory.sold : EListingCategory.buy
}

const intents = [
  [ESaleMethod.sale, 'Sale'],
  [ESaleMethod.lease, 'Rent'],
  [ESaleMethod.sold, 'Sold'],
] as const

/** "for Sale, Rent and Sold" */
export function getSaleMethodIntent(saleMethods: readonly string[]): string {
  const names = intents.filter(([method]) => saleMethods.includes(method)).map(([, name]) => name)
  return `for ${names.join(', ').replace(/, (\w+)$/, ' and $1')}`
}

/** The filter as a search takes it: a new one, since the given one may belong to the store. */
export const withSearchedSaleMethods = <Filter extends { saleMethod: string[] }>(
  filter: Filter,
): Filter => ({ ...filter, saleMethod: cleanSaleMethodsArray(filter.saleMethod) })
