import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { getCommonTabHeader } from '#/features/account/tab-header'
import { RouteNames, type Routes } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { screenInBoundary } from '#/ui/FaultBoundary'
import { getCommonNavHeader } from '#/ui/NavigationHeader'
import { screenOptionsForAllStacks } from '#/ui/search-navigation'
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
