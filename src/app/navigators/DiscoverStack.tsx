import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { HomeScreen } from '#/features/home/HomeScreen'
import { ListingSr } from '#/features/results/ListingSr'
import { RouteNames } from '#/shell/routes'
import { getCommonNavHeader } from '#/ui/NavigationHeader'
import { headerHiddenConfig, screenOptionsForAllStacks } from '#/ui/search-navigation'

const Stack = createNativeStackNavigator()

export const DiscoverStack = () => (
  <Stack.Navigator screenOptions={screenOptionsForAllStacks}>
    <Stack.Screen
      name={RouteNames.homeScreen}
      component={HomeScreen}
      options={headerHiddenConfig}
    />
    <Stack.Screen
      name={RouteNames.listingSearch}
      component={ListingSr}
      options={getCommonNavHeader}
    />
  </Stack.Navigator>
)
