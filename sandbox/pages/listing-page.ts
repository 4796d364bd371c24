/*
 * Puts together the full record behind the page of one advertised home. Small helpers each return
 * a part of it, and listingPage spreads them into one object, where a later part overwrites equal
 * keys of an earlier one. A helper whose part does not apply returns an empty object, so its keys
 * are absent instead of undefined. The map view brings the site address needed for links, and the
 * reader is optional. Remainders of the listing or agency id decide which extras a page has, so an
 * id keeps its extras.
 */
import { agencyOf, agentLink, agentsOfListing } from '../country/agencies'
import { today, wallClock } from '../country/calendar'
import { estimateOf } from '../country/estimates'
import { featuresOf } from '../country/features'
import { addressOf, gnafIdOf, streetAddressOf } from '../country/homes'
import { type Listing, listingsOf, liveListingOf } from '../country/listings'
import { slugOf } from '../country/places'
import { auctionOf, inspectionsOf } from '../country/visits'
import { partnerPage } from '../partners/address'
import { affordabilityFields } from '../search/affordability'
import { positionOf } from '../search/item'
import { agentSummary, listingRecord, placePath } from '../search/listing-record'
import { budgetOf } from '../subscriber/finances'
import type { Subscriber } from '../subscriber/subscribers'
import { childCareNear } from '../surroundings/child-care'
import { pocketInsightsOf } from '../surroundings/neighbours'
import { planningOf } from '../surroundings/planning'
import { schoolsNear } from '../surroundings/schools'
import { advertisementOf } from './advertisement'
import { auctionCalendarPath, calendarPath } from './calendar-files'
import { energyFields } from './home-energy'
import { insightsOf, trendAround } from './listing-insights'
import { statementPath } from './statement'
import { type MapView, staticMapUrl } from './static-map'

const isForSale = ({ market, status }: Listing) => market === 'sale' && status === 'On Market'

/** Other homes of the same agency in the suburb. */
function similarListings(listing: Listing) {
  const agency = agencyOf(listing)
  // Cuts the list to six before the mapping, so that records are built only for the homes that are
  // shown.
  return listingsOf(listing.place, listing.market)
    .filter((other) => other.id !== listing.id && agencyOf(other)?.id === agency?.id)
    .slice(0, 6)
    .map(listingRecord)
}

const agentCards = (listing: Listing) =>
  agentsOfListing(listing).map((agent) => ({
    ...agentSummary(agent),
    mobile: agent.mobile,
    phone: agent.agency.phone,
    email: agent.email,
    agentProfileLink: agentLink(agent),
  }))

/** Some agencies want none of the offers that the page makes beside theirs. */
function agencyFields(listing: Listing) {
  const agency = agencyOf(listing)
  if (!agency) return {}
  // This object replaces the agency that listingRecord has already put on the page, because
  // spreading does not merge nested objects. Its fields are therefore copied in first. Agency 35
  // hides offers and reviews, as 7 and 5 divide it, but isHideBybAgency stays false, as 9 does
  // not.
  return {
    agency: {
      ...listingRecord(listing).agency,
      hideMakeAnOffer: agency.id % 7 === 0,
      hidePropertyReview: agency.id % 5 === 0,
    },
    isHideBybAgency: agency.id % 9 === 0,
  }
}

/** A page of an advertisement that is over; the home may be offered again by now. */
function takenDownFields(listing: Listing) {
  const { status, home } = listing
  if (status !== 'Withdrawn' && status !== 'Leased') return {}
  // Looks for a current listing by the home and not by the listing id, because a new advertisement
  // has an id of its own. If there is none, only the status of the old one is told.
  const live = liveListingOf(home)
  return { withdrawnOrLeasedDetails: { status }, ...(live ? onMarketFields(live) : {}) }
}

function onMarketFields(live: Listing) {
  const { id, saleMethod, rank, state, suburbName, postcode, streetName, propertyTypes } =
    listingRecord(live)
  return {
    onMarketDetails: {
      id,
      saleMethod,
      rank,
      state,
      suburbName,
      postcode,
      streetName,
      propertyTypes,
    },
  }
}

const CLIP = 'https://www.youtube.com/watch?v=aqz-KE-bpKQ'

/** Documents, films and walks through the home that the agent has linked. */
function mediaFields(listing: Listing, site: string) {
  const { id, home, place, market } = listing
  const pageAbout = (name: string) => partnerPage(site, `${name}?listing=${id}`)
  // Ids that get externalURL2 get externalURL too: 43 leaves 3 after division by 10 and by 20. Id
  // 33 leaves 3 and 13, so it has only the first, and a virtual tour besides, as it leaves 1 after
  // 8.
  return {
    floorPlans: home.type === 'Land' ? [] : [{ fileName: `${id}/pics/floorplan-1.jpg` }],
    ...(id % 6 === 0 ? { videoURL: CLIP } : {}),
    ...(id % 8 === 1 ? { virtualTourURL: pageAbout('virtual-tour') } : {}),
    ...(id % 10 === 3 ? { externalURL: pageAbout('contract-of-sale') } : {}),
    ...(id % 20 === 3 ? { externalURL2: pageAbout('agents-own-page') } : {}),
    // The law of Victoria asks for one.
    statementOfInfo:
      market === 'sale' && place.state === 'VIC' ? [{ fileName: statementPath(id) }] : [],
  }
}

