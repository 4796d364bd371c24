import { mapEventDimensions, type NumberedDimensions } from '#/analytics/dimensions'
import { EAnalyticsEventCategory } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { type MatomoEventRequest, trackMatomoEvent } from '#/analytics/tracker'
import { toTitleCase } from '#/shell/text-case'
import type { Loose, Maybe } from '../records/api-record'
import { getListingSrPageType, getListingTierType, ifPageTypeSold } from './listing-words'

export type TrackedListing = Loose<{
  id: number
  saleMethod: string
  status: string
  rank: string
  agencyId: number
  agentId: readonly number[]
  state: string
  city: string
  lgaName: string
  suburbName: string
  postcode: string
  bedrooms: number
  bathrooms: number
  carparks: number
  primaryPropertyType: string
  streetAddress: string
  landSize: number
  listingSource: string
  agency: Loose<{ agencySource: string }>
}>

/** What the tracker learns about a listing. */
export function getListingDetailsMatomoApiParams(
  listing: TrackedListing,
  withLandSize = false,
): NumberedDimensions {
  const { saleMethod, status, rank, suburbName } = listing
  return mapEventDimensions({
    listingId_GnafId: listing.id,
    listingType: saleMethod && (ifPageTypeSold(status) ?? getListingSrPageType([saleMethod])),
    tierType: rank && getListingTierType(rank),
    agencyId: listing.agencyId,
    agentId: listing.agentId?.[0],
    state: listing.state,
    city: listing.city,
    lgaName: listing.lgaName,
    suburb: suburbName && toTitleCase(suburbName),
    bedroom: listing.bedrooms,
    bathroom: listing.bathrooms,
    carpark: listing.carparks,
    propertyType: listing.primaryPropertyType,
    postCode: listing.postcode,
    street: listing.streetAddress,
    landSize: withLandSize ? listing.landSize : undefined,
    listingSource: listing.listingSource,
    agencySource: listing.agency?.agencySource,
  })
}

/** Tells that an inspection or auction went into the calendar; the time is in seconds. */
export function inpsectionAuctionTrackEvent(
  listing: Maybe<TrackedListing>,
  time: Maybe<number>,
  action: string,
): void {
  if (!listing) return
  sendListingEvent(action, {
    ...getListingDetailsMatomoApiParams(listing),
    ...mapEventDimensions({ dateTime: time }),
  })
}

export function detailPageAdditionalListTrackEvent(
  listing: Maybe<TrackedListing>,
  action: string,
): void {
  if (listing) sendListingEvent(action, getListingDetailsMatomoApiParams(listing))
}

export function sendListingEvent(
  action: string,
  dimensions?: NumberedDimensions,
  others?: Partial<MatomoEventRequest>,
): void {
  trackMatomoEvent({
    customEventCategory: EAnalyticsEventCategory.Listings,
    customEventAction: action,
    customInformation: dimensions,
    customUrl: customUrl.listings,
    ...others,
  })
}
