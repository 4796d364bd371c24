import { ESaleMethod } from './enums'
import {
  hasMapBox,
  isSaleMethod,
  type ListingSrData,
  type SearchLocation,
} from './listing-search-data'
import { ESchoolCatchmentSrPageType } from './page-types'
import { removeEmptyValues, splitUrl } from './query-params'
import {
  flag,
  getPropertyTypeQuerySlugs,
  isSet,
  mapBoxCorners,
  pageNumber,
  readMapBox,
  toNumber,
  toText,
  toTexts,
  uniqueTexts,
} from './search-query-values'
import { slugify, slugToName } from './slugs'
import { UrlServiceHelper } from './url-service-helper'
import { UrlType } from './url-type'

const baseUrl = '/school-catchment/'

function getUrlFromSchoolCatchmentSrData(data: ListingSrData): string | undefined {
  const locationSlug = getLocationSlug(data.locations?.[0])
  if (!locationSlug && !hasMapBox(data)) return undefined
  return baseUrl + locationSlug + getQueryParamSlugForUrl(data)
}

function getLocationSlug(location: SearchLocation | undefined) {
  const { schoolName, suburbName, state, postcode } = location ?? {}
  if (!schoolName || !suburbName || !state || !postcode) return ''
  const school = slugify(schoolName, { slugifyChar: '+' })
  return `${school}-${slugify(suburbName)}-${state.toLowerCase()}-${postcode}/`
}

/** The order of these keys is the order in the URL. */
function getQueryParamSlugForUrl(data: ListingSrData) {
  const saleMethod = data.saleMethod?.[0]
  const corners = mapBoxCorners(data)
  return UrlServiceHelper.encodeQueryParamsForListing({
    propertyTypes: getPropertyTypeQuerySlugs(data.propertyTypes),
    saleMethod: saleMethod === ESaleMethod.sale ? undefined : saleMethod,
    soldWithin: data.soldWithin,
    bathrooms: data.bathrooms,
    inspectionDate: data.inspectionDate,
    auctionDate: data.auctionDate,
    pageType: data.pageType === ESchoolCatchmentSrPageType.listing ? undefined : data.pageType,
    bedrooms: data.bedrooms,
    cars: data.carparks,
    exactBaths: flag(data.exactBaths),
    exactBeds: flag(data.exactBeds),
    exactCars: flag(data.exactCars),
    priceFrom: data.priceFrom,
    priceTo: data.priceTo,
    topLeft: corners?.topLeft,
    bottomRight: corners?.bottomRight,
    landSizeFrom: data.landSizeFrom,
    landSizeTo: data.landSizeTo,
    zoom: data.zoom,
    sort: data.sort,
    page: pageNumber(data.page),
    excludeUnderContract: flag(data.excludeUnderContract),
    includeOrbelProperties: flag(data.includeOrbelProperties),
    keywords: uniqueTexts(data.features),
    size: data.size,
    buildStatus: uniqueTexts(data.buildStatus),
  })
}

function getDataFromSchoolCatchmentSrUrl(url: string): ListingSrData | undefined {
  if (!UrlType.isSchoolCatchmentSr(url)) return undefined
  const { path, query: queryText } = splitUrl(url)
  const query = UrlServiceHelper.decodeQueryParamsForListing(queryText) ?? {}
  const location = getLocationFromUrl(path)
  const saleMethod = toText(query.saleMethod)
  const pageType = toText(query.pageType) ?? ESchoolCatchmentSrPageType.listing
  const data: ListingSrData = removeEmptyValues({
    locations: location && [location],
    propertyTypes: toTexts(query.propertyTypes),
    pageType,
    inspectionDate: toText(query.inspectionDate),
    auctionDate: toText(query.auctionDate),
    priceFrom: toNumber(query.priceFrom),
    priceTo: toNumber(query.priceTo),
    saleMethod: [isSaleMethod(saleMethod) ? saleMethod : ESaleMethod.sale],
    soldWithin: toText(query.soldWithin),
    bathrooms: toNumber(query.bathrooms),
    bedrooms: toNumber(query.bedrooms),
    carparks: toNumber(query.cars),
    exactBaths: isSet(query.exactBaths),
    exactBeds: isSet(query.exactBeds),
    exactCars: isSet(query.exactCars),
    excludeUnderContract: isSet(query.excludeUnderContract),
    includeOrbelProperties: isSet(query.includeOrbelProperties),
    landSizeFrom: toNumber(query.landSizeFrom),
    landSizeTo: toNumber(query.landSizeTo),
    sort: toText(query.sort),
    zoom: toNumber(query.zoom),
    page: toNumber(query.page),
    features: toTexts(query.keywords),
    size: toNumber(query.size),
    buildStatus: toTexts(query.buildStatus),
    ...readMapBox(query.topLeft, query.bottomRight),
  })
  return { ...data, ...getInspectionOrAuctionDate(pageType, data) }
}

/** The words of the school's name are joined by "+", so the first "-" ends it. */
function getLocationFromUrl(path: string): SearchLocation | undefined {
  const match = /^\/school-catchment\/([^-]+)-(.+)-(\w{2,3})-(\d{4})\/$/.exec(path)
  if (!match) return undefined
  const [, school = '', suburb = '', state = '', postcode] = match
  return {
    schoolName: slugToName(school, { replaceChar: '+' }).trim(),
    schoolNameSlug: slugify(school),
    suburbName: slugToName(suburb),
    suburbNameSlug: suburb,
    state,
    postcode,
  }
}

/** The screens of these pages always ask for their day. */
function getInspectionOrAuctionDate(
  pageType: string,
  { inspectionDate = '', auctionDate = '' }: ListingSrData,
): ListingSrData {
  if (pageType === ESchoolCatchmentSrPageType.inspection) return { inspectionDate }
  return pageType === ESchoolCatchmentSrPageType.auction ? { auctionDate } : {}
}

export const SchoolCatchmentSr = {
  baseUrl,
  getUrlFromSchoolCatchmentSrData,
  getDataFromSchoolCatchmentSrUrl,
}
