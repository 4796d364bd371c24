import { fromGeojsonVt } from '@maplibre/vt-pbf'
import { clipLine, clipRing, edgesOfBox } from './clip'
import { boxOfTile, EXTENT, type Spot, type Tile, WORLD } from './mercator'

export type Tags = Record<string, string | number | boolean>

/** A feature in tile coordinates, in the form that the encoder takes. */
export type TileFeature =
  { type: 1; geometry: Spot[]; tags: Tags } | { type: 2 | 3; geometry: Spot[][]; tags: Tags }

/** How far shapes run on past the tile's edge, so that outlines and wide lines join up. */
export const MARGIN = 128

/** Collects the shapes of one vector tile, given in map metres. */
export function createTileSheet(tile: Tile) {
  const layers: Record<string, { features: TileFeature[] }> = {}
  const box = boxOfTile(tile, MARGIN)
  const edges = edgesOfBox(box)
  const scale = (EXTENT * 2 ** tile.z) / WORLD
  const inTile = ([x, y]: Spot): Spot => [
    Math.round(x * scale - tile.x * EXTENT),
    Math.round(y * scale - tile.y * EXTENT),
  ]
  const add = (layer: string, feature: TileFeature) => {
    layers[layer] ??= { features: [] }
    layers[layer].features.push(feature)
  }
  return {
    box,
    add,
    point(layer: string, spot: Spot, tags: Tags) {
      const [x, y] = inTile(spot)
      // Without a margin: the neighbour tile has the label too.
      if (x < 0 || y < 0 || x >= EXTENT || y >= EXTENT) return
      add(layer, { type: 1, geometry: [[x, y]], tags })
    },
    line(layer: string, line: Spot[], tags: Tags) {
      const geometry = clipLine(line, edges).map((part) => part.map(inTile))
      if (geometry.length) add(layer, { type: 2, geometry, tags })
    },
    area(layer: string, ring: Spot[], tags: Tags) {
      const corners = clipRing(ring, edges).map(inTile)
      if (corners.length > 2) {
        add(layer, { type: 3, geometry: [[...corners, corners[0] as Spot]], tags })
      }
    },
    encoded: () => fromGeojsonVt(layers, { version: 2, extent: EXTENT }),
  }
}

export type TileSheet = ReturnType<typeof createTileSheet>
