import { MapImages, ShapeSource, SymbolLayer } from '#/platform/map'
import {
  type DrawnMarker,
  findPressedMarker,
  offsetsOf,
  picturesOf,
  toShape,
} from './drawn-markers'
import type { MapMarker } from './marker-kinds'

type Props = {
  drawn: readonly DrawnMarker[]
  /** The marker that something else draws. */
  hiddenId?: MapMarker['id']
  onPress: (marker: MapMarker) => void
}

/** The homes on a map, as pictures that the map draws itself. */
export function DrawnMarkers({ drawn, hiddenId = '', onPress }: Props) {
  const pictures = picturesOf(drawn)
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
        <SymbolLayer
          id="homes"
          filter={['!=', ['get', 'id'], hiddenId]}
          image={['get', 'picture']}
          anchor="top-left"
          offset={offsetsOf(pictures)}
          stacking={['get', 'stacking']}
        />
      </ShapeSource>
    </>
  )
}
