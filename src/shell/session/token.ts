import { type RootState, store } from '#/shell/store'

let userToken = ''

/** The session token of this run; reading requests prefer it to the one in the store. */
export const getUserToken = () => userToken

export const setUserToken = (token: string) => {
  userToken = token
}

/** What is read here of the login state, which belongs to a higher layer. */
type LoginState = { login?: { profile?: { token?: string } } }

/** The session token in the store; the empty text while nobody is signed in. */
export const getLoginToken = (): string =>
  (store.getState() as RootState & LoginState).login?.profile?.token ?? ''

/** The token of the session that holds now; the empty text while there is none. */
export const getSessionToken = () => getUserToken() || getLoginToken()

/** The header by which the back end knows whose lists and settings a request is about. */
export const sessionHeader = (token = getLoginToken()) => ({ 'x-kor-brix-token': token })
