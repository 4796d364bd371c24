/*
 * Translates searches among one agency's listings to URLs and back, for plain, map, inspection and
 * auction pages. Reading takes the agency and sale method from the path, filters from what follows
 * and the rest from the query, and gives undefined for a path that does not fit. Writing goes
 * through `getUrl`, which joins agency, page segment, filters and a tail prepared by the caller.
 * Two maps tie path segments to sale methods, and they are not exact opposites.
 */
import { ESaleMethod } from '../enums'
import { hasMapBox } from '../listing-search-data'
import { removeEmptyValues, splitUrl } from '../query-params'
import { readMapBox } from '../search-query-values'
import { slugify } from '../slugs'
import type { PreListingSrData } from './pre-listing-search-data'
import { decodeQuery, getDateAndFilters, getPrimaryFilters, getQueryParams } from './reading-rules'
import { PreListingSrUrlType } from './url-predicates'
import {
  getDaySlug,
  getPrimaryFilterSlugWithoutLocation,
  getQueryParamsSlug,
  getQueryParamsSlugWithGeoCoOrdinates,
} from './writing-rules'

const saleMethodsBySegment = new Map<string | undefined, string>([
  ['sale', ESaleMethod.sale],
  ['rent', ESaleMethod.lease],
  ['sold', ESaleMethod.sold],
])

/**
 * Sales and auctions share a segment, so an auction search written here reads back as a sale.
 */
const segmentsBySaleMethod = new Map<string | undefined, string>([
  [ESaleMethod.sale, 'sale'],
  [ESaleMethod.auction, 'sale'],
  [ESaleMethod.lease, 'rent'],
  [ESaleMethod.sold, 'sold'],
])

function splitAgencyPath(path: string) {
  // The lazy group ends the agency at the first `/sale/`, `/rent/` or `/sold/`:
  // `/real-estate-agency/some-agency/sale/houses/` gives `some-agency`, Sale and the rest
  // `houses/`.
  const match = /real-estate-agency\/(.+?)\/(sale|rent|sold)\/(.*)/s.exec(path)
  if (!match) return undefined
  const [, agencySlug, segment, rest = ''] = match
  return { agencySlug, saleMethod: saleMethodsBySegment.get(segment), rest }
}

function getAgencyListingSrData(url: string): PreListingSrData | undefined {
  const { path, query } = splitUrl(url)
  const agency = splitAgencyPath(path)
  if (!agency) return undefined
  // Agency and sale method stand last so that the path wins over filters or query values of the
  // same name.
  return removeEmptyValues({
    ...getPrimaryFilters(agency.rest),
    ...getQueryParams(decodeQuery(query)),
    agencySlug: agency.agencySlug,
    saleMethod: agency.saleMethod,
  })
}

function getAgencyMapListingSrData(url: string): PreListingSrData | undefined {
  if (!PreListingSrUrlType.isPreAgencyMapListingSrWithSingleLoc(url)) return undefined
  const { path, query: queryText } = splitUrl(url)
  const agency = splitAgencyPath(path)
  if (!agency?.rest.includes('map')) return undefined
  // Filters end at the first `map`, so `houses/map/` leaves `houses/`.
  const [filters] = agency.rest.split('map')
  const query = decodeQuery(queryText)
  const box = readMapBox(query.topLeftValue, query.bottomRightValue)
  // Spreading false adds nothing, so the corners enter the record just when `hasMapBox` accepts
  // them.
  return removeEmptyValues({
    ...getPrimaryFilters(filters),
    ...getQueryParams(query),
    ...(hasMapBox(box) && box),
    agencySlug: agency.agencySlug,
    saleMethod: agency.saleMethod,
  })
}

