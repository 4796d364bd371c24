import { createAsyncThunk } from '@reduxjs/toolkit'
import { closeAuthSession, openAuthSession } from '#/platform/auth-session'
import { randomHex } from '#/platform/random'
import { apiConstants, deepLinkUrl } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import type { AppDispatch, RootState } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { loginSocialSignInEvent } from '../account-analytics'
import { saveSSOsrfToken, setSocialLoginInProgress, setSocialType } from '../login-slice'
import { mobileLogin } from '../session-actions'
import { showSystemAlert } from './system-alert'

/** The names that the authorisation server has for the identity providers. */
export const socialSignInTypes = {
  facebook: 'Facebook',
  google: 'Google',
  apple: 'SignInWithApple',
} as const
type SocialSignInType = (typeof socialSignInTypes)[keyof typeof socialSignInTypes]

type Thunk = { dispatch: AppDispatch; state: Pick<RootState, 'login'> }

export const getDeepLink = (path = '') => `${deepLinkUrl}${path}`

/**
 * Opens the sign-in page of a provider. The session comes later, with the link that the page leads
 * back to.
 */
export const onLoginWithSocial = createAsyncThunk<void, { socialType: SocialSignInType }, Thunk>(
  'login/socialLogin',
  async ({ socialType }, { dispatch, getState }) => {
    if (getState().login.isSocialLoginInProgress) return
    dispatch(setSocialLoginInProgress(true))
    try {
      const provider = socialType === socialSignInTypes.apple ? 'Apple' : socialType
      dispatch(setSocialType(provider))
      const state = btoa(JSON.stringify({ came_from: 'kor_mobile_app', nonce: randomHex(16) }))
      dispatch(saveSSOsrfToken({ ssoCsrfToken: state }))

      const result = await openAuthSession(authorisationUrl(socialType, state), getDeepLink('auth'))
      if (result !== 'returned') dispatch(setSocialLoginInProgress(false))
      if (result === 'unavailable') handleToast(AppStrings.genericError, false)
      loginSocialSignInEvent(provider)
    } catch {
      dispatch(setSocialLoginInProgress(false))
      await closeAuthSession().catch(() => undefined)
    }
  },
)

function authorisationUrl(provider: SocialSignInType, state: string) {
  const query = [
    'response_type=code',
    `client_id=${apiConstants.oAuthCognitoUserPoolClientId}`,
    `redirect_uri=${apiConstants.socialCallbackURL}`,
    'scope=openid profile email',
    `state=${state}`,
    `identity_provider=${provider}`,
  ]
  return encodeURI(`${apiConstants.oAuthServer}/oauth2/authorize?${query.join('&')}`)
}

/** Signs in with the link that a provider's page has led back to; other links pass. */
export const handleDeepLinkUrl = createAsyncThunk<void, string, Thunk>(
  'login/navigateDeeplink',
  async (link, { dispatch, getState }) => {
    try {
      const expected = getState().login.profile.ssoCsrfToken
      await closeAuthSession()
      const query = new URLSearchParams(link.split('#')[0]?.split('?')[1])
      if (!query.has('state')) return
      const [guid, ...more] = query.getAll('guid')
      // Without a running attempt there is nothing to match: anybody can make up such a link.
      if (!expected || query.get('state') !== expected || !guid) {
        showSystemAlert('Error', 'Invalid sign in request. Please try again!')
      } else if (more.length === 0) {
        await dispatch(mobileLogin(guid))
      }
      // Without a session the attempt is over, and the buttons work again.
      if (!getState().login.profile.token) dispatch(setSocialLoginInProgress(false))
    } catch (error) {
      logError({ error, eventName: '/handleDeepLinkUrl' })
    }
  },
)
