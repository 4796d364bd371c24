import type { AxiosResponse } from 'axios'
import { getCookies } from '#/platform/cookies'
import { MobileApiEndpoints } from './endpoints'
import { logError } from './error-log'
import { store } from './store'
import { setExperiments } from './store/global-slice'

/** Notes the experiments that the cookie beside a response names; nobody waits for it. */
export async function handleResponseCookies({ config }: AxiosResponse) {
  let experiments = {}
  try {
    const cookies = config.url ? await getCookies(config.url) : {}
    experiments = parseExperiments(cookies.v_experiments ?? '')
  } catch (error) {
    // The answer to a report brings the same cookie.
    if (config.url !== MobileApiEndpoints.logErrorUrl) {
      logError({ error, eventName: '/handleResponseCookies' })
    }
  }
  store.dispatch(setExperiments(experiments))
}

/** "name:variant, name:variant", escaped as one part of an address. */
export const parseExperiments = (cookie: string): Record<string, string> =>
  Object.fromEntries(
    decodeURIComponent(cookie)
      .split(',')
      .map((pair) => pair.trim().split(':'))
      .filter(([name, variant]) => name && variant),
  )
