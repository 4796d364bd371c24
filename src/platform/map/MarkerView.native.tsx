import * as Mapbox from '@rnmapbox/maps'
import { Platform, StyleSheet, View } from 'react-native'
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
      {isUntouchable && Platform.OS === 'ios' ? (
        <View style={styles.point}>{children}</View>
      ) : (
        children
      )}
    </Mapbox.MarkerView>
  )
}

const styles = StyleSheet.create({
  /** The library's half for iPhones knows no `pointerEvents`, but nobody touches what lies outside. */
  point: { width: 1, height: 1, alignItems: 'center', justifyContent: 'center' },
})
