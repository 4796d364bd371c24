import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { MapContext, type PressHandlers } from './browser/context'
import { useMapEvents } from './browser/events'
import { type OpenMap, openMap } from './browser/open-map'
import { drawOrnaments } from './browser/ornaments'
import { queryFeatures, visibleBoundsOf } from './browser/queries'
import type { Bounds, MapFeature, MapPress, MapRegion, VisibleBounds } from './types'

/** Distance of the map library's own marks from the edges of the map. */
export type OrnamentPosition = { bottom: number; left: number } | { bottom: number; right: number }

export type MapViewProps = {
  /** Web address or `mapbox://styles/…` address of the style. Everything on the map outlives a change. */
  styleUrl: string
  style?: StyleProp<ViewStyle>
  /** Where the logo and the sources' credits stand; without them neither shows. */
  logoPosition?: OrnamentPosition
  attributionPosition?: OrnamentPosition
  /** The map has been drawn for the first time. */
  onReady?: () => void
  /** The map will not be drawn: its first style has not come, or the device has no graphics for it. */
  onFailure?: (problem: unknown) => void
  /** The map has come to rest; at most once in 300 ms. */
  onRegionChange?: (region: MapRegion) => void
  /** The camera moves, by the user or the program. */
  onMove?: () => void
  /** A finger on the map itself, not on a marker. */
  onTouchStart?: () => void
  onTouchMove?: () => void
  onTouchEnd?: () => void
  /** A press that no marker and no source has taken. */
  onPress?: (press: MapPress) => void
  ref?: Ref<MapViewRef>
  children?: ReactNode
}

export type MapViewRef = {
  getVisibleBounds: () => Promise<VisibleBounds>
  /** The features that the given layers show, in a box or in the whole view. */
  queryFeatures: (layerIds: string[], box?: Bounds) => Promise<MapFeature[]>
}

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
