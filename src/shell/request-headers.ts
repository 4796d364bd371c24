import { AxiosHeaders } from 'axios'
import { apiConstants } from './configuration'
import { globalHttpConfig } from './response-policy'

export type Headers = Record<string, string | undefined>

const TOKEN = 'brix-token'
const TOKEN_HEADERS = ['x-kor-brix-token', TOKEN]
const APP_HEADERS = ['x-mob-app-version', 'x-mob-app-os', 'x-mob-app-version-code']
const OWN_HEADERS = [...TOKEN_HEADERS, 'x-kor-apikey', ...APP_HEADERS]

const originOf = (address: string) => {
  try {
    return new URL(address).origin
  } catch {
    return undefined
  }
}

const ownOrigin = originOf(apiConstants.brixApiUrl)

/** Whether a request goes to the portal's own back end, not to a partner. */
export const isOwnAddress = (address: string): boolean => originOf(address) === ownOrigin

/**
 * The headers of a request: those of every request, the caller's and the session token. An empty
 * API key of a caller leaves the global one. Partners get neither token and key nor what tells of the app.
 */
export function headersFor(address: string, given: Headers, token?: string): AxiosHeaders {
  const headers = new AxiosHeaders(globalHttpConfig)
  for (const [name, value] of Object.entries(given)) {
    const isEmptyKey = name.toLowerCase() === 'x-kor-apikey' && !value
    if (value !== undefined && !isEmptyKey) headers.set(name, value)
  }
  if (token) headers.set(TOKEN, token)
  if (!isOwnAddress(address)) headers.delete(OWN_HEADERS)
  return headers
}

/** The session token that a request carries; the empty text without one. */
export const tokenIn = (headers: AxiosHeaders): string =>
  String(TOKEN_HEADERS.map((name) => headers.get(name)).find(Boolean) ?? '')
