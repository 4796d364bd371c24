import axios, { type AxiosInstance } from 'axios'
import { installBotSteps } from '#/shell/bot-steps'
import { exchange } from '#/shell/exchange'
import { headersFor } from '#/shell/request-headers'
import { validateStatus } from '#/shell/response-policy'
import { getSessionToken, sessionHeader } from '#/shell/session/token'

type Query = { path: string; queryParams?: object }
type Change = { path: string; body?: object }
type Request = { path: string; params?: object; data?: object }

/** Sends the core layer's requests, under the same policy as those of the screens. */
export class RestHttpService {
  private readonly baseUrl: string
  private readonly client: AxiosInstance

  constructor(configuration: { getAppConfig: () => { pindleAPI: string } }) {
    const settings = { withCredentials: true, validateStatus, timeout: 30_000 }
    this.baseUrl = `${configuration.getAppConfig().pindleAPI}mobile/`
    this.client = axios.create(settings)
    installBotSteps(this.client, axios.create(settings))
  }

  get = <Body>({ path, queryParams }: Query) =>
    this.send<Body>('GET', { path, params: queryParams })

  post = <Body>({ path, body = {} }: Change) => this.send<Body>('POST', { path, data: body })

  put = <Body>({ path, body = {} }: Change) => this.send<Body>('PUT', { path, data: body })

  delete = <Body>({ path, body = {} }: Change) => this.send<Body>('DELETE', { path, data: body })

  private async send<Body>(method: string, { path, params, data }: Request): Promise<Body> {
    const url = `${this.baseUrl}${path}`
    const token = getSessionToken()
    const headers = headersFor(url, token ? sessionHeader(token) : {}, token)
    return (await exchange<Body>(this.client, { method, url, params, data, headers })).data
  }
}
