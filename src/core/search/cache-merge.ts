import type { SrCachePort } from '../ports'
import type { ListingFilter, ListingPinRecord, SearchItem, SearchResponseBody } from '../records'
import { getSortOrder, sortListings } from './listing-order'

/** How many homes are shown in full before a further page is asked for. */
const FIRST_LISTINGS = 25

/** Splits off the pins that the map has already, and counts those that did not come again. */
export function removeDuplicatePins<Pin extends object>(
  cached: readonly Pin[],
  pins: readonly Pin[],
  key: keyof Pin,
) {
  const known = new Set(cached.map((pin) => pin[key]))
  const uniquePins = pins.filter((pin) => !known.has(pin[key]))
  const duplicates = pins.length - uniquePins.length
  return { uniquePins, updatedCacheCount: cached.length - duplicates }
}

/** Drops so many pins from the end. An answer that repeats itself gives a count below zero. */
export const truncatePins = <Pin>(pins: Pin[], count: number): Pin[] =>
  count > 0 ? pins.slice(0, -count) : pins

/** The pins on the map stay, and new ones join them while there is room in the answer's number. */
function mergePins<Pin extends object>(
  cached: readonly Pin[],
  pins: readonly Pin[],
  key: keyof Pin,
): Pin[] {
  const { uniquePins, updatedCacheCount } = removeDuplicatePins(cached, pins, key)
  return [...cached, ...truncatePins(uniquePins, updatedCacheCount)]
}

type LoadListings = (ids: number[]) => Promise<readonly SearchItem[]>

/** The answer of a map search, joined with what the map shows already. */
export async function mergeWithCache<Answer extends SearchResponseBody>(
  answer: Answer,
  filters: ListingFilter,
  cache: SrCachePort,
  loadListings: LoadListings,
): Promise<Answer> {
  const { data } = answer
  const merged = mergePins(cache.getPins(), data.pins, 'id')
  const pins = sortListings(merged, getSortOrder(filters), filters.saleMethod[0])
  const estimates = data.orbelProperties.data.length
    ? mergePins(cache.getOrbel(), data.orbelProperties.data, 'gnafId')
    : []
  const known = [...data.listings, ...cache.getListings()]
  const listings = await getFirstListings(pins, known, filters, loadListings)
  const orbelProperties = { data: estimates, total: estimates.length }
  return { ...answer, data: { ...data, pins, listings, orbelProperties } }
}

/** The full records of the first pins; only those that are not known are loaded. */
export async function getFirstListings(
  pins: readonly Pick<ListingPinRecord, 'id'>[],
  known: readonly SearchItem[],
  filters: ListingFilter,
  loadListings: LoadListings,
): Promise<SearchItem[]> {
  const ids = pins.slice(0, FIRST_LISTINGS).map(({ id }) => id)
  const byId = new Map<number, SearchItem>()
  for (const item of known) if (!byId.has(item.id)) byId.set(item.id, item)

  const found = ids.flatMap((id) => byId.get(id) ?? [])
  const missing = ids.filter((id) => !byId.has(id))
  if (missing.length === 0) return found
  const loaded = await loadListings(missing)
  return sortListings([...found, ...loaded], getSortOrder(filters), filters.saleMethod[0])
}
