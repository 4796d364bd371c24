import { ELocationGroupId, ELocationTypes } from '../enums'
import type { ListingFilter, ListingSrResponse, LocationRecord, SelectedLocation } from '../records'
import { isBBoxExist } from '../search/map-box'
import { getStateFullName } from '../text/states'
import { capitalizeEachWord } from '../text/words'

/** "Carlton, VIC 3053" or, with the postcode first, "Carlton, 3053, VIC" */
export function formatLocationForSEO(
  locations?: readonly LocationRecord[],
  isPostcodeFirst = false,
): string {
  const [first] = locations ?? []
  if (!first) return ''
  const { suburbName, postcode = '', city = '', lgaName = '' } = first
  const state = first.state?.toUpperCase() ?? ''
  switch (first.locationType ?? ELocationTypes.state) {
    case ELocationTypes.state:
      return retrieveFullStateName(state)
    case ELocationTypes.suburb: {
      const place = isPostcodeFirst ? `${postcode}, ${state}` : `${state} ${postcode}`
      return `${capitalizeEachWord(suburbName)}, ${place}`
    }
    case ELocationTypes.city:
      return `${city} City, ${state}`
    default:
      return `${lgaName}, ${state}`
  }
}

/** Page descriptions count the other territories to the whole country. */
export const retrieveFullStateName = (state: string): string =>
  state.toLowerCase() === 'ot' ? 'Australia' : getStateFullName(state)

/** The areas to outline on the map: the searched suburbs, or the school's catchment. */
export function getLocationId({
  locationESRecords,
  streetESRecords,
  schoolInfo,
}: ListingSrResponse): number[] | undefined {
  const isSuburb = ({ locationType }: LocationRecord) => locationType === ELocationTypes.suburb
  const [first] = locationESRecords ?? []
  if (!locationESRecords || !first || streetESRecords?.length || !isSuburb(first)) return undefined

  const school = schoolInfo?.[0]
  if (school) return [school.id]
  return locationESRecords.every(isSuburb)
    ? locationESRecords.flatMap(({ locationId }) => locationId ?? [])
    : undefined
}

export const checkLocationsInUrlData = ({ locations }: Pick<ListingFilter, 'locations'>): boolean =>
  Boolean(locations?.length)

/** Without a place or an area there is nothing to count, and a single home needs no count. */
export function shouldSkipFilterCountFetch(
  filters: ListingFilter,
  selected?: Pick<SelectedLocation, 'groupId'>,
): boolean {
  const isSearchable = isBBoxExist(filters) || checkLocationsInUrlData(filters)
  return !isSearchable || selected?.groupId === ELocationGroupId.PROPERTY
}
