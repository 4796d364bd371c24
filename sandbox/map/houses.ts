import { homeAt, positionOfHome } from '../country/homes'
import { housingOf } from '../country/housing'
import { kept } from '../country/kept'
import { drawsFrom } from '../country/random'
import type { Cell } from './cells'
import { isInside, middleOf } from './clip'
import { isCoastal } from './coastal'
import { isSea } from './geography/nature'
import { boxAround, meets, type Spot, spotAt } from './mercator'
import { links, mainRoutes } from './roads/network'
import { type Block, isBuiltUp, streetPlanOf } from './street-plan'

/** A building, in ground metres of its place. */
export type House = {
  from: Spot
  to: Spot
  /** Picks the colour of its roof, from 0 to 1. */
  tone: number
  isLarge: boolean
  /** On which side its garden lies. */
  isGardenNorth: boolean
}

const ROAD_HALF = 8.5

/** How wide the plots are, in metres. */
const PLOT: Record<string, [number, number]> = {
  'inner city': [7.5, 12],
  suburb: [13, 19],
  town: [16, 26],
  country: [22, 40],
}

/** The buildings on a block. */
export function housesOn(cell: Cell, block: Block): House[] {
  const { ground, town } = streetPlanOf(cell)
  const isClear = clearOfRoads(cell)
  const draw = drawsFrom(cell.place.id * 100_003 + block.id)
  const houses = block.use === 'shops' ? shopsOn(block, draw) : homesOn(block, cell, draw)
  return houses.filter((house) => {
    const middle = middleOf([house.from, house.to])
    if (!isInside(middle, town) || !isClear(middle, house)) return false
    return !isCoastal(cell.id) || !isSea(ground.toSpot(middle))
  })
}

/** The scattered houses of a place that has no blocks: one where each of its homes is. */
export const farmhousesOf = kept(300, (cell: Cell): House[] => {
  const { place } = cell
  if (isBuiltUp(cell)) return []
  const { toGround } = streetPlanOf(cell).ground
  return Array.from({ length: housingOf(place).homes }, (_, number) => {
    const { lon, lat } = positionOfHome(homeAt(place, number))
    const [u, v] = toGround(spotAt(lon, lat))
    const draw = drawsFrom(place.id * 1009 + number)
    const [wide, deep] = [7 + draw() * 3, 5 + draw() * 3]
    return {
      from: [u - wide, v - deep],
      to: [u + wide, v + deep],
      tone: draw(),
      isLarge: false,
      isGardenNorth: draw() > 0.5,
    }
  })
})

const sizeOf = ({ from, to }: Block): Spot => [
  to[0] - from[0] - 2 * ROAD_HALF,
  to[1] - from[1] - 2 * ROAD_HALF,
]

function homesOn(block: Block, { place }: Cell, draw: () => number): House[] {
  if (block.use !== 'homes') return []
  const [long, across] = sizeOf(block)
  const [least = 14, most = 20] = PLOT[place.setting] ?? []
  const houses: House[] = []
  const isDouble = across > 48
  const depth = isDouble ? across / 2 : across
  for (const isNorth of isDouble ? [false, true] : [false]) {
    let at = 0
    while (at < long - least) {
      const wide = Math.min(long - at, least + draw() * (most - least))
      const gap = place.setting === 'inner city' ? 0.5 : 1.5 + draw() * 1.5
      const front = 4 + draw() * 4
      const deep = Math.min(depth - front - 6, 12 + draw() * 12)
      const tone = draw()
      if (draw() > 0.04 && deep > 5) {
        const south = isNorth ? across - front - deep : front
        const from: Spot = [block.from[0] + ROAD_HALF + at + gap, block.from[1] + ROAD_HALF + south]
        houses.push({
          from,
          to: [from[0] + wide - 2 * gap, from[1] + deep],
          tone,
          isLarge: false,
          isGardenNorth: !isNorth,
        })
      }
      at += wide
    }
  }
  return houses
}

function shopsOn(block: Block, draw: () => number): House[] {
  const [long, across] = sizeOf(block)
  const houses: House[] = []
  const rows = across > 60 ? 2 : 1
  for (let row = 0; row < rows; row++) {
    for (let at = 0; at < long - 12; ) {
      const wide = Math.min(long - at, 12 + draw() ** 2 * 34)
      const deep = (across / rows) * (0.7 + draw() * 0.28)
      const south = row ? across - deep : 0
      const from: Spot = [block.from[0] + ROAD_HALF + at, block.from[1] + ROAD_HALF + south]
      houses.push({
        from,
        to: [from[0] + wide - 1, from[1] + deep],
        tone: draw(),
        isLarge: true,
        isGardenNorth: true,
      })
      at += wide
    }
  }
  return houses
}

const KEEPS_CLEAR = { motorway: 26, highway: 18, rail: 14, main: 11, country: 10 }

/** Nobody builds on the main roads that cut through the blocks. */
const clearOfRoads = kept(300, (cell: Cell) => {
  const { toGround } = streetPlanOf(cell).ground
  const sides = [...mainRoutes(), ...links()]
    .filter(({ box }) => meets(box, cell.box))
    .flatMap(({ kind, line }) =>
      line.slice(1).flatMap((end, index) => {
        const start = line[index] as Spot
        if (!meets(boxAround([start, end]), cell.box)) return []
        return [{ from: toGround(start), to: toGround(end), room: KEEPS_CLEAR[kind] }]
      }),
    )
  return ([x, y]: Spot, { from: low, to: high }: House) => {
    const half = Math.min(high[0] - low[0], high[1] - low[1]) / 2
    return sides.every(({ from, to, room }) => {
      const dx = to[0] - from[0]
      const dy = to[1] - from[1]
      const along = ((x - from[0]) * dx + (y - from[1]) * dy) / (dx * dx + dy * dy || 1)
      const share = Math.max(0, Math.min(1, along))
      return Math.hypot(x - from[0] - dx * share, y - from[1] - dy * share) > room + half
    })
  }
})
