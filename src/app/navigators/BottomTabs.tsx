import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { MyAccountStack } from '#/features/account/MyAccountStack'
import { MyPropertiesStack } from '#/features/estimates/MyPropertiesStack'
import { AnimatedNotificationIcon } from '#/features/notifications/AnimatedNotificationIcon'
import { NotificationStack } from '#/features/notifications/NotificationStack'
import { ShortlistStack } from '#/features/saved/ShortlistStack'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import {
  bottomTabIconSize,
  bottomTabViewBox,
  FONT_FAMILY,
  FONT_WEIGHT,
} from '#/theme/device-constants'
import { type IconName, iconConstants } from '#/theme/icons'
import { fontScale } from '#/theme/scaling'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { TabContent } from '#/ui/screen/TabContent'
import { screenInBoundary } from '#/ui/states/FaultBoundary'
import { DiscoverStack } from './DiscoverStack'

const Tab = createBottomTabNavigator()

export const BottomTabs = () => (
  <Tab.Navigator
    screenLayout={(screen) => <Tabbed>{screenInBoundary(screen)}</Tabbed>}
    screenOptions={{
      headerShown: false,
      tabBarStyle: { backgroundColor: AppColors.screenBackground },
      tabBarActiveTintColor: AppColors.primary,
      tabBarInactiveTintColor: AppColors.subTitleGray,
      tabBarLabelStyle: {
        fontFamily: FONT_FAMILY.GOLOS_REGULAR,
        fontSize: fontScale(9),
        lineHeight: fontScale(14),
        fontWeight: FONT_WEIGHT.FW_500,
        flexShrink: 0,
      },
      tabBarAllowFontScaling: false,
    }}
  >
    <Tab.Screen
      name={RouteNames.tabDiscover}
      component={DiscoverStack}
      options={{
        title: AppStrings.discover,
        tabBarIcon: tabIcon(iconConstants.discoveryTab),
      }}
      listeners={({ navigation }) => ({
        tabPress: (event) => {
          if (!navigation.isFocused()) return
          event.preventDefault()
          if (NavigationService.getCurrentRoute()?.name !== RouteNames.homeScreen) {
            NavigationService.goHome()
          }
        },
      })}
    />
    <Tab.Screen
      name={RouteNames.tabShortlist}
      component={ShortlistStack}
      options={{
        title: AppStrings.shortlist,
        tabBarIcon: tabIcon(iconConstants.shortlistTab),
      }}
    />
    <Tab.Screen
      name={RouteNames.tabNotification}
      component={NotificationStack}
      options={{
        title: AppStrings.notifications,
        tabBarIcon: ({ color }) => (
          <AnimatedNotificationIcon
            size={bottomTabIconSize}
            viewBox={bottomTabViewBox}
            tabColor={color}
          />
        ),
      }}
    />
    <Tab.Screen
      name={RouteNames.tabMyProperties}
      component={MyPropertiesStack}
      options={{
        title: AppStrings.myPropertiesTab,
        tabBarIcon: tabIcon(iconConstants.myPropertiesTab),
      }}
    />
    <Tab.Screen
      name={RouteNames.tabMyAccount}
      component={MyAccountStack}
      options={{
        title: AppStrings.myAccountTab,
        tabBarIcon: tabIcon(iconConstants.myAccountTab),
      }}
    />
  </Tab.Navigator>
)

const Tabbed = ({ children }: { children: ReactNode }) => (
  <TabContent isShown={useIsFocused()}>{children}</TabContent>
)

const tabIcon =
  (iconName: IconName) =>
  ({ color }: { color: string }) => (
    <Icon iconName={iconName} color={color} size={bottomTabIconSize} viewBox={bottomTabViewBox} />
  )
