import {
  type Agency,
  type Agent,
  agenciesServing,
  agencyLink,
  agentLink,
  agentsOf,
} from '../country/agencies'
import { type Home, streetAddressOf } from '../country/homes'
import type { Listing } from '../country/listings'
import { drawsFrom, wholeFrom } from '../country/random'
import { homePage } from '../search/home-page'
import { inHtml, listingRecord } from '../search/listing-record'
import type { TrackedHome } from '../subscriber/tracked-homes'
import { marketTrendOf } from '../surroundings/market-trend'
import { estimatePage, homesLike } from './estimate-page'

/** An agency pays to stand beside the homes of some streets. */
export const sponsorOf = ({ place, number }: Home): Agency | undefined =>
  number % 2 ? agenciesServing(place)[0] : undefined

export const sponsorRecord = (agency: Agency, site: string) => ({
  agencyId: agency.id,
  agencyName: inHtml(agency.name),
  agencyBackgroundColor: agency.brandColour,
  agencyFontColor: agency.contrastColour,
  logoResultsUrl: `${site}/halvostatic/images/listing/376-min/${agency.logoFileName}`,
  absoluteUrl: agencyLink(agency),
  agencySource: agency.source,
})

function agentRecord(agent: Agent, index: number) {
  const next = drawsFrom(agent.id * 3)
  const soldListingCount = wholeFrom(next, 2, 24)
  return {
    id: agent.id,
    agentFullName: inHtml(`${agent.firstName} ${agent.lastName}`),
    firstName: agent.firstName,
    lastName: inHtml(agent.lastName),
    position: index === 0 ? 'Director' : 'Sales agent',
    agentPhotoFileName: agent.photoFileName,
    phone: agent.mobile,
    agentUrl: agentLink(agent),
    isPrimaryContact: index === 0,
    stats: { soldListingCount, totalSoldListingCount: soldListingCount + wholeFrom(next, 5, 90) },
  }
}

function agencyRecord(agency: Agency) {
  const { place } = agency
  const next = drawsFrom(agency.id * 5)
  return {
    id: agency.id,
    name: inHtml(agency.name),
    address: `${agency.address}, ${place.name} ${place.state} ${place.postcode}`,
    url: agencyLink(agency),
    logoFileName: agency.logoFileName,
    brandColour: agency.brandColour,
    brandContrastColour: agency.contrastColour,
    postcode: place.postcode,
    city: place.city,
    state: place.state,
    lgaName: place.council,
    suburbName: place.name,
    agencySource: agency.source,
    numberOfSoldListings: wholeFrom(next, 12, 140),
    numberOfBuyListings: wholeFrom(next, 3, 40),
  }
}

function soldRecord(sold: Listing) {
  const { home, place, price, isPriceHidden, id } = sold
  const { heroImageUrl, listingDetailLink, bedrooms, bathrooms, carparks } = listingRecord(sold)
  const address = `${streetAddressOf(home)}, ${place.name}, ${place.state} ${place.postcode}`
  const next = drawsFrom(id * 7)
  return {
    url: listingDetailLink,
    // In this list pictures lie by the number of the listing.
    heroImageUrl: heroImageUrl?.replace(/^(\d+)\/pics\//, 'listing/$1/'),
    fullAddress: address,
    bedrooms,
    bathrooms,
    carParks: carparks,
    isPriceHidden: next() < 0.1,
    priceFrom: Math.round((price * 0.95) / 10_000) * 10_000,
    priceTo: Math.round((price * 1.04) / 10_000) * 10_000,
    soldPrice: id % 5 ? price : String(price),
    isSoldPriceHidden: isPriceHidden,
    daysOnMarket: wholeFrom(next, 0, 70),
  }
}

/** The page of a home whose value a person follows. */
export function trackedHomePage(tracked: TrackedHome, site: string) {
  const { trackId, home, relationship, loanBalance } = tracked
  const propertyDetail = estimatePage(home)
  const sponsor = sponsorOf(home)
  const agencies = sponsor ? [sponsor] : agenciesServing(home.place).slice(0, 6)
  const estimate = propertyDetail.calculatorDisplayValue?.propertyValue ?? 0
  return {
    propertyDetail: { ...propertyDetail, trackId, propertyRelationship: relationship },
    trackedPropertyInfo: {
      trackId,
      gnafId: propertyDetail.gnafId,
      propertyRelationship: relationship,
      propertyValue: tracked.propertyValue || estimate,
      loanBalance,
      isTolvPropertyValue: !tracked.propertyValue && estimate > 0,
    },
    ...(sponsor ? { sponsoredAgency: sponsorRecord(sponsor, site) } : {}),
    suburbTrendsMetrics: marketTrendOf(home.place, {
      saleMethod: 'Sale',
      propertyType: home.landSize ? 'House' : 'Apartment & Unit',
      bedroom: 0,
    }),
    agents: sponsor ? agentsOf(sponsor).slice(0, 5).map(agentRecord) : [],
    agencies: agencies.map(agencyRecord),
    articleDetails: homePage(site).articles.news,
    comparableSoldListings: homesLike(home, 'sold').map(soldRecord),
  }
}
