import { NavigationContext } from '@react-navigation/native'
import { MapView as MapboxView, setAccessToken } from '@rnmapbox/maps'
import { useContext, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { AppState, type GestureResponderEvent, LogBox } from 'react-native'
import { getMapSettings } from './configure'
import { StyleLoadsContext, ZoomContext } from './source-context'
import {
  type Bounds,
  type MapRegion,
  orderCorners,
  type Position,
  type VisibleBounds,
} from './types'
import type { MapViewProps } from './view-props'

// Its successor doesn't tell whether the user has moved the map.
LogBox.ignoreLogs(['onRegionDidChange is deprecated'])

// It is there in time: the library measures its place before it opens a map.
setAccessToken(getMapSettings().accessToken)

const restingTime = 300
/** As long as the app waits for any answer. */
const styleTimeLimit = 30_000
/** A map that changes its style is bare until the new one has come. */
const newStyleTimeLimit = 10_000

export function MapView(props: MapViewProps) {
  const { ref, styleUrl, logoPosition, attributionPosition } = props
  const view = useRef<MapboxView>(null)
  const isReady = useRef(false)
  const zoom = useRef(0)
  const [styleLoads, setStyleLoads] = useState(0)
  const [loadedStyle, setLoadedStyle] = useState<string>()
  const reportRest = useRestReports((region) => {
    zoom.current = region.zoomLevel
    props.onRegionChange?.(region)
  })

  useImperativeHandle(ref, () => {
    const whenOpen = () => {
      if (!view.current) throw new Error('The map is not open yet')
      return view.current
    }
    return {
      getVisibleBounds: async () => toVisibleBounds(await whenOpen().getVisibleBounds()),
      queryFeatures: async (layerIds, box) => {
        const wholeView: [] = []
        const area = box ? await toScreen(whenOpen(), box) : wholeView
        const found = await whenOpen().queryRenderedFeaturesInRect(area, [], layerIds)
        return found?.features ?? []
      },
    }
  }, [])

  const failWithoutStyle = () => {
    // Once there is a style, an error costs a tile or a picture at most.
    const isLost = styleLoads === 0 && !isReady.current
    if (isLost) props.onFailure?.(new Error('The style of the map could not be loaded'))
  }
  useTimeLimit(styleLoads === 0, styleTimeLimit, failWithoutStyle)
  const isChangingStyle = styleLoads > 0 && loadedStyle !== styleUrl
  useTimeLimit(isChangingStyle, newStyleTimeLimit, () => props.onStyleLost?.())

  return (
    <MapboxView
      ref={view}
      style={props.style}
      styleURL={styleUrl}
      scrollEnabled
      zoomEnabled
      rotateEnabled={false}
      pitchEnabled={false}
      scaleBarEnabled={false}
      logoEnabled={logoPosition !== undefined}
      logoPosition={logoPosition}
      attributionEnabled={attributionPosition !== undefined}
      attributionPosition={attributionPosition}
      regionDidChangeDebounceTime={0}
      surfaceView={!props.isInModal}
      requestDisallowInterceptTouchEvent={props.isInPage}
      onDidFinishLoadingStyle={() => {
        setStyleLoads((count) => count + 1)
        setLoadedStyle(styleUrl)
      }}
      onMapLoadingError={failWithoutStyle}
      onDidFinishLoadingMap={() => {
        // It comes again with every new style.
        if (!isReady.current) props.onReady?.()
        isReady.current = true
      }}
      onRegionDidChange={({ geometry, properties }) =>
        reportRest({
          center: toPosition(geometry.coordinates),
          zoomLevel: properties.zoomLevel,
          visibleBounds: toVisibleBounds(properties.visibleBounds),
          isUserInteraction: properties.isUserInteraction,
        })
      }
      onCameraChanged={({ properties: { center, zoom, bounds }, gestures }) => {
        // Who hears of a move may need the map, and is told of an early one when it has been drawn.
        if (!isReady.current) return
        reportRest({
          center: toPosition(center),
          zoomLevel: zoom,
          visibleBounds: toVisibleBounds([bounds.ne, bounds.sw]),
          isUserInteraction: gestures.isGestureActive,
        })
      }}
      onTouchStart={(event) => isOnMap(event) && props.onTouchStart?.()}
      onTouchMove={(event) => isOnMap(event) && props.onTouchMove?.()}
      onTouchEnd={(event) => isOnMap(event) && props.onTouchEnd?.()}
      onTouchCancel={() => props.onTouchEnd?.()}
      onPress={({ geometry }) =>
        props.onPress?.({
          coordinate: toPosition(geometry.coordinates),
          zoomLevel: zoom.current,
          features: [],
        })
      }
    >
      <ZoomContext value={zoom}>
        <StyleLoadsContext value={styleLoads}>{props.children}</StyleLoadsContext>
      </ZoomContext>
    </MapboxView>
  )
}

/**
 * The map rests once its camera stands still. The library itself tells of a rest only when all tiles
 * have come, and again after anything that it draws later.
 */
function useRestReports(onRest: (region: MapRegion) => void) {
  const latest = useRef(onRest)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isUserInteraction = useRef(false)
  const told = useRef<VisibleBounds>(undefined)
  useEffect(() => {
    latest.current = onRest
  })
  useEffect(() => () => clearTimeout(resting.current), [])

  return (region: MapRegion) => {
    const isNews =
      resting.current || !told.current || !isSameView(region.visibleBounds, told.current)
    if (!isNews) return
    isUserInteraction.current ||= region.isUserInteraction
    clearTimeout(resting.current)
    resting.current = setTimeout(() => {
      latest.current({ ...region, isUserInteraction: isUserInteraction.current })
      isUserInteraction.current = false
      resting.current = undefined
      told.current = region.visibleBounds
    }, restingTime)
  }
}

/** Android leaves out some moves of the camera, so that its last one may be a little short. */
function isSameView([ne, sw]: VisibleBounds, [otherNe, otherSw]: VisibleBounds): boolean {
  const tolerance = (ne[0] - sw[0]) / 100
  return [ne[0] - otherNe[0], ne[1] - otherNe[1], sw[0] - otherSw[0], sw[1] - otherSw[1]].every(
    (distance) => Math.abs(distance) <= tolerance,
  )
}

/**
 * Android never tells that a style could not be loaded. The time counts from when the map is in
 * front: behind another screen, and in the background, it stands still.
 */
function useTimeLimit(isWaiting: boolean, limit: number, onEnd: () => void) {
  const end = useEffectEvent(onEnd)
  // Outside a navigator there is no screen that could cover the map.
  const navigation = useContext(NavigationContext)

  useEffect(() => {
    if (!isWaiting) return
    let timer: ReturnType<typeof setTimeout> | undefined
    const restart = () => {
      clearTimeout(timer)
      const isInFront = AppState.currentState !== 'background' && navigation?.isFocused() !== false
      if (isInFront) timer = setTimeout(() => end(), limit)
    }
    restart()
    const appStates = AppState.addEventListener('change', restart)
    const stopFocus = navigation?.addListener('focus', restart)
    const stopBlur = navigation?.addListener('blur', restart)
    return () => {
      clearTimeout(timer)
      appStates.remove()
      stopFocus?.()
      stopBlur?.()
    }
  }, [isWaiting, limit, navigation])
}

/** Touches of markers and other views on the map pass through the map too. */
const isOnMap = ({ target, currentTarget }: GestureResponderEvent) => target === currentTarget

const toPosition = ([longitude = 0, latitude = 0]: number[]): Position => [longitude, latitude]

const toVisibleBounds = ([northEast = [], southWest = []]: number[][]): VisibleBounds => [
  toPosition(northEast),
  toPosition(southWest),
]

/** What iPhones answer for a place out of view, and for some on its very edge. */
const nowhere = -1

/** The box on the screen, [top, left, bottom, right]; the whole view where a corner is not in it. */
async function toScreen(
  view: MapboxView,
  box: Bounds,
): Promise<[number, number, number, number] | []> {
  const { ne, sw } = orderCorners(box)
  const [right = nowhere, top = nowhere] = await view.getPointInView(ne)
  const [left = nowhere, bottom = nowhere] = await view.getPointInView(sw)
  return [top, left, bottom, right].includes(nowhere) ? [] : [top, left, bottom, right]
}
