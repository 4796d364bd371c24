import type { LocationRecord, SavedSearchRecord } from '#/core/records'
import { boxCorners } from '#/core/search/map-box'
import type { SaveSearchRequest } from '#/core/search/save-search-use-case'
import { setFilterData } from '#/features/search/listing-filter'
import { handOver } from '#/shell/hand-over'

const fetch = handOver<() => Promise<unknown>>('The reading of the saved searches')

/** They belong to a higher layer; the composition root says how to read them. */
export const provideSavedSearchesFetch = fetch.provide

export const reloadSavedSearches = () => fetch.get()()

type Place = Omit<LocationRecord, 'locationType'> & { locationType?: string }
export type StoredSearch = Omit<SavedSearchRecord, 'id' | 'locations'> & { locations?: Place[] }

/** How the account lists what it has been sent. */
export const toStored = ({ propertyTypes, ...search }: SaveSearchRequest): StoredSearch => ({
  ...search,
  propertyTypes: propertyTypes?.map((id) => ({ id })),
})

/** Whether the account keeps this search. What it cannot keep of a filter makes no difference. */
export function isStored(request: SaveSearchRequest, stored: readonly StoredSearch[]): boolean {
  const search = toStored(request)
  const wishes = describeWishes(search)
  return stored.some(
    (kept) => !kept.content && isSameScope(search, kept) && describeWishes(kept) === wishes,
  )
}

/** One text to compare them by. What is not set may be missing, zero or false. */
function describeWishes(search: StoredSearch): string {
  const { saleMethod, bedrooms, bathrooms, carSpaces, landSizeFrom, landSizeTo } = search
  const { exactBeds, exactBaths, exactCars, propertyTypes, buildStatus } = search
  // A price at its bound is no limit.
  const { priceFrom, priceTo } = setFilterData({ ...search, propertyTypes: [] })
  const amounts = [priceFrom, priceTo, bedrooms, bathrooms, carSpaces, landSizeFrom, landSizeTo]
  return JSON.stringify([
    saleMethod,
    amounts.map((amount) => amount || 0),
    [exactBeds, exactBaths, exactCars].map(Boolean),
    (propertyTypes ?? []).map(({ id }) => id).sort(),
    [...(buildStatus ?? [])].sort(),
  ])
}

/** The same places in whatever order, or the same area of the map. */
function isSameScope(search: StoredSearch, kept: StoredSearch): boolean {
  const { locations: places = [] } = search
  const { locations: keptPlaces = [] } = kept
  if (places.length !== keptPlaces.length) return false
  return places.length
    ? places.every((place) => keptPlaces.some((one) => isSamePlace(place, one)))
    : boxCorners.every((corner) => search[corner] === kept[corner])
}

/** Ids count for each kind of place anew. A suburb may have been sent by its name alone. */
const isSamePlace = (place: Place, kept: Place): boolean =>
  (place.locationId
    ? place.locationId === kept.locationId
    : place.suburbName === kept.suburbName && place.postcode === kept.postcode) &&
  kindOf(place) === kindOf(kept) &&
  place.streetName === kept.streetName &&
  place.schoolName === kept.schoolName

/** A council has two names. */
const kindOf = ({ locationType }: Place) => locationType?.replace('lgaName', 'lga')
