import {
  capitalizeFirstLetter,
  formatPriceForPriceText,
  getAgencyAddress,
  getDisplayCountsThresholdLabel,
  getFullAddress,
  getPriceDisplayValueForSaleOrRent,
  getPriceDisplayValueForSold,
  getStreetAddress,
} from './address-and-price-texts'
import {
  CPreviousPropertyTypes,
  CPropertyTypes,
  CStatesAndCities,
  type PropertyTypeSlug,
  type StateAndCity,
  UpdatedCPropertyTypes,
} from './enums'
import { decodeQueryParams, encodeQueryParams, removeEmptyValues } from './query-params'
import { nameOf, slugify, slugToName } from './slugs'

const slugOf = (table: readonly PropertyTypeSlug[], displayName: string) =>
  table.find((row) => row.displayName === displayName)?.slug ?? ''

const displayNameOf = (table: readonly PropertyTypeSlug[], slug: string) =>
  table.find((row) => row.slug === slug)?.displayName ?? ''

function isValidState(code: string | null | undefined): StateAndCity | undefined {
  return CStatesAndCities.find((row) => row.state === code?.toUpperCase())
}

/** Location profiles also exist for the other territories, which have no capital city. */
function isValidStateForLocationProfile(
  code: string | null | undefined,
): StateAndCity | { state: 'OT' } | undefined {
  return code?.toUpperCase() === 'OT' ? { state: 'OT' } : isValidState(code)
}

function isValidCity(name: string | null | undefined): StateAndCity | undefined {
  return CStatesAndCities.find((row) => row.city.toLowerCase() === name?.toLowerCase())
}

export const CommonHelpers = {
  slugify,
  slugToName,
  nameOf,

  removeEmptyValues,
  decodeQueryParams,
  encodeQueryParams,

  getPropertyTypeSlugByDisplayName: (name: string) => slugOf(CPropertyTypes, name),
  getUpdatedPropertyTypeSlugByDisplayName: (name: string) => slugOf(UpdatedCPropertyTypes, name),
  getUpdatedPropertyTypeDisplayNameBySlug: (slug: string) =>
    displayNameOf(UpdatedCPropertyTypes, slug),
  getPreviousPropertyTypeSlugByDisplayName: (name: string) => slugOf(CPreviousPropertyTypes, name),
  getPreviousPropertyTypeDisplayNameBySlug: (slug: string) =>
    displayNameOf(CPreviousPropertyTypes, slug.replace(/\/$/, '').toLowerCase()),

  getStreetAddress,
  getFullAddress,
  getAgencyAddress,
  capitalizeFirstLetter,
  getPriceDisplayValueForSaleOrRent,
  getPriceDisplayValueForSold,
  formatPriceForPriceText,
  getDisplayCountsThresholdLabel,

  getAllCities: () => CStatesAndCities.map((row) => row.city),
  getAllStates: () => CStatesAndCities.map((row) => row.state),
  getAllStatesWithFullName: () =>
    CStatesAndCities.map(({ state, stateFullName }) => ({ state, stateFullName })),
  isValidState,
  isValidStateForLocationProfile,
  isValidCity,
}
