import type { ConfidenceBand } from '#/core/records/estimate'
import type { Home } from './homes'
import { countOffMarket, homesOffMarket } from './listings'
import type { Place } from './places'
import { roundedPrice } from './prices'
import { drawsFrom } from './random'

/** What a home that is not for sale may be worth. */
export type Estimate = {
  home: Home
  /** Missing for the few homes of which too little is known. */
  range?: { low: number; high: number }
  band: ConfidenceBand
  hasPosition: boolean
  /** Where a picture of it comes from, if there is one. */
  picture?: 'own' | 'partner'
}

const BANDS: { band: ConfidenceBand; upTo: number; spread: number }[] = [
  { band: 'LOW', upTo: 0.1, spread: 0.2 },
  { band: 'LOW_MEDIUM', upTo: 0.17, spread: 0.15 },
  { band: 'MEDIUM-LOW', upTo: 0.24, spread: 0.15 },
  { band: 'MEDIUM', upTo: 0.5, spread: 0.11 },
  { band: 'MEDIUM_HIGH', upTo: 0.63, spread: 0.08 },
  { band: 'MEDIUM-HIGH', upTo: 0.76, spread: 0.08 },
  { band: 'HIGH', upTo: 1, spread: 0.05 },
]

export function estimateOf(home: Home): Estimate {
  const next = drawsFrom(home.place.id * 50_021 + home.number)
  const confidence = next()
  const { band, spread } = BANDS.find(({ upTo }) => confidence < upTo) ?? {
    band: 'LOW',
    spread: 0.2,
  }
  const middle = home.value * (0.97 + next() * 0.06)
  const isKnown = next() > 0.02
  const hasPosition = next() > 0.025
  const pictured = next()
  return {
    home,
    ...(isKnown
      ? {
          range: {
            low: roundedPrice(middle * (1 - spread)),
            high: roundedPrice(middle * (1 + spread)),
          },
        }
      : {}),
    band,
    hasPosition,
    ...(pictured < 0.75 ? { picture: pictured < 0.5 ? 'own' : 'partner' } : {}),
  }
}

/** The estimates of a place, a stretch at a time: a large suburb has more than ten thousand. */
export const estimatesOf = (place: Place, from = 0, count = 200): Estimate[] =>
  homesOffMarket(place, from, count).map(estimateOf)

export const countEstimates = countOffMarket
