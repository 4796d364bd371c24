/*
 * Describes listings for analytics, both as the subject of a search and as single results. A page
 * view is built from the filter and the searched locations, an event from the listing record
 * itself. For an event the data passes through describeListing, which renames the record's fields,
 * then listingDimensions, which adds the listing type, and last the strategy, which adds land size
 * and agency source.
 */
import { EAnalyticsEventCategory, type EventDimensions } from '#/analytics/events'
import type { ReportedFilter } from '../ports'
import type { ListingRecord, SearchLocation } from '../records'
import type { EntityTypeAnalyticsStrategy, ListingKinds } from './entity-type-strategy'
import { type PathAndTitle, resultsPage } from './results-page'
import { orAny, saleMethodsOf, searchDimensions, surroundings } from './search-dimensions'

export class ListingEntityTypeAnalyticsService implements EntityTypeAnalyticsStrategy {
  constructor(private readonly listingService: ListingKinds) {}

  getEventCategory() {
    return EAnalyticsEventCategory.Listings
  }

  deriveUrlPathAndTitle(screen: string | null | undefined): PathAndTitle {
    return resultsPage('listings', screen)
  }

  /**
   * The listing type comes from the sale methods searched for, since a page view has no single
   * listing to ask. For an event it comes from the status and sale method of the listing.
   */
  getPageViewCommonDimensions(
    filter: ReportedFilter,
    locations: SearchLocation[] | undefined,
  ): EventDimensions {
    return {
      ...searchDimensions(filter, locations),
      ...surroundings(filter, locations),
      listingType: this.listingService.getListingTypeBySaleMethod(saleMethodsOf(filter)),
      features: orAny(filter.features),
      minLandArea: orAny(filter.landSizeFrom),
      maxLandArea: orAny(filter.landSizeTo),
    }
  }

  /**
   * The agency source is read from the nested agency, and stays undefined when the listing has
   * none.
   */
  getEventTrackingCommonDimensions(listing: ListingRecord): EventDimensions {
    return {
      ...listingDimensions(listing, this.listingService),
      landSize: listing.landSizeInSqm,
      agencySource: listing.agency?.agencySource,
    }
  }
}

/** What a listing tells of itself, wherever it is shown. */
export const listingDimensions = (
  listing: ListingRecord,
  listingService: ListingKinds,
): EventDimensions => ({
  ...describeListing(listing),
  listingType: listingService.getListingTypeByStatus(listing.status, listing.saleMethod),
  street: listing.streetAddress ?? '',
})

type Text = 'rank' | 'state' | 'city' | 'lgaName' | 'suburbName' | 'postcode' | 'streetAddress'
/**
 * Each field is optional and may be null, so that records with only some of these fields can be
 * described too.
 */
type DescribedListing = {
  id?: number | string | null
  agentId?: readonly number[] | null
} & { [Name in Text | 'primaryPropertyType' | 'listingSource']?: string | null } & {
  [Name in 'agencyId' | 'bedrooms' | 'bathrooms' | 'carparks']?: number | null
}

/**
 * An id of 0, null or empty text gives no id instead of the text "0" or "null". Only the first
 * agent is reported: agentId [12, 15] gives 12, and an empty list gives undefined. The street may
 * be null here; listingDimensions replaces it with an empty text by setting it after the spread.
 */
export const describeListing = (listing: DescribedListing): EventDimensions => ({
  listingId_GnafId: listing.id ? String(listing.id) : undefined,
  tierType: listing.rank,
  agencyId: listing.agencyId,
  agentId: listing.agentId?.[0],
  state: listing.state,
  city: listing.city,
  lgaName: listing.lgaName,
  suburb: listing.suburbName,
  bedroom: listing.bedrooms,
  bathroom: listing.bathrooms,
  carpark: listing.carparks,
  propertyType: listing.primaryPropertyType,
  postCode: listing.postcode,
  street: listing.streetAddress,
  listingSource: listing.listingSource,
})
