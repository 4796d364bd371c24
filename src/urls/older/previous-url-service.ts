/*
 * Chooses the code that reads an older search URL or writes one from a record. For reading, tables
 * pair a predicate with a reader, and the first predicate that accepts the URL decides. For
 * writing, the list mode or a date selects the kind of page, and then the agency or the number of
 * places selects one of three writers. Both directions give undefined when nothing fits.
 */
import { EListModeForListingSr } from '../enums'
import { hasMapBox } from '../listing-search-data'
import { AgencyListingSr } from './agency-url'
import { ListingSrMultiLocation } from './multi-location-url'
import type { PreListingSrData } from './pre-listing-search-data'
import { ListingSrWithSingleLoc } from './single-location-url'
import { PreListingSrUrlType } from './url-predicates'

/**
 * Accepting a URL does not promise a record: the reader may still return undefined.
 */
type Reader = [
  isItsUrl: (url: string) => boolean,
  read: (url: string) => PreListingSrData | undefined,
]
type Writer = (data: PreListingSrData) => string | undefined

/**
 * Order matters. A URL with a place in its path and both box corners in its query satisfies the
 * first two predicates, and is read as a box search.
 */
const listReaders: Reader[] = [
  [
    PreListingSrUrlType.isPreListingSrWithOnlyQueryParams,
    ListingSrMultiLocation.getDataFromListingSrMultiLocationUrl,
  ],
  [
    PreListingSrUrlType.isPreListingSrPageWithSingleLoc,
    ListingSrWithSingleLoc.getDataFromListingSrUrl,
  ],
  [
    PreListingSrUrlType.isPreAgencyListingSrWithSingleLoc,
    AgencyListingSr.getDataFromAgencyListingSrUrl,
  ],
]

/**
 * The single-place predicate here already excludes the URLs of the other two rows.
 */
const auctionReaders: Reader[] = [
  [
    PreListingSrUrlType.isPreAuctionListingSrWithOnlyQueryParams,
    ListingSrMultiLocation.getDataFromAuctionListingSrMultiLocationUrl,
  ],
  [
    PreListingSrUrlType.isPreAuctionListingSrPageWithSingleLoc,
    ListingSrWithSingleLoc.getDataFromListingSrUrlWithAuction,
  ],
  [
    PreListingSrUrlType.isAgencyPreAuctionListingSrWithSingleLoc,
    AgencyListingSr.getDataFromAgencyAuctionListingSrUrl,
  ],
]

/**
 * The query row has to come first. The single-place predicate accepts
 * "/for-sale/open-for-inspection/houses/?loc=..." as well, but its reader finds no place in that
 * path and would return undefined.
 */
const inspectionReaders: Reader[] = [
  [
    PreListingSrUrlType.isPreInspectionListingSrWithOnlyQueryParams,
    ListingSrMultiLocation.getDataFromInspectionListingSrMultiLocationUrl,
  ],
  [
    PreListingSrUrlType.isPreInspectionListingSrPageWithSingleLoc,
    ListingSrWithSingleLoc.getDataFromListingSrUrlWithInspection,
  ],
  [
    PreListingSrUrlType.isPreAgencyInspectionListingSrWithSingleLoc,
    AgencyListingSr.getDataFromAgencyInspectionListingSrUrl,
  ],
]

/**
 * Here too the query row must lead: "/for-sale/houses/map/" with a box in its query also passes
 * the single-place predicate, which does not ask for a place.
 */
const mapReaders: Reader[] = [
  [
    PreListingSrUrlType.isPreMapListingSrWithOnlyQueryParams,
    ListingSrMultiLocation.getDataFromMapListingSrMultiLocationUrl,
  ],
  [
    PreListingSrUrlType.isPreMapListingSrPageWithSingleLoc,
    ListingSrWithSingleLoc.getDataFromListingSrUrlWithMap,
  ],
  [
    PreListingSrUrlType.isPreAgencyMapListingSrWithSingleLoc,
    AgencyListingSr.getDataFromAgencyMapListingSrUrl,
  ],
]

/** Some URLs look like two kinds of page; the first kind in this order has them. */
const readersByListMode: [listMode: string, readers: Reader[]][] = [
  [EListModeForListingSr.list, listReaders],
  [EListModeForListingSr.auction, auctionReaders],
  [EListModeForListingSr.inspection, inspectionReaders],
  [EListModeForListingSr.map, mapReaders],
]

const findReader = (readers: Reader[], url: string) =>
  readers.find(([isItsUrl]) => isItsUrl(url))?.[1]

