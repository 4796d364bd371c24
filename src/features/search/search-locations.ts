import { MobileApiEndpoints } from '#/shell/endpoints'
import { isRefusal, refusalText } from '#/shell/refusal'
import type { Headers } from '#/shell/request-headers'
import { post } from '#/shell/requests'

/** Asks the location search. Rejects on an answer without a list, which is not "nothing found". */
export async function searchLocations<Place>(body: object, headers?: Headers): Promise<Place[]> {
  const { data } = await post<{ data?: Place[] } | undefined>(
    MobileApiEndpoints.locationUnifiedSearch,
    body,
    headers,
  )
  if (isRefusal(data)) throw new Error(refusalText(data))
  if (!Array.isArray(data?.data)) throw new Error('The location search gave no list')
  return data.data
}
