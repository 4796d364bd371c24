import type { MapMouseEvent } from 'maplibre-gl'
import { useEffect, useEffectEvent } from 'react'
import type { MapViewProps } from '../view-props'
import type { PressHandlers } from './context'
import { isOnMarker } from './marker-element'
import type { OpenMap } from './open-map'
import { findPressed, visibleBoundsOf } from './queries'

/** Time without movement after which the map counts as resting. */
const restingTime = 300

export function useMapEvents(
  open: OpenMap | undefined,
  pressHandlers: PressHandlers,
  props: MapViewProps,
) {
  const onReady = useEffectEvent(() => props.onReady?.())
  const onFailure = useEffectEvent((problem: unknown) => props.onFailure?.(problem))
  const onStyleLost = useEffectEvent(() => props.onStyleLost?.())
  const onRest = useEffectEvent((isUserInteraction: boolean) => {
    if (!open) return
    props.onRegionChange?.({
      center: open.map.getCenter().toArray(),
      zoomLevel: open.map.getZoom(),
      visibleBounds: visibleBoundsOf(open.map),
      isUserInteraction,
    })
  })
  const onClick = useEffectEvent(({ target, originalEvent, point, lngLat }: MapMouseEvent) => {
    if (isOnMarker(originalEvent)) return
    const coordinate = lngLat.toArray()
    const pressed = findPressed(target, point, (source) => pressHandlers.has(source))
    const press = { coordinate, zoomLevel: target.getZoom(), features: pressed?.features ?? [] }
    const onPress = pressed ? pressHandlers.get(pressed.source) : props.onPress
    onPress?.(press)
  })
  const onTouch = useEffectEvent((event: PointerEvent) => {
    if (event.type === 'pointerdown') props.onTouchStart?.()
    else if (event.type === 'pointermove') props.onTouchMove?.()
    else props.onTouchEnd?.()
  })

  useEffect(() => {
    if (!open) return
    const { map } = open
    let resting: ReturnType<typeof setTimeout> | undefined
    let isUserInteraction = false
    // Once there is a style, an error costs a tile or a picture at most.
    const styleErrors = map.on('error', ({ error }) => onFailure(error))
    map.once('style.load', () => {
      styleErrors.unsubscribe()
      // The faults of tiles and pictures name the style that wants them.
      map.on('error', (event) => 'style' in event || onStyleLost())
    })
    map.once('load', () => {
      onReady()
      onRest(false)
    })
    map.on('click', (event) => onClick(event))
    map.on('move', ({ originalEvent }) => {
      // A single turn of the mouse wheel comes without its event.
      isUserInteraction ||= originalEvent !== undefined || map.scrollZoom.isActive()
    })
    map.on('movestart', () => clearTimeout(resting))
    map.on('moveend', () => {
      clearTimeout(resting)
      resting = setTimeout(() => {
        onRest(isUserInteraction)
        isUserInteraction = false
      }, restingTime)
    })
    const stopTouches = watchTouches(map.getCanvasContainer(), (event) => onTouch(event))
    return () => {
      clearTimeout(resting)
      stopTouches()
    }
  }, [open])
}

/** Reports a finger or pressed mouse button from the map's surface until it is lifted anywhere. */
function watchTouches(surface: HTMLElement, onTouch: (event: PointerEvent) => void): () => void {
  const watch = new AbortController()
  const { signal } = watch
  let isTouching = false
  const start = (event: PointerEvent) => {
    if (isOnMarker(event)) return
    isTouching = true
    onTouch(event)
  }
  const follow = (event: PointerEvent) => {
    if (!isTouching) return
    if (event.type !== 'pointermove') isTouching = false
    onTouch(event)
  }
  surface.addEventListener('pointerdown', start, { signal })
  for (const type of ['pointermove', 'pointerup', 'pointercancel'] as const) {
    window.addEventListener(type, follow, { signal })
  }
  return () => watch.abort()
}
