import { screenRecording } from '#/platform/screen-recording'

/** What the recorder may be told about the signed-in user. */
type ClarityUser = {
  userId?: string
  email?: string
  firstName?: string
  lastName?: string
  state?: string
  isNewUser?: boolean
}

/** The recorder itself writes no log, so there is no other level. */
type ClarityOptions = { logLevel?: 'none'; userId?: string }

/** Throws when the recorder refuses the project id. */
export function initializeClarity(projectId: string, { userId }: ClarityOptions = {}): void {
  screenRecording.start(projectId)
  if (userId) setClarityUserId(userId)
}

export const setClarityUserIdForLogin = (subscriberId: string | number): Promise<boolean> =>
  orFalse(async () => {
    const isSet = await screenRecording.setUserId(String(subscriberId))
    if (isSet) await screenRecording.sendEvent('user_login')
    return isSet
  })

/** Signed-out users go by the id 0. */
export const setClarityUserId = (userId: string | number): Promise<boolean> =>
  orFalse(() => screenRecording.setUserId(String(userId)))

export const setClarityUserProperties = (user: ClarityUser): Promise<boolean> =>
  orFalse(async () => {
    if (user.userId) await screenRecording.setUserId(user.userId)
    if (user.email) await screenRecording.setTag('email', user.email)
    if (user.firstName) await screenRecording.setTag('first_name', user.firstName)
    if (user.lastName) await screenRecording.setTag('last_name', user.lastName)
    if (user.state) await screenRecording.setTag('state', user.state)
    if (user.isNewUser !== undefined) {
      await screenRecording.setTag('is_new_user', String(user.isNewUser))
    }
    await screenRecording.sendEvent('user_profile_updated')
    return true
  })

export const clearClarityUserData = (): Promise<boolean> =>
  orFalse(async () => {
    screenRecording.startNewSession()
    await screenRecording.sendEvent('user_logout')
    return true
  })

export const trackClarityEvent = (name: string): Promise<boolean> =>
  orFalse(() => screenRecording.sendEvent(name))

export const setClarityScreenName = (name: string): Promise<boolean> =>
  orFalse(() => screenRecording.setScreenName(name))

export const pauseClarityTracking = (): Promise<boolean> => orFalse(() => screenRecording.pause())

export const resumeClarityTracking = (): Promise<boolean> => orFalse(() => screenRecording.resume())

export async function getClaritySessionUrl(): Promise<string | undefined> {
  try {
    return await screenRecording.getSessionUrl()
  } catch {
    return undefined
  }
}

async function orFalse(operation: () => Promise<boolean>): Promise<boolean> {
  try {
    return await operation()
  } catch {
    return false
  }
}
