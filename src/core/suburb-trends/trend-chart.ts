/*
 * Chooses up to twelve points of a suburb's trend to draw, and the tooltips for the whole span
 * between the first and the last of them. Short periods use the months, thinned so that the step
 * between points equals the number of years; from five years on the yearly list serves. Points
 * without a positive median are never drawn.
 */
import type { SuburbTrendPoint, SuburbTrendRecord } from './records'

export type TrendTooltip = {
  medianPrice: number
  dateRangeText: string
  propertyTransactedCount: number
  label: string
}

export type TrendChartData = {
  /** The points to draw, the oldest first. */
  chartData: readonly SuburbTrendPoint[]
  /** What to tell of them, and of those between them. */
  tooltipData: readonly TrendTooltip[]
}

/**
 * With a step of as many months as there are years, twelve points cover the period: 12 steps of 3
 * months make 3 years.
 */
const mostPoints = 12
const longestPeriod = 5

/** Months of the last years, or all years when the longest period is asked for. */
export function getTrendChartData(
  { monthTrend, yearTrend }: SuburbTrendRecord,
  years: number,
  thisYear = new Date().getFullYear(),
): TrendChartData {
  if (years >= longestPeriod) return processYearlyTrendData(yearTrend ?? [])
  return processMonthlyTrendData(monthTrend ?? [], years, thisYear)
}

function processYearlyTrendData(yearTrend: readonly SuburbTrendPoint[]): TrendChartData {
  // Nothing sorts the years, so the list must come with the oldest first.
  const chartData = yearTrend.filter(hasMedian).slice(-mostPoints)
  // With nothing to draw, no year lies between Infinity and -Infinity, and the tooltips stay empty
  // too.
  const [from, to] = [chartData[0]?.year ?? Infinity, chartData.at(-1)?.year ?? -Infinity]
  // The tooltips start from the unfiltered list, so a year without a median inside the span is
  // told of with a price of 0.
  return {
    chartData,
    tooltipData: yearTrend
      .filter(({ year }) => year && year >= from && year <= to)
      .map(describePoint),
  }
}

function processMonthlyTrendData(
  monthTrend: readonly SuburbTrendPoint[],
  years: number,
  thisYear: number,
): TrendChartData {
  // `filter` makes a new array, so `sort` leaves the caller's list alone. Whole calendar years are
  // kept at first: for 1 year in 2026 that includes all of 2025, and the cut to twelve points
  // trims it.
  const points = monthTrend
    .filter((point) => point.year && point.year >= thisYear - years && hasMedian(point))
    .sort((one, other) => (monthNumber(one) ?? 0) - (monthNumber(other) ?? 0))
  // `years` must not be 0: the remainder would be NaN and no point would be chosen.
  const chartData = getMonthlyDataPoints(points, years).slice(-mostPoints)
  const from = monthNumber(chartData[0]) ?? Infinity
  const to = monthNumber(chartData.at(-1)) ?? -Infinity
  const isWithinRange = (point: SuburbTrendPoint) => {
    const month = monthNumber(point)
    return month !== undefined && month >= from && month <= to
  }
  return { chartData, tooltipData: points.filter(isWithinRange).map(describePoint) }
}

/** The latest month and every one that lies a multiple of the step before it. */
const getMonthlyDataPoints = (points: readonly SuburbTrendPoint[], step: number) =>
  points.filter((_, index) => (points.length - 1 - index) % step === 0)

/**
 * Null, undefined and 0 all count as no median.
 */
const hasMedian = ({ medianPrice }: SuburbTrendPoint) => (medianPrice ?? 0) > 0

/**
 * Puts months on one scale across years: December 2025 is 24312 and January 2026 is 24313. Without
 * a year or month there is no number.
 */
const monthNumber = (point: SuburbTrendPoint | undefined) =>
  point?.year && point.month ? point.year * 12 + point.month : undefined

const describePoint = (point: SuburbTrendPoint): TrendTooltip => ({
  medianPrice: point.medianPrice ?? 0,
  dateRangeText: point.dateRangeText ?? '',
  propertyTransactedCount: point.propertyTransactedCount ?? 0,
  label: point.label ?? '',
})
