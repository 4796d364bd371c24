import { country } from '../cells'
import { landIn } from '../geography/nature'
import { boxOfTile, EXTENT, meets, type Spot, type Tile, WORLD } from '../mercator'
import { createTileSheet, MARGIN, type TileSheet } from '../tile-sheet'
import { areasIn } from './areas'
import { schoolZonesIn } from './school-zones'
import { gridCellsIn } from './search-grid'
import { suburbIn } from './suburbs'

/** Smaller suburbs than this, in tile coordinates, would only be dots. */
const LEAST_SIZE = 24

/** Farther out the app searches without grid cells: there would be too many. */
const GRID_FROM = 4

/** One vector tile with the boundaries of suburbs, regions and states, and the search grid. */
export function boundaryTile(tile: Tile, layer: string): Uint8Array {
  const sheet = createTileSheet(tile)
  if (tile.z >= GRID_FROM) addGrid(sheet, layer)
  for (const { id, name, ring } of schoolZonesIn(sheet.box, tile.z)) {
    sheet.area(layer, ring, { boundaryType: 'school', id, name })
  }
  const states = () => {
    areasIn(tile, 'state').forEach((state, index) => {
      // Unlike a region's, the id of a state is only a number.
      sheet.add(layer, { ...state, tags: { ...state.tags, id: index + 1 } })
    })
  }
  const regions = () => {
    for (const region of areasIn(tile, 'tourismRegion')) sheet.add(layer, region)
  }
  const suburbs = () => addSuburbs(sheet, layer, tile)
  // A tap takes the topmost shape: the one that people choose by at this zoom.
  const order =
    tile.z < 5
      ? [suburbs, regions, states]
      : tile.z < 8
        ? [suburbs, states, regions]
        : [states, regions, suburbs]
  for (const add of order) add()
  return sheet.encoded()
}

function addGrid(sheet: TileSheet, layer: string) {
  for (const { gridId, bounds, box } of gridCellsIn(sheet.box)) {
    const [west, north, east, south] = box
    const corners: Spot[] = [
      [west, north],
      [east, north],
      [east, south],
      [west, south],
    ]
    sheet.area(layer, corners, { gridId, bounds: JSON.stringify(bounds) })
  }
}

function addSuburbs(sheet: TileSheet, layer: string, tile: Tile) {
  const land = landIn(tile)
  const box = boxOfTile(tile, MARGIN)
  const least = (LEAST_SIZE * WORLD) / (EXTENT * 2 ** tile.z)
  for (const cell of country().cells) {
    if (cell.box[2] - cell.box[0] < least || !meets(cell.box, box)) continue
    const geometry = suburbIn(tile, cell, land).map(closed)
    if (!geometry.length) continue
    const { id, name, state, postcode } = cell.place
    const tags = { boundaryType: 'suburb', locationId: id, name, state, postcode }
    sheet.add(layer, { type: 3, geometry, tags })
  }
}

/** In whole numbers, and with its first corner again at the end. */
const closed = (ring: Spot[]) =>
  [...ring, ring[0] as Spot].map(([x, y]): Spot => [Math.round(x), Math.round(y)])
