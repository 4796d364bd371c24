import { type ReactElement, type ReactNode, useEffect, useState } from 'react'
import { createPortal } from 'react-dom'
import { useMap } from './browser/context'
import { createMarkerElement } from './browser/marker-element'
import type { Position } from './types'

export type MarkerViewProps = {
  coordinate: Position
  /** The point of the view that stands on the coordinate, from 0 to 1 on each axis; else its centre. */
  anchor?: { x: number; y: number }
  /** Markers with a higher value lie above the others. */
  stacking?: number
  /** Touches go through it, to what lies below. */
  isUntouchable?: boolean
  /** One view, pressable if it likes. */
  children: ReactElement
}

/**
 * An ordinary view at a place of the map. Each one costs time on every frame of a moving map: for
 * more than a few dozen, let a `ShapeSource` draw pictures.
 */
export function MarkerView({
  coordinate,
  anchor,
  stacking = 0,
  isUntouchable = false,
  children,
}: MarkerViewProps): ReactNode {
  const { map, maplibre } = useMap()
  const [element] = useState(createMarkerElement)
  const [longitude, latitude] = coordinate
  const { x, y } = anchor ?? { x: 0.5, y: 0.5 }

  useEffect(() => {
    const marker = new maplibre.Marker({ element, anchor: 'top-left' })
    marker.setLngLat([longitude, latitude]).addTo(map)
    return () => {
      marker.remove()
    }
  }, [map, maplibre, element, longitude, latitude])

  useEffect(() => {
    element.style.zIndex = String(stacking)
    element.style.pointerEvents = isUntouchable ? 'none' : ''
  }, [element, stacking, isUntouchable])

  const shift = `translate(${-100 * x}%, ${-100 * y}%)`
  // Its own flow: a margin of the view would else move it.
  return createPortal(
    <div style={{ display: 'flow-root', transform: shift }}>{children}</div>,
    element,
  )
}
