import { numberWithCommas } from '#/ui/formats'

/** The first and the last step of a budget, in whole dollars. */
export const affordabilityPriceMinMax = { min: 200_000, max: 10_000_000 } as const

const { min: lowest, max: highest } = affordabilityPriceMinMax

/** What is wrong with a budget, 0 standing for a missing bound; nothing when it can be searched. */
export function validateBudgetRange(min: number, max: number): string | undefined {
  if (!min && !max) return 'Please enter both minimum and maximum budget'
  if (!max) return 'Please enter a maximum budget'
  if (!min) return 'Please enter a minimum budget'
  if (min < lowest) return `Minimum budget starts at $${numberWithCommas(lowest)}`
  if (max > highest) return `Maximum budget is up to $${numberWithCommas(highest)}`
  return min > max ? 'Minimum should be less than maximum budget' : undefined
}
