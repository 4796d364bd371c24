import { PortalProvider } from '@gorhom/portal'
import { NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { StateManagementProvider } from '#/core'
import { KeyboardProvider } from '#/platform/keyboard'
import { configureMap } from '#/platform/map/configure'
import { apiConstants, mapTileServer } from '#/shell/configuration'
import { navigationRef } from '#/shell/navigation'
import { NetworkStatusListener } from '#/shell/network-status'
import { getIsLoggedIn } from '#/shell/session/stored-login'
import { checkAppUpdateAvailable } from '#/shell/store-version'
import { AppColors } from '#/theme/colors'
import { NoInternetScreen } from '#/ui/overlays/NoInternetScreen'
import { SafeAreaAwareToastProvider } from '#/ui/overlays/SafeAreaAwareToastProvider'
import { FaultBoundary } from '#/ui/states/FaultBoundary'
import { loadAppStackAhead } from './app-stack'
import { LauncherPicture } from './LauncherPicture'
import { useContainerLinks } from './links/container-links'
import { QueryCacheProvider } from './query-cache'
import { RootNavigation } from './RootNavigation'
import { useForegroundUpdates } from './script-updates'
import { store } from './store'
import { initializeAppAnalytics } from './visit'

configureMap({ server: mapTileServer, accessToken: apiConstants.mapBox_primary_key })
// The splash screen waits for the answer: it comes while the rest of the app loads.
checkAppUpdateAvailable()
getIsLoggedIn().then((isLoggedIn) => isLoggedIn && loadAppStackAhead())

export function App() {
  const links = useContainerLinks()
  useForegroundUpdates()

  useEffect(() => {
    initializeAppAnalytics()
    // Modules load when they are first named. This one stands around all screens and loads slowly:
    // naming it here brings it while the first answers come.
    const timer = setTimeout(() => KeyboardProvider, 0)
    return () => clearTimeout(timer)
  }, [])

  return (
    <View style={styles.window}>
      <View style={styles.launcher}>
        <LauncherPicture />
      </View>
      <SafeAreaProvider>
        <SafeAreaAwareToastProvider>
          <PortalProvider>
            {links && (
              <NavigationContainer
                ref={navigationRef}
                {...links}
                navigationInChildEnabled
                documentTitle={{ formatter: () => 'Halvo' }}
              >
                <StateManagementProvider type="redux" store={store} rootStateType={store}>
                  <QueryCacheProvider>
                    <NetworkStatusListener>
                      <NoInternetScreen>
                        <FaultBoundary name="app">
                          <RootNavigation />
                        </FaultBoundary>
                      </NoInternetScreen>
                    </NetworkStatusListener>
                  </QueryCacheProvider>
                </StateManagementProvider>
              </NavigationContainer>
            )}
          </PortalProvider>
        </SafeAreaAwareToastProvider>
      </SafeAreaProvider>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: AppColors.white },
  launcher: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
