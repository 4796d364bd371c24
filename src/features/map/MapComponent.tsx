import { type ReactNode, useEffect, useRef } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { useSetSrMapInstance } from '#/core/state'
import { updateListingSearch } from '#/features/search/listing-search-slice'
import { canOpenLink } from '#/platform/links'
import {
  type Bounds,
  MapCamera,
  type MapCameraRef,
  type MapRegion,
  type MapViewRef,
  type OrnamentPosition,
  type VisibleBounds,
} from '#/platform/map'
import { australiaBounds } from '#/shell/distances'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { store, useAppDispatch } from '#/shell/store'
import { WebLinks } from '#/theme/web-links'
import { Touchable } from '#/ui/controls/Touchable'
import { MapOrFailure } from '#/ui/states/MapOrFailure'
import { MapService } from './map-service'

type Props = {
  isShowAttribution?: boolean
  mapBaseStyleUrl: string
  /** Where the camera looks; the same place again brings it back there. */
  mapBounds?: Bounds
  onRegionDidChange?: (region: MapRegion) => void
  onStyleLost?: () => void
  attributePosition?: OrnamentPosition
  logoPosition?: OrnamentPosition
  onMapReady?: (visibleBounds: VisibleBounds) => void
  children?: ReactNode
}

const padding = 10

/** The map of the results, which the searches find in the search state once it is ready. */
export function MapComponent(props: Props) {
  const { isShowAttribution, mapBounds, onMapReady } = props
  const view = useRef<MapViewRef>(null)
  const camera = useRef<MapCameraRef>(null)
  const setSrMapInstance = useSetSrMapInstance()
  const dispatch = useAppDispatch()

  useEffect(() => {
    if (mapBounds) camera.current?.move({ bounds: mapBounds, padding })
  }, [mapBounds])

  // A closed map would be asked for its cells until the next one is ready.
  useEffect(() => () => setSrMapInstance(undefined), [setSrMapInstance])

  const registerMap = () =>
    guarded('MapComponent/onDidFinishRenderingMap', async () => {
      if (!view.current) return
      setSrMapInstance(new MapService(view.current))
      onMapReady?.(await view.current.getVisibleBounds())
    })

  const endTyping = () =>
    guarded('MapComponent/keyboardDismissWithClearSearch', () => {
      if (Keyboard.isVisible()) Keyboard.dismiss()
      if (store.getState().listingSearch.sectionedProperty.length) dispatch(updateListingSearch([]))
    })

  return (
    <>
      <MapOrFailure
        ref={view}
        style={styles.map}
        styleUrl={props.mapBaseStyleUrl}
        logoPosition={isShowAttribution ? props.logoPosition : undefined}
        attributionPosition={isShowAttribution ? props.attributePosition : undefined}
        onReady={registerMap}
        onStyleLost={props.onStyleLost}
        onRegionChange={props.onRegionDidChange}
        onTouchMove={endTyping}
      >
        <MapCamera
          ref={camera}
          minZoomLevel={3}
          maxZoomLevel={20}
          maxBounds={australiaBounds}
          bounds={mapBounds ?? australiaBounds}
          padding={padding}
        />
        {props.children}
      </MapOrFailure>
      {isShowAttribution && (
        <Touchable
          style={styles.logoContainer}
          onPress={openMapMaker}
          accessibilityRole="link"
          aria-label="About the map"
        />
      )}
    </>
  )
}

const openMapMaker = () =>
  guarded('MapComponent/onPressMapBoxLogo', async () => {
    const url = WebLinks.mapBoxLink
    if (await canOpenLink(url)) NavigationService.navigate(RouteNames.commonWebView, { url })
  })

const styles = StyleSheet.create({
  map: { flex: 1 },
  logoContainer: { position: 'absolute', left: 5, bottom: 18, width: 90, height: 20 },
})
