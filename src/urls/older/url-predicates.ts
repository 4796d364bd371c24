/** Whether the patterns match one after the other, with any text between them. */
function holdsInOrder(url: string, ...patterns: RegExp[]): boolean {
  // Each match is cut off together with all text before it, so a later pattern cannot use a
  // character that an earlier one consumed. The patterns must not carry the global flag, since
  // exec would then remember a position between calls.
  let rest = url
  for (const pattern of patterns) {
    const match = pattern.exec(rest)
    if (!match) return false
    rest = rest.slice(match.index + match[0].length)
  }
  return true
}

/**
 * Takes only the first character of the agency's name; the patterns that follow skip the
 * remainder.
 */
const agencyPath = /real-estate-agency\/./s

export const isBuySearchResultPage = (url: string) => url.includes('for-sale/')
export const isRentSearchResultPage = (url: string) => url.includes('for-rent/')
/**
 * Asks for a word character after the slash, which the sale and rent tests do not:
 * "/sold-properties/" alone is no result page, but "/for-sale/" is.
 */
export const isSoldSearchResultPage = (url: string) => /sold-properties\/\w/.test(url)

const isSearchResultPage = (url: string) =>
  isBuySearchResultPage(url) || isRentSearchResultPage(url) || isSoldSearchResultPage(url)

/**
 * The place may open its segment, as in "/in-vic", or follow the property types, as in
 * "houses-in-vic".
 */
const hasPathLocation = (url: string) => /[/-]in-\w/.test(url)

// Several places, or a map area, in the query.

const isValidPropertiesForAnyPreListingSrWithOnlyQueryParams = (url: string) =>
  (url.includes('topLeftValue=') && url.includes('bottomRightValue=')) ||
  (url.includes('loc=') && !hasPathLocation(url))

/**
 * Something has to follow the marker's slash; the s flag lets that be a line break too.
 */
const isPreInspectionListingSrWithOnlyQueryParams = (url: string) =>
  isValidPropertiesForAnyPreListingSrWithOnlyQueryParams(url) &&
  /for-(?:sale|rent)\/open-for-inspection\/./s.test(url)

const isPreAuctionListingSrWithOnlyQueryParams = (url: string) =>
  isValidPropertiesForAnyPreListingSrWithOnlyQueryParams(url) &&
  /for-sale\/upcoming-auctions\/./s.test(url)

/**
 * The map part counts only after the sale method. Its pattern has no leading slash, because in
 * "/for-sale/map/?..." the first pattern has already used that slash.
 */
