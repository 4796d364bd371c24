import { setClarityUserId } from '#/analytics/clarity'
import { detechtUserState } from '#/features/account/session-actions'
import { logError } from '#/shell/error-log'
import { navigateToAppStack, navigateToAuthStack } from '#/shell/session'
import { store } from './store'

/**
 * Shows the app to somebody whom the last launch has left signed in, and the sign-in screens to
 * everybody else. Gives the token of the session, if there is one.
 */
export async function showFirstStack(): Promise<string> {
  try {
    const { token, isLoggedIn, subscriberId } = await store.dispatch(detechtUserState()).unwrap()
    if (token || isLoggedIn) {
      navigateToAppStack()
      if (subscriberId) setClarityUserId(subscriberId)
      return token
    }
  } catch (error) {
    logError({ error, eventName: '/SplashScreen/checkUserStateAndNavigate' })
  }
  navigateToAuthStack()
  return ''
}
