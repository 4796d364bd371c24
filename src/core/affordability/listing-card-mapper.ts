import type { EventDimensions } from '#/analytics/events'
import { EListingPageType } from '../enums'
import { formatStringToDashedLowercase } from '../text/words'
import type { AffordabilityListing } from './records'

/** The choices of the search, as the events of its map tell them. */
export type StepperDimensions = Pick<
  EventDimensions,
  | 'state'
  | 'city'
  | 'lgaName'
  | 'suburb'
  | 'bedroom'
  | 'bathroom'
  | 'propertyType'
  | 'postCode'
  | 'lowerPrice'
  | 'upperPrice'
>

/** What the events of the map tell about a home, a development or a spot with several of them. */
export const AffordabilityListingCardMapper = {
  toViewListingCard(listing?: AffordabilityListing | null): EventDimensions {
    if (!listing) return {}
    return {
      listingId_GnafId: listing.id,
      listingType: EListingPageType.buy,
      tierType: listing.rank,
      agentId: listing.agentId?.[0],
      state: listing.state,
      city: listing.city,
      lgaName: listing.lgaName,
      suburb: listing.suburbName,
      bedroom: listing.bedrooms,
      bathroom: listing.bathrooms,
      carpark: listing.carparks,
      propertyType: listing.primaryPropertyType || listing.propertyTypes?.[0],
      postCode: listing.postcode,
      street: formatStringToDashedLowercase(listing.streetName),
      ...(listing.listingSource && { listingSource: listing.listingSource }),
      ...(listing.agencySource && { agencySource: listing.agencySource }),
      agencyId: listing.agencyId,
    }
  },

  toClusterPinCard(details?: StepperDimensions | null): EventDimensions {
    return details ? { ...details, listingType: EListingPageType.buy } : {}
  },

  toViewProjectCard(project?: AffordabilityListing | null): EventDimensions {
    if (!project) return {}
    return {
      state: project.state,
      suburb: project.suburbName,
      bedroomRange: project.bedroomText,
      bathroomRange: project.bathroomText,
      carparkRange: project.carparkText,
      propertyType: project.primaryPropertyType || project.propertyTypes?.[0],
      postCode: project.postcode,
      lgaName: project.lgaName,
      city: project.city,
      listingId_GnafId: project.projectSlug,
      ...(project.streetName && { street: formatStringToDashedLowercase(project.streetName) }),
    }
  },
}
