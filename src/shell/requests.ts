import axios from 'axios'
import { apiConstants } from '#/shell/configuration'

/** Requests to the portal's own back end. */
const api = axios.create({
  baseURL: `${apiConstants.brixApiUrl}/api/pubui/mobile/`,
  headers: { 'Content-Type': 'application/json', 'X-KOR-APIKEY': apiConstants.brixApiKey },
  timeout: 20000,
})

let sessionToken = ''

export const setSessionToken = (token: string) => {
  sessionToken = token
}

// Synchronous, so that a request carries the token of the moment it was made.
api.interceptors.request.use(
  (request) => {
    if (sessionToken) request.headers.set('brix-token', sessionToken)
    return request
  },
  null,
  { synchronous: true },
)

export async function get<Answer>(path: string): Promise<Answer> {
  const { data } = await api.get<Answer>(path)
  return data
}

export async function post<Answer>(
  path: string,
  body: object,
  signal?: AbortSignal,
): Promise<Answer> {
  const { data } = await api.post<Answer>(path, body, { signal })
  return data
}
