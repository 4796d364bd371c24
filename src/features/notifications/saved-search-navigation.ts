import { ELocationGroupId, slugify } from '#/core'
import type { LocationRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { type SearchLocation, UrlService } from '#/urls'
import type { SavedSearchCriteria } from './notification-records'

/** A place as the listing search takes it among its params. */
type SearchPlace = Partial<SearchLocation> & { displayText?: string; locationType?: string }

/** What the listing search needs to run a saved search; nothing for the search of a map area. */
export function getNavigationParams<Criteria extends SavedSearchCriteria>(
  criteria: Maybe<Criteria>,
) {
  if (!criteria?.locations?.length) return undefined
  const { locations, carSpaces, carparks, saveSearchUrl } = criteria
  return {
    locations: schoolPlaces(saveSearchUrl, locations[0]) ?? locations.flatMap(toPlace),
    filter: { ...criteria, carparks: carSpaces ?? carparks ?? 0 },
  }
}

/** Only the address of the search's page names the school whose catchment it covers. */
function schoolPlaces(
  url: Maybe<string>,
  location: LocationRecord | undefined,
): SearchPlace[] | undefined {
  const path = (url ?? '').replace(/^https?:\/\/[^/]+/, '')
  const page = UrlService.SchoolCatchmentSr.getDataFromSchoolCatchmentSrUrl(path)
  return page?.locations?.map((school) => ({
    ...school,
    displayText: `${school.schoolName ?? ''}, ${location?.displayText ?? ''}`,
    locationType: ELocationGroupId.SCHOOL,
  }))
}

function toPlace(location: LocationRecord): SearchPlace | [] {
  const { state = '', suburbName, postcode, locationId, lgaName, city, displayText } = location
  switch (location.locationType) {
    case 'suburb':
      return {
        suburbName,
        suburbNameSlug: suburbName,
        state,
        postcode,
        locationId,
        lgaName,
        displayText,
        locationType: 'Suburb',
      }
    case 'city':
      return { state, locationId, city, displayText, locationType: 'City' }
    case 'lga':
      return { state, locationId, lgaName, displayText, locationType: 'Lga' }
    case 'state':
      return { state: state.toLowerCase(), displayText, locationType: 'State' }
    case 'street':
      return {
        state: state.toLowerCase(),
        suburbNameSlug: slugify(suburbName ?? ''),
        suburbName,
        postcode,
        streetName: location.streetName,
        streetNameSlug: slugify(location.streetName ?? ''),
        displayText,
      }
    default:
      return []
  }
}

/** What the listing search needs to show the page of a link; only schools are named as places. */
export function getDeeplinkingData<Page extends { locations?: SearchLocation[] }>(
  page: Maybe<Page>,
) {
  if (!page?.locations?.length) return undefined
  const locations = page.locations
    .filter(({ schoolNameSlug }) => schoolNameSlug)
    .map(({ schoolName = '', schoolNameSlug, state, postcode = '' }) => ({
      schoolName,
      schoolNameSlug,
      state,
      postcode,
      displayText: `${schoolName}, ${state.toUpperCase()} ${postcode}`,
      locationType: ELocationGroupId.SCHOOL,
    }))
  return { locations, filter: page, deepLink: true }
}
