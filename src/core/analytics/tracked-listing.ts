/*
 * Maps one listing record to the numbered dimensions that the tracker takes. Fields are first
 * collected under readable names, and mapEventDimensions then turns them into their numbered form.
 * Most values pass straight through; listing type, tier and suburb are converted first.
 */
import { mapEventDimensions, type NumberedDimensions } from '#/analytics/dimensions'
import { toTitleCase } from '#/shell/text-case'
import type { Loose } from '../records/api-record'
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
  // These fields may be missing, so each is tested before a helper gets it. An empty or undefined
  // value is passed on as it is.
  const { saleMethod, status, rank, suburbName } = listing
  // The status is asked first, and the sale method settles the type only if ifPageTypeSold gives
  // null or undefined. Without a sale method even the status is not looked at. Of several agents
  // the first is reported, so [3, 4] gives 3. Land size is undefined unless the caller asks for
  // it.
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
