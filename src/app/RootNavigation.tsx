import { PortalHost, PortalProvider } from '@gorhom/portal'
import { useFonts } from 'expo-font'
import { type ComponentType, useEffect, useState } from 'react'
import { AppState, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { diContainer, ServiceProvider, SharedServiceProvider } from '#/core'
import { AuthStack } from '#/features/account/AuthStack'
import { BotChallenge, setBotProtectionKey } from '#/platform/bot-protection'
import { KeyboardProvider } from '#/platform/keyboard'
import { dataDomeKey } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { navigationRef } from '#/shell/navigation'
import { setOTADownloading } from '#/shell/session'
import { useAppSelector } from '#/shell/store'
import { EactiveStack } from '#/shell/store/splash-slice'
import { AppColors } from '#/theme/colors'
import { fontFiles } from '#/theme/fonts'
import { Loader } from '#/ui/Loader'
import { showFirstStack } from './first-stack'
import { openPendingDeepLink, openPendingUrl } from './links/pending-links'
import { SplashScreen } from './SplashScreen'
import { isUpdateRelaunch } from './script-updates'
import { setupListingSrServices } from './services/wiring'
import { UserData } from './UserData'

/** By far the most of the app: in the browser it comes as a file of its own. */
const loadAppStack = () => import('./navigators/AppStack')

export function RootNavigation() {
  const activeStack = useAppSelector((state) => state.splash.activeStack)
  const isRelaunch = useRelaunch()
  const [hasFonts, fontProblem] = useFonts(fontFiles)
  const canDraw = isRelaunch !== undefined && (hasFonts || fontProblem !== null)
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
        <GestureHandlerRootView style={styles.window}>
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
        </GestureHandlerRootView>
      </ServiceProvider>
    </SharedServiceProvider>
  )
}

/**
 * Not `Suspense`: every step of the loader would start the first drawing of the screens anew, and
 * on a slow phone it would never end.
 */
function SignedIn() {
  const [screens, setScreens] = useState<{ AppStack: ComponentType }>()

  useEffect(() => {
    loadAppStack().then(setScreens, (error) =>
      logError({ error, eventName: '/rootNavigation/loadAppStack' }),
    )
  }, [])

  if (!screens) return <Loader containerStyle={styles.loader} />
  return (
    <>
      <UserData />
      <screens.AppStack />
      <PendingLinks />
    </>
  )
}

/** Loads the app's own screens while the user signs in, once the first screen stands. */
function AppStackAhead() {
  useEffect(() => {
    const timer = setTimeout(loadAppStack, 1000)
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
