import type { BoundingBox } from '#/core/ports'
import type {
  ListingFilter,
  ListingPinRecord,
  ListingSrResponse,
  MapBox,
  OrbelPropertyRecord,
} from '#/core/records'
import type { GeoPoint } from '#/core/records/address'
import type { VisibleBounds } from '#/platform/map'

/** From this zoom on the map shows the houses from above, unless the user has chosen a style. */
export const satelliteZoom = 18

/** The zoom as searches count it. */
export const toAppZoom = (mapZoom: number): number => Math.round(mapZoom + 1)

export type VisiblePins = {
  listingPinsInBound: ListingPinRecord[]
  orbelPinsInBound: OrbelPropertyRecord[]
}

/** What the map holds in the part that is in view, in the order that the list shows. */
export function getPinsInBox(
  { pins, orbelProperties }: ListingSrResponse,
  [west, south, east, north]: BoundingBox,
): VisiblePins {
  const isInBox = ({ location }: { location?: GeoPoint }) =>
    location !== undefined &&
    west <= location.lon &&
    location.lon <= east &&
    south <= location.lat &&
    location.lat <= north
  return {
    listingPinsInBound: pins.filter(isInBox),
    orbelPinsInBound: orbelProperties.data.filter(isInBox),
  }
}

/**
 * Whether the answer on the map still holds everything after a step closer. The back end leaves
 * homes out of larger answers.
 */
export function holdsAllPins(
  { pinsTotal, orbelProperties }: ListingSrResponse,
  { includeOrbelProperties }: Pick<ListingFilter, 'includeOrbelProperties'>,
  zoom: number,
  maxPins: number,
): boolean {
  if (!includeOrbelProperties) return pinsTotal < maxPins
  return orbelProperties.total < (zoom < satelliteZoom ? 75 : 100)
}

/** The answer cut down to what is in view. */
export const withVisiblePins = (
  response: ListingSrResponse,
  { listingPinsInBound: pins, orbelPinsInBound: data }: VisiblePins,
  listings: ListingSrResponse['listings'],
): ListingSrResponse => ({
  ...response,
  pins,
  listings,
  // The next step closer compares the homes on the market with the limit for estimates.
  orbelProperties: { total: pins.length, data },
  filterTotal: pins.length,
  pinsTotal: pins.length,
  // An area of the map has no surroundings.
  surroundingLocListingStartIndex: -1,
})

export const toMapBox = ([[east, north], [west, south]]: VisibleBounds): MapBox => ({
  topLeftLatitude: north,
  topLeftLongitude: west,
  bottomRightLatitude: south,
  bottomRightLongitude: east,
})

export const isWithin = (box: MapBox, area: MapBox | undefined): boolean =>
  area !== undefined &&
  box.topLeftLatitude <= area.topLeftLatitude &&
  box.topLeftLongitude >= area.topLeftLongitude &&
  box.bottomRightLatitude >= area.bottomRightLatitude &&
  box.bottomRightLongitude <= area.bottomRightLongitude

/** An empty page type would count as one. */
export const withoutEmptyPageType = ({ pageType, ...filters }: ListingFilter): ListingFilter =>
  pageType ? { ...filters, pageType } : filters
