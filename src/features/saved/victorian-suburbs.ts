import type { LocationRecord } from '#/core/records'
import type { AuctionAlertSuburb } from '#/features/home/home-records'
import { normalizeText } from '#/features/search/search-input'
import { apiConstants } from '#/shell/configuration'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { isRefusal } from '#/shell/refusal'
import { post } from '#/shell/requests'

/** The suburbs among the places below: only they have auction results of their own. */
export const findVictorianSuburbs = async (text: string, chosen: readonly AuctionAlertSuburb[]) =>
  (await findVictorianPlaces(text, chosen))?.filter(
    ({ locationType }) => locationType?.toLowerCase() === 'suburb',
  )

/**
 * Suggests places in Victoria for a typed text, without those that are chosen already. Gives nothing
 * when the search fails.
 */
export async function findVictorianPlaces(
  text: string,
  chosen: readonly AuctionAlertSuburb[],
): Promise<LocationRecord[] | undefined> {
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
    if (isRefusal(data)) return undefined
    const places = Array.isArray(data.data) ? data.data : []
    // Councils and cities of other states come along.
    return places.filter(
      ({ displayText, state = 'vic' }) => displayText && state.toLowerCase() === 'vic',
    )
  } catch {
    // The response policy has told the user.
    return undefined
  }
}

export const isAlreadyAdded = (chosen: readonly AuctionAlertSuburb[], id: number | undefined) =>
  Boolean(id) && chosen.some(({ locationId }) => locationId === id)
