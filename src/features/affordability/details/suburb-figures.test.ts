import { getMarketStats, getRentalStats, getShareText } from './suburb-figures'
import { formatCompact, getNoTrendText, getTrendSubtitle } from './trend-record'

test.each([
  [5, 8, '63% of current listings (5 of 8) are within your budget'],
  [0, 8, ''],
  [0, 0, ''],
])('%i of %i listings', (filterSaleCount, totalSaleCount, text) => {
  const listingCountMetrics = { filterSaleCount, totalSaleCount }
  expect(getShareText(listingCountMetrics)).toBe(text)
})

test('figures that are missing or count nothing are left open', () => {
  const values = (items: { value: string; trend?: string }[]) =>
    items.map(({ value, trend }) => [value, trend])
  expect(values(getMarketStats({ last12MonthsGrowth: -2.5 }, { totalSoldCount: 1234 }))).toEqual([
    ['-2.5%', 'negative'],
    ['1,234 sold', undefined],
    ['-', undefined],
  ])
  const rent = { last12MonthsRentalYield: 0, last12MonthsRentalMedianWeeklyPrice: 650 }
  expect(values(getRentalStats(rent, { totalLeaseCount: 0 }))).toEqual([
    ['0%', 'positive'],
    ['$650 pw', undefined],
    ['-', undefined],
  ])
})

test.each([
  ['any', 'House', 'All bedroom houses in Bondi', 'houses in Bondi'],
  ['1', 'House', '1+ bedroom houses in Bondi', '1 bedroom houses in Bondi'],
  [
    '2',
    'Apartment & Unit',
    '2+ bedroom apartments & units in Bondi',
    '2 bedroom apartments & units in Bondi',
  ],
])('%s bedrooms, %s', (bedrooms, propertyType, subtitle, homes) => {
  const trendOf = { bedrooms, propertyType, suburbName: 'BONDI' }
  expect(getTrendSubtitle(trendOf)).toBe(subtitle)
  expect(getNoTrendText(trendOf)).toBe(
    `We don't have quite enough data yet.\nFewer than 5 sales this year for ${homes}, market data requires at least 10 sales.`,
  )
})

test.each([
  [undefined, '$0'],
  [650_000, '$650k'],
  [1_250_000, '$1.25m'],
  [1_000_000, '$1m'],
])('the price %p in short', (price, text) => expect(formatCompact(price)).toBe(text))
