/*
 * The cases here pin down the sentences that getInsightsData builds and the figures that
 * getListingDataPoints lets through. Title, value and suffix of a card are joined before
 * comparing, so the spacing between them is tested along with the words.
 */
import type { ListingDetailRecord, ListingInsights } from '#/core/records'
import { getInsightsData, getListingDataPoints } from './listing-insights'

/**
 * The insights are spread in last, so they win over any that the rest may hold. The suburb name
 * has odd capitals and a double space, which the expected texts show tidied.
 */
const cardsOf = (insights: ListingInsights | undefined, rest: ListingDetailRecord = {}) =>
  getInsightsData({ suburbName: 'NORTH  melbourne', ...rest, insights }).map(
    ({ title, value, suffix }) => `${title} ${value}${suffix}`,
  )

const place = 'North Melbourne'
const interest = `Buyer interest for homes like this in ${place} has`

// A zero day count yields no card, while a buyer interest of zero does yield one. The fractions
// check rounding: -7.6 reads as 8% and -12.6 as 13%.
test.each<[ListingInsights, string[]]>([
  [
    { lastSoldPrice: 1_250_000, lastSoldDate: '2025-06-01' },
    ['This property was last sold for $1.25M in June 2025'],
  ],
  [{ priceUpdateHistory: { counts: -2 } }, ['This property has had 2 price reductions']],
  [{ daysOnMarket: 1 }, ['This property has been on the market for 1 day']],
  [{ daysOnMarket: 0 }, []],
  [
    { priceComparison: { priceDifferencePercentage: -7.6, trend: 'NEGATIVE' } },
    [`This property price is 8% below the ${place} median`],
  ],
  [{ similarPropertiesForSaleCount: 1 }, [`${place} has 1 similar property for sale`]],
  [{ buyerInterests: { percentage: -12.6 } }, [`${interest} declined 13% over the past 30 days`]],
  [{ buyerInterests: { percentage: 0.3 } }, [`${interest} remained 0% over the past 30 days`]],
  [{ buyerInterests: { percentage: 0 } }, [`${interest} remained steady over the past 30 days`]],
  [
    { medianRentPerWeek: 1234.4 },
    [`Median rent for similar properties in ${place} is $1,234 per week`],
  ],
])('%j tells %j', (insights, cards) => {
  expect(cardsOf(insights)).toEqual(cards)
})

test('other sources fill the gaps of the insights, but never stand alone', () => {
  // Half a day beyond the ten keeps the floored count at 10 however long the test takes to run.
  const rest: ListingDetailRecord = {
    listingInsights: { medianRent: 500 },
    suburbMonthlyYearlyTrend: { propertyTransactedCount: 80 },
    createdAt: new Date(Date.now() - 10.5 * 86_400_000).toISOString(),
  }
  // An empty insights object is enough to let the other sources in; undefined closes them off.
  expect(cardsOf({}, rest)).toEqual([
    'This property has been on the market for 10 days',
    `Median rent for similar properties in ${place} is $500 per week`,
    `Number of sales in ${place} in the past 12 months is 80`,
  ])
  expect(cardsOf(undefined, rest)).toEqual([])
})

test('only homes for sale have figures beside them', () => {
  const figures = { landPricePerSqm: 1250.4, suburbMonthlyYearlyTrend: { rentalYield: 4.2 } }
  const points = [{ label: '$1,250 /㎡' }, { label: 'Suburb rental yield 4.2%' }]
  expect(getListingDataPoints({ ...figures, saleMethod: 'Auction' })).toEqual(points)
  expect(getListingDataPoints({ ...figures, saleMethod: 'Lease' })).toEqual([])
  // The status outweighs the sale method here: a home already sold has no figures.
  expect(getListingDataPoints({ ...figures, saleMethod: 'Sale', status: 'Sold' })).toEqual([])
})
