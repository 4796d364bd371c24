/*
 * Turns a listing search into its URL and back again. For writing, a record's `listMode` picks one
 * of three functions; each wraps the record in `ListingSrUrlFromData`, asks whether that kind of
 * page allows the search, and builds path and query, or gives undefined. The check has to come
 * first, since the building methods do not repeat it. For reading, the link goes through
 * `pathOnSite`, is tested by `UrlType` and is then handed to `ListingSrDataFromUrl`. On the plain
 * list page, matching conditions keep a price limit or property type that is in the path out of
 * the query.
 */
import { EListModeForListingSr, ESaleMethod, ESaleMethodSlug } from './enums'
import {
  cleanSaleMethodsArray,
  isLocationValid,
  type ListingSrData,
  type SearchLocation,
} from './listing-search-data'
import { ListingSrDataFromUrl } from './listing-search-url-reading'
import { pathOnSite } from './own-site'
import { getLocationSlugFromMultipleLocation } from './search-places'
import {
  flag,
  getPropertyTypeQuerySlugs,
  mapBoxCorners,
  pageNumber,
  surroundingFlag,
  uniqueTexts,
} from './search-query-values'
import { slugify } from './slugs'
import { CommonHelpers } from './url-helpers'
import { UrlServiceHelper } from './url-service-helper'
import { UrlType } from './url-type'

/**
 * Empty segments fall out before joining, so a search without a place gives `/for-sale/houses/`,
 * with no double slash.
 */
const path = (...segments: (string | undefined)[]) => `/${segments.filter(Boolean).join('/')}/`

/**
 * Writes the URL of one search. The text is the identity of the search (recent searches and the
 * save-search reminder are keyed by it), so its order never follows the order of the record.
 */
export class ListingSrUrlFromData {
  private readonly data: ListingSrData
  /**
   * Decisions rest on this cleaned list, not on `data.saleMethod`, which on a frozen record may
   * still hold auctions.
   */
  private readonly saleMethods: string[]

  /**
   * Building a writer changes the caller's record, even if the search then proves invalid.
   * `Reflect.set` returns false on a frozen object, where a plain assignment would throw in a
   * module.
   */
  constructor(data: ListingSrData) {
    this.data = data
    this.saleMethods = cleanSaleMethodsArray(data.saleMethod ?? [])
    // The same record goes on to become the search request, which knows no auctions either. A
    // frozen one keeps what it has.
    if (data.saleMethod) Reflect.set(data, 'saleMethod', [...this.saleMethods])
  }

  /**
   * With an empty list `getSaleMethodSlug` would fall through to the sale slug, so this check must
   * refuse it before a URL is built.
   */
  isListingSrDataValid() {
    return this.saleMethods.length > 0 && isLocationValid(this.data)
  }

  /**
   * A mix such as Sale and Sold is refused as well, not just Sold alone.
   */
  isInspectionSrDataValid() {
    return this.isListingSrDataValid() && !this.saleMethods.includes(ESaleMethod.sold)
  }

  /**
   * A search for 'Auction' passes, since cleaning has turned it into 'Sale'; Sale together with
   * Lease does not.
   */
  isAuctionSrDataValid() {
    return this.isListingSrDataValid() && this.isOnly(ESaleMethod.sale)
  }

  getListingSrUrl() {
    const segments = [this.getSaleMethodSlug(), this.getLocationSlug(), ...this.getFilterSlugs()]
    return path(...segments) + this.getQueryParamSlug()
  }

  getInspectionListingSrUrl() {
    return this.getDatedUrl(this.getSaleMethodSlug(), 'open-for-inspection')
  }

  getAuctionListingSrUrl() {
    return this.getDatedUrl(ESaleMethodSlug.sale, 'upcoming-auctions')
  }

  /**
   * The page's marker comes before the place here, and filters get no path segments; they go to
   * the query instead.
   */
  private getDatedUrl(saleMethodSlug: string, page: string) {
    const segments = [saleMethodSlug, page, this.getLocationSlug()]
    return path(...segments) + this.getQueryParamSlugForInspectionSrOrAuctionSr()
  }

