import type { Box, Spot } from './mercator'

/** A straight edge: spots with `x * toX + y * toY >= least` lie on its inner side. */
export type Edge = { toX: number; toY: number; least: number }

export const edgesOfBox = ([west, north, east, south]: Box): Edge[] => [
  { toX: 1, toY: 0, least: west },
  { toX: 0, toY: 1, least: north },
  { toX: -1, toY: 0, least: -east },
  { toX: 0, toY: -1, least: -south },
]

/** The edges of a convex ring that runs either way around. */
export function edgesOfRing(ring: Spot[]): Edge[] {
  const [middleX, middleY] = middleOf(ring)
  return ring.map(([x0, y0], index) => {
    const [x1, y1] = ring[(index + 1) % ring.length] as Spot
    const toX = y0 - y1
    const toY = x1 - x0
    const least = toX * x0 + toY * y0
    const isInward = toX * middleX + toY * middleY >= least
    return isInward ? { toX, toY, least } : { toX: -toX, toY: -toY, least: -least }
  })
}

export const middleOf = (ring: Spot[]): Spot => [
  ring.reduce((sum, [x]) => sum + x, 0) / ring.length,
  ring.reduce((sum, [, y]) => sum + y, 0) / ring.length,
]

const depth = ([x, y]: Spot, { toX, toY, least }: Edge) => x * toX + y * toY - least

export const isInside = (spot: Spot, edges: Edge[]) => edges.every((edge) => depth(spot, edge) >= 0)

const at = ([x0, y0]: Spot, [x1, y1]: Spot, share: number): Spot => [
  x0 + (x1 - x0) * share,
  y0 + (y1 - y0) * share,
]

/** The part of a polygon ring inside all edges; the ring need not be closed. */
export function clipRing(ring: Spot[], edges: Edge[]): Spot[] {
  let corners = ring
  for (const edge of edges) {
    const kept: Spot[] = []
    let before = corners.at(-1)
    let depthBefore = before ? depth(before, edge) : 0
    for (const corner of corners) {
      const depthHere = depth(corner, edge)
      if (before && depthHere >= 0 !== depthBefore >= 0) {
        kept.push(at(before, corner, depthBefore / (depthBefore - depthHere)))
      }
      if (depthHere >= 0) kept.push(corner)
      before = corner
      depthBefore = depthHere
    }
    corners = kept
    if (!corners.length) break
  }
  return corners
}

/** The parts of a line inside all edges. */
export function clipLine(line: Spot[], edges: Edge[]): Spot[][] {
  const parts: Spot[][] = []
  let part: Spot[] = []
  for (let index = 1; index < line.length; index++) {
    const start = line[index - 1] as Spot
    const end = line[index] as Spot
    let from = 0
    let to = 1
    for (const edge of edges) {
      const a = depth(start, edge)
      const b = depth(end, edge)
      if (a < 0 && b < 0) to = -1
      else if (a < 0) from = Math.max(from, a / (a - b))
      else if (b < 0) to = Math.min(to, a / (a - b))
    }
    if (from >= to) continue
    if (!part.length) part.push(at(start, end, from))
    part.push(to === 1 ? end : at(start, end, to))
    if (to < 1) {
      parts.push(part)
      part = []
    }
  }
  if (part.length > 1) parts.push(part)
  return parts
}
