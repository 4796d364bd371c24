import type { Map as MapLibreMap } from 'maplibre-gl'
import { type ReactNode, type Ref, useEffect, useImperativeHandle } from 'react'
import { useMap } from './browser/context'
import { type Bounds, orderCorners, type Position } from './types'

export type CameraTarget = {
  center?: Position
  zoomLevel?: number
  /** A box to show whole; takes the place of centre and zoom. */
  bounds?: Bounds
  /** Room in points to leave around the bounds. */
  padding?: number
  /** Milliseconds; without them the camera is there at once. */
  duration?: number
  /** Whether an animated camera goes straight there or rises on the way. */
  animation?: 'moveTo' | 'flyTo'
}

export type MapCameraProps = CameraTarget & {
  minZoomLevel?: number
  maxZoomLevel?: number
  /** The centre of the view never leaves this box. */
  maxBounds?: Bounds
  ref?: Ref<MapCameraRef>
}

export type MapCameraRef = { move: (target: CameraTarget) => void }

/** The camera goes to its target whenever that changes; the user may move away in between. */
export function MapCamera(props: MapCameraProps): ReactNode {
  const { ref, minZoomLevel = 0, maxZoomLevel = 22, maxBounds, ...target } = props
  const { map, maplibre } = useMap()
  const limits = JSON.stringify(maxBounds && orderCorners(maxBounds))
  const place = JSON.stringify(target)

  useEffect(() => {
    const box: Bounds | undefined = limits && JSON.parse(limits)
    map.setMinZoom(minZoomLevel)
    map.setMaxZoom(maxZoomLevel)
    // The library's own limit keeps the whole view inside, so that a tall screen never shows the box whole.
    map.setTransformConstrain(
      box &&
        ((center, zoom) => ({
          center: new maplibre.LngLat(
            clamp(center.lng, box.sw[0], box.ne[0]),
            clamp(center.lat, box.sw[1], box.ne[1]),
          ),
          zoom: clamp(zoom, minZoomLevel, maxZoomLevel),
        })),
    )
  }, [map, maplibre, minZoomLevel, maxZoomLevel, limits])

  useEffect(() => moveCamera(map, JSON.parse(place)), [map, place])

  useImperativeHandle(ref, () => ({ move: (to) => moveCamera(map, to) }), [map])

  return null
}

function moveCamera(map: MapLibreMap, target: CameraTarget) {
  const { center, zoomLevel, bounds, padding = 0, duration = 0, animation } = target
  const box = bounds && orderCorners(bounds)
  const place = box
    ? map.cameraForBounds([box.sw, box.ne], { padding })
    : { ...(center && { center }), ...(zoomLevel !== undefined && { zoom: zoomLevel }) }
  if (!place) return
  if (duration === 0) map.jumpTo(place)
  else if (animation === 'flyTo') map.flyTo({ ...place, duration })
  else map.easeTo({ ...place, duration })
}

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high)
