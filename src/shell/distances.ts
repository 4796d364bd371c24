import type { Bounds, Position } from '#/platform/map'

const EARTH_RADIUS = 6_371_000

const toRadians = (degrees: number) => (degrees * Math.PI) / 180
const toDegrees = (radians: number) => (radians * 180) / Math.PI

/** Metres between two places along the surface of the earth. */
export function calculateDistance(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const a =
    Math.sin(toRadians(lat2 - lat1) / 2) ** 2 +
    Math.cos(toRadians(lat1)) *
      Math.cos(toRadians(lat2)) *
      Math.sin(toRadians(lon2 - lon1) / 2) ** 2
  return 2 * EARTH_RADIUS * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a))
}

/** The corners of the smallest box around the points, longitude first. */
export function calculateBounds(points: readonly { lat: number; lon: number }[]) {
  if (points.length === 0) return null
  const lats = points.map(({ lat }) => lat)
  const lons = points.map(({ lon }) => lon)
  return {
    ne: [Math.max(...lons), Math.max(...lats)] as [number, number],
    sw: [Math.min(...lons), Math.min(...lats)] as [number, number],
  }
}

/** The box that reaches so many kilometres from a place to every side. */
export function calculateBoundingBox([lon, lat]: Position, kilometres: number) {
  const latSpan = toDegrees(kilometres / (EARTH_RADIUS / 1000))
  const lonSpan = latSpan / Math.cos(toRadians(lat))
  return {
    minLat: lat - latSpan,
    minLon: lon - lonSpan,
    maxLat: lat + latSpan,
    maxLon: lon + lonSpan,
  }
}

export const australiaBounds: Bounds = {
  ne: [158.569469029, -9.6681857235],
  sw: [110.338953078, -46.5],
}

export function isCoordinateInAustralia([lon, lat]: Position): boolean {
  const { ne, sw } = australiaBounds
  return sw[0] <= lon && lon <= ne[0] && sw[1] <= lat && lat <= ne[1]
}
