import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Bounds, MapFeature, MapPress, MapRegion, VisibleBounds } from './types'

/** Distance of the map library's own marks from the edges of the map. */
export type OrnamentPosition = { bottom: number; left: number } | { bottom: number; right: number }

export type MapViewProps = {
  /** Web address or `mapbox://styles/…` address of the style. Everything on the map outlives a change. */
  styleUrl: string
  style?: StyleProp<ViewStyle>
  /** In a modal window Android would draw the map half dark or see-through. */
  isInModal?: boolean
  /** On a page that scrolls Android would take quick drags from the map. */
  isInPage?: boolean
  /** Where the logo and the sources' credits stand; without them neither shows. */
  logoPosition?: OrnamentPosition
  attributionPosition?: OrnamentPosition
  /** The map has been drawn for the first time. */
  onReady?: () => void
  /** The map will not be drawn: its first style has not come, or the device has no graphics for it. */
  onFailure?: (problem: unknown) => void
  /** Another style has not come. Only an earlier one brings back what stood on the map. */
  onStyleLost?: () => void
  /** The map has come to rest; at most once in 300 ms. */
  onRegionChange?: (region: MapRegion) => void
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
