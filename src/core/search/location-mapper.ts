import { ELocationGroupId } from '../enums'
import type { LocationRecord, SearchLocation, SelectedLocation } from '../records'
import { slugify } from '../text/words'

const { STATE, CITY, LGA, STREET, PROJECT, SCHOOL } = ELocationGroupId

/** Searches find a region by its name, the way they find a city; answers call a council otherwise. */
export function toSearchedGroup(groupId: string): string {
  if (groupId === 'region') return CITY
  return groupId === 'lganame' ? LGA : groupId
}

/** Turns chosen places into the places of a search request. */
export const LocationMapper = {
  toLocations(selected: readonly SelectedLocation[], withCityAndCouncil = false): SearchLocation[] {
    return selected.flatMap(({ groupId, value }) =>
      value
        ? [LocationMapper.getLocationData(toSearchedGroup(groupId), value, withCityAndCouncil)]
        : [],
    )
  },

  getLocationData(
    groupId: string,
    value: LocationRecord,
    withCityAndCouncil = false,
  ): SearchLocation {
    return {
      state: stateOf(groupId, value),
      ...LocationMapper.getDefaultData(value, groupId, withCityAndCouncil),
      ...groupDataOf(groupId, value),
    }
  },

  getDefaultData(
    value: LocationRecord,
    groupId: string,
    withCityAndCouncil = false,
  ): Partial<SearchLocation> {
    if (areas.has(groupId)) return {}
    const { suburbName, postcode, streetName, streetSlug, city, lgaName } = value
    return {
      suburbNameSlug: slugify(suburbName ?? ''),
      suburbName,
      postcode,
      ...('streetName' in value && { streetName }),
      ...('streetSlug' in value && { streetNameSlug: streetSlug }),
      ...(withCityAndCouncil && city && { city }),
      ...(withCityAndCouncil && lgaName && { lgaName }),
    }
  },

  /** Not every record of a school has the slugs, by which a search finds it. */
  getSchoolData(school: LocationRecord) {
    const suburbName = school.suburb ?? school.suburbName
    const schoolName = school.full_name ?? school.schoolName
    return {
      suburbName,
      postcode: school.postcode || '',
      schoolName,
      schoolNameSlug: school.schoolNameSlug || slugify(schoolName ?? ''),
      suburbNameSlug: school.suburbNameSlug || school.suburbSlug || slugify(suburbName ?? ''),
    }
  },

  getCityData: ({ city }: LocationRecord) => ({ city, citySlug: slugify(city ?? '') }),

  getLgaData: ({ lgaName }: LocationRecord) => ({ lgaName, lgaSlug: slugify(lgaName ?? '') }),

  getStreetData: ({ suburbName, postcode, streetName }: LocationRecord) => ({
    suburbNameSlug: slugify(suburbName ?? ''),
    suburbName,
    postcode,
    streetName,
    streetNameSlug: slugify(streetName ?? ''),
  }),

  getProjectData: ({ suburbName, postcode, projectSlug }: LocationRecord) => ({
    suburbName,
    postcode,
    projectSlug,
  }),
}

const areas = new Set<string>([STATE, CITY, LGA])

function stateOf(groupId: string, { state, state_code }: LocationRecord): string {
  const code = (groupId === SCHOOL && state_code) || state
  if (code === undefined) throw new Error('A place without a state cannot be searched')
  return code.toLowerCase()
}

function groupDataOf(groupId: string, value: LocationRecord): Partial<SearchLocation> {
  switch (groupId) {
    case SCHOOL:
      return LocationMapper.getSchoolData(value)
    case CITY:
      return LocationMapper.getCityData(value)
    case LGA:
      return LocationMapper.getLgaData(value)
    case STREET:
      return LocationMapper.getStreetData(value)
    case PROJECT:
      return LocationMapper.getProjectData(value)
    default:
      return {}
  }
}
