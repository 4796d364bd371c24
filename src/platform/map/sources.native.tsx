import * as Mapbox from '@rnmapbox/maps'
import { type ReactNode, useContext } from 'react'
import { PixelRatio, Platform } from 'react-native'
import { SourceContext, ZoomContext } from './source-context'
import type { RasterSourceProps, ShapeSourceProps, VectorSourceProps } from './sources'
import type { MapPress } from './types'

/** How far around the finger, in points, features count as pressed. */
const hitboxOf = (points: number) => {
  // Android's library takes pixels.
  const size = Platform.OS === 'android' ? PixelRatio.getPixelSizeForLayoutSize(points) : points
  return { width: size, height: size }
}
const areaHitbox = hitboxOf(1)
const pinHitbox = hitboxOf(24)

export function VectorSource({ tiles, onPress, children, ...props }: VectorSourceProps) {
  const zoom = useContext(ZoomContext)
  return (
    <SourceContext value={props.id}>
      <Mapbox.VectorSource
        {...props}
        tileUrlTemplates={[tiles]}
        hitbox={areaHitbox}
        onPress={onPress && ((event) => onPress(toPress(event, zoom.current)))}
      >
        <Layers>{children}</Layers>
      </Mapbox.VectorSource>
    </SourceContext>
  )
}

export function RasterSource({ tiles, children, ...props }: RasterSourceProps) {
  return (
    <SourceContext value={props.id}>
      <Mapbox.RasterSource {...props} tileUrlTemplates={[tiles]}>
        <Layers>{children}</Layers>
      </Mapbox.RasterSource>
    </SourceContext>
  )
}

export function ShapeSource({ onPress, children, ...props }: ShapeSourceProps) {
  const zoom = useContext(ZoomContext)
  return (
    <SourceContext value={props.id}>
      <Mapbox.ShapeSource
        {...props}
        hitbox={pinHitbox}
        onPress={onPress && ((event) => onPress(toPress(event, zoom.current)))}
      >
        <Layers>{children}</Layers>
      </Mapbox.ShapeSource>
    </SourceContext>
  )
}

/** Takes the property that the library gives to each child of a source, whatever the child is. */
const Layers = ({ children }: { children: ReactNode }) => children

type PressEvent = {
  features: MapPress['features']
  coordinates: { latitude: number; longitude: number }
}

const toPress = ({ features, coordinates }: PressEvent, zoomLevel: number): MapPress => ({
  coordinate: [coordinates.longitude, coordinates.latitude],
  zoomLevel,
  features,
})
