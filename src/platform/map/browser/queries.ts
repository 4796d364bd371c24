import type { MapGeoJSONFeature, Map as MapLibreMap, Point } from 'maplibre-gl'
import { type Bounds, type MapFeature, orderCorners, type VisibleBounds } from '../types'

/** How far from a pin, in pixels, a finger still means it. */
const pressTolerance = 12

export function visibleBoundsOf(map: MapLibreMap): VisibleBounds {
  const bounds = map.getBounds()
  return [bounds.getNorthEast().toArray(), bounds.getSouthWest().toArray()]
}

export function queryFeatures(map: MapLibreMap, layerIds: string[], box?: Bounds): MapFeature[] {
  const layers = layerIds.filter((id) => map.getLayer(id))
  if (!box) return map.queryRenderedFeatures({ layers })
  const { ne, sw } = orderCorners(box)
  return map.queryRenderedFeatures([map.project(sw), map.project(ne)], { layers })
}

/** The features at a point, of that source among the given ones which lies on top there. */
export function findPressed(
  map: MapLibreMap,
  { x, y }: Point,
  isPressable: (source: string) => boolean,
) {
  const among = (features: MapGeoJSONFeature[]) => features.filter((one) => isPressable(one.source))
  const exact = among(map.queryRenderedFeatures([x, y]))
  const near = exact.length
    ? exact
    : among(
        map.queryRenderedFeatures([
          [x - pressTolerance, y - pressTolerance],
          [x + pressTolerance, y + pressTolerance],
        ]),
      )
  const source = near[0]?.source
  return source === undefined
    ? undefined
    : { source, features: near.filter((one) => one.source === source) }
}
