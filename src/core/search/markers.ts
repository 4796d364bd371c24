import type {
  GeoPoint,
  ListingPinRecord,
  ListingSrResponse,
  MarkerSelection,
  OrbelPropertyRecord,
} from '../records'

export const getMarkerData = (pins: ListingPinRecord[], orbelPins: OrbelPropertyRecord[]) => [
  { pins, orbelPins },
]

/** The pin or the estimate that a marker stands for. */
export const getSelectedMarkersData = (
  { pins, orbelProperties }: ListingSrResponse,
  { id, isListing }: MarkerSelection,
): ListingPinRecord | OrbelPropertyRecord | undefined =>
  isListing
    ? pins.find((pin) => pin.id === id)
    : orbelProperties.data.find((property) => property.seoSlug === id)

/** Everything behind the markers, in the order of the results. */
export function getPropertiesBySelectedMarkers(
  { pins, orbelProperties }: ListingSrResponse,
  selections: readonly MarkerSelection[],
): { listings: ListingPinRecord[]; properties: OrbelPropertyRecord[] } {
  const ids = new Set(selections.map(({ id }) => id))
  return {
    listings: pins.filter(({ id }) => ids.has(id)),
    properties: orbelProperties.data.filter(({ seoSlug }) => ids.has(seoSlug)),
  }
}

/** Whether two of the markers stand on one spot, as the homes of one building do. */
export function isSelectedMarkersAreOnSameLocation(
  selections: readonly MarkerSelection[],
  { pins, orbelProperties }: ListingSrResponse,
): boolean {
  type Id = MarkerSelection['id']
  const listings = new Map<Id, GeoPoint | undefined>(pins.map((pin) => [pin.id, pin.location]))
  const estimates = new Map<Id, GeoPoint | undefined>(
    orbelProperties.data.map((home) => [home.seoSlug, home.location]),
  )
  const spots = selections.flatMap(({ id, isListing }) => {
    const location = (isListing ? listings : estimates).get(id)
    return location ? [`${location.lat},${location.lon}`] : []
  })
  return new Set(spots).size < spots.length
}
