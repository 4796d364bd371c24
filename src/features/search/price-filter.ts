import type { Maybe } from '#/core/records/api-record'
import { transformCurrency } from '#/ui/display/formats'
import { stepValuesBuy, stepValuesRent } from './filter-options'
import { EListingsTabs } from './listing-filter'

export type PriceRange = { priceFrom?: number | null; priceTo?: number | null }

/** "$1.2m" */
export const getShortPrice = (price: number): string =>
  `$${transformCurrency(price, 1)}`.toLowerCase()

/** Who buys keeps an upper price of their own, between the others if need be. */
export function getPriceSteps(tab: string, priceTo: Maybe<number>): readonly number[] {
  if (tab === EListingsTabs.rent) return stepValuesRent
  if (tab !== EListingsTabs.buy || !priceTo || priceTo < 0 || stepValuesBuy.includes(priceTo)) {
    return stepValuesBuy
  }
  return [...stepValuesBuy, priceTo].sort((a, b) => a - b)
}

export type SliderPositions = { low: number; high: number }

/** Where the thumbs belong: each on the step that is nearest to its price. */
export function getPositions(
  steps: readonly number[],
  { priceFrom, priceTo }: PriceRange,
): SliderPositions {
  return {
    low: priceFrom ? findClosest(priceFrom, steps) : 0,
    high: priceTo ? findClosest(priceTo, steps) : steps.length - 1,
  }
}

function findClosest(price: number, steps: readonly number[]): number {
  const distances = steps.map((step) => Math.abs(step - price))
  return distances.indexOf(Math.min(...distances))
}
