import { drawsFrom } from '../../country/random'
import type { Cell } from '../cells'
import { type Edge, edgesOfRing, isInside } from '../clip'
import { farmhousesOf, type House, housesOn } from '../houses'
import { boxAround, meets, type Spot } from '../mercator'
import { type Block, cornersOf, type Ground, streetPlanOf } from '../street-plan'
import type { Ink } from './ink'

/** Each roof in the sun, and its side away from it. */
const ROOFS = [
  ['#a9674a', '#8a5139'],
  ['#b57a58', '#955f43'],
  ['#6b6c6d', '#555658'],
  ['#7f8386', '#676b6f'],
  ['#a7a9a6', '#8b8e8c'],
  ['#c6c0b2', '#a9a396'],
  ['#8a6a55', '#6f5443'],
  ['#5d6066', '#4b4e54'],
] as const

const LARGE_ROOFS = ['#c4c4c0', '#aeb1b1', '#d3d1c9', '#9a9c9b', '#b7b0a2']
const YARDS = ['#878c62', '#7b875a', '#918d68', '#738055', '#9a9370']
const TREES = ['#3d5230', '#4a6038', '#56693f', '#445a3a']

/** The streets, roofs and gardens of a place. */
export function drawTown(ink: Ink, z: number, cell: Cell) {
  const plan = streetPlanOf(cell)
  const { ground, streets, greens, blocks } = plan
  for (const { line } of streets) ink.line('street', '#8b8b87', 8.5, line)
  for (const { use, ring, oval } of greens) {
    ink.fill('yard', use === 'park' ? '#6f8450' : '#8f9560', ring)
    if (oval) ink.fill('oval', '#8c9f5c', oval)
  }
  for (const house of farmhousesOf(cell)) {
    drawHouse(ink, z, ground, house)
    const garden = { id: 0, from: outwards(house.from, -22), to: outwards(house.to, 22) }
    const draw = drawsFrom(Math.round(house.from[0] * 100))
    if (z > 14) drawTrees(ink, z, { ...garden, use: 'park' }, ground, draw, [])
  }
  const ovals = greens.flatMap(({ oval }) => (oval ? [edgesOfRing(oval)] : []))
  for (const block of blocks) {
    const corners = cornersOf(block).map(ground.toSpot)
    if (!meets(boxAround(corners), ink.box)) continue
    const draw = drawsFrom(cell.place.id * 31 + block.id)
    const lawn = z < 14 ? '#84866a' : (YARDS[Math.floor(draw() * 5)] ?? '')
    const colour = block.use === 'shops' ? '#9b978b' : lawn
    if (block.use === 'homes' || block.use === 'shops') ink.fill('block', colour, corners)
    if (z < 14) drawRoofRows(ink, block, ground, draw)
    else for (const house of housesOn(cell, block)) drawHouse(ink, z, ground, house)
    if (z > 14) drawTrees(ink, z, block, ground, draw, ovals)
  }
}

const outwards = ([u, v]: Spot, metres: number): Spot => [u + metres, v + metres]

/** From afar a row of houses is a broken line. */
function drawRoofRows(ink: Ink, { from, to, use }: Block, { toSpot }: Ground, draw: () => number) {
  if (use !== 'homes' && use !== 'shops') return
  for (const share of [0.27, 0.73]) {
    const v = from[1] + (to[1] - from[1]) * share
    const [, roof] = ROOFS[Math.floor(draw() * ROOFS.length)] ?? ROOFS[0]
    ink.line(
      'roof',
      `${roof}" stroke-opacity="0.55`,
      13,
      [toSpot([from[0] + 10, v]), toSpot([to[0] - 10, v])],
      [11, 11],
    )
  }
}

const SHADOW_METRES = 2.6
const POOL_SHARE = 0.14

