import { MobileApiEndpoints } from './endpoints'
import { logError } from './error-log'
import { get } from './requests'

/** The texts that the partner behind the estimates wants on a page of this type and state. */
export async function partnerDisclaimerAPI<Disclaimer extends object>(
  pageType: string,
  state: string,
): Promise<(Partial<Disclaimer> & { currentPage?: string }) | undefined> {
  try {
    const query = { pageType, state }
    const { data, status } = await get<{ data: Disclaimer }>(
      MobileApiEndpoints.partnerDisclaimer,
      query,
    )
    return status === 200 ? { ...data.data, currentPage: pageType } : {}
  } catch (error) {
    logError({ error, eventName: '/forPartner/partnerDisclaimer' })
  }
}
