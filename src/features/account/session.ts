import { asyncStore } from '#/platform/async-store'
import { get, post, setSessionToken } from '#/shell/requests'
import { store } from '#/shell/store'
import { EactiveStack, finishLoading } from '#/shell/store/splash-slice'

const TOKEN = 'token'

/** Shows the app to somebody who was signed in when they left, and the sign-in screen to others. */
export async function restoreSession() {
  const token = await asyncStore.get(TOKEN).catch(() => null)
  setSessionToken(token ?? '')
  store.dispatch(finishLoading(token ? EactiveStack.app : EactiveStack.auth))
}

export const sendCode = (email: string) =>
  post<{ success: boolean; message: string; isUserExists: boolean }>('login/otp/send', {
    email,
    consumer: '',
  })

type Verification = { email: string; code: string; firstName?: string; lastName?: string }

/** Gives the reason when the code is refused, and nothing when the user is signed in. */
export async function signIn({ email, code, firstName, lastName }: Verification) {
  const verified = await post<{ success: boolean; message: string; data?: { guid: string } }>(
    'login/otp/verify',
    { email, consumer: '', otp: Number(code), fName: firstName, lName: lastName },
  )
  if (!verified.success || !verified.data) return verified.message
  const { data } = await post<{ data: { token: string } }>('login', {
    guid: verified.data.guid,
    e_c: 'User',
    event: 'Email',
  })
  await asyncStore.set(TOKEN, data.token)
  setSessionToken(data.token)
  store.dispatch(finishLoading(EactiveStack.app))
}

/** Signs this device out at once, whatever the server answers. */
export async function signOut() {
  get('login/logout').catch(() => undefined)
  setSessionToken('')
  store.dispatch(finishLoading(EactiveStack.auth))
  await asyncStore.remove(TOKEN)
}
