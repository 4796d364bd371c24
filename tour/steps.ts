import { press, see, type } from './app'
import { askSandbox, sandboxUrl } from './network'
import { openLink } from './phone'

/** Follows a link to a page of the site. */
export const follow = (path: string) => openLink(`${sandboxUrl}${path}`)

export async function askForCode(email: string) {
  await see('loginOptions', 'Sign in to your account.')
  await press('Continue with email')
  await see('Sign In', 'Send a verification code.')
  await type(/^Email address/, email)
  await press('Send code')
}

/** Signs in somebody who has used the app for a while, and has saved a few things. */
export async function signIn(email: string) {
  await askSandbox(`/sandbox/people/${email}/history`, { method: 'POST' })
  await askForCode(email)
  await see('OTP Verify', 'Enter your verification code.')
  const { code } = await askSandbox<{ code: number }>(`/sandbox/codes/${email}`)
  await type('Digit 1 of 4', String(code).padStart(4, '0'))
}
