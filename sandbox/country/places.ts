import { councilNameOf } from './councils'
import { type KnownSuburb, knownSuburbs } from './known-suburbs'
import { type Locality, positionOf, readLocalities } from './localities'
import { estimatePeople } from './population'

/** An Australian locality. */
export type Place = {
  id: number
  name: string
  slug: string
  state: string
  postcode: string
  /** Its own name in full ("Yarra City Council"); empty where there is no council. */
  council: string
  councilSlug: string
  /** The capital city whose suburb it is, or the region around it. */
  city: string
  citySlug: string
  isMetropolitan: boolean
  lat: number
  lon: number
  people: number
  /** How close the houses stand. */
  setting: 'inner city' | 'suburb' | 'town' | 'country'
  /** The code of the small statistical area it lies in. */
  sa1Code: string
}

type Capital = { city: string; lat: number; lon: number }

export const capitals: Record<string, Capital> = {
  VIC: { city: 'Melbourne', lat: -37.814, lon: 144.963 },
  NSW: { city: 'Sydney', lat: -33.868, lon: 151.207 },
  QLD: { city: 'Brisbane', lat: -27.469, lon: 153.025 },
  SA: { city: 'Adelaide', lat: -34.928, lon: 138.6 },
  WA: { city: 'Perth', lat: -31.953, lon: 115.857 },
  TAS: { city: 'Hobart', lat: -42.882, lon: 147.327 },
  NT: { city: 'Darwin', lat: -12.463, lon: 130.845 },
  ACT: { city: 'Canberra', lat: -35.282, lon: 149.129 },
}

export const slugOf = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')

const withCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

const titled = (text: string) =>
  text
    .toLowerCase()
    .replace(
      /(^|[\s\-(])(mc|o')?([a-z])/g,
      (_, before, start = '', letter) => before + withCapital(start) + letter.toUpperCase(),
    )

const KM_OF_DEGREE = 111.2

export function kilometresBetween(
  from: { lat: number; lon: number },
  to: { lat: number; lon: number },
) {
  const east = (to.lon - from.lon) * Math.cos((from.lat * Math.PI) / 180)
  return Math.hypot(to.lat - from.lat, east) * KM_OF_DEGREE
}

const knownKey = (postcode: string, name: string) => `${postcode} ${name}`
const known = new Map<string, KnownSuburb>(
  knownSuburbs.map((suburb) => [knownKey(suburb.postcode, suburb.name), suburb]),
)

function settingOf(
  locality: Locality,
  people: number,
  isMetropolitan: boolean,
  toCentre: number,
): Place['setting'] {
  if (people < 700) return 'country'
  if (isMetropolitan && toCentre < 7) return 'inner city'
  return isMetropolitan || locality.MMM_2019 === '1' ? 'suburb' : 'town'
}

function toPlace(source: Locality, hasCouncil: (name: string) => boolean): Place | undefined {
  const capital = capitals[source.state]
  const position = positionOf(source)
  if (!capital || !position) return undefined
  const region = source.sa4name
  const isMetropolitan = source.state === 'ACT' || region.startsWith(capital.city)
  const city = isMetropolitan ? capital.city : region
  const name = titled(source.locality)
  // A town with a council of its own name lies in it, whatever the source says.
  const ownCouncil = councilNameOf(name, source.state)
  const council =
    ownCouncil && hasCouncil(ownCouncil)
      ? ownCouncil
      : councilNameOf(source.lgaregion, source.state)
  const people = known.get(knownKey(source.postcode, name))?.people ?? estimatePeople(source)
  return {
    id: source.id,
    name,
    slug: slugOf(source.locality),
    state: source.state,
    postcode: source.postcode,
    council,
    councilSlug: slugOf(council),
    city,
    citySlug: slugOf(city),
    isMetropolitan,
    ...position,
    people,
    setting: settingOf(source, people, isMetropolitan, kilometresBetween(position, capital)),
    sa1Code: source.SA1_CODE_2021,
  }
}

function readPlaces(): Place[] {
  const localities = readLocalities()
  const councils = new Set(
    localities.map(({ lgaregion, state }) => `${state} ${councilNameOf(lgaregion, state)}`),
  )
  const found = new Map<string, Place>()
  for (const locality of localities) {
    const place = toPlace(locality, (name) => councils.has(`${locality.state} ${name}`))
    if (!place) continue
    const key = `${place.state} ${place.slug} ${place.postcode}`
    if (!found.has(key)) found.set(key, place)
  }
  return [...found.values()]
}

export const places = readPlaces()

const byId = new Map(places.map((place) => [place.id, place]))

export const placeById = (id: number) => byId.get(id)
