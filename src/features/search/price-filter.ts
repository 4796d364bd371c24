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

/** Where the thumbs belong. A high price that is none of the steps leaves its thumb alone. */
export function getPositions(
  steps: readonly number[],
  { priceFrom, priceTo }: PriceRange,
  matchClosest: boolean,
  high: number,
): SliderPositions {
  const last = steps.length - 1
  const find = matchClosest ? findClosest : (price: number) => steps.indexOf(price)
  const found = priceTo ? find(priceTo, steps) : last
  return {
    low: priceFrom ? Math.max(0, find(priceFrom, steps)) : 0,
    high: found < 0 ? Math.min(high, last) : found,
  }
}

function findClosest(price: number, steps: readonly number[]): number {
  const distances = steps.map((step) => Math.abs(step - price))
  return distances.indexOf(Math.min(...distances))
}
