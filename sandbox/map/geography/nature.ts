import type { Feature as GeoFeature } from 'geojson'
import { kept } from '../../country/kept'
import { edgesOfBox } from '../clip'
import { EXTENT, type Spot, type Tile, tileAt } from '../mercator'
import { slice } from '../slice'
import { MARGIN, type TileFeature } from '../tile-sheet'
import { apart } from './apart'
import { cutIntoTiles } from './cut-tiles'
import { geography } from './geography'
import { type Line, Shape } from './shape'

export type NatureKind = 'sea' | 'lake' | 'river' | 'border' | 'wood'

const WHOLE_WORLD: Line = [
  [-179, -84],
  [179, -84],
  [179, 84],
  [-179, 84],
  [-179, -84],
]

function toGeoJson(): GeoFeature[] {
  const { features } = geography()
  const linesOf = (shape: Shape) =>
    features.filter((feature) => feature.shape === shape).map(({ line }) => line)
  const line = (kind: NatureKind, coordinates: Line, metresWide = 0): GeoFeature => ({
    type: 'Feature',
    properties: { kind, ...(metresWide ? { metresWide } : {}) },
    geometry: { type: 'LineString', coordinates },
  })
  const area = (kind: NatureKind, coordinates: Line[]): GeoFeature => ({
    type: 'Feature',
    properties: { kind },
    geometry: { type: 'Polygon', coordinates },
  })
  const coasts = linesOf(Shape.coast)
  return [
    // All land is a hole in one sea: the map can then draw streets first and the water over them.
    area('sea', [WHOLE_WORLD, ...coasts, ...linesOf(Shape.neighbour)]),
    ...linesOf(Shape.lake).map((ring) => area('lake', [ring])),
    ...linesOf(Shape.wood).map((ring) => area('wood', [ring])),
    ...features
      .filter(({ shape }) => shape === Shape.river)
      .map((river) => line('river', river.line, river.metresWide)),
    ...linesOf(Shape.border).map((border) => line('border', border)),
  ]
}

const natureTile = cutIntoTiles(toGeoJson)

export const natureIn = (tile: Tile, ...kinds: NatureKind[]): TileFeature[] =>
  natureTile(tile).filter(({ tags }) => kinds.includes(tags.kind as NatureKind))

/**
 * Tiles come with the land cut at their margin and its pieces still joined along that cut. A cut just
 * inside of it parts them cleanly: map drawers flood whole tiles over such joints.
 */
const RIM = MARGIN - 4
const RIM_EDGES = edgesOfBox([-RIM, -RIM, EXTENT + RIM, EXTENT + RIM])
const isOnRim = (part: number) => part === -RIM || part === EXTENT + RIM

const landRings = kept(300, (key: string): Spot[][] => {
  const [z = 0, x = 0, y = 0] = key.split('/').map(Number)
  const rings = natureIn({ z, x, y }, 'sea').flatMap(({ geometry }) =>
    (geometry as Spot[][]).slice(1).map((ring) => ring.slice(0, -1)),
  )
  return slice(rings, RIM_EDGES).map((ring) =>
    ring.map(([u, v]): Spot => [Math.round(u), Math.round(v)]),
  )
})

/** The land of a tile as rings that are not closed; `undefined` where it is all land. */
export function landIn({ z, x, y }: Tile): Spot[][] | undefined {
  const rings = landRings(`${z}/${x}/${y}`)
  const [only] = rings
  const isWhole = rings.length === 1 && only?.every((spot) => spot.every(isOnRim))
  return isWhole ? undefined : rings
}

const closed = (ring: Spot[]) => [...ring, ring[0] as Spot]

/** The sea reaches a little farther than the land, whose cut edges would otherwise touch its own. */
const SEA: Spot[] = closed([
  [-MARGIN, -MARGIN],
  [EXTENT + MARGIN, -MARGIN],
  [EXTENT + MARGIN, EXTENT + MARGIN],
  [-MARGIN, EXTENT + MARGIN],
])

/** The sea of a tile, ready to draw. */
export function seaIn(tile: Tile): TileFeature[] {
  const land = landIn(tile)
  if (!land) return []
  return [{ type: 3, geometry: [SEA, ...apart(land).map(closed)], tags: { kind: 'sea' } }]
}

/** The lines where sea and land meet. */
export function shoreIn(tile: Tile): TileFeature[] {
  const geometry: Spot[][] = []
  for (const ring of landIn(tile) ?? []) {
    let line: Spot[] = []
    for (const spot of closed(ring)) {
      const before = line.at(-1)
      const isAlongRim = before?.some((part, axis) => isOnRim(part) && part === spot[axis])
      if (isAlongRim) {
        if (line.length > 1) geometry.push(line)
        line = []
      }
      line.push(spot)
    }
    if (line.length > 1) geometry.push(line)
  }
  return geometry.length ? [{ type: 2, geometry, tags: {} }] : []
}

/** How finely land and sea are told apart: to about 30 metres in a town, to a kilometre far and wide. */
const MASKS = { near: { zoom: 12, squares: 8 }, far: { zoom: 5, squares: 10 } }

/** Which of the small squares of a tile are under water, row by row. */
const waterMask = kept(300, (key: string) => {
  const [z = 0, x = 0, y = 0, squares = 0] = key.split('/').map(Number)
  const land = landIn({ z, x, y })
  if (!land) return 'land'
  if (!land.length) return 'water'
  const size = 2 ** squares
  const cuts: number[][] = Array.from({ length: size }, () => [])
  for (const ring of land) {
    for (let index = 0, last = ring.length - 1; index < ring.length; last = index++) {
      const [x0, y0] = (ring[last] as Spot).map((part) => (part * size) / EXTENT) as Spot
      const [x1, y1] = (ring[index] as Spot).map((part) => (part * size) / EXTENT) as Spot
      const from = Math.max(0, Math.ceil(Math.min(y0, y1) - 0.5))
      const to = Math.min(size - 1, Math.ceil(Math.max(y0, y1) - 0.5) - 1)
      for (let row = from; row <= to; row++) {
        cuts[row]?.push(x0 + ((row + 0.5 - y0) / (y1 - y0)) * (x1 - x0))
      }
    }
  }
  const mask = new Uint8Array(size * size).fill(1)
  cuts.forEach((row, index) => {
    row.sort((a, b) => a - b)
    for (let cut = 0; cut + 1 < row.length; cut += 2) {
      const [from, to] = [row[cut], row[cut + 1]].map((at = 0) =>
        Math.min(size, Math.max(0, Math.round(at))),
      )
      mask.fill(0, index * size + (from ?? 0), index * size + (to ?? 0))
    }
  })
  return mask
})

export function isSea(spot: Spot, detail: keyof typeof MASKS = 'near') {
  const { zoom, squares } = MASKS[detail]
  const { x, y } = tileAt(spot, zoom)
  const mask = waterMask(`${zoom}/${x}/${y}/${squares}`)
  if (typeof mask === 'string') return mask === 'water'
  const square = tileAt(spot, zoom + squares)
  const size = 2 ** squares
  return mask[(square.y - y * size) * size + (square.x - x * size)] === 1
}
