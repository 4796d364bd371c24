import { askedSeldom } from '#/shell/asked-seldom'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { get } from '#/shell/requests'
import { getDeviceVersion, isAndroid, isIOS } from '#/theme/device-constants'

/** The first screen waits for the answer, so a slow one counts as none. */
const timeLimit = 4000

/** Older versions were published without the prompt to update. */
const firstVersion = isIOS ? '4.0.0' : '3.0.0'

/** Whether the store has a version that the user must take; nothing when that is not known. */
export const checkAppUpdateAvailable = askedSeldom(ask)

async function ask(): Promise<boolean | undefined> {
  const request = new AbortController()
  const timer = setTimeout(() => request.abort(), timeLimit)
  try {
    const address = MobileApiEndpoints.versionCheckAPI
    const { data } = await get<{ Version?: string }>(address, undefined, {}, request.signal)
    return isUpdateRequired(getDeviceVersion, data?.Version)
  } catch (error) {
    logError({ error, eventName: '/commonService/checkAppUpdateAvailable' })
    return undefined
  } finally {
    clearTimeout(timer)
  }
}

function isUpdateRequired(installed: string, required: string | undefined) {
  if (!required || !(isIOS || isAndroid)) return false
  return compareSemver(installed, required) === -1 && compareSemver(firstVersion, required) !== 1
}

/** 1 when `a` is the higher version, -1 when it is the lower one. */
export function compareSemver(a: string, b: string): -1 | 0 | 1 {
  const [left, right] = [numbersOf(a), numbersOf(b)]
  for (let index = 0; index < Math.max(left.length, right.length); index++) {
    const difference = (left[index] ?? 0) - (right[index] ?? 0)
    if (difference) return difference > 0 ? 1 : -1
  }
  return 0
}

const numbersOf = (version: string) =>
  version.split('.').map((piece) => Number.parseInt(piece, 10) || 0)
