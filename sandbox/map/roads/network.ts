import { capitals } from '../../country/places'
import { country } from '../cells'
import { curveThrough } from '../curve'
import { isSea } from '../geography/nature'
import { type Box, boxAround, type Spot, spotAt, stretchAt } from '../mercator'
import { once } from '../once'
import routes from './routes.json'

type Route = { kind: 'motorway' | 'highway' | 'rail'; name: string; sign?: string; by: number[] }

export type Way = {
  kind: Route['kind'] | 'main' | 'country'
  name: string
  sign?: string
  line: Spot[]
  box: Box
}

const distance = (a: Spot, b: Spot) => Math.hypot(a[0] - b[0], a[1] - b[1])
const between = (a: Spot, b: Spot, share: number): Spot => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
]

const PASSES_BY = { motorway: 0.3, highway: 0.12, rail: -0.16 }
const MOST_METRES_ASIDE = 600

/** Main routes run beside the middle of a place, where its shops are, not through it. */
function besidePlaces(path: number[], kind: Route['kind']): Spot[] {
  const { cells } = country()
  const middles = path.map((index) => (cells[index] as (typeof cells)[number]).middle)
  return middles.map((spot, index) => {
    const before = middles[index - 1]
    const after = middles[index + 1]
    if (!before || !after) return spot
    const length = distance(before, after) || 1
    const room = Math.min(distance(before, spot), distance(spot, after))
    const most = MOST_METRES_ASIDE * 1.25
    const aside = Math.max(-most, Math.min(most, room * PASSES_BY[kind]))
    return [
      spot[0] - ((after[1] - before[1]) / length) * aside,
      spot[1] + ((after[0] - before[0]) / length) * aside,
    ]
  })
}

const CENTRE_METRES = 1100

const centres = once(() =>
  Object.values(capitals).map(({ lon, lat }) => ({
    spot: spotAt(lon, lat),
    reach: CENTRE_METRES * stretchAt(lat),
  })),
)

/** Motorways end where the centre of a capital begins; ordinary roads go on from there. */
const isOutsideCentres = (spot: Spot) =>
  centres().every((centre) => distance(spot, centre.spot) > centre.reach)

/** Motorways, highways and railways of the whole country. */
export const mainRoutes = once((): Way[] => {
  const { cells } = country()
  const indexOf = new Map(cells.map(({ place, id }) => [place.id, id]))
  return (routes as Route[]).map(({ by, ...route }) => {
    const path = by.flatMap((id) => indexOf.get(id) ?? [])
    const way = curveThrough(besidePlaces(path, route.kind), 16)
    const line = route.kind === 'rail' ? way : way.filter(isOutsideCentres)
    return { ...route, line, box: boxAround(line) }
  })
})

export type Station = { name: string; spot: Spot }

/** One for each place a railway passes in and around a city. */
export const stations = once((): Station[] => {
  const { byPlace } = country()
  const found = new Map<number, Station>()
  for (const { kind, by } of routes as Route[]) {
    if (kind !== 'rail') continue
    const path = by.flatMap((id) => byPlace.get(id) ?? [])
    const spots = besidePlaces(
      path.map(({ id }) => id),
      kind,
    )
    path.forEach(({ place }, index) => {
      const spot = spots[index]
      if (place.isMetropolitan && spot && !found.has(place.id)) {
        found.set(place.id, { name: `${place.name} Station`, spot })
      }
    })
  }
  return [...found.values()]
})

const LONGEST_BRIDGE_METRES = 450
const STEP_METRES = 150

const passable = new Map<Way, boolean>()

/** Ordinary roads cross a creek or a narrow bay, but no harbour. */
export function isPassable(way: Way) {
  if (way.kind !== 'main' && way.kind !== 'country') return true
  const known = passable.get(way)
  if (known !== undefined) return known
  let wet = 0
  let longest = 0
  way.line.slice(1).forEach((to, index) => {
    const from = way.line[index] as Spot
    const steps = Math.min(60, Math.ceil(distance(from, to) / STEP_METRES))
    for (let step = 1; step <= steps; step++) {
      wet = isSea(between(from, to, step / steps)) ? wet + distance(from, to) / steps : 0
      longest = Math.max(longest, wet)
    }
  })
  passable.set(way, longest <= LONGEST_BRIDGE_METRES)
  return longest <= LONGEST_BRIDGE_METRES
}

/** Roads from the middle of one place to the next. */
export const links = once((): Way[] => {
  const { cells, net } = country()
  const found: Way[] = []
  for (const { id, middle, place } of cells) {
    const around = [...net.neighbors(id)]
    for (const other of around) {
      const to = cells[other]
      if (!to || other < id) continue
      const length = distance(middle, to.middle)
      // Where a third place lies between two, the road goes by way of that one.
      const isRoundabout = [...around, ...net.neighbors(other)].some((third) => {
        const spot = (cells[third] as (typeof cells)[number]).middle
        return Math.max(distance(spot, middle), distance(spot, to.middle)) < length * 0.999
      })
      if (isRoundabout) continue
      const isRural = place.setting === 'country' || to.place.setting === 'country'
      const name = `${(id % 2 ? place : to.place).name} Road`
      const line = isRural ? bent(middle, to.middle, id) : [middle, to.middle]
      found.push({ kind: isRural ? 'country' : 'main', name, line, box: boxAround(line) })
    }
  }
  return found
})

/** Country roads follow the land a little. */
function bent(from: Spot, to: Spot, seed: number): Spot[] {
  const aside = (share: number, part: number): Spot => {
    const [x, y] = between(from, to, share)
    const bend = Math.sin(seed * 12.9 + part * 4.1) * 0.06
    return [x - (to[1] - from[1]) * bend, y + (to[0] - from[0]) * bend]
  }
  return curveThrough([from, aside(0.3, 1), aside(0.65, 2), to], 5)
}
