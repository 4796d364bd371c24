import type { AxiosResponse } from 'axios'
import { getCookies } from '#/platform/cookies'
import { logError } from './error-log'
import { store } from './store'
import { setExperiments } from './store/global-slice'

let lastProblem = ''

/** Notes the experiments that the cookie beside a response names; nobody waits for it. */
export async function handleResponseCookies({ config }: AxiosResponse) {
  let experiments = {}
  try {
    const cookies = config.url ? await getCookies(config.url) : {}
    experiments = parseExperiments(cookies.v_experiments ?? '')
  } catch (error) {
    // Each answer brings the same cookie, that to a report too.
    if (String(error) !== lastProblem) logError({ error, eventName: '/handleResponseCookies' })
    lastProblem = String(error)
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
