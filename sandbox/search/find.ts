import {
  isOffered,
  type Listing,
  listingAt,
  listingsOf,
  type Market,
  stockOf,
  YEARS_OF_SALES,
} from '../country/listings'
import type { Place } from '../country/places'
import { countProjects, projectsOf } from '../country/projects'
import { matchesListing, matchesProject, soldDaysOf } from './filter'
import type { Item } from './item'
import { orderOf } from './order'
import type { Search } from './request'
import type { Part, Scope } from './scope'

export type Found = {
  /** In the order asked for, at most as many as a map can show. */
  items: Item[]
  total: number
  /** The first item outside the named suburbs; -1 when there is none. */
  firstAround: number
}

/** More pins than this help nobody. */
const MOST_ITEMS = 1000

/** A search over a whole state reads a share of its homes and concludes the total from them. */
const MOST_READ = 16_000

/** A choosy search finds too little in a share, so it may read more. */
const MOST_READ_FOR_FEW = 100_000

/** In larger scopes keeping every home would only push out the suburbs people look at. */
const MOST_KEPT_PLACES = 60

const yearsOf = (search: Search, market: Market) =>
  market === 'sold' ? Math.min(YEARS_OF_SALES, Math.ceil(soldDaysOf(search) / 365)) : 1

function countOf(place: Place, market: Market) {
  const stock = stockOf(place)
  return market === 'sold' ? stock.soldYearly : stock[market]
}

/** A number from 0 to 1 by which small places and developments take turns in being read. */
const turnOf = ({ id }: { id: number }) => (id * 0.618) % 1

const readOf = (count: number, share: number, place: Place) =>
  Math.floor(count * share + turnOf(place))

type Visit = (listing: Listing) => void

/** The homes of a place that people look at are kept; those of a whole city are made in passing. */
function visitListings(place: Place, market: Market, years: number, share: number, visit: Visit) {
  const count = countOf(place, market)
  const read = share === 1 ? count : Math.min(count, readOf(count, share, place))
  for (let year = 0; year < years; year++) {
    for (let index = 0; index < read; index++) {
      const listing = listingAt(place, market, index, year)
      if (isOffered(listing)) visit(listing)
    }
  }
}

type Collected = { items: Item[]; share: number }

function collect(search: Search, parts: Part[], mostRead: number): Collected {
  const markets = search.onlyProjects ? [] : search.markets
  const members = new Set(parts.flatMap(({ places }) => places))
  let stock = 0
  for (const place of members) {
    for (const market of markets) stock += countOf(place, market) * yearsOf(search, market)
  }
  const share = Math.min(1, mostRead / (stock || 1))
  const isKept = members.size <= MOST_KEPT_PLACES
  const items: Item[] = []
  for (const { places, includes } of parts) {
    const visit: Visit = (listing) => {
      if (matchesListing(search, listing) && (!includes || includes(listing))) items.push(listing)
    }
    for (const place of places) {
      for (const market of markets) {
        const years = yearsOf(search, market)
        if (isKept && years === 1) listingsOf(place, market).forEach(visit)
        else visitListings(place, market, years, share, visit)
      }
      if (!search.markets.includes('sale') || !countProjects(place)) continue
      for (const project of projectsOf(place)) {
        if (turnOf(project) > share || !matchesProject(search, project)) continue
        if (!includes || includes(project)) items.push(project)
      }
    }
  }
  return { items, share }
}

const withoutDoubles = (items: Item[]) => {
  const seen = new Set<number>()
  return items.filter(({ id }) => !seen.has(id) && seen.add(id))
}

export function find(search: Search, scope: Scope): Found {
  const order = orderOf(search)
  const few = collect(search, scope.parts, MOST_READ)
  const isWorthMore = few.share < 1 && few.items.length < MOST_ITEMS
  const { items, share } = isWorthMore ? collect(search, scope.parts, MOST_READ_FOR_FEW) : few
  const own = (scope.parts.length > 1 ? withoutDoubles(items) : items).sort(order)
  if (own.length >= MOST_ITEMS) {
    return {
      items: own.slice(0, MOST_ITEMS),
      total: Math.round(own.length / share),
      firstAround: -1,
    }
  }
  const missing = search.includeSurrounding ? search.size - own.length : 0
  if (missing <= 0 || !scope.around.length)
    return { items: own, total: own.length, firstAround: -1 }
  const around = collect(search, [{ places: scope.around }], MOST_READ)
    .items.sort(order)
    .slice(0, missing)
  return {
    items: [...own, ...around],
    total: own.length + around.length,
    firstAround: around.length ? own.length : -1,
  }
}
