/**
 * Finds out where the places by the sea have land, and writes `shores.json`. To be run again when
 * the coast of the map or the size of the places changes.
 */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { isSea } from '../map/geography/nature'
import { spotAt } from '../map/mercator'
import { neighboursOf, type Offset } from './nearby'
import { kilometresBetween, type Place, places } from './places'
import { pointAt, reachOf } from './streets'

const WAYS = 24
const DIGITS = 15
const FEWEST_PEOPLE = 250

const isWet = (place: Place, offset: Offset) => {
  const { lat, lon } = pointAt(place, offset)
  return isSea(spotAt(lon, lat))
}

/** In fifteenths of the reach, up to the first water. */
function stepsToWater(place: Place, from: Offset, reach: number) {
  return Array.from({ length: WAYS }, (_, way) => {
    const angle = (way * 2 * Math.PI) / WAYS
    let steps = 0
    while (steps < DIGITS) {
      const away = ((steps + 1) / DIGITS) * reach
      const offset = { x: from.x + Math.cos(angle) * away, y: from.y + Math.sin(angle) * away }
      if (isWet(place, offset)) break
      steps++
    }
    return steps
  })
}

const GRID = [-0.9, -0.6, -0.3, 0, 0.3, 0.6, 0.9]

/** The spot with the most land around it that is still nearer to this place than to another. */
function driestMiddle(place: Place, reach: number) {
  const neighbours = neighboursOf(place)
  const candidates = GRID.flatMap((x) => GRID.map((y) => ({ x: x * reach, y: y * reach })))
  let best = { middle: { x: 0, y: 0 }, steps: stepsToWater(place, { x: 0, y: 0 }, reach), worth: 0 }
  for (const middle of candidates) {
    const point = pointAt(place, middle)
    const away = Math.hypot(middle.x, middle.y)
    if (neighbours.some((other) => kilometresBetween(other, point) < away * 1.3)) continue
    if (isWet(place, middle)) continue
    const steps = stepsToWater(place, middle, reach)
    const land = steps.reduce((sum, count) => sum + count ** 2, 0) / (WAYS * DIGITS ** 2)
    const worth = land - (0.25 * away) / reach
    if (worth > best.worth) best = { middle, steps, worth }
  }
  return best
}

const shores: Record<string, string> = {}
for (const place of places) {
  if (place.people < FEWEST_PEOPLE) continue
  const reach = reachOf(place)
  const steps = stepsToWater(place, { x: 0, y: 0 }, reach)
  if (steps.every((count) => count === DIGITS)) continue
  const { middle, steps: around } = driestMiddle(place, reach)
  const metres = [middle.x, middle.y].map((kilometres) => Math.round(kilometres * 1000))
  shores[place.id] = [...metres, around.map((count) => count.toString(16)).join('')].join(',')
}
writeFileSync(join(__dirname, 'shores.json'), `${JSON.stringify(shores, null, 2)}\n`)
console.info(`${Object.keys(shores).length} places by the sea`)
