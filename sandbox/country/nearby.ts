import { kept } from './kept'
import { kilometresBetween, type Place, places } from './places'

export type Point = { lat: number; lon: number }

/** Kilometres east and north of the middle of a place. */
export type Offset = { x: number; y: number }

export type Box = { north: number; west: number; south: number; east: number }

const CELL_DEGREES = 0.08

const cellOf = (degrees: number) => Math.floor(degrees / CELL_DEGREES)
const keyOf = (row: number, column: number) => row * 10_000 + column

const cells = new Map<number, Place[]>()
for (const place of places) {
  const key = keyOf(cellOf(place.lat), cellOf(place.lon))
  const cell = cells.get(key)
  if (cell) cell.push(place)
  else cells.set(key, [place])
}

function cellsAround(point: Point, ring: number) {
  const row = cellOf(point.lat)
  const column = cellOf(point.lon)
  const found: Place[] = []
  for (let r = row - ring; r <= row + ring; r++) {
    for (let c = column - ring; c <= column + ring; c++) {
      const cell = cells.get(keyOf(r, c))
      if (cell) for (const place of cell) found.push(place)
    }
  }
  return found
}

export function placesWithin(point: Point, kilometres: number): Place[] {
  const ring = Math.ceil(kilometres / (CELL_DEGREES * 80))
  return cellsAround(point, ring).filter((place) => kilometresBetween(point, place) <= kilometres)
}

const FAR_RING = 32
const NEIGHBOURS = 24

/** The other places around a place, nearest first. */
export const neighboursOf = kept(4000, (place: Place): Place[] => {
  let ring = 1
  while (ring < FAR_RING && cellsAround(place, ring).length <= NEIGHBOURS) ring *= 2
  // A place just outside the square may be nearer than one in its corner.
  return cellsAround(place, Math.ceil(ring * 1.5))
    .filter((other) => other !== place)
    .map((other) => ({ other, distance: kilometresBetween(place, other) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, NEIGHBOURS)
    .map(({ other }) => other)
})

export const isInBox = (point: Point, box: Box) =>
  point.lat <= box.north && point.lat >= box.south && point.lon >= box.west && point.lon <= box.east

export function boxAround(point: Point, kilometres: number): Box {
  const north = kilometres / 111.2
  const east = north / Math.cos((point.lat * Math.PI) / 180)
  return {
    north: point.lat + north,
    south: point.lat - north,
    west: point.lon - east,
    east: point.lon + east,
  }
}
