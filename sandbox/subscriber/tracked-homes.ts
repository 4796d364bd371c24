import { estimateOf } from '../country/estimates'
import { type Home, positionOfHome, streetAddressOf } from '../country/homes'
import { liveListingOf } from '../country/listings'
import { slugOf } from '../country/places'
import { estimateRecord } from '../search/estimate-record'
import { listingRecord } from '../search/listing-record'

/** A home whose value a person follows. */
export type TrackedHome = {
  trackId: number
  home: Home
  relationship: string
  /** What is still owed on it. */
  loanBalance: number
  /** What the person takes it to be worth; the estimate counts until they say. */
  propertyValue?: number
}

export const MOST_TRACKED = 15

/** Banks lend on four fifths of a home. */
const LENT_SHARE = 0.8

/** An estimate outside a search: its figures and pictures stand in records of their own. */
export function estimateSummary(home: Home) {
  const { avmLow, avmHigh, image, ...estimate } = estimateRecord(estimateOf(home))
  const photo = image?.photo?.split('/').at(-1)
  return {
    ...estimate,
    ...(avmLow && avmHigh
      ? { avmEstimate: { avmLow, avmHigh, avmConfidenceBand: estimate.avmConfidenceBand } }
      : {}),
    images: {
      ...(photo ? { photos: [photo] } : {}),
      ...(image?.coreLogic ? { coreLogic: image.coreLogic } : {}),
    },
  }
}

/** What a bank would lend on the home; unknown until the person has said what they owe on it. */
function usableEquityOf({ loanBalance, propertyValue }: TrackedHome, estimate: number) {
  if (!loanBalance && !propertyValue) return 0
  return Math.max(0, Math.round((propertyValue || estimate) * LENT_SHARE - loanBalance))
}

export function trackedRecord(tracked: TrackedHome) {
  const { trackId, home, relationship } = tracked
  const estimate = estimateSummary(home)
  const { avmLow = 0, avmHigh = 0 } = estimate.avmEstimate ?? {}
  const live = liveListingOf(home)
  const { lat, lon } = positionOfHome(home)
  return {
    ...estimate,
    trackId,
    streetAddress: slugOf(streetAddressOf(home)),
    suburbName: home.place.slug,
    location: { latitude: lat, longitude: lon },
    isAlternatePage: false,
    propertyRelationship: relationship,
    isOnMarket: live !== undefined,
    ...(live ? { onMarketListing: { saleMethod: listingRecord(live).saleMethod } } : {}),
    updatedAt: `Updated ${new Date().toLocaleDateString('en-AU', { month: 'long', year: 'numeric' })}`,
    usableEquity: usableEquityOf(tracked, (avmLow + avmHigh) / 2),
  }
}
