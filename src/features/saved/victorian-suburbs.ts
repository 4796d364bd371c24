import type { AuctionAlertSuburb, LocationRecord } from '#/core/records'
import { normalizeText } from '#/features/search/search-input'
import { searchLocations } from '#/features/search/search-locations'
import { apiConstants } from '#/shell/configuration'

/**
 * Suggests suburbs in Victoria for a typed text, without those that are chosen already: no other
 * places have auction results. Gives nothing when the search fails.
 */
export async function findVictorianSuburbs(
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
    // Councils and cities come along, also those of other states.
    return places.filter(
      ({ displayText, locationType, state = 'vic' }) =>
        displayText && locationType?.toLowerCase() === 'suburb' && state.toLowerCase() === 'vic',
    )
  } catch {
    return undefined
  }
}

export const isAlreadyAdded = (chosen: readonly AuctionAlertSuburb[], id: number | undefined) =>
  Boolean(id) && chosen.some(({ locationId }) => locationId === id)
