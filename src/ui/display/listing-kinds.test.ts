import {
  getListingSrPageType,
  getListingTierType,
  getListingType,
  getListingTypeFromPageType,
  getSaleMethod,
  ifPageTypeSold,
  showSuburbTrends,
} from './listing-kinds'

test.each([
  [['Auction'], 'BUY'],
  [['Other', 'Lease'], 'RENT'],
  [['Sold', 'Sale'], 'SOLD'],
  [[], undefined],
])('the page type of %p is %s', (saleMethods, pageType) => {
  expect(getListingSrPageType(saleMethods)).toBe(pageType)
})

test('the words that analytics and screens have for a listing', () => {
  expect(getListingTypeFromPageType(['Sold', 'Auction', 'Sale'])).toEqual(['BUY', 'SOLD'])
  expect([ifPageTypeSold('SOLD'), ifPageTypeSold('Leased')]).toEqual(['SOLD', null])
  expect(getListingType('Sold', 'Lease')).toBe('SOLD')
  expect(['Basic', 'Feature', 'standard'].map(getListingTierType)).toEqual([
    'FREEMIUM',
    'FEATURED',
    'STANDARD',
  ])
  expect(getSaleMethod({ status: 'sold', saleMethod: 'Lease' })).toBe('Sold')
  expect(getSaleMethod({ status: 'On Market', saleMethod: 'Auction' })).toBe('Sale')
  expect(showSuburbTrends({ LocalityTrendsHouse: { LatestMedianLease: 520 } })).toBe(true)
  expect(showSuburbTrends({ LocalityTrendsHouse: {} })).toBe(false)
})
