/*
 * Converts between records and URLs that carry one place in the path, in the same segment as the
 * filters. The map, inspection and auction readers first rewrite their URL into the plain list
 * form and then all use getDataFromListingSrUrl. The writers share getUrl and differ in the page
 * name and in what follows the segment.
 */
import { ESaleMethod } from '../enums'
import type { SearchLocation } from '../listing-search-data'
import { removeEmptyValues, splitUrl } from '../query-params'
import { slugify } from '../slugs'
import { getLocationData, getLocationSlug } from './places'
import type { PreListingSrData } from './pre-listing-search-data'
import {
  decodeQuery,
  getPrimaryFilters,
  getQueryParamsOfSinglePlace,
  getSaleMethod,
  isValidDateOfInspectionOrAuction,
} from './reading-rules'
import { PreListingSrUrlType } from './url-predicates'
import {
  getBedroomSlug,
  getDaySlug,
  getInspectionSaleMethodSlug,
  getPriceFilterSlug,
  getPropertyTypesSlug,
  getQueryParamsSlug,
  getSaleMethodSlug,
  joinSlugs,
} from './writing-rules'

function getDataFromListingSrUrl(url: string): PreListingSrData | undefined {
  // The other readers depend on this check too: what they pass on must look like a plain list URL,
  // or they get undefined.
  if (!PreListingSrUrlType.isPreListingSrPageWithSingleLoc(url)) return undefined
  const { path, query } = splitUrl(url)
  const [saleMethodSlug, combined = ''] = path.replace(/^\//, '').split('/')
  // A segment without property types starts with "in-". The added hyphen lets it match the same
  // "-in-" marker as "houses-in-vic-kew-3101", and leaves an empty type list in front.
  const segment = combined.replace(/^in-/, '-in-')
  const location = getLocationFromSegment(segment)
  if (!location) return undefined
  return removeEmptyValues({
    ...getPrimaryFilters(segment),
    ...getQueryParamsOfSinglePlace(decodeQuery(query)),
    locations: [location],
    saleMethod: getSaleMethod(saleMethodSlug),
  })
}

function getLocationFromSegment(segment: string): SearchLocation | undefined {
  const start = segment.indexOf('-in-')
  const text = segment.slice(start + '-in-'.length)
  if (start < 0 || !/^\w/.test(text)) return undefined
  // A suburb is recognised by a postcode at the very end, so it needs the text cut off at the next
  // filter. From "houses-in-vic-box-hill-3128-with-3-bedrooms" the second argument is
  // "vic-box-hill-3128", while the first keeps the filters, which the region and city patterns
  // tolerate.
  return getLocationData(text, segment.split(/-(?:in|with|from|up-to|between)-/)[1])
}

function getDataFromListingSrUrlWithMap(url: string): PreListingSrData | undefined {
  return PreListingSrUrlType.isPreMapListingSrPageWithSingleLoc(url)
    ? getDataFromListingSrUrl(url.replace('/map', ''))
    : undefined
}

function getDataFromListingSrUrlWithInspection(url: string): PreListingSrData | undefined {
  if (!PreListingSrUrlType.isPreInspectionListingSrPageWithSingleLoc(url)) return undefined
  // With the marker gone, the filters become the second path segment, where the list reader
  // expects them.
  const dated = getDatedData(url.replaceAll('/open-for-inspection', ''))
  return dated && { ...dated.data, inspectionDate: dated.day }
}

function getDataFromListingSrUrlWithAuction(url: string): PreListingSrData | undefined {
  if (!PreListingSrUrlType.isPreAuctionListingSrPageWithSingleLoc(url)) return undefined
  // "/upcoming-auctions/houses-in-vic-kew-3101/" has no sale method of its own, so the marker is
  // replaced by one and the result is read as a sale.
  const dated = getDatedData(url.replaceAll('/upcoming-auctions', '/for-sale'))
  return dated && { ...dated.data, auctionDate: dated.day }
}

function getDatedData(url: string) {
  // A path that ends in a slash splits into a final empty part, so its last real segment is the
  // second from the end.
  const lastSegment = splitUrl(url).path.split('/').at(-2)
  const day = lastSegment && isValidDateOfInspectionOrAuction(lastSegment) ? lastSegment : ''
  const data = getDataFromListingSrUrl(day ? url.replaceAll(`${day}/`, '') : url)
  // Sold listings have neither inspections nor auctions, so such a URL gives no record.
  return data && data.saleMethod !== ESaleMethod.sold ? { data, day } : undefined
}

/** The segment that holds everything, such as "houses-in-vic-kew-3101-with-3-bedrooms". */
function getFiltersAndLocationSlugs(data: PreListingSrData): string | undefined {
  const [location, ...others] = data.locations ?? []
  // getLocationSlug would write a region or city without its number as the bare state, which is a
  // much wider search. Such a single place gets no URL instead.
  if (!location || (others.length === 0 && !locationIdExists(location))) return undefined
  return slugify(
    joinSlugs(
      getPropertyTypesSlug(data),
      `in-${getLocationSlug(location)}`,
      getBedroomSlug(data),
      getPriceFilterSlug(data),
    ),
  )
}

/**
 * A bare state passes, as do a suburb with its postcode and anything with a number. Region
 * "Hunter" without a locationId does not.
 */
const locationIdExists = ({ suburbName, postcode, region, city, locationId }: SearchLocation) =>
  Boolean((suburbName && postcode) || locationId || !(region || city))

function getUrl(data: PreListingSrData, page: string | undefined, after = '') {
  const slugs = getFiltersAndLocationSlugs(data)
  // A missing page or segment makes the whole result undefined. `after` brings its own closing
  // slash, as in "map/".
  return page && slugs && `/${page}/${slugs}/${after}${getQueryParamsSlug(data)}`
}

const getUrlFromListingSrData = (data: PreListingSrData) => getUrl(data, getSaleMethodSlug(data))

const getUrlFromListingSrDataWithMap = (data: PreListingSrData) =>
  getUrl(data, getSaleMethodSlug(data), 'map/')

function getUrlFromListingSrDataWithInspection(data: PreListingSrData) {
  const saleMethodSlug = getInspectionSaleMethodSlug(data)
  const page = saleMethodSlug && `${saleMethodSlug}/open-for-inspection`
  return getUrl(data, page, getDaySlug(data.inspectionDate))
}

function getUrlFromListingSrDataWithAuction(data: PreListingSrData) {
  // A record without a sale method counts as for sale; only sold and lease are turned away.
  const isForSale = data.saleMethod !== ESaleMethod.sold && data.saleMethod !== ESaleMethod.lease
  return getUrl(data, isForSale ? 'upcoming-auctions' : undefined, getDaySlug(data.auctionDate))
}

/** Searches in one place, which stands in the path together with the filters. */
export const ListingSrWithSingleLoc = {
  getDataFromListingSrUrl,
  getDataFromListingSrUrlWithInspection,
  getDataFromListingSrUrlWithAuction,
  getDataFromListingSrUrlWithMap,
  getUrlFromListingSrData,
  getUrlFromListingSrDataWithInspection,
  getUrlFromListingSrDataWithAuction,
  getUrlFromListingSrDataWithMap,
}
