/*
 * Turns a listing into the record shapes that analytics calls expect. One function names the
 * dimensions of the shared listing params, and the two others build flat records whose agency and
 * agent fields come from the same helper. Absent place names become empty text before they are
 * capitalized.
 */
import { type EventDimensions, nameDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { getListingTierType, getListingTypeFromPageType } from '#/core/analytics/listing-words'
import {
  getListingDetailsMatomoApiParams,
  type TrackedListing,
} from '#/core/analytics/tracked-listing'
import type { Loose } from '#/core/records/api-record'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'

// Listings described for the analytics of sections that report by themselves: the calculators, the
// broker enquiry, the affordability tags and the suburb trends.

type ListingWithAgents = TrackedListing &
  Loose<{ agents: readonly Loose<{ id: number }>[]; agency: Loose<{ id: number }> }>

/**
 * Land size is left out unless asked for; the second argument is passed straight on to the listing
 * params.
 */
export const getCalculatorMatomoDetails = (
  listing: TrackedListing,
  withLandSize = false,
): EventDimensions => nameDimensions(getListingDetailsMatomoApiParams(listing, withLandSize))

/**
 * Takes the kind of listing from the caller instead of working it out from the listing. Counts of
 * 0 become undefined, so a home with 2 bedrooms and 0 carparks reports bedroom 2 and no carpark.
 */
export const getMatomoDetails = (listing: ListingWithAgents, pageType: string) => ({
  listingId_GnafId: String(listing.id),
  listingType: getListingTypeFromPageType([pageType]),
  tierType: listing.rank,
  ...sellers(listing),
  state: listing.state ?? '',
  city: capitalizeEachWord(listing.city ?? ''),
  lgaName: capitalizeEachWord(listing.lgaName ?? ''),
  suburb: capitalizeEachWord(listing.suburbName ?? ''),
  bedroom: listing.bedrooms || undefined,
  bathroom: listing.bathrooms || undefined,
  carpark: listing.carparks || undefined,
  propertyType: listing.primaryPropertyType,
  postCode: listing.postcode,
  street: listing.streetAddress,
  landSize: listing.landSize,
})

/** Without an action: the trends report their filter by their own. */
export const getSuburbTrendFilterListing = (listing: ListingWithAgents) => ({
  category: AppStrings.listingEventCategory,
  customUrl: customUrl.listings,
  listingId_GnafId: listing.id ? String(listing.id) : undefined,
  tierType: listing.rank && getListingTierType(listing.rank),
  ...sellers(listing),
  city: capitalizeEachWord(listing.city ?? ''),
  lgaName: capitalizeEachWord(listing.lgaName ?? ''),
  street: listing.streetAddress,
})

/**
 * Only the first agent is reported, however many the listing has. A missing agency or an empty
 * agent list gives undefined ids and does not throw. Both records above spread this result, so a
 * field added here appears in both.
 */
const sellers = ({ agency, agents, listingSource }: ListingWithAgents) => ({
  agencyId: agency?.id,
  agentId: agents?.[0]?.id,
  listingSource,
  agencySource: agency?.agencySource,
})
