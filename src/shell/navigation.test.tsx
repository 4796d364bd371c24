import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { NavigationService, navigationRef, withoutForeignRoutes } from './navigation'
import { RouteNames, type Routes } from './routes'

const Stack = createNativeStackNavigator<Routes>()
const Tab = createBottomTabNavigator<Routes>()

const Nothing = () => null

const Discover = () => (
  <Stack.Navigator>
    <Stack.Screen name={RouteNames.homeScreen} component={Nothing} />
    <Stack.Screen name={RouteNames.listingSearch} component={Nothing} />
  </Stack.Navigator>
)

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name={RouteNames.tabDiscover} component={Discover} />
    <Tab.Screen name={RouteNames.tabShortlist} component={Nothing} />
    <Tab.Screen name={RouteNames.tabNotification} component={Nothing} />
    <Tab.Screen name={RouteNames.tabMyProperties} component={Nothing} />
    <Tab.Screen name={RouteNames.tabMyAccount} component={Nothing} />
  </Tab.Navigator>
)

const App = () => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen name={RouteNames.appStackTab} component={Tabs} />
      <Stack.Screen name={RouteNames.listingDetails} component={Nothing} />
      <Stack.Screen name={RouteNames.agentDetail} component={Nothing} />
    </Stack.Navigator>
  </NavigationContainer>
)

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name)

const current = () => {
  const { name, params } = NavigationService.getCurrentRoute() ?? {}
  return [name, params]
}

test('nothing moves before the first navigator shows', () => {
  NavigationService.navigate(RouteNames.moreScreen)
  NavigationService.goBack()
  expect([NavigationService.getCurrentRoute(), NavigationService.canGoBack()]).toEqual([
    null,
    false,
  ])
})

test('a search opens tabs of its own and takes the place of an earlier one', () => {
  render(<App />)
  const { appStackTab, listingDetails, agentDetail, listingSearch, homeScreen } = RouteNames

  act(() => NavigationService.push(listingDetails, { listingId: 1 }))
  act(() => NavigationService.navigateToListingSearch({ displayText: 'Carlton' }))
  expect(openRoutes()).toEqual([appStackTab, listingDetails, appStackTab])
  expect(current()).toEqual([listingSearch, { displayText: 'Carlton' }])

  act(() => NavigationService.push(agentDetail, { id: 2 }))
  act(() => NavigationService.navigateToListingSearch({ displayText: 'Fitzroy' }))
  expect(openRoutes()).toEqual([appStackTab, listingDetails, agentDetail, appStackTab])
  expect(current()).toEqual([listingSearch, { displayText: 'Fitzroy' }])

  act(() => NavigationService.goBack())
  expect(current()).toEqual([agentDetail, { id: 2 }])

  act(() => NavigationService.popToTop())
  expect(current()).toEqual([homeScreen, undefined])
  act(() => NavigationService.goBack())
  expect(current()).toEqual([homeScreen, undefined])
})

test('a screen opens above those that the user came by, and the tabs close them', () => {
  render(<App />)
  const { appStackTab, tabShortlist, listingDetails, agentDetail } = RouteNames

  act(() => NavigationService.navigate(listingDetails, { listingId: 1 }))
  const isHere = NavigationService.noteScreen()
  act(() => NavigationService.navigate(agentDetail, { id: 2 }))
  expect(isHere()).toBe(false)
  act(() => NavigationService.navigate(listingDetails, { listingId: 3 }))
  act(() => NavigationService.goBack())
  expect(current()).toEqual([agentDetail, { id: 2 }])
  act(() => NavigationService.goBack())
  expect(current()).toEqual([listingDetails, { listingId: 1 }])
  expect(isHere()).toBe(true)

  act(() => NavigationService.navigate(appStackTab, { screen: tabShortlist }))
  expect(openRoutes()).toEqual([appStackTab])
})

test('a double tap opens a page once, and the page may open itself again later', () => {
  render(<App />)
  const { appStackTab, listingDetails } = RouteNames
  const open = (listingId: number) => NavigationService.push(listingDetails, { listingId })
  act(() => {
    open(1)
    open(1)
  })
  expect(openRoutes()).toEqual([appStackTab, listingDetails])
  act(() => open(2))
  expect(openRoutes()).toEqual([appStackTab, listingDetails, listingDetails])

  const later = Date.now() + 1000
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later)
  act(() => open(2))
  clock.mockRestore()
  expect(openRoutes()).toEqual([appStackTab, listingDetails, listingDetails, listingDetails])
})

test('results that a link has opened make way without taking the home screen along', () => {
  const { appStackTab, tabDiscover, listingDetails, listingSearch, homeScreen } = RouteNames
  const discover = { index: 1, routes: [{ name: homeScreen }, { name: listingSearch }] }
  const tabs = { routes: [{ name: tabDiscover, state: discover }] }
  render(<App />)
  act(() => navigationRef.resetRoot({ routes: [{ name: appStackTab, state: tabs }] }))

  act(() => NavigationService.push(listingDetails, { listingId: 1 }))
  act(() => NavigationService.navigateToListingSearch({ displayText: 'Carlton' }))
  expect(openRoutes()).toEqual([appStackTab, listingDetails, appStackTab])

  act(() => NavigationService.goBack())
  act(() => NavigationService.goBack())
  expect(current()).toEqual([homeScreen, undefined])
})

test('a stack opens the start link, and takes over nothing of the one before it', () => {
  const { appStackTab, loginOptions, commonWebView } = RouteNames
  const start = { routes: [{ name: appStackTab }, { name: commonWebView }] }
  const show = (first?: typeof appStackTab | typeof loginOptions) => (
    <NavigationContainer ref={navigationRef} initialState={start}>
      {first && (
        <Stack.Navigator key={first} UNSTABLE_router={withoutForeignRoutes}>
          <Stack.Screen name={first} component={Nothing} />
          <Stack.Screen name={commonWebView} component={Nothing} />
        </Stack.Navigator>
      )}
    </NavigationContainer>
  )
  const { rerender } = render(show())
  rerender(show(appStackTab))
  expect(openRoutes()).toEqual([appStackTab, commonWebView])
  rerender(show(loginOptions))
  expect(openRoutes()).toEqual([loginOptions])
})
