import type { AgentSummary, ListingRecord } from '#/core/records/listing'
import { agencyOf, agentsOfListing } from '../country/agencies'
import { dateText, today, wallClock } from '../country/calendar'
import { featuresOf } from '../country/features'
import { gnafIdOf, streetAddressOf } from '../country/homes'
import { type Listing, listingsOf } from '../country/listings'
import { neighboursOf } from '../country/nearby'
import { kilometresBetween, slugOf } from '../country/places'
import { unitPriceOf, weeklyRentOf } from '../country/prices'
import { salesHistoryOf } from '../country/sales'
import { isNearSchool, type School, schoolsOf } from '../country/schools'
import { auctionOf } from '../country/visits'
import { advertisementOf } from './advertisement'
import { positionOf } from './item'
import { agentSummary, listingRecord, placePath } from './listing-record'

const FAR_SCHOOL_KM = 12

function schoolCard(school: School, listing: Listing) {
  const { name, place, level, religion, gender } = school
  const home = positionOf(listing)
  const suburb = `${place.slug}-${place.state.toLowerCase()}-${place.postcode}`
  return {
    full_name: name,
    kor_organisation_name: 'School',
    school_level: level,
    religion,
    gender,
    suburb: place.name,
    state_code: place.state,
    postcode: place.postcode,
    distanceInKm: Number(kilometresBetween(school.position, home).toFixed(1)),
    isZoned: school.zone !== undefined && isNearSchool(school, home),
    schoolSrUrl: `/school-catchment/${slugOf(name).replace(/-/g, '+')}-${suburb}/`,
  }
}

function nearbySchools(listing: Listing) {
  const cards = [listing.place, ...neighboursOf(listing.place).slice(0, 6)]
    .flatMap(schoolsOf)
    .map((school) => schoolCard(school, listing))
    .filter(({ distanceInKm }) => distanceInKm <= FAR_SCHOOL_KM)
    .sort((a, b) => a.distanceInKm - b.distanceInKm)
  const ofLevel = (level: School['level']) =>
    cards.filter(({ school_level }) => school_level === level).slice(0, 8)
  return { primary: ofLevel('Primary'), secondary: ofLevel('Secondary') }
}

function insights(listing: Listing) {
  const { home, place, listedDaysAgo, market } = listing
  const now = today()
  const past = salesHistoryOf(home, now).find(({ day }) => now - day > listing.soldDaysAgo)
  const similar = listingsOf(place, 'sale').filter((other) => other.home.type === home.type)
  return {
    ...(market === 'sold' ? {} : { daysOnMarket: listedDaysAgo }),
    averageDaysOnMarket: 24 + (place.id % 30),
    medianRentPerWeek: Math.round(weeklyRentOf(unitPriceOf(place))),
    ...(past ? { lastSoldPrice: past.price, lastSoldDate: dateText(past.day) } : {}),
    similarPropertiesForSaleCount: similar.length,
    holdPeriod: { soldListing: listingsOf(place, 'sold').length },
  }
}

/** Other homes of the same agency in the suburb. */
function similarListings(listing: Listing): ListingRecord[] {
  const agency = agencyOf(listing)
  return listingsOf(listing.place, listing.market)
    .filter((other) => other.id !== listing.id && agencyOf(other)?.id === agency?.id)
    .slice(0, 6)
    .map(listingRecord)
}

const withContact = (listing: Listing): AgentSummary[] =>
  agentsOfListing(listing).map((agent) => ({
    ...agentSummary(agent),
    mobile: agent.mobile,
    email: agent.email,
  }))

const takenDown = ({ status }: Listing) =>
  status === 'Withdrawn' || status === 'Leased' ? { withdrawnOrLeasedDetails: { status } } : {}

/** Everything known about one advertised home. */
export function listingDetail(listing: Listing) {
  const { id, home, place, market, price, isPriceHidden } = listing
  const now = today()
  const auction = auctionOf(listing, now)
  const isForSale = market === 'sale'
  const street = slugOf(streetAddressOf(home))
  return {
    ...listingRecord(listing),
    ...advertisementOf(listing),
    ...takenDown(listing),
    gnafId: gnafIdOf(home),
    featureList: featuresOf(listing),
    floorPlans: home.type === 'Land' ? [] : [{ fileName: `${id}/pics/floorplan-1.jpg` }],
    auction: auction ? { date: wallClock(auction.day, auction.at) } : {},
    agents: withContact(listing),
    ...(isForSale && home.landSize && !isPriceHidden
      ? { landPricePerSqm: Math.round(price / home.landSize) }
      : {}),
    ...(market === 'lease' ? { availableAt: wallClock(now + (id % 40) - 6, 0) } : {}),
    ...(market === 'sold' ? { orbelUrl: `/property${placePath(place)}${street}/` } : {}),
    insights: insights(listing),
    nearbySchoolsKor: nearbySchools(listing),
    similarListings: similarListings(listing),
  }
}
