import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import {
  AffordabilityMarkerClickUseCase,
  AffordabilitySearchAnalyticsService,
  MapMode,
  useSharedService,
} from '#/core'
import type { StepperDimensions } from '#/core/affordability/listing-card-mapper'
import type { TappedArea } from '#/core/affordability/map-use-cases'
import type { AffordabilityListing } from '#/core/affordability/records'
import { getMapMode } from '#/core/affordability/stepper-state'
import type { AffordabilityStepper } from '#/core/affordability/useAffordabilityStepper'
import { DrawnMarkers } from '#/features/map/DrawnMarkers'
import { drawMarkers } from '#/features/map/drawn-markers'
import { satelliteZoom, toAppZoom } from '#/features/map/map-moves'
import { MapService } from '#/features/map/map-service'
import { canOpenLink } from '#/platform/links'
import {
  MapCamera,
  type MapCameraRef,
  type MapRegion,
  MapView,
  type MapViewProps,
  type MapViewRef,
} from '#/platform/map'
import { apiConstants } from '#/shell/configuration'
import { australiaBounds } from '#/shell/distances'
import { logError } from '#/shell/error-log'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { isIOS } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { Loader } from '#/ui/states/Loader'
import { TextView } from '#/ui/text/TextView'
import { BoundaryLayers } from './BoundaryLayers'
import { MarkerPreview } from './MarkerPreview'

type Props = Pick<MapViewProps, 'onTouchStart' | 'onTouchMove' | 'onTouchEnd'> & {
  stepper: AffordabilityStepper
  /** The choices so far, for the events of the markers. */
  details: StepperDimensions
  onPressArea: (area: TappedArea) => void
  onRegionChange: (region: MapRegion) => void
}

/** The areas to choose from, and in the end the homes in the chosen one. */
export function AffordabilitySearchMap(props: Props) {
  const [hasFailed, setHasFailed] = useState(false)
  // Each step has its list, so the search goes on without a map.
  if (hasFailed) return null
  const isListing = getMapMode(props.stepper.stepperDetails) === MapMode.Listing
  return (
    <>
      <Panel
        {...props}
        onFailure={(error) => {
          logError({ error, eventName: 'AffordabilitySearchMap/onFailure' })
          setHasFailed(true)
        }}
      />
      <View style={styles.mapInfo}>
        <Icon iconName={iconConstants.infoCircle} size={20} color={AppColors.iconColor} />
        <TextView
          title={`${AppStrings.affordabilitySearchMapInfo} ${isListing ? 'properties' : 'locations'}.`}
          containerStyle={styles.mapInfoContainer}
          style={styles.mapInfoText}
        />
      </View>
    </>
  )
}

type PanelProps = Props & Pick<MapViewProps, 'onFailure'>

function Panel({ stepper, details, onPressArea, onRegionChange, ...events }: PanelProps) {
  const { mapService, setMapService, previewSelection, setPreviewSelection } = stepper
  const { analyticsService } = useSharedService()
  const view = useRef<MapViewRef>(null)
  const camera = useRef<MapCameraRef>(null)
  const mode = getMapMode(stepper.stepperDetails)
  /** Each step starts on the street map. */
  const [satelliteMode, setSatelliteMode] = useState<MapMode>()
  const [hasSatellite, setHasSatellite] = useState(true)

  useEffect(() => () => setMapService(null), [setMapService])

  const openPreview = (listings: readonly AffordabilityListing[]) => {
    const analytics = new AffordabilitySearchAnalyticsService(analyticsService)
    new AffordabilityMarkerClickUseCase(analytics).execute({
      listings,
      stepperDetails: details,
      url: customUrl.affordabilitySearch,
    })
    setPreviewSelection(listings)
  }

  return (
    <View style={styles.panel}>
      <MapView
        {...events}
        ref={view}
        style={styles.map}
        styleUrl={
          hasSatellite && satelliteMode === mode
            ? apiConstants.mapboxSatelliteStyleUrl
            : apiConstants.mapboxUrl
        }
        logoPosition={logoPosition}
        attributionPosition={attributionPosition}
        isInPage
        onStyleLost={() => {
          handleToast(AppStrings.mapStyleNotLoaded, false)
          setHasSatellite(false)
        }}
        onReady={() => {
          if (view.current && camera.current) {
            setMapService(new MapService(view.current, camera.current))
          }
        }}
        onRegionChange={(region) => {
          onRegionChange(region)
          setSatelliteMode(toAppZoom(region.zoomLevel) >= satelliteZoom ? mode : undefined)
        }}
      >
        <MapCamera
          ref={camera}
          // The whole country has to fit into the panel.
          minZoomLevel={2}
          maxZoomLevel={20}
          maxBounds={australiaBounds}
          bounds={australiaBounds}
          padding={10}
        />
        <BoundaryLayers mode={mode} stepper={stepper} onPressArea={onPressArea} />
        {mode === MapMode.Listing && (
          <Markers
            markers={stepper.suburbDetailData?.data.listings.data ?? []}
            onMarkerClick={openPreview}
          />
        )}
      </MapView>
      <Touchable
        style={styles.mapMaker}
        onPress={openMapMaker}
        accessibilityRole="link"
        aria-label="About the map"
      />
      <MarkerPreview listing={previewSelection} onClosePreview={() => setPreviewSelection([])} />
      {!mapService && <Loader />}
    </View>
  )
}

type MarkersProps = {
  markers: readonly AffordabilityListing[]
  onMarkerClick: (listings: readonly AffordabilityListing[]) => void
}

function Markers({ markers: listings, onMarkerClick }: MarkersProps) {
  const pins = listings.map((listing) => ({ ...listing, isListing: true as const }))
  return (
    <DrawnMarkers
      drawn={drawMarkers(pins, [], listings.length)}
      onPress={({ data }) => {
        const chosen = data.flatMap(({ id }) => listings.find((listing) => listing.id === id) ?? [])
        if (chosen.length) onMarkerClick(chosen)
      }}
    />
  )
}

const openMapMaker = () =>
  guarded('AffordabilitySearchMap/onPressMapBoxLogo', async () => {
    const url = WebLinks.mapBoxLink
    if (await canOpenLink(url)) NavigationService.navigate(RouteNames.commonWebView, { url })
  })

const logoPosition = { bottom: 5, right: 30 }
const attributionPosition = { bottom: 5, right: isIOS ? -5 : 5 }

const styles = StyleSheet.create({
  panel: { height: 350, borderRadius: 12, overflow: 'hidden' },
  map: { flex: 1 },
  mapInfo: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mapInfoContainer: { flexShrink: 1 },
  mapInfoText: { fontSize: 12, lineHeight: 16, color: AppColors.iconColor },
  mapMaker: { position: 'absolute', right: 35, bottom: 5, width: 80, height: 20 },
})
