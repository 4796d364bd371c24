import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { MapView } from './MapView'

// Android's library tells when a style has loaded, and nothing when it has not.
jest.mock('@rnmapbox/maps', () => ({ MapView: 'Map', setAccessToken() {} }))

const Stack = createNativeStackNavigator<{ map: undefined; cover: undefined }>()
const navigation = createNavigationContainerRef<{ map: undefined; cover: undefined }>()
const onFailure = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  onFailure.mockClear()
  jest.mocked(AppState.addEventListener).mockClear()
  AppState.currentState = 'active'
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="map">
          {() => <MapView styleUrl="street" onFailure={onFailure} />}
        </Stack.Screen>
        <Stack.Screen name="cover">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
})

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))

function turn(state: AppStateStatus) {
  AppState.currentState = state
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state)
}

test('a move of the user counts, whatever the map draws right after it', () => {
  const onRegionChange = jest.fn()
  render(<MapView styleUrl="street" onRegionChange={onRegionChange} />)
  for (const isUserInteraction of [true, false]) {
    const properties = { zoomLevel: 13, visibleBounds: [], isUserInteraction }
    const event = { geometry: { coordinates: [145, -37.8] }, properties }
    act(() => screen.UNSAFE_getByType('Map' as never).props.onRegionDidChange(event))
  }
  wait(1)
  const told = onRegionChange.mock.calls.map(([region]) => region.isUserInteraction)
  expect(told).toEqual([true])
})

test('a move is told once it ends, however late its tiles come, and only once', () => {
  const onRegionChange = jest.fn()
  render(<MapView styleUrl="street" onRegionChange={onRegionChange} />)
  const map = screen.UNSAFE_getByType('Map' as never).props
  const { onCameraChanged, onRegionDidChange, onDidFinishLoadingMap } = map
  const move = (isGestureActive: boolean, lat: number) => {
    const properties = { center: [145, lat], zoom: 13, bounds: { ne: [146, lat], sw: [144, -38] } }
    onCameraChanged({ properties, gestures: { isGestureActive } })
  }
  const drawTiles = (lat: number) => {
    const visibleBounds = [
      [146, lat],
      [144, -38],
    ]
    const properties = { zoomLevel: 13, visibleBounds, isUserInteraction: true }
    onRegionDidChange({ geometry: { coordinates: [145, lat] }, properties })
  }

  move(true, -35)
  wait(1)
  onDidFinishLoadingMap()
  move(true, -36)
  move(false, -37)
  wait(1)
  drawTiles(-37.001)
  wait(1)
  move(false, -36)
  wait(1)
  const told = onRegionChange.mock.calls.map(([{ center, isUserInteraction }]) => [
    center[1],
    isUserInteraction,
  ])
  expect(told).toEqual([
    [-37, true],
    [-36, false],
  ])
})

test('a map without a style fails in the end', () => {
  wait(20)
  expect(onFailure).not.toHaveBeenCalled()
  wait(20)
  expect(onFailure).toHaveBeenCalledTimes(1)
})

test('a map with a style does not', () => {
  act(() => screen.UNSAFE_getByType('Map' as never).props.onDidFinishLoadingStyle())
  wait(60)
  expect(onFailure).not.toHaveBeenCalled()
})

test('another style that does not come is given up, and the next one gets its whole time', () => {
  const onStyleLost = jest.fn()
  const map = (styleUrl: string) => <MapView styleUrl={styleUrl} onStyleLost={onStyleLost} />
  render(map('street'))
  const loadStyle = () =>
    act(() => screen.UNSAFE_getByType('Map' as never).props.onDidFinishLoadingStyle())
  loadStyle()
  screen.rerender(map('satellite'))
  wait(8)
  loadStyle()
  wait(60)
  expect(onStyleLost).not.toHaveBeenCalled()

  screen.rerender(map('street'))
  wait(20)
  expect(onStyleLost).toHaveBeenCalledTimes(1)
})

test.each([
  ['behind another screen', () => navigation.navigate('cover'), () => navigation.goBack()],
  ['in the background', () => turn('background'), () => turn('active')],
])('a map %s gets its whole time when it comes back', (_, leave, comeBack) => {
  wait(20)
  act(leave)
  wait(60)
  act(comeBack)
  wait(20)
  expect(onFailure).not.toHaveBeenCalled()
  wait(20)
  expect(onFailure).toHaveBeenCalledTimes(1)
})
