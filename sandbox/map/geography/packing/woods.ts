import { country } from '../../cells'
import { greennessAt } from '../../climate'
import { rounded } from '../../curve'
import { boxAround, degreesAt } from '../../mercator'
import { noiseAt } from '../../noise'
import type { Line } from '../shape'
import { mergedRings } from './merged'

const LEAST_METRES = 3000

const isWooded = (lon: number, lat: number) =>
  greennessAt(lon, lat) * 0.8 + noiseAt(lon * 3.5, lat * 3.5, 7) * 0.45 > 0.88

/** Forests: ground in the greener parts where hardly anyone lives. */
export function woods(): Line[] {
  const wooded = country().cells.filter(
    ({ place }) =>
      place.setting === 'country' &&
      place.people < 350 &&
      !place.isMetropolitan &&
      isWooded(place.lon, place.lat),
  )
  return mergedRings(wooded)
    .filter((ring) => {
      const [west, north, east, south] = boxAround(ring)
      return east - west > LEAST_METRES && south - north > LEAST_METRES
    })
    .map((ring) => rounded(rounded(ring)).map(degreesAt))
    .map((ring) => [...ring, ring[0] as [number, number]])
}
