/**
 * Makes australia.pbf from the coast, lake, river and border lines of GSHHG, as the Generic Mapping
 * Tools print them (Debian: gmt, gmt-gshhg-full). Only needed again when this folder changes:
 *   npx tsx sandbox/map/geography/packing/pack.ts
 */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { PbfWriter } from 'pbf'
import { curveThrough, rounded } from '../../curve'
import { DEGREE_STEPS, type Line, Shape } from '../shape'
import { areasOn } from './areas'
import { capitalGrounds, cityRivers } from './city-rivers'
import { joined, keyOf, linesOf } from './gmt-lines'
import { METRES_PER_DEGREE, simplified, toleranceAt } from './simplified'
import { stateGrounds } from './state-grounds'
import { woods } from './woods'

function squareKilometres(ring: Line) {
  let twice = 0
  for (let index = 1; index < ring.length; index++) {
    const [x0, y0] = ring[index - 1] as [number, number]
    const [x1, y1] = ring[index] as [number, number]
    twice += x0 * y1 - x1 * y0
  }
  const latitude = ((ring[0]?.[1] ?? 0) * Math.PI) / 180
  return (Math.abs(twice / 2) * METRES_PER_DEGREE ** 2 * Math.cos(latitude)) / 1e6
}

const out = new PbfWriter()

function write(kind: Shape, line: Line, metresWide = 0) {
  const steps = line.map((point) => point.map((part) => Math.round(part * DEGREE_STEPS)))
  const moves = steps.flatMap(([x = 0, y = 0], index) => {
    const [fromX = 0, fromY = 0] = steps[index - 1] ?? []
    return [x - fromX, y - fromY]
  })
  out.writeVarintField(Shape.metresWide, metresWide)
  out.writePackedSVarint(kind, moves)
}

const AUSTRALIA = '112/160/-44.5/-9.9'
const NEIGHBOURS = '90/180/-50/4'
const isClosed = (line: Line) => keyOf(line[0]) === keyOf(line.at(-1))
const isAustralian = (ring: Line) =>
  ring.every(([lon, lat]) => lon < 154.5 && lat < -9.95 && !(lat > -11.2 && lon < 130))
const within = (metres: number) => () => metres

/** Close up, the square steps of the coast data would show. */
function smooth(ring: Line): Line {
  const soft = rounded(rounded(simplified(ring, within(25)).slice(0, -1)))
  return [...soft, soft[0] as [number, number]]
}

const coast = joined(linesOf(AUSTRALIA, '-Df', '-W1/0.1p', '-A0/0/1'))
  .filter(isClosed)
  .filter(isAustralian)
for (const ring of coast) {
  const isBigEnough = squareKilometres(ring) > (toleranceAt(ring[0] ?? [0, 0]) > 60 ? 2 : 0.04)
  const shape = isBigEnough ? simplified(smooth(ring), toleranceAt) : []
  if (shape.length > 3) write(Shape.coast, shape)
}

const lakes = joined(linesOf(AUSTRALIA, '-Df', '-W2/0.1p', '-A0/2/2')).filter(isClosed)
for (const ring of lakes) write(Shape.lake, simplified(ring, within(60)))

const borders = joined(linesOf(AUSTRALIA, '-Df', '-N2'))
  .filter((line) => line.length > 2)
  .map((line) => simplified(line, within(30)))
for (const line of borders) write(Shape.border, line)

const rivers = joined(linesOf(AUSTRALIA, '-Df', '-Ia'))
const isAtCapital = ([lon, lat]: [number, number]) =>
  capitalGrounds.some(
    ([west, south, east, north]) => lon > west && lon < east && lat > south && lat < north,
  )
for (const line of rivers) {
  const mouth = line.findIndex(isAtCapital)
  const rest =
    mouth < 0 ? line : isAtCapital(line[0] as [number, number]) ? [] : line.slice(0, mouth)
  if (rest.length > 1) write(Shape.river, simplified(rest, within(100)), 40)
}
for (const { line, metresWide } of cityRivers) {
  write(Shape.river, curveThrough(line, 6), metresWide)
}

const shores = joined(linesOf(NEIGHBOURS, '-Di', '-W1/0.1p', '-A300/0/1')).filter(isClosed)
for (const ring of shores) {
  const isOurs = ring.some(([lon, lat]) => lon > 112 && lon < 154.5 && lat < -10.5)
  if (!isOurs) write(Shape.neighbour, simplified(ring, within(1500)))
}

for (const ring of woods()) write(Shape.wood, simplified(ring, within(60)))

const roughCoast = coast
  .filter((ring) => squareKilometres(ring) > 4)
  .map((ring) => simplified(ring, within(400)))
for (const { rings, ...area } of areasOn(roughCoast, stateGrounds(borders))) {
  out.writeStringField(Shape.area, JSON.stringify(area))
  for (const ring of rings) write(Shape.areaRing, ring)
}

writeFileSync(join(__dirname, '../australia.pbf'), out.finish())
