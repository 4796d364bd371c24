import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { MapView } from './MapView'

// Android's library tells when a style has loaded, and nothing when it has not.
jest.mock('@rnmapbox/maps', () => ({ MapView: 'Map' }))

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
