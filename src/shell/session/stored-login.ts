import { asyncStore } from '#/platform/async-store'
import { IS_LOGGED_IN } from '#/shell/session-keys'

/** Holds before the session is restored too, as in a start for a push message alone. */
export async function getIsLoggedIn(): Promise<boolean> {
  try {
    return (await asyncStore.get(IS_LOGGED_IN)) === 'true'
  } catch {
    return false
  }
}
