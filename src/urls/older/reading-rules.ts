/*
 * Turns the pieces of an older search URL into fields of a search record: the sale method slug,
 * the filter segment, the decoded query and the day. The readers of the different URL shapes
 * combine these results. Missing pieces give undefined, an empty list or an empty text instead of
 * an error.
 */
import { ESaleMethod, ESaleMethodSlug } from '../enums'
import { isSet, toNumber, toText, toTexts } from '../search-query-values'
import { CommonHelpers } from '../url-helpers'
import { type SearchQueryParams, UrlServiceHelper } from '../url-service-helper'
import type { PreListingSrData } from './pre-listing-search-data'

/**
 * Every other slug, and a missing one, counts as a sale.
 */
export function getSaleMethod(slug: string | undefined): string {
  if (slug === ESaleMethodSlug.rent) return ESaleMethod.lease
  return slug === ESaleMethodSlug.sold ? ESaleMethod.sold : ESaleMethod.sale
}

/** Reads a segment such as "houses-and-units-with-3-bedrooms-up-to-900000". */
export const getPrimaryFilters = (segment = ''): PreListingSrData => ({
  propertyTypes: getPropertyTypes(segment),
  bedrooms: getNumber(/with-(\d+)-bedroom/, segment),
  ...getPriceFilter(segment),
})

function getPropertyTypes(segment: string) {
  // Everything before the first marker is the type list: "houses-and-units-in-vic-kew-3101" leaves
  // "houses-and-units". Each marker begins with a hyphen, so a segment that starts with its place
  // needs one put in front.
  const [types = ''] = segment.split(/-with-|-from-|-up-to-|-between|-in-/)
  return types
    .split('-and-')
    .map(CommonHelpers.getPreviousPropertyTypeDisplayNameBySlug)
    .filter(Boolean)
}

function getPriceFilter(segment: string): PreListingSrData {
  const priceFrom = getNumber(/from-(\d+)/, segment)
  const priceTo = getNumber(/up-to-(\d+)/, segment)
  // A range is looked for only when neither single bound gave a number above zero.
  if (priceFrom || priceTo) return { priceFrom, priceTo }
  const between = /between-(\d+)-and-(\d+)/.exec(segment)
  return between ? { priceFrom: Number(between[1]), priceTo: Number(between[2]) } : {}
}

function getNumber(pattern: RegExp, segment: string) {
  // Keeps a missing number apart from 0; Number(undefined) would be NaN.
  const digits = pattern.exec(segment)?.[1]
  return digits === undefined ? undefined : Number(digits)
}

export const decodeQuery = (query: string | undefined): SearchQueryParams =>
  UrlServiceHelper.decodeQueryParamsForListing(query) ?? {}

export const getQueryParams = (query: SearchQueryParams): PreListingSrData => ({
  features: toTexts(query.keywords),
  carparks: toNumber(query.cars),
  bathrooms: toNumber(query.bathrooms),
  page: toNumber(query.page),
  size: toNumber(query.size),
  sort: toText(query.sort),
  includeSurrounding: query.includeSurrounding !== 0,
  excludeUnderContract: query.excludeUnderContract === 1,
})

/** The pages of a single place hide listings under contract for any value but 0. */
export const getQueryParamsOfSinglePlace = (query: SearchQueryParams): PreListingSrData => ({
  ...getQueryParams(query),
  excludeUnderContract: isSet(query.excludeUnderContract),
})

/**
 * The pattern is anchored at both ends and checks the shape of a date, not the calendar.
 */
export const isValidDateOfInspectionOrAuction = (segment: string | undefined) =>
  /^(?:today|tomorrow|this-saturday|\d{4}-\d{2}-\d{2})$/.test(segment ?? '')

/** After the page's own segment come the filters, the day, or both. */
export function getDateAndFilters(path: string, marker: string) {
  // The path must contain the marker. After "/open-for-inspection", the rest "/houses/today/"
  // gives "houses" and "today"; the empty part before the first slash is skipped.
  const [, first, second] = path.slice(path.indexOf(marker) + marker.length).split('/')
  const date = [first, first && second].find(isValidDateOfInspectionOrAuction) ?? ''
  return { date, filters: getPrimaryFilters(first) }
}
