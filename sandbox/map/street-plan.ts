import { fixed, kept } from '../country/kept'
import type { Place } from '../country/places'
import { drawsFrom, type Random, randomFrom, shuffled } from '../country/random'
import { schoolsOf } from '../country/schools'
import { STREET_NAMES, STREET_TYPES } from '../country/street-names'
import { reachOf, streetsOf } from '../country/streets'
import type { Cell } from './cells'
import { clipLine, clipRing, type Edge, edgesOfBox, edgesOfRing, isInside, middleOf } from './clip'
import { isCoastal } from './coastal'
import { isSea } from './geography/nature'
import { type Spot, spotAt, stretchAt } from './mercator'

/** Metres along the streets of a place and across them, from its middle. */
export type Ground = {
  toSpot: (spot: Spot) => Spot
  toGround: (spot: Spot) => Spot
}

export type Use = 'homes' | 'shops' | 'park' | 'school'

/** The land between four streets, in ground metres. */
export type Block = { id: number; from: Spot; to: Spot; use: Use }

/** The corners of a block or a building, in ground metres. */
export const cornersOf = ({ from, to }: { from: Spot; to: Spot }): Spot[] => [
  from,
  [to[0], from[1]],
  to,
  [from[0], to[1]],
]

export type Green = {
  use: 'park' | 'school'
  name: string
  ring: Spot[]
  middle: Spot
  /** The playing field of a larger park. */
  oval?: Spot[]
}

export type StreetPlan = {
  ground: Ground
  /** The edges of the built-up land, in ground metres. */
  town: Edge[]
  streets: { name: string; line: Spot[] }[]
  greens: Green[]
  blocks: Block[]
}

function groundOf({ place, middle }: Cell): Ground {
  const [first] = streetsOf(place)
  const turn = first ? Math.atan2(first.to.y - first.from.y, first.to.x - first.from.x) : 0
  const stretch = stretchAt(place.lat)
  const along = Math.cos(turn) * stretch
  const up = Math.sin(turn) * stretch
  const size = stretch * stretch
  return {
    toSpot: ([u, v]) => [middle[0] + u * along - v * up, middle[1] - u * up - v * along],
    toGround: ([x, y]) => {
      const east = x - middle[0]
      const north = middle[1] - y
      return [(east * along + north * up) / size, (north * along - east * up) / size]
    },
  }
}

/** How far apart streets run, in metres: the long sides of the blocks, then the short ones. */
const SPACING: Record<Place['setting'], [number, number]> = {
  'inner city': [78, 150],
  suburb: [84, 190],
  town: [105, 210],
  country: [130, 260],
}

type StreetLine = { at: number; name: string }

/** Picks from the streets with homes those that leave room for gardens, and adds what is missing. */
function spreadOut(lines: StreetLine[], spacing: number, reach: [number, number], random: Random) {
  let chosen: StreetLine[] = []
  const gap = () => spacing * (0.88 + random.next() * 0.3)
  let next = -Infinity
  for (const line of lines.sort((a, b) => a.at - b.at)) {
    if (line.at < next) continue
    chosen.push(line)
    next = line.at + gap()
  }
  chosen = chosen.flatMap((line, index) => {
    const ahead = (chosen[index + 1]?.at ?? line.at) - line.at
    const pieces = Math.max(1, Math.round(ahead / spacing))
    const between = Array.from({ length: pieces - 1 }, (_, piece) => ({
      at: line.at + (ahead * (piece + 1)) / pieces,
      name: '',
    }))
    return [line, ...between]
  })
  const first = chosen[0]?.at ?? 0
  const last = chosen.at(-1)?.at ?? first - spacing
  for (let at = first - gap(); at > reach[0]; at -= gap()) chosen.unshift({ at, name: '' })
  for (let at = last + gap(); at < reach[1]; at += gap()) chosen.push({ at, name: '' })
  return chosen
}

const range = (values: number[]): [number, number] => [Math.min(...values), Math.max(...values)]

const SMALL_CELL_METRES = { city: 1900, town: 1100 }

/** How far it is to a typical corner: those out at sea say nothing about a place. */
function sizeOf({ corners, middle, place }: Cell) {
  const away = corners.map(([x, y]) => Math.hypot(x - middle[0], y - middle[1]))
  const typical = away.sort((a, b) => a - b)[Math.floor((away.length - 1) / 2)] ?? 0
  return typical / stretchAt(place.lat)
}

/** Amid a city even the places where hardly anyone lives are built up. */
const isInCity = (cell: Cell) =>
  sizeOf(cell) < SMALL_CELL_METRES[cell.place.isMetropolitan ? 'city' : 'town']

/** Whether a place is more than some houses along country roads. */
export const isBuiltUp = (cell: Cell) => cell.place.setting !== 'country' || isInCity(cell)

