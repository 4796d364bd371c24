import type { ProfileListingRecord, ProfileListingsPage } from '#/core/agents/records'
import { joined } from '../country/joined'
import type { Listing } from '../country/listings'
import { listingLink, listingRecord } from '../search/listing-record'
import { typeNameOf } from './track-records'

export type ListingsQuestion = {
  saleMethod: string
  /** Any when empty. */
  propertyType: string
  /** Any when 0. */
  bedrooms: number
  page: number
  size: number
}

const MARKETS: Record<string, Listing['market']> = { Sold: 'sold', Sale: 'sale', Lease: 'lease' }

function profileListing(listing: Listing): ProfileListingRecord {
  const { city, lgaName, ...record } = listingRecord(listing)
  return {
    id: listing.id,
    priceText: record.priceText ?? undefined,
    unitNumber: record.unitNumber,
    streetNumber: record.streetNumber,
    streetName: record.streetName,
    isStreetHidden: record.isStreetHidden,
    suburbName: record.suburbName,
    state: record.state,
    postcode: record.postcode,
    city,
    lgaName,
    primaryPropertyType: typeNameOf(listing.home.type),
    sourcePropertyType: listing.home.type,
    propertyTypes: [typeNameOf(listing.home.type)],
    bedrooms: listing.home.bedrooms,
    bathrooms: listing.home.bathrooms,
    carparks: listing.home.carparks,
    landSize: listing.home.landSize,
    heroImageUrl: record.heroImageUrl ?? undefined,
    imageUrlSlug: record.imageUrlSlug ?? undefined,
    url: listingLink(listing),
    rank: listing.rank,
    saleMethod: record.saleMethod ?? undefined,
    status: listing.status,
    listingSource: record.listingSource ?? undefined,
  }
}

const newestFirst = (a: Listing, b: Listing) =>
  a.soldDaysAgo - b.soldDaysAgo || a.listedDaysAgo - b.listedDaysAgo || a.id - b.id

/** A page of an agent's or an agency's homes. */
export function listingsPage(homes: Listing[], question: ListingsQuestion): ProfileListingsPage {
  const { saleMethod, propertyType, bedrooms, page, size } = question
  const matching = homes
    .filter(
      ({ market, home }) =>
        market === MARKETS[saleMethod] &&
        (!propertyType || typeNameOf(home.type) === propertyType) &&
        (!bedrooms || home.bedrooms === bedrooms),
    )
    .sort(newestFirst)
  const found = joined(matching)
  return {
    data: found.slice((page - 1) * size, page * size).map(profileListing),
    total: found.length,
  }
}

/** What a profile comes with. */
export const firstListings = (homes: Listing[]): ProfileListingsPage =>
  listingsPage(homes, { saleMethod: 'Sold', propertyType: '', bedrooms: 0, page: 1, size: 10 })
