import type { FeatureCollection, Point } from 'geojson'
import type { ListingPinRecord, OrbelPropertyRecord } from '#/core/records'
import type { MapImage, MapPress, Position, StyleValue } from '#/platform/map'
import {
  addMarkersToMap,
  getMarkerPriceText,
  type MapMarker,
  type MarkerItem,
} from './marker-kinds'
import {
  circlePin,
  clusterBadge,
  type Dot,
  estimateDot,
  type MarkerPicture,
  pricePin,
  visitedCirclePin,
  visitedEstimateDot,
} from './marker-pictures'

/** Results with more homes than this show no prices on the map. */
export const pricePinLimit = 25

/** The point of a marker that stands on its place, as shares of its width and height. */
export const markerAnchor = { x: 0.1, y: 0.8 }

/** Markers of a higher kind lie above the others. */
export const stacking = {
  estimate: 100,
  circlePin: 200,
  cluster: 300,
  pricePin: 400,
  school: 500,
  userLocation: 600,
}

export type DrawnMarker = { marker: MapMarker; picture: MarkerPicture; stacking: number }

/** Chooses a picture for every marker of an answer, in the order in which they are drawn. */
export function drawMarkers(
  pins: readonly ListingPinRecord[],
  estimates: readonly OrbelPropertyRecord[],
  pinsTotal: number,
): DrawnMarker[] {
  const visited = new Set<MarkerItem['id'] | undefined>([
    ...pins.flatMap(({ id, isRecentlyViewed }) => (isRecentlyViewed ? id : [])),
    ...estimates.flatMap(({ seoSlug, isRecentlyViewed }) => (isRecentlyViewed ? seoSlug : [])),
  ])
  const isVisited = ({ data: [first] }: MapMarker) => visited.has(first?.id)
  const priceOf = (marker: MapMarker) =>
    getMarkerPriceText(pins.find(({ id }) => id === marker.id) ?? {})

  const lists = addMarkersToMap([...pins, ...estimates], pinsTotal, pricePinLimit)
  const [estimateDots, circlePins, clusters, pricePins] = lists
  return [
    ...estimateDots.map((marker) => ({
      marker,
      stacking: stacking.estimate,
      picture: isVisited(marker) ? visitedEstimateDot : estimateDot,
    })),
    ...circlePins.map((marker) => ({
      marker,
      stacking: stacking.circlePin,
      picture: isVisited(marker) ? visitedCirclePin : circlePin,
    })),
    ...clusters.map((marker) => ({
      marker,
      stacking: stacking.cluster,
      picture: clusterBadge({
        count: marker.data.length,
        hasListing: marker.data.some(({ isListing }) => isListing),
        isVisited: isVisited(marker),
      }),
    })),
    ...pricePins.map((marker) => ({
      marker,
      stacking: stacking.pricePin,
      picture: pricePin(priceOf(marker), isVisited(marker)),
    })),
  ]
}

const isDot = (picture: MarkerPicture): picture is Dot => 'fill' in picture

/** The pictures that the map needs; dots need none. */
export const picturesOf = (drawn: readonly DrawnMarker[]): Record<string, MapImage> =>
  Object.fromEntries(
    drawn.flatMap(({ picture }) => (isDot(picture) ? [] : [[picture.name, picture]])),
  )

/** How far the map has to move each picture so that its anchor stands on the place. */
export function offsetsOf(pictures: Record<string, MapImage>): StyleValue<[number, number]> {
  const offsets = Object.entries(pictures).flatMap(([name, { width, height }]) => [
    name,
    ['literal', [-markerAnchor.x * width, -markerAnchor.y * height]],
  ])
  return offsets.length ? ['match', ['get', 'picture'], ...offsets, ['literal', [0, 0]]] : [0, 0]
}

/** The markers as the map takes them. */
export const toShape = (drawn: readonly DrawnMarker[]): FeatureCollection<Point> => ({
  type: 'FeatureCollection',
  features: drawn.map(({ marker, picture, stacking }, index) => ({
    type: 'Feature',
    properties: {
      index,
      id: marker.id,
      picture: picture.name,
      stacking,
      ...(isDot(picture) && { fill: picture.fill, border: picture.border }),
    },
    geometry: { type: 'Point', coordinates: [marker.longitude, marker.latitude] },
  })),
})

/** The marker under the finger, or else the nearest: of several the one that lies on top. */
export function findPressedMarker(
  drawn: readonly DrawnMarker[],
  { coordinate, zoomLevel, features }: MapPress,
): MapMarker | undefined {
  const [x, y] = toPoints(coordinate, zoomLevel)
  const distanceTo = ({ marker, picture: { width, height } }: DrawnMarker) => {
    const [left, top] = toPoints([marker.longitude, marker.latitude], zoomLevel)
    const across = x - left + markerAnchor.x * width
    const down = y - top + markerAnchor.y * height
    return Math.hypot(outside(across, width), outside(down, height))
  }
  const [nearest] = features
    .flatMap(({ properties }) => drawn[properties?.index] ?? [])
    .map((one) => ({ ...one, distance: distanceTo(one) }))
    .sort((one, other) => one.distance - other.distance || other.stacking - one.stacking)
  return nearest?.marker
}

/** How far a place lies outside a length that starts at 0. */
const outside = (place: number, length: number) => Math.max(-place, 0, place - length)

/** Where a place lies on a flat map of the whole world, in points. */
function toPoints([lon, lat]: Position, zoomLevel: number): [x: number, y: number] {
  const world = 512 * 2 ** zoomLevel
  const northing = Math.log(Math.tan(((90 + lat) * Math.PI) / 360)) / (2 * Math.PI)
  return [(lon / 360) * world, -northing * world]
}
