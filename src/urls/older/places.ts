import type { SearchLocation } from '../listing-search-data'
import { slugify, slugToName } from '../slugs'
import { CommonHelpers } from '../url-helpers'

/** Regions and cities are known by their number; without it only the state can be written. */
export function getLocationSlug(location: SearchLocation): string {
  const { state, suburbName, postcode, region, city, locationId } = location
  if (suburbName && postcode) return slugify(`${state}-${suburbName}-${postcode}`)
  if (region && locationId) return slugify(`${state}-${region}-region-${locationId}`)
  if (city && locationId) return slugify(`${state}-${city}-city-${locationId}`)
  return slugify(state)
}

/**
 * Reads "vic-box-hill-3128", "vic-gippsland-region-12", "vic-melbourne-city-2" or "vic". In a path
 * filters may follow; `suburbText` is then the part before them.
 */
export function getLocationData(text: string, suburbText = text): SearchLocation | undefined {
  const state = /\w+/.exec(text)?.[0]
  if (!state) return undefined
  const place = getSuburbData(suburbText) ?? getRegionData(text) ?? getCityData(text)
  return { state, ...place }
}

function getSuburbData(text: string) {
  const parts = text.split('-').slice(1)
  const postcode = parts.pop() ?? ''
  const name = parts.join('-')
  if (!name || postcode.length !== 4 || !/^0*[1-9]/.test(postcode)) return undefined
  return { suburbName: slugToName(name), suburbNameSlug: slugify(name), postcode }
}

function getRegionData(text: string) {
  const [, name, id] = /^\W*\w+-(.+)-region-(\d+)/.exec(text) ?? []
  return name
    ? { region: slugToName(name), regionSlug: slugify(name), locationId: Number(id) }
    : undefined
}

function getCityData(text: string) {
  const [, name, id] = /^\W*\w+-(.+)-city-(\d+)/.exec(text) ?? []
  const city = slugToName(name)
  return CommonHelpers.isValidCity(city)
    ? { city, citySlug: slugify(name), locationId: Number(id) }
    : undefined
}
