import { schoolsOf, zoneOf } from '../../country/schools'
import { country } from '../cells'
import { type Box, meets, type Spot, spotAt, stretchAt } from '../mercator'

type SchoolZone = { id: number; name: string; ring: Spot[] }

/** The farthest that a zone reaches from the middle of its place, in metres. */
const FARTHEST = { city: 6000, country: 24_000 }

/** Zones in a city are too small to draw from afar, and far too many. */
const CITY_FROM = 11
const COUNTRY_FROM = 9

/** The grounds from which schools take children, where they touch a box. */
export function schoolZonesIn([west, north, east, south]: Box, z: number): SchoolZone[] {
  const zones: SchoolZone[] = []
  for (const { place, middle } of country().cells) {
    const isInCity = place.isMetropolitan || place.setting === 'suburb'
    if (z < (isInCity ? CITY_FROM : COUNTRY_FROM)) continue
    const [x, y] = middle
    const reach = (isInCity ? FARTHEST.city : FARTHEST.country) * stretchAt(place.lat)
    if (!meets([x - reach, y - reach, x + reach, y + reach], [west, north, east, south])) continue
    for (const school of schoolsOf(place)) {
      const ring = zoneOf(school).map(({ lon, lat }) => spotAt(lon, lat))
      if (ring.length) zones.push({ id: school.id, name: school.name, ring })
    }
  }
  return zones
}
