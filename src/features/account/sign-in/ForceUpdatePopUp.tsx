import { Modal, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { openLink } from '#/platform/links'
import { appStoreUrl, playStoreUrl } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { AppColors } from '#/theme/colors'
import { isIOS } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { KorText } from '#/ui/text/KorText'

/** Stands over everything until the app has been updated; nothing closes it. */
export function ForceUpdatePopUp() {
  const { bottom } = useSafeAreaInsets()

  const onPressUpdateApp = async () => {
    try {
      await openLink(isIOS ? appStoreUrl : playStoreUrl)
    } catch (error) {
      logError({ error, eventName: '/ForceUpdatePopUp/onPressUpdateApp' })
    }
  }

  return (
    <Modal visible transparent animationType="slide" statusBarTranslucent navigationBarTranslucent>
      <View style={styles.backdrop}>
        <View style={[styles.sheet, { paddingBottom: 24 + bottom }]}>
          <KorText text={AppStrings.versionUpgradeTitle} style={styles.title} role="heading" />
          <KorText text={AppStrings.versionUpgradeDesc} style={styles.description} />
          <SubmitButton title={AppStrings.versionUpgradeButton} onPress={onPressUpdateApp} />
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: AppColors.blackGradient5 },
  sheet: {
    padding: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: AppColors.white,
  },
  title: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 20, color: AppColors.quaternary },
  description: {
    marginTop: 20,
    marginBottom: 30,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.quaternary,
  },
})