function getAgencyInspectionListingSrData(url: string): PreListingSrData | undefined {
  if (!PreListingSrUrlType.isPreAgencyInspectionListingSrWithSingleLoc(url)) return undefined
  const dated = getDatedData(url, '/open-for-inspection')
  // The date joins after `removeEmptyValues` has run inside `getDatedData`, so its key stays even
  // if the date is empty.
  return dated && { ...dated.data, inspectionDate: dated.date }
}

function getAgencyAuctionListingSrData(url: string): PreListingSrData | undefined {
  if (!PreListingSrUrlType.isAgencyPreAuctionListingSrWithSingleLoc(url)) return undefined
  const dated = getDatedData(url, '/upcoming-auctions')
  // A rent or sold path has no auction page and gives undefined.
  return dated?.data.saleMethod === ESaleMethod.sale
    ? { ...dated.data, auctionDate: dated.date }
    : undefined
}

/** The page's own segment, the marker, follows the sale method at once. */
function getDatedData(url: string, marker: string) {
  const { path, query } = splitUrl(url)
  // Positions count from the leading slash: `/real-estate-agency/some-agency/sale/` splits into an
  // empty text, the fixed first segment, the agency and the sale segment.
  const [, , agencySlug, segment] = path.split('/')
  const saleMethod = saleMethodsBySegment.get(segment)
  if (!saleMethod || !path.includes(`/${segment}${marker}/`)) return undefined
  const { date, filters } = getDateAndFilters(path, marker)
  const data: PreListingSrData = removeEmptyValues({
    ...filters,
    ...getQueryParams(decodeQuery(query)),
    agencySlug,
    saleMethod,
  })
  return { data, date }
}

/**
 * No page segment means no URL. Nothing is put between `filters` and `after`, so these two must
 * bring the slashes they need.
 */
function getUrl(data: PreListingSrData, page: string | undefined, after: string) {
  const filters = getPrimaryFilterSlugWithoutLocation(data)
  return page && `/real-estate-agency/${slugify(data.agencySlug)}/${page}/${filters}${after}`
}

const getAgencyListingSrUrl = (data: PreListingSrData) =>
  getUrl(data, segmentsBySaleMethod.get(data.saleMethod), getQueryParamsSlug(data))

const getAgencyMapListingSrUrl = (data: PreListingSrData) =>
  getUrl(
    data,
    segmentsBySaleMethod.get(data.saleMethod),
    `map/${getQueryParamsSlugWithGeoCoOrdinates(data)}`,
  )

function getAgencyInspectionListingSrUrl(data: PreListingSrData) {
  const segment = segmentsBySaleMethod.get(data.saleMethod)
  // Sold listings and unknown sale methods leave the page undefined, and so have no inspection
  // URL.
  const page = segment && segment !== 'sold' ? `${segment}/open-for-inspection` : undefined
  return getUrl(data, page, getDaySlug(data.inspectionDate) + getQueryParamsSlug(data))
}

/**
 * The segment is sale whatever `data.saleMethod` holds, in line with the auction reader, which
 * accepts no other.
 */
const getAgencyAuctionListingSrUrl = (data: PreListingSrData) =>
  getUrl(data, 'sale/upcoming-auctions', getDaySlug(data.auctionDate) + getQueryParamsSlug(data))

/** Searches among the listings of one agency. */
export const AgencyListingSr = {
  getDataFromAgencyListingSrUrl: getAgencyListingSrData,
  getDataFromAgencyInspectionListingSrUrl: getAgencyInspectionListingSrData,
  getDataFromAgencyAuctionListingSrUrl: getAgencyAuctionListingSrData,
  getDataFromAgencyMapListingSrUrl: getAgencyMapListingSrData,
  getUrlFromAgencyListingSrData: getAgencyListingSrUrl,
  getUrlFromAgencyInspectionListingSrData: getAgencyInspectionListingSrUrl,
  getUrlFromAgencyAuctionListingSrData: getAgencyAuctionListingSrUrl,
  getUrlFromAgencyMapListingSrData: getAgencyMapListingSrUrl,
}
