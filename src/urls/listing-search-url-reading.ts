/*
 * Reads the URL of a listing search into ListingSrData. Plain, inspection and auction searches
 * share most fields, which one method collects; each public method then adds what its kind of page
 * keeps elsewhere. Sale method and location come mainly from the path, the other shared fields
 * from the query. The helpers below the class read the path piece by piece.
 */
import { CPropertyTypes, ESaleMethod, ESaleMethodSlug } from './enums'
import {
  cleanSaleMethodsArray,
  isSaleMethod,
  type ListingSrData,
  type SearchLocation,
} from './listing-search-data'
import { removeEmptyValues, splitUrl } from './query-params'
import { getMultiLocationData, placeFromSlug, withStreet } from './search-places'
import { isSet, readMapBox, toNumber, toText, toTexts, uniqueTexts } from './search-query-values'
import { CommonHelpers } from './url-helpers'
import { UrlServiceHelper } from './url-service-helper'

/**
 * The decoder may return nothing; split puts an empty object in its place, so the readers needn't
 * check.
 */
type Query = NonNullable<ReturnType<typeof UrlServiceHelper.decodeQueryParamsForListing>>

/** Reads the URL of one search. Whether it is such a URL has been asked before. */
export class ListingSrDataFromUrl {
  private readonly url: string

  constructor(url: string) {
    this.url = url
  }

  getListingSrData(): ListingSrData {
    const { url } = this
    const { path, query } = this.split(url)
    const propertyTypes = uniqueTexts(toTexts(query.propertyTypes))
    // Path values come first: "/3-bedrooms/" gives 3, and "/under-500000" beats a priceTo in the
    // query. A price of 0 counts as none. Property types go the other way, with the path asked
    // only when the query names none.
    return removeEmptyValues({
      ...this.getSharedData(url, path, query),
      soldWithin: toText(query.soldWithin),
      bedrooms: toNumber(Number(/\/(\d+)-bedrooms?\//.exec(path)?.[1])),
      priceTo: Number(/\/under-(\d+)/.exec(url)?.[1]) || toNumber(query.priceTo) || undefined,
      propertyTypes: propertyTypes.length > 0 ? propertyTypes : getPropertyTypeFromPath(path),
    })
  }

  getInspectionListingSrData(): ListingSrData {
    const data = this.getInspectionOrAuctionListingSrData('/open-for-inspection')
    // Set after the empty values have been removed, so the key is there even when the link names
    // no date.
    return { ...data, inspectionDate: data.inspectionDate ?? '' }
  }

  getAuctionListingSrData(): ListingSrData {
    const data = this.getInspectionOrAuctionListingSrData('/upcoming-auctions')
    return { ...data, auctionDate: data.auctionDate ?? '' }
  }

  private getInspectionOrAuctionListingSrData(pageSegment: string): ListingSrData {
    // With the page's own segment cut out, the state can directly follow the sale method, as the
    // pattern in getLocationFromUrl demands.
    const url = this.url.replace(pageSegment, '')
    const { path, query } = this.split(url)
    // Bedrooms, top price and property types are taken from the query alone here, not from the
    // path.
    return removeEmptyValues({
      ...this.getSharedData(url, path, query),
      bedrooms: toNumber(query.bedrooms),
      priceTo: toNumber(query.priceTo) || undefined,
      propertyTypes: uniqueTexts(toTexts(query.propertyTypes)),
      auctionDate: toText(query.auctionDate),
      inspectionDate: toText(query.inspectionDate),
    })
  }

  private split(url: string): { path: string; query: Query } {
    const { path, query } = splitUrl(url)
    return { path, query: UrlServiceHelper.decodeQueryParamsForListing(query) ?? {} }
  }

  private getSharedData(url: string, path: string, query: Query): ListingSrData {
    const location = getLocationFromUrl(url, toText(query.street))
    // A place in the path wins over the list in "loc". Surrounding suburbs are included unless the
    // query says 0, while the flags compared with 1 are off unless it says 1.
    return {
      saleMethod: getSaleMethodFromUrl(path, query),
      locations: location ? [location] : getMultiLocationData(query.loc),
      features: toTexts(query.keywords),
      carparks: toNumber(query.cars),
      bathrooms: toNumber(query.bathrooms),
      includeSurrounding: query.includeSurrounding !== 0,
      excludeUnderContract: isSet(query.excludeUnderContract),
      includeOrbelProperties: query.includeOrbelProperties === 1,
      listView: query.listView === 1,
      exactBaths: query.exactBaths === 1,
      exactBeds: query.exactBeds === 1,
      exactCars: query.exactCars === 1,
      priceFrom: toNumber(query.priceFrom),
      landSizeFrom: toNumber(query.landSizeFrom),
      landSizeTo: toNumber(query.landSizeTo),
      buildStatus: toTexts(query.buildStatus),
      ...readMapBox(query.topLeft, query.bottomRight),
      page: toNumber(query.page),
      size: toNumber(query.size),
      sort: toText(query.sort),
      zoom: toNumber(query.zoom),
    }
  }
}

function getSaleMethodFromUrl(path: string, query: Query): string[] {
  const slug = path.split('/')[1]
  // Unknown names are dropped and "Auction" becomes "Sale" before the list is used.
  const named = cleanSaleMethodsArray(toTexts(query.saleMethod).filter(isSaleMethod))
  // Only under "all" does the query count; "/for-rent/" stays a rental search whatever saleMethod
  // says.
  if (slug === ESaleMethodSlug.all && named.length > 0) return named
  if (slug === ESaleMethodSlug.rent) return [ESaleMethod.lease]
  if (slug === ESaleMethodSlug.sold) return [ESaleMethod.sold]
  if (slug === ESaleMethodSlug.sale) return [ESaleMethod.sale]
  // Reached by "all" without a usable name and by any other first segment.
  return [ESaleMethod.lease, ESaleMethod.sale, ESaleMethod.sold]
}

function getLocationFromUrl(url: string, street: string | undefined): SearchLocation | undefined {
  // Anchored at the start, so the URL must begin with its path and not with a host.
  // "/for-sale/vic/" gives "vic".
  const state = /^\/(?:for-sale|for-rent|all|sold-properties)\/(\w{2,3})\//.exec(url)?.[1]
  if (!state) return undefined
  const slug = /\/in-([^/]+)\//.exec(url)?.[1]
  // Without an "in-" segment the search covers the whole state, and a street in the query is not
  // used.
  if (!slug) return { state }
  const { city, citySlug, ...place } = placeFromSlug(slug)
  if (!city) return { state, ...withStreet(place, street) }
  // A slug read as a city may also name a region; only names that isValidCity knows remain cities.
  // The street is added only to places without a city.
  return CommonHelpers.isValidCity(city)
    ? { state, city, citySlug }
    : { state, region: city, regionSlug: citySlug }
}

function getPropertyTypeFromPath(path: string) {
  // Drops the empty piece before the first slash and whatever follows the last one, so a type
  // counts only when a slash closes it: "/for-sale/vic/houses/" finds "houses".
  const segments = path.split('/').slice(1, -1)
  // The first matching segment in path order wins, giving a list of one name, or an empty one when
  // nothing matches.
  return segments
    .flatMap((segment) => CPropertyTypes.filter(({ slug }) => slug === segment))
    .slice(0, 1)
    .map(({ displayName }) => displayName)
}
