import type { SearchLocation } from '#/core/records/location'
import { type Area, areas } from '../country/areas'
import { type Box, boxAround, isInBox, neighboursOf, placesWithin } from '../country/nearby'
import { kilometresBetween, type Place, places, slugOf } from '../country/places'
import { campusesOf, farthestOf, isNearSchool, type School, schoolsOf } from '../country/schools'
import { reachOf, streetNamesOf } from '../country/streets'
import { isProject, type Located, positionOf, shownPositionOf, streetOf } from './item'
import type { Search } from './request'

/** Places to look in, and what a home there must also fulfil. */
export type Part = { places: Place[]; includes?: (item: Located) => boolean }

export type StreetFound = { name: string; place: Place }

export type Scope = {
  parts: Part[]
  /** The suburbs and areas that were named, in the order of the request. */
  named: (Place | Area)[]
  streets: StreetFound[]
  schools: School[]
  /** Where to look next when the named suburbs hold too little. */
  around: Place[]
}

const bySlug = new Map<string, Place[]>()
for (const place of places) {
  const key = `${place.state} ${place.slug}`
  const same = bySlug.get(key)
  if (same) same.push(place)
  else bySlug.set(key, [place])
}

/**
 * Names and slugs arrive in any letter case, school names with "+" between their words. A name only
 * stands for a slug that was not sent: an empty one finds nothing.
 */
const slugFrom = (...names: (string | undefined)[]) =>
  slugOf(names.find((name) => name !== undefined) ?? '')

export function placeFrom({ state, suburbNameSlug, suburbName, postcode }: SearchLocation) {
  const same = bySlug.get(`${state.toUpperCase()} ${slugFrom(suburbNameSlug, suburbName)}`) ?? []
  return (
    same.find((place) => place.postcode === String(postcode ?? '')) ??
    [...same].sort((a, b) => b.people - a.people)[0]
  )
}

/** Links written by hand say "yarra-council" for the Yarra City Council. */
const shortCouncil = (slug: string) => slug.replace(/(-city|-shire|-regional)?-council$/, '')

export function areaFrom({ state, ...location }: SearchLocation): Area | undefined {
  const code = state.toUpperCase()
  const council = slugFrom(location.lgaSlug, location.lgaName)
  const city = slugFrom(location.citySlug, location.city, location.regionSlug, location.region)
  const isMeant = (area: Area) => {
    if (council) return area.type === 'lga' && shortCouncil(area.slug) === shortCouncil(council)
    if (city) return (area.type === 'city' || area.type === 'region') && area.slug === city
    return area.type === 'state'
  }
  return areas.find((area) => area.state === code && isMeant(area))
}

const empty = (): Scope => ({ parts: [], named: [], streets: [], schools: [], around: [] })

function addSchool(scope: Scope, place: Place, slug: string) {
  const school = [...schoolsOf(place), ...campusesOf(place)].find((one) => one.slug === slug)
  if (!school) return
  scope.schools.push(school)
  scope.parts.push({
    places: placesWithin(school.position, farthestOf(school) + 4),
    includes: (item) => isNearSchool(school, positionOf(item)),
  })
}

function addStreet(scope: Scope, place: Place, slug: string) {
  const name = streetNamesOf(place).find((street) => slugOf(street) === slug)
  if (!name) return
  scope.streets.push({ name, place })
  scope.parts.push({ places: [place], includes: (item) => streetOf(item) === slug })
}

function addLocation(scope: Scope, location: SearchLocation) {
  const { schoolNameSlug, schoolName, streetNameSlug, streetName, projectSlug } = location
  if (!slugFrom(location.suburbNameSlug, location.suburbName)) {
    const area = areaFrom(location)
    if (!area) return
    scope.named.push(area)
    scope.parts.push({ places: area.places })
    return
  }
  const place = placeFrom(location)
  if (!place) return
  if (schoolNameSlug || schoolName) addSchool(scope, place, slugFrom(schoolNameSlug, schoolName))
  else if (streetNameSlug || streetName) {
    addStreet(scope, place, slugFrom(streetNameSlug, streetName))
  } else if (projectSlug) {
    scope.parts.push({
      places: [place],
      includes: (item) => isProject(item) && item.slug === projectSlug,
    })
  } else {
    scope.named.push(place)
    scope.parts.push({ places: [place] })
  }
}

const FAR_AWAY_KM = { 'inner city': 8, suburb: 12, town: 30, country: 45 }

const isPlace = (named: Place | Area): named is Place => 'postcode' in named

function placesAround(named: (Place | Area)[]) {
  const suburbs = named.filter(isPlace)
  if (suburbs.length < named.length) return []
  const around = suburbs.flatMap((place) =>
    neighboursOf(place).filter(
      (other) => kilometresBetween(place, other) <= FAR_AWAY_KM[place.setting],
    ),
  )
  return [...new Set(around)].filter((place) => !suburbs.includes(place)).slice(0, 12)
}

function scopeOfBox(box: Box): Scope {
  const whole: Place[] = []
  const partly: Place[] = []
  for (const place of places) {
    const reach = boxAround(place, reachOf(place) + 0.1)
    if (reach.south > box.north || reach.north < box.south) continue
    if (reach.west > box.east || reach.east < box.west) continue
    const isInside =
      reach.north <= box.north &&
      reach.south >= box.south &&
      reach.west >= box.west &&
      reach.east <= box.east
    if (isInside) whole.push(place)
    else partly.push(place)
  }
  return {
    ...empty(),
    parts: [
      { places: whole },
      { places: partly, includes: (item) => isInBox(shownPositionOf(item), box) },
    ],
  }
}

export function scopeOf({ locations, box }: Search): Scope {
  if (!locations.length) return box ? scopeOfBox(box) : empty()
  const scope = empty()
  for (const location of locations) addLocation(scope, location)
  const isOnlySuburbs = scope.named.length > 0 && scope.parts.length === scope.named.length
  return { ...scope, around: isOnlySuburbs ? placesAround(scope.named) : [] }
}
