import type { Market } from '../country/listings'
import { bedroomsOf, type Item, priceOf, soldDaysAgoOf } from './item'
import type { Search } from './request'

type Compare = (a: Item, b: Item) => number

const names = new Intl.Collator('en-AU')

const byWeightage: Compare = (a, b) => a.weightage - b.weightage

const newestFirst =
  (daysAgoOf: (item: Item) => number): Compare =>
  (a, b) =>
    daysAgoOf(a) - daysAgoOf(b) || b.minutes - a.minutes || a.id - b.id

/** Hidden prices come last whichever way the others run. */
const byPrice =
  (direction: 1 | -1): Compare =>
  (a, b) =>
    Number(a.isPriceHidden) - Number(b.isPriceHidden) ||
    (a.isPriceHidden ? byWeightage(a, b) : direction * (priceOf(a) - priceOf(b)) || a.id - b.id)

const ORDERS: Record<string, Compare> = {
  'price-asc': byPrice(1),
  'price-desc': byPrice(-1),
  'date-desc': newestFirst(({ listedDaysAgo }) => listedDaysAgo),
  'updatedAt-desc': newestFirst(({ updatedDaysAgo }) => updatedDaysAgo),
  'suburb-asc': (a, b) => names.compare(a.place.name, b.place.name) || byWeightage(a, b),
  'suburb-desc': (a, b) => names.compare(b.place.name, a.place.name) || byWeightage(a, b),
  'bedrooms-desc': (a, b) => bedroomsOf(b) - bedroomsOf(a) || byWeightage(a, b),
  'bedrooms-asc': (a, b) => bedroomsOf(a) - bedroomsOf(b) || byWeightage(a, b),
}

const NEAR_ZOOM = 13

/** Recommending makes sense within a suburb; across a city the news comes first. */
export function orderOf(search: Search): Compare {
  const chosen = ORDERS[search.sort]
  if (chosen) return chosen
  const [first] = search.locations
  const isNear = first?.suburbNameSlug || first?.suburbName || search.zoom >= NEAR_ZOOM
  const market: Market = search.markets[0] ?? 'sale'
  if (market === 'sold') return newestFirst(soldDaysAgoOf)
  return isNear ? byWeightage : newestFirst(({ updatedDaysAgo }) => updatedDaysAgo)
}
