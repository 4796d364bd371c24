import type { Feature } from 'geojson'
import { cutIntoTiles } from '../geography/cut-tiles'
import { type AreaShape, geography } from '../geography/geography'
import type { Area, Line } from '../geography/shape'
import type { Tile } from '../mercator'
import type { TileFeature } from '../tile-sheet'

const isOutline = (ring: Line) => {
  let twice = 0
  for (let index = 1; index < ring.length; index++) {
    const [x0, y0] = ring[index - 1] as [number, number]
    const [x1, y1] = ring[index] as [number, number]
    twice += x0 * y1 - x1 * y0
  }
  return twice > 0
}

function toGeoJson({ rings, ...properties }: AreaShape): Feature {
  const polygons: Line[][] = []
  for (const ring of rings) {
    if (isOutline(ring)) polygons.push([ring])
    else polygons.at(-1)?.push(ring)
  }
  return {
    type: 'Feature',
    properties,
    geometry: { type: 'MultiPolygon', coordinates: polygons },
  }
}

const areaTile = cutIntoTiles(() => geography().areas.map(toGeoJson))

/** The states or regions of a tile. */
export const areasIn = (tile: Tile, boundaryType: Area['boundaryType']): TileFeature[] =>
  areaTile(tile).filter(({ tags }) => tags.boundaryType === boundaryType)
