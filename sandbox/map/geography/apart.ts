import { type Box, boxAround, meets, type Spot } from '../mercator'

function isInRing([x, y]: Spot, ring: Spot[]) {
  let isIn = false
  for (let index = 0, last = ring.length - 1; index < ring.length; last = index++) {
    const [x0, y0] = ring[last] as Spot
    const [x1, y1] = ring[index] as Spot
    if (y0 > y !== y1 > y && x < x0 + ((y - y0) / (y1 - y0)) * (x1 - x0)) isIn = !isIn
  }
  return isIn
}

const side = (a: Spot, b: Spot, c: Spot) =>
  (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0])

const doCross = (one: Spot[], other: Spot[]) =>
  one.some((b, i) => {
    const a = one[i - 1]
    return (
      a !== undefined &&
      other.some((d, j) => {
        const c = other[j - 1]
        return (
          c !== undefined && side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0
        )
      })
    )
  })

/**
 * Seen from afar, simplified islands run into the mainland. Map drawers that meet such holes in the
 * sea flood whole countries, so the smaller ring of each pair is left out.
 */
export function apart(rings: Spot[][]): Spot[][] {
  const kept: { ring: Spot[]; box: Box }[] = []
  const bySize = rings
    .filter((ring) => ring.length > 3)
    .map((ring) => ({ ring, box: boxAround(ring) }))
    .sort((a, b) => sizeOf(b.box) - sizeOf(a.box))
  for (const next of bySize) {
    const isOnOther = kept.some(
      ({ ring, box }) =>
        meets(box, next.box) && (isInRing(next.ring[0] as Spot, ring) || doCross(next.ring, ring)),
    )
    if (!isOnOther) kept.push(next)
  }
  return kept.map(({ ring }) => ring)
}

const sizeOf = ([west, north, east, south]: Box) => (east - west) * (south - north)
