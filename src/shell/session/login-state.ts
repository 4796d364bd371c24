/** Who is signed in, as the answer to the sign-in tells it. */
export type LoginProfile = {
  /** Empty while nobody is signed in. */
  token: string
  isNewUser: boolean
  email: string
  subscriberId: number
  success: boolean | undefined
  firstName: string
  lastName: string
  state: string
  /** What the running social sign-in must bring back, so that no other link signs anybody in. */
  ssoCsrfToken: string
  isLoggedIn: boolean
  detectedUserCountry: string
  detectedUserState: string
  provider: string
}

export type LoginState = {
  loading: boolean
  profile: LoginProfile
  /** "Google" or "Apple"; empty for a sign-in by e-mail. */
  socialType: string
  isSocialLoginInProgress: boolean
  /** The store requires a newer version of the app. */
  isAppVersionIsNotUpdated: boolean
}

declare module '../store' {
  interface RootState {
    login: LoginState
  }
}

export const loginInitialState: LoginState = {
  loading: false,
  profile: {
    token: '',
    isNewUser: false,
    email: '',
    subscriberId: 0,
    success: undefined,
    firstName: '',
    lastName: '',
    state: '',
    ssoCsrfToken: '',
    isLoggedIn: false,
    detectedUserCountry: '',
    detectedUserState: '',
    provider: '',
  },
  socialType: '',
  isSocialLoginInProgress: false,
  isAppVersionIsNotUpdated: false,
}
