import type { ListingSrResponse } from '#/core/records/search'
import { agenciesOf, agencyLink, agencyOf } from '../country/agencies'
import type { Place } from '../country/places'
import { withCommas } from '../country/prices'
import type { Project, ProjectHome } from '../country/projects'
import { affordabilityFields, type Budget } from './affordability'
import { findEstimates } from './estimates'
import { matchingHomesOf } from './filter'
import { type Found, find } from './find'
import { type Item, isProject } from './item'
import { listingPin, listingRecord, placePath } from './listing-record'
import { schoolRecord, searchedRecord, streetRecord } from './location-record'
import { projectHomeRecord, projectPin, projectRecord } from './project-record'
import type { Search } from './request'
import { type Scope, scopeOf } from './scope'

/** The homes inside a development come without the links of their pages. */
const homeRecords = (project: Project, homes: ProjectHome[]) =>
  homes.map((home) => {
    const { listingDetailLink: _, ...record } = projectHomeRecord(project, home)
    return record
  })

export const itemRecord = (item: Item, budget?: Budget) =>
  isProject(item)
    ? { ...projectRecord(item), properties: homeRecords(item, item.homes) }
    : { ...listingRecord(item), ...affordabilityFields(item, budget) }

/** A search shows only those homes of a development that it looks for. */
const foundHomes = (item: Item, search: Search) =>
  isProject(item) && { properties: homeRecords(item, matchingHomesOf(search, item)) }

const itemPin = (item: Item) => (isProject(item) ? projectPin(item) : listingPin(item))

const BUSY_SUBURB = 2000

/** The agency that presents itself above others in a suburb; small places have none. */
const expertOf = (place: Place) => (place.people > BUSY_SUBURB ? agenciesOf(place)[0] : undefined)

function localExpert(place: Place, { items }: Found): ListingSrResponse['localExpert'] {
  const agency = expertOf(place)
  if (!agency) return undefined
  const listings = items.flatMap((item) => (isProject(item) ? [] : [item]))
  const own = listings.filter((listing) => agencyOf(listing)?.id === agency.id).slice(0, 6)
  return own.length
    ? {
        listings: own.map(listingRecord),
        agencySource: agency.source,
        agencyProfileLink: agencyLink(agency),
        agencyLogo: agency.logoFileName,
        agencyBrandColour: agency.brandColour,
      }
    : undefined
}

function agentBanner(place: Place): ListingSrResponse['agentBanner'] {
  const agency = place.id % 3 === 1 ? undefined : expertOf(place)
  return (
    agency && {
      fileName: `banner-${agency.id}.png`,
      webLink: `https://${agency.slug}.example/`,
      agencyId: agency.id,
      agencySource: agency.source,
    }
  )
}

/** What the results tell about the first suburb that was searched. */
const suburbExtras = (place: Place, found: Found) => ({
  localExpert: localExpert(place, found),
  agentBanner: agentBanner(place),
  suburbProfile: {
    link: placePath(place),
    profileImage: `suburb-${place.slug}-${place.postcode}.jpg`,
  },
  ...(place.people > BUSY_SUBURB
    ? {
        auctionResult: `/sales-and-auction-results/in-${place.state.toLowerCase()}-${place.slug}-${place.postcode}/`,
      }
    : {}),
})

/** Schools that have a zone come with the suburb that they are in. */
export function describeScope({ named, streets, schools }: Scope, found: Found) {
  const [first] = named
  const zoned = schools.filter(({ zone }) => zone).map(({ place }) => place)
  return {
    locationESRecords: [...named, ...zoned].map(searchedRecord),
    streetESRecords: streets.map(streetRecord),
    schoolInfo: schools.map(schoolRecord),
    ...(first && 'postcode' in first ? suburbExtras(first, found) : {}),
  }
}

const OFFERS = { sale: 'for sale', lease: 'for rent', sold: 'sold' }

function describe({ markets }: Search, { named, streets, schools }: Scope) {
  const name = schools[0]?.name ?? streets[0]?.name ?? named[0]?.name ?? 'this area'
  return `Homes ${markets.map((market) => OFFERS[market]).join(' and ')} in ${name}`
}

export function answerSearch(search: Search, budget?: Budget): ListingSrResponse {
  const scope = scopeOf(search)
  const found = find(search, scope)
  const first = (search.page - 1) * search.size
  return {
    listings: found.items
      .slice(first, first + search.size)
      .map((item) => ({ ...itemRecord(item, budget), ...foundHomes(item, search) })),
    pins: found.items.map((item) => ({ ...itemPin(item), ...foundHomes(item, search) })),
    pinsTotal: found.total,
    filterTotal: found.total,
    size: search.size,
    orbelProperties: search.withEstimates ? findEstimates(search, scope) : { total: 0, data: [] },
    seoDescription: describe(search, scope),
    surroundingLocListingStartIndex: found.firstAround,
    ...describeScope(scope, found),
  }
}

export function countText(search: Search) {
  const { total } = find(search, scopeOf(search))
  return `Show ${withCommas(total)} ${total === 1 ? 'property' : 'properties'}`
}
