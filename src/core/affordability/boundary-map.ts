import type { EFitMapToMarkers } from '../enums'
import type { LonLat } from '../ports'
import type { Boxed } from './records'
import type { MapMode } from './stepper-state'

/** A shape of the map's tiles. */
export type BoundaryFeature = { properties: { [name: string]: unknown } | null }

/** The map of the search by affordability, as its steps see it. */
export interface BoundaryMap {
  /** Moves the camera of the given map so that it shows all areas. */
  fitMapToArea(selectedId: unknown, map: BoundaryMap, areas: readonly Boxed[]): void
  fitMapToBounds(points: readonly LonLat[]): Promise<EFitMapToMarkers>
  transformCoordinates(coordinate: LonLat): LonLat
  /** Whether the shape is of the kind that the mode chooses among, and what it is. */
  isBoundaryType(
    feature: BoundaryFeature,
    mode: MapMode,
  ): { isValid: boolean; details: { id?: string; state?: string } }
  getMapBoundingBox(): readonly number[]
}
