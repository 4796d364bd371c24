import { agenciesOf, agencyLink, agentLink, agentsOf } from '../country/agencies'
import { areas } from '../country/areas'
import { type Estimate, estimateOf, estimatesOf } from '../country/estimates'
import { type Home, streetAddressOf } from '../country/homes'
import { type Listing, listingById, listingsOf, type Market } from '../country/listings'
import { type Place, places, slugOf } from '../country/places'
import { projectsOf, shownHomesOf } from '../country/projects'
import { auctionResultsOf } from '../country/sales'
import { schoolsOf } from '../country/schools'
import { streetNamesOf } from '../country/streets'
import { auctionOf, inspectionsOf } from '../country/visits'
import { taggedSamples } from '../search/affordability'
import { find } from '../search/find'
import { listingLink, listingRecord, placePath } from '../search/listing-record'
import { busiestPlaces } from '../search/matching'
import { projectHomeRecord, projectLink } from '../search/project-record'
import { readSearch } from '../search/request'
import { scopeOf } from '../search/scope'
import { energyFields } from './home-energy'

const someWhere = <Thing>(of: (place: Place) => Thing[], fits: (thing: Thing) => boolean) => {
  for (const place of busiestPlaces) {
    const found = of(place).find(fits)
    if (found) return found
  }
  return undefined
}

const isPlain = (listing: Listing) =>
  listing.home.bedrooms > 1 &&
  !listing.isStreetHidden &&
  listingRecord(listing).heroImageUrl !== undefined

/** The link of an ordinary home on a market that fits. */
function homeOn(market: Market, fits: (listing: Listing) => boolean) {
  const found = someWhere(
    (place) => listingsOf(place, market),
    (listing) => fits(listing) && isPlain(listing),
  )
  return found && listingLink(found)
}

const isOpen = ({ status }: Listing) => status === 'On Market'
const hasEstimate = ({ home }: Listing) => estimateOf(home).range !== undefined

/** Behind the last advertised home of a suburb come those that were taken down. */
function takenDown(market: 'sale' | 'lease') {
  const [place] = busiestPlaces
  const last = Math.max(...(place ? listingsOf(place, market) : []).map(({ id }) => id))
  const found = [1, 2, 3, 4].map((step) => listingById(last + step)).find((listing) => listing)
  return found && listingLink(found)
}

function listingExamples() {
  const hidden = someWhere(
    (place) => listingsOf(place, 'sale'),
    (listing) => listing.isStreetHidden && isOpen(listing),
  )
  const tags = [...taggedSamples()].map(([id, tag]) => {
    const listing = listingById(id)
    return [`tagged "${tag}"`, listing && listingLink(listing)]
  })
  return {
    sale: homeOn('sale', (one) => isOpen(one) && !one.byAuction && inspectionsOf(one).length > 1),
    auction: homeOn('sale', (one) => auctionOf(one) !== undefined),
    lease: homeOn('lease', isOpen),
    'sold, with estimate': homeOn('sold', hasEstimate),
    'sold, without estimate': homeOn('sold', (one) => !hasEstimate(one)),
    'hidden street': hidden && listingLink(hidden),
    'hidden price': homeOn('sale', (one) => one.isPriceHidden && isOpen(one)),
    'under contract': homeOn('sale', ({ status }) => status === 'Under Contract'),
    'coming soon': homeOn('sale', ({ status }) => status === 'Coming Soon'),
    withdrawn: takenDown('sale'),
    leased: takenDown('lease'),
    land: listingLinkOf('sale', (one) => one.home.type === 'Land' && !one.isStreetHidden),
    'new home': homeOn('sale', ({ isNewConstruction }) => isNewConstruction),
    'energy score': homeOn('sale', ({ home }) => energyFields(home).showHomeEnergyScore),
    'Basic rank': homeOn('sale', (one) => one.rank === 'Basic' && isOpen(one)),
    'no inspections': homeOn('sale', (one) => isOpen(one) && !inspectionsOf(one).length),
    'no pictures': listingLinkOf('sale', (one) => !listingRecord(one).heroImageUrl),
    ...Object.fromEntries(tags),
    'dead link': '/property/vic/richmond-3121/1-nowhere-street-1/',
  }
}

function listingLinkOf(market: Market, fits: (listing: Listing) => boolean) {
  const found = someWhere((place) => listingsOf(place, market), fits)
  return found && listingLink(found)
}

function projectExamples() {
  const large = someWhere(projectsOf, ({ title, homes }) => title !== undefined && homes.length > 3)
  const three = someWhere(projectsOf, (project) => shownHomesOf(project).length === 3)
  const unnamed = someWhere(projectsOf, ({ title }) => title === undefined)
  const [home] = large ? shownHomesOf(large) : []
  return {
    'with many homes': large && projectLink(large),
    'a home of it': large && home && projectHomeRecord(large, home).listingDetailLink,
    'with three homes': three && projectLink(three),
    'without a name': unnamed && projectLink(unnamed),
  }
}

