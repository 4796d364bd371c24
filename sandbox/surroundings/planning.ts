import type { Home } from '../country/homes'
import type { Place } from '../country/places'
import { drawsFrom } from '../country/random'

const ZONES = {
  'inner city': ['General Residential', 'Mixed Use', 'Residential Growth'],
  suburb: ['General Residential', 'Neighbourhood Residential'],
  town: ['General Residential', 'Township'],
  country: ['Rural Living', 'Farming'],
}

const BUSHFIRE = { 'inner city': 0, suburb: 0.04, town: 0.2, country: 0.6 }
const HERITAGE = { 'inner city': 0.35, suburb: 0.08, town: 0.08, country: 0.02 }

/** "Yarra City Council" governs the area "Yarra". */
export const areaNameOf = ({ council }: Place) =>
  council.replace(/( City| Shire| Regional)? Council$/, '')

/** What may be built on the land of a home, and what threatens or protects it. */
export function planningOf({ place, number, type }: Home) {
  const next = drawsFrom(place.id * 90_001 + number)
  const zones = ZONES[place.setting]
  const label = type === 'Rural' ? 'Farming' : zones[Math.floor(next() * zones.length)]
  const isZoned = next() > 0.04
  return {
    lga: areaNameOf(place).toUpperCase(),
    ...(isZoned ? { zoning: { label } } : {}),
    has_bushfire_overlay: next() < BUSHFIRE[place.setting],
    has_flood_overlay: next() < 0.09,
    has_heritage_overlay: next() < HERITAGE[place.setting],
  }
}
