import type { Spot } from './mercator'

/** From `b` to `c`, on a way that comes from `a` and goes on to `d`. */
const between = (a: number, b: number, c: number, d: number, t: number) =>
  0.5 *
  (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t)

/** A smooth line through all spots (Catmull-Rom). */
export function curveThrough(spots: Spot[], pieces = 8): Spot[] {
  const line: Spot[] = spots.slice(0, 1)
  for (let index = 1; index < spots.length; index++) {
    const b = spots[index - 1] as Spot
    const c = spots[index] as Spot
    const a = spots[index - 2] ?? b
    const d = spots[index + 1] ?? c
    for (let piece = 1; piece <= pieces; piece++) {
      const t = piece / pieces
      line.push([between(a[0], b[0], c[0], d[0], t), between(a[1], b[1], c[1], d[1], t)])
    }
  }
  return line
}

/** Rounds off the corners of a ring that is not closed (Chaikin). */
export const rounded = (ring: Spot[]): Spot[] =>
  ring.flatMap(([x, y], index): Spot[] => {
    const [nextX, nextY] = ring[(index + 1) % ring.length] as Spot
    return [
      [x * 0.75 + nextX * 0.25, y * 0.75 + nextY * 0.25],
      [x * 0.25 + nextX * 0.75, y * 0.25 + nextY * 0.75],
    ]
  })