/** The built-up land of a place: convex, in map metres. */
export const townOutlineOf = fixed((cell: Cell): Spot[] => {
  const { corners, middle, place } = cell
  const reach = reachOf(place) * 1000
  const size = sizeOf(cell)
  const isAllTown = place.setting !== 'country' && size < reach * 2 + 700
  if (isAllTown || isInCity(cell)) {
    const most = size * 1.9 * stretchAt(place.lat)
    const [x, y] = middle
    return clipRing(corners, edgesOfBox([x - most, y - most, x + most, y + most]))
  }
  // Towns end where their last streets do.
  const ground = groundOf(cell)
  const draw = drawsFrom(place.id)
  const side = () => reach * (0.85 + draw() * 0.35)
  const [east, north, west, south] = [side(), side(), -side(), -side()]
  const cut = 0.55 + draw() * 0.3
  const ring: Spot[] = [
    [east, north * cut],
    [east * cut, north],
    [west * cut, north],
    [west, north * cut],
    [west, south * cut],
    [west * cut, south],
    [east * cut, south],
    [east, south * cut],
  ]
  return clipRing(ring.map(ground.toSpot), edgesOfRing(corners))
})

export const streetPlanOf = kept(1200, (cell: Cell): StreetPlan => {
  const { place } = cell
  const { setting } = place
  const random = randomFrom(`plan ${place.id}`)
  const ground = groundOf(cell)
  const outline = townOutlineOf(cell).map(ground.toGround)
  const town = edgesOfRing(outline)

  const freeNames = shuffled(STREET_NAMES, random)
  const nameOf = ({ name }: StreetLine) =>
    name || `${freeNames.pop() ?? 'Park'} ${random.pick(STREET_TYPES[setting])}`
  const across: StreetLine[] = []
  const along: StreetLine[] = []
  for (const { name, from } of streetsOf(place)) {
    const index = across.length + along.length
    const spot = ground.toSpot([0, 0])
    const stretch = stretchAt(place.lat) * 1000
    const [u, v] = ground.toGround([spot[0] + from.x * stretch, spot[1] - from.y * stretch])
    if (index % 2) across.push({ at: u, name })
    else along.push({ at: v, name })
  }
  const [long, short] = SPACING[setting]
  const isVillage = !isBuiltUp(cell)
  const rows = isVillage ? along : spreadOut(along, long, range(outline.map(([, v]) => v)), random)
  const columns = isVillage
    ? across
    : spreadOut(across, short, range(outline.map(([u]) => u)), random)

  const uses = isVillage
    ? new Map<number, Lot>()
    : laidOut(cell, ground, rows, columns, town, random)
  const lotAt = (column: number, row: number) => uses.get(column * 1000 + row)
  const isOneGreen = (a: Lot | undefined, b: Lot | undefined) =>
    a !== undefined && a === b && a.name

  const streets: StreetPlan['streets'] = []
  const addStreet = (line: StreetLine, runs: [Spot, Spot][]) => {
    const name = nameOf(line)
    for (const run of runs) {
      for (const part of clipLine(run, town)) {
        const line = part.map(ground.toSpot)
        for (const dry of isCoastal(cell.id) ? dryParts(line) : [line]) {
          streets.push({ name, line: dry })
        }
      }
    }
  }
  const farAway = 1e5
  rows.forEach((row, j) => {
    const stops = [-farAway, ...columns.map(({ at }) => at), farAway]
    const runs = joinedRuns(stops, (i) => !isOneGreen(lotAt(i - 1, j - 1), lotAt(i - 1, j)))
    addStreet(
      row,
      runs.map(([from, to]) => [
        [from, row.at],
        [to, row.at],
      ]),
    )
  })
  columns.forEach((column, i) => {
    const stops = [-farAway, ...rows.map(({ at }) => at), farAway]
    const runs = joinedRuns(
      stops,
      (j) => !isOneGreen(lotAt(i - 1, j - 1), lotAt(i, j - 1)) && (isVillage || random.chance(0.8)),
    )
    addStreet(
      column,
      runs.map(([from, to]) => [
        [column.at, from],
        [column.at, to],
      ]),
    )
  })

  const blocks: Block[] = []
  const greens = new Map<Lot, Green>()
  for (const [key, lot] of uses) {
    const i = Math.floor(key / 1000)
    const j = key % 1000
    const from: Spot = [columns[i]?.at ?? 0, rows[j]?.at ?? 0]
    const to: Spot = [columns[i + 1]?.at ?? 0, rows[j + 1]?.at ?? 0]
    blocks.push({ id: key, from, to, use: lot.use })
    if (lot.use !== 'park' && lot.use !== 'school') continue
    const green = greens.get(lot)
    const [low, high] = green ? [green.ring[0] as Spot, green.ring[2] as Spot] : [from, to]
    const west = Math.min(low[0], from[0])
    const south = Math.min(low[1], from[1])
    const east = Math.max(high[0], to[0])
    const north = Math.max(high[1], to[1])
    const ring: Spot[] = [
      [west, south],
      [east, south],
      [east, north],
      [west, north],
    ]
    greens.set(lot, { use: lot.use, name: lot.name, ring, middle: [0, 0] })
  }
  return {
    ground,
    town,
    streets,
    greens: [...greens.values()].map((green) => {
      const ring = clipRing(green.ring, town)
      const middle = middleOf(ring)
      const oval = green.use === 'park' ? ovalIn(green.ring, ring) : undefined
      return {
        ...green,
        ring: ring.map(ground.toSpot),
        middle: ground.toSpot(middle),
        ...(oval && { oval: oval.map(ground.toSpot) }),
      }
    }),
    blocks,
  }
})

