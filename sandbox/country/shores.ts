import type { Offset } from './nearby'
import shores from './shores.json'

/** The land of a place by the sea: a middle on dry ground, and how far it is to the water. */
export type Shore = { middle: Offset; toWater: number[] }

const traced: Record<string, string> = shores

const DIGITS = 15

/** Read as "east,north,distances": metres, and a hexadecimal digit for each way around the compass. */
export function shoreOf(placeId: number, reach: number): Shore | undefined {
  const [east, north, distances] = traced[placeId]?.split(',') ?? []
  if (!distances) return undefined
  return {
    middle: { x: Number(east) / 1000, y: Number(north) / 1000 },
    toWater: [...distances].map((digit) => (Number.parseInt(digit, 16) / DIGITS) * reach),
  }
}

/** Whether a way from the middle ends on land. */
export function isOnLand({ toWater }: Shore, { x, y }: Offset) {
  const turn = (Math.atan2(y, x) / (2 * Math.PI) + 1) * toWater.length
  const before = toWater[Math.floor(turn) % toWater.length] ?? 0
  const after = toWater[Math.ceil(turn) % toWater.length] ?? 0
  return Math.hypot(x, y) < Math.min(before, after)
}
