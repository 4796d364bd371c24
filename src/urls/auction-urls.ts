/*
 * Reads and writes the URLs of auction results. One suburb gets a path of its own, while several
 * share a page and are listed in the query key "loc". Both kinds are read into the same list of
 * locations, so callers needn't know which one it was.
 */
import { encodeUrl } from './percent-encoding'
import { splitUrl } from './query-params'
import { slugify } from './slugs'
import { CommonHelpers } from './url-helpers'
import { type AuctionLocation, UrlServiceHelper } from './url-service-helper'
import { UrlType } from './url-type'

export type AuctionSearchData = { locations: AuctionLocation[] }

type WrittenLocation = Pick<AuctionLocation, 'state' | 'suburbName' | 'postcode'>

const baseUrl = '/sales-and-auction-results/'

function getAuctionDataFromUrl(url: string): AuctionSearchData | undefined {
  if (UrlType.isAuctionSearchResultUrl(url)) {
    const location = UrlServiceHelper.getLocationWithInStateSuburbPostCodeFormateUrl(url)
    return location && { locations: [location] }
  }
  if (!UrlType.isAuctionMultipleSearchResultUrl(url)) return undefined
  // Commas part the places and pipes part the fields of each. Without "loc" the result is
  // undefined.
  const slugs = CommonHelpers.decodeQueryParams(splitUrl(url).query)?.loc?.split(',')
  return slugs && { locations: extractLocationDataFromPipeSeparatedLocationSlugs(slugs) }
}

function extractLocationDataFromPipeSeparatedLocationSlugs(
  slugs: readonly string[],
): AuctionLocation[] {
  return slugs.flatMap((slug) => {
    const parts = slug.split('|')
    const [suburbName = '', state = '', postcode = ''] = parts
    // A piece without exactly three fields is skipped and the others are kept, so the list may end
    // up empty. "ST KILDA|VIC|3182" gives the name "ST KILDA", the state "vic" and the postcode
    // "3182".
    if (parts.length !== 3) return []
    return { suburbName, suburbNameSlug: slugify(suburbName), state: state.toLowerCase(), postcode }
  })
}

function getAuctionUrlFromData(data: {
  locations?: readonly WrittenLocation[]
}): string | undefined {
  const [first, ...others] = data.locations ?? []
  // Without a location there is no page to link to.
  if (!first) return undefined
  if (others.length === 0) {
    // The path has the state before the suburb, unlike the "loc" entries, which begin with the
    // suburb.
    return `${baseUrl}${slugify(`in-${first.state}-${first.suburbName}-${first.postcode}`)}/`
  }
  // The site writes "victoria" here whatever the states of the suburbs are.
  return encodeUrl(
    `${baseUrl}victoria/suburbs/?loc=${getPipeSeparatedLocationSlug([first, ...others])}`,
  )
}

const getPipeSeparatedLocationSlug = (locations: readonly WrittenLocation[]) =>
  locations
    .map(({ suburbName, state, postcode }) => `${suburbName}|${state}|${postcode}`.toUpperCase())
    .join(',')

export const Auction = {
  baseUrl,
  getAuctionDataFromUrl,
  getAuctionUrlFromData,
  getPipeSeparatedLocationSlug,
  extractLocationDataFromPipeSeparatedLocationSlugs,
}
