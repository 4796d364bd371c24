import { type Day, today } from '../country/calendar'
import { housingOf } from '../country/housing'
import { stockOf } from '../country/listings'
import type { Place } from '../country/places'
import { housePriceOf, roundedPrice, unitPriceOf, weeklyRentOf } from '../country/prices'
import { drawsFrom } from '../country/random'

export type TrendQuestion = {
  saleMethod: 'Sale' | 'Rent'
  propertyType: 'House' | 'Apartment & Unit'
  /** 0 asks for homes of any size. */
  bedroom: number
}

type Point = {
  medianPrice: number | null
  propertyTransactedCount: number
  year: number
  month?: number
  dateRangeText: string
  label: string
}

/** Which homes of a kind there are, by bedrooms. */
const SIZES = {
  House: new Map([
    [2, 0.13],
    [3, 0.44],
    [4, 0.33],
    [5, 0.1],
  ]),
  'Apartment & Unit': new Map([
    [1, 0.3],
    [2, 0.55],
    [3, 0.15],
  ]),
}

const MONTHS =
  'January February March April May June July August September October November December'
const MONTH_NAMES = MONTHS.split(' ')
const YEARS_SHOWN = 11
const YEARS_BY_MONTH = 5

/** Fewer transactions in a year give no median. */
const FEWEST = 10

const LEASES_OF_ADVERTISEMENT = 7

function priceNow(place: Place, { saleMethod, propertyType, bedroom }: TrendQuestion) {
  const price =
    propertyType === 'House'
      ? housePriceOf(place) * (bedroom ? 0.62 + bedroom * 0.13 : 1)
      : unitPriceOf(place) * (bedroom ? 0.55 + bedroom * 0.23 : 0.97)
  return saleMethod === 'Rent' ? weeklyRentOf(price) : price
}

function transactionsOf(place: Place, { saleMethod, propertyType, bedroom }: TrendQuestion) {
  const { soldYearly, lease } = stockOf(place)
  const { flats, homes } = housingOf(place)
  const flatShare = flats / homes
  const all = saleMethod === 'Rent' ? lease * LEASES_OF_ADVERTISEMENT : soldYearly
  const ofType = all * (propertyType === 'House' ? 1 - flatShare : flatShare)
  return Math.round(ofType * (bedroom ? (SIZES[propertyType].get(bedroom) ?? 0) : 1))
}

/** How prices ran in the past, as a share of today's: a steady climb with better and worse years. */
function courseOf(place: Place, { saleMethod, propertyType }: TrendQuestion) {
  const next = drawsFrom(`trend ${place.id} ${saleMethod} ${propertyType}`)
  const climb = 0.025 + next() * 0.04
  const swing = 0.02 + next() * 0.03
  const phase = next() * 6.3
  const wave = (yearsAgo: number) => swing * Math.sin(phase + yearsAgo * 1.3)
  return (yearsAgo: number) => Math.exp(wave(yearsAgo) - wave(0) - climb * yearsAgo)
}

const DAY_MS = 86_400_000

/** The median prices of a suburb by month and by year, and what happened in the last twelve months. */
export function marketTrendOf(place: Place, question: TrendQuestion, now: Day = today()) {
  const { saleMethod, propertyType, bedroom } = question
  const price = priceNow(place, question)
  const course = courseOf(place, question)
  const transactions = transactionsOf(place, question)
  const hasMedian = transactions >= FEWEST
  const medianAt = (yearsAgo: number) => (hasMedian ? roundedPrice(price * course(yearsAgo)) : null)
  const date = new Date(now * DAY_MS)
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()]

  const monthTrend = Array.from({ length: YEARS_BY_MONTH * 12 + month }, (_, index): Point => {
    const ofYear = year - YEARS_BY_MONTH + Math.floor(index / 12)
    const name = MONTH_NAMES[index % 12] ?? ''
    const yearsAgo = (YEARS_BY_MONTH * 12 + month - 1 - index) / 12
    return {
      medianPrice: medianAt(yearsAgo),
      // A median of a month looks back a year: a single month has too few sales.
      propertyTransactedCount: Math.round(transactions * (1 + 0.12 * Math.sin(index * 1.7))),
      year: ofYear,
      month: (index % 12) + 1,
      dateRangeText: `12 months to ${name} ${ofYear}`,
      label: `${name.slice(0, 3)} ${String(ofYear).slice(2)}`,
    }
  })
  const yearTrend = Array.from({ length: YEARS_SHOWN }, (_, index): Point => {
    const ofYear = year - YEARS_SHOWN + 1 + index
    return {
      medianPrice: medianAt(year - ofYear),
      propertyTransactedCount: Math.round(transactions * (1 + 0.15 * Math.sin(ofYear * 2.1))),
      year: ofYear,
      dateRangeText: `January to December ${ofYear}`,
      label: String(ofYear),
    }
  })

  const growth = hasMedian ? Number(((course(0) / course(1) - 1) * 100).toFixed(1)) : null
  const sale = priceNow(place, { ...question, saleMethod: 'Sale' })
  const rent = priceNow(place, { ...question, saleMethod: 'Rent' })
  return {
    saleMethod,
    propertyType,
    bedroom,
    isAllBedroom: bedroom === 0,
    monthTrend,
    yearTrend,
    dynamicBedrooms: [...SIZES[propertyType].keys()].filter(
      (size) => transactionsOf(place, { ...question, bedroom: size }) >= FEWEST,
    ),
    medianPrice: medianAt(0),
    // A whole number comes as it is, one with decimals as a text.
    growth: growth === null || Number.isInteger(growth) ? growth : String(growth),
    growthTrend:
      growth === null ? null : growth > 0 ? 'POSITIVE' : growth < 0 ? 'NEGATIVE' : 'STABLE',
    entryLevelPrice: hasMedian ? roundedPrice(price * 0.72) : null,
    highEndPrice: hasMedian ? roundedPrice(price * 1.48) : null,
    averageDaysOnMarket: saleMethod === 'Rent' ? 14 + (place.id % 12) : 24 + (place.id % 30),
    propertyTransactedCount: transactions,
    rentalYield: hasMedian ? Number(((rent * 5200) / sale).toFixed(1)) : null,
  }
}
