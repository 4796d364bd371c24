/*
 * Converts between the search for projects and its address. A single place is written into the
 * path, and the filters go into the query. Reading takes the place from the path first and turns
 * to the loc value only when the path names no state. Values that cannot be used are left out of
 * the result, so a partly broken link still gives a search.
 */
import { isLocationValid, type ListingSrData, type SearchLocation } from './listing-search-data'
import { removeEmptyValues, splitUrl } from './query-params'
import {
  getLocationSlugFromMultipleLocation,
  getMultiLocationData,
  placeFromSlug,
  withStreet,
} from './search-places'
import {
  flag,
  isSet,
  mapBoxCorners,
  pageNumber,
  readMapBox,
  surroundingFlag,
  toNumber,
  toText,
  toTexts,
  uniqueTexts,
} from './search-query-values'
import { slugify } from './slugs'
import { UrlServiceHelper } from './url-service-helper'
import { UrlType } from './url-type'

const baseUrl = '/new-developments/'

function getUrlFromProjectSrData(data: ListingSrData): string | undefined {
  if (!isLocationValid(data)) return undefined
  // With several places none goes into the path, which stays at the base address.
  const [location, ...others] = data.locations ?? []
  const locationSlug = location && others.length === 0 ? getLocationSlug(location) : ''
  return baseUrl + locationSlug + getQueryParamSlug(data)
}

function getLocationSlug({ state, suburbName, postcode, lgaName, city }: SearchLocation) {
  // A suburb counts only with its postcode; otherwise the council and then the city is used.
  // Richmond with 3121 in vic gives vic/in-richmond-3121/, and a place without any name gives
  // vic/.
  const name = suburbName && postcode ? `${suburbName}-${postcode}` : lgaName || city
  return name ? `${slugify(state)}/in-${slugify(name)}/` : `${slugify(state)}/`
}

/** The order of these keys is the order in the URL. */
function getQueryParamSlug(data: ListingSrData) {
  const corners = mapBoxCorners(data)
  // The street travels in the query because the path ends at the suburb; getDataFromProjectSrUrl
  // joins the two again. Car parks are called cars in the address, and the reader has to use the
  // same key.
  return UrlServiceHelper.encodeQueryParamsForListing({
    street: slugify(data.locations?.[0]?.streetName),
    propertyTypes: uniqueTexts(data.propertyTypes),
    bathrooms: data.bathrooms,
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
    includeSurrounding: surroundingFlag(data.includeSurrounding),
    zoom: data.zoom,
    sort: data.sort,
    loc: getLocationSlugFromMultipleLocation(data.locations),
    page: pageNumber(data.page),
  })
}

function getDataFromProjectSrUrl(url: string): ListingSrData | undefined {
  if (!UrlType.isProjectSr(url)) return undefined
  const { path, query: queryText } = splitUrl(url)
  // The empty object lets a link without a query go through the same steps, with every filter
  // unset.
  const query = UrlServiceHelper.decodeQueryParamsForNewDevelopment(queryText) ?? {}
  const location = getLocationFromUrl(path, toText(query.street))
  // Surrounding suburbs are included unless the value is the number 0, so a link that says nothing
  // about them gives true.
  return removeEmptyValues({
    locations: location ? [location] : getMultiLocationData(query.loc),
    includeSurrounding: query.includeSurrounding !== 0,
    propertyTypes: toTexts(query.propertyTypes),
    priceFrom: toNumber(query.priceFrom),
    priceTo: toNumber(query.priceTo),
    bathrooms: toNumber(query.bathrooms),
    bedrooms: toNumber(query.bedrooms),
    carparks: toNumber(query.cars),
    exactBaths: isSet(query.exactBaths),
    exactBeds: isSet(query.exactBeds),
    exactCars: isSet(query.exactCars),
    landSizeFrom: toNumber(query.landSizeFrom),
    landSizeTo: toNumber(query.landSizeTo),
    sort: toText(query.sort),
    zoom: toNumber(query.zoom),
    page: toNumber(query.page),
    ...readMapBox(query.topLeft, query.bottomRight),
  })
}

function getLocationFromUrl(path: string, street: string | undefined): SearchLocation | undefined {
  // The part after the state is optional. If it is not exactly one in-… segment with a closing
  // slash, the match falls back to the state alone.
  const [, state, slug] = /^\/new-developments\/(\w{2,3})\/(?:in-([^/]+)\/$)?/.exec(path) ?? []
  if (!state) return undefined
  return slug ? { state, ...withStreet(placeFromSlug(slug), street) } : { state }
}

export const ProjectSr = { baseUrl, getUrlFromProjectSrData, getDataFromProjectSrUrl }
