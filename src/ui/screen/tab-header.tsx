import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { bottomTabHeaderHeight } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { Icon } from '../pictures/Icon'
import { screenOptionsForAllStacks } from '../search/search-navigation'
import { KorText } from '../text/KorText'

type HeaderOptions = {
  headerTitle: string
  /** `RouteNames.notification` puts the way to the notification settings at the left. */
  leftIcon?: string
}

/** The options of the first screen of a tab. */
export const getCommonTabHeader = ({
  headerTitle,
  leftIcon,
}: HeaderOptions): NativeStackNavigationOptions => ({
  header: () => <TabHeader title={headerTitle} leftIcon={leftIcon} />,
})

export function TabHeader({ title, leftIcon }: { title: string; leftIcon?: string }) {
  const { top } = useSafeAreaInsets()
  const isNotificationAllowed = useAppSelector(
    ({ notification }) => notification.notificationAllowed,
  )

  return (
    <View style={[styles.container, { paddingTop: top }]}>
      <View style={styles.row}>
        <View style={styles.left}>
          {leftIcon === RouteNames.notification && isNotificationAllowed && (
            <Icon
              iconName={iconConstants.notificationSetting}
              size={22}
              viewBox="0 0 23 23"
              containerStyle={styles.icon}
              hitSlop={{ top: 12, bottom: 12, left: 12, right: 12 }}
              isDisabled={false}
              onPress={() => NavigationService.navigate(RouteNames.accountSetting)}
            />
          )}
        </View>
        <KorText
          text={title}
          numberOfLines={1}
          containerStyle={styles.middle}
          style={screenOptionsForAllStacks.headerTitleStyle}
          role="heading"
        />
        <View style={styles.right} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { backgroundColor: AppColors.white },
  row: { flexDirection: 'row', alignItems: 'center', height: bottomTabHeaderHeight },
  left: { flex: 2, alignItems: 'flex-start' },
  middle: { flex: 5, alignItems: 'center' },
  right: { flex: 2 },
  icon: { marginLeft: 16 },
})
