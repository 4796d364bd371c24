import { EAffordabilityTag } from '#/core/enums'
import { type Listing, listingsOf } from '../country/listings'
import { placeFrom } from './scope'

/** What a person can pay, as far as they told; 0 where they did not. */
export type Budget = { preApproved: number; purchasePower: number }

const CLOSE = 1.1

function tagFor(price: number, { preApproved, purchasePower }: Budget): EAffordabilityTag {
  if (price <= preApproved) return EAffordabilityTag.offerReady
  if (price <= purchasePower) return EAffordabilityTag.withinBudget
  const most = Math.max(preApproved, purchasePower)
  return price <= most * CLOSE ? EAffordabilityTag.closeToBudget : EAffordabilityTag.overBudget
}

const isOpen = ({ market, status }: Listing) => market === 'sale' && status === 'On Market'

/** From what a person can pay at once to what is out of reach. */
const TAGS = [
  EAffordabilityTag.offerReady,
  EAffordabilityTag.withinBudget,
  EAffordabilityTag.closeToBudget,
  EAffordabilityTag.overBudget,
]

const samples = new Map<number, EAffordabilityTag>()

/** The first four homes in Kew show a tag each to people without a budget, so that all can be looked at. */
export function taggedSamples() {
  const kew = placeFrom({ state: 'vic', suburbNameSlug: 'kew', postcode: '3101' })
  if (kew && !samples.size) {
    const homes = listingsOf(kew, 'sale')
      .filter((listing) => isOpen(listing) && !listing.isStreetHidden && listing.home.bedrooms > 1)
      .sort((a, b) => a.weightage - b.weightage)
      .slice(0, TAGS.length)
      .sort((a, b) => a.price - b.price)
    homes.forEach(({ id }, index) => {
      const tag = TAGS[index]
      if (tag) samples.set(id, tag)
    })
  }
  return samples
}

export function affordabilityFields(listing: Listing, budget?: Budget) {
  if (!isOpen(listing)) return {}
  const affordabilityTag = budget ? tagFor(listing.price, budget) : taggedSamples().get(listing.id)
  return affordabilityTag ? { affordabilityTag } : {}
}
