/** Longitude and latitude pairs. */
export type Line = [number, number][]

/** Coordinates are stored as whole steps of about five metres. */
export const DEGREE_STEPS = 20_000

/** The field numbers of australia.pbf. */
export const Shape = {
  coast: 1,
  lake: 2,
  river: 3,
  border: 4,
  /** Land of other countries. */
  neighbour: 5,
  /** Stands before each line: its width in metres, or 0. */
  metresWide: 6,
  /** A state or region as JSON text (`Area`); the rings after it are its own. */
  area: 7,
  areaRing: 8,
  wood: 9,
} as const

export type Shape = (typeof Shape)[keyof typeof Shape]

/** A state, or a tourism region: a capital city with its suburbs, or a stretch of country. */
export type Area = {
  boundaryType: 'state' | 'tourismRegion'
  id: string
  name: string
  state: string
}
