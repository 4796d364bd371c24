import type { GeoPoint } from '#/core/records'
import type { MapRegion } from '#/platform/map'
import { calculateDistance } from '#/shell/distances'

type MapLook = {
  isSatellite: boolean
  /** The user has asked for the street map, so it stays. */
  isStreetChosen: boolean
  /** Away from the home there is no picture from above until the map is near it again. */
  isSatelliteLocked: boolean
}

export const firstLook: MapLook = {
  isSatellite: false,
  isStreetChosen: false,
  isSatelliteLocked: false,
}

const nearby = 300
const closestAutomaticZoom = 20

/** Near the home the map turns into a picture from above by itself, further away it turns back. */
export function lookAfterMove(look: MapLook, region: MapRegion, home: GeoPoint): MapLook {
  if (!region.isUserInteraction || look.isStreetChosen) return look
  if (region.zoomLevel >= closestAutomaticZoom) return look
  const [lon, lat] = region.center
  const isNear = calculateDistance(lat, lon, home.lat, home.lon) <= nearby
  if (isNear === look.isSatellite) return look
  return { ...look, isSatellite: isNear, isSatelliteLocked: !isNear }
}
