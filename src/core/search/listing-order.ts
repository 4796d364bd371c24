import { EListingSortTypes, ESaleMethod } from '#/urls'
import type { ListingFilter, SortKeys } from '../records'

export type Sortable = SortKeys & { suburbName?: string; bedrooms?: number }

/** From this zoom on the map shows a neighbourhood, whose recommended homes are worth their place. */
const RECOMMENDING_ZOOM = 13

/** Searches of a wide area show the latest changes first, unless another order was chosen. */
export function getSortOrder({ sort, locations, zoom }: ListingFilter): string | undefined {
  if (sort && sort !== EListingSortTypes.recommended) return sort
  const first = locations?.[0]
  const isNarrow =
    first?.suburbNameSlug || first?.streetNameSlug || (zoom ?? 0) >= RECOMMENDING_ZOOM
  return isNarrow ? sort : EListingSortTypes.updatedAtDesc
}

/** A new list, since the given one may belong to the store. Equal records keep their order. */
export function sortListings<Item extends Sortable>(
  records: readonly Item[],
  sort: string | undefined,
  saleMethod: string | undefined,
): Item[] {
  switch (sort) {
    case EListingSortTypes.priceAsc:
      return sortByPrice(records, saleMethod, 'Asc')
    case EListingSortTypes.priceDesc:
      return sortByPrice(records, saleMethod, 'Desc')
    case EListingSortTypes.dateDesc:
      return sortBy(records, ({ createdAt }) => time(createdAt), -1)
    case EListingSortTypes.updatedAtDesc:
      return sortBy(records, ({ updatedAt }) => time(updatedAt), -1)
    case EListingSortTypes.suburbAsc:
      return sortBy(records, suburbRank(records), 1)
    case EListingSortTypes.suburbDesc:
      return sortBy(records, suburbRank(records), -1)
    case EListingSortTypes.bedroomsDesc:
      return sortBy(records, ({ bedrooms }) => bedrooms, -1)
    case EListingSortTypes.bedroomsAsc:
      return sortBy(records, ({ bedrooms }) => bedrooms, 1)
    default:
      return saleMethod === ESaleMethod.sold
        ? sortBy(records, ({ soldAt }) => time(soldAt), -1)
        : sortBy(records, ({ weightage }) => weightage, 1)
  }
}

/** Homes without a price to show come last in both directions, the recommended ones first. */
export function sortByPrice<Item extends Sortable>(
  records: readonly Item[],
  saleMethod: string | undefined,
  direction: 'Asc' | 'Desc',
): Item[] {
  const priceOf = shownPrice(saleMethod)
  const priced = records.filter((record) => priceOf(record) !== undefined)
  const unpriced = records.filter((record) => priceOf(record) === undefined)
  const falling = sortBy(priced, priceOf, -1)
  return [
    ...(direction === 'Asc' ? falling.reverse() : falling),
    ...sortBy(unpriced, ({ weightage }) => weightage, 1),
  ]
}

const shownPrice =
  (saleMethod: string | undefined) =>
  (record: SortKeys): number | undefined => {
    const isSold = saleMethod === ESaleMethod.sold
    if (isSold ? record.isSoldPriceHidden : record.isPriceHidden) return undefined
    if (isSold) return Number(record.soldPrice) || undefined
    return saleMethod === ESaleMethod.lease ? record.rentPerWeek : (record.priceFrom ?? undefined)
  }

const time = (date?: string) => (date ? Date.parse(date) : undefined)

/** Comparing texts by the language's rules is slow, and a result set has few suburbs. */
function suburbRank(records: readonly Sortable[]) {
  const names = new Set(records.map(({ suburbName = '' }) => suburbName))
  const sorted = [...names].sort((a, b) => a.localeCompare(b))
  const ranks = new Map(sorted.map((name, rank) => [name, rank]))
  return ({ suburbName = '' }: Sortable) => ranks.get(suburbName)
}

/** Records without a value come last in both directions. */
function sortBy<Item>(
  records: readonly Item[],
  readValue: (record: Item) => number | undefined,
  direction: 1 | -1,
): Item[] {
  const keyOf = (record: Item) => {
    const value = readValue(record) ?? Number.NaN
    return Number.isNaN(value) ? Number.MAX_VALUE : value * direction
  }
  return records
    .map((record) => ({ record, key: keyOf(record) }))
    .sort((a, b) => a.key - b.key)
    .map(({ record }) => record)
}
