import { setClarityUserId } from '#/analytics/clarity'
import { setMatomoUserId } from '#/analytics/tracker'
import { RegisterDeviceFromWhere } from '#/features/notifications/notification-enums'
import { logoutDevice } from '#/features/notifications/notification-slice'
import {
  clearAllNotifications,
  consumePendingNotificationUrl,
  createChannelAndGetToken,
  deleteDevicePushToken,
} from '#/features/notifications/push-service'
import type { SignOutSteps } from '#/shell/session'
import { sessionEnded } from '#/shell/session/session-end'
import { endSession as clearSession } from '#/shell/session/sign-out'
import { getLoginToken } from '#/shell/session/token'
import { store } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { deleteAccount, logout } from './session-actions'

/** What the shell's sign-out does in higher layers. It serves every end of a session alike. */
export const signOutSteps = (clearQueries: () => void): SignOutSteps => ({
  resetLogin: () => {
    store.dispatch(sessionEnded())
  },
  clearTrackerUser: () => {
    setMatomoUserId('')
    setClarityUserId(0)
  },
  clearNotifications: () =>
    Promise.all([
      deleteDevicePushToken(),
      consumePendingNotificationUrl(),
      clearAllNotifications(),
    ]),
  clearQueries,
})

/** Signs the user out at the back end and here; here also when the back end does not answer. */
export async function signOut(): Promise<void> {
  const session = await unregisterDevice()
  if (!session) return
  await briefly(store.dispatch(logout(session)))
  handleToast(AppStrings.successlogout)
  await clearSession()
}

/** Deletes the account and signs out. When the back end refuses, everything stays as it was. */
export async function removeAccount(): Promise<void> {
  const session = await unregisterDevice()
  if (!session) return
  const answer = await store.dispatch(deleteAccount(session)).unwrap()
  if (answer?.success) await clearSession()
  // An answer 401 has ended the session already.
  else createChannelAndGetToken(getLoginToken(), RegisterDeviceFromWhere.whenLogin)
}

/**
 * The back end forgets the device only while the session holds. Gives the session that is left to
 * end; nothing when an answer 401 has ended it.
 */
async function unregisterDevice() {
  const { profile, socialType } = store.getState().login
  await briefly(store.dispatch(logoutDevice(profile.token)))
  if (profile.token && !getLoginToken()) return undefined
  return { accessToken: profile.token, emailId: profile.email, socialType }
}

/** What was sent reaches the back end all the same: nobody has to wait for a slow answer. */
const briefly = (work: Promise<unknown>) =>
  Promise.race([work, new Promise((resolve) => setTimeout(resolve, 2000))])
