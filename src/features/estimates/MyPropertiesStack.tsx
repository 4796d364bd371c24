import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { getCommonTabHeader } from '#/features/account/tab-header'
import { RouteNames } from '#/shell/routes'
import { EmptyPage } from '#/ui/EmptyPage'

const Stack = createNativeStackNavigator()

export const MyPropertiesStack = () => (
  <Stack.Navigator>
    <Stack.Screen
      name={RouteNames.trackedProperties}
      component={EmptyPage}
      options={getCommonTabHeader({ headerTitle: RouteNames.myProperties })}
    />
  </Stack.Navigator>
)
