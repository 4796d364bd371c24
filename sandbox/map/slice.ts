import type { Edge } from './clip'
import type { Spot } from './mercator'

/** The inner part of a ring between two crossings of an edge. */
type Chain = { spots: Spot[]; next?: Chain; isDone?: boolean }

type End = { at: number; chain: Chain; isStart: boolean }

/** Cuts rings along an edge into clean separate ones, with nothing left running along the cut. */
function sliceOnce(rings: Spot[][], { toX, toY, least }: Edge): Spot[][] {
  const whole: Spot[][] = []
  const ends: End[] = []
  const depthOf = ([x, y]: Spot) => x * toX + y * toY - least
  for (const ring of rings) {
    const depths = ring.map(depthOf)
    const entry = depths.findIndex((depth, index) => depth >= 0 && (depths.at(index - 1) ?? 0) < 0)
    if (entry < 0) {
      if ((depths[0] ?? -1) >= 0) whole.push(ring)
      continue
    }
    let chain: Chain | undefined
    for (let step = 0; step < ring.length; step++) {
      const index = (entry + step) % ring.length
      const before = (index + ring.length - 1) % ring.length
      const depth = depths[index] as number
      const depthBefore = depths[before] as number
      if (depth >= 0 !== depthBefore >= 0) {
        const [x0, y0] = ring[before] as Spot
        const [x1, y1] = ring[index] as Spot
        const share = depthBefore / (depthBefore - depth)
        const crossing: Spot = [x0 + (x1 - x0) * share, y0 + (y1 - y0) * share]
        const at = crossing[1] * toX - crossing[0] * toY
        const isStart = depth >= 0
        if (isStart) chain = { spots: [] }
        chain?.spots.push(crossing)
        if (chain) ends.push({ at, chain, isStart })
      }
      if (depth >= 0) chain?.spots.push(ring[index] as Spot)
    }
  }
  // Along the cut, land lies between the first and second crossing, the third and fourth, …
  ends.sort((a, b) => a.at - b.at)
  for (let index = 0; index + 1 < ends.length; index += 2) {
    const [one, other] = [ends[index] as End, ends[index + 1] as End]
    if (one.isStart === other.isStart) continue
    const [leaving, entering] = one.isStart ? [other, one] : [one, other]
    leaving.chain.next = entering.chain
  }
  for (const { chain } of ends) {
    const ring: Spot[] = []
    for (let at: Chain | undefined = chain; at && !at.isDone; at = at.next) {
      at.isDone = true
      ring.push(...at.spots)
    }
    if (ring.length > 2) whole.push(ring)
  }
  return whole
}

/** The parts of an area inside all edges; its rings are not closed. */
export function slice(rings: Spot[][], edges: Edge[]): Spot[][] {
  let parts = rings
  for (const edge of edges) parts = sliceOnce(parts, edge)
  return parts
}
