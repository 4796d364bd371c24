import { CircleLayer, MapImages, ShapeSource, SymbolLayer } from '#/platform/map'
import {
  type DrawnMarker,
  findPressedMarker,
  markerAnchor,
  offsetsOf,
  picturesOf,
  toShape,
} from './drawn-markers'
import type { MapMarker } from './marker-kinds'
import { dotBorderWidth, estimateDot } from './marker-pictures'

type Props = {
  drawn: readonly DrawnMarker[]
  /** The marker that something else draws. */
  hiddenId?: MapMarker['id']
  onPress: (marker: MapMarker) => void
}

const { width: dotSize } = estimateDot
const dotOffset: [number, number] = [
  (0.5 - markerAnchor.x) * dotSize,
  (0.5 - markerAnchor.y) * dotSize,
]

/** The homes on a map, as dots and pictures that the map draws itself. */
export function DrawnMarkers({ drawn, hiddenId = '', onPress }: Props) {
  const pictures = picturesOf(drawn)
  const isShown = ['!=', ['get', 'id'], hiddenId] as const
  return (
    <>
      <MapImages images={pictures} />
      <ShapeSource
        id="homes"
        shape={toShape(drawn)}
        onPress={(press) => {
          const marker = findPressedMarker(drawn, press)
          if (marker) onPress(marker)
        }}
      >
        <CircleLayer
          id="home dots"
          filter={['all', isShown, ['has', 'fill']]}
          color={['get', 'fill']}
          radius={dotSize / 2 - dotBorderWidth}
          borderColor={['get', 'border']}
          borderWidth={dotBorderWidth}
          offset={dotOffset}
          stacking={['get', 'stacking']}
        />
        <SymbolLayer
          id="homes"
          filter={['all', isShown, ['!', ['has', 'fill']]]}
          image={['get', 'picture']}
          anchor="top-left"
          offset={offsetsOf(pictures)}
          stacking={['get', 'stacking']}
        />
      </ShapeSource>
    </>
  )
}
