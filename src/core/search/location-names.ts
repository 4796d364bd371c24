import { placeName } from '#/shell/text-case'
import { ELocationTypes } from '../enums'
import type { ListingSrResponse, LocationRecord, SearchLocation } from '../records'
import { getStateFullName } from '../text/states'
import { capitalizeEachWord } from '../text/words'

/** "Carlton, VIC 3053", "Melbourne, VIC (City)", "Moreland, VIC" or "Victoria" */
export function getSelectedLocationName(location: LocationRecord): string {
  const { locationType, suburbName, city, lgaName, postcode = '' } = location
  const state = location.state?.toUpperCase() ?? ''
  switch (locationType) {
    case ELocationTypes.state:
      return getStateFullName(state)
    case ELocationTypes.suburb:
      return `${placeName(suburbName)}, ${state} ${postcode}`
    case ELocationTypes.city:
      return `${placeName(city)}, ${state} (City)`
    default:
      return `${placeName(lgaName)}, ${state}`
  }
}

function getStreetName({ streetName, suburbName, state = '', postcode = '' }: LocationRecord) {
  return `${placeName(streetName)}, ${placeName(suburbName)}, ${state} ${postcode}`
}

function getSchoolName({ full_name, schoolName, state_code, state, postcode }: LocationRecord) {
  const code = (state_code ?? state ?? '').toUpperCase()
  return `${full_name || schoolName || ''}, ${code} ${postcode ?? ''}`
}

/** The name of a place whose fields alone tell what it is, as those of a link do. */
export function getPlaceName(place: LocationRecord): string {
  const { schoolName, full_name, streetName, suburbName, lgaName, city, state } = place
  if (schoolName || full_name) return getSchoolName(place)
  if (streetName) return getStreetName({ ...place, state: state?.toUpperCase() })
  const locationType = (suburbName && 'suburb') || (lgaName && 'lga') || (city && 'city') || 'state'
  return getSelectedLocationName({ ...place, locationType })
}

/** What the results are for: a street, a school, places, or the area of the map. */
export function getSelectedLocationNameFromSrPageResponse(response: ListingSrResponse): string[] {
  const { streetESRecords, schoolInfo, locationESRecords } = response
  const street = streetESRecords?.[0]
  if (street) return [getStreetName(street)]
  const school = schoolInfo?.[0]
  if (school) return [getSchoolName(school)]
  if (!locationESRecords?.length) return ['Map Area']
  return locationESRecords.map(getSelectedLocationName)
}

export const getSelectedLocationNameFromResponse = getSelectedLocationNameFromSrPageResponse

/** One text for each place, when a search has several: "VIC|Carlton|3053" */
export const renderMulSearchLocation = (locations: readonly SearchLocation[] = []): string[] =>
  locations.length > 1
    ? locations.map(({ state = '', suburbName, postcode = '' }) =>
        [state.toUpperCase(), capitalizeEachWord(suburbName), postcode].join('|'),
      )
    : []
