import type { Corners } from '#/core/records/address'
import type { Place } from '../../country/places'
import { type Cell, country } from '../cells'
import { clipRing, edgesOfBox, edgesOfRing } from '../clip'
import { isCoastal } from '../coastal'
import { landIn } from '../geography/nature'
import { boxAround, degreesAt, EXTENT, type Spot, type Tile, WORLD } from '../mercator'
import { slice } from '../slice'
import { MARGIN } from '../tile-sheet'

const FRAME = edgesOfBox([-MARGIN, -MARGIN, EXTENT + MARGIN, EXTENT + MARGIN])

/** The land of a cell in tile coordinates, as rings that are not closed. */
export function suburbIn(tile: Tile, { id, corners }: Cell, land: Spot[][] | undefined): Spot[][] {
  const scale = (EXTENT * 2 ** tile.z) / WORLD
  const inTile = corners.map(
    ([x, y]): Spot => [x * scale - tile.x * EXTENT, y * scale - tile.y * EXTENT],
  )
  const ring = clipRing(inTile, FRAME)
  if (ring.length < 3) return []
  return land && isCoastal(id) ? slice(land, edgesOfRing(ring)) : [ring]
}

/** The north-west and the south-east corner of a suburb, in degrees. */
export function cornersOfSuburb({ id }: Place): Corners | undefined {
  const cell = country().byPlace.get(id)
  if (!cell) return undefined
  const [west, north, east, south] = cell.box
  const z = Math.min(16, Math.floor(Math.log2(WORLD / Math.max(east - west, south - north))))
  const size = WORLD / 2 ** z
  const spots: Spot[] = []
  for (let x = Math.floor(west / size); x <= Math.floor(east / size); x++) {
    for (let y = Math.floor(north / size); y <= Math.floor(south / size); y++) {
      const tile = { z, x, y }
      for (const ring of suburbIn(tile, cell, landIn(tile))) {
        for (const [u, v] of ring) spots.push([(x + u / EXTENT) * size, (y + v / EXTENT) * size])
      }
    }
  }
  const box = spots.length ? boxAround(spots) : cell.box
  return [degreesAt([box[0], box[1]]), degreesAt([box[2], box[3]])]
}
