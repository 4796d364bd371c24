import type { SearchLocation } from './listing-search-data'
import { toTexts } from './search-query-values'
import { slugify, slugToName } from './slugs'

type Place = Omit<SearchLocation, 'state'>

/** What a slug such as "yarra-council", "north-melbourne-3051" or "sydney" names. */
export function placeFromSlug(slug: string): Place {
  const parts = slug.split('-')
  const last = parts.at(-1)
  if (last === 'council') return { lgaName: slugToName(slug), lgaSlug: slug }
  if (!Number(last)) return { city: slugToName(slug), citySlug: slug }
  const suburb = parts.slice(0, -1).join('-')
  return { suburbName: slugToName(suburb), suburbNameSlug: suburb, postcode: last }
}

/** The street of a search travels in the query and belongs to a suburb. */
export function withStreet(place: Place, street: string | undefined): Place {
  return place.postcode && street
    ? { ...place, streetName: slugToName(street), streetNameSlug: slugify(street) }
    : place
}

/** Reads the "loc" list of a search over several places. */
export function getMultiLocationData(loc: unknown): SearchLocation[] {
  return toTexts(loc).flatMap((key) => {
    const [state, ...rest] = key.split('-')
    if (!state) return []
    const slug = rest.join('-')
    return [slug ? { state, ...placeFromSlug(slug) } : { state }]
  })
}

/** The "loc" list of a search; a single place stands in the path instead. */
export function getLocationSlugFromMultipleLocation(
  locations: readonly SearchLocation[] | undefined,
): string[] | undefined {
  if (!locations || locations.length < 2) return undefined
  return locations.map(({ state, suburbName, postcode, city, lgaName }) => {
    if (suburbName && postcode) return slugify(`${state}-${suburbName}-${postcode}`)
    const place = city || lgaName
    return slugify(place ? `${state}-${place}` : state)
  })
}
