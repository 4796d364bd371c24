import {
  getRecentSearchDisplayText,
  getRecentSearchPriceText,
  type RecentSearchFilters,
  type RecentSearchRecord,
} from './recent-search-texts'

test.each<[RecentSearchRecord, string]>([
  [{ displayName: ['Richmond', 'Hawthorn', 'Kew'], locations: [{}, {}, {}] }, 'Richmond & 2 more'],
  [{ displayName: ['Kew'], locations: [{}] }, 'Kew'],
  [{ displayName: ['Map Area'], locations: [] }, 'Map Area'],
  [{ displayName: 'Kew' }, 'Kew'],
])('%j is titled "%s"', (search, title) => {
  expect(getRecentSearchDisplayText(search)).toBe(title)
})

test.each<[RecentSearchFilters, string]>([
  [{ priceFrom: 500_000, priceTo: 1_250_000 }, '$500K - $1.3M'],
  [{ priceFrom: 800_000, priceTo: 800_000 }, 'Up to $800K'],
  [{ priceFrom: 600_000 }, 'From $600K'],
  [{ saleMethod: ['Lease'], priceTo: 650 }, 'Up to $650'],
  [{ saleMethod: ['Lease'], priceFrom: 50, priceTo: 5000 }, ''],
  [{ priceFrom: 50_000, priceTo: 20_000_000 }, ''],
  [{}, ''],
])('prices of %j read "%s"', (filters, text) => {
  expect(getRecentSearchPriceText(filters)).toBe(text)
})
