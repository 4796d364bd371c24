import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useServices, useSharedService } from '#/core'
import type { MapBox } from '#/core/records'
import { boxCorners } from '#/core/search/map-box'
import {
  useHasSearchFailed,
  useListingSrResponse,
  useReadSearchState,
  useSetSchoolInfo,
} from '#/core/state'
import type { Bounds, MapRegion, VisibleBounds } from '#/platform/map'
import { apiConstants } from '#/shell/configuration'
import { australiaBounds, isCoordinateInAustralia } from '#/shell/distances'
import { guarded } from '#/shell/guarded'
import { store, useAppDispatch, useAppSelector } from '#/shell/store'
import { WIDTH } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { MapMode } from '#/ui/display/common-helpers'
import { MapComponent } from './MapComponent'
import { ActiveMarker, NewMarkers } from './MapMarkers'
import { viewNearMapSatelliteTrackEvent } from './map-analytics'
import { formatVisibleBounds, setMapBoundsOnMapLayer } from './map-library'
import { satelliteZoom, toMapBox } from './map-moves'
import { saveUserLocation, setIsLocationPinVisible, setMapScreenMapDisplayType } from './map-slices'
import { SearchLayers } from './SearchLayers'
import { useUserMoves } from './use-user-moves'

/** The results on a map, which searches again wherever the user moves it. */
export function ListingSrMap() {
  const { boundingBoxService } = useServices()
  const dispatch = useAppDispatch()
  const { mode, followZoom } = useMapStyle()
  const { mapBounds, outlineIds, noteRegion } = useSearchedPlace(followZoom)
  const searchAfterMove = useUserMoves(followZoom)
  const hasFailed = useHasSearchFailed()

  const setBoundingBox = (visibleBounds: VisibleBounds) =>
    guarded('/ListingSrMap/setBoundingBox', () => {
      dispatch(setIsLocationPinVisible(true))
      // An area that is searched keeps its box: the map may still look elsewhere.
      if (store.getState().listingSearch.mapLatLongs) return
      boundingBoxService.setBoundingBox(formatVisibleBounds(visibleBounds))
    })

  return (
    <MapComponent
      isShowAttribution
      mapBaseStyleUrl={
        mode === MapMode.MAP ? apiConstants.mapboxUrl : apiConstants.mapboxSatelliteStyleUrl
      }
      mapBounds={mapBounds}
      logoPosition={{ bottom: 18, left: 5 }}
      attributePosition={{ bottom: 18, left: WIDTH / 4.4 }}
      onMapReady={setBoundingBox}
      onStyleLost={() =>
        dispatch(setMapScreenMapDisplayType(mode === MapMode.MAP ? MapMode.SATELLITE : MapMode.MAP))
      }
      onRegionDidChange={(region) => {
        noteRegion(region)
        searchAfterMove(region)
      }}
    >
      <SearchLayers isSatellite={mode !== MapMode.MAP} outlineIds={hasFailed ? [] : outlineIds} />
      {!hasFailed && <NewMarkers />}
      <ActiveMarker />
    </MapComponent>
  )
}

/** The style that the user chose, or else the one that suits the zoom. */
function useMapStyle() {
  const chosenMode = useAppSelector((state) => state.listingSrMap.mapDisplayType)
  const [automaticMode, setAutomaticMode] = useState<MapMode>(MapMode.MAP)

  const followZoom = (zoom = 0) =>
    guarded('/ListingSrMap/handleMapTypeOnMapMove', () => {
      if (zoom && store.getState().listingSrMap.mapDisplayType) return
      const mode = zoom < satelliteZoom ? MapMode.MAP : MapMode.SATELLITE
      if (mode === automaticMode) return
      setAutomaticMode(mode)
      if (mode === MapMode.SATELLITE)
        viewNearMapSatelliteTrackEvent(AppStrings.viewNearMapSatellite)
    })

  return { mode: chosenMode || automaticMode, followZoom }
}

const centralMelbourne: Bounds = { ne: [144.9934, -37.7928], sw: [144.9196, -37.8433] }

/** Where the camera looks, and whose boundary shows: both come with the answer to a search. */
function useSearchedPlace(followZoom: (zoom?: number) => void) {
  const { listingService } = useSharedService()
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const setSchoolInfo = useSetSchoolInfo()
  const { listings } = useListingSrResponse()
  const [mapBounds, setMapBounds] = useState<Bounds>()
  const [outlineIds, setOutlineIds] = useState<number[]>([])
  const afterAnswer = useTrailingCall(300)
  const region = useRef<MapRegion>(undefined)

  const showPlace = () => {
    const { listingSrResponse, selectedLocationName, isMapSrLoading } = readState()
    const bounds = setMapBoundsOnMapLayer(listingSrResponse)
    if (bounds) setMapBounds(bounds)
    else if (selectedLocationName[0] !== 'Map Area' && !isMapSrLoading) {
      setMapBounds({ ...centralMelbourne })
    }
    // The answer for a school may name no suburb.
    const [school] = listingSrResponse.schoolInfo ?? []
    setOutlineIds(listingService.getLocationId(listingSrResponse) ?? (school ? [school.id] : []))
  }

  const showArea = (area?: Partial<MapBox>) => {
    const { userLocation } = store.getState().listingSrMap
    if (isWhole(area) && !isInView(area, region.current)) {
      afterAnswer(() => setMapBounds(toBounds(area)))
    }
    if (userLocation && !isCoordinateInAustralia([userLocation.lon, userLocation.lat])) {
      setMapBounds({ ...australiaBounds })
    }
  }

  const showAnswer = useEffectEvent(() =>
    guarded('/ListingSrMap/handleListingSrResponse', () => {
      const { listingSrResponse, appliedFilters } = readState()
      const { mapLatLongs } = store.getState().listingSearch
      const { userLocation } = store.getState().listingSrMap
      if (listingSrResponse.schoolInfo?.length) setSchoolInfo(listingSrResponse.schoolInfo)
      if (mapLatLongs) {
        if (!mapBounds) showPlace()
        showArea(mapLatLongs)
        return
      }
      showArea()
      if (appliedFilters.locations?.length !== 0 && !userLocation) showPlace()
      followZoom(appliedFilters.zoom)
    }),
  )

  // Other flags and pictures come with the same list: they must not take the map from the user.
  // biome-ignore lint/correctness/useExhaustiveDependencies(listings): see above
  useEffect(() => {
    showAnswer()
  }, [listings])

  useEffect(
    () => () => {
      dispatch(saveUserLocation(undefined))
    },
    [dispatch],
  )

  const noteRegion = (now: MapRegion) => {
    region.current = now
  }

  return { mapBounds, outlineIds, noteRegion }
}

const isWhole = (area?: Partial<MapBox>): area is MapBox =>
  area !== undefined && boxCorners.every((corner) => area[corner] !== undefined)

/** Whether the map looks at the area already, as it does after a move of the user. */
function isInView(area: MapBox, region?: MapRegion): boolean {
  const view = region && toMapBox(region.visibleBounds)
  return view !== undefined && boxCorners.every((corner) => view[corner] === area[corner])
}

const toBounds = (area: MapBox): Bounds => ({
  ne: [area.bottomRightLongitude, area.topLeftLatitude],
  sw: [area.topLeftLongitude, area.bottomRightLatitude],
})