  private isOnly(saleMethod: string) {
    return this.saleMethods.length === 1 && this.saleMethods[0] === saleMethod
  }

  /**
   * Two or more methods share the slug for all, and the query tells which two: ['Lease', 'Sold']
   * gives `/all/` with `saleMethod=Lease,Sold`.
   */
  private getSaleMethodSlug() {
    if (this.saleMethods.length > 1) return ESaleMethodSlug.all
    if (this.isOnly(ESaleMethod.lease)) return ESaleMethodSlug.rent
    return this.isOnly(ESaleMethod.sold) ? ESaleMethodSlug.sold : ESaleMethodSlug.sale
  }

  /**
   * The path has room for a single place. With several this gives undefined, and `loc` in the
   * query lists them.
   */
  private getLocationSlug() {
    const [location, ...others] = this.data.locations ?? []
    return location && others.length === 0 ? getLocationSlug(location) : undefined
  }

  private getFilterSlugs() {
    return [this.getPropertyTypesSlug(), this.getPriceFilterSlug(), this.getBedroomSlug()]
  }

  private getPropertyTypesSlug() {
    const [propertyType, ...others] = this.data.propertyTypes ?? []
    return propertyType && others.length === 0
      ? CommonHelpers.getPropertyTypeSlugByDisplayName(propertyType)
      : undefined
  }

  /**
   * A lower price moves the upper one into the query, but 0 counts as no lower price: `priceFrom`
   * 0 and `priceTo` 650 give a lease `under-650-a-week`.
   */
  private getPriceFilterSlug() {
    const { priceFrom, priceTo } = this.data
    if (!priceTo || priceFrom) return undefined
    return `under-${priceTo}${this.isOnly(ESaleMethod.lease) ? '-a-week' : ''}`
  }

  private getBedroomSlug() {
    const { bedrooms } = this.data
    if (!bedrooms || bedrooms < 0) return undefined
    return `${bedrooms}-${bedrooms === 1 ? 'bedroom' : 'bedrooms'}`
  }

  /**
   * The mirror of the path filters: `priceTo` is written here just when a lower price kept it out
   * of the path, and types just when there are several, so neither appears twice.
   */
  private getQueryParamSlug() {
    const { soldWithin, priceFrom, priceTo, propertyTypes } = this.data
    return UrlServiceHelper.encodeQueryParamsForListing({
      soldWithin,
      ...this.getSharedQueryParams({
        priceTo: priceFrom ? priceTo : undefined,
        propertyTypes: propertyTypes && propertyTypes.length > 1 ? propertyTypes : undefined,
      }),
    })
  }

  /**
   * The path of a dated page has no filter segments, so price, types and bedrooms are passed on
   * even when a list page would put them in its path.
   */
  private getQueryParamSlugForInspectionSrOrAuctionSr() {
    const { priceTo, propertyTypes, bedrooms, auctionDate, inspectionDate } = this.data
    return UrlServiceHelper.encodeQueryParamsForListing({
      ...this.getSharedQueryParams({ priceTo, propertyTypes }),
      bedrooms,
      auctionDate,
      inspectionDate,
    })
  }

  /** The order of these keys is the order in the URL. */
  private getSharedQueryParams(inQuery: Pick<ListingSrData, 'priceTo' | 'propertyTypes'>) {
    const { data, saleMethods } = this
    const corners = mapBoxCorners(data)
    // A value of undefined leaves its key out of the URL, while 0 is written, as in `cars=0`; an
    // upper price of 0 is the exception. `saleMethod` is given for exactly two methods: one is
    // told by the path, and three are what `/all/` means on its own. The street comes from the
    // first place.
    return {
      keywords: uniqueTexts(data.features),
      bathrooms: data.bathrooms,
      cars: data.carparks,
      size: data.size,
      sort: data.sort,
      loc: getLocationSlugFromMultipleLocation(data.locations),
      street: slugify(data.locations?.[0]?.streetName),
      page: pageNumber(data.page),
      includeSurrounding: surroundingFlag(data.includeSurrounding),
      excludeUnderContract: flag(data.excludeUnderContract),
      listView: flag(data.listView),
      exactBaths: flag(data.exactBaths),
      exactBeds: flag(data.exactBeds),
      exactCars: flag(data.exactCars),
      includeOrbelProperties: flag(data.includeOrbelProperties),
      priceFrom: data.priceFrom,
      priceTo: inQuery.priceTo || undefined,
      landSizeFrom: data.landSizeFrom,
      landSizeTo: data.landSizeTo,
      buildStatus: uniqueTexts(data.buildStatus),
      saleMethod: saleMethods.length === 2 ? saleMethods : undefined,
      propertyTypes: getPropertyTypeQuerySlugs(inQuery.propertyTypes),
      zoom: data.zoom,
      topLeft: corners?.topLeft,
      bottomRight: corners?.bottomRight,
    }
  }
}

