import type { AddressParts } from '#/core/records/address'
import type { AgencySummary, AgentSummary, ListingRecord } from '#/core/records/listing'
import type { ListingPinRecord } from '#/core/records/search'
import { type Agency, type Agent, agencyLink, agencyOf, agentsOfListing } from '../country/agencies'
import { momentAgo, today, wallClock } from '../country/calendar'
import { addressOf, streetAddressOf } from '../country/homes'
import type { Listing } from '../country/listings'
import { type Place, slugOf } from '../country/places'
import { priceTextOf } from '../country/price-texts'
import { auctionOf, inspectionsOf } from '../country/visits'
import { shownPositionOf } from './item'
import { KINDS, picturesOfHome } from './pictures'

/** Names of offices and people are kept as HTML. */
export const inHtml = (name: string) =>
  name.replaceAll('&', '&amp;').replaceAll("'", '&#39;').replace(' ', '&nbsp;')

export const agencySummary = (agency: Agency): AgencySummary => ({
  id: agency.id,
  name: inHtml(agency.name),
  slug: agency.slug,
  logoFileName: agency.logoFileName,
  brandColour: agency.brandColour,
  brandContrastColour: agency.contrastColour,
  addressLine1: agency.address,
  suburbName: agency.place.name,
  agencyProfileLink: agencyLink(agency),
  agencySource: agency.source,
})

export const agentSummary = (agent: Agent): AgentSummary => ({
  id: agent.id,
  firstName: agent.firstName,
  lastName: inHtml(agent.lastName),
  agentPhotoFileName: agent.photoFileName,
})

export const placeFields = (place: Place): AddressParts => ({
  suburbName: place.name,
  postcode: place.postcode,
  state: place.state,
  city: place.city,
  lgaName: place.council,
})

/** "/vic/richmond-3121/" */
export const placePath = ({ state, slug, postcode }: Place) =>
  `/${state.toLowerCase()}/${slug}-${postcode}/`

export function listingLink({ id, place, home, isStreetHidden }: Listing) {
  const street = isStreetHidden ? '' : `${slugOf(streetAddressOf(home))}-`
  return `/property${placePath(place)}${street}${id}/`
}

/** The street is kept apart from the number: the app puts the two together itself. */
function addressFields({ home, place, isStreetHidden }: Listing): AddressParts {
  if (isStreetHidden) return { ...placeFields(place), streetAddress: '', isStreetHidden }
  const { streetName, ...numbers } = addressOf(home)
  return {
    ...numbers,
    streetName,
    streetAddress: streetName,
    isStreetHidden,
    ...placeFields(place),
  }
}

const SALE_METHODS = { sale: 'Sale', lease: 'Lease', sold: 'Sold' } as const

function priceFields(listing: Listing) {
  const { market, price, isPriceHidden, id } = listing
  const priceText = priceTextOf(listing)
  if (market === 'sold') {
    // Older records hold the price as a text.
    const soldPrice = id % 5 === 0 ? String(price) : price
    return { priceText, isSoldPriceHidden: isPriceHidden, ...(isPriceHidden ? {} : { soldPrice }) }
  }
  const amount = market === 'lease' ? { rentPerWeek: price } : { priceFrom: price }
  return { priceText, isPriceHidden, ...(isPriceHidden ? {} : amount) }
}

const isWithoutPictures = ({ id, status }: Listing) =>
  status === 'Coming Soon' ? id % 3 === 0 : id % 41 === 0

const pictureSlugOf = ({ id, home, place }: Listing) =>
  `${KINDS[home.type]}-${place.slug}-${place.state.toLowerCase()}-${id}`

/** Pictures from before the folders had names lie by the number of the listing. */
const pictureFolderOf = ({ id }: Listing) => (id % 7 === 0 ? `listing/${id}` : `${id}/pics`)

function pictureFields(listing: Listing) {
  const imageUrlSlug = pictureSlugOf(listing)
  const front = `${pictureFolderOf(listing)}/front-${KINDS[listing.home.type]}-1.jpg`
  return isWithoutPictures(listing) ? { imageUrlSlug } : { imageUrlSlug, heroImageUrl: front }
}

const isFlat = ({ home }: Listing) => home.type === 'Apartment' || home.type === 'Unit'

/** What a pin on the map and a card in the list have in common. */
function commonFields(listing: Listing) {
  const { id, market, home, place, status, minutes } = listing
  const agency = agencyOf(listing)
  const type = isFlat(listing) ? 'Apartment & Unit' : home.type
  return {
    id,
    status,
    saleMethod: listing.byAuction && market === 'sale' ? 'Auction' : SALE_METHODS[market],
    rank: listing.rank,
    weightage: listing.weightage,
    ...priceFields(listing),
    createdAt: momentAgo(listing.listedDaysAgo, minutes),
    updatedAt: momentAgo(listing.updatedDaysAgo, minutes),
    ...(market === 'sold' ? { soldAt: momentAgo(listing.soldDaysAgo, minutes) } : {}),
    ...addressFields(listing),
    location: shownPositionOf(listing),
    bedrooms: home.bedrooms,
    bathrooms: home.bathrooms,
    carparks: home.carparks,
    landSize: home.landSize,
    landSizeSystem: 'squareMeter',
    primaryPropertyType: type,
    sourcePropertyType: home.type,
    ...pictureFields(listing),
    listingDetailLink: listingLink(listing),
    agencyId: agency?.id,
    agentId: agentsOfListing(listing).map((agent) => agent.id),
    listingSource: agency?.source,
    sa1Code: place.sa1Code,
  } satisfies Partial<ListingRecord>
}

export function listingPin(listing: Listing): ListingPinRecord {
  const agency = agencyOf(listing)
  return {
    ...commonFields(listing),
    isListing: true,
    entityType: 'listing',
    agency: agency && {
      logoFileName: agency.logoFileName,
      brandColour: agency.brandColour,
      agencySource: agency.source,
    },
  }
}

function newsOf({ listedDaysAgo, updatedDaysAgo, market }: Listing) {
  if (market === 'sold' || updatedDaysAgo > 14) return ''
  const verb = listedDaysAgo === updatedDaysAgo ? 'Added' : 'Updated'
  if (updatedDaysAgo < 2) return `${verb} ${updatedDaysAgo ? 'yesterday' : 'today'}`
  return `${verb} ${updatedDaysAgo} days ago`
}

function picturesOf(listing: Listing) {
  if (isWithoutPictures(listing)) return []
  const folder = pictureFolderOf(listing)
  return picturesOfHome(listing.home).map((file) => ({ url: `${folder}/${file}` }))
}

export function listingRecord(listing: Listing): ListingRecord {
  const now = today()
  const agency = agencyOf(listing)
  const auction = auctionOf(listing, now)
  const common = commonFields(listing)
  return {
    ...common,
    entityType: 'listing',
    propertyTypes: [common.primaryPropertyType],
    landSizeInSqm: listing.home.landSize,
    isNewConstruction: listing.isNewConstruction,
    isHomeAndLand: listing.isHomeAndLand,
    images: picturesOf(listing),
    updatedText: newsOf(listing),
    ...(auction ? { auctionAt: wallClock(auction.day, auction.at) } : {}),
    inspections: inspectionsOf(listing, now).map(({ day, from, to }) => ({
      startAt: wallClock(day, from),
      endAt: wallClock(day, to),
    })),
    agency: agency && agencySummary(agency),
    agents: agentsOfListing(listing).map(agentSummary),
  }
}
