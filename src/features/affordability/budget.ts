import { numberWithCommas } from '#/ui/display/formats'

const steps = (from: number, to: number, step: number): number[] =>
  Array.from({ length: (to - from) / step + 1 }, (_, index) => from + index * step)

/** The budgets to choose from, in whole dollars. */
export const affordabilityPriceOptions: readonly number[] = [
  ...steps(200_000, 2_000_000, 100_000),
  ...steps(2_500_000, 10_000_000, 500_000),
]

export const affordabilityPriceMinMax = { min: 200_000, max: 10_000_000 } as const

const { min: lowest, max: highest } = affordabilityPriceMinMax

/** What is wrong with a budget, 0 standing for a missing bound; nothing when it can be searched. */
export function validateBudgetRange(min: number, max: number): string | null {
  if (!min && !max) return 'Please enter both minimum and maximum budget'
  if (!max) return 'Please enter a maximum budget'
  if (!min) return 'Please enter a minimum budget'
  if (min < lowest) return `Minimum budget starts at $${numberWithCommas(lowest)}`
  if (max > highest) return `Maximum budget is up to $${numberWithCommas(highest)}`
  return min > max ? 'Minimum should be less than maximum budget' : null
}
