import { asyncStore } from '#/platform/async-store'
import { clearCookies } from '#/platform/cookies'
import { syncStore } from '#/platform/sync-store'
import { logError } from '#/shell/error-log'
import { handOver } from '#/shell/hand-over'
import { MULTI_REMOVE_KEYS, PERSONAL_KEYS } from '#/shell/session-keys'
import { navigateToAuthStack } from './stacks'
import { setUserToken } from './token'

/** What a sign-out resets in higher layers; the composition root hands it in. */
export type SignOutSteps = {
  resetLogin: () => void
  /** For the tracker and the screen recorder. */
  clearTrackerUser: () => void
  clearNotifications: () => void
  clearQueries: () => void
}

const higherLayers = handOver<SignOutSteps>('What a sign-out resets')

export const provideSignOut = higherLayers.provide

/**
 * Ends the session on this device, however it came to its end. A step that fails is logged and the
 * next one follows, so that the token is gone and the sign-in screens show in any case.
 */
export async function endSession() {
  // First, so that no answer on its way is still taken for one of this session.
  setUserToken('')
  // Without a wait in between: no screen of the app may see the emptied store and fill it again.
  attempt(() => higherLayers.get().resetLogin())
  attempt(() => higherLayers.get().clearTrackerUser())
  navigateToAuthStack()

  await attempt(() => asyncStore.removeMany(MULTI_REMOVE_KEYS))
  await attempt(() => PERSONAL_KEYS.forEach(syncStore.remove))
  await attempt(clearCookies)
  await attempt(() => higherLayers.get().clearQueries())
  attempt(() => higherLayers.get().clearNotifications())
}

async function attempt(step: () => unknown) {
  try {
    await step()
  } catch (error) {
    logError({ error, eventName: '/handleResponseService/resetToLoginScreen' })
  }
}
