import { greennessAt } from '../climate'
import { degreesAt, type Spot } from '../mercator'
import { noiseAt } from '../noise'
import type { Ink } from './ink'

const CROPS = ['#b9a46c', '#a79a5e', '#7d8c4c', '#94934f', '#c2b283', '#6d7f45', '#8a7a54']

/** Side of a paddock in map metres: from afar only the large ones show. */
const paddockAt = (z: number) => (z < 9 ? 0 : z < 11 ? 6400 : z < 13 ? 1600 : 800)

const DRIEST_FARM = 0.22

/** Paddocks, wherever it rains enough. */
export function drawFields(ink: Ink, z: number) {
  const side = paddockAt(z)
  if (!side) return
  const [west, north, east, south] = ink.box
  for (let column = Math.floor(west / side); column * side < east; column++) {
    for (let row = Math.floor(north / side); row * side < south; row++) {
      const [lon, lat] = degreesAt([column * side, row * side])
      const chance = noiseAt(column * 7.7, row * 7.7, side)
      if (greennessAt(lon, lat) < DRIEST_FARM || chance > 0.72) continue
      const share = 0.35 + noiseAt(column * 3.3, row * 3.3, 4) * 0.3
      const isUpright = noiseAt(column * 5.1, row * 5.1, 5) > 0.5
      const [x, y] = [column * side, row * side]
      for (const part of [0, 1]) {
        const [from, to] = part ? [share, 1] : [0, share]
        const low: Spot = isUpright ? [x + from * side, y] : [x, y + from * side]
        const high: Spot = isUpright ? [x + to * side, y + side] : [x + side, y + to * side]
        const pick = noiseAt(column * 9.1 + part * 3.7, row * 9.1, 6)
        const colour = CROPS[Math.floor(pick * CROPS.length)] ?? '#a79a5e'
        ink.fill('ground', `${colour}" fill-opacity="${z < 13 ? 0.28 : 0.45}`, [
          low,
          [high[0], low[1]],
          high,
          [low[0], high[1]],
        ])
      }
    }
  }
}
