import type { SuburbTrendRecord } from '#/core/suburb-trends/records'
import type { TrendFilterState } from '#/core/suburb-trends/trend-filter'
import {
  getMainStatistics,
  getNoDataText,
  getTrendCaption,
  getTrendStatistics,
} from './trend-texts'

const houses: TrendFilterState = {
  propertyType: 'House',
  saleMethod: 'Buy',
  bedrooms: 'Bedrooms',
  trendPeriod: '1 year trend',
}
const richmond = { suburbName: 'RICHMOND', state: 'VIC' }

it('names the homes that the figures are about', () => {
  const threeBedrooms = { ...houses, bedrooms: '3 Bedrooms' }
  expect(getTrendCaption(threeBedrooms, 'RICHMOND')).toBe(
    'Median sale price for 3 bedroom houses in Richmond',
  )
  const rentedUnits: TrendFilterState = {
    ...houses,
    saleMethod: 'Rent',
    propertyType: 'Apartment & Unit',
  }
  expect(getTrendCaption(rentedUnits, 'richmond')).toBe(
    'Median rental price for apartments & units in Richmond',
  )
})

it.each([
  [7, richmond, /\n7 sales this year for houses in Richmond, market data requires/],
  [3, richmond, /\nFewer than 5 sales this year for houses in Richmond, market/],
  [0, { ...richmond, suburbName: '' }, /houses in Vic, market/],
  [30, richmond, /yet\.$/],
])('tells why %s sales make no chart', (propertyTransactedCount, suburb, text) => {
  expect(getNoDataText({ propertyTransactedCount }, houses, suburb)).toMatch(text)
})

it('shows a figure that is missing as such, and in short leaves it out', () => {
  const trend: SuburbTrendRecord = {
    medianPrice: 1_250_000,
    growth: -2.04,
    entryLevelPrice: 650_000,
    highEndPrice: 1_200_000,
    averageDaysOnMarket: 31,
  }
  const values = (record: SuburbTrendRecord) =>
    getTrendStatistics(record, houses).map(({ value }) => value)
  expect(values(trend)).toEqual(['$1,250,000', '$650k - $1.2m', '-', '-2.0%', '0', '31 days'])
  expect(values({ highEndPrice: 9 })).toEqual(['-', '-', '-', '-', '0', '0'])
  expect(values({ growth: '5.26' })[3]).toBe('5.3%')

  const labels = (record: SuburbTrendRecord) =>
    getMainStatistics(record, houses).map(({ label }) => label)
  expect(labels(trend)).toEqual(['Median sale price', 'Past 12 month growth'])
  expect(labels({ medianPrice: 1 })).toEqual(['Median sale price'])
  expect(labels({ growth: 0 })).toEqual([])
  expect(labels({ growth: '0' })).toEqual([])
})
