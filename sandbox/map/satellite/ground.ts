import { greennessAt } from '../climate'
import { boxOfTile, degreesAt, type Tile } from '../mercator'
import { noiseAt } from '../noise'
import { once } from '../once'
import { SIDE } from './ink'

/** Bare land from the driest to the wettest, as red, green and blue. */
const SOILS: [number, number, number][] = [
  [171, 106, 66],
  [176, 128, 84],
  [164, 146, 98],
  [146, 141, 92],
  [120, 129, 78],
  [92, 112, 62],
  [66, 88, 48],
]

const GRID = 16

const { floor } = Math

/** The colour of the bare land at the corners of a grid over the tile. */
function soilGrid(tile: Tile) {
  const [west, north, east, south] = boxOfTile(tile)
  const colours = new Float32Array((GRID + 1) ** 2 * 3)
  for (let row = 0; row <= GRID; row++) {
    for (let column = 0; column <= GRID; column++) {
      const x = west + ((east - west) * column) / GRID
      const y = north + ((south - north) * row) / GRID
      const [lon, lat] = degreesAt([x, y])
      const patches =
        noiseAt(x / 60_000, y / 60_000, 1) * 0.6 + noiseAt(x / 9000, y / 9000, 2) * 0.4
      const wet = Math.max(0, Math.min(0.999, greennessAt(lon, lat) + (patches - 0.5) * 0.45))
      const at = wet * (SOILS.length - 1)
      const [from, to] = [SOILS[Math.floor(at)], SOILS[Math.floor(at) + 1]]
      for (let part = 0; part < 3; part++) {
        const share = at % 1
        const shade = (from?.[part] ?? 0) * (1 - share) + (to?.[part] ?? 0) * share
        colours[(row * (GRID + 1) + column) * 3 + part] = shade
      }
    }
  }
  return colours
}

/** Noise over a tile that goes on without a seam into the next: both ends blend into each other. */
function wrappedNoise(u: number, v: number, cells: number, seed: number) {
  const x = u * cells
  const y = v * cells
  const top = noiseAt(x, y, seed) * (1 - u) + noiseAt(x - cells, y, seed) * u
  const low = noiseAt(x, y - cells, seed) * (1 - u) + noiseAt(x - cells, y - cells, seed) * u
  return top * (1 - v) + low * v
}

const DARKEST = 62

/** Fine light and shade. */
const grain = once(() => {
  const shades = new Int8Array(SIDE * SIDE)
  for (let pixel = 0; pixel < shades.length; pixel++) {
    const u = (pixel % SIDE) / SIDE
    const v = floor(pixel / SIDE) / SIDE
    const fine = wrappedNoise(u, v, 240, 11) * 0.6
    const shade = fine + wrappedNoise(u, v, 110, 12) * 0.34 + wrappedNoise(u, v, 30, 13) * 0.06
    shades[pixel] = floor((shade - 0.5) * DARKEST)
  }
  return shades
})

const mixed = (
  soil: Float32Array,
  top: number,
  low: number,
  a: number,
  b: number,
  c: number,
  d: number,
) =>
  (soil[top] as number) * a +
  (soil[top + 3] as number) * b +
  (soil[low] as number) * c +
  (soil[low + 3] as number) * d

const OPAQUE = 255
/** Steps of four keep the file small, and the grain hides them. */
const STEPS = 252

/** Lays a drawing on the bare land and gives all of it a grain; three bytes a pixel. */
export function developed(tile: Tile, drawing: Uint8Array): Uint8Array {
  const soil = soilGrid(tile)
  const shades = grain()
  const picture = new Uint8ClampedArray(SIDE * SIDE * 3)
  const cell = SIDE / GRID
  const below = (GRID + 1) * 3
  for (let y = 0; y < SIDE; y++) {
    const down = (y % cell) / cell
    const row = floor(y / cell) * below
    for (let x = 0; x < SIDE; x++) {
      const pixel = y * SIDE + x
      const from = pixel * 4
      const to = pixel * 3
      let red = drawing[from] as number
      let green = drawing[from + 1] as number
      let blue = drawing[from + 2] as number
      const bare = (OPAQUE - (drawing[from + 3] as number)) / OPAQUE
      // Water is smooth.
      const shade = (shades[pixel] as number) * (blue > red + 18 ? 0.25 : 1)
      if (bare) {
        const along = (x % cell) / cell
        const top = row + floor(x / cell) * 3
        const low = top + below
        // How much each corner of the grid cell counts here.
        const a = (1 - along) * (1 - down) * bare
        const b = along * (1 - down) * bare
        const c = (1 - along) * down * bare
        const d = along * down * bare
        red += mixed(soil, top, low, a, b, c, d)
        green += mixed(soil, top + 1, low + 1, a, b, c, d)
        blue += mixed(soil, top + 2, low + 2, a, b, c, d)
      }
      picture[to] = red + shade
      picture[to + 1] = green + shade
      picture[to + 2] = blue + shade
    }
  }
  const bytes = new Uint8Array(picture.buffer)
  for (let at = 0; at < bytes.length; at++) bytes[at] = (bytes[at] as number) & STEPS
  return bytes
}
