import type { ListingRecord } from '../records'

/** The listings as the tag manager's data layer takes them. */
export const mapListingsToDataLayer = (listings: readonly ListingRecord[] = []) =>
  listings.length > 0
    ? Object.fromEntries(listings.map((listing) => [`listing_${listing.id}`, entryOf(listing)]))
    : []

const entryOf = ({ city, lgaName, ...listing }: ListingRecord) => ({
  num_bedrooms: listing.bedrooms ?? 0,
  num_bathrooms: listing.bathrooms ?? 0,
  total_parking: listing.carparks ?? 0,
  state: listing.state ?? '',
  ...(city && { city }),
  ...(lgaName && { council: lgaName }),
  suburb: listing.suburbName ?? '',
  postcode: listing.postcode ?? '',
  property_type: listing.sourcePropertyType ?? '',
})
