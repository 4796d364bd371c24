import type { AuctionAlertSuburb, LocationRecord } from '#/core/records'
import { normalizeText } from '#/features/search/search-input'
import { searchLocations } from '#/features/search/search-locations'
import { apiConstants } from '#/shell/configuration'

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
    const places = await searchLocations<LocationRecord>(body, {
      'x-kor-apikey': apiConstants.locationSearchApiKey,
    })
    // Councils and cities of other states come along.
    return places.filter(
      ({ displayText, state = 'vic' }) => displayText && state.toLowerCase() === 'vic',
    )
  } catch {
    return undefined
  }
}

export const isAlreadyAdded = (chosen: readonly AuctionAlertSuburb[], id: number | undefined) =>
  Boolean(id) && chosen.some(({ locationId }) => locationId === id)
