import { StyleSheet, View } from 'react-native'
import { notificationSettingsRedirectMatomo } from '#/features/notifications/notification-analytics'
import { openNotificationSettings } from '#/platform/notifications'
import { logError } from '#/shell/error-log'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'

type Props = { visible?: boolean; onPressCross?: () => void }

/** Tells that the device refuses the app's notifications, and where to allow them. */
export function PushNotificationAlert({ visible = false, onPressCross }: Props) {
  if (!visible) return null

  const onPressOpenDeviceSettings = async () => {
    try {
      await openNotificationSettings()
      notificationSettingsRedirectMatomo()
    } catch (error) {
      logError({ error, eventName: '/PushNotificationAlert/onPressOpenDeviceSettings' })
    }
  }

  return (
    <View style={styles.card} role="alert">
      <View style={styles.row}>
        <Icon iconName={iconConstants.warningIcon} color={AppColors.primary} size={24} />
        <View style={styles.texts}>
          <KorText text={AppStrings.turnOnPushNotification} style={styles.title} />
          <KorText text={AppStrings.pushNotificationAlertDescription} style={styles.text} />
        </View>
        <Icon
          iconName={iconConstants.cross}
          color={AppColors.iconColor}
          size={28}
          viewBox="-6 -6 32 32"
          isDisabled={false}
          onPress={onPressCross}
          aria-label={AppStrings.close}
        />
      </View>
      <Button
        buttonTitle={AppStrings.openDeviceSettings}
        buttonTitleStyle={styles.buttonTitle}
        containerStyle={styles.button}
        onPress={onPressOpenDeviceSettings}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: AppColors.primaryBackgroundColor,
  },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 16, color: AppColors.blackShade1 },
  text: { fontSize: 14, lineHeight: 18 },
  button: { alignSelf: 'stretch', justifyContent: 'center', backgroundColor: AppColors.white },
  buttonTitle: { color: AppColors.primary },
})
