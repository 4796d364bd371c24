import * as Mapbox from '@rnmapbox/maps'
import type { MarkerViewProps } from './MarkerView'

export function MarkerView(props: MarkerViewProps) {
  const { coordinate, anchor, stacking, isUntouchable, children } = props
  return (
    <Mapbox.MarkerView
      coordinate={coordinate}
      anchor={anchor}
      allowOverlap
      allowOverlapWithPuck
      style={{ zIndex: stacking }}
      pointerEvents={isUntouchable ? 'none' : undefined}
    >
      {children}
    </Mapbox.MarkerView>
  )
}
