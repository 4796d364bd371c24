/*
 * Turns a search filter and its looked-up places into the dimensions that go with the report of a
 * results page. Only the first place supplies the address and school fields, though the
 * multi-place text is made from the whole list. Filters that are not set become 'Any', while page
 * and sort pass through as they are. A non-empty school name marks a school search, and then the
 * surroundings flag is left out.
 */
import type { DimensionValue, EventDimensions } from '#/analytics/events'
import type { ReportedFilter } from '../ports'
import type { SearchLocation } from '../records'
import { renderMulSearchLocation } from '../search/location-names'

/** A filter that is not set lets anything through; a count of 0 is such a filter. */
export const orAny = (value: DimensionValue | undefined): DimensionValue => value || 'Any'

/** What every results page tells of its search. */
export const searchDimensions = (
  filter: ReportedFilter,
  locations: SearchLocation[] | undefined,
): EventDimensions => ({
  bedroom: orAny(filter.bedrooms),
  bathroom: orAny(filter.bathrooms),
  carpark: orAny(filter.carparks),
  lowerPrice: orAny(filter.priceFrom),
  upperPrice: orAny(filter.priceTo),
  pageNo: filter.page,
  sortBy: filter.sort,
  propertyType: orAny(filter.propertyTypes),
  ...searchedPlace(locations),
  schoolName: getSchoolName(filter, locations),
})

/** A school's catchment has no surroundings to include. */
export const surroundings = (
  filter: ReportedFilter,
  locations: SearchLocation[] | undefined,
): EventDimensions =>
  getSchoolName(filter, locations) ? {} : { includeSurrSuburb: filter.includeSurrounding }

/**
 * One method, a list of them or none all come out as a flat list: 'Sale' gives ['Sale'], ['Sale']
 * stays the same, and null or undefined gives [] because flat() removes the inner empty list.
 */
export const saleMethodsOf = ({ saleMethod }: ReportedFilter): string[] => [saleMethod ?? []].flat()

function searchedPlace(locations: SearchLocation[] | undefined): EventDimensions {
  const first = locations?.[0]
  // With no place the address fields are sent as empty strings, and suburbMul is not set at all.
  if (!first) return { state: '', city: '', lgaName: '', suburb: '', postCode: '', street: '' }
  return {
    state: first.state,
    city: first.city,
    lgaName: first.lgaName,
    suburb: first.suburbName,
    postCode: first.postcode,
    street: first.streetName,
    suburbMul: renderMulSearchLocation(locations),
  }
}

/**
 * The || lets an empty name on the looked-up place fall through to the filter's own place, which
 * ?? would not.
 */
const getSchoolName = (filter: ReportedFilter, locations: SearchLocation[] | undefined): string =>
  locations?.[0]?.schoolName || filter.locations?.[0]?.schoolName || ''
