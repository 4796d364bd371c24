import { type ReactNode, useEffect } from 'react'
import { BackHandler, Keyboard, StyleSheet, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { useNetworkStatus } from '#/shell/network-status'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '../controls/Button'
import { Icon } from '../pictures/Icon'
import { TextView } from '../text/TextView'
import { Inert } from './Inert'

/** Covers the screens while the device is offline. */
export function NoInternetScreen({ children }: { children: ReactNode }) {
  const { isConnected } = useNetworkStatus()

  useEffect(() => {
    if (isConnected) return
    // The back key may leave the app, but not close a page unseen, with all that was typed there.
    const listener = BackHandler.addEventListener('hardwareBackPress', NavigationService.canGoBack)
    return () => listener.remove()
  }, [isConnected])

  return (
    <>
      <Inert isInert={!isConnected} style={styles.screens}>
        {children}
      </Inert>
      {!isConnected && <NoInternetNotice />}
    </>
  )
}

/** A modal window covers the app's own, and shows it itself. */
export function NoInternetNotice() {
  const { onPressRefreshConnection } = useNetworkStatus()

  useEffect(() => Keyboard.dismiss(), [])

  return (
    <View style={styles.window} aria-modal role="alert">
      <Icon
        iconName={iconConstants.noInternet}
        size={200}
        viewBox="0 0 200 200"
        strokeWidth="0.5"
      />
      <TextView title={AppStrings.noInternetConnection} style={styles.message} role="heading" />
      <TextView title={AppStrings.noInternetConnectionMessage} style={styles.hint} />
      <Button
        buttonTitle={AppStrings.refresh}
        onPress={onPressRefreshConnection}
        containerStyle={styles.button}
        buttonTitleStyle={styles.buttonTitle}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  window: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    backgroundColor: AppColors.whiteShade1,
  },
  message: {
    fontSize: 18,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    color: AppColors.quaternary,
    textAlign: 'center',
  },
  hint: {
    marginTop: 4,
    fontSize: 16,
    lineHeight: 22,
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    color: AppColors.blackColor,
    textAlign: 'center',
  },
  button: {
    alignSelf: 'center',
    marginTop: 20,
    paddingHorizontal: 24,
    borderRadius: 12,
    backgroundColor: AppColors.primary,
  },
  buttonTitle: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 16, color: AppColors.white },
})
