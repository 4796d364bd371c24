import { Alert } from 'react-native'
import { openAppSettings } from '#/platform/links'
import { AppStrings } from '#/theme/strings'

export const showSettingsAlert = (title: string, message: string): void =>
  Alert.alert(title, message, [
    { text: AppStrings.cancel, style: 'cancel' },
    { text: AppStrings.settingsPermissionTitle, onPress: openAppSettings },
  ])
