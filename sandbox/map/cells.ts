import { Delaunay } from 'd3-delaunay'
import { type Place, places } from '../country/places'
import { drawsFrom } from '../country/random'
import { type Box, boxAround, type Spot, spotAt } from './mercator'
import { once } from './once'

/** The ground that lies nearer to a place than to any other. */
export type Cell = {
  /** Its position in the list it came with. */
  id: number
  place: Place
  middle: Spot
  /** Convex. */
  corners: Spot[]
  box: Box
}

const AROUND_AUSTRALIA: Box = boxAround([spotAt(105, -4), spotAt(166, -50)])

/** Some places share a position, and each needs ground of its own. */
function middlesOf(list: Place[]): Spot[] {
  const taken = new Set<string>()
  return list.map(({ id, lat, lon }) => {
    const key = `${lat} ${lon}`
    const [x, y] = spotAt(lon, lat)
    if (!taken.has(key)) {
      taken.add(key)
      return [x, y]
    }
    const turn = drawsFrom(id)() * 2 * Math.PI
    return [x + Math.cos(turn) * 300, y + Math.sin(turn) * 300]
  })
}

function cellsOf(list: Place[]) {
  const middles = middlesOf(list)
  const net = Delaunay.from(middles)
  const voronoi = net.voronoi(AROUND_AUSTRALIA)
  const cells = list.map((place, index): Cell => {
    const corners = ((voronoi.cellPolygon(index) ?? []) as Spot[]).slice(1)
    return { id: index, place, middle: middles[index] as Spot, corners, box: boxAround(corners) }
  })
  return { cells, net }
}

/** Regardless of state borders: towns on a border share streets. */
export const country = once(() => {
  const { cells, net } = cellsOf(places)
  return { cells, net, byPlace: new Map(cells.map((cell) => [cell.place.id, cell])) }
})

export const cellsByState = once(() => {
  const states = [...new Set(places.map(({ state }) => state))]
  return new Map(
    states.map((state) => [state, cellsOf(places.filter((place) => place.state === state))]),
  )
})
