import { ESaleMethod } from './enums'
import { decodeUrlText, encodeUrlComponent } from './percent-encoding'
import { isSafeKey, removeEmptyValues } from './query-params'
import { slugToName } from './slugs'
import { CommonHelpers } from './url-helpers'

export type SearchQueryValue = string | number | string[]
export type SearchQueryParams = Record<string, SearchQueryValue | undefined>

export type AuctionLocation = {
  suburbName: string
  suburbNameSlug: string
  state: string
  postcode: string
}

const decimalNumber = /^[+-]?(?:\d+(?:\.\d*)?|\.\d+)(?:e[+-]?\d+)?$/i

function readValue(value: string): SearchQueryValue {
  if (value.includes(',')) return value.split(',')
  const number = Number(value)
  return decimalNumber.test(value) && Number.isFinite(number) ? number : value
}

/** Unlike `decodeQueryParams` this knows numbers and lists, and decodes after splitting. */
function decodeSearchQuery(
  query: string | null | undefined,
  listKeys: readonly string[],
): SearchQueryParams | undefined {
  const params: SearchQueryParams = {}
  for (const piece of query?.replace(/^\?/, '').split('&') ?? []) {
    const [key = '', value] = decodeUrlText(piece)?.split('=') ?? []
    if (value === undefined || !isSafeKey(key)) continue
    if (listKeys.includes(key)) params[key] = value.split(',')
    else if (value) params[key] = readValue(value)
  }
  return Object.keys(params).length > 0 ? params : undefined
}

function decodeQueryParamsForListing(query: string | null | undefined) {
  const params = decodeSearchQuery(query, ['keywords', 'propertyTypes', 'loc', 'buildStatus'])
  if (Array.isArray(params?.propertyTypes)) {
    params.propertyTypes = params.propertyTypes.map(
      CommonHelpers.getUpdatedPropertyTypeDisplayNameBySlug,
    )
  }
  return params
}

const decodeQueryParamsForNewDevelopment = (query: string | null | undefined) =>
  decodeSearchQuery(query, ['keywords', 'propertyTypes', 'loc'])

/** Cleans the given record itself: hand it a fresh one. */
function encodeQueryParamsForListing(record: Record<string, unknown>): string {
  const pieces = Object.entries(removeEmptyValues(record)).flatMap(([key, value]) => {
    // The clean-up leaves holes in lists, which a filter drops.
    const entries = Array.isArray(value) ? value.filter(() => true) : [value]
    if (entries.length === 0) return []
    return `${key}=${entries.map((entry) => encodeUrlComponent(String(entry))).join(',')}`
  })
  return pieces.length > 0 ? `?${pieces.join('&')}` : ''
}

function getLocationWithInStateSuburbPostCodeFormateUrl(url: string): AuctionLocation | undefined {
  const match = /\/in-(\w+)-(.*)-(\d+)/s.exec(url)
  if (!match) return undefined
  const [, state = '', suburbNameSlug = '', postcode = ''] = match
  return { state, suburbName: slugToName(suburbNameSlug), suburbNameSlug, postcode }
}

function getSaleMethodSlugForAgencyOrAgentProfilePage(saleMethod: string | null | undefined) {
  if (saleMethod === ESaleMethod.sale || saleMethod === ESaleMethod.auction) return 'sale/'
  return saleMethod === ESaleMethod.lease ? 'rent/' : ''
}

function getSaleMethodFromSlugForAgencyOrAgentProfilePage(
  slug: string | null | undefined,
): ESaleMethod {
  if (slug === 'sale') return ESaleMethod.sale
  return slug === 'rent' ? ESaleMethod.lease : ESaleMethod.sold
}

/** What the pages of searches and profiles have in common. */
export const UrlServiceHelper = {
  getLocationWithInStateSuburbPostCodeFormateUrl,
  decodeQueryParamsForListing,
  decodeQueryParamsForNewDevelopment,
  encodeQueryParamsForListing,
  getSaleMethodSlugForAgencyOrAgentProfilePage,
  getSaleMethodFromSlugForAgencyOrAgentProfilePage,
}
