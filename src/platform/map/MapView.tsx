import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { MapContext, type PressHandlers } from './browser/context'
import { useMapEvents } from './browser/events'
import { type OpenMap, openMap } from './browser/open-map'
import { drawOrnaments } from './browser/ornaments'
import { queryFeatures, visibleBoundsOf } from './browser/queries'
import type { MapViewProps } from './view-props'

export function MapView(props: MapViewProps) {
  const { ref, styleUrl, logoPosition, attributionPosition } = props
  const container = useRef<HTMLDivElement>(null)
  const [open, setOpen] = useState<OpenMap>()
  const [pressHandlers] = useState<PressHandlers>(() => new Map())

  const fail = useEffectEvent((problem: unknown) => props.onFailure?.(problem))

  useEffect(() => {
    if (!container.current) return
    const opening = openMap(container.current)
    let isShown = true
    opening.then(
      (opened) => isShown && setOpen(opened),
      (problem) => isShown && fail(problem),
    )
    return () => {
      isShown = false
      opening.then(
        ({ map }) => map.remove(),
        () => {},
      )
    }
  }, [])

  useMapEvents(open, pressHandlers, props)

  // What stands on the map has been placed by now, the camera included: children come first.
  useEffect(() => open?.content.showStyle(styleUrl), [open, styleUrl])

  useEffect(
    () => open && drawOrnaments(open, { logo: logoPosition, attribution: attributionPosition }),
    [open, logoPosition, attributionPosition],
  )

  useImperativeHandle(ref, () => {
    const whenOpen = async () => {
      if (!open) throw new Error('The map is not open yet')
      return open.map
    }
    return {
      getVisibleBounds: async () => visibleBoundsOf(await whenOpen()),
      queryFeatures: async (layerIds, box) => queryFeatures(await whenOpen(), layerIds, box),
    }
  }, [open])

  return (
    <View style={props.style}>
      <div ref={container} style={{ position: 'absolute', inset: 0 }} />
      {open && <MapContext value={{ ...open, pressHandlers }}>{props.children}</MapContext>}
    </View>
  )
}
