import type { Box } from './nearby'
import { boxAround } from './nearby'
import { capitals, type Place, places, slugOf } from './places'
import { reachOf } from './streets'

/** A council, a capital city, a region or a state with the places in it. */
export type Area = {
  id: number
  type: 'lga' | 'city' | 'region' | 'state'
  name: string
  slug: string
  state: string
  places: Place[]
  people: number
}

export const STATE_NAMES: Record<string, string> = {
  NSW: 'New South Wales',
  VIC: 'Victoria',
  TAS: 'Tasmania',
  NT: 'Northern Territory',
  SA: 'South Australia',
  WA: 'Western Australia',
  QLD: 'Queensland',
  ACT: 'Australian Capital Territory',
}

/** The app knows the capitals by these numbers. */
const CITY_IDS = Object.keys(STATE_NAMES)
const FIRST_ID = { state: 100_000, lga: 110_000, region: 120_000 }

/** Places that the source counts to a region of another state make no region of their own. */
const FEWEST_IN_REGION = 18

function grouped(nameOf: (place: Place) => string) {
  const groups = new Map<string, Place[]>()
  for (const place of places) {
    const name = nameOf(place)
    if (!name) continue
    const key = `${place.state} ${name}`
    const group = groups.get(key)
    if (group) group.push(place)
    else groups.set(key, [place])
  }
  return [...groups.values()]
}

const peopleOf = (members: Place[]) => members.reduce((sum, { people }) => sum + people, 0)

const toArea = (type: Area['type'], members: Place[], id: number, name: string): Area => ({
  id,
  type,
  name,
  slug: slugOf(name),
  state: members[0]?.state ?? '',
  places: members,
  people: peopleOf(members),
})

const byName = (a: Place[], b: Place[], nameOf: (place: Place) => string) => {
  const [first, second] = [a[0], b[0]]
  return first && second
    ? nameOf(first) + first.state < nameOf(second) + second.state
      ? -1
      : 1
    : 0
}

const councils = grouped(({ council }) => council)
  .sort((a, b) => byName(a, b, ({ council }) => council))
  .map((members, index) => toArea('lga', members, FIRST_ID.lga + index, members[0]?.council ?? ''))

const isCapital = (members: Place[]) => members[0]?.city === capitals[members[0]?.state ?? '']?.city

const cities = grouped(({ city }) => city)
  .sort((a, b) => byName(a, b, ({ city }) => city))
  .flatMap((members, index) => {
    const [first] = members
    if (!first) return []
    if (isCapital(members)) {
      return [toArea('city', members, CITY_IDS.indexOf(first.state) + 1, first.city)]
    }
    return members.length < FEWEST_IN_REGION
      ? []
      : [toArea('region', members, FIRST_ID.region + index, first.city)]
  })

const states = grouped(({ state }) => state).map((members) => {
  const state = members[0]?.state ?? ''
  const id = FIRST_ID.state + CITY_IDS.indexOf(state) + 1
  return toArea('state', members, id, STATE_NAMES[state] ?? state)
})

export const areas: Area[] = [...states, ...cities, ...councils]

export const boxOfPlace = (place: Place): Box => boxAround(place, Math.max(0.6, reachOf(place)))

export function boxOfPlaces(members: Place[]): Box {
  const box = { north: -90, south: 90, west: 180, east: -180 }
  for (const { lat, lon } of members) {
    box.north = Math.max(box.north, lat)
    box.south = Math.min(box.south, lat)
    box.west = Math.min(box.west, lon)
    box.east = Math.max(box.east, lon)
  }
  return box
}
