import { hasMapBox, type MapBoxData } from './listing-search-data'
import { withoutEmptyEntries } from './query-params'
import { CommonHelpers } from './url-helpers'

// A decoded value is a number, a text or a list, whatever its key should hold: links come from
// anywhere, so every field takes only what it can use.

export const toNumber = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) ? value : undefined

export const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined

export const toTexts = (value: unknown): string[] =>
  withoutEmptyEntries(Array.isArray(value) ? value : [value]).map(String)

/** Any value but 0 switches a flag on. */
export const isSet = (value: unknown) => value !== undefined && value !== 0

const coordinate = (corner: unknown, index: number) =>
  Array.isArray(corner) && corner[index] ? Number(corner[index]) : undefined

export const readMapBox = (topLeft: unknown, bottomRight: unknown): MapBoxData => ({
  topLeftLatitude: coordinate(topLeft, 0),
  topLeftLongitude: coordinate(topLeft, 1),
  bottomRightLatitude: coordinate(bottomRight, 0),
  bottomRightLongitude: coordinate(bottomRight, 1),
})

/** The values of the two box keys, in the order in which the URL names them. */
export const mapBoxCorners = (data: MapBoxData) =>
  hasMapBox(data)
    ? {
        topLeft: [data.topLeftLatitude, data.topLeftLongitude],
        bottomRight: [data.bottomRightLatitude, data.bottomRightLongitude],
      }
    : undefined

/** A copy that the query encoder may clean: the given list can belong to the store. */
export const uniqueTexts = (texts: readonly string[] | undefined) => [
  ...new Set(withoutEmptyEntries(texts ?? [])),
]

export const getPropertyTypeQuerySlugs = (propertyTypes: string[] | undefined) =>
  uniqueTexts(propertyTypes?.map(CommonHelpers.getUpdatedPropertyTypeSlugByDisplayName))

/** A flag that is off leaves no trace in the URL. */
export const flag = (isOn: boolean | undefined) => (isOn ? 1 : undefined)

/** Surrounding suburbs are searched unless the URL says otherwise. */
export const surroundingFlag = (includeSurrounding: boolean | undefined) =>
  includeSurrounding === false ? 0 : undefined

export const pageNumber = (page: number | undefined) => (page === 1 ? undefined : page)
