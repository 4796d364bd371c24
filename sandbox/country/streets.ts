import { housingOf } from './housing'
import { kept } from './kept'
import { neighboursOf, type Offset, type Point } from './nearby'
import { type Place, slugOf } from './places'
import { randomFrom, shuffled } from './random'
import { isOnLand, type Shore, shoreOf } from './shores'
import { STREET_NAMES, STREET_TYPES } from './street-names'

export type Street = { name: string; slug: string; from: Offset; to: Offset }

const KM_OF_DEGREE = 111.2

const PEOPLE_ON_SQUARE_KM = { 'inner city': 5500, suburb: 2400, town: 900, country: 12 }

/** How far the homes of a place reach from its middle, in kilometres. */
export const reachOf = ({ people, setting }: Place) =>
  Math.min(4, Math.max(0.25, Math.sqrt(people / (Math.PI * PEOPLE_ON_SQUARE_KM[setting]))))

export const streetNamesOf = kept(3000, (place: Place): string[] => {
  const random = randomFrom(`streets ${place.id}`)
  return shuffled(STREET_NAMES, random)
    .slice(0, housingOf(place).streets)
    .map((name) => `${name} ${random.pick(STREET_TYPES[place.setting])}`)
})

const shortening = (place: Place) => Math.cos((place.lat * Math.PI) / 180)

export function pointAt(place: Place, { x, y }: Offset): Point {
  return {
    lat: Number((place.lat + y / KM_OF_DEGREE).toFixed(6)),
    lon: Number((place.lon + x / (KM_OF_DEGREE * shortening(place))).toFixed(6)),
  }
}

/** The way to each neighbour; homes stay on the near side of the line half-way. */
function waysToNeighbours(place: Place): Offset[] {
  return neighboursOf(place)
    .map((other) => ({
      x: (other.lon - place.lon) * KM_OF_DEGREE * shortening(place),
      y: (other.lat - place.lat) * KM_OF_DEGREE,
    }))
    .filter(({ x, y }) => Math.hypot(x, y) > 0.3)
}

const HALF_WAY = 0.47
const SHORTEST_KM = 0.06

type Ground = { middle: Offset; reach: number; neighbours: Offset[]; shore?: Shore }
type Stretch = { from: number; to: number }

const along = (start: Offset, way: Offset, distance: number): Offset => ({
  x: start.x + way.x * distance,
  y: start.y + way.y * distance,
})

/** The stretch of a straight line that is near enough and on this side of the neighbours. */
function insideStretch(start: Offset, way: Offset, ground: Ground): Stretch | undefined {
  const { middle, reach, neighbours } = ground
  const half = Math.sqrt(Math.max(0, reach ** 2 - start.x ** 2 - start.y ** 2))
  let from = -half
  let to = half
  for (const { x, y } of neighbours) {
    const slope = way.x * x + way.y * y
    const room = HALF_WAY * (x * x + y * y) - ((start.x + middle.x) * x + (start.y + middle.y) * y)
    if (slope > 1e-9) to = Math.min(to, room / slope)
    else if (slope < -1e-9) from = Math.max(from, room / slope)
    else if (room < 0) return undefined
  }
  return to - from > SHORTEST_KM ? { from, to } : undefined
}

const SAMPLES = 40

/** The longest part of a stretch without water. */
function dryStretch(start: Offset, way: Offset, { from, to }: Stretch, shore: Shore) {
  const step = (to - from) / SAMPLES
  let best: Stretch = { from, to: from }
  let dry = from
  for (let index = 0; index <= SAMPLES; index++) {
    const here = from + index * step
    if (!isOnLand(shore, along(start, way, here))) dry = here + step
    else if (here - dry > best.to - best.from) best = { from: dry, to: here }
  }
  return best.to - best.from > SHORTEST_KM ? best : undefined
}

const PARALLELS = 60

type Line = { from: Offset; to: Offset }

/** All straight lines that run one way through the place, side by side. */
function parallelsOf(way: Offset, ground: Ground) {
  const { reach, shore } = ground
  return Array.from({ length: PARALLELS }, (_, index) => {
    const aside = reach * ((2 * (index + 0.5)) / PARALLELS - 1)
    const start = { x: -way.y * aside, y: way.x * aside }
    const inside = insideStretch(start, way, ground)
    const stretch = inside && shore ? dryStretch(start, way, inside, shore) : inside
    return stretch && { start, ...stretch }
  }).filter((line) => line !== undefined)
}

/** Streets lie closer together where they are long, so that homes stand evenly spread. */
function layStreets(way: Offset, count: number, ground: Ground): Line[] {
  const parallels = parallelsOf(way, ground)
  const total = parallels.reduce((sum, { from, to }) => sum + to - from, 0)
  let index = 0
  let passed = 0
  return Array.from({ length: count }, (_, street) => {
    const wanted = ((street + 0.5) / count) * total
    let line = parallels[index]
    while (line && passed + line.to - line.from < wanted && index < parallels.length - 1) {
      passed += line.to - line.from
      line = parallels[++index]
    }
    const { start, from, to } = line ?? { start: { x: 0, y: 0 }, from: -0.05, to: 0.05 }
    // Streets that share a line are set apart by their part of the way to the next one.
    const apart = ((wanted - passed) / (to - from) - 0.5) * ((2 * ground.reach) / PARALLELS)
    const origin = along(along(ground.middle, start, 1), { x: -way.y, y: way.x }, apart)
    return { from: along(origin, way, from), to: along(origin, way, to) }
  })
}

/** Straight streets; every other one crosses the rest at right angles. */
export const streetsOf = kept(1500, (place: Place): Street[] => {
  const names = streetNamesOf(place)
  const reach = reachOf(place)
  const shore = shoreOf(place.id, reach)
  const middle = shore?.middle ?? { x: 0, y: 0 }
  const ground = { middle, reach, neighbours: waysToNeighbours(place), shore }
  const angle = randomFrom(`lie ${place.id}`).next() * Math.PI
  const way = { x: Math.cos(angle), y: Math.sin(angle) }
  const across = { x: -way.y, y: way.x }
  const half = Math.ceil(names.length / 2)
  const lines = [layStreets(way, half, ground), layStreets(across, names.length - half, ground)]
  return names.map((name, index) => {
    const line = lines[index % 2]?.[Math.floor(index / 2)] as Line
    return { name, slug: slugOf(name), ...line }
  })
})

/** A point on one of the streets; both shares run from 0 to 1. */
export function spotOnStreet(place: Place, streetShare: number, alongShare: number): Point {
  const streets = streetsOf(place)
  const street = streets[Math.floor(streetShare * streets.length)]
  if (!street) return { lat: place.lat, lon: place.lon }
  const { from, to } = street
  return pointAt(place, {
    x: from.x + (to.x - from.x) * alongShare,
    y: from.y + (to.y - from.y) * alongShare,
  })
}
