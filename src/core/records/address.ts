export type GeoPoint = { lat: number; lon: number }

/** Half a position is none: a map cannot be given it. */
export const isPosition = (point?: Partial<GeoPoint> | null): point is GeoPoint =>
  point?.lat !== undefined && point.lon !== undefined

/** North-west and south-east corner, each as [longitude, latitude]. */
export type Corners = [[west: number, north: number], [east: number, south: number]]

/** The address parts that listings, projects and estimates share. The back end may leave out any. */
export type AddressParts = {
  unitNumber?: string
  streetNumber?: string
  streetName?: string
  streetAddress?: string
  suburbName?: string
  postcode?: string
  state?: string
  city?: string
  lgaName?: string
  isStreetHidden?: boolean
  isUnitNumberHidden?: boolean
}
