import { setMatomoUserId } from '#/analytics/tracker'
import { RegisterDeviceFromWhere } from '#/features/notifications/notification-enums'
import { logoutDevice } from '#/features/notifications/notification-slice'
import {
  clearAllNotifications,
  createChannelAndGetToken,
} from '#/features/notifications/push-service'
import type { SignOutSteps } from '#/shell/session'
import { endSession as clearSession } from '#/shell/session/sign-out'
import { getLoginToken } from '#/shell/session/token'
import { store } from '#/shell/store'
import { deleteAccount, logout } from './session-actions'
import { sessionEnded } from './session-end'

/** What the shell's sign-out does in higher layers. It serves every end of a session alike. */
export const signOutSteps = (clearQueries: () => void): SignOutSteps => ({
  resetLogin: () => {
    store.dispatch(sessionEnded())
  },
  clearTrackerUser: () => setMatomoUserId(''),
  clearNotifications: clearAllNotifications,
  clearQueries,
})

/** Signs the user out at the back end and here; here also when the back end does not answer. */
export async function signOut(): Promise<void> {
  const session = currentSession()
  // The back end forgets the device only while the session still holds.
  await store.dispatch(logoutDevice(session.accessToken))
  await store.dispatch(logout(session))
  await clearSession()
}

/** Deletes the account and signs out. When the back end refuses, everything stays as it was. */
export async function removeAccount(): Promise<void> {
  const session = currentSession()
  await store.dispatch(logoutDevice(session.accessToken))
  const answer = await store.dispatch(deleteAccount(session)).unwrap()
  if (answer?.success) await clearSession()
  // An answer 401 has ended the session already.
  else createChannelAndGetToken(getLoginToken(), RegisterDeviceFromWhere.whenLogin)
}

function currentSession() {
  const { profile, socialType } = store.getState().login
  return { accessToken: profile.token, emailId: profile.email, socialType }
}
