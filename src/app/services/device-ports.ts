import bbox from '@turf/bbox'
import bboxPolygon from '@turf/bbox-polygon'
import booleanDisjoint from '@turf/boolean-disjoint'
import distance from '@turf/distance'
import squareGrid from '@turf/square-grid'
import type { AuthorizationPort, BoundingBox, GeoSpatialPort, StoragePort } from '#/core/ports'
import { syncStore } from '#/platform/sync-store'

const notOffered = () => new Error('Method not implemented.')

export class AsyncStorageService implements StoragePort {
  getItem(key: string) {
    return syncStore.getText(key) || null
  }
  setItem(key: string, value: string) {
    syncStore.set(key, value)
  }
  removeItem(key: string) {
    syncStore.remove(key)
  }

  getItemAsync(): never {
    throw notOffered()
  }
  setItemAsync(): never {
    throw notOffered()
  }
  removeItemAsync(): never {
    throw notOffered()
  }
}

/** The response policy has signed the user out by the time the core hears of it. */
export class AuthorizationService implements AuthorizationPort {
  handle401Error() {}
}

export class GeoSpatialServiceImpl implements GeoSpatialPort {
  bBoxPolygon: GeoSpatialPort['bBoxPolygon'] = (box) => bboxPolygon(box)
  computeBBox: GeoSpatialPort['computeBBox'] = (shape) => bbox(shape).slice(0, 4) as BoundingBox
  squareGrid: GeoSpatialPort['squareGrid'] = (box, cellSide, options) =>
    squareGrid(box, cellSide, options)
  isPolygonInExtent: GeoSpatialPort['isPolygonInExtent'] = (a, b) =>
    boxesMeet(this.computeBBox(a), this.computeBBox(b)) && !booleanDisjoint(a, b)
  distance: GeoSpatialPort['distance'] = (from, to, units) => distance(from, to, { units })
}

/** Each move of the map asks about hundreds of cells, and the exact test is slowest for those outside. */
const boxesMeet = ([west, south, east, north]: BoundingBox, other: BoundingBox) =>
  west <= other[2] && east >= other[0] && south <= other[3] && north >= other[1]
