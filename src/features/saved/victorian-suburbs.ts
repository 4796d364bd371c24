import type { LocationRecord } from '#/core/records'
import type { AuctionAlertSuburb } from '#/features/home/home-records'
import { normalizeText } from '#/features/search/search-input'
import { apiConstants } from '#/shell/configuration'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { post } from '#/shell/requests'

/** Suggests suburbs of Victoria for a typed text, without those that are chosen already. */
export async function findVictorianSuburbs(
  text: string,
  chosen: readonly AuctionAlertSuburb[],
): Promise<LocationRecord[]> {
  const body = {
    searchText: normalizeText(text),
    scope: {
      excludeLocations: false,
      excludeStreets: true,
      excludeProperties: true,
      excludeProject: true,
      excludeSchool: true,
      locationScope: {
        excludeState: false,
        excludeLga: false,
        excludeCity: false,
        stateWiseSuburbs: ['vic'],
      },
    },
    ...(chosen.length && {
      excludeLocationSearch: chosen.map(({ state, locationType, locationId }) => ({
        state,
        locationType: locationType?.toLowerCase(),
        locationId,
      })),
    }),
  }
  try {
    const { data } = await post<{ data?: LocationRecord[] }>(
      MobileApiEndpoints.locationUnifiedSearch,
      body,
      { 'x-kor-apikey': apiConstants.locationSearchApiKey },
    )
    // Councils and cities come along, of other states too.
    return (data.data ?? []).filter(({ locationType }) => locationType === 'suburb')
  } catch {
    // The response policy has told the user.
    return []
  }
}
