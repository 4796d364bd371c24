/** The size class of the map search grid. */
export const EGridLevel = {
  large: 'large',
  medium: 'medium',
  small: 'small',
} as const
export type EGridLevel = (typeof EGridLevel)[keyof typeof EGridLevel]

export const EMapBaseLayerTypes = {
  mapLayer: 'mapLayer',
  satelliteLayer: 'satelliteLayer',
} as const
export type EMapBaseLayerTypes = (typeof EMapBaseLayerTypes)[keyof typeof EMapBaseLayerTypes]

/** What became of fitting the camera to a set of results. */
export const EFitMapToMarkers = {
  SUCCESS: 'success',
  INFINITY_EXTENT: 'infinity_extent',
  DEFAULT: 'default',
} as const
export type EFitMapToMarkers = (typeof EFitMapToMarkers)[keyof typeof EFitMapToMarkers]

/** Where a map starts, as [longitude, latitude]. */
export const deviceTypeLatLong = {
  desktop: [190.9959106, -37.8219536],
  mobile: [144.9959106, -37.8219536],
} as const
