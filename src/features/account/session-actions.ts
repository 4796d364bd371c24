import { createAsyncThunk } from '@reduxjs/toolkit'
import { Keyboard } from 'react-native'
import { setClarityUserIdForLogin } from '#/analytics/clarity'
import { customUrl } from '#/analytics/page-urls'
import { setMatomoUserId } from '#/analytics/tracker'
import { getAnalyticsRecord, transformAnalyticsRecord } from '#/analytics/visitor-record'
import { RegisterDeviceFromWhere } from '#/features/notifications/notification-enums'
import { createChannelAndGetToken } from '#/features/notifications/push-service'
import { asyncStore } from '#/platform/async-store'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { isRefusal, refusalText } from '#/shell/refusal'
import { get, post } from '#/shell/requests'
import { setUserToken } from '#/shell/session'
import { type LoginProfile, loginInitialState } from '#/shell/session/login-state'
import { sessionHeader } from '#/shell/session/token'
import { EMAIL_ID, IS_LOGGED_IN, SUBSCRIBER_ID, TOKEN } from '#/shell/session-keys'
import type { AppDispatch, RootState } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { getDeviceVersion } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { logoutTrackEvent, myAccountDeleteAccount } from './account-analytics'

type CodeRequestAnswer = { success: boolean; message?: string; isUserExists?: boolean }
type VerificationAnswer = { success?: boolean; message?: string; data?: { guid?: string } }
type EndAnswer = { success?: boolean }

const outcomeOf = (answer: object): { success: boolean; message?: string } =>
  isRefusal(answer) ? { success: false, message: refusalText(answer) } : { success: true }

/** Has a one-time code e-mailed; the answer says whether the address belongs to an account. */
export const otpSend = createAsyncThunk(
  'login/otpSend',
  async (email: string): Promise<CodeRequestAnswer> => {
    try {
      const body = { email, consumer: '' }
      const { data } = await post<Partial<CodeRequestAnswer>>(
        MobileApiEndpoints.otpSend,
        body,
        {},
        true,
      )
      return { ...data, ...outcomeOf(data) }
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

type Verified = ReturnType<typeof otpTransform> & {
  /** The code was right and is used up, but no session came of it. The user has been told. */
  needsNewCode?: boolean
}

/** Checks a one-time code; a right one goes on to sign the user in. */
export const otpVerify = createAsyncThunk<
  Verified | undefined,
  Verification,
  { dispatch: AppDispatch; state: Pick<RootState, 'login'> }
>(
  'login/otpVerify',
  async (
    { transformedOTP, email, firstName = '', lastName = '', isUserExists = false },
    { dispatch, getState, signal },
  ) => {
    try {
      const names = isUserExists ? {} : { fName: firstName, lName: lastName }
      const body = { email, consumer: '', otp: transformedOTP, ...names }
      const { data } = await post<VerificationAnswer>(MobileApiEndpoints.otpVerify, body, {}, true)
      const answer = otpTransform(data)
      if (!answer.success) return answer
      if (signal.aborted) return
      if (Keyboard.isVisible()) Keyboard.dismiss()
      const signIn = dispatch(mobileLogin(answer.guid))
      signal.addEventListener('abort', () => signIn.abort())
      await signIn
      return getState().login.profile.token
        ? answer
        : { ...answer, success: false, needsNewCode: true }
    } catch (error) {
      logError({ error, eventName: '/otpVerify' })
    }
  },
)

export const otpTransform = (answer: VerificationAnswer) => ({
  ...outcomeOf(answer),
  guid: answer.data?.guid,
})

/** Trades the ticket of a code or of a social sign-in for a session. */
export const mobileLogin = createAsyncThunk<
  LoginProfile,
  string | undefined,
  { state: Pick<RootState, 'login'> }
>('login/mobileLogin', async (guid, { getState, signal }) => {
  if (!guid) return withoutSession()

  const { profile, socialType } = getState().login
  const visitor = await getAnalyticsRecord(profile.subscriberId, customUrl.loginMobile)
  const answer = await post<{ data?: Partial<LoginProfile> }>(MobileApiEndpoints.loginUrl, {
    guid,
    e_c: AppStrings.user,
    event: socialType || 'Email',
    analytics: { ...transformAnalyticsRecord(visitor), AppVersion: getDeviceVersion },
  })
  if (signal.aborted) return loginInitialState.profile
  const data = { ...loginInitialState.profile, ...answer.data.data }
  if (!data.token) return withoutSession(answer.data)

  const { token, subscriberId, email, isNewUser } = data
  if (subscriberId) {
    setMatomoUserId(String(subscriberId))
    // Nothing is waited for: a sign-in that is called off now would be half of one.
    setClarityUserIdForLogin(subscriberId)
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

function withoutSession(answer?: object): LoginProfile {
  handleToast(refusalText(answer, AppStrings.genericError), false)
  return loginInitialState.profile
}

type EndedSession = { accessToken: string; emailId: string; socialType: string }

/** Ends the session at the back end. Here it ends whatever the answer. */
export const logout = createAsyncThunk(
  'login/logout',
  async ({ accessToken, emailId, socialType }: EndedSession): Promise<EndAnswer | undefined> => {
    try {
      if (!accessToken) return
      const address = MobileApiEndpoints.logoutUrl
      const { data } = await get<EndAnswer>(address, undefined, sessionHeader(accessToken))
      if (isRefusal(data)) return {}
      logoutTrackEvent(emailId, socialType)
      return data
    } catch (error) {
      logError({ error, eventName: '/logout' })
    }
  },
)

/** Deletes the account. Only a result with `success` says that it is gone. */
export const deleteAccount = createAsyncThunk(
  'MyAccount/deleteAccount',
  async ({ accessToken, emailId, socialType }: EndedSession): Promise<EndAnswer | undefined> => {
    try {
      const address = MobileApiEndpoints.deleteSubscriber
      const { data } = await get<EndAnswer>(address, undefined, sessionHeader(accessToken))
      // An empty answer, or the page of a network's gateway in its place, has deleted nothing.
      if (data?.success !== true) {
        handleToast(refusalText(data, AppStrings.genericError), false)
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
