import { useIsFocused } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useDeferredValue, useEffect } from 'react'
import { HomeScreen } from '#/features/home/HomeScreen'
import { ListingSr } from '#/features/results/ListingSr'
import { loadResults } from '#/features/results/load-results'
import { RouteNames } from '#/shell/routes'
import { getCommonNavHeader } from '#/ui/screen/NavigationHeader'
import { headerHiddenConfig, screenOptionsForAllStacks } from '#/ui/search/search-navigation'
import { screenInBoundary } from '#/ui/states/FaultBoundary'

const Stack = createNativeStackNavigator()

export function DiscoverStack() {
  useEffect(() => {
    const timer = setTimeout(loadResults, 1500)
    return () => clearTimeout(timer)
  }, [])

  return (
    <Stack.Navigator screenLayout={screenInBoundary} screenOptions={screenOptionsForAllStacks}>
      <Stack.Screen
        name={RouteNames.homeScreen}
        component={HomeInTurn}
        options={headerHiddenConfig}
      />
      <Stack.Screen
        name={RouteNames.listingSearch}
        getComponent={() => ListingSr}
        // Its map is moved sideways, which new iPhones would take for the way back.
        options={{ ...getCommonNavHeader({}), fullScreenGestureEnabled: false }}
      />
    </Stack.Navigator>
  )
}

/** A link opens its page over the home screen: that page is drawn first. */
function HomeInTurn() {
  const isFocused = useIsFocused()
  const isDue = useDeferredValue(true, isFocused)
  return (isFocused || isDue) && <HomeScreen />
}
