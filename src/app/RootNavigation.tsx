import { PortalHost, PortalProvider } from '@gorhom/portal'
import { useFonts } from 'expo-font'
import { useEffect, useState } from 'react'
import { AppState, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { setClarityUserId } from '#/analytics/clarity'
import { ServiceProvider, SharedServiceProvider } from '#/core'
import { AuthStack } from '#/features/account/AuthStack'
import { detechtUserState } from '#/features/account/session-actions'
import { BotChallenge, setBotProtectionKey } from '#/platform/bot-protection'
import { dataDomeKey } from '#/shell/configuration'
import { navigationRef } from '#/shell/navigation'
import { navigateToAppStack, navigateToAuthStack, setOTADownloading } from '#/shell/session'
import { useAppSelector } from '#/shell/store'
import { EactiveStack } from '#/shell/store/splash-slice'
import { fontFiles } from '#/theme/fonts'
import { openPendingDeepLink, openPendingUrl } from './links/pending-links'
import { AppStack } from './navigators/AppStack'
import { SplashScreen } from './SplashScreen'
import { isUpdateRelaunch } from './script-updates'
import { setupListingSrServices } from './services/wiring'
import { store } from './store'

export function RootNavigation() {
  const activeStack = useAppSelector((state) => state.splash.activeStack)
  const isRelaunch = useRelaunch()
  const [hasFonts, fontProblem] = useFonts(fontFiles)
  setupListingSrServices(navigationRef, 'listing')

  useEffect(() => {
    setBotProtectionKey(dataDomeKey)
  }, [])

  useEffect(() => {
    if (activeStack !== EactiveStack.app) return
    openPendingUrl()
    openPendingDeepLink()
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') openPendingUrl()
    })
    return () => subscription.remove()
  }, [activeStack])

  // The launcher picture of the root component shows through meanwhile.
  if (isRelaunch === undefined || !(hasFonts || fontProblem)) return null
  if (activeStack === EactiveStack.splash && !isRelaunch) return <SplashScreen />
  return (
    <SharedServiceProvider>
      <ServiceProvider>
        <GestureHandlerRootView style={styles.window}>
          <BotChallenge />
          <PortalProvider>
            <PortalHost name="menu" />
            {activeStack === EactiveStack.auth && <AuthStack />}
            {activeStack === EactiveStack.app && <AppStack />}
          </PortalProvider>
        </GestureHandlerRootView>
      </ServiceProvider>
    </SharedServiceProvider>
  )
}

/**
 * Whether a fetched update has caused this launch, and nothing until that is known. Such a launch
 * goes on where the splash screen of the last one stopped.
 */
function useRelaunch(): boolean | undefined {
  const [isRelaunch, setIsRelaunch] = useState<boolean>()

  useEffect(() => {
    isUpdateRelaunch().then((is) => {
      setIsRelaunch(is)
      if (is) showFirstStack()
    })
  }, [])

  return isRelaunch
}

async function showFirstStack() {
  try {
    const { token, isLoggedIn, subscriberId } = await store.dispatch(detechtUserState()).unwrap()
    if (token || isLoggedIn === true) {
      navigateToAppStack()
      if (subscriberId) setClarityUserId(subscriberId)
    } else {
      navigateToAuthStack()
    }
  } catch {
    navigateToAuthStack()
  }
  setOTADownloading(false)
}

const styles = StyleSheet.create({ window: { flex: 1 } })
