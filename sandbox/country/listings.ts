import type { ListingRank, ListingStatus } from '#/core/records/listing'
import { lastAuctionDay, today } from './calendar'
import { type Home, type HomeType, homeAt } from './homes'
import { housingOf } from './housing'
import { fixed, kept } from './kept'
import { permutationOf } from './permutation'
import { type Place, placeById } from './places'
import { roundedPrice, weeklyRentOf } from './prices'
import { drawsFrom } from './random'

export type Market = 'sale' | 'lease' | 'sold'

/** A home that is or was advertised. Everything with a date counts in days before today. */
export type Listing = {
  id: number
  market: Market
  place: Place
  home: Home
  status: ListingStatus
  byAuction: boolean
  rank: ListingRank
  /** Its turn in the recommended order. */
  weightage: number
  /** Dollars; for a rental, dollars a week. */
  price: number
  isPriceHidden: boolean
  isStreetHidden: boolean
  isNewConstruction: boolean
  isHomeAndLand: boolean
  listedDaysAgo: number
  updatedDaysAgo: number
  soldDaysAgo: number
  /** Minutes of the day at which these things happened. */
  minutes: number
  /** Which of the agencies around has it, from 0 to 1. */
  agencyShare: number
}

/** How many homes are on each market; sold ones for each of the last five years. */
export type Stock = { sale: number; lease: number; soldYearly: number }

export const YEARS_OF_SALES = 5

/** Every place has ten thousand listing numbers, shared out among its markets. */
const IDS_OF_PLACE = 10_000
const FIRST_NUMBER = { sale: 1000, lease: 3000, sold: 5000 }
const SOLD_IN_YEAR = 1000

/** Beyond the last advertised home come a few that were taken down. */
const TAKEN_DOWN = 3

export const stockOf = fixed((place: Place): Stock => {
  const { homes } = housingOf(place)
  const next = drawsFrom(`stock ${place.id}`)
  const some = (rate: number) =>
    Math.min(900, Math.floor(homes * rate * (0.7 + next() * 0.6) + next() * 0.9))
  const isBusy = place.setting === 'inner city'
  const stock = {
    sale: some(isBusy ? 0.028 : 0.019),
    lease: some(isBusy ? 0.026 : 0.013),
    soldYearly: some(0.042),
  }
  const isTiny = stock.sale + stock.lease + stock.soldYearly * YEARS_OF_SALES > homes
  return isTiny ? { sale: Math.min(1, stock.sale), lease: 0, soldYearly: 0 } : stock
})

const marketOrderOf = fixed((place: Place) => permutationOf(housingOf(place).homes, place.id * 7))

function firstInOrder(stock: Stock, market: Market, year: number) {
  if (market === 'sale') return 0
  if (market === 'lease') return stock.sale
  return stock.sale + stock.lease + year * stock.soldYearly
}

function statusOf(market: Market, roll: number): ListingStatus {
  if (market === 'sold') return 'Sold'
  if (market === 'lease') return 'On Market'
  return roll < 0.035 ? 'Coming Soon' : roll < 0.12 ? 'Under Contract' : 'On Market'
}

const RANKS: { rank: ListingRank; upTo: number }[] = [
  { rank: 'Premium', upTo: 0.12 },
  { rank: 'Feature', upTo: 0.32 },
  { rank: 'Standard', upTo: 0.8 },
  { rank: 'Basic', upTo: 1 },
]

const AUCTION_STATES: Record<string, number> = {
  VIC: 0.5,
  NSW: 0.42,
  ACT: 0.45,
  QLD: 0.18,
  SA: 0.2,
}
const AUCTION_SETTING = { 'inner city': 1.1, suburb: 1, town: 0.3, country: 0.08 }

const auctionChance = ({ state, setting }: Place) =>
  (AUCTION_STATES[state] ?? 0.06) * AUCTION_SETTING[setting]

const HIDDEN_PRICE = { sale: 0.12, lease: 0.02, sold: 0.14 }

const isNewHome = (type: HomeType, place: Place, roll: number) =>
  type !== 'Land' && type !== 'Rural' && roll < (place.setting === 'suburb' ? 0.09 : 0.04)

