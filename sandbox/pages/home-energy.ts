/*
 * Makes up the energy score of a home from draws seeded with its place and number. Land, and
 * roughly seven in ten of the other homes, get only a flag that hides the score.
 */
import type { Home } from '../country/homes'
import { drawsFrom } from '../country/random'

const AVERAGE_OF_STATE: Record<string, number> = {
  VIC: 5.1,
  NSW: 5.4,
  QLD: 5.8,
  SA: 5.3,
  WA: 5.6,
  TAS: 4.6,
  NT: 5.2,
  ACT: 5.9,
}

/**
 * Must stay sorted from high to low, since the first entry whose floor the score reaches wins: 7.2
 * misses 8.5 and becomes excellent.
 */
const BENCHMARKS = [
  { scoreBenchmark: 'outstanding', from: 8.5 },
  { scoreBenchmark: 'excellent', from: 7 },
  { scoreBenchmark: 'good', from: 5.5 },
  { scoreBenchmark: 'average', from: 3.5 },
  { scoreBenchmark: 'poor', from: 0 },
]

const CONFIDENCE = ['high_confidence', 'medium_confidence', 'low_confidence']

const ASSESSED_SHARE = 0.3

/** How little energy a home needs; assessors have seen only some of the homes. */
export function energyFields({ place, number, type }: Home) {
  const next = drawsFrom(place.id * 80_021 + number)
  if (type === 'Land' || next() > ASSESSED_SHARE) return { showHomeEnergyScore: false }
  const score = Number((1.5 + (next() + next()) * 4.25).toFixed(2))
  return {
    showHomeEnergyScore: true,
    homeEnergyScore: {
      score,
      scoreBenchmark: BENCHMARKS.find(({ from }) => score >= from)?.scoreBenchmark,
      confidenceBenchmark: CONFIDENCE[Math.floor(next() * CONFIDENCE.length)],
      averageScoreForState: AVERAGE_OF_STATE[place.state],
    },
  }
}
