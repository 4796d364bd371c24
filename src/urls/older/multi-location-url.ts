/*
 * Converts between search records and URLs that name several places or a map box in the query
 * string. Reading splits the URL, takes property types, bedrooms and price from the path, the rest
 * from the query, and the sale method from the first path segment. Writing runs through getUrl,
 * which gives undefined as soon as the page part is missing.
 */
import { removeEmptyValues, splitUrl } from '../query-params'
import { readMapBox, toTexts } from '../search-query-values'
import { getLocationData, getLocationSlug } from './places'
import type { PreListingSrData } from './pre-listing-search-data'
import {
  decodeQuery,
  getDateAndFilters,
  getPrimaryFilters,
  getQueryParams,
  getSaleMethod,
} from './reading-rules'
import {
  getDaySlug,
  getInspectionSaleMethodSlug,
  getPrimaryFilterSlugWithoutLocation,
  getQueryParamsSlugWithGeoCoOrdinates,
  getSaleMethodSlug,
} from './writing-rules'

/** Places win over a map box. */
function getQueryParamsForListingSrMultiLoc(queryText: string | undefined): PreListingSrData {
  const query = decodeQuery(queryText)
  // A loc key that yields no place is dropped through the empty list, so "vic-richmond-3121,,qld"
  // gives two places. The box is read only when loc is empty or absent.
  const area = query.loc
    ? { locations: toTexts(query.loc).flatMap((key) => getLocationData(key) ?? []) }
    : readMapBox(query.topLeftValue, query.bottomRightValue)
  return { ...getQueryParams(query), ...area }
}

function getListingSrMultiLocData(url: string): PreListingSrData {
  const { path, query } = splitUrl(url)
  // "/for-sale/houses/map/" splits into "", "for-sale", "houses", "map", "". The part after the
  // filters is ignored, which lets map URLs share this reader.
  const [, saleMethodSlug, filters] = path.split('/')
  return removeEmptyValues({
    ...getPrimaryFilters(filters),
    ...getQueryParamsForListingSrMultiLoc(query),
    saleMethod: getSaleMethod(saleMethodSlug),
  })
}

function getDatedData(url: string, marker: string) {
  const { path, query } = splitUrl(url)
  const { date, filters } = getDateAndFilters(path, marker)
  const data: PreListingSrData = removeEmptyValues({
    ...filters,
    ...getQueryParamsForListingSrMultiLoc(query),
    saleMethod: getSaleMethod(path.split('/')[1]),
  })
  // The date travels beside the data and is added by the callers after removeEmptyValues has run.
  // An empty text, meaning a dated page without a readable day, thus stays in the record.
  return { data, date }
}

function getInspectionListingSrMultiLocData(url: string): PreListingSrData {
  const { data, date } = getDatedData(url, '/open-for-inspection')
  return { ...data, inspectionDate: date }
}

function getAuctionListingSrMultiLocData(url: string): PreListingSrData {
  const { data, date } = getDatedData(url, '/upcoming-auctions')
  return { ...data, auctionDate: date }
}

function getQueryParamsForMultiLocUrl(data: PreListingSrData): string {
  const { locations } = data
  return getQueryParamsSlugWithGeoCoOrdinates(
    locations ? { ...data, topLeftLatitude: undefined } : data,
    locations?.map(getLocationSlug),
  )
}

function getUrl(data: PreListingSrData, page: string | undefined, after = '') {
  const filters = getPrimaryFilterSlugWithoutLocation(data)
  // No slash is put between filters and `after`, so the filter slug has to bring its own:
  // "houses/" and "map/" give "/for-sale/houses/map/".
  return page && `/${page}/${filters}${after}${getQueryParamsForMultiLocUrl(data)}`
}

const getMultiLocListingSrUrl = (data: PreListingSrData) => getUrl(data, getSaleMethodSlug(data))

const getMultiLocMapListingSrUrl = (data: PreListingSrData) =>
  getUrl(data, getSaleMethodSlug(data), 'map/')

function getMultiLocInspectionListingSrUrl(data: PreListingSrData) {
  const saleMethodSlug = getInspectionSaleMethodSlug(data)
  // Without a slug for the sale method the page stays undefined, and so does the URL.
  const page = saleMethodSlug && `${saleMethodSlug}/open-for-inspection`
  return getUrl(data, page, getDaySlug(data.inspectionDate))
}

const getMultiLocAuctionListingSrUrl = (data: PreListingSrData) =>
  getUrl(data, 'for-sale/upcoming-auctions', getDaySlug(data.auctionDate))

/** Searches over several places or a map box, which stand in the query. */
export const ListingSrMultiLocation = {
  getDataFromListingSrMultiLocationUrl: getListingSrMultiLocData,
  getDataFromInspectionListingSrMultiLocationUrl: getInspectionListingSrMultiLocData,
  getDataFromAuctionListingSrMultiLocationUrl: getAuctionListingSrMultiLocData,
  getDataFromMapListingSrMultiLocationUrl: getListingSrMultiLocData,
  getUrlFromListingSrMultiLocationData: getMultiLocListingSrUrl,
  getUrlFromInspectionListingSrMultiLocationData: getMultiLocInspectionListingSrUrl,
  getUrlFromAuctionListingSrMultiLocationData: getMultiLocAuctionListingSrUrl,
  getUrlFromMapListingSrMultiLocationData: getMultiLocMapListingSrUrl,
}
