import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { getCommonTabHeader } from '#/features/account/tab-header'
import { RouteNames, type Routes } from '#/shell/routes'
import { screenInBoundary } from '#/ui/FaultBoundary'
import { screenOptionsForAllStacks } from '#/ui/search-navigation'
import { MyTrackedProperties } from './tracked/MyTrackedProperties'

const Stack = createNativeStackNavigator<Routes>()

export const MyPropertiesStack = () => (
  <Stack.Navigator screenLayout={screenInBoundary} screenOptions={screenOptionsForAllStacks}>
    <Stack.Screen
      name={RouteNames.trackedProperties}
      component={MyTrackedProperties}
      options={getCommonTabHeader({ headerTitle: RouteNames.myProperties })}
    />
  </Stack.Navigator>
)
