import { GeoJSONVT } from '@maplibre/geojson-vt'
import type { Feature } from 'geojson'
import { kept } from '../../country/kept'
import { EXTENT, type Tile } from '../mercator'
import { MARGIN, type TileFeature } from '../tile-sheet'

/** The index keeps every tile it ever cut, so now and then it starts afresh. */
const MOST_CUTS = 15_000

/** Cuts features of the whole country into tiles, when a tile is first asked for. */
export function cutIntoTiles(makeFeatures: () => Feature[]) {
  let index: GeoJSONVT | undefined
  let cuts = 0
  const cutTile = kept(500, (key: string): TileFeature[] => {
    if (++cuts % MOST_CUTS === 0) index = undefined
    index ??= new GeoJSONVT(
      { type: 'FeatureCollection', features: makeFeatures() },
      { maxZoom: 22, indexMaxZoom: 0, buffer: MARGIN, extent: EXTENT },
    )
    const [z = 0, x = 0, y = 0] = key.split('/')
    return (index.getTile(z, x, y)?.features ?? []) as TileFeature[]
  })
  return ({ z, x, y }: Tile) => cutTile(`${z}/${x}/${y}`)
}
