import type { Point } from '../country/nearby'

export type MapView = { site: string; width: number; height: number }

/** The address of a ready-made picture of the map around a point. */
export const staticMapUrl = ({ lat, lon }: Point, { site, width, height }: MapView) =>
  `${site}/halvostatic/google-map-image/staticmap?center=${lat},${lon}&zoom=16&size=${width}x${height}`
