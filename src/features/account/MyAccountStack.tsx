import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { RouteNames, type Routes } from '#/shell/routes'
import { screenInBoundary } from '#/ui/FaultBoundary'
import { screenOptionsForAllStacks } from '#/ui/search-navigation'
import { MyAccount } from './MyAccount'
import { getCommonTabHeader } from './tab-header'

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
