import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { RouteNames, type Routes } from '#/shell/routes'
import { getCommonTabHeader } from '#/ui/screen/tab-header'
import { screenOptionsForAllStacks } from '#/ui/search/search-navigation'
import { screenInBoundary } from '#/ui/states/FaultBoundary'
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
