/** Metres of the web map projection, east and south of its north-west corner. */
export type Spot = [x: number, y: number]

/** West, north, east and south edge. */
export type Box = [west: number, north: number, east: number, south: number]

export type Tile = { z: number; x: number; y: number }

export const WORLD = 40_075_016.686

export function spotAt(lon: number, lat: number): Spot {
  const sine = Math.sin((lat * Math.PI) / 180)
  return [
    (lon / 360 + 0.5) * WORLD,
    (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * WORLD,
  ]
}

export function degreesAt([x, y]: Spot): [lon: number, lat: number] {
  const angle = Math.PI * (1 - (2 * y) / WORLD)
  return [(x / WORLD - 0.5) * 360, (Math.atan(Math.sinh(angle)) * 180) / Math.PI]
}

/** The projection draws everything larger the farther it lies from the equator. */
export const stretchAt = (lat: number) => 1 / Math.cos((lat * Math.PI) / 180)

/** Tile coordinates run from 0 to this, as the vector tile format has it. */
export const EXTENT = 4096

/** The area of a tile, with a margin in tile coordinates. */
export function boxOfTile({ z, x, y }: Tile, margin = 0): Box {
  const size = WORLD / 2 ** z
  const extra = (size * margin) / EXTENT
  return [x * size - extra, y * size - extra, (x + 1) * size + extra, (y + 1) * size + extra]
}

export const tileAt = ([x, y]: Spot, z: number): Tile => ({
  z,
  x: Math.floor((x / WORLD) * 2 ** z),
  y: Math.floor((y / WORLD) * 2 ** z),
})

export const meets = (a: Box, b: Box) =>
  a[0] <= b[2] && a[2] >= b[0] && a[1] <= b[3] && a[3] >= b[1]

export function boxAround(spots: Spot[]): Box {
  const box: Box = [Infinity, Infinity, -Infinity, -Infinity]
  for (const [x, y] of spots) {
    if (x < box[0]) box[0] = x
    if (y < box[1]) box[1] = y
    if (x > box[2]) box[2] = x
    if (y > box[3]) box[3] = y
  }
  return box
}
