/*
 * Switches between a map and a failure page. A failure is logged and replaces the map; trying
 * again mounts a new `MapView`. A lost style only raises a toast, and the map stays.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { MapView, type MapViewProps } from '#/platform/map'
import { logError } from '#/shell/error-log'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { FailedPage } from './FailedPage'

/** A map that fills its place; one that cannot be loaded says so, and can be tried again. */
export function MapOrFailure(map: Omit<MapViewProps, 'onFailure'>) {
  const [hasFailed, setHasFailed] = useState(false)
  if (hasFailed) {
    return <FailedPage onTryAgain={() => setHasFailed(false)} containerStyle={styles.failure} />
  }
  // The caller's props are spread first, so the handlers after them win. `onStyleLost` is
  // therefore passed on by hand.
  return (
    <MapView
      {...map}
      onFailure={(error) => {
        logError({ error, eventName: 'MapView/onFailure' })
        setHasFailed(true)
      }}
      onStyleLost={() => {
        handleToast(AppStrings.mapStyleNotLoaded, false)
        map.onStyleLost?.()
      }}
    />
  )
}

const styles = StyleSheet.create({ failure: { flex: 1 } })
