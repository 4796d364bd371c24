import type {
  AgencyRecord,
  AgencySearchResultPage,
  AgentRecord,
  AgentSearchResultPage,
} from '#/core/agents/records'
import { type Agency, type Agent, agenciesServing, agentsOfListing } from '../country/agencies'
import { joined } from '../country/joined'
import type { Listing } from '../country/listings'
import type { Place } from '../country/places'
import { randomFrom, shuffled } from '../country/random'
import { placeFields } from '../search/listing-record'
import { agencyFields, agencyRecord, agentRecord } from './records'
import {
  homesInPlace,
  homesOfAgency,
  isSold,
  medianDaysOf,
  medianPriceOf,
  typeNameOf,
} from './track-records'

export type ResultQuestion = {
  place: Place
  /** Any type when empty. */
  propertyTypes: string[]
  sort: string
  page: number
  size: number
}

function pageOf<Item>(found: Item[], { page, size }: ResultQuestion) {
  const all = joined(found)
  return { data: all.slice((page - 1) * size, page * size), total: all.length }
}

const suburbDetails = (place: Place) => ({ id: place.id, ...placeFields(place) })

const hasType =
  ({ propertyTypes }: ResultQuestion) =>
  ({ home }: Listing) =>
    !propertyTypes.length || propertyTypes.includes(typeNameOf(home.type))

type Work = { agent: Agent; led: Listing[]; homes: Listing[] }

/** Who has homes among the given ones; the first agent of a home leads its sale. */
function workOf(homes: Listing[]): Work[] {
  const byAgent = new Map<number, Work>()
  for (const listing of homes) {
    agentsOfListing(listing).forEach((agent, index) => {
      const work = byAgent.get(agent.id) ?? { agent, led: [], homes: [] }
      byAgent.set(agent.id, work)
      work.homes.push(listing)
      if (index === 0 && isSold(listing)) work.led.push(listing)
    })
  }
  return [...byAgent.values()]
}

function salesByAgent(agency: Agency) {
  const count = new Map<number, number>()
  for (const listing of homesOfAgency(agency).filter(isSold)) {
    for (const { id } of agentsOfListing(listing)) count.set(id, (count.get(id) ?? 0) + 1)
  }
  return count
}

type AgentStats = NonNullable<AgentRecord['stats']>

const agentOrders: Record<string, (stats: AgentStats) => number> = {
  sold: ({ soldListingCount = 0 }) => -soldListingCount,
  'median-sold-price': ({ medianSoldPrice = 0 }) => -medianSoldPrice,
  'median-days-on-market': ({ medianDaysOnMarket = Number.MAX_VALUE }) => medianDaysOnMarket,
  'total-sales': ({ totalSoldListingCount = 0 }) => -totalSoldListingCount,
}

const recommended = ({ soldListingCount = 0, totalSoldListingCount = 0 }: AgentStats) =>
  -(soldListingCount * 4 + totalSoldListingCount)

const statsOf = ({ led }: Work, total: number): AgentStats => ({
  soldListingCount: led.length,
  totalSoldListingCount: total,
  medianSoldPrice: medianPriceOf(led),
  medianDaysOnMarket: medianDaysOf(led),
})

/** The agents who have or sold homes in a place. */
export function agentResults(question: ResultQuestion): AgentSearchResultPage {
  const { place, sort } = question
  const rank = agentOrders[sort] ?? recommended
  const found = agenciesServing(place).flatMap((agency) => {
    const total = salesByAgent(agency)
    return workOf(homesInPlace(agency, place).filter(hasType(question))).map((work) => ({
      agent: work.agent,
      stats: statsOf(work, total.get(work.agent.id) ?? 0),
    }))
  })
  found.sort((a, b) => rank(a.stats) - rank(b.stats) || a.agent.id - b.agent.id)
  const { data, total } = pageOf(found, question)
  return {
    agents: {
      data: data.map(({ agent, stats }) => ({
        ...agentRecord(agent),
        agency: agencyFields(agent.agency),
        stats,
      })),
      total,
    },
    suburbDetails: suburbDetails(place),
  }
}

const withStats = (agency: Agency, homes: Listing[]): AgencyRecord => {
  const count = (market: Listing['market']) =>
    homes.filter((listing) => listing.market === market).length
  return {
    ...agencyRecord(agency),
    stats: { soldCount: count('sold'), saleCount: count('sale'), rentCount: count('lease') },
  }
}

/** Up to four agencies pay to stand above the others; in quiet places none does. */
function premiumAgencies(place: Place): AgencyRecord[] {
  const serving = agenciesServing(place)
  const paying = shuffled(serving, randomFrom(`premium ${place.id}`)).slice(0, serving.length / 3)
  return paying.slice(0, 4).map((agency) => withStats(agency, homesInPlace(agency, place)))
}

export function agencyResults(question: ResultQuestion): AgencySearchResultPage {
  const { place, sort } = question
  const rank = ({ stats: { soldCount = 0, saleCount = 0, rentCount = 0 } = {} }: AgencyRecord) =>
    sort === 'sold' ? -soldCount : -(soldCount + saleCount * 2 + rentCount)
  const found = agenciesServing(place)
    .map((agency) => ({
      agency,
      homes: homesInPlace(agency, place).filter(hasType(question)),
    }))
    .filter(({ homes }) => homes.length > 0)
    .map(({ agency, homes }) => withStats(agency, homes))
    .sort((a, b) => rank(a) - rank(b) || a.id - b.id)
  return {
    agencies: pageOf(found, question),
    premiumAgencies: premiumAgencies(place),
    suburbDetails: suburbDetails(place),
  }
}
