import { Platform } from 'react-native'
import { EFitMapToMarkers } from '#/core'
import type { BoundingBox, IMapService, LargeGrid, LonLat } from '#/core/ports'
import type { Corners } from '#/core/records'
import { inUnits } from '#/core/text/numbers'
import type { Bounds, MapCameraRef, MapFeature, MapViewRef } from '#/platform/map'
import { logError } from '#/shell/error-log'
import { isIOS } from '#/theme/device-constants'

/** What the boundaries of the affordability map enclose. */
export type BoundaryMode = 'state' | 'suburb' | 'touristRegion' | 'listing'

/** North-west corner first. */
type Area = { bboxCoordinates?: readonly [LonLat, LonLat] | readonly [] }

type BoundaryDetails = Partial<
  Record<'id' | 'boundaryType' | 'name' | 'state' | 'bounds', string | undefined>
>

const doNothing = () => {}

const notImplemented = (): never => {
  throw new Error('Method not implemented.')
}

/** One map on screen, as the searches see it. What only a desktop's map does, does nothing here. */
export class MapService implements IMapService {
  /** The phones' library finds no features on Android. `isAndroid` would hold in the browser too. */
  readonly hasGridCells = Platform.OS !== 'android'

  constructor(
    readonly mapInstance: MapViewRef | undefined,
    readonly cameraInstance?: MapCameraRef,
  ) {}

  /** Moves the camera of the given map to areas, once a map that was just opened has its size. */
  readonly fitMapToArea = (
    _selectedId: unknown,
    mapService: Pick<MapService, 'fitMapToBounds' | 'transformCoordinates'>,
    areas: readonly Area[] | undefined,
    delay = 500,
  ): void => {
    if (!this.cameraInstance || !areas?.length) return
    setTimeout(async () => {
      try {
        const corners = areas.flatMap(({ bboxCoordinates: box }) =>
          box?.length ? addPaddingToBoundsArray(box, 0.002) : [],
        )
        if (!corners.length) return
        await mapService.fitMapToBounds(corners.map(mapService.transformCoordinates))
      } catch (error) {
        logError({ error, eventName: '/mapService/fitMapToArea' })
      }
    }, delay)
  }

  async fitMapToBounds(points: readonly LonLat[]): Promise<EFitMapToMarkers> {
    if (!this.cameraInstance) return EFitMapToMarkers.INFINITY_EXTENT
    try {
      this.cameraInstance.move({
        bounds: getOverallBounds(points),
        zoomLevel: 1,
        animation: isIOS ? 'moveTo' : 'flyTo',
        padding: 10,
        duration: 1000,
      })
      return EFitMapToMarkers.SUCCESS
    } catch (error) {
      logError({ error, eventName: '/mapService/fitMapToBounds' })
      return EFitMapToMarkers.INFINITY_EXTENT
    }
  }

  async getFeaturesInBoundingBox(box: BoundingBox, layerId: string): Promise<LargeGrid[]> {
    if (!this.mapInstance || !this.hasGridCells) return []
    try {
      const [west, south, east, north] = box
      const area: Bounds = { ne: [east, north], sw: [west, south] }
      const inBox = await this.mapInstance.queryFeatures([layerId], area)
      const found = inBox.length ? inBox : await this.mapInstance.queryFeatures([layerId])
      return found.map(({ properties }) => ({
        bounds: properties?.bounds,
        gridId: properties?.gridId,
      }))
    } catch (error) {
      logError({ error, eventName: '/mapService/getFeaturesInBoundingBox' })
      return []
    }
  }

  getMapBoundingBox(): [] {
    if (!this.mapInstance) throw new Error('Map is not initialized')
    return []
  }

  readonly transformCoordinates = (coordinate: LonLat): LonLat => coordinate

  readonly convertLonLatBoundaryBoxToMapCoords = ([west, south, east, north]: BoundingBox) => [
    ...toWebMercator([west, south]),
    ...toWebMercator([east, north]),
  ]

  extractFeatureDetails({ properties }: Pick<MapFeature, 'properties'>): BoundaryDetails {
    const { locationId, id, boundaryType, boundary_type, type, name, state, bounds } =
      properties ?? {}
    const ownId = locationId || id
    return {
      id: ownId ? String(ownId) : undefined,
      boundaryType: boundaryType || boundary_type || type || undefined,
      name: name || undefined,
      state: state || undefined,
      bounds: bounds || undefined,
    }
  }

  isBoundaryType(feature: Pick<MapFeature, 'properties'>, mode: BoundaryMode) {
    const details = this.extractFeatureDetails(feature)
    const names: Partial<Record<BoundaryMode, string>> = {
      state: 'state',
      touristRegion: 'tourismRegion',
    }
    return { isValid: details.boundaryType === (names[mode] ?? 'suburb'), details }
  }

  getMarkersCoordinates({ location }: { location?: { longitude: number; latitude: number } }) {
    return location ? [location.longitude, location.latitude] : []
  }

  isCoordinateInBoundingBox(_position: LonLat): boolean {
    return false
  }

  getVectorLayer(): undefined {}

  readonly addCircle = doNothing
  readonly removeCircle = doNothing
  readonly removeMarkersFromSourceName = doNothing
  readonly addOverlaysToolTip = doNothing
  readonly removeOverlaysToolTip = doNothing
  readonly addMarkers = doNothing

  readonly styleFunction = notImplemented
  readonly addSwitchingTileLayerSet = notImplemented
  readonly addVectorLayer = notImplemented
  readonly fitMapToMarkers = notImplemented
  readonly getCurrentZoomLevel = notImplemented
  readonly updateTileLayer = notImplemented
  readonly setBaseTileLayerVisibility = notImplemented
  readonly getFeatureById = notImplemented
  readonly setStyleToFeature = notImplemented
}

const halfTheEquator = 20_037_508.342789244

const toWebMercator = ([lon, lat]: LonLat): LonLat => [
  (lon / 180) * halfTheEquator,
  (Math.log(Math.tan(((90 + lat) * Math.PI) / 360)) / Math.PI) * halfTheEquator,
]

/** The property of a boundary's feature that tells it from the others. */
export function getPropertyKey(mode: BoundaryMode): string {
  if (mode === 'state') return 'state'
  return mode === 'suburb' ? 'locationId' : 'id'
}

/** The price on a pin of the affordability map. */
export function formatPrice(amount: number): string {
  if (amount >= 1_000_000) return `$${inUnits(amount, 1_000_000, 1)}m`
  if (amount >= 1000) return `$${(amount / 1000).toFixed(0)}k`
  return `$${amount.toLocaleString()}`
}

export const addPaddingToBoundsArray = (
  [[west, north], [east, south]]: readonly [LonLat, LonLat],
  padding: number,
): Corners => [
  [west - padding, north + padding],
  [east + padding, south - padding],
]

export function getOverallBounds(points: readonly LonLat[]): Bounds {
  const lons = points.map(([lon]) => lon)
  const lats = points.map(([, lat]) => lat)
  return {
    ne: [Math.max(...lons), Math.max(...lats)],
    sw: [Math.min(...lons), Math.min(...lats)],
  }
}

export const findMarkerData = <Item extends { id?: unknown }>(
  item: { id?: unknown },
  list: readonly Item[],
): Item | undefined => list.find(({ id }) => id === item.id)
