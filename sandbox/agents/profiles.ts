import type {
  AgencyRecord,
  AgentRecord,
  RentPerformanceRecord,
  SalesPerformanceRecord,
  TopPerformingSuburb,
} from '#/core/agents/records'
import { type Agency, type Agent, agentsOf } from '../country/agencies'
import type { Listing } from '../country/listings'
import { neighboursOf } from '../country/nearby'
import { randomFrom } from '../country/random'
import { type MapView, staticMapUrl } from '../pages/static-map'
import { agencySite, partnerPage } from '../partners/address'
import { firstListings } from './profile-listings'
import { aboutAgency, aboutAgent } from './profile-texts'
import { agencyFields, agencyRecord, agentRecord } from './records'
import {
  homesInPlace,
  homesOfAgency,
  homesOfAgent,
  isSold,
  medianDaysOf,
  medianPriceOf,
  typeNameOf,
} from './track-records'

/** A home for rent is let about two months after it was advertised. */
const LEASES_A_YEAR = 6

const leasedOf = (homes: Listing[]) =>
  homes.filter(({ market }) => market === 'lease').length * LEASES_A_YEAR

function salesOf(homes: Listing[]) {
  const sold = homes.filter(isSold)
  return {
    numberOfSoldProperties: sold.length,
    medianSalePrice: medianPriceOf(sold),
    medianDaysOnMarket: medianDaysOf(sold),
    totalSalesValue: sold.reduce((sum, { price }) => sum + price, 0),
  }
}

function performance(homes: Listing[]) {
  const ofType = (name: string) => homes.filter(({ home }) => typeNameOf(home.type) === name)
  const kinds = { all: homes, house: ofType('House'), apartmentAndUnit: ofType('Apartment & Unit') }
  const salesPerformanceStats: SalesPerformanceRecord = {
    all: salesOf(kinds.all),
    house: salesOf(kinds.house),
    apartmentAndUnit: salesOf(kinds.apartmentAndUnit),
  }
  const rentPerformanceStats: RentPerformanceRecord = {
    all: { numberOfLeasedProperties: leasedOf(kinds.all) },
    house: { numberOfLeasedProperties: leasedOf(kinds.house) },
    apartmentAndUnit: { numberOfLeasedProperties: leasedOf(kinds.apartmentAndUnit) },
  }
  return { salesPerformanceStats, rentPerformanceStats }
}

const CLIP = 'https://www.youtube.com/watch?v=aqz-KE-bpKQ'

const topSuburbs = (agency: Agency): TopPerformingSuburb[] =>
  [agency.place, ...neighboursOf(agency.place)]
    .map((place) => {
      const homes = homesInPlace(agency, place)
      return {
        suburbName: place.name,
        state: place.state,
        postcode: place.postcode,
        totalSoldAndLeased: homes.filter(isSold).length + leasedOf(homes),
      }
    })
    .filter(({ totalSoldAndLeased }) => totalSoldAndLeased > 0)
    .sort((a, b) => b.totalSoldAndLeased - a.totalSoldAndLeased)

function webPages({ id, slug, place }: Agency, site: string) {
  const random = randomFrom(`web ${id}`)
  const page = (name: string, share: number) =>
    random.chance(share) ? partnerPage(site, `${name}?agency=${slug}`) : ''
  return {
    website: random.chance(0.9) ? agencySite(site, slug.slice(0, -place.slug.length - 1)) : '',
    facebook: page('facebook', 0.8),
    twitter: page('twitter', 0.3),
    instagram: page('instagram', 0.7),
    linkedin: page('linkedin', 0.5),
  }
}

export function agencyProfile(agency: Agency, view: MapView): AgencyRecord {
  const homes = homesOfAgency(agency)
  const team = agentsOf(agency)
  return {
    ...agencyRecord(agency),
    phone: agency.phone,
    description: aboutAgency(agency),
    ...webPages(agency, view.site),
    videoUrl: agency.id % 3 === 0 ? CLIP : '',
    staticMapImage: staticMapUrl(agency.place, view),
    agents: { data: team.map(agentRecord), total: team.length },
    topPerformingSuburbs: topSuburbs(agency),
    ...performance(homes),
    listings: firstListings(homes),
  }
}

export function agentProfile(agent: Agent, view: MapView): AgentRecord {
  const { agency, id } = agent
  const homes = homesOfAgent(agent)
  return {
    ...agentRecord(agent),
    phone: agency.phone,
    isMobileHidden: id % 5 === 0,
    agencyDetail: agencyFields(agency),
    description: aboutAgent(agent),
    videoUrl: id % 4 === 0 ? CLIP : '',
    staticMapImage: staticMapUrl(agency.place, view),
    ...performance(homes),
    listings: firstListings(homes),
  }
}
