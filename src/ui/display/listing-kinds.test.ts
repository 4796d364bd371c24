import { getSaleMethod, showSuburbTrends } from './listing-kinds'

test('the kind of a listing, and whether its suburb has trends', () => {
  expect(getSaleMethod({ status: 'sold', saleMethod: 'Lease' })).toBe('Sold')
  expect(getSaleMethod({ status: 'On Market', saleMethod: 'Auction' })).toBe('Sale')
  expect(showSuburbTrends({ LocalityTrendsHouse: { LatestMedianLease: 520 } })).toBe(true)
  expect(showSuburbTrends({ LocalityTrendsHouse: {} })).toBe(false)
})
