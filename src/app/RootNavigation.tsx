import { PortalHost, PortalProvider } from '@gorhom/portal'
import { type ReactNode, useEffect, useState } from 'react'
import { AppState, StyleSheet, View } from 'react-native'
import { diContainer, ServiceProvider, SharedServiceProvider } from '#/core'
import { AuthStack } from '#/features/account/AuthStack'
import { BotChallenge, setBotProtectionKey } from '#/platform/bot-protection'
import { useIsBehindDialog } from '#/platform/dialog-focus'
import { GestureRoot } from '#/platform/GestureRoot'
import { KeyboardProvider } from '#/platform/keyboard'
import { dataDomeKey } from '#/shell/configuration'
import { navigationRef } from '#/shell/navigation'
import { setOTADownloading } from '#/shell/session'
import { useAppSelector } from '#/shell/store'
import { EactiveStack } from '#/shell/store/splash-slice'
import { AppColors } from '#/theme/colors'
import { Loader } from '#/ui/states/Loader'
import { loadAppStackAhead, useAppStack } from './app-stack'
import { showFirstStack } from './first-stack'
import { useCanDrawText } from './fonts'
import { openPendingDeepLink, openPendingUrl } from './links/pending-links'
import { SplashScreen } from './SplashScreen'
import { isUpdateRelaunch } from './script-updates'
import { setupListingSrServices } from './services/wiring'
import { UserData } from './UserData'

export function RootNavigation() {
  const activeStack = useAppSelector((state) => state.splash.activeStack)
  const isRelaunch = useRelaunch()
  const canDrawText = useCanDrawText()
  const canDraw = isRelaunch !== undefined && canDrawText
  diContainer.wireLater(() => setupListingSrServices(navigationRef, 'listing'))

  useEffect(() => {
    setBotProtectionKey(dataDomeKey)
  }, [])

  // The launcher picture of the root component shows through meanwhile.
  if (!canDraw) return null
  if (activeStack === EactiveStack.splash && !isRelaunch) return <SplashScreen />
  return (
    <SharedServiceProvider>
      <ServiceProvider>
        <GestureRoot style={styles.window}>
          <BotChallenge />
          <KeyboardProvider>
            <PortalProvider>
              <PortalHost name="menu" />
              {activeStack === EactiveStack.auth && (
                <>
                  <AuthStack />
                  <AppStackAhead />
                </>
              )}
              {activeStack === EactiveStack.app && <SignedIn />}
            </PortalProvider>
          </KeyboardProvider>
        </GestureRoot>
      </ServiceProvider>
    </SharedServiceProvider>
  )
}

function SignedIn() {
  const AppStack = useAppStack()
  if (!AppStack) return <Loader containerStyle={styles.loader} />
  return (
    <>
      <UserData />
      <Screens>
        <AppStack />
      </Screens>
      <PendingLinks />
    </>
  )
}

/** Out of a screen reader's reach while a sheet or an explanation lies over them. */
const Screens = ({ children }: { children: ReactNode }) => (
  <View style={styles.window} collapsable={false} aria-hidden={useIsBehindDialog() || undefined}>
    {children}
  </View>
)

/** Loads the app's own screens while the user signs in, once the first screen stands. */
function AppStackAhead() {
  useEffect(() => {
    const timer = setTimeout(loadAppStackAhead, 1000)
    return () => clearTimeout(timer)
  }, [])
  return null
}

/** Opens what has waited for the app's own screens: a link, and notifications pressed meanwhile. */
function PendingLinks() {
  useEffect(() => {
    openPendingUrl()
    openPendingDeepLink()
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') openPendingUrl()
    })
    return () => subscription.remove()
  }, [])
  return null
}

/**
 * Whether a fetched update has caused this launch, and nothing until that is known. Such a launch
 * goes on where the splash screen of the last one stopped.
 */
function useRelaunch(): boolean | undefined {
  const [isRelaunch, setIsRelaunch] = useState<boolean>()

  useEffect(() => {
    isUpdateRelaunch().then(async (is) => {
      setIsRelaunch(is)
      if (!is) return
      await showFirstStack()
      setOTADownloading(false)
    })
  }, [])

  return isRelaunch
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  loader: { backgroundColor: AppColors.white },
})
