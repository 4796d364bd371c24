/*
 * Maps the records that can appear around search results, such as places, agent banners, local
 * experts and properties, to the shared dimension names. The functions are pure and build on each
 * other: banners and experts start from the dimensions of the searched place, an expert's listing
 * from those of a listing.
 */
import type { EventDimensions } from '#/analytics/events'
import { UrlService } from '#/urls'
import type {
  ListingRecord,
  ListingSrResponse,
  LocationRecord,
  OrbelPropertyRecord,
  SearchLocation,
} from '../records'
import type { ListingKinds } from './entity-type-strategy'
import { listingDimensions } from './listing-strategy'

/**
 * Derived from the search response with null and undefined removed, so callers must check that
 * there is a banner before describing it.
 */
export type AgentBannerRecord = NonNullable<ListingSrResponse['agentBanner']>
export type LocalExpert = NonNullable<ListingSrResponse['localExpert']>
export type LocalExpertListing = ListingRecord & { agencySource?: string }
export type OrbelProperty = OrbelPropertyRecord & { imageSource?: string }

export const placeDimensions = (place: SearchLocation | LocationRecord): EventDimensions => ({
  state: place.state,
  city: place.city,
  lgaName: place.lgaName,
  suburb: place.suburbName,
  postCode: place.postcode,
})

/**
 * The banner supplies no place of its own, so the searched one is reported. A web link without any
 * slash gives no domainName.
 */
export const bannerDimensions = (
  banner: AgentBannerRecord,
  place: SearchLocation,
): EventDimensions => ({
  ...placeDimensions(place),
  agencyId: banner.agencyId,
  domainName: linkTarget(banner.webLink),
  agencySource: banner.agencySource,
})

/**
 * The agency id is taken out of the profile link; without a link the lookup is skipped.
 */
export const localExpertDimensions = (
  { agencyProfileLink, agencySource }: LocalExpert,
  place: SearchLocation,
): EventDimensions => ({
  ...placeDimensions(place),
  agencyId:
    agencyProfileLink && UrlService.AgencyDetails.getAgencyDataFromUrl(agencyProfileLink)?.agencyId,
  agencySource,
})

/**
 * The agency source is read from the listing itself here, while the listing strategy reads it from
 * the nested agency.
 */
export const localExpertListingDimensions = (
  listing: LocalExpertListing,
  listingService: ListingKinds,
): EventDimensions => ({
  ...listingDimensions(listing, listingService),
  agencySource: listing.agencySource,
})

/**
 * These records have their own field names: gnafId takes the place of the listing id, carSpaces of
 * carparks and streetName of the street address.
 */
export const orbelDimensions = (property: OrbelProperty): EventDimensions => ({
  listingId_GnafId: property.gnafId,
  state: property.state,
  suburb: property.suburbName,
  bedroom: property.bedrooms,
  bathroom: property.bathrooms,
  carpark: property.carSpaces,
  propertyType: property.propertyType,
  sa1Code: property.sa1Code,
  imageSource: property.imageSource,
  postCode: property.postcode,
  street: property.streetName,
})

/** A link without its scheme and without what follows its last slash. */
const linkTarget = (link: string | undefined): string | undefined =>
  link?.match(/^(?:.*\/\/)?(.*)\//)?.[1]
