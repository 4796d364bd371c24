import type { StyleSpecification } from 'maplibre-gl'
import { BASE_ZOOMS } from '../base-tile'
import { SATELLITE_ZOOMS } from '../satellite/satellite-tile'

/** What both styles read; `address` is where the map is served. */
export const sourcesAt = (
  address: string,
): Pick<StyleSpecification, 'glyphs' | 'sprite' | 'sources'> => ({
  glyphs: `${address}/fonts/{fontstack}/{range}.pbf`,
  sprite: `${address}/sprite`,
  sources: {
    streets: {
      type: 'vector',
      tiles: [`${address}/tiles/{z}/{x}/{y}.pbf`],
      minzoom: BASE_ZOOMS.least,
      maxzoom: BASE_ZOOMS.most,
    },
    // The app adds its own raster layer on this source and names it so.
    HeremapSource: {
      type: 'raster',
      tiles: [`${address}/satellite/{z}/{x}/{y}.png`],
      tileSize: 256,
      minzoom: SATELLITE_ZOOMS.least,
      maxzoom: SATELLITE_ZOOMS.most,
    },
  },
})