/**
 * Reads one kind of page only and, unlike getDataFromAnyListingSrUrl, leaves the list mode out of
 * the record.
 */
const readWith = (readers: Reader[]) => (url: string) => findReader(readers, url)?.(url)

function getDataFromAnyListingSrUrl(url: string): PreListingSrData | undefined {
  for (const [listMode, readers] of readersByListMode) {
    const read = findReader(readers, url)
    if (!read) continue
    const data = read(url)
    // Returns even when the reader found nothing, so a URL claimed by one list mode is never
    // handed to a later one.
    return data && { ...data, listMode }
  }
}

/** A search has places, a map box or an agency: never two of them. */
function isLocationOrCoordinatesOrAgencyExists(data: PreListingSrData): boolean {
  // Only places are ruled out beside an agency. A map box may accompany it, as on an agency's map
  // page.
  if (data.agencySlug) return !data.locations
  if (!data.locations) return hasMapBox(data)
  // One corner value is enough to refuse a record that has places.
  return !(
    data.topLeftLatitude ||
    data.topLeftLongitude ||
    data.bottomRightLatitude ||
    data.bottomRightLongitude
  )
}

const writeWith =
  (writeAgency: Writer, writeSingleLocation: Writer, writeMultiLocation: Writer): Writer =>
  (data) => {
    // Agency records leave before the check below, so ruling out their places is not done here.
    if (data.agencySlug) return writeAgency(data)
    if (!isLocationOrCoordinatesOrAgencyExists(data)) return undefined
    // Exactly one place goes into the path. Several places, or a map box without places, go into
    // the query.
    return data.locations?.length === 1 ? writeSingleLocation(data) : writeMultiLocation(data)
  }

/**
 * The order is agency, single place, several places. All three share one type, so the compiler
 * does not notice a swap.
 */
const getUrlFromListingSrData = writeWith(
  AgencyListingSr.getUrlFromAgencyListingSrData,
  ListingSrWithSingleLoc.getUrlFromListingSrData,
  ListingSrMultiLocation.getUrlFromListingSrMultiLocationData,
)

const getUrlFromInspectionListingSrData = writeWith(
  AgencyListingSr.getUrlFromAgencyInspectionListingSrData,
  ListingSrWithSingleLoc.getUrlFromListingSrDataWithInspection,
  ListingSrMultiLocation.getUrlFromInspectionListingSrMultiLocationData,
)

const getUrlFromAuctionListingSrData = writeWith(
  AgencyListingSr.getUrlFromAgencyAuctionListingSrData,
  ListingSrWithSingleLoc.getUrlFromListingSrDataWithAuction,
  ListingSrMultiLocation.getUrlFromAuctionListingSrMultiLocationData,
)

const getUrlFromMapListingSrData = writeWith(
  AgencyListingSr.getUrlFromAgencyMapListingSrData,
  ListingSrWithSingleLoc.getUrlFromListingSrDataWithMap,
  ListingSrMultiLocation.getUrlFromMapListingSrMultiLocationData,
)

function getUrlAnyListingSrData(data: PreListingSrData): string | undefined {
  const { listMode, auctionDate, inspectionDate, locations } = data
  // A date of any text, even an empty one, outranks the list mode: a record with mode "list" and
  // auctionDate "" becomes an auction URL. With both dates present, the auction wins.
  if (listMode === EListModeForListingSr.auction || typeof auctionDate === 'string') {
    return getUrlFromAuctionListingSrData(data)
  }
  if (listMode === EListModeForListingSr.inspection || typeof inspectionDate === 'string') {
    return getUrlFromInspectionListingSrData(data)
  }
  if (listMode === EListModeForListingSr.list) return getUrlFromListingSrData(data)
  // Places without a list mode are written as a map URL. A box or an agency alone is not enough
  // without the mode.
  return listMode === EListModeForListingSr.map || locations
    ? getUrlFromMapListingSrData(data)
    : undefined
}

/** Keeps the links of the site's older listing searches readable. */
export const PreviousUrlService = {
  PreListingSr: {
    getDataFromAnyListingSrUrl,
    getDataFromListingSrUrl: readWith(listReaders),
    getDataFromInspectionListingSrUrl: readWith(inspectionReaders),
    getDataFromAuctionListingSrUrl: readWith(auctionReaders),
    getDataFromMapListingSrUrl: readWith(mapReaders),
    getUrlAnyListingSrData,
    getUrlFromListingSrData,
    getUrlFromInspectionListingSrData,
    getUrlFromAuctionListingSrData,
    getUrlFromMapListingSrData,
    isLocationOrCoordinatesOrAgencyExists,
  },
}
