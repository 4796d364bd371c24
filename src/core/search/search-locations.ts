import { ELocationGroupId } from '../enums'
import type { LocationRecord, SearchLocation, SelectedLocation } from '../records'
import { slugify } from '../text/words'
import { toSearchedGroup } from './location-mapper'

/**
 * Chosen places as the searches of the results screen name them. The searches that run through the
 * use cases take `LocationMapper`, which prefers other names for schools and streets.
 */
export const getLocationsDetails = (
  selected: readonly SelectedLocation[],
  withCouncilAndCity = false,
): SearchLocation[] =>
  selected.flatMap(({ groupId: chosenGroup, value }) => {
    if (!value) return []
    const groupId = toSearchedGroup(chosenGroup)
    if (groupId === ELocationGroupId.SCHOOL) return [schoolLocation(value)]
    const isUnnamed =
      (groupId === ELocationGroupId.CITY && !('city' in value)) ||
      (groupId === ELocationGroupId.LGA && !('lgaName' in value))
    const location = areaLocation(isUnnamed ? ELocationGroupId.SUBURB : groupId, value)
    if (!isUnnamed && isArea(groupId)) return [location]

    const { streetName, streetSlug, city, lgaName } = value
    return [
      {
        ...location,
        ...(streetName && { streetName }),
        ...(streetSlug && { streetNameSlug: streetSlug }),
        ...(withCouncilAndCity && city && { city }),
        ...(withCouncilAndCity && lgaName && { lgaName }),
      },
    ]
  })

/** The same for one place, without streets and schools. */
export const getLocationBySelectedValue = (selected?: SelectedLocation): SearchLocation[] =>
  selected?.value ? [areaLocation(toSearchedGroup(selected.groupId), selected.value)] : []

const isArea = (groupId: string) =>
  groupId === ELocationGroupId.STATE ||
  groupId === ELocationGroupId.CITY ||
  groupId === ELocationGroupId.LGA

function areaLocation(groupId: string, value: LocationRecord): SearchLocation {
  const { city, lgaName, suburbName, postcode } = value
  const state = value.state?.toLowerCase() ?? ''
  switch (groupId) {
    case ELocationGroupId.STATE:
      return { state }
    case ELocationGroupId.CITY:
      return { state, city, citySlug: slugify(city ?? '') }
    case ELocationGroupId.LGA:
      return { state, lgaName, lgaSlug: slugify(lgaName ?? '') }
    default:
      return { state, suburbNameSlug: slugify(suburbName ?? ''), suburbName, postcode }
  }
}

export function schoolLocation(school: Omit<LocationRecord, 'locationType'>): SearchLocation {
  const suburbName = school.suburbName || school.suburb
  const schoolName = school.schoolName || school.full_name
  return {
    state: school.state_code?.toLowerCase() || (school.state ?? ''),
    suburbName,
    postcode: school.postcode ?? '',
    schoolName,
    schoolNameSlug: school.schoolNameSlug || slugify(schoolName ?? ''),
    suburbNameSlug: school.suburbSlug || school.suburbNameSlug || slugify(suburbName ?? ''),
  }
}
