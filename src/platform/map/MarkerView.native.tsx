import * as Mapbox from '@rnmapbox/maps'
import type { MarkerViewProps } from './MarkerView'

export function MarkerView({ coordinate, anchor, stacking, children }: MarkerViewProps) {
  return (
    <Mapbox.MarkerView
      coordinate={coordinate}
      anchor={anchor}
      allowOverlap
      allowOverlapWithPuck
      style={{ zIndex: stacking }}
    >
      {children}
    </Mapbox.MarkerView>
  )
}
