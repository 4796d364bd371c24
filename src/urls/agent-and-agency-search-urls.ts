/*
 * Converts between search data and the URLs of the agency and agent search pages, which differ
 * only in their base. The location stands in the path as suburb, state and postcode, while
 * filters, order and page stand in the query. Reading needs a valid location slug and gives
 * undefined without one. The exported objects check the kind of URL before they hand it to the
 * shared reader.
 */
import { removeEmptyValues, splitUrl, withoutEmptyEntries } from './query-params'
import { slugify, slugToName } from './slugs'
import { CommonHelpers } from './url-helpers'
import { type SearchQueryValue, UrlServiceHelper } from './url-service-helper'
import { UrlType } from './url-type'

/** Written are the suburb, the property types, the order and the page; a link can say more. */
export type AgentOrAgencySrData = {
  /**
   * The writer builds the path from this name, so a changed suburbNameSlug alone doesn't alter the
   * URL.
   */
  suburbName: string
  suburbNameSlug?: string
  state: string
  postcode: string
  propertyTypes?: string[]
  sort?: string
  page?: number
  searchKeyword?: string
  lgaName?: string
  /**
   * The reader copies query keys it doesn't know, so they need a place in the type; the writer
   * passes none of them on.
   */
  [queryKey: string]: unknown
}

const agencyBaseUrl = '/real-estate-agencies/'
const agentBaseUrl = '/real-estate-agents/'

const textKeys = [
  'suburbName',
  'suburbNameSlug',
  'state',
  'postcode',
  'sort',
  'searchKeyword',
  'lgaName',
]

/** The decoder takes "42" for a number and "Smith, Jones" for a list; a name is a text. */
function readField(key: string, value: SearchQueryValue | undefined) {
  if (textKeys.includes(key)) return String(value)
  // A page that was not decoded as a number is dropped instead of being passed on as text.
  if (key === 'page') return typeof value === 'number' ? value : undefined
  return Array.isArray(value) ? withoutEmptyEntries(value) : value
}

function readLocationSlug(slug: string | undefined) {
  // Read from the end, since a suburb may hold hyphens itself: "st-kilda-east-vic-3183" gives
  // "st-kilda-east", "vic" and "3183". The postcode stays text, which keeps a leading zero.
  const match = /^(.+)-([^-]+)-(\d+)$/.exec(slug ?? '')
  if (!match) return undefined
  const [, suburbNameSlug = '', state = '', postcode = ''] = match
  return { suburbNameSlug, suburbName: slugToName(suburbNameSlug), state, postcode }
}

function readSearchUrl(url: string): AgentOrAgencySrData | undefined {
  const { path, query } = splitUrl(url)
  // Index 2 is the segment after the base, because the leading slash makes an empty first piece.
  const location = readLocationSlug(path.split('/')[2])
  if (!location) return undefined
  const params = Object.entries(UrlServiceHelper.decodeQueryParamsForListing(query) ?? {})
  // The query is spread last, so a key such as "state" there wins over the same key from the path.
  return removeEmptyValues({
    ...location,
    ...Object.fromEntries(params.map(([key, value]) => [key, readField(key, value)])),
  })
}

function writeSearchUrl(baseUrl: string, data: AgentOrAgencySrData): string {
  // The first page is the default and gets no key, so page 1 and no page give the same URL.
  const query = UrlServiceHelper.encodeQueryParamsForListing({
    propertyTypes: data.propertyTypes?.map(CommonHelpers.getUpdatedPropertyTypeSlugByDisplayName),
    sort: data.sort,
    page: data.page === 1 ? undefined : data.page,
  })
  return `${baseUrl}${getLocationSlugFromData(data)}/${query}`
}

/**
 * The order must stay suburb, state, postcode, as readLocationSlug takes the slug apart from its
 * end.
 */
const getLocationSlugFromData = (data: AgentOrAgencySrData) =>
  slugify(`${data.suburbName}-${data.state}-${data.postcode}`)

export const AgencySr = {
  baseUrl: agencyBaseUrl,
  getLocationSlugFromData,
  extractLocationDataFromQuerySlug: readLocationSlug,
  getUrlFromAgencySrData: (data: AgentOrAgencySrData) => writeSearchUrl(agencyBaseUrl, data),
  getDataFromAgencySrUrl: (url: string) =>
    UrlType.isAgenciesSearchResultUrl(url) ? readSearchUrl(url) : undefined,
}

export const AgentSr = {
  baseUrl: agentBaseUrl,
  getLocationSlugFromData,
  getLocationDetailsFromLocationSlug: readLocationSlug,
  getUrlFromAgentSrData: (data: AgentOrAgencySrData) => writeSearchUrl(agentBaseUrl, data),
  getDataFromAgentSrUrl: (url: string) =>
    UrlType.isAgentsSearchResultUrl(url) ? readSearchUrl(url) : undefined,
}
