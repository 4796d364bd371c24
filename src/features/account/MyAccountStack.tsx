import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { RouteNames, type Routes } from '#/shell/routes'
import { getCommonTabHeader } from '#/ui/screen/tab-header'
import { screenOptionsForAllStacks } from '#/ui/search/search-navigation'
import { screenInBoundary } from '#/ui/states/FaultBoundary'
import { MyAccount } from './MyAccount'

const Stack = createNativeStackNavigator<Routes>()

export const MyAccountStack = () => (
  <Stack.Navigator screenLayout={screenInBoundary} screenOptions={screenOptionsForAllStacks}>
    <Stack.Screen
      name={RouteNames.myAccountScreen}
      component={MyAccount}
      options={getCommonTabHeader({ headerTitle: RouteNames.myAccount })}
    />
  </Stack.Navigator>
)
