import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { useFonts } from 'expo-font'
import { useEffect } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { CodeScreen } from '#/features/account/CodeScreen'
import { SignInScreen } from '#/features/account/SignInScreen'
import { restoreSession } from '#/features/account/session'
import type { SignInRoutes } from '#/features/account/sign-in-routes'
import { ResultsScreen } from '#/features/results/ResultsScreen'
import { SearchScreen } from '#/features/search/SearchScreen'
import type { SearchRoutes } from '#/features/search/search-routes'
import { configureMap } from '#/platform/map'
import { apiConstants, mapTileServer } from '#/shell/configuration'
import { useAppSelector } from '#/shell/store'
import { EactiveStack } from '#/shell/store/splash-slice'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, fontFiles } from '#/theme/fonts'
import launcher from '../../assets/splash.png'
import { store } from './store'

configureMap({ server: mapTileServer, accessToken: apiConstants.mapBox_primary_key })

const queries = new QueryClient({ defaultOptions: { queries: { retry: 1, staleTime: 60_000 } } })

export function App() {
  return (
    <Provider store={store}>
      <QueryClientProvider client={queries}>
        <SafeAreaProvider>
          <GestureHandlerRootView style={styles.root}>
            <NavigationContainer documentTitle={{ formatter: () => 'Halvo' }}>
              <ActiveStack />
            </NavigationContainer>
          </GestureHandlerRootView>
        </SafeAreaProvider>
      </QueryClientProvider>
    </Provider>
  )
}

function ActiveStack() {
  const activeStack = useAppSelector((state) => state.splash.activeStack)
  const [hasFonts, fontProblem] = useFonts(fontFiles)

  useEffect(() => {
    restoreSession()
  }, [])

  if (activeStack === EactiveStack.splash || !(hasFonts || fontProblem)) return <Splash />
  return activeStack === EactiveStack.app ? <SearchStack /> : <SignInStack />
}

function Splash() {
  return (
    <View style={styles.splash}>
      <Image source={launcher} style={styles.launcher} resizeMode="contain" />
    </View>
  )
}

const SignIn = createNativeStackNavigator<SignInRoutes>()

function SignInStack() {
  return (
    <SignIn.Navigator
      screenOptions={{ contentStyle: styles.window, headerTitleStyle: styles.title }}
    >
      <SignIn.Screen name="Sign In" component={SignInScreen} options={{ headerShown: false }} />
      <SignIn.Screen name="OTP Verify" component={CodeScreen} options={{ title: 'Verify' }} />
    </SignIn.Navigator>
  )
}

const Search = createNativeStackNavigator<SearchRoutes>()

function SearchStack() {
  return (
    <Search.Navigator
      screenOptions={{ contentStyle: styles.window, headerTitleStyle: styles.title }}
    >
      <Search.Screen name="Search" component={SearchScreen} options={{ headerShown: false }} />
      <Search.Screen
        name="Results"
        component={ResultsScreen}
        options={({ route }) => ({ title: route.params.location.displayText })}
      />
    </Search.Navigator>
  )
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  window: { flex: 1, backgroundColor: AppColors.white },
  splash: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  launcher: { width: 225, height: 225 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 17 },
})
