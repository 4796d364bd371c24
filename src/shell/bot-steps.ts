import type { AxiosInstance, AxiosResponse, InternalAxiosRequestConfig } from 'axios'
import { createBotProtection } from '#/platform/bot-protection'
import { handleResponseCookies } from './experiments-cookie'

/**
 * Takes the client's traffic past the bot protection, and every answer past the reader of the
 * experiments. `again` sends a request once more after a passed challenge.
 */
export function installBotSteps(client: AxiosInstance, again: AxiosInstance) {
  const steps = createBotProtection<InternalAxiosRequestConfig, AxiosResponse>((request) =>
    again.request(request),
  )
  client.interceptors.request.use(steps.onRequest)
  client.interceptors.response.use((response) => {
    steps.onResponse(response)
    handleResponseCookies(response)
    return response
  }, steps.onFailure)
}
