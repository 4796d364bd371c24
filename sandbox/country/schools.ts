import { kept } from './kept'
import type { Point } from './nearby'
import { kilometresBetween, type Place, slugOf } from './places'
import { type Random, randomFrom, shuffled } from './random'
import { spotOnStreet, streetNamesOf } from './streets'

export type School = {
  id: number
  place: Place
  name: string
  slug: string
  level: 'Primary' | 'Secondary' | 'TAFE' | 'University'
  religion: string
  gender: 'Coeducational' | 'Girls' | 'Boys'
  readonly position: Point
  /** Kilometres from the school to the edge of its zone, around the compass from the east; none for
   * schools that take children from anywhere. */
  zone?: number[]
}

/** Where a school has no zone, homes this near count as close to it. */
export const WITHOUT_ZONE_KM = 5

const IDS_OF_PLACE = 100
const ZONE_CORNERS = 12

const PRIMARY: Record<string, string> = { NSW: 'Public School', QLD: 'State School' }
const SECONDARY: Record<string, string> = {
  VIC: 'Secondary College',
  QLD: 'State High School',
  WA: 'Senior High School',
}
const SAINTS = ['Aidan', 'Bede', 'Brigid', 'Columba', 'Fiacre', 'Gertrude', 'Hilda', 'Ita', 'Kevin']

const ZONE_KM = { 'inner city': 1.1, suburb: 1.5, town: 3, country: 9 }

function zoneAround(place: Place, level: School['level'], random: Random) {
  const usual = ZONE_KM[place.setting] * (level === 'Secondary' ? 1.8 : 1)
  return Array.from({ length: ZONE_CORNERS }, () =>
    Number((usual * (0.75 + random.next() * 0.5)).toFixed(3)),
  )
}

function schoolAt(place: Place, index: number, name: string, facts: SchoolKind): School {
  const random = randomFrom(`school ${place.id} ${index}`)
  const street = random.next()
  const along = 0.2 + random.next() * 0.6
  return {
    id: place.id * IDS_OF_PLACE + index + 1,
    place,
    name,
    slug: slugOf(name),
    ...facts,
    // Worked out when asked for: most schools are only looked up by name.
    get position() {
      return spotOnStreet(place, street, along)
    },
    ...(facts.religion === 'Government' ? { zone: zoneAround(place, facts.level, random) } : {}),
  }
}

type SchoolKind = Pick<School, 'level' | 'religion' | 'gender'>

const ANY_ADULT = { religion: 'Secular', gender: 'Coeducational' } as const

const INSTITUTES = ['Ashgrave', 'Birchmore', 'Dunmorrow', 'Kirrawell', 'Oakhurst', 'Wexcombe']
const UNIVERSITIES = ['Ravensby', 'Penhallow', 'Lindmarsh', 'Thistlewood', 'Norrington']

/** School numbers of a place from here on are those of its campuses. */
const FIRST_CAMPUS = 80

/** Where adults study; larger places may have a campus of either kind. */
export const campusesOf = kept(3000, (place: Place): School[] => {
  const random = randomFrom(`campuses ${place.id}`)
  const isLarge = place.people > (place.setting === 'town' ? 3500 : 8000)
  const named = (name: string) => `${name}, ${place.name} Campus`
  const kinds: [string, School['level'], number][] = [
    [named(`${random.pick(INSTITUTES)} Institute of TAFE`), 'TAFE', 0.45],
    [named(`${random.pick(UNIVERSITIES)} University`), 'University', 0.3],
  ]
  return kinds
    .filter(([, , chance]) => random.chance(chance) && isLarge)
    .map(([name, level], index) =>
      schoolAt(place, FIRST_CAMPUS + index, name, { level, ...ANY_ADULT }),
    )
})

const PUBLIC_PRIMARY: SchoolKind = {
  level: 'Primary',
  religion: 'Government',
  gender: 'Coeducational',
}

export const schoolsOf = kept(3000, (place: Place): School[] => {
  const random = randomFrom(`schools ${place.id}`)
  const primary = PRIMARY[place.state] ?? 'Primary School'
  const secondary = SECONDARY[place.state] ?? 'High School'
  const some = (people: number) => Math.floor(place.people / people + random.next() * 0.8)
  const saints = shuffled(SAINTS, random)
  const named = shuffled(streetNamesOf(place), random)

  const kinds: [string, SchoolKind][] = []
  const primaries = place.people > 500 ? Math.max(1, some(7000)) : 0
  for (let index = 0; index < primaries; index++) {
    const prefix = index === 0 ? place.name : (named[index] ?? place.name)
    kinds.push([`${prefix} ${primary}`, PUBLIC_PRIMARY])
  }
  if (some(13_000) > 0) {
    kinds.push([`${place.name} ${secondary}`, { ...PUBLIC_PRIMARY, level: 'Secondary' }])
  }
  const catholicPrimaries = Math.min(SAINTS.length - 1, some(15_000))
  for (let index = 0; index < catholicPrimaries; index++) {
    kinds.push([
      `St ${saints[index]}'s Primary School`,
      { level: 'Primary', religion: 'Catholic', gender: 'Coeducational' },
    ])
  }
  if (some(20_000) > 0) {
    const gender = random.pick(['Girls', 'Boys', 'Coeducational'] as const)
    const religion = random.pick(['Catholic', 'Anglican', 'Independent'])
    kinds.push([`${saints.at(-1)} Hall College`, { level: 'Secondary', religion, gender }])
  }
  return kinds.map(([name, kind], index) => schoolAt(place, index, name, kind))
})

/** The way to the edge of a zone in one direction, straight between its corners. */
function edgeAt(zone: number[], angle: number) {
  const step = (2 * Math.PI) / zone.length
  const turned = (angle + 2 * Math.PI) % (2 * Math.PI)
  const corner = Math.floor(turned / step) % zone.length
  const a = zone[corner] ?? 0
  const b = zone[(corner + 1) % zone.length] ?? 0
  const past = turned - corner * step
  return (a * b * Math.sin(step)) / (a * Math.sin(past) + b * Math.sin(step - past))
}

export function isNearSchool({ position, zone }: School, point: Point) {
  const away = kilometresBetween(position, point)
  if (!zone) return away <= WITHOUT_ZONE_KM
  const east = (point.lon - position.lon) * Math.cos((position.lat * Math.PI) / 180)
  return away <= edgeAt(zone, Math.atan2(point.lat - position.lat, east))
}

/** The corners of a school's zone, for drawing it. */
export function zoneOf({ position, zone = [] }: School): Point[] {
  const shortening = Math.cos((position.lat * Math.PI) / 180)
  return zone.map((kilometres, corner) => {
    const angle = (corner * 2 * Math.PI) / zone.length
    return {
      lat: position.lat + (Math.sin(angle) * kilometres) / 111.2,
      lon: position.lon + (Math.cos(angle) * kilometres) / (111.2 * shortening),
    }
  })
}

/** How far from a school the homes near it can be. */
export const farthestOf = ({ zone }: School) => (zone ? Math.max(...zone) : WITHOUT_ZONE_KM)
