/*
 * Turns a listing record into short facts: figures for homes on sale, and sentence-like cards from
 * its insights. The cards are gathered in a fixed order by one function, which skips a card when
 * its figure is missing or says nothing. Small helpers below pick the first source that has a
 * value, round it and choose the matching word. The insights object must be there for any card to
 * appear, even though some figures can come from other parts of the listing.
 */
import dayjs from 'dayjs'
import type { ListingDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import {
  getRelevantDataPoints,
  type RelevantDataPoint,
} from '#/features/property-sections/relevant-data-points'
import { formatPriceForPriceEstimator, numberWithCommas } from '#/ui/display/formats'
import { getSaleMethod } from '#/ui/display/listing-kinds'
import { ESaleMethod } from '#/urls'

/** The figures beside a home for sale: its land, its suburb's growth and yield. */
export function getListingDataPoints(
  listing: ListingDetailRecord,
  onPressGrowth?: () => void,
): RelevantDataPoint[] {
  if (getSaleMethod(listing) !== ESaleMethod.sale) return []
  const { landPricePerSqm, suburbMonthlyYearlyTrend: trend } = listing
  const { growth, rentalYield } = trend ?? {}
  return getRelevantDataPoints({ landPricePerSqm, growth, rentalYield }, onPressGrowth)
}

/**
 * Title, value and suffix read as one sentence, so a suffix brings its own leading space. Without
 * leadsTo the card names no place to go.
 */
export type Insight = {
  id: number
  title: string
  value: string
  suffix: string
  leadsTo?: 'suburbProfile' | 'homesForSale' | 'soldHomes'
}

/** What the figures tell about the home, one card each; those that tell nothing are left out. */
export function getInsightsData(listing: ListingDetailRecord): Insight[] {
  const { insights, suburbMonthlyYearlyTrend: trend } = listing
  // Without insights the other sources are not consulted at all.
  if (!insights) return []
  const suburb = getSuburbDisplayName(listing.suburbName)
  const cards: Insight[] = []
  // The ids are fixed per kind of card, so they stay the same when earlier cards are left out.
  const add = (
    id: number,
    title: string,
    value: string,
    suffix = '',
    leadsTo?: Insight['leadsTo'],
  ) => cards.push({ id, title, value, suffix, leadsTo })

  const { lastSoldPrice, lastSoldDate, yearBuilt } = insights
  // Price and date are both needed for the sentence: 1,250,000 and 2025-06-01 give "$1.25M in June
  // 2025".
  if (lastSoldPrice && lastSoldDate) {
    const price = formatPriceForPriceEstimator(lastSoldPrice, 2)
    add(1, 'This property was last sold for', `$${price}`, ` in ${monthYear(lastSoldDate)}`)
  }
  if (yearBuilt) add(2, 'This property was built in', String(yearBuilt))

  // The count may come negative, so its size is taken: -2 reads as "2 price reductions".
  const changes = wholeSize(insights.priceUpdateHistory?.counts)
  if (changes) {
    const noun = changes > 1 ? 'reductions' : 'reduction'
    add(3, 'This property has had', String(changes), ` price ${noun}`)
  }

  // Rounded before the test, so a value such as 0.4 gives no card rather than "0 days".
  const days = Math.round(getDaysOnMarket(listing) ?? 0)
  if (days > 0) add(4, 'This property has been on the market for', String(days), daysText(days))

  // The size comes from the percentage and the side from the trend, so the sign of the percentage
  // plays no part. With -7.6 and NEGATIVE the card says "8% below".
  const difference = wholeSize(insights.priceComparison?.priceDifferencePercentage)
  if (difference) {
    const side = insights.priceComparison?.trend === 'NEGATIVE' ? 'below' : 'above'
    const suffix = ` ${side} the ${suburb} median`
    add(5, 'This property price is', `${difference}%`, suffix, 'suburbProfile')
  }

  const { lastLeasedPrice, lastLeasedDate } = insights.historicAdvertisedRent ?? {}
  if (lastLeasedPrice && lastLeasedDate) {
    const suffix = ` per week in ${monthYear(lastLeasedDate)}`
    add(6, 'This property was advertised for lease for', `$${wholeNumber(lastLeasedPrice)}`, suffix)
  }

  const similar = Math.round(insights.similarPropertiesForSaleCount ?? 0)
  if (similar) {
    const suffix = ` similar ${similar === 1 ? 'property' : 'properties'} for sale`
    add(7, `${suburb} has`, String(similar), suffix, 'homesForSale')
  }

  // Rounding comes first so that the choice of "day" or "days" fits the number shown.
  const average = Math.round(insights.averageDaysOnMarket ?? 0)
  if (average) {
    const title = `Similar properties in ${suburb} spend an average of`
    add(8, title, String(average), `${daysText(average)} on the market`, 'suburbProfile')
  }

  const interest = insights.buyerInterests?.percentage
  // A type check instead of a truth check, because zero has a sentence of its own: "remained
  // steady".
  if (typeof interest === 'number') {
    const title = `Buyer interest for homes like this in ${suburb} has ${changeWord(interest)}`
    const value = interest === 0 ? 'steady' : `${wholeSize(interest)}%`
    add(9, title, value, ' over the past 30 days')
  }

  const rent = getMedianRentPerWeek(listing) ?? 0
  if (rent > 0) {
    const title = `Median rent for similar properties in ${suburb} is`
    add(10, title, `$${wholeNumber(rent)}`, ' per week', 'suburbProfile')
  }

  // A soldListing of 0 counts as an answer and gives no card; the suburb's trend steps in just for
  // null or undefined.
  const sales = (insights.holdPeriod?.soldListing ?? trend?.propertyTransactedCount) || 0
  if (sales > 0) {
    const title = `Number of sales in ${suburb} in the past 12 months is`
    add(11, title, String(Math.round(sales)), '', 'soldHomes')
  }
  return cards
}

const dayLength = 86_400_000

/**
 * Takes the first source that is not null. If that value is negative, the later sources are not
 * tried and the age since createdAt is used instead: 10.5 days give 10, and a date in the future
 * gives 0.
 */
function getDaysOnMarket(listing: ListingDetailRecord): number | undefined {
  const { insights, listingInsights, createdAt } = listing
  const told =
    insights?.daysOnMarket ??
    listingInsights?.daysOnMarket ??
    listingInsights?.onMarketDays ??
    insights?.onMarketDays
  if (typeof told === 'number' && told >= 0) return told
  const created = createdAt ? dayjs(createdAt) : undefined
  if (!created?.isValid()) return undefined
  return Math.max(0, Math.floor((Date.now() - created.valueOf()) / dayLength))
}

/**
 * The first source that is not null wins, so the order matters. A zero ends the search too, and
 * the caller then shows no card.
 */
function getMedianRentPerWeek({
  insights,
  listingInsights,
  suburbMonthlyYearlyTrend: trend,
}: ListingDetailRecord): Maybe<number> {
  return (
    insights?.medianRent ??
    listingInsights?.medianRentPerWeek ??
    listingInsights?.medianRent ??
    listingInsights?.medianRentalPrice ??
    insights?.medianRentPerWeek ??
    insights?.medianRentalPrice ??
    trend?.medianRentalPrice ??
    trend?.medianRent
  )
}

/** "North Melbourne", whatever the letters of the name. */
const getSuburbDisplayName = (name: Maybe<string>): string =>
  (name || 'this suburb')
    .toLowerCase()
    .split(' ')
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')

/**
 * An unreadable date gives an empty string instead of "Invalid Date".
 */
export function monthYear(date: string | number): string {
  const moment = dayjs(date)
  return moment.isValid() ? moment.format('MMMM YYYY') : ''
}

/**
 * Judges the rounded number, so 0.3 counts as "remained", not "increased".
 */
function changeWord(percentage: number): string {
  const rounded = Math.round(percentage)
  if (rounded === 0) return 'remained'
  return rounded > 0 ? 'increased' : 'declined'
}

const daysText = (days: number) => (days === 1 ? ' day' : ' days')
const wholeNumber = (value: number) => numberWithCommas(Math.round(value))
/**
 * The sign goes before rounding, so -7.6 becomes 8; null becomes 0, which callers read as nothing
 * to tell.
 */
const wholeSize = (value: Maybe<number>) => Math.round(Math.abs(value ?? 0))
