import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { CommonWebView } from '#/features/web/CommonWebView'
import { SiteSessionEraser } from '#/features/web/SiteSessionEraser'
import { withoutForeignRoutes } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { safeAdgesTRBL } from '#/theme/device-constants'
import { SafeScreen } from '#/ui/screen/SafeScreen'
import { headerHiddenConfig } from '#/ui/search/search-navigation'
import { screenInBoundary } from '#/ui/states/FaultBoundary'
import { LoginOptions } from './sign-in/LoginOptions'
import { OTPScreen } from './sign-in/OTPScreen'
import { SignInDetails } from './sign-in/SignInDetails'
import { SignInScreen } from './sign-in/SignInScreen'

const Stack = createNativeStackNavigator<Routes>()

const loginOptions = SafeScreen(() => LoginOptions, safeAdgesTRBL)
const otp = SafeScreen(() => OTPScreen, safeAdgesTRBL)
const signIn = SafeScreen(() => SignInScreen, safeAdgesTRBL)
const signInDetails = SafeScreen(() => SignInDetails, safeAdgesTRBL)
const webView = SafeScreen(() => CommonWebView)

/** The screens for somebody signed out. */
export const AuthStack = () => (
  <>
    <Stack.Navigator
      screenLayout={screenInBoundary}
      screenOptions={headerHiddenConfig}
      UNSTABLE_router={withoutForeignRoutes}
    >
      <Stack.Screen name={RouteNames.loginOptions} component={loginOptions} />
      <Stack.Screen name={RouteNames.otp} component={otp} />
      <Stack.Screen name={RouteNames.signIn} component={signIn} />
      <Stack.Screen name={RouteNames.signInDetails} component={signInDetails} />
      <Stack.Screen name={RouteNames.commonWebView} component={webView} />
    </Stack.Navigator>
    <SiteSessionEraser />
  </>
)
