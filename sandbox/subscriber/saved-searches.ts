import type { LocationRecord } from '#/core/records/location'
import { UrlService } from '#/urls'
import { areas } from '../country/areas'
import type { Listing } from '../country/listings'
import { placesWithin } from '../country/nearby'
import { kilometresBetween, placeById, slugOf } from '../country/places'
import { find } from '../search/find'
import { isProject } from '../search/item'
import { searchedRecord } from '../search/location-record'
import { bodyOf, numberOf, readSearch, textOf, textsOf } from '../search/request'
import { placeFrom, scopeOf } from '../search/scope'
import { nextNumber } from './numbering'

/** The criteria as they were sent, and what the back end tells about them. */
export type SavedSearch = Record<string, unknown> & {
  id: number
  saleMethod: string
  locations: LocationRecord[]
  propertyTypes: { id: number; name: string }[]
  sendAlert: boolean
  saveSearchUrl?: string
}

const TYPE_NAMES = new Map([
  [1, 'House'],
  [62, 'Apartment & Unit'],
  [4, 'Studio'],
  [5, 'Townhouse'],
  [6, 'Land'],
  [10, 'Villa'],
  [52, 'Rural'],
])

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

const typesFrom = (value: unknown) =>
  listOf(value).flatMap((type) => {
    const id = numberOf(type) || numberOf(bodyOf(type).id)
    const name = TYPE_NAMES.get(id)
    return name ? [{ id, name }] : []
  })

const AREA_TYPES = ['city', 'lga', 'lgaName', 'state', 'region']

/** A search names its places by their numbers, or a suburb by its name; the app wants to read them. */
function locationFrom(value: unknown): LocationRecord {
  const sent = bodyOf(value)
  const id = numberOf(sent.locationId)
  const named = AREA_TYPES.includes(textOf(sent.locationType))
    ? areas.find((area) => area.id === id)
    : (placeById(id) ??
      placeFrom({
        state: textOf(sent.state),
        suburbName: textOf(sent.suburbName),
        postcode: textOf(sent.postcode),
      }))
  const { coordinates: _, ...known } = named ? searchedRecord(named) : {}
  const streetName = textOf(sent.streetName)
  if (!streetName) return { ...sent, ...known }
  return {
    ...sent,
    ...known,
    locationType: 'street',
    streetName,
    streetNameSlug: slugOf(streetName),
    displayText: `${streetName}, ${known.displayText}`,
  }
}

const CORNERS = [
  'topLeftLatitude',
  'topLeftLongitude',
  'bottomRightLatitude',
  'bottomRightLongitude',
]

/** A map area is called after the suburb in its middle. */
function areaNameOf(body: Record<string, unknown>) {
  const [north = 0, west = 0, south = 0, east = 0] = CORNERS.map((key) => numberOf(body[key]))
  if (!north || !west || !south || !east) return undefined
  const middle = { lat: (north + south) / 2, lon: (west + east) / 2 }
  const [nearest] = placesWithin(middle, 60).sort(
    (a, b) => kilometresBetween(middle, a) - kilometresBetween(middle, b),
  )
  return nearest ? `Map area around ${nearest.name}, ${nearest.state}` : 'Map area'
}

const IN_URL = [
  ...CORNERS,
  'bedrooms',
  'bathrooms',
  'exactBeds',
  'exactBaths',
  'exactCars',
  'priceFrom',
  'priceTo',
  'landSizeFrom',
  'landSizeTo',
]

/** The address of the results page on the web. */
function urlOf(body: Record<string, unknown>, locations: LocationRecord[], types: string[]) {
  const search = {
    ...Object.fromEntries(IN_URL.flatMap((key) => (body[key] ? [[key, body[key]]] : []))),
    saleMethod: [textOf(body.saleMethod)],
    carparks: numberOf(body.carSpaces) || undefined,
    locations: locations.map((location) => ({
      ...location,
      state: (location.state ?? '').toLowerCase(),
    })),
    propertyTypes: types,
  }
  return locations[0]?.schoolName
    ? UrlService.SchoolCatchmentSr.getUrlFromSchoolCatchmentSrData(search)
    : UrlService.ListingSr.getUrlFromListingSrData(search)
}

/** The homes that a saved search finds now. */
export function homesFoundBy({ propertyTypes, carSpaces, ...saved }: SavedSearch): Listing[] {
  const search = readSearch({
    ...saved,
    carparks: carSpaces,
    propertyTypes: propertyTypes.map(({ name }) => name),
    includeSurrounding: false,
  })
  return find(search, scopeOf(search)).items.flatMap((item) => (isProject(item) ? [] : [item]))
}

/** Nothing when neither places, nor a map area, nor a sentence tells where to look. */
export function searchFrom(body: Record<string, unknown>): SavedSearch | undefined {
  const locations = listOf(body.locations).map(locationFrom)
  const mapAreaDisplayName = locations.length ? undefined : areaNameOf(body)
  if (!locations.length && !mapAreaDisplayName && !textOf(body.content)) return undefined
  const propertyTypes = typesFrom(body.propertyTypes)
  return {
    ...body,
    id: numberOf(body.id) || nextNumber(),
    saleMethod: textsOf(body.saleMethod)[0] ?? 'Sale',
    alertType: textOf(body.alertType) || 'LIST',
    sendFrequency: textOf(body.sendFrequency) || 'Daily',
    sendAlert: body.sendAlert !== false,
    locations,
    ...(mapAreaDisplayName ? { mapAreaDisplayName } : {}),
    propertyTypes,
    saveSearchUrl: urlOf(
      body,
      locations,
      propertyTypes.map(({ name }) => name),
    ),
  }
}
