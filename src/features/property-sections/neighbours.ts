import type { AreaBands, AreaShares, AreaStatistics, Figure } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { logError } from '#/shell/error-log'
import { AppColors } from '#/theme/colors'

type Largest = { key: string; value: number }

/** The first of the largest. */
const largestOf = (entries: readonly (readonly [Maybe<string>, Maybe<number>])[]): Largest | null =>
  entries.reduce<Largest | null>((largest, [key, value]) => {
    if (!key) return largest
    return !largest || Number(value) > Number(largest.value) ? { key, value: value ?? 0 } : largest
  }, null)

export function getMaxAge(statistics: Maybe<AreaStatistics>): Largest | null {
  const { Labels, Values } = statistics?.AgeGroup ?? {}
  if (!Labels || !Values) return null
  const largest = largestOf(Labels.map((label, index) => [label, Number(Values[index] ?? 0)]))
  if (!largest) {
    logError({ error: new Error('The age groups have no names'), eventName: '/utils/getMaxAge' })
  }
  return largest
}

const largestShare = (shares: Maybe<AreaShares>) => largestOf(Object.entries(shares ?? {}))

export const getOccupancyMax = largestShare
export const getHouseholdMax = largestShare

/** Bands beyond these are totals. */
const incomeBands = 10

export function getIncomeMax(wages: Maybe<AreaBands>): Largest | null {
  const values = toNumbers(wages?.SuburbValues?.Values ?? [])
  return largestOf(
    (wages?.Labels ?? []).slice(0, incomeBands).map((label, index) => [label, values[index]]),
  )
}

export const getHouseholdData = (households: Maybe<AreaShares>) => ({
  houseHoldObject: Object.entries(households ?? {}).map(([key, value]) => ({ key, value })),
})

/** One bar of a chart. */
export type BarPoint = { label: string; value?: number; frontColor?: string }

const barColors = [
  AppColors.iconColor,
  AppColors.lightGreyColor,
  AppColors.skyShade1,
  AppColors.quinary,
  AppColors.skyShade2,
  AppColors.skyShade3,
  AppColors.skyShade4,
]

/** The chart adds up texts as texts, and draws no bar beside one that is no number. */
export const toNumbers = (figures: readonly Figure[]): (number | undefined)[] =>
  figures.map((figure) => {
    const number = Number(figure ?? Number.NaN)
    return Number.isNaN(number) ? undefined : number
  })

/** Equal values share a colour. */
function toBars(labels: readonly Maybe<string>[], figures: readonly Figure[]): BarPoint[] {
  const values = toNumbers(figures)
  return labels.flatMap((label, index) => {
    if (!label) return []
    const value = values[index]
    if (value === undefined) return { label }
    return { label, value, frontColor: barColors[values.indexOf(value)] }
  })
}

export const getAgeChartData = (statistics: Maybe<AreaStatistics>): BarPoint[] =>
  toBars(statistics?.AgeGroup?.Labels ?? [], statistics?.AgeGroup?.Values ?? [])

const tenures = ['Owns Outright', 'Purchaser', 'Renting', 'Other', 'Not Stated']

export const getOccupanyBarData = (occupancy: Maybe<AreaShares>): BarPoint[] =>
  toBars(
    tenures,
    tenures.map((tenure) => occupancy?.[tenure]),
  )

export const getIncomebarData = (wages: Maybe<AreaBands>): BarPoint[] =>
  toBars(wages?.Labels ?? [], wages?.SuburbValues?.Values ?? [])

export const roundOffNumber = (value: unknown): number | undefined =>
  typeof value === 'number' ? Math.round(value) : undefined

export const getSuburbName = (name: Maybe<string>): string =>
  name ? name.charAt(0) + name.slice(1).toLowerCase() : ''
