import { type Place, places } from '../country/places'

/** Lower case, one blank between words, and the usual short forms written out. */
export const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/['’]/g, '')
    .replace(/[^a-z0-9/]+/g, ' ')
    .trim()
    .replace(/\bsaint\b/g, 'st')
    .replace(/\bmt\b/g, 'mount')

const STATES = /\b(vic|nsw|qld|sa|wa|tas|nt|act)$/

export type Query = { text: string; state: string; postcode: string }

/** "richmond vic 3121" names a state and a postcode beside the place. */
export function readQuery(searchText: string): Query {
  let text = plain(searchText)
  const [postcode = ''] = /\b\d{4}$/.exec(text) ?? []
  if (postcode && text !== postcode) text = text.slice(0, -4).trim()
  const [state = ''] = / /.test(text) ? (STATES.exec(text) ?? []) : []
  return {
    text: state ? text.slice(0, -state.length).trim() : text,
    state: state.toUpperCase(),
    postcode: text === postcode ? '' : postcode,
  }
}

/** How well a name answers what was typed: whole, from its start, from a later word, or not at all. */
export function fitOf(name: string, text: string) {
  if (!text) return 0
  if (name === text) return 3
  if (name.startsWith(text)) return 2
  return name.includes(` ${text}`) ? 1 : 0
}

type NamedPlace = { place: Place; name: string; weight: number }

/** The larger a place and the nearer to a capital, the likelier it is meant. */
const weightOf = ({ people, isMetropolitan }: Place) =>
  Math.log10(people + 10) / 2 + (isMetropolitan ? 0.6 : 0)

const namedPlaces: NamedPlace[] = places
  .map((place) => ({ place, name: plain(place.name), weight: weightOf(place) }))
  .sort((a, b) => b.weight - a.weight)

/** The places most people look in, for names that are not tied to one. */
export const busiestPlaces = namedPlaces.slice(0, 350).map(({ place }) => place)

export type Match<Thing> = { thing: Thing; score: number }

export function matchPlaces({ text, state, postcode }: Query): Match<Place>[] {
  const isPostcode = /^\d{3,4}$/.test(text)
  const found: Match<Place>[] = []
  for (const { place, name, weight } of namedPlaces) {
    if ((state && place.state !== state) || !place.postcode.startsWith(postcode)) continue
    const fit = isPostcode ? (place.postcode.startsWith(text) ? 2 : 0) : fitOf(name, text)
    if (fit) found.push({ thing: place, score: fit * 1.6 + weight })
  }
  return found.sort((a, b) => b.score - a.score)
}
