import { type Box, spotAt } from '../mercator'

/** A cell of the grid by which the app asks for the listings of a map area. */
export type GridCell = {
  gridId: string
  /** West, south, east and north, in degrees. */
  bounds: [west: number, south: number, east: number, north: number]
  box: Box
}

/** A hair over 50 km, so that just ten rows and ten columns of 5 km fit in. */
const SIDE_KM = 50.0005
const KM_OF_DEGREE = 111.19508
const HEIGHT = SIDE_KM / KM_OF_DEGREE

const NORTH = -9
const WEST = 110
const ROWS = 80
const COLUMNS = 125

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'

/** A to Z, AA, AB and so on, as the app labels the smaller cells it cuts from these. */
const labelOf = (column: number): string =>
  (column < 26 ? '' : LETTERS.charAt(Math.floor(column / 26) - 1)) + LETTERS.charAt(column % 26)

const rounded = (degrees: number) => Number(degrees.toFixed(6))

export function gridCellsIn(box: Box): GridCell[] {
  const cells: GridCell[] = []
  for (let row = 0; row < ROWS; row++) {
    const north = NORTH - row * HEIGHT
    const south = north - HEIGHT
    const [, top] = spotAt(0, north)
    const [, bottom] = spotAt(0, south)
    if (bottom < box[1] || top > box[3]) continue
    const width = HEIGHT / Math.cos((south * Math.PI) / 180)
    for (let column = 0; column < COLUMNS; column++) {
      const west = WEST + column * width
      const east = west + width
      const [left] = spotAt(west, 0)
      const [right] = spotAt(east, 0)
      if (right < box[0] || left > box[2]) continue
      const gridId = `${String(row).padStart(2, '0')}${labelOf(column).padStart(2, '0')}`
      const [w, s, e, n] = [west, south, east, north].map(rounded)
      cells.push({
        gridId,
        bounds: [w ?? 0, s ?? 0, e ?? 0, n ?? 0],
        box: [left, top, right, bottom],
      })
    }
  }
  return cells
}