function getLocationSlug(location: SearchLocation) {
  const { state, suburbName, postcode, region, city, lgaName } = location
  // A suburb needs its postcode to count; without it the next name that exists is used, else the
  // state alone. Richmond with 3121 in vic gives `vic/in-richmond-3121`.
  const name = suburbName && postcode ? `${suburbName}-${postcode}` : region || city || lgaName
  return name ? `${slugify(state)}/in-${slugify(name)}` : slugify(state)
}

function getUrlFromListingSrData(data: ListingSrData) {
  const url = new ListingSrUrlFromData(data)
  return url.isListingSrDataValid() ? url.getListingSrUrl() : undefined
}

function getUrlFromInspectionSrData(data: ListingSrData) {
  const url = new ListingSrUrlFromData(data)
  return url.isInspectionSrDataValid() ? url.getInspectionListingSrUrl() : undefined
}

function getUrlFromAuctionSrData(data: ListingSrData) {
  const url = new ListingSrUrlFromData(data)
  return url.isAuctionSrDataValid() ? url.getAuctionListingSrUrl() : undefined
}

/**
 * An unknown or absent mode matches no case and gives undefined.
 */
function getUrlFromAnyListingSrData(data: ListingSrData) {
  switch (data.listMode) {
    case EListModeForListingSr.list:
      return getUrlFromListingSrData(data)
    case EListModeForListingSr.auction:
      return getUrlFromAuctionSrData(data)
    case EListModeForListingSr.inspection:
      return getUrlFromInspectionSrData(data)
  }
}

function getDataFromListingSrUrl(link: string) {
  const url = pathOnSite(link)
  return UrlType.isListingSrUrl(url) ? new ListingSrDataFromUrl(url).getListingSrData() : undefined
}

function getDataFromInspectionUrl(link: string) {
  const url = pathOnSite(link)
  return UrlType.isInspectionListingSrUrl(url)
    ? new ListingSrDataFromUrl(url).getInspectionListingSrData()
    : undefined
}

function getDataFromAuctionSrUrl(link: string) {
  const url = pathOnSite(link)
  return UrlType.isAuctionListingSrUrl(url)
    ? new ListingSrDataFromUrl(url).getAuctionListingSrData()
    : undefined
}

function getDataFromAnyListingSrUrl(url: string): ListingSrData | undefined {
  const readers = {
    [EListModeForListingSr.list]: getDataFromListingSrUrl,
    [EListModeForListingSr.inspection]: getDataFromInspectionUrl,
    [EListModeForListingSr.auction]: getDataFromAuctionSrUrl,
  }
  // The first reader that accepts the link decides the mode, tried in the order written above; a
  // link that none accepts ends in undefined.
  for (const [listMode, read] of Object.entries(readers)) {
    const data = read(url)
    if (data) return { ...data, listMode }
  }
}

export const ListingSr = {
  baseUrl: '/',
  getUrlFromListingSrData,
  getUrlFromInspectionSrData,
  getUrlFromAuctionSrData,
  getUrlFromAnyListingSrData,
  getDataFromListingSrUrl,
  getDataFromInspectionUrl,
  getDataFromAuctionSrUrl,
  getDataFromAnyListingSrUrl,
}
