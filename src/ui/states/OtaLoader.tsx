/*
 * Covers its parent with a white page that shows the animated logo and two fixed texts. It has no
 * props and no state, so whoever renders it decides when it appears and goes. It brings its own
 * `SafeAreaProvider`, so components inside can read the insets even where no other provider stands
 * above it.
 */
import { StyleSheet } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { AnimatedLogo } from '../pictures/AnimatedLogo'
import { TextView } from '../text/TextView'

/** Lies over the splash screen while a new version of the app's scripts is fetched. */
export function OtaLoader() {
  return (
    <SafeAreaProvider style={styles.container}>
      <AnimatedLogo />
      <TextView title={AppStrings.downloadingUpdate} style={styles.title} role="heading" />
      <TextView
        title={AppStrings.otaDownloadingMessage}
        style={styles.message}
        aria-live="polite"
      />
    </SafeAreaProvider>
  )
}

/**
 * The background has to be opaque, or what lies beneath would show through.
 */
const styles = StyleSheet.create({
  container: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.white,
  },
  title: {
    marginVertical: 8,
    fontSize: 18,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    color: AppColors.quaternary,
    textAlign: 'center',
  },
  message: {
    marginTop: 4,
    fontSize: 16,
    lineHeight: 22,
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    color: AppColors.blackColor,
    textAlign: 'center',
  },
})