const inPlace = ({ state, slug, postcode }: Place) =>
  `/for-sale/${state.toLowerCase()}/in-${slug}-${postcode}/`

function countIn({ state, slug, postcode }: Place) {
  const search = readSearch({
    saleMethod: 'Sale',
    locations: [{ state, suburbNameSlug: slug, postcode }],
  })
  return find(search, scopeOf(search))
}

const councilOf = (place: Place) =>
  areas.find(({ type, places: own }) => type === 'lga' && own.includes(place))

function searchExamples() {
  const [busy] = busiestPlaces
  const withOwn = (count: number) =>
    places.find((place) => listingsOf(place, 'sale').length === count)
  const [three, few] = [withOwn(3), withOwn(7)]
  const none = places.find(
    (place) => !listingsOf(place, 'sale').length && countIn(place).total === 0,
  )
  const council = busy && councilOf(busy)
  if (!busy || !council) return {}
  const school = schoolsOf(busy).find(({ zone }) => zone)
  const state = busy.state.toLowerCase()
  const suburb = `${busy.slug}-${state}-${busy.postcode}`
  return {
    'suburb with hundreds of homes': inPlace(busy),
    'suburb with three homes': three && inPlace(three),
    'suburb with seven homes': few && inPlace(few),
    'suburb with none': none && inPlace(none),
    school: school && `/school-catchment/${school.slug.replaceAll('-', '+')}-${suburb}/`,
    street: `${inPlace(busy)}?street=${slugOf(streetNamesOf(busy)[0] ?? '')}`,
    council: `/for-sale/${state}/in-${council.slug}/`,
    city: `/for-sale/${state}/in-${busy.citySlug}/`,
    'open homes': `/for-sale/open-for-inspection/${state}/in-${busy.slug}-${busy.postcode}/`,
    auctions: `/for-sale/upcoming-auctions/${state}/in-${busy.slug}-${busy.postcode}/`,
  }
}

const estimateLink = (home: Home) =>
  `/property${placePath(home.place)}${slugOf(streetAddressOf(home))}/`

const confidences = ['LOW', 'LOW_MEDIUM', 'MEDIUM', 'MEDIUM_HIGH', 'HIGH'] as const

const isComplete = ({ range, hasPosition }: Estimate) => range !== undefined && hasPosition

function estimateExamples() {
  const homeWith = (fits: (estimate: Estimate) => boolean) => {
    const found = someWhere(estimatesOf, fits)
    return found && estimateLink(found.home)
  }
  const completeWith = (fits: (estimate: Estimate) => boolean) =>
    homeWith((estimate) => isComplete(estimate) && fits(estimate))
  const offered = someWhere(
    (place) => listingsOf(place, 'sale'),
    (listing) => isOpen(listing) && isPlain(listing) && isComplete(estimateOf(listing.home)),
  )
  const byConfidence = confidences.map((confidence) => [
    `${confidence.toLowerCase().replace('_', ' to ')} confidence`,
    completeWith(({ band }) => band === confidence),
  ])
  return {
    'with its own pictures': completeWith(({ picture }) => picture === 'own'),
    'with a picture from above': completeWith(({ picture }) => !picture),
    ...Object.fromEntries(byConfidence),
    'on the market': offered && estimateLink(offered.home),
    'without a position': homeWith(({ range, hasPosition }) => !!range && !hasPosition),
    'without an estimate': homeWith(({ range, home }) => !range && home.number % 2 === 0),
    'barely known': homeWith(({ range, home }) => !range && home.number % 2 === 1),
  }
}

function agentExamples() {
  const agency = someWhere(agenciesOf, (one) => agentsOf(one).length > 2)
  const [agent] = agency ? agentsOf(agency) : []
  return { agent: agent && agentLink(agent), agency: agency && agencyLink(agency) }
}

function placeExamples() {
  const [busy] = busiestPlaces
  const council = busy && councilOf(busy)
  if (!busy || !council) return {}
  return { suburb: placePath(busy), council: `/${busy.state.toLowerCase()}/${council.slug}/` }
}

function auctionExamples() {
  const place = busiestPlaces.find((one) => one.state === 'VIC' && auctionResultsOf(one).length > 0)
  return {
    'results of Victoria': '/sales-and-auction-results/victoria/',
    'results of a suburb':
      place && `/sales-and-auction-results/in-vic-${place.slug}-${place.postcode}/`,
  }
}

/** A page link for each kind of thing the app can show, for opening it by hand. */
export const examples = () => ({
  listings: listingExamples(),
  projects: projectExamples(),
  searches: searchExamples(),
  estimates: estimateExamples(),
  agents: agentExamples(),
  places: placeExamples(),
  auctions: auctionExamples(),
})
