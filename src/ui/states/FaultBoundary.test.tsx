/*
 * Checks `screenInBoundary` in a real navigator whose top screen throws while it is drawn. Each
 * test starts from that failed state and then leaves it in one of two ways, going back or trying
 * again. The shared flag `isBroken` decides whether the second screen throws.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { logError } from '#/shell/error-log'
import { navigationRef } from '#/shell/navigation'
import { screenInBoundary } from './FaultBoundary'

jest.mock('#/shell/error-log')

const Stack = createNativeStackNavigator()
const fault = new Error('A gap')
let isBroken = true

const First = () => <Text>First</Text>
function Second() {
  if (isBroken) throw fault
  return <Text>Second</Text>
}

// The flag is set again because a test may have cleared it. `console.error` is silenced before the
// render, as React reports the caught error there. Two routes in the initial state put the broken
// screen on top with one to go back to.
beforeEach(() => {
  isBroken = true
  jest.spyOn(console, 'error').mockImplementation()
  render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ routes: [{ name: 'first' }, { name: 'second' }] }}
    >
      <Stack.Navigator screenLayout={screenInBoundary} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="first" component={First} />
        <Stack.Screen name="second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
})

test('a screen that cannot be drawn is logged, and leads back to the one that still stands', () => {
  expect(logError).toHaveBeenCalledWith({ error: fault, eventName: '/FaultBoundary/second' })
  fireEvent.press(screen.getByText('Back'))
  expect(screen.getByText('First')).toBeTruthy()
  expect(screen.queryByText('Try again')).toBeNull()
})

test('"Try again" draws it anew', () => {
  // Must come before the press: the boundary draws its children again at once, and they would
  // throw again.
  isBroken = false
  fireEvent.press(screen.getByText('Try again'))
  expect(screen.getByText('Second')).toBeTruthy()
})
