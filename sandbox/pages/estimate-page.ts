import { agenciesServing } from '../country/agencies'
import { today } from '../country/calendar'
import { addressOf, gnafIdOf, type Home, homeSlugOf, positionOfHome } from '../country/homes'
import { type Listing, listingsOf, liveListingOf } from '../country/listings'
import { withCommas } from '../country/prices'
import { drawsFrom, wholeFrom } from '../country/random'
import { salesHistoryOf } from '../country/sales'
import { listingRecord } from '../search/listing-record'
import { picturesOfHome } from '../search/pictures'
import { estimateSummary } from '../subscriber/tracked-homes'
import { childCareNear } from '../surroundings/child-care'
import { marketTrendOf } from '../surroundings/market-trend'
import { pocketInsightsOf } from '../surroundings/neighbours'
import { planningOf } from '../surroundings/planning'
import { schoolsNear } from '../surroundings/schools'
import { roomsOf } from './advertisement'

const DAY_MS = 86_400_000

const dayText = (day: number) =>
  new Date(day * DAY_MS).toLocaleDateString('en-AU', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  })

const SOLD = 2
const LEASED = 4

/** Sales and leases of a home, the latest first. */
function historyOf(home: Home, now: number) {
  const next = drawsFrom(home.place.id * 130_003 + home.number)
  const serving = agenciesServing(home.place)
  const agencyName = () => serving[Math.floor(next() * serving.length)]?.name ?? ''
  const sales = salesHistoryOf(home, now).map(({ day, price }) => ({
    day,
    transactionStatus: SOLD,
    price: next() < 0.1 ? null : price,
    agencyName: agencyName(),
  }))
  const leases = Array.from({ length: home.type === 'Land' ? 0 : wholeFrom(next, 0, 2) }, () => ({
    day: now - wholeFrom(next, 400, 4000),
    transactionStatus: LEASED,
    price: Math.round((home.value / 1_000_000) * wholeFrom(next, 55, 75)) * 10,
    agencyName: agencyName(),
  }))
  return [...sales, ...leases]
    .sort((a, b) => b.day - a.day)
    .map(({ day, ...event }) => ({ ...event, date: dayText(day) }))
}

const isAlike = (home: Home) => (listing: Listing) =>
  listing.home.type === home.type &&
  Math.abs(listing.home.bedrooms - home.bedrooms) <= 1 &&
  listing.home.number !== home.number &&
  !listing.isStreetHidden

const MOST_COMPARED = 8

/** Homes like this one on a market of its suburb, the nearest in price first. */
export const homesLike = (home: Home, market: 'sale' | 'sold') =>
  listingsOf(home.place, market)
    .filter(isAlike(home))
    .sort((a, b) => Math.abs(a.home.value - home.value) - Math.abs(b.home.value - home.value))
    .slice(0, MOST_COMPARED)

export function comparedRecord(listing: Listing) {
  const record = listingRecord(listing)
  const { home, place, market, isPriceHidden, price } = listing
  const { streetNumber, unitNumber, streetName } = addressOf(home)
  const streetAddress = `${unitNumber ? `${unitNumber}/` : ''}${streetNumber} ${streetName}`
  return {
    seoSlug: homeSlugOf(home),
    address: `${streetAddress}, ${place.name}`,
    streetAddress,
    suburbName: place.name,
    state: place.state,
    postcode: place.postcode,
    // Homes that are still for sale show what their agent says.
    price: isPriceHidden || market === 'sale' ? 0 : price,
    priceText: record.priceText,
    bedrooms: home.bedrooms,
    bathrooms: home.bathrooms,
    carparks: home.carparks,
    landSize: home.landSize,
    sourcePropertyType: home.type,
    imageUrlSlug: record.imageUrlSlug,
    korOrClImg: { photo: record.heroImageUrl },
  }
}

function describe(home: Home) {
  const { place, type, landSize } = home
  const { streetNumber, streetName } = addressOf(home)
  const land = landSize ? ` on ${withCommas(landSize)} square metres` : ''
  const rooms = type === 'Land' ? '' : ` with ${roomsOf(home)}`
  return `${streetNumber} ${streetName} is a ${type === 'Land' ? 'block of land' : type.toLowerCase()}${rooms}${land} in ${place.name}, ${place.state} ${place.postcode}.`
}

/** Everything known about a home and its value, whether it is for sale or not. */
export function estimatePage(home: Home, now = today()) {
  const { place } = home
  const summary = estimateSummary(home)
  const { avmLow = 0, avmHigh = 0 } = summary.avmEstimate ?? {}
  const live = liveListingOf(home)
  const position = positionOfHome(home)
  const { streetName } = addressOf(home)
  const listing = live && listingRecord(live)
  return {
    ...summary,
    _id: gnafIdOf(home),
    streetName,
    ...(summary.images.photos ? { images: { photos: picturesOfHome(home) } } : {}),
    ...(summary.images.coreLogic ? { images: { otherPhotos: picturesOfHome(home) } } : {}),
    landArea: home.landSize,
    ...(home.landSize && avmLow
      ? { landPricePerSqm: Math.round((avmLow + avmHigh) / 2 / home.landSize) }
      : {}),
    ...(avmLow ? { calculatorDisplayValue: { propertyValue: (avmLow + avmHigh) / 2 } } : {}),
    updatedAt: `updated ${dayText(now - (now % 7))}`,
    isAlternatePage: false,
    ...(listing
      ? {
          onMarketListing: {
            id: listing.id,
            agencyId: listing.agencyId,
            saleMethod: listing.saleMethod,
            status: listing.status,
            rank: listing.rank,
          },
        }
      : {}),
    history: historyOf(home, now),
    avmProperties: homesLike(home, 'sale').map(comparedRecord),
    pyloGraph: describe(home),
    nearbySchools: schoolsNear(place, position),
    PocketInsights: pocketInsightsOf(place),
    zoningDetails: planningOf(home),
    childcareData: childCareNear(place),
    suburbMonthlyYearlyTrend: marketTrendOf(place, {
      saleMethod: 'Sale',
      propertyType: home.landSize ? 'House' : 'Apartment & Unit',
      bedroom: 0,
    }),
  }
}
