import { createAsyncThunk } from '@reduxjs/toolkit'
import { Keyboard } from 'react-native'
import { setClarityUserIdForLogin } from '#/analytics/clarity'
import { customUrl } from '#/analytics/page-urls'
import { setMatomoUserId } from '#/analytics/tracker'
import { RegisterDeviceFromWhere } from '#/features/notifications/notification-enums'
import { createChannelAndGetToken } from '#/features/notifications/push-service'
import { asyncStore } from '#/platform/async-store'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { get, post } from '#/shell/requests'
import { setUserToken } from '#/shell/session'
import { sessionHeader } from '#/shell/session/token'
import type { AppDispatch, RootState } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { getDeviceVersion } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { getAnalyticsRecord, transformAnalyticsRecord } from '#/ui/visitor-record'
import { logoutTrackEvent, myAccountDeleteAccount } from './account-analytics'
import { type LoginProfile, loginInitialState } from './login-state'
import { EMAIL_ID, IS_LOGGED_IN, SUBSCRIBER_ID, TOKEN } from './session-keys'

type CodeRequestAnswer = { success: boolean; message?: string; isUserExists?: boolean }
type VerificationAnswer = { success: boolean; message?: string; data?: { guid?: string } }
type EndAnswer = { success?: boolean }

/** Has a one-time code e-mailed; the answer says whether the address belongs to an account. */
export const otpSend = createAsyncThunk(
  'login/otpSend',
  async (email: string): Promise<CodeRequestAnswer> => {
    try {
      const body = { email, consumer: '' }
      return (await post<CodeRequestAnswer>(MobileApiEndpoints.otpSend, body, {}, true)).data
    } catch {
      return { success: false }
    }
  },
)

type Verification = {
  /** The code read as one number, as the back end takes it: leading zeros are not sent. */
  transformedOTP: number
  email: string
  firstName?: string
  lastName?: string
  isUserExists?: boolean
}

/** Checks a one-time code; a right one goes on to sign the user in. */
export const otpVerify = createAsyncThunk<
  ReturnType<typeof otpTransform> | undefined,
  Verification,
  { dispatch: AppDispatch }
>(
  'login/otpVerify',
  async (
    { transformedOTP, email, firstName = '', lastName = '', isUserExists = false },
    { dispatch },
  ) => {
    try {
      const names = isUserExists ? {} : { fName: firstName, lName: lastName }
      const body = { email, consumer: '', otp: transformedOTP, ...names }
      const { data } = await post<VerificationAnswer>(MobileApiEndpoints.otpVerify, body, {}, true)
      const answer = otpTransform(data)
      if (answer.success) {
        if (Keyboard.isVisible()) Keyboard.dismiss()
        dispatch(mobileLogin(answer.guid))
      }
      return answer
    } catch (error) {
      logError({ error, eventName: '/otpVerify' })
    }
  },
)

export const otpTransform = ({ success, message, data }: VerificationAnswer) => ({
  success,
  message,
  guid: data?.guid,
})

/** Trades the ticket of a code or of a social sign-in for a session. */
export const mobileLogin = createAsyncThunk<
  LoginProfile,
  string | undefined,
  { state: Pick<RootState, 'login'> }
>('login/mobileLogin', async (guid, { getState }) => {
  if (!guid) return loginInitialState.profile

  const { profile, socialType } = getState().login
  const visitor = await getAnalyticsRecord(profile.subscriberId, customUrl.loginMobile)
  const answer = await post<{ data?: LoginProfile }>(MobileApiEndpoints.loginUrl, {
    guid,
    e_c: 'User',
    event: socialType || 'Email',
    analytics: { ...transformAnalyticsRecord(visitor), AppVersion: getDeviceVersion },
  })
  const { data } = answer.data
  if (!data?.token) return loginInitialState.profile

  const { token, subscriberId, email, isNewUser } = data
  if (subscriberId) {
    setMatomoUserId(String(subscriberId))
    await setClarityUserIdForLogin(subscriberId)
  }
  asyncStore
    .setMany({
      [TOKEN]: token,
      [SUBSCRIBER_ID]: String(subscriberId),
      [IS_LOGGED_IN]: 'true',
      [EMAIL_ID]: email,
    })
    .catch((error) => logError({ error, eventName: '/mobileLogin' }))
  setUserToken(token)
  createChannelAndGetToken(token, RegisterDeviceFromWhere.whenLogin)
  handleToast(isNewUser ? AppStrings.signUpSuccess : AppStrings.loginSuccess)
  return data
})

type EndedSession = { accessToken: string; emailId: string; socialType: string }

/** Ends the session at the back end. Here it ends whatever the answer. */
export const logout = createAsyncThunk(
  'login/logout',
  async ({ accessToken, emailId, socialType }: EndedSession): Promise<EndAnswer | undefined> => {
    try {
      if (!accessToken) return
      const address = MobileApiEndpoints.logoutUrl
      const { data } = await get<EndAnswer>(address, undefined, sessionHeader(accessToken))
      if (!data.success) return {}
      logoutTrackEvent(emailId, socialType)
      return data
    } catch (error) {
      logError({ error, eventName: '/logout' })
    } finally {
      handleToast(AppStrings.successlogout)
    }
  },
)

/** Deletes the account. Only an answer with `success` says that it is gone. */
export const deleteAccount = createAsyncThunk(
  'MyAccount/deleteAccount',
  async ({ accessToken, emailId, socialType }: EndedSession): Promise<EndAnswer | undefined> => {
    try {
      const address = MobileApiEndpoints.deleteSubscriber
      const { data } = await get<EndAnswer>(address, undefined, sessionHeader(accessToken))
      if (!data.success) {
        handleToast(AppStrings.genericError, false)
        return {}
      }
      myAccountDeleteAccount(emailId, socialType)
      handleToast(AppStrings.accountDeletedSuccessfully)
      return data
    } catch (error) {
      logError({ error, eventName: '/deleteAccount' })
    }
  },
)

type StoredSession = { isLoggedIn: boolean; token: string; subscriberId: number }

/** Reads the session that the last launch has left. */
export const detechtUserState = createAsyncThunk(
  'login/detechtUserState',
  async (): Promise<StoredSession> => {
    try {
      const stored = await asyncStore.getMany([IS_LOGGED_IN, TOKEN, SUBSCRIBER_ID])
      return {
        isLoggedIn: JSON.parse(stored[IS_LOGGED_IN] ?? 'false') === true,
        token: stored[TOKEN] ?? '',
        subscriberId: Number(stored[SUBSCRIBER_ID]) || 0,
      }
    } catch {
      return { isLoggedIn: false, token: '', subscriberId: 0 }
    }
  },
)
