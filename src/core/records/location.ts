import type { EGroupIcon } from '../enums'
import type { Corners, GeoPoint } from './address'

/** A place as a search request names it. */
export type { SearchLocation } from '#/urls'

/**
 * A place as the location search and the search results name it. Which keys are there tells what it
 * is: suburbs, councils, cities, states and regions have a `locationType`, a street has a
 * `streetSlug`, a school a `schoolNameSlug`, a home an `address`, a new development a `projectSlug`.
 */
export type LocationRecord = {
  id?: string | number
  /** A council is "lga" among the suggestions and "lgaName" in a search's answer. */
  locationType?: 'suburb' | 'lga' | 'lgaName' | 'city' | 'state' | 'region' | 'street'
  locationId?: number
  displayText?: string
  state?: string
  suburbName?: string
  suburbNameSlug?: string
  /** Schools name their suburb so. */
  suburb?: string
  suburbSlug?: string
  postcode?: string
  lgaName?: string
  city?: string
  cityId?: number
  streetName?: string
  streetSlug?: string
  streetNameSlug?: string
  streetAddress?: string
  schoolName?: string
  schoolNameSlug?: string
  full_name?: string
  state_code?: string
  address?: string
  gnafId?: string
  seoSlug?: string
  projectSlug?: string
  title?: string
  coordinates?: Corners
}

export type StreetRecord = {
  streetName?: string
  suburbName?: string
  state?: string
  postcode?: string
}

export type SchoolInfoRecord = {
  id: number
  full_name?: string
  schoolName?: string
  schoolNameSlug?: string
  suburb?: string
  suburbSlug?: string
  state_code?: string
  postcode?: string
  location?: GeoPoint
  coordinates?: Corners
  school_level?: string
  religion?: string
  gender?: string
  isBoundaryHidden?: boolean
}

/** A place that was chosen to search in. */
export type SelectedLocation = {
  displayName: string
  value?: LocationRecord
  /** One of `ELocationGroupId`; other places keep their type's own name. */
  groupId: string
  groupLabel?: string
  groupIconType?: EGroupIcon
  isSelected?: boolean
}
