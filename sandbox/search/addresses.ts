import { type Home, homeAt, homesAtNumber, streetAddressOf } from '../country/homes'
import { housingOf } from '../country/housing'
import type { Place } from '../country/places'
import { STREET_NAMES, STREET_TYPE_SHORT, STREET_TYPES } from '../country/street-names'
import { streetNamesOf } from '../country/streets'
import { busiestPlaces, matchPlaces, type Query } from './matching'

export type StreetMatch = { place: Place; name: string }

const ownNames = STREET_NAMES.map((name) => name.toLowerCase())
const types = [...new Set(Object.values(STREET_TYPES).flat())].map((type) => type.toLowerCase())

/** One way to understand typed words: "church st" may be a street or a Church Road in St Kilda. */
type Reading = { ownName: string; type: string; suburb: string }

function readingsOf(words: string[]): Reading[] {
  const [ownName = '', second = '', ...rest] = words
  if (ownName.length < 3 || !ownNames.some((name) => name.startsWith(ownName))) return []
  const meant = second ? (STREET_TYPE_SHORT[second] ?? second) : '-'
  const named = types.filter((type) => type.startsWith(meant))
  return [
    ...named.map((type) => ({ ownName, type, suburb: rest.join(' ') })),
    { ownName, type: '', suburb: [second, ...rest].join(' ').trim() },
  ]
}

const MOST_SUBURBS = 12

function placesFor(suburb: string, { state, postcode }: Query) {
  if (!suburb) return busiestPlaces.filter((place) => !state || place.state === state)
  return matchPlaces({ text: suburb, state, postcode })
    .slice(0, MOST_SUBURBS)
    .map(({ thing }) => thing)
}

function findStreets(words: string[], query: Query): StreetMatch[] {
  const found = new Map<string, StreetMatch>()
  for (const { ownName, type, suburb } of readingsOf(words)) {
    for (const place of placesFor(suburb, query)) {
      for (const name of streetNamesOf(place)) {
        const [own = '', ownType = ''] = name.toLowerCase().split(' ')
        if (own.startsWith(ownName) && ownType.startsWith(type)) {
          found.set(`${place.id} ${name}`, { place, name })
        }
      }
    }
  }
  return [...found.values()]
}

export const matchStreets = (query: Query) => findStreets(query.text.split(' '), query)

const MOST_HOMES = 10

const homesOfStreet = ({ place, name }: StreetMatch) =>
  [1, 2, 3, 4, 5, 6].flatMap((number) => homesAtNumber(place, name, number).slice(0, 1))

function homesOfPlace(place: Place) {
  const { homes } = housingOf(place)
  const count = Math.min(MOST_HOMES, homes)
  return Array.from({ length: count }, (_, index) =>
    homeAt(place, Math.floor((index * homes) / count)),
  )
}

/** The homes at an address such as "3/12 smith st richmond", or some that it may become. */
export function matchAddresses(query: Query): Home[] {
  const [, unit, number = '', rest = query.text] =
    /^(?:(\d+)\/)?(\d+)(?: (.*))?$/.exec(query.text) ?? []
  const streets = findStreets(rest.split(' '), query)
  if (number && rest !== query.text) {
    const homes = streets.flatMap(({ place, name }) => homesAtNumber(place, name, Number(number)))
    return homes
      .filter((home) => !unit || streetAddressOf(home).startsWith(`${unit}/`))
      .slice(0, MOST_HOMES)
  }
  if (streets.length) return streets.slice(0, 3).flatMap(homesOfStreet).slice(0, MOST_HOMES)
  const [place] = matchPlaces(query)
  return place ? homesOfPlace(place.thing) : []
}
