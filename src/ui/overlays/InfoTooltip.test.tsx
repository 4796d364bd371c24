import { PortalProvider } from '@gorhom/portal'
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { InfoTooltip } from './InfoTooltip'

const Stack = createNativeStackNavigator<{ page: undefined; other: undefined }>()
const navigation = createNavigationContainerRef<{ page: undefined; other: undefined }>()

test('an open explanation does not lie over the page that a notification opens', () => {
  render(
    <NavigationContainer ref={navigation}>
      <PortalProvider>
        <Stack.Navigator>
          <Stack.Screen name="page">{() => <InfoTooltip text="How it is reckoned" />}</Stack.Screen>
          <Stack.Screen name="other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </PortalProvider>
    </NavigationContainer>,
  )
  fireEvent.press(screen.getByRole('button', { name: 'More information' }))
  expect(screen.getByLabelText('Close')).toBeOnTheScreen()
  act(() => navigation.navigate('other'))
  expect(screen.queryByLabelText('Close')).toBeNull()
})
