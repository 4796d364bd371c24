/*
 * Turns listing search data into the parts of a search address: words for the path and a query
 * string. The filter helpers give an empty string for a filter that is not set, and joinSlugs
 * drops those, so the parts join without stray dashes. The sale method helpers give undefined
 * instead.
 */
import { ESaleMethod, ESaleMethodSlug } from '../enums'
import {
  flag,
  mapBoxCorners,
  pageNumber,
  surroundingFlag,
  uniqueTexts,
} from '../search-query-values'
import { slugify } from '../slugs'
import { CommonHelpers } from '../url-helpers'
import { UrlServiceHelper } from '../url-service-helper'
import type { PreListingSrData } from './pre-listing-search-data'

/**
 * An auction gets the slug of a sale, so the slug alone does not tell the two apart. A missing or
 * unlisted sale method gives undefined.
 */
const saleMethodSlugs = new Map<string | undefined, string>([
  [ESaleMethod.sale, ESaleMethodSlug.sale],
  [ESaleMethod.auction, ESaleMethodSlug.sale],
  [ESaleMethod.lease, ESaleMethodSlug.rent],
  [ESaleMethod.sold, ESaleMethodSlug.sold],
])

export const getSaleMethodSlug = (data: PreListingSrData) => saleMethodSlugs.get(data.saleMethod)

/** Sold homes are not open for inspection. */
export const getInspectionSaleMethodSlug = (data: PreListingSrData) =>
  data.saleMethod === ESaleMethod.sold ? undefined : getSaleMethodSlug(data)

/**
 * A price of 0 counts as not set: from 0 to 500 gives up-to-500. A lease from 300 to 500 gives
 * between-300-and-500-per-week.
 */
export function getPriceFilterSlug({ priceFrom, priceTo, saleMethod }: PreListingSrData): string {
  const unit = saleMethod === ESaleMethod.lease ? '-per-week' : ''
  if (priceFrom && priceTo) return `between-${priceFrom}-and-${priceTo}${unit}`
  if (priceFrom) return `from-${priceFrom}${unit}`
  return priceTo ? `up-to-${priceTo}${unit}` : ''
}

export function getBedroomSlug({ bedrooms }: PreListingSrData): string {
  if (!bedrooms || bedrooms < 0) return ''
  return `with-${bedrooms}-${bedrooms === 1 ? 'bedroom' : 'bedrooms'}`
}

/**
 * Names that yield no slug are dropped before the join, or they would leave a stray -and- behind.
 */
export const getPropertyTypesSlug = ({ propertyTypes = [] }: PreListingSrData): string =>
  slugify(
    propertyTypes
      .map(CommonHelpers.getPreviousPropertyTypeSlugByDisplayName)
      .filter(Boolean)
      .join('-and-'),
  )

export const joinSlugs = (...slugs: string[]) => slugs.filter(Boolean).join('-')

export function getPrimaryFilterSlugWithoutLocation(data: PreListingSrData): string {
  const filters = joinSlugs(
    getPropertyTypesSlug(data),
    getBedroomSlug(data),
    getPriceFilterSlug(data),
  )
  // The slash follows a filter only. With no filter the result stays empty and adds no empty
  // segment to the path.
  return filters && `${filters}/`
}

export const getDaySlug = (day: string | undefined) => (day ? `${day}/` : '')

/** The order of these keys is the order in the URL. */
export const getQueryParamsSlug = (data: PreListingSrData) =>
  UrlServiceHelper.encodeQueryParamsForListing({
    keywords: uniqueTexts(data.features),
    bathrooms: data.bathrooms,
    cars: data.carparks,
    size: data.size,
    sort: data.sort,
    page: pageNumber(data.page),
    includeSurrounding: surroundingFlag(data.includeSurrounding),
    excludeUnderContract: flag(data.excludeUnderContract),
  })

/** Where the query also names the area: a map box or, on pages of several places, these. */
export function getQueryParamsSlugWithGeoCoOrdinates(data: PreListingSrData, loc?: string[]) {
  const corners = mapBoxCorners(data)
  // The keys stand in another order than in getQueryParamsSlug, so the same filters come out in a
  // different sequence.
  return UrlServiceHelper.encodeQueryParamsForListing({
    includeSurrounding: surroundingFlag(data.includeSurrounding),
    excludeUnderContract: flag(data.excludeUnderContract),
    topLeftValue: corners?.topLeft,
    bottomRightValue: corners?.bottomRight,
    loc,
    bathrooms: data.bathrooms,
    cars: data.carparks,
    keywords: uniqueTexts(data.features),
    sort: data.sort,
    page: pageNumber(data.page),
    size: data.size,
  })
}
