import type { SrCachePort } from '../ports'
import type { ListingFilter, ListingPinRecord, SearchItem, SearchResponseBody } from '../records'
import { startValues } from '../state/values'
import { mergeWithCache } from './cache-merge'
import { getSortOrder, sortListings } from './listing-order'

const homes = Object.freeze([
  { id: 1, priceFrom: 900, weightage: 4, suburbName: 'Kew', soldPrice: '70', soldAt: '2024-01-02' },
  { id: 2, priceFrom: 500, weightage: 3, suburbName: 'Élan', bedrooms: 2, soldAt: '2024-03-01' },
  { id: 3, priceFrom: 900, weightage: 2, suburbName: 'Zetland', bedrooms: 3, soldPrice: '100' },
  { id: 4, priceFrom: 100, isPriceHidden: true, weightage: 5, suburbName: 'Kew' },
  { id: 5, priceFrom: 999, isPriceHidden: true, weightage: 1, suburbName: 'Ayr', bedrooms: 1 },
])

it.each([
  ['price-asc', 'Sale', [2, 3, 1, 5, 4]],
  ['price-desc', 'Sale', [1, 3, 2, 5, 4]],
  ['price-desc', 'Sold', [3, 1, 5, 2, 4]],
  ['suburb-asc', 'Sale', [5, 2, 1, 4, 3]],
  ['suburb-desc', 'Sale', [3, 1, 4, 2, 5]],
  ['bedrooms-asc', 'Sale', [5, 2, 3, 1, 4]],
  ['bedrooms-desc', 'Sale', [3, 2, 5, 1, 4]],
  ['recommended', 'Sold', [2, 1, 3, 4, 5]],
  ['recommended', 'Sale', [5, 3, 2, 1, 4]],
  [undefined, 'Lease', [5, 3, 2, 1, 4]],
])('%s of %s', (sort, saleMethod, ids) => {
  expect(sortListings(homes, sort, saleMethod).map(({ id }) => id)).toEqual(ids)
})

const council = { state: 'vic', lgaSlug: 'moreland' }
const suburb = { state: 'vic', suburbNameSlug: 'kew' }

it.each<[Partial<ListingFilter>, string | undefined]>([
  [{ sort: 'price-asc', locations: [council] }, 'price-asc'],
  [{ sort: 'recommended', locations: [suburb] }, 'recommended'],
  [{ locations: [suburb], zoom: 3 }, undefined],
  [{ sort: 'recommended', locations: [council], zoom: 12 }, 'updatedAt-desc'],
  [{ sort: 'recommended', locations: [council], zoom: 13 }, 'recommended'],
  [{}, 'updatedAt-desc'],
])('a search of %j is sorted by %s', (filters, sort) => {
  expect(getSortOrder({ saleMethod: ['Sale'], ...filters })).toBe(sort)
})

describe('the pins of a map search', () => {
  const pin = (id: number): ListingPinRecord => ({ id, isListing: true, entityType: 'listing' })
  const listing = (id: number): SearchItem => ({ id, entityType: 'listing' })

  async function merge(cached: number[], found: number[]) {
    const cache: Partial<SrCachePort> = {
      getPins: () => cached.map(pin),
      getListings: () => cached.map(listing),
      getOrbel: () => [{ seoSlug: 'a', gnafId: 'A' }],
    }
    const data = { ...startValues.listingSrResponse, pins: found.map(pin) }
    const answer: SearchResponseBody = { success: true, data }
    const load = jest.fn(async (ids: number[]) => ids.map(listing))
    const merged = await mergeWithCache(
      answer,
      { saleMethod: ['Sale'] },
      cache as SrCachePort,
      load,
    )
    return { ...merged.data, loaded: load.mock.calls.flat(2) }
  }

  it.each([
    ['an empty map', [], [4, 5], [4, 5], [4, 5]],
    ['new ones in their number', [1, 2, 3], [2, 4, 5, 6], [1, 2, 3, 4], [4]],
    ['too few new ones', [1, 2, 3], [4], [1, 2, 3], []],
    ['the same ones', [1, 2], [1, 2], [1, 2], []],
    ['an answer that repeats itself', [1], [1, 1, 4], [1, 4], [4]],
  ])('%s', async (_, cached, found, shown, loaded) => {
    const merged = await merge(cached, found)
    expect(merged.pins.map(({ id }) => id)).toEqual(shown)
    expect(merged.listings.map(({ id }) => id)).toEqual(shown)
    expect(merged.loaded).toEqual(loaded)
    expect(merged.orbelProperties).toEqual({ total: 0, data: [] })
  })
})
