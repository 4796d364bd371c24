import { apiConstants } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { post } from '#/shell/requests'

/** The address of the partner's page for an offer; empty when there is none to open. */
export async function fetchMakeAnOfferLink(
  body: object,
  headers: Record<string, string>,
): Promise<string | undefined> {
  try {
    const answer = await post<{ url?: string }>(apiConstants.makeAnOfferURL, body, {
      ...headers,
    }).catch(() => undefined)
    return answer?.data?.url ?? ''
  } catch (error) {
    logError({ error, eventName: '/ListingsDetails/fetchMakeAnOfferLink' })
    return undefined
  }
}
