import { Camera, type CameraStop } from '@rnmapbox/maps'
import { useImperativeHandle, useRef } from 'react'
import type { CameraTarget, MapCameraProps } from './MapCamera'
import { orderCorners } from './types'

export function MapCamera(props: MapCameraProps) {
  const { ref, minZoomLevel, maxZoomLevel, maxBounds, ...target } = props
  const camera = useRef<Camera>(null)
  const limits = maxBounds && orderCorners(maxBounds)
  useImperativeHandle(ref, () => ({ move: (to) => camera.current?.setCamera(toStop(to)) }), [])

  return (
    <Camera
      ref={camera}
      {...toStop(target)}
      minZoomLevel={minZoomLevel}
      maxZoomLevel={maxZoomLevel}
      // The library's half for iPhones takes the first corner for the south-western one.
      maxBounds={limits && { ne: limits.sw, sw: limits.ne }}
    />
  )
}

function toStop(target: CameraTarget): CameraStop {
  const { center, zoomLevel, bounds, padding, duration = 0, animation } = target
  const animated = animation === 'flyTo' ? 'flyTo' : 'easeTo'
  return {
    centerCoordinate: center,
    zoomLevel,
    bounds: bounds && orderCorners(bounds),
    padding:
      padding === undefined
        ? undefined
        : {
            paddingTop: padding,
            paddingRight: padding,
            paddingBottom: padding,
            paddingLeft: padding,
          },
    animationDuration: duration,
    animationMode: duration === 0 ? 'none' : animated,
  }
}
