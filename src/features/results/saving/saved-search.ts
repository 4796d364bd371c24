import {
  EAlertTypes,
  ELocationTypes,
  ESaveSearchFrequency,
  type SaveSearchUseCase,
  slugify,
} from '#/core'
import type { ListingFilter, ListingSrResponse, LocationRecord, MapBox } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { getBox } from '#/core/search/map-box'
import { SaveSearchMapper } from '#/core/search/save-search-use-case'
import { type ChosenLocation, getSaveSearchAlertType } from '#/features/search/search-input'
import { EPropertyTypes } from '#/urls'
import { namePlaces } from '../searching/chosen-places'

type SaveSearchRequest = Parameters<SaveSearchUseCase['execute']>[0]
type SavedSearchLocation = NonNullable<SaveSearchRequest['locations']>[number]

/** The results can name more places than can be saved with a search: it has to be a narrower one. */
const mostWithoutPlaces = 5000

export const isTooBroad = ({ locationESRecords, filterTotal }: ListingSrResponse): boolean =>
  !locationESRecords && filterTotal > mostWithoutPlaces

type Search = {
  response: ListingSrResponse
  appliedFilters: ListingFilter
  places: readonly ChosenLocation[]
  mapBox: Partial<MapBox> | undefined
}

/** The search on screen as the account keeps it, with daily alerts. */
export function toSavedSearch(search: Search): SaveSearchRequest {
  const { response, appliedFilters, places, mapBox } = search
  const { priceFrom, priceTo, bedrooms, bathrooms, carparks, landSizeFrom, landSizeTo } =
    appliedFilters
  const { exactBaths, exactBeds, exactCars, buildStatus } = appliedFilters
  const locations = places[0] && getSavedPlaces(response, places[0])
  return {
    saleMethod: appliedFilters.saleMethod[0] ?? '',
    alertType: getSaveSearchAlertType(ESaveSearchFrequency.daily) ?? EAlertTypes.list,
    ...(locations && { locations }),
    ...(priceFrom && { priceFrom }),
    ...(priceTo && { priceTo }),
    ...(bedrooms && { bedrooms }),
    ...(bathrooms && { bathrooms }),
    ...(carparks && { carSpaces: carparks }),
    ...(exactBaths && { exactBaths }),
    ...(exactBeds && { exactBeds }),
    ...(exactCars && { exactCars }),
    ...(landSizeFrom && { landSizeFrom }),
    ...(landSizeTo && { landSizeTo }),
    ...getBox(mapBox),
    propertyTypes: renderMulPropertyType(appliedFilters.propertyTypes),
    sendFrequency: ESaveSearchFrequency.daily,
    sendAlert: true,
    appliedFilters,
    locationRecord: response.locationESRecords,
    street: response.streetESRecords,
    ...(buildStatus?.length && { buildStatus }),
  }
}

/**
 * What the account would keep of a search, as one text to compare it by. The answer names the places
 * to keep, but it may still be that of the search before: here they are those that were chosen.
 */
export const describeSearch = (search: Search): string =>
  namePlaces(search.places) +
  JSON.stringify(SaveSearchMapper.toApiRequest(toSavedSearch({ ...search, places: [] })))

/** The answer for a street or a school may hold no record of its suburb: then that goes by name. */
function getSavedPlaces(
  response: ListingSrResponse,
  chosen: ChosenLocation,
): SavedSearchLocation[] | undefined {
  if (response.locationESRecords?.length) return getLocation(response)
  const street = response.streetESRecords?.[0]
  const school = response.schoolInfo?.[0]
  if (!street && !school) return undefined
  const suburb = {
    locationId: chosen.locationId,
    locationType: ELocationTypes.suburb,
    state: street?.state ?? school?.state_code ?? chosen.state,
    suburbName: street?.suburbName ?? school?.suburb ?? chosen.suburbName,
    postcode: street?.postcode ?? school?.postcode ?? chosen.postcode,
  }
  const { suburbName, postcode } = suburb
  const items = getLocation({ ...response, locationESRecords: [suburb] })
  return items.map((item) => ({ ...item, suburbName, postcode }))
}

/** The places of the results; without any the search is for all of Victoria. */
export function getLocation({
  locationESRecords,
  schoolInfo,
  streetESRecords = [],
}: Loose<Pick<ListingSrResponse, 'locationESRecords' | 'schoolInfo'>> &
  Pick<ListingSrResponse, 'streetESRecords'>): SavedSearchLocation[] {
  if (!locationESRecords?.length) {
    return [{ locationType: ELocationTypes.state, locationId: 0, state: 'vic' }]
  }
  const streetName = streetESRecords[0]?.streetName
  const [school] = schoolInfo ?? []
  return locationESRecords.map(({ locationId, locationType, state = '' }: LocationRecord) => ({
    locationId,
    locationType: streetName ? ELocationTypes.street : locationType,
    state: state.toLowerCase(),
    ...(school && {
      schoolName: school.full_name ?? school.schoolName ?? '',
      schoolId: school.id ?? '',
    }),
    ...(streetName && { streetName, streetNameSlug: slugify(streetName) }),
  }))
}

/** The account knows the property types by id. */
const filterPropertyOptions = [
  { label: 'All', value: '', id: 0 },
  { label: 'House', value: EPropertyTypes.house, id: 1 },
  { label: 'Apartment & Unit', value: EPropertyTypes.apartmentAndUnit, id: 62 },
  { label: 'Studio', value: EPropertyTypes.studio, id: 4 },
  { label: 'Townhouse', value: EPropertyTypes.townhouse, id: 5 },
  { label: 'Land', value: EPropertyTypes.land, id: 6 },
  { label: 'Villa', value: EPropertyTypes.villa, id: 10 },
  { label: 'Rural', value: EPropertyTypes.rural, id: 52 },
]

export const renderMulPropertyType = (propertyTypes: Maybe<readonly string[]>): number[] =>
  filterPropertyOptions.flatMap(({ value, id }) =>
    (propertyTypes ?? []).filter((type) => type === value).map(() => id),
  )
