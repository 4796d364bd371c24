import type { Feature, FeatureCollection, GeoJSON, Polygon } from 'geojson'
import type { ListingPinRecord, OrbelPropertyRecord, SearchItem } from '../records'

export type LonLat = [longitude: number, latitude: number]

/** Degrees. */
export type BoundingBox = [west: number, south: number, east: number, north: number]

/** A cell of the map's own grid; `bounds` is its bounding box as JSON text. */
export type LargeGrid = { gridId: string | number; bounds: string }

/** The map on screen, as the map searches see it. */
export abstract class IMapService {
  /** False for a map that never finds the cells of its grid, so that no search waits for them. */
  readonly hasGridCells?: boolean
  abstract getFeaturesInBoundingBox(box: BoundingBox, layerId: string): Promise<LargeGrid[]>
  abstract getMapBoundingBox(): BoundingBox | []
  abstract isCoordinateInBoundingBox(position: LonLat): boolean
  abstract getCurrentZoomLevel(): number
  abstract removeOverlaysToolTip(overlayId: string): void
}

export type SquareGridOptions = {
  units?: 'kilometers' | 'meters'
  mask?: Feature<Polygon>
  properties?: Record<string, unknown>
}

export interface GeoSpatialPort {
  bBoxPolygon(box: BoundingBox): Feature<Polygon>
  computeBBox(shape: GeoJSON): BoundingBox
  /** Cells column by column from the west, each column from the south. */
  squareGrid(
    box: BoundingBox,
    cellSide: number,
    options?: SquareGridOptions,
  ): FeatureCollection<Polygon>
  /** Whether the shapes share a point. */
  isPolygonInExtent(a: Feature | Polygon, b: Feature | Polygon): boolean
  distance(from: LonLat, to: LonLat, units: 'kilometers' | 'meters'): number
}

/** What the results map holds between two moves. The lists handed out are the held ones. */
export interface SrCachePort {
  readonly MAX_PINS: number
  readonly MAX_LISTINGS: number
  updatePins(pins: ListingPinRecord[]): void
  updateListings(listings: SearchItem[]): void
  updateOrbel(properties: OrbelPropertyRecord[]): void
  clear(): void
  getPins(): ListingPinRecord[]
  getListings(): SearchItem[]
  getOrbel(): OrbelPropertyRecord[]
}
