import { NavigationContext } from '@react-navigation/native'
import { MapView as MapboxView } from '@rnmapbox/maps'
import { useContext, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { AppState, type GestureResponderEvent, LogBox } from 'react-native'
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

const restingTime = 300
/** As long as the app waits for any answer. */
const styleTimeLimit = 30_000

export function MapView(props: MapViewProps) {
  const { ref, logoPosition, attributionPosition, onMove } = props
  const view = useRef<MapboxView>(null)
  const isReady = useRef(false)
  const zoom = useRef(0)
  const [styleLoads, setStyleLoads] = useState(0)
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
  useStyleTimeLimit(styleLoads === 0, failWithoutStyle)

  return (
    <MapboxView
      ref={view}
      style={props.style}
      styleURL={props.styleUrl}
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
      onDidFinishLoadingStyle={() => setStyleLoads((count) => count + 1)}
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
      onCameraChanged={onMove && (() => onMove())}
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
 * The map tells of a rest after anything that it draws, a move or not. The library's own delay would
 * keep the last of these alone, and forget that the user had moved the map just before.
 */
function useRestReports(onRest: (region: MapRegion) => void) {
  const latest = useRef(onRest)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isUserInteraction = useRef(false)
  useEffect(() => {
    latest.current = onRest
  })
  useEffect(() => () => clearTimeout(resting.current), [])

  return (region: MapRegion) => {
    isUserInteraction.current ||= region.isUserInteraction
    clearTimeout(resting.current)
    resting.current = setTimeout(() => {
      latest.current({ ...region, isUserInteraction: isUserInteraction.current })
      isUserInteraction.current = false
    }, restingTime)
  }
}

/**
 * Android never tells that a style could not be loaded. The time counts from when the map is in
 * front: behind another screen, and in the background, it stands still.
 */
function useStyleTimeLimit(isWaiting: boolean, onEnd: () => void) {
  const end = useEffectEvent(onEnd)
  // Outside a navigator there is no screen that could cover the map.
  const navigation = useContext(NavigationContext)

  useEffect(() => {
    if (!isWaiting) return
    let timer: ReturnType<typeof setTimeout> | undefined
    const restart = () => {
      clearTimeout(timer)
      const isInFront = AppState.currentState !== 'background' && navigation?.isFocused() !== false
      if (isInFront) timer = setTimeout(() => end(), styleTimeLimit)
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
  }, [isWaiting, navigation])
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