/** `year` counts back from the past twelve months and matters only for sold homes. */
export function listingAt(place: Place, market: Market, index: number, year = 0): Listing {
  const stock = stockOf(place)
  const number = FIRST_NUMBER[market] + year * SOLD_IN_YEAR + index
  const order = firstInOrder(stock, market, year) + index
  const home = homeAt(place, marketOrderOf(place).at(order % housingOf(place).homes))
  const id = place.id * IDS_OF_PLACE + number
  const next = drawsFrom(id)

  const status = statusOf(market, next())
  const tier = next()
  const rankIndex = RANKS.findIndex(({ upTo }) => tier < upTo)
  const age = -Math.log(1 - next())
  const listedDaysAgo =
    market === 'lease'
      ? Math.min(60, Math.floor(age * 11))
      : Math.min(240, Math.floor(age * 27) + (status === 'Under Contract' ? 12 : 0))
  const drawnDaysAgo = market === 'sold' ? Math.floor(next() * 364) + 1 + year * 365 : 0
  const asked =
    market === 'lease' ? weeklyRentOf(home.value) : home.value * 0.955 ** (drawnDaysAgo / 365)
  const newRoll = next()
  const isNewConstruction = isNewHome(home.type, place, newRoll)
  const byAuction = market !== 'lease' && status !== 'Coming Soon' && next() < auctionChance(place)
  // A month of auctions stands for the last Saturday: a single week would leave most suburbs empty.
  const isLastAuction = byAuction && drawnDaysAgo > 0 && drawnDaysAgo <= 28
  const soldDaysAgo = isLastAuction ? today() - lastAuctionDay() : drawnDaysAgo
  return {
    id,
    market,
    place,
    home,
    status,
    byAuction,
    rank: RANKS[rankIndex]?.rank ?? 'Basic',
    weightage: rankIndex * 100_000 + Math.floor(next() * 100_000),
    price: roundedPrice(asked * (0.94 + next() * 0.12)),
    isPriceHidden: next() < HIDDEN_PRICE[market],
    isStreetHidden: next() < 0.03,
    isNewConstruction,
    isHomeAndLand: isNewConstruction && home.type === 'House' && newRoll < 0.05,
    listedDaysAgo: listedDaysAgo + (soldDaysAgo && soldDaysAgo + 20),
    updatedDaysAgo: soldDaysAgo || Math.floor(next() ** 1.3 * (listedDaysAgo + 1)),
    soldDaysAgo,
    minutes: Math.floor(next() * 600) + 480,
    agencyShare: next(),
  }
}

/** Nobody rents out a paddock. */
export const isOffered = ({ market, home }: Listing) => market !== 'lease' || home.type !== 'Land'

/** The homes that are for sale, for rent, or were sold in the past twelve months. */
export const listingsOf = (place: Place, market: Market) => marketsOf(place)[market]()

const marketsOf = kept(600, (place: Place) => {
  const stock = stockOf(place)
  const all = (market: Market, count: number) => {
    let made: Listing[] | undefined
    return () => {
      made ??= Array.from({ length: count }, (_, index) => listingAt(place, market, index)).filter(
        isOffered,
      )
      return made
    }
  }
  return {
    sale: all('sale', stock.sale),
    lease: all('lease', stock.lease),
    sold: all('sold', stock.soldYearly),
  }
})

/** Where in its market a listing number stands, and how many homes that market has. */
function marketOfNumber(number: number, stock: Stock) {
  if (number >= FIRST_NUMBER.sold) {
    const beyond = number - FIRST_NUMBER.sold
    const year = Math.floor(beyond / SOLD_IN_YEAR)
    return { market: 'sold', index: beyond % SOLD_IN_YEAR, year, count: stock.soldYearly } as const
  }
  const market = number >= FIRST_NUMBER.lease ? 'lease' : 'sale'
  return { market, index: number - FIRST_NUMBER[market], year: 0, count: stock[market] } as const
}

/** Also finds homes that were lately taken down, which no search shows. */
export function listingById(id: number): Listing | undefined {
  const place = placeById(Math.floor(id / IDS_OF_PLACE))
  const number = id % IDS_OF_PLACE
  if (!place || !Number.isInteger(id) || number < FIRST_NUMBER.sale) return undefined
  const { market, index, year, count } = marketOfNumber(number, stockOf(place))
  if (index < count) {
    const listing = listingAt(place, market, index, year)
    return isOffered(listing) ? listing : undefined
  }
  if (market === 'sold' || !count || index >= count + TAKEN_DOWN) return undefined
  const status = market === 'lease' ? 'Leased' : 'Withdrawn'
  return { ...listingAt(place, market, index), status }
}

/** The advertisement of a home that is for sale or for rent now. */
export function liveListingOf({ place, number }: Home): Listing | undefined {
  const order = marketOrderOf(place).indexOf(number)
  const { sale, lease } = stockOf(place)
  if (order < sale) return listingAt(place, 'sale', order)
  const rental = order < sale + lease ? listingAt(place, 'lease', order - sale) : undefined
  return rental && isOffered(rental) ? rental : undefined
}

/** The latest sale of a home, if it is among those of the last years. */
export function soldListingOf({ place, number }: Home): Listing | undefined {
  const { sale, lease, soldYearly } = stockOf(place)
  const order = marketOrderOf(place).indexOf(number) - sale - lease
  const year = soldYearly && order >= 0 ? Math.floor(order / soldYearly) : YEARS_OF_SALES
  return year < YEARS_OF_SALES ? listingAt(place, 'sold', order % soldYearly, year) : undefined
}

/** The homes of a place that are not advertised, in a mixed order. */
export function homesOffMarket(place: Place, from: number, count: number): Home[] {
  const { sale, lease } = stockOf(place)
  const { homes } = housingOf(place)
  const first = sale + lease + from
  const length = Math.max(0, Math.min(count, homes - first))
  return Array.from({ length }, (_, index) => homeAt(place, marketOrderOf(place).at(first + index)))
}

export function countOffMarket(place: Place) {
  const { sale, lease } = stockOf(place)
  return housingOf(place).homes - sale - lease
}
