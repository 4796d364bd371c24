import type { PlaceListings, RecentListingRecord } from '#/features/locations/place-records'
import { streetAddressOf } from '../country/homes'
import { type Listing, listingsOf } from '../country/listings'
import type { Place } from '../country/places'
import { priceTextOf } from '../country/price-texts'
import { listingLink, listingRecord } from '../search/listing-record'

const MOST_SHOWN = 10

function homeCard(listing: Listing): RecentListingRecord {
  const { home, place, isStreetHidden } = listing
  const { heroImageUrl, imageUrlSlug, saleMethod, status, sourcePropertyType, listingSource } =
    listingRecord(listing)
  const street = isStreetHidden ? '' : `${streetAddressOf(home)}, `
  return {
    listingUrl: listingLink(listing),
    image: heroImageUrl,
    imageUrlSlug,
    address: `${street}${place.name} ${place.state} ${place.postcode}`,
    price: priceTextOf(listing),
    bed: home.bedrooms,
    bath: home.bathrooms,
    car: home.carparks,
    propertyType: sourcePropertyType,
    saleMethod,
    status,
    listingSource,
  }
}

/** What came on the market last in the given places. */
export function recentHomes(places: Place[]): PlaceListings {
  const latest = (market: 'sale' | 'lease') =>
    places
      .flatMap((place) => listingsOf(place, market))
      .filter(({ status }) => status === 'On Market')
      .sort((a, b) => a.listedDaysAgo - b.listedDaysAgo)
      .slice(0, MOST_SHOWN)
      .map(homeCard)
  return { sale: latest('sale'), lease: latest('lease') }
}
