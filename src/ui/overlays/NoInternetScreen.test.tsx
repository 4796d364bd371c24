import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { act, render } from '@testing-library/react-native'
import { BackHandler } from 'react-native'
import { Provider } from 'react-redux'
import { NavigationService, navigationRef } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { netInfoReducer, setIsConnected } from '#/shell/store/net-info-slice'
import { NoInternetScreen } from './NoInternetScreen'

const Stack = createNativeStackNavigator()

test('the back key closes no page under the notice, but still leaves the app', () => {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = []
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.unshift(listener)
    return { remove: () => listeners.splice(listeners.indexOf(listener), 1) }
  })
  const store = configureStore({ reducer: { netInfo: netInfoReducer } })
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <NoInternetScreen>
          <Stack.Navigator>
            <Stack.Screen name={RouteNames.homeScreen} component={Page} />
            <Stack.Screen name={RouteNames.myProfile} component={Page} />
          </Stack.Navigator>
        </NoInternetScreen>
      </NavigationContainer>
    </Provider>,
  )
  act(() => NavigationService.navigate(RouteNames.myProfile))

  const pressBack = (isConnected: boolean) => {
    act(() => void store.dispatch(setIsConnected(isConnected)))
    let isTaken = false
    act(() => {
      isTaken = listeners.some((listener) => listener({ type: 'hardwareBackPress', timeStamp: 0 }))
    })
    return [isTaken, NavigationService.getCurrentRoute()?.name]
  }
  expect([false, true, false].map(pressBack)).toEqual([
    [true, RouteNames.myProfile],
    [true, RouteNames.homeScreen],
    [false, RouteNames.homeScreen],
  ])
})

const Page = () => null
