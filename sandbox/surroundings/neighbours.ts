import type { Place } from '../country/places'
import { housePriceOf } from '../country/prices'
import { drawsFrom } from '../country/random'

type Weights = Record<string, number>

/** Whole shares of a hundred, each near its weight but another in every place. */
function sharesOf(weights: Weights, next: () => number): Weights {
  const uneven = Object.entries(weights).map(([name, weight]) => {
    return [name, weight * (0.75 + next() * 0.5)] as const
  })
  const total = uneven.reduce((sum, [, weight]) => sum + weight, 0)
  return Object.fromEntries(
    uneven.map(([name, weight]) => [name, Math.round((weight * 100) / total)]),
  )
}

const listed = (shares: Weights) => ({
  Labels: Object.keys(shares),
  Values: Object.values(shares),
})

const largestFirst = (shares: Weights): Weights =>
  Object.fromEntries(Object.entries(shares).sort(([, a], [, b]) => b - a))

const AGES = {
  'inner city': [7, 9, 24, 23, 14, 11, 12],
  suburb: [12, 13, 13, 16, 15, 13, 18],
  town: [12, 13, 11, 12, 13, 14, 25],
  country: [10, 11, 8, 10, 14, 18, 29],
}
const AGE_BANDS = ['0-9', '10-19', '20-29', '30-39', '40-49', '50-59', '60+']

const JOBS = {
  'inner city': [42, 17, 11, 5, 7, 8, 4, 6],
  suburb: [26, 14, 14, 12, 11, 9, 6, 8],
  town: [18, 12, 13, 15, 13, 11, 8, 10],
  country: [14, 24, 9, 15, 8, 6, 10, 14],
}
const OCCUPATIONS = [
  'Professional',
  'Managers',
  'Clerical and administrative',
  'Trades',
  'Community and personal service',
  'Sales',
  'Machinery operators and drivers',
  'Labourers',
]

const INCOME_BANDS = [
  'Less than $15.6K',
  '$15.6K - $26K',
  '$26K - $41.6K',
  '$41.6K - $52K',
  '$52K - $65K',
  '$65K - $78K',
  '$78K - $91K',
  '$91K - $104K',
  '$104K - $156K',
  '$156K+',
]

const REPAYMENT_BANDS = [
  'Less than $1K/month',
  '$1K - $1.8K/month',
  '$1.8K - $2.4K/month',
  '$2.4K - $3K/month',
  '$3K - $4K/month',
  '$4K+/month',
]

const weighted = (names: string[], weights: number[]): Weights =>
  Object.fromEntries(names.map((name, index) => [name, weights[index] ?? 0]))

/** A hill over the bands with its top at `middle`, from 0 for the lowest to 1 for the highest. */
const hill = (names: string[], middle: number) =>
  weighted(
    names,
    names.map((_, index) => Math.exp(-(((index / (names.length - 1) - middle) * 2.2) ** 2))),
  )

/** Who lives in a place, in percent. */
export function pocketInsightsOf(place: Place) {
  const next = drawsFrom(`neighbours ${place.id}`)
  const { setting, name } = place
  // Dear suburbs are where people earn more.
  const wealth = Math.min(1, Math.max(0.2, Math.log(housePriceOf(place) / 250_000) / 2.4))
  const isCentral = setting === 'inner city'
  const occupancy = isCentral ? [22, 24, 50, 2, 2] : [34, 37, 25, 2, 2]
  const households = isCentral ? [44, 24, 9, 23] : [36, 42, 15, 7]
  const bands = (names: string[], middle: number) => {
    const { Labels, Values } = listed(sharesOf(hill(names, middle), next))
    return { Labels, SuburbValues: { Name: name, Values } }
  }
  return {
    AreaStatistics: {
      AgeGroup: listed(sharesOf(weighted(AGE_BANDS, AGES[setting]), next)),
      Occupation: listed(largestFirst(sharesOf(weighted(OCCUPATIONS, JOBS[setting]), next))),
      Occupancy: sharesOf(
        weighted(['Owns Outright', 'Purchaser', 'Renting', 'Other', 'Not Stated'], occupancy),
        next,
      ),
      Households: sharesOf(
        weighted(
          ['Childless Couples', 'Couples with Children', 'Single Parents', 'Other'],
          households,
        ),
        next,
      ),
    },
    Wages: bands(INCOME_BANDS, wealth),
    MortgageRepayments: bands(REPAYMENT_BANDS, wealth),
  }
}
