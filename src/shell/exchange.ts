import type { AxiosHeaders, AxiosInstance, AxiosRequestConfig } from 'axios'
import { notePageLoad } from './page-loads'
import { isOwnAddress, tokenIn } from './request-headers'
import { type Answer, handleErrorResponse, handleResponseService } from './response-policy'
import { getSessionToken } from './session/token'

export type Request = AxiosRequestConfig & { url: string; headers: AxiosHeaders }

/**
 * The way of every request, from a screen or from the core. It gives the answer, or rejects with the
 * status alone once the user has been told. When its session has ended meanwhile it does neither:
 * no caller then writes the last user's data, or a failure, where the next user would find it.
 */
export async function exchange<Body>(
  client: AxiosInstance,
  request: Request,
): Promise<Answer<Body>> {
  const token = tokenIn(request.headers) || getSessionToken()
  const isOfThisSession = () => token === getSessionToken()
  const hasOutlivedSession = () => token !== '' && !isOfThisSession()
  const opensPage = await notePageLoad(request.url)
  try {
    const response = await client.request<Body>(request)
    return hasOutlivedSession() ? never() : handleResponseService<Body>(response)
  } catch (failure) {
    if (hasOutlivedSession()) return never()
    // The user has gone on without a request that was cancelled, or sent before the sign-in.
    if (request.signal?.aborted || !isOfThisSession()) throw failure
    return handleErrorResponse(failure, {
      isOwn: isOwnAddress(request.url),
      opensPage: opensPage(),
    })
  }
}

const never = () => new Promise<never>(() => {})
