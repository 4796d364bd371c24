import type {
  AuctionLocationRecord,
  AuctionSaleRecord,
  AuctionWeekRecord,
  HomeForSaleRecord,
  NeighbouringSuburbRecord,
  SuburbAuctionRecord,
} from '#/features/auctions/auction-records'
import { agencyOf } from '../country/agencies'
import { type Day, dateText, lastAuctionDay, today } from '../country/calendar'
import { addressOf } from '../country/homes'
import { kept } from '../country/kept'
import { listingsOf } from '../country/listings'
import { neighboursOf } from '../country/nearby'
import { type Place, places } from '../country/places'
import { shortPrice } from '../country/price-texts'
import { projectsOf } from '../country/projects'
import { type AuctionResult, auctionResultsOf } from '../country/sales'
import { listingLink, listingPin, listingRecord } from '../search/listing-record'
import { projectLink, projectPin } from '../search/project-record'
import { pricePicture } from './price-picture'

const MOST_NEIGHBOURS = 10
const MOST_FOR_SALE = 10

const victoria = places
  .filter(({ state }) => state === 'VIC')
  .sort((a, b) => (a.name < b.name ? -1 : 1))

function countsOf(results: AuctionResult[]): AuctionWeekRecord {
  const count = (wanted: AuctionResult['outcome']) =>
    results.filter(({ outcome }) => outcome === wanted).length
  const passedIn = count('Passed In')
  const sold = results.length - passedIn
  return {
    clearanceRate: results.length ? `${Number(((sold / results.length) * 100).toFixed(1))}%` : '',
    soldAtAuction: count('Sold at Auction'),
    soldBeforeAuction: count('Sold Prior to Auction'),
    passedIn,
  }
}

/** Looking at every suburb takes a second, and the results stay the same all day. */
export const weekOfVictoria = kept(1, (day: Day) =>
  countsOf(victoria.flatMap((place) => auctionResultsOf(place, day))),
)

/** "25-11-2023" */
const dayMonthYear = (day: Day) => dateText(day).split('-').reverse().join('-')

function saleRecord({ listing, day, outcome }: AuctionResult): AuctionSaleRecord {
  const { home, place, price, isPriceHidden } = listing
  const { streetName, ...numbers } = addressOf(home)
  const words = streetName.split(' ')
  const record = listingRecord(listing)
  return {
    ...numbers,
    street: words.slice(0, -1).join(' ').toUpperCase(),
    streetExt: words.at(-1)?.toUpperCase(),
    state: place.state,
    postcode: place.postcode,
    city: place.city,
    korRecordID2: String(listing.id),
    listingDetailUrl: listingLink(listing),
    propertyImageUrl: record.heroImageUrl,
    soldDateHR: `${dayMonthYear(day)} 12:00:00 PM`,
    soldPrice: outcome === 'Passed In' || isPriceHidden ? '' : pricePicture(shortPrice(price)),
    methodText: outcome,
    agent: agencyOf(listing)?.name,
    propertyType: home.type,
    bedrooms: home.bedrooms,
    bathrooms: home.bathrooms,
    carparks: home.carparks,
    id: listing.id,
    entityType: record.entityType,
    saleMethod: record.saleMethod,
    rank: record.rank,
    agencyId: record.agencyId,
    agentId: record.agentId,
    primaryPropertyType: record.primaryPropertyType,
    propertyTypes: record.propertyTypes,
    listingSource: record.listingSource,
    agencySource: record.agency?.agencySource,
  }
}

const neighbourRecord = (place: Place): NeighbouringSuburbRecord => ({
  suburbName: place.name.toUpperCase(),
  state: place.state,
  postcode: place.postcode,
  locationId: place.id,
})

const locationRecord = (place: Place): AuctionLocationRecord => ({
  ...neighbourRecord(place),
  locationType: 'suburb',
  lgaName: place.council,
  city: place.city,
  profile: { images: [{ fileName: `suburb-${place.slug}-1.jpg` }] },
  neighbouringSuburbsDetail: neighboursOf(place)
    .filter(({ state }) => state === 'VIC')
    .slice(0, MOST_NEIGHBOURS)
    .map(neighbourRecord),
})

function summaryOf(
  results: AuctionResult[],
  now: Day,
): SuburbAuctionRecord['auctionResultSummary'] {
  const day = new Date(lastAuctionDay(now) * 86_400_000).toLocaleDateString('en-AU', {
    timeZone: 'UTC',
    weekday: 'long',
    day: 'numeric',
    month: 'long',
  })
  return {
    isShowAuctionStats: results.length > 0,
    lastRefreshedDataAt: results.length
      ? `Results of ${day}`
      : `No auctions were reported for ${day}`,
    mostRecentWeek: countsOf(results),
  }
}

const streetOf = ({ listing }: AuctionResult) => addressOf(listing.home).streetName

function suburbResults(place: Place): SuburbAuctionRecord {
  const now = today()
  const results = auctionResultsOf(place, now).sort((a, b) => (streetOf(a) < streetOf(b) ? -1 : 1))
  return {
    Suburb: place.name.toUpperCase(),
    SuburbResults: results.map(saleRecord),
    locationRecords: locationRecord(place),
    auctionResultSummary: summaryOf(results, now),
  }
}

/** The suburbs of a letter that had auctions; an entry without a name tells that none had. */
export function resultsOfLetter(letter: string): SuburbAuctionRecord[] {
  const found = victoria
    .filter((place) => place.name.startsWith(letter) && auctionResultsOf(place).length > 0)
    .map(suburbResults)
  return found.length ? found : [{ Suburb: '', SuburbResults: [] }]
}

function homesForSale(place: Place): HomeForSaleRecord[] {
  const projects = projectsOf(place).map((project) => ({
    ...projectPin(project),
    listingDetailUrl: projectLink(project),
  }))
  const homes = listingsOf(place, 'sale')
    .filter(({ status }) => status === 'On Market')
    .map((listing) => ({ ...listingPin(listing), listingDetailUrl: listingLink(listing) }))
  return [...projects.slice(0, 2), ...homes].slice(0, MOST_FOR_SALE)
}

export const resultsOfSuburb = (place: Place): SuburbAuctionRecord => ({
  ...suburbResults(place),
  listings: homesForSale(place),
})
