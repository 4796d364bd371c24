import type { OrbelPropertyRecord } from '#/core/records/estimate'
import { countEstimates, estimateOf } from '../country/estimates'
import type { Home } from '../country/homes'
import { homesOffMarket } from '../country/listings'
import { estimateRecord } from './estimate-record'
import { matchesHome } from './filter'
import type { Search } from './request'
import type { Scope } from './scope'

/** As many as a map can show beside the listings. */
const MOST_SHOWN = 200

const MOST_READ = 14_000

/** An even selection: the first ones would all stand in the same suburb. */
function thinned(homes: Home[]) {
  const step = Math.max(1, homes.length / MOST_SHOWN)
  return Array.from(
    { length: Math.min(MOST_SHOWN, homes.length) },
    (_, index) => homes[Math.floor(index * step)],
  ).filter((home) => home !== undefined)
}

/** The homes without a listing in the same area, with what they may be worth. */
export function findEstimates(
  search: Search,
  { parts }: Scope,
): { total: number; data: OrbelPropertyRecord[] } {
  const placeCount = parts.reduce((sum, part) => sum + part.places.length, 0)
  const readOfPlace = Math.ceil(MOST_READ / (placeCount || 1))
  const found: Home[] = []
  let total = 0
  for (const { places, includes } of parts) {
    for (const place of places) {
      const count = countEstimates(place)
      const homes = homesOffMarket(place, 0, Math.min(count, readOfPlace))
      const matching = homes.filter(
        (home) =>
          home.type !== 'Land' && matchesHome(search, home) && (!includes || includes(home)),
      )
      total += homes.length ? (matching.length * count) / homes.length : 0
      found.push(...matching)
    }
  }
  return { total: Math.round(total), data: thinned(found).map(estimateOf).map(estimateRecord) }
}
