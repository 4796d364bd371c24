import axios from 'axios'
import { installBotSteps } from './bot-steps'
import { baseUrl } from './endpoints'
import { exchange, type Request } from './exchange'
import { type Headers, headersFor } from './request-headers'
import { type Answer, validateStatus } from './response-policy'
import { getLoginToken, getSessionToken } from './session/token'

/** Long enough for a slow phone network; a request without an end would leave a screen loading. */
const timeout = 30_000

const client = axios.create({ timeout })

installBotSteps(client, axios.create({ baseURL: baseUrl, withCredentials: true, timeout }))

/** A text goes into the address as it is; the values of a record are escaped. */
export const get = <Body>(
  address: string,
  query?: string | object,
  headers: Headers = {},
  signal?: AbortSignal,
): Promise<Answer<Body>> =>
  send({
    method: 'GET',
    url: query === undefined ? address : `${address}?${toQueryText(query)}`,
    headers: headersFor(address, headers, getSessionToken()),
    validateStatus,
    signal,
  })

/** Rejects on every failure; the flag is there for callers that ask for it. */
export const post = <Body>(
  address: string,
  body: object,
  headers: Headers = {},
  _rejects = false,
): Promise<Answer<Body>> =>
  send({
    method: 'POST',
    url: address,
    data: body,
    headers: headersFor(address, headers, getLoginToken()),
    validateStatus,
  })

export const put = <Body>(
  address: string,
  body: object,
  headers: Headers = {},
): Promise<Answer<Body>> =>
  send({
    method: 'PUT',
    url: address,
    data: body,
    headers: headersFor(address, headers),
    validateStatus,
  })

export const remove = <Body>(
  address: string,
  body: object,
  headers: Headers = {},
): Promise<Answer<Body>> =>
  send({ method: 'DELETE', url: address, data: body, headers: headersFor(address, headers) })

const send = <Body>(request: Request) => exchange<Body>(client, request)

const toQueryText = (query: string | object) =>
  typeof query === 'string'
    ? query
    : Object.entries(query)
        .filter(([, value]) => value !== undefined)
        .map((pair) => pair.map(encodeURIComponent).join('='))
        .join('&')