const OVAL_CORNERS = 28

/** Where a park is whole and large enough, people play football and cricket. */
function ovalIn([low, , high]: Spot[], ring: Spot[]): Spot[] | undefined {
  if (!low || !high || ring.length !== 4) return undefined
  const halfWide = (high[0] - low[0]) / 2
  const halfHigh = (high[1] - low[1]) / 2
  if (Math.min(halfWide, halfHigh) < 75) return undefined
  const [short, long] = [Math.min(halfWide, halfHigh) * 0.72, Math.max(halfWide, halfHigh) * 0.72]
  const length = Math.min(long, short * 1.3)
  return Array.from({ length: OVAL_CORNERS }, (_, index): Spot => {
    const angle = (index * 2 * Math.PI) / OVAL_CORNERS
    const [u, v] = halfWide > halfHigh ? [length, short] : [short, length]
    return [low[0] + halfWide + Math.cos(angle) * u, low[1] + halfHigh + Math.sin(angle) * v]
  })
}

const STEP_METRES = 60

/** A street without the stretches that would lie in the sea. */
function dryParts([from, to]: Spot[]): Spot[][] {
  if (!from || !to) return []
  const steps = Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]) / STEP_METRES)
  const spots = Array.from({ length: steps + 1 }, (_, step): Spot => {
    const share = step / steps
    return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share]
  })
  const stops = spots.map((_, step) => step)
  return joinedRuns(stops, (step) => !isSea(spots[step] as Spot)).map(([start, end]) => [
    spots[start] as Spot,
    spots[end] as Spot,
  ])
}

function joinedRuns(stops: number[], isOpen: (index: number) => boolean): [number, number][] {
  const runs: [number, number][] = []
  let start: number | undefined
  for (let index = 0; index + 1 < stops.length; index++) {
    if (isOpen(index)) start ??= stops[index]
    else if (start !== undefined) {
      runs.push([start, stops[index] as number])
      start = undefined
    }
  }
  if (start !== undefined) runs.push([start, stops.at(-1) as number])
  return runs
}

type Lot = { use: Use; name: string }

const PARKS = ['Reserve', 'Park', 'Gardens', 'Oval', 'Recreation Reserve']

/** What stands on each block, by `column * 1000 + row`. */
function laidOut(
  { place, middle }: Cell,
  ground: Ground,
  rows: StreetLine[],
  columns: StreetLine[],
  town: Edge[],
  random: Random,
) {
  const uses = new Map<number, Lot>()
  const homes: Lot = { use: 'homes', name: '' }
  const shops: Lot = { use: 'shops', name: '' }
  const shopsReach = { 'inner city': 170, suburb: 120, town: 160, country: 0 }[place.setting]
  const isCentre = /^(Melbourne|Sydney|Brisbane City|Perth|Adelaide)$/.test(place.name)
  for (let i = 0; i + 1 < columns.length; i++) {
    for (let j = 0; j + 1 < rows.length; j++) {
      const u = ((columns[i]?.at ?? 0) + (columns[i + 1]?.at ?? 0)) / 2
      const v = ((rows[j]?.at ?? 0) + (rows[j + 1]?.at ?? 0)) / 2
      if (!isInside([u, v], town)) continue
      const isShops = isCentre || Math.hypot(u, v) < shopsReach
      uses.set(i * 1000 + j, isShops ? shops : homes)
    }
  }
  const claim = (i: number, j: number, wide: number, high: number, lot: Lot) => {
    const keys: number[] = []
    for (let column = i; column < i + wide; column++) {
      for (let row = j; row < j + high; row++) keys.push(column * 1000 + row)
    }
    if (keys.every((key) => uses.get(key) === homes)) for (const key of keys) uses.set(key, lot)
  }
  for (const school of schoolsOf(place)) {
    const [x, y] = spotAt(school.position.lon, school.position.lat)
    const [u, v] = ground.toGround([x, y])
    const i = columns.findLastIndex(({ at }) => at <= u)
    const j = rows.findLastIndex(({ at }) => at <= v)
    claim(i, j, 1, school.level === 'Secondary' ? 3 : 2, { use: 'school', name: school.name })
  }
  const keys = [...uses.keys()]
  const parks = place.setting === 'country' ? 0 : Math.round(keys.length / 32 + random.next())
  for (let index = 0; index < parks && middle; index++) {
    const key = random.pick(keys)
    const name = `${random.pick([...STREET_NAMES, place.name])} ${random.pick(PARKS)}`
    const isLarge = random.chance(0.3)
    const [wide, high] = isLarge ? [2, random.whole(3, 5)] : [1, random.whole(1, 3)]
    claim(Math.floor(key / 1000), key % 1000, wide, high, { use: 'park', name })
  }
  return uses
}
