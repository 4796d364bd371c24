import type { Corners } from '#/core/records/address'
import type { LocationRecord, SchoolInfoRecord, StreetRecord } from '#/core/records/location'
import { type Area, boxOfPlace, boxOfPlaces } from '../country/areas'
import { type Box, boxAround } from '../country/nearby'
import type { Place } from '../country/places'
import { farthestOf, type School } from '../country/schools'
import { cornersOfSuburb } from '../map/boundaries/suburbs'
import type { StreetFound } from './scope'

const rounded = (degrees: number) => Number(degrees.toFixed(6))

export const cornersOf = ({ north, south, east, west }: Box): Corners => [
  [rounded(west), rounded(north)],
  [rounded(east), rounded(south)],
]

export const suburbRecord = (place: Place): LocationRecord => ({
  id: `suburb-${place.id}`,
  locationId: place.id,
  locationType: 'suburb',
  displayText: `${place.name}, ${place.state} ${place.postcode}`,
  suburbName: place.name,
  suburbNameSlug: place.slug,
  state: place.state,
  postcode: place.postcode,
  city: place.city,
  lgaName: place.council,
  coordinates: cornersOf(boxOfPlace(place)),
})

function areaFields({ type, id, name, state }: Area): LocationRecord {
  if (type === 'lga') return { displayText: `${name}, ${state}`, lgaName: name }
  if (type === 'state') return { displayText: name }
  return { displayText: `${name}, ${state}`, city: name, cityId: id }
}

export const areaRecord = (area: Area): LocationRecord => ({
  id: `${area.type}-${area.id}`,
  locationId: area.id,
  locationType: area.type,
  state: area.state,
  ...areaFields(area),
  coordinates: cornersOf(boxOfPlaces(area.places)),
})

/** Results know no regions: a region that was searched is named the way a city is. */
export function searchedRecord(named: Place | Area): LocationRecord {
  if ('postcode' in named) {
    const suburb = suburbRecord(named)
    return { ...suburb, coordinates: cornersOfSuburb(named) ?? suburb.coordinates }
  }
  return { ...areaRecord(named), locationType: named.type === 'region' ? 'city' : named.type }
}

export const streetRecord = ({ name, place }: StreetFound): StreetRecord => ({
  streetName: name,
  suburbName: place.name,
  state: place.state,
  postcode: place.postcode,
})

export const schoolRecord = (school: School): SchoolInfoRecord => ({
  id: school.id,
  full_name: school.name,
  schoolName: school.name,
  suburb: school.place.name,
  state_code: school.place.state,
  postcode: school.place.postcode,
  location: school.position,
  coordinates: cornersOf(boxAround(school.position, farthestOf(school))),
  school_level: school.level,
  religion: school.religion,
  gender: school.gender,
  isBoundaryHidden: !school.zone,
})
