import {
  getRecentSearchChips,
  getRecentSearchSummary,
  getRecentSearchTitle,
} from './recent-search-summary'

test.each([
  [
    { bedrooms: 2, bathrooms: 1, exactBaths: true, landSizeTo: 600 },
    '2+ bedrooms • 1 bathroom • Any - 600 ㎡ land size',
  ],
  [{ saleMethod: ['Lease'], priceFrom: 50, priceTo: 5000, carparks: 1 }, '1+ car spaces'],
  [{ saleMethod: ['Lease'], priceFrom: 400, priceTo: 5000 }, '$400 - $5K'],
  [{ priceFrom: 50_000, priceTo: 800_000 }, '$50K - $800K'],
  [{ priceFrom: 800_000, priceTo: 800_000 }, 'Up to $800K'],
  [{ landSizeFrom: 20_000 }, '2 ha - Any land size'],
  [{ soldWithin: '6' }, ''],
])('%j reads "%s"', (filters, text) => {
  expect(getRecentSearchSummary(filters)).toBe(text)
})

test('the title counts the other places, the chips the other types', () => {
  const places = [{}, {}, {}]
  expect(
    getRecentSearchTitle({ displayName: ['Richmond', 'Kew', 'Fitzroy'], locations: places }),
  ).toBe('Richmond & 2 more')
  expect(getRecentSearchTitle({ displayName: 'Richmond', locations: [{}] })).toBe('Richmond')
  expect(
    getRecentSearchChips({
      saleMethod: ['Sale', 'Auction'],
      propertyTypes: ['House', 'Villa', 'Land', 'Studio'],
    }),
  ).toEqual({ saleMethod: 'Buy', propertyTypes: ['House', 'Villa', '+2'] })
  expect(getRecentSearchChips({ saleMethod: ['Sold'] })).toEqual({
    saleMethod: 'Sold',
    propertyTypes: ['All Properties'],
  })
})
