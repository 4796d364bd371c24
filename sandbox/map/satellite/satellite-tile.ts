import { renderAsync } from '@resvg/resvg-js'
import { type Cell, country } from '../cells'
import { natureIn, seaIn, shoreIn } from '../geography/nature'
import { meets, type Spot, type Tile } from '../mercator'
import { isPassable, links, mainRoutes } from '../roads/network'
import { isBuiltUp, streetPlanOf, townOutlineOf } from '../street-plan'
import { drawFields } from './fields'
import { developed } from './ground'
import { createInk, type Ink, SIDE } from './ink'
import { encodePng } from './png'
import { drawTown } from './town'

export const SATELLITE_ZOOMS = { least: 3, most: 19 }

/** One picture of the land from above. */
export async function satelliteTile(tile: Tile): Promise<Buffer> {
  const { z } = tile
  const ink = createInk(tile)
  drawFields(ink, z)
  drawNature(ink, tile)
  const cells = z < 8 ? [] : country().cells.filter(({ box }) => meets(box, ink.box))
  for (const cell of cells) {
    if (z < 13) drawTownFromAfar(ink, cell)
    else drawTown(ink, z, cell)
  }
  drawWays(ink, z)
  const drawing = await renderAsync(ink.drawing(), { font: { loadSystemFonts: false } })
  return encodePng(developed(tile, drawing.pixels), SIDE)
}

function drawNature(ink: Ink, tile: Tile) {
  for (const { geometry } of natureIn(tile, 'wood')) {
    ink.tileShape('ground', 'fill="#465a34" fill-opacity="0.8"', geometry as Spot[][])
  }
  for (const { geometry } of [...seaIn(tile), ...natureIn(tile, 'lake')]) {
    ink.tileShape('sea', 'fill="#2b5468"', geometry as Spot[][])
  }
  // Sand on the land side, shallow water on the other.
  for (const { geometry } of shoreIn(tile)) {
    const wide = (metres: number) => Math.min(90, Math.max(1, metres * ink.scale)).toFixed(1)
    const stroke = 'fill="none" stroke-linejoin="round" stroke-linecap="round"'
    ink.tileShape(
      'shore',
      `${stroke} stroke="#cdbb91" stroke-width="${wide(45)}"`,
      geometry as Spot[][],
    )
    for (const [metres, opacity] of [
      [420, 0.13],
      [220, 0.16],
      [90, 0.22],
    ] as const) {
      ink.tileShape(
        'shallow',
        `${stroke} stroke="#5f9a9c" stroke-opacity="${opacity}" stroke-width="${wide(metres)}"`,
        geometry as Spot[][],
      )
    }
  }
  for (const { geometry, tags } of natureIn(tile, 'river')) {
    const width = Math.max(0.8, Number(tags.metresWide) * 1.25 * ink.scale).toFixed(1)
    const style = `fill="none" stroke="#45604f" stroke-linejoin="round" stroke-width="${width}"`
    ink.tileShape('river', style, geometry as Spot[][])
  }
}

function drawTownFromAfar(ink: Ink, cell: Cell) {
  if (!isBuiltUp(cell)) return
  ink.fill('block', '#8a8a75" fill-opacity="0.85', townOutlineOf(cell))
  if (ink.scale < 0.02) return
  const { streets, greens } = streetPlanOf(cell)
  for (const { ring } of greens) ink.fill('yard', '#71834f', ring)
  for (const { line } of streets) ink.line('street', '#9b998b', 9, line)
}

const WAY = {
  motorway: { wide: 34, colour: '#8d8d89' },
  highway: { wide: 18, colour: '#8b8a85' },
  main: { wide: 17, colour: '#8a8985' },
  country: { wide: 9, colour: '#a39b8a' },
  rail: { wide: 10, colour: '#7f776c' },
}

function drawWays(ink: Ink, z: number) {
  if (z < 8) return
  const ways = z < 11 ? mainRoutes() : [...mainRoutes(), ...links()]
  for (const way of ways) {
    if (!meets(way.box, ink.box) || !isPassable(way)) continue
    const { wide, colour } = WAY[way.kind]
    if (way.kind === 'motorway') ink.line('road-verge', '#76855a', wide * 1.9, way.line)
    ink.line('road', colour, wide, way.line)
    if (z > 15 && way.kind !== 'country') {
      const isDashed = way.kind === 'main' || way.kind === 'highway'
      const colour = way.kind === 'rail' ? '#55504a' : '#d9d8d2'
      ink.line('road-line', colour, 0.8, way.line, isDashed ? [4, 9] : undefined)
    }
  }
}