function timeFields(listing: Listing) {
  const now = today()
  const { id } = listing
  const auction = auctionOf(listing, now)
  // Without an auction the field is an empty object and not absent. A home for lease becomes free
  // between 6 days ago and 33 days ahead: id 50 leaves 10 after division by 40, which makes it 4
  // days from today.
  return {
    inspections: inspectionsOf(listing, now).map((visit) => ({
      startAt: wallClock(visit.day, visit.from),
      endAt: wallClock(visit.day, visit.to),
      calenderUrl: calendarPath('inspection', id, visit),
    })),
    auction: auction
      ? {
          date: wallClock(auction.day, auction.at),
          calenderUrl: auctionCalendarPath(id, auction),
        }
      : {},
    ...(listing.market === 'lease' ? { availableAt: wallClock(now + (id % 40) - 6, 0) } : {}),
  }
}

function moneyFields(listing: Listing) {
  const { home, market, price, isPriceHidden } = listing
  if (market === 'lease') return {}
  // A hidden price must not leak through the calculator, so the median of the suburb stands in for
  // it. If that is missing as well, the calculator value is left out.
  const guidePrice = isPriceHidden ? trendAround(listing).medianPrice : price
  // The price per square metre is held back with a hidden price, since multiplying it by the land
  // size would reveal the price. With 800,000 for 400 square metres it is 2,000.
  return {
    ...(guidePrice ? { calculatorDisplayValue: { propertyValue: guidePrice } } : {}),
    ...(market === 'sale' && home.landSize && !isPriceHidden
      ? { landPricePerSqm: Math.round(price / home.landSize) }
      : {}),
    ...(isForSale(listing) && home.type !== 'Land'
      ? {
          beforeYouBuyReport: {
            is_instigated: listing.id % 3 === 0,
            report_type: home.landSize ? 'building-pest' : 'strata',
          },
        }
      : {}),
  }
}

/** What the page knows about the person who reads it. */
function readerFields(listing: Listing, reader?: Subscriber) {
  // An anonymous reader, or one without finances, falls back to an empty object here, so both
  // values are undefined and their fields are left out.
  const { borrowingPower, preApproval } = reader?.finances ?? {}
  return {
    ...affordabilityFields(listing, reader && budgetOf(reader.finances)),
    ...(preApproval ? { preApprovalDetails: { hasPreApproval: preApproval.answer } } : {}),
    ...(borrowingPower ? { borrowingPowerCalculatorDetails: borrowingPower } : {}),
  }
}

function estimateFields({ market, home, place }: Listing, site: string) {
  const street = slugOf(streetAddressOf(home))
  // Only sold homes with an estimated range get the link to their property page.
  const isKnown = market === 'sold' && estimateOf(home).range !== undefined
  return isKnown ? { orbelUrl: `${site}/property${placePath(place)}${street}/` } : {}
}

/** Everything known about one advertised home. */
export function listingPage(listing: Listing, view: MapView, reader?: Subscriber) {
  const { home, place, isStreetHidden } = listing
  // Needed even if the street is hidden, as the schools are looked up around it.
  const position = positionOf(listing)
  // With a hidden street the address id, the map, the street name from the address and the link to
  // the estimate are all left out, since each would tell where the home is. Parts that bring keys
  // of the same name must keep their order: agencyFields has to come after listingRecord, or its
  // flags would be lost.
  return {
    ...listingRecord(listing),
    ...advertisementOf(listing),
    ...takenDownFields(listing),
    ...(isStreetHidden
      ? {}
      : {
          gnafId: gnafIdOf(home),
          streetName: addressOf(home).streetName,
          staticMapUrl: staticMapUrl(position, view),
          ...estimateFields(listing, view.site),
        }),
    featureList: featuresOf(listing),
    ...mediaFields(listing, view.site),
    ...timeFields(listing),
    ...agencyFields(listing),
    agents: agentCards(listing),
    ...moneyFields(listing),
    ...readerFields(listing, reader),
    ...energyFields(home),
    insights: insightsOf(listing),
    suburbMonthlyYearlyTrend: trendAround(listing),
    suburbTrends: { PocketInsights: pocketInsightsOf(place) },
    nearbySchoolsKor: schoolsNear(place, position),
    childcareData: childCareNear(place),
    zoningDetails: planningOf(home),
    similarListings: similarListings(listing),
  }
}
