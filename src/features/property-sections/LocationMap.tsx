import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { GeoPoint } from '#/core/records'
import { canOpenLink } from '#/platform/links'
import { MapCamera, type MapRegion } from '#/platform/map'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { WIDTH } from '#/theme/device-constants'
import { WebLinks } from '#/theme/web-links'
import { Touchable } from '#/ui/controls/Touchable'
import { MapOrFailure } from '#/ui/states/MapOrFailure'

type Props = {
  mapBaseStyleUrl: string
  centerPoint: GeoPoint
  onRegionDidChange: (region: MapRegion) => void
  onStyleLost: () => void
  /** Told when the page of the map's maker has opened. */
  onAttributionTap: () => void
  /** The markers. */
  children: ReactNode
}

/** A map that opens close above one place and stays within Australia. */
export function LocationMap({
  mapBaseStyleUrl,
  centerPoint,
  onRegionDidChange,
  onStyleLost,
  onAttributionTap,
  children,
}: Props) {
  const openMapMaker = () =>
    guarded('LocationMap/onPressMapBoxLogo', async () => {
      const url = WebLinks.mapBoxLink
      if (!(await canOpenLink(url))) return
      NavigationService.navigate(RouteNames.commonWebView, { url })
      onAttributionTap()
    })

  return (
    <>
      <MapOrFailure
        style={styles.map}
        styleUrl={mapBaseStyleUrl}
        isInModal
        logoPosition={ornaments.logo}
        attributionPosition={ornaments.attribution}
        onStyleLost={onStyleLost}
        onRegionChange={onRegionDidChange}
      >
        <MapCamera
          center={[centerPoint.lon, centerPoint.lat]}
          zoomLevel={18.2}
          minZoomLevel={3}
          maxZoomLevel={19}
          maxBounds={australia}
        />
        {children}
      </MapOrFailure>
      <Touchable
        style={styles.mapMaker}
        onPress={openMapMaker}
        accessibilityRole="link"
        aria-label="About the map"
      />
    </>
  )
}

const australia: { ne: [number, number]; sw: [number, number] } = {
  ne: [154.569469029, -10.6681857235],
  sw: [113, -45.5],
}

const ornaments = {
  logo: { bottom: 2, left: 2 },
  attribution: { bottom: 2, left: WIDTH / 4.6 },
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  mapMaker: { position: 'absolute', left: 0, bottom: 0, width: 90, height: 20 },
})