const isPreMapListingSrWithOnlyQueryParams = (url: string) =>
  isValidPropertiesForAnyPreListingSrWithOnlyQueryParams(url) &&
  holdsInOrder(url, /(?:for-sale|for-rent|sold-properties)\//, /map\/./s)

/**
 * Takes what the three special pages leave over. A new kind of page has to be excluded here as
 * well, or its URLs would also count as plain lists.
 */
const isPreListingSrWithOnlyQueryParams = (url: string) =>
  isValidPropertiesForAnyPreListingSrWithOnlyQueryParams(url) &&
  !isPreInspectionListingSrWithOnlyQueryParams(url) &&
  !isPreAuctionListingSrWithOnlyQueryParams(url) &&
  !isPreMapListingSrWithOnlyQueryParams(url) &&
  /(?:for-sale|for-rent|sold-properties)\/./s.test(url)

// The listings of one agency.

const isPreAgencyInspectionListingSrWithSingleLoc = (url: string) =>
  holdsInOrder(url, agencyPath, /\/(?:sale|rent)\/open-for-inspection/)

/**
 * Unlike the inspection test above, this one does not look at the sale method between agency and
 * marker.
 */
const isAgencyPreAuctionListingSrWithSingleLoc = (url: string) =>
  holdsInOrder(url, agencyPath, /\/upcoming-auctions/)

/**
 * The lookahead leaves the slash after the sale method unconsumed. In "/rent/map/" that same slash
 * begins "/map", which could not match otherwise.
 */
const isPreAgencyMapListingSrWithSingleLoc = (url: string) =>
  holdsInOrder(url, agencyPath, /\/(?:sale|rent|sold)(?=\/)/, /\/map/)

const isPreAgencyListingSrWithSingleLoc = (url: string) =>
  holdsInOrder(url, agencyPath, /\/(?:sale|rent|sold)\//) &&
  !isPreAgencyInspectionListingSrWithSingleLoc(url) &&
  !isAgencyPreAuctionListingSrWithSingleLoc(url) &&
  !isPreAgencyMapListingSrWithSingleLoc(url)

// One place, in the path.

const isPreInspectionListingSrPageWithSingleLoc = (url: string) =>
  /for-\w+\/open-for-inspection\//.test(url)

/**
 * The remaining URL must be a result page without the map part. "/sold-properties/map/" fails,
 * because once "/map" is removed no word character follows the slash.
 */
const isPreMapListingSrPageWithSingleLoc = (url: string) =>
  !isPreInspectionListingSrPageWithSingleLoc(url) &&
  url.includes('/map') &&
  isSearchResultPage(url.replace('/map', ''))

/**
 * The only test in this group that requires a place in the path. The inspection, map and auction
 * tests accept URLs without one and leave it to their readers to find none.
 */
const isPreListingSrPageWithSingleLoc = (url: string) =>
  !isPreInspectionListingSrPageWithSingleLoc(url) &&
  !isPreMapListingSrPageWithSingleLoc(url) &&
  hasPathLocation(url) &&
  isSearchResultPage(url)

/**
 * An agency's auction page contains the same marker, so it has to be excluded by name.
 */
const isPreAuctionListingSrPageWithSingleLoc = (url: string) =>
  url.includes('/upcoming-auctions/') &&
  !isAgencyPreAuctionListingSrWithSingleLoc(url) &&
  !isPreAuctionListingSrWithOnlyQueryParams(url)

/**
 * Tells the pages of the older listing-search scheme apart. Unlike today's pages they are known by
 * what stands anywhere in the URL, its query included.
 */
export const PreListingSrUrlType = {
  isValidPropertiesForAnyPreListingSrWithOnlyQueryParams,
  isPreInspectionListingSrWithOnlyQueryParams,
  isPreAuctionListingSrWithOnlyQueryParams,
  isPreMapListingSrWithOnlyQueryParams,
  isPreListingSrWithOnlyQueryParams,
  isPreInspectionListingSrPageWithSingleLoc,
  isPreMapListingSrPageWithSingleLoc,
  isPreListingSrPageWithSingleLoc,
  isPreAuctionListingSrPageWithSingleLoc,
  isPreAgencyInspectionListingSrWithSingleLoc,
  isAgencyPreAuctionListingSrWithSingleLoc,
  isPreAgencyMapListingSrWithSingleLoc,
  isPreAgencyListingSrWithSingleLoc,
  // The four tests from here on can overlap: "/for-sale/upcoming-auctions/in-vic-richmond-3121/"
  // is both a list and an auction URL. A caller that needs one answer has to fix an order.
  isPreListingSrUrl: (url: string) =>
    isPreListingSrWithOnlyQueryParams(url) ||
    isPreListingSrPageWithSingleLoc(url) ||
    isPreAgencyListingSrWithSingleLoc(url),
  // Agency pages need their own test, since "/sale/open-for-inspection" lacks the "for-" that the
  // first one asks for.
  isPreInspectionListingSrUrl: (url: string) =>
    isPreInspectionListingSrPageWithSingleLoc(url) ||
    isPreInspectionListingSrWithOnlyQueryParams(url) ||
    isPreAgencyInspectionListingSrWithSingleLoc(url),
  isPreAuctionListingSrUrl: (url: string) =>
    isPreAuctionListingSrPageWithSingleLoc(url) ||
    isPreAuctionListingSrWithOnlyQueryParams(url) ||
    isAgencyPreAuctionListingSrWithSingleLoc(url),
  isPreMapListingSrUrl: (url: string) =>
    isPreMapListingSrPageWithSingleLoc(url) ||
    isPreMapListingSrWithOnlyQueryParams(url) ||
    isPreAgencyMapListingSrWithSingleLoc(url),
}
