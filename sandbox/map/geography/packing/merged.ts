import type { Cell } from '../../cells'
import type { Spot } from '../../mercator'

/** A spot as one number, to the metre. */
const keyOf = ([x, y]: Spot) => Math.round(x) * 2 ** 26 + Math.round(y)

/** The outlines of the ground that neighbouring cells cover together. */
export function mergedRings(cells: Cell[]): Spot[][] {
  const next = new Map<number, Map<number, Spot>>()
  for (const { corners } of cells) {
    corners.forEach((from, index) => {
      const to = corners[(index + 1) % corners.length] as Spot
      const [a, b] = [keyOf(from), keyOf(to)]
      if (a === b) return
      // An edge that two cells share runs both ways, and is inside.
      if (next.get(b)?.delete(a)) return
      const onward = next.get(a) ?? new Map<number, Spot>()
      next.set(a, onward.set(b, to))
    })
  }
  const rings: Spot[][] = []
  for (const start of next.keys()) {
    for (;;) {
      const ring: Spot[] = []
      let at = start
      for (;;) {
        const onward = next.get(at)
        const [step] = onward ?? []
        if (!step) break
        onward?.delete(step[0])
        ring.push(step[1])
        at = step[0]
      }
      if (ring.length < 3) break
      rings.push(ring)
    }
  }
  return rings
}
