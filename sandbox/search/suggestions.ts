import type { LocationRecord } from '#/core/records/location'
import { type Area, areas } from '../country/areas'
import { gnafIdOf, type Home, homeSlugOf, streetAddressOf } from '../country/homes'
import { type Place, slugOf } from '../country/places'
import { type Project, projectsOf } from '../country/projects'
import { type School, schoolsOf } from '../country/schools'
import { matchAddresses, matchStreets, type StreetMatch } from './addresses'
import { areaRecord, suburbRecord } from './location-record'
import {
  busiestPlaces,
  fitOf,
  type Match,
  matchPlaces,
  plain,
  type Query,
  readQuery,
} from './matching'
import { bodyOf, numberOf, textOf, textsOf } from './request'

type Excluded = { state: string; type: string; id: number }

export type SuggestionRequest = {
  text: string
  suburbs: boolean
  areaTypes: Set<Area['type']>
  streets: boolean
  schools: boolean
  projects: boolean
  homes: boolean
  /** Only suburbs of these states; all when empty. */
  states: string[]
  excluded: Excluded[]
}

export function readSuggestionRequest(value: unknown): SuggestionRequest {
  const body = bodyOf(value)
  const scope = bodyOf(body.scope)
  const areaScope = bodyOf(scope.locationScope)
  const places = scope.excludeLocations !== true
  const excluded = Array.isArray(body.excludeLocationSearch) ? body.excludeLocationSearch : []
  const areaTypes = {
    state: areaScope.excludeState,
    city: areaScope.excludeCity,
    lga: areaScope.excludeLga,
    // Where the search leaves out cities it does not ask for regions either.
    region: areaScope.excludeRegion ?? areaScope.excludeCity,
  }
  return {
    text: textOf(body.searchText),
    suburbs: places,
    areaTypes: new Set(
      (Object.keys(areaTypes) as Area['type'][]).filter(
        (type) => places && areaTypes[type] !== true,
      ),
    ),
    streets: scope.excludeStreets !== true,
    schools: scope.excludeSchool !== true,
    projects: scope.excludeProject !== true,
    homes: scope.excludeProperties !== true,
    states: textsOf(areaScope.stateWiseSuburbs).map((state) => state.toUpperCase()),
    excluded: excluded.map(bodyOf).map(({ state, locationType, locationId }) => ({
      state: textOf(state).toUpperCase(),
      type: textOf(locationType).toLowerCase(),
      id: numberOf(locationId),
    })),
  }
}

const AREA_WEIGHT = { city: 2.4, state: 1.1, lga: 0.5, region: 0.3 }

function matchAreas({ text, state }: Query, types: Set<Area['type']>): Match<Area>[] {
  return areas
    .filter((area) => types.has(area.type) && (!state || area.state === state))
    .map((area) => {
      const isCode = area.type === 'state' && area.state.toLowerCase() === text
      const name = plain(area.name)
      const short = name.replace(/( city| shire| regional)? council$/, '')
      const fit = isCode ? 3 : Math.max(fitOf(name, text), fitOf(short, text))
      return { thing: area, score: fit && fit * 1.6 + AREA_WEIGHT[area.type] }
    })
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score || b.thing.people - a.thing.people)
}

const addressParts = ({ name, state, postcode, city, council }: Place) => ({
  suburbName: name,
  state,
  postcode,
  city,
  lgaName: council,
})

const streetSuggestion = ({ place, name }: StreetMatch): LocationRecord => ({
  id: `street-${place.id}-${slugOf(name)}`,
  streetName: name,
  streetSlug: slugOf(name),
  streetNameSlug: slugOf(name),
  streetAddress: `${name}, ${place.name}, ${place.state} ${place.postcode}`,
  ...addressParts(place),
})

const schoolSuggestion = ({ id, name, slug, place }: School): LocationRecord => ({
  id: `school-${id}`,
  displayText: `${name}, ${place.name}, ${place.state} ${place.postcode}`,
  full_name: name,
  schoolName: name,
  schoolNameSlug: slug,
  state_code: place.state,
  ...addressParts(place),
})

const projectSuggestion = ({ id, title, slug, place }: Project): LocationRecord => ({
  id: `project-${id}`,
  displayText: `${title}, ${place.name}, ${place.state} ${place.postcode}`,
  title,
  projectSlug: slug,
  suburbNameSlug: place.slug,
  ...addressParts(place),
})

function homeSuggestion(home: Home): LocationRecord {
  const { place } = home
  const streetAddress = streetAddressOf(home)
  return {
    id: gnafIdOf(home),
    address: `${streetAddress}, ${place.name}, ${place.state} ${place.postcode}`,
    streetAddress,
    gnafId: gnafIdOf(home),
    // Not every address comes with the name of its estimate page.
    ...(home.number % 2 ? { seoSlug: homeSlugOf(home) } : {}),
    ...addressParts(place),
  }
}

const MOST_SUBURBS = 8
const MOST_OF_A_KIND = 5

/** Schools and developments are looked for by name everywhere people live close together. */
function matchNamed<Thing>(
  { text, state }: Query,
  inPlaces: Place[],
  of: (place: Place) => Thing[],
  nameOf: (thing: Thing) => string,
) {
  const words = text.split(' ')
  const nearby = new Set([...inPlaces, ...busiestPlaces])
  return [...nearby]
    .filter((place) => !state || place.state === state)
    .flatMap((place) =>
      of(place).filter((thing) => {
        const name = ` ${plain(nameOf(thing))} ${plain(place.name)}`
        return words.every((word) => name.includes(` ${word}`))
      }),
    )
    .slice(0, MOST_OF_A_KIND)
}

function suggestPlaces(request: SuggestionRequest, query: Query, matches: Match<Place>[]) {
  const isWanted = (id: number, type: string) =>
    !request.excluded.some((excluded) => excluded.id === id && excluded.type === type)
  const suburbs = matches
    .filter(({ thing: { id, state } }) => {
      const isInStates = !request.states.length || request.states.includes(state)
      return isInStates && isWanted(id, 'suburb')
    })
    .slice(0, MOST_SUBURBS)
    .map(({ thing, score }) => ({ record: suburbRecord(thing), score }))
  const around = matchAreas(query, request.areaTypes)
    .filter(({ thing }) => isWanted(thing.id, thing.type))
    .slice(0, MOST_OF_A_KIND)
    .map(({ thing, score }) => ({ record: areaRecord(thing), score }))
  return [...(request.suburbs ? suburbs : []), ...around]
    .sort((a, b) => b.score - a.score)
    .map(({ record }) => record)
}

/** What may be meant by a typed text, the likeliest first. */
export function suggest(request: SuggestionRequest): LocationRecord[] {
  const query = readQuery(request.text)
  if (!query.text) return []
  const matches = matchPlaces(query)
  const near = matches.slice(0, 10).map(({ thing }) => thing)
  const projects = (place: Place) => projectsOf(place).filter(({ title }) => title)
  return [
    ...suggestPlaces(request, query, matches),
    ...(request.streets ? matchStreets(query).slice(0, MOST_OF_A_KIND).map(streetSuggestion) : []),
    ...(request.schools
      ? matchNamed(query, near, schoolsOf, ({ name }) => name).map(schoolSuggestion)
      : []),
    ...(request.projects
      ? matchNamed(query, near, projects, ({ title = '' }) => title).map(projectSuggestion)
      : []),
    ...(request.homes ? matchAddresses(query).map(homeSuggestion) : []),
  ]
}
