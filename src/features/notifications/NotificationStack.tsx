import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { RouteNames, type Routes } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { getCommonNavHeader } from '#/ui/screen/NavigationHeader'
import { getCommonTabHeader } from '#/ui/screen/tab-header'
import { screenOptionsForAllStacks } from '#/ui/search/search-navigation'
import { screenInBoundary } from '#/ui/states/FaultBoundary'
import { NotificationDetail } from './NotificationDetail'
import { NotificationHome } from './NotificationHome'

const Stack = createNativeStackNavigator<Routes>()

export const NotificationStack = () => (
  <Stack.Navigator screenLayout={screenInBoundary} screenOptions={screenOptionsForAllStacks}>
    <Stack.Screen
      name={RouteNames.notificationScreen}
      component={NotificationHome}
      options={getCommonTabHeader({
        headerTitle: AppStrings.notifications,
        leftIcon: RouteNames.notification,
      })}
    />
    <Stack.Screen
      name={RouteNames.notificationDetail}
      component={NotificationDetail}
      options={getCommonNavHeader}
    />
  </Stack.Navigator>
)
