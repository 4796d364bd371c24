import type { Maybe } from '#/core/records/api-record'
import { type BarPoint, toNumbers } from '#/features/property-sections/neighbours'
import { AppColors } from '#/theme/colors'
import type { CouncilWages } from './place-records'

/** Bands beyond these are totals. */
const incomeBands = 10

/** The band in which most people are; the first of equals. */
export function getIncomeMax(wages: Maybe<CouncilWages>): { key: string; value: number } | null {
  const values = wages?.LgaValues?.Values ?? []
  const bands = (wages?.Labels ?? [])
    .slice(0, incomeBands)
    .map((key, index) => ({ key, value: Number(values[index] ?? 0) }))
  const largest = Math.max(...bands.map(({ value }) => value))
  return bands.find(({ value }) => value === largest) ?? null
}

/** From the smallest value to the largest. */
const barColors = [
  AppColors.quinary,
  AppColors.lightGreyColor,
  AppColors.iconColor,
  AppColors.darkColor,
  AppColors.primary,
  AppColors.skyShade5,
  AppColors.skyShade4,
]

/** Equal values share a colour. */
export function getIncomebarData(wages: Maybe<CouncilWages>): BarPoint[] {
  const values = toNumbers(wages?.LgaValues?.Values ?? [])
  if (!values.length) return []
  const ranked = values.filter((value) => value !== undefined).sort((a, b) => a - b)
  return (wages?.Labels ?? []).map((label, index) => {
    const value = values[index]
    if (value === undefined) return { label }
    return { label, value, frontColor: barColors[ranked.indexOf(value)] }
  })
}
