/*
 * Checks which points are drawn and how many are told of, by months and by years, and that missing
 * medians give two empty lists. The year is passed in where months are counted, so the numbers do
 * not move with the clock.
 */
import type { SuburbTrendPoint } from './records'
import { getTrendChartData } from './trend-chart'

const thisYear = 2026

/** Every month from January 2021 to May 2026. */
const monthTrend: SuburbTrendPoint[] = Array.from({ length: 65 }, (_, index) => {
  // The last index, 64, gives 2021 + 5 and 4 + 1: May 2026.
  const [year, month] = [2021 + Math.floor(index / 12), (index % 12) + 1]
  return { medianPrice: 500_000 + index, year, month, label: `${month}/${year}` }
})
/**
 * Indexes 5 and 12, the years 2017 and 2024, have no median.
 */
const yearTrend: SuburbTrendPoint[] = Array.from({ length: 15 }, (_, index) => ({
  medianPrice: index % 7 === 5 ? null : 400_000 + index,
  year: 2012 + index,
  label: String(2012 + index),
}))

// For 3 years, January 2023 to May 2026 makes 41 months. Every third one back from the last gives
// 14, and the latest 12 of those start at August 2023, from where 34 months are told of.
it.each([
  { years: 1, first: '6/2025', last: '5/2026', points: 12, tooltips: 12 },
  { years: 3, first: '8/2023', last: '5/2026', points: 12, tooltips: 34 },
  { years: 4, first: '9/2022', last: '5/2026', points: 12, tooltips: 45 },
  // Years without a median are told of, but not drawn.
  { years: 5, first: '2013', last: '2026', points: 12, tooltips: 14 },
])('draws $points points for $years years', ({ years, first, last, points, tooltips }) => {
  const { chartData, tooltipData } = getTrendChartData({ monthTrend, yearTrend }, years, thisYear)
  expect(chartData).toHaveLength(points)
  expect([chartData[0]?.label, chartData.at(-1)?.label]).toEqual([first, last])
  expect(tooltipData).toHaveLength(tooltips)
})

it('draws nothing without a median', () => {
  const nothing = { chartData: [], tooltipData: [] }
  const unsold = { monthTrend: [{ year: 2026, month: 1 }], yearTrend: [{ year: 2026 }] }
  expect(getTrendChartData({}, 1)).toEqual(nothing)
  expect(getTrendChartData(unsold, 2, thisYear)).toEqual(nothing)
  expect(getTrendChartData(unsold, 5)).toEqual(nothing)
})
