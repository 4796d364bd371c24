import type { Feature } from 'geojson'

/** [longitude, latitude] in degrees. */
export type Position = [longitude: number, latitude: number]

/** Two opposite corners of a box; which two does not matter. */
export type Bounds = { ne: Position; sw: Position }

/** An expression or filter of the map's style language, such as `['==', 'id', 'VIC']`. */
export type MapExpression = readonly [operator: string, ...operands: unknown[]]

/** A fixed value, or an expression that works it out for each feature. */
export type StyleValue<Value> = Value | MapExpression

export type MapFeature = Feature

export type MapPress = {
  coordinate: Position
  zoomLevel: number
  /** What lies under the finger, topmost first. */
  features: MapFeature[]
}

export type MapRegion = {
  center: Position
  zoomLevel: number
  visibleBounds: VisibleBounds
  /** Whether the user moved the map, not the program. */
  isUserInteraction: boolean
}

export type VisibleBounds = [northEast: Position, southWest: Position]

/** The same box with its corners where their names say. */
export function orderCorners({ ne, sw }: Bounds): Bounds {
  return {
    ne: [Math.max(ne[0], sw[0]), Math.max(ne[1], sw[1])],
    sw: [Math.min(ne[0], sw[0]), Math.min(ne[1], sw[1])],
  }
}
