import type { AxiosResponse } from 'axios'
import { device } from '#/platform/device'
import { getBuildNo, getDeviceVersion, OS } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { withoutNulls } from './absent-values'
import { apiConstants, isDevelopment } from './configuration'
import { logError } from './error-log'
import { endSession } from './session/sign-out'
import { getLoginToken } from './session/token'
import { handleWhenCannotGoBack } from './step-back'
import { handleToast } from './toasts'

/** Sent with every request. Browsers keep the user agent to themselves. */
export const globalHttpConfig: Record<string, string> = {
  ...(isDevelopment && !device.isBrowser && { 'User-Agent': 'ostrel-ua' }),
  'Content-Type': 'application/json',
  'X-KOR-APIKEY': apiConstants.brixApiKey,
  'x-mob-app-version': getDeviceVersion,
  'x-mob-app-os': OS,
  'x-mob-app-version-code': getBuildNo(),
}

/** Which statuses come back as responses, for the policy below to judge. */
export const validateStatus = (status: number) => status >= 200 && status <= 504

export type Answer<Body> = { data: Body; status: number }

/** What callers get of a request that failed; the user has been told already. */
export type Refusal = { status: number }

type Response = Pick<AxiosResponse, 'data' | 'status'>

class RefusedResponse extends Error {
  constructor(readonly response: Response | undefined) {
    super(`The request ended with ${response?.status ?? 'no response'}`)
  }
}

/** Gives the answer of a successful request; any other response is thrown. */
export function handleResponseService<Body>(response: Response | undefined): Answer<Body> {
  if (response?.status !== 200 && response?.status !== 201) throw new RefusedResponse(response)
  if (isUnreadable(response.data)) throw new RefusedResponse({ status: BAD_GATEWAY, data: {} })
  return { data: withoutNulls(response.data) as Body, status: response.status }
}

const BAD_GATEWAY = 502

/** Cut off, or the page of a network's gateway: it holds nothing, and cannot tell that anything was taken. */
const isUnreadable = (body: unknown) => typeof body === 'string' && /^\s*[<{[]/.test(body)

type Reaction = {
  text: string
  isSuccess?: boolean
  /** The server's own message goes before the text. */
  takesMessage?: boolean
  /** What it ends besides, where the request's `Standing` allows. */
  ends?: 'page' | 'session'
}

const reactions: Record<number, Reaction> = {
  204: { text: AppStrings.noContent, isSuccess: true },
  301: { text: AppStrings.genericError, ends: 'page' },
  400: { text: AppStrings.invalidRequest, takesMessage: true },
  401: { text: AppStrings.sessionExpired, takesMessage: true, ends: 'session' },
  403: { text: AppStrings.permissionDenied },
  404: { text: AppStrings.notFound, ends: 'page' },
  500: { text: AppStrings.genericError, ends: 'page' },
  504: { text: AppStrings.timeout },
}

/** One reaction at a time: failures this soon after the one shown only reject. */
const quietTime = 2000

let isQuiet = false

/** What a failed request may take with it. */
type Standing = {
  /** What a partner answers ends no session. */
  isOwn: boolean
  /** The page on top has nothing to show without it. */
  opensPage: boolean
}

/** Tells the user of a failed request, once for all callers, and rejects with its status. */
export function handleErrorResponse(failure: unknown, standing: Standing): Promise<never> {
  const response = responseOf(failure)
  const refusal: Refusal = { status: response?.status ?? 400 }
  if (!isQuiet) {
    isQuiet = true
    setTimeout(() => {
      isQuiet = false
    }, quietTime)
    tellUser(refusal.status, response?.data?.message, standing)
  }
  return Promise.reject(refusal)
}

function tellUser(status: number, message: unknown, standing: Standing) {
  const { text, isSuccess, takesMessage, ends } = reactions[status] ?? {
    text: AppStrings.genericError,
  }
  if (ends === 'page' && standing.opensPage) stepBack()
  if (ends === 'session' && standing.isOwn) endSession()
  const isOwnText = takesMessage && typeof message === 'string' && message
  handleToast(isOwnText ? message : text, isSuccess ?? false)
}

const responseOf = (failure: unknown): Response | undefined =>
  failure instanceof Error && 'response' in failure ? (failure.response as Response) : undefined

/** Leaves a screen whose content could not be had. */
function stepBack() {
  try {
    if (getLoginToken()) handleWhenCannotGoBack()
  } catch (error) {
    logError({ error, eventName: '/handleResponseService/navigateToHomeScreen' })
  }
}