function drawHouse(ink: Ink, z: number, { toSpot }: Ground, house: House) {
  const { from, to, tone, isLarge } = house
  const corners = cornersOf(house)
  const spots = corners.map(toSpot)
  if (!meets(boxAround(spots), ink.box)) return
  if (isLarge) {
    ink.fill('roof', LARGE_ROOFS[Math.floor(tone * LARGE_ROOFS.length)] ?? '#c4c4c0', spots)
  } else {
    const [light, dark] = ROOFS[Math.floor(tone * ROOFS.length)] ?? ROOFS[0]
    ink.fill('roof', light, spots)
    if (z > 14) ink.fill('roof-side', dark, hipOf(from, to).map(toSpot))
  }
  if (z < 15) return
  if (z > 15 && !isLarge && tone % 0.125 < POOL_SHARE * 0.125) drawPool(ink, toSpot, house)
  // The sun stands in the north: shadows fall to the south-east.
  const away = SHADOW_METRES * (isLarge ? 2 : 1)
  const shadow = spots.map(([x, y]): Spot => [x + away * 0.7, y + away])
  ink.fill('shadow', '#2d3327" fill-opacity="0.45', shadow)
}

function drawPool(ink: Ink, toSpot: Ground['toSpot'], { from, to, isGardenNorth }: House) {
  const u = from[0] + (to[0] - from[0]) * 0.4
  const v = isGardenNorth ? to[1] + 2 : from[1] - 9
  const around = (rim: number) =>
    cornersOf({ from: [u - rim, v - rim], to: [u + 4 + rim, v + 7 + rim] }).map(toSpot)
  ink.fill('pool', '#c9c4b6', around(1))
  ink.fill('pool', '#5fb3c4', around(0))
}

/** Two of the four faces of a hipped roof. */
function hipOf(from: Spot, to: Spot): Spot[] {
  const wide = to[0] - from[0]
  const high = to[1] - from[1]
  const half = Math.min(wide, high) / 2
  const ridge: Spot[] =
    wide > high
      ? [
          [from[0] + half, from[1] + half],
          [to[0] - half, from[1] + half],
        ]
      : [
          [from[0] + half, from[1] + half],
          [from[0] + half, to[1] - half],
        ]
  return wide > high
    ? [from, [to[0], from[1]], to, ridge[1] as Spot, ridge[0] as Spot]
    : [[to[0], from[1]], to, [from[0], to[1]], ridge[1] as Spot, ridge[0] as Spot, [to[0], from[1]]]
}

const TREE_CORNERS = 7

/** Trees to a hectare. */
const TREES_ON = { homes: 26, shops: 5, park: 34, school: 14 }

/** In a block of homes most trees stand in the back gardens; others line the street. */
function placeAcross(use: Block['use'], draw: () => number) {
  if (use === 'park' || use === 'school') return draw()
  const isInGarden = use === 'homes' && draw() < 0.7
  return isInGarden ? 0.5 + (draw() - 0.5) * 0.3 : draw() < 0.5 ? 0.05 : 0.95
}

function drawTrees(
  ink: Ink,
  z: number,
  { from, to, use }: Block,
  { toSpot }: Ground,
  draw: () => number,
  ovals: Edge[][],
) {
  const wide = to[0] - from[0]
  const high = to[1] - from[1]
  const count = Math.round((wide * high * TREES_ON[use]) / 10_000)
  for (let index = 0; index < count; index++) {
    const u = draw()
    const v = placeAcross(use, draw)
    const size = 2 + draw() * 3.4
    const turn = draw()
    const middle: Spot = [from[0] + u * wide, from[1] + v * high]
    if (use === 'park' && ovals.some((oval) => isInside(toSpot(middle), oval))) continue
    const corners = z < 16 ? 4 : TREE_CORNERS
    const ring = Array.from({ length: corners }, (_, corner): Spot => {
      const angle = ((corner + turn) * 2 * Math.PI) / corners
      const reach = size * (0.8 + 0.35 * Math.abs(Math.sin(angle * 2 + turn * 9)))
      return toSpot([middle[0] + Math.cos(angle) * reach, middle[1] + Math.sin(angle) * reach])
    })
    ink.fill('tree', TREES[Math.floor(turn * TREES.length)] ?? '#3d5230', ring)
    if (z > 15) {
      const shadow = ring.map(([x, y]): Spot => [x + 1.8, y + 2.4])
      ink.fill('shadow', '#2d3327" fill-opacity="0.45', shadow)
    }
  }
}
