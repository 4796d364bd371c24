/*
 * Sorts links into page types by the shape of their text. Small predicates answer for one kind of
 * page, mostly by a regular expression; those that must ignore the query go through `pathOf`, the
 * others look at the whole string. `getType` walks the `pageTypes` table and returns the type of
 * the first predicate that accepts, or undefined when none does. `UrlType` also offers the
 * predicates singly, without that order, so two of them can accept the same link. The article and
 * author predicates are not in the table, so `getType` does not ask them.
 */
import { isSubCategoryOf } from './article-categories'
import {
  isBuySearchResultPage,
  isRentSearchResultPage,
  isSoldSearchResultPage,
  PreListingSrUrlType,
} from './older/url-predicates'
import { EResiPageType } from './page-types'
import { splitUrl } from './query-params'
import { CommonHelpers } from './url-helpers'

const pathOf = (url: string) => splitUrl(url).path

const isBuyLandingPage = (url: string) => pathOf(url) === '/'
const isRentLandingPage = (url: string) => /(?:rental-properties|for-rent)\/?$/.test(pathOf(url))
const isSoldLandingPage = (url: string) => /sold-properties\/?$/.test(pathOf(url))

/**
 * A map area needs both corners; one alone is not enough. These are substring tests, so the order
 * of the keys does not matter.
 */
const hasSearchAreaInQuery = (url: string) =>
  url.includes('loc=') || (url.includes('topLeft') && url.includes('bottomRight'))

/**
 * Needs a place after the section: `/for-sale/vic/` passes by its short segment and
 * `/for-sale/?loc=x` by its query, while bare `/for-sale/` fails. Inspections and auctions are
 * turned away because this predicate is asked before theirs, and would otherwise take
 * `/for-sale/open-for-inspection/?loc=x`.
 */
const isListingSrUrl = (url: string) =>
  /^\/(?:for-sale|for-rent|all|sold-properties)\//.test(url) &&
  !url.includes('/open-for-inspection/') &&
  !url.includes('/upcoming-auctions/') &&
  (/^\/[a-z-]+\/\w{2,3}\//.test(url) || hasSearchAreaInQuery(url))

const isInspectionListingSrUrl = (url: string) =>
  /^\/(?:for-sale|for-rent|all|auction)\/open-for-inspection\//.test(url) &&
  (!url.startsWith('/all/') || url.includes('saleMethod=')) &&
  (/\/open-for-inspection\/\w{2,3}\//.test(url) || hasSearchAreaInQuery(url))

const isAuctionListingSrUrl = (url: string) =>
  /^\/(?:for-sale|auction)\/upcoming-auctions\//.test(url) &&
  (/\/upcoming-auctions\/\w{2,3}\//.test(url) || hasSearchAreaInQuery(url))

/**
 * The last segment must end in a number: `/property/vic/richmond-3121/12-smith-st-987/` fits,
 * while the same link without `-987` is left to the estimator's results.
 */
const isPropertyDetails = (url: string) =>
  /^\/property\/\w{1,3}\/.+-\d{4}\/(?:.+-)?\d+\/$/s.test(pathOf(url))
const isPriceEstimatorLanding = (url: string) => pathOf(url) === '/property/'
/**
 * The pattern alone also accepts links that end in a number, so details are excluded by hand. This
 * keeps the two apart even for callers who ask without the table.
 */
const isPriceEstimatorSearchResult = (url: string) =>
  /^\/property\/\w{1,3}\/.+-\d{1,4}\/[^/]+\/$/s.test(pathOf(url)) && !isPropertyDetails(url)

const isFindAgentLanding = (url: string) => {
  const { path, query } = splitUrl(url)
  return /find-agent\/?$/.test(path) && !query?.includes('loc=')
}
const isAgencySearchResult = (url: string) => url.includes('find-agent/?')
const isAgentDetail = (url: string) => /agent-profile\/.*-\d+\//s.test(url)
const isAgencyDetail = (url: string) => /real-estate-agency\/.*-\d+\//s.test(url)

const isAgentsSearchResultUrl = (url: string) =>
  /^\/real-estate-agents\/[a-z-]+-[a-z]{2,3}-\d{4}\//.test(url)
const isAgenciesSearchResultUrl = (url: string) =>
  /^\/real-estate-agencies\/[a-z-]+-[a-z]{2,3}-\d{4}\//.test(url)

/**
 * Only letters and hyphens may follow, which leaves
 * `/sales-and-auction-results/in-richmond-vic-3121/`, with its digits, to the search predicate
 * that is asked next.
 */
const isAuctionLanding = (url: string) =>
  /sales-and-auction-results\/[A-Za-z-]+\/?$/.test(pathOf(url))
const isAuctionSearchResultUrl = (url: string) => url.includes('sales-and-auction-results/in-')
const isAuctionMultipleSearchResultUrl = (url: string) =>
  /sales-and-auction-results\/[A-Za-z-]+\/suburbs\/\?/.test(url)

const hasMapAreaKeys = (url: string) => url.includes('topLeft=') && url.includes('bottomRight=')
/**
 * The character before `id` keeps longer keys with the same ending, such as `?typeid=3`, from
 * counting.
 */
const hasIdKey = (url: string) => /[?&]id=/.test(url)

const isProjectPath = (path: string) =>
  !/new-developments\/in-./s.test(path) && /^\/new-developments\/\w{2,3}\/.+-\d+\/.+\/$/s.test(path)

const isProjectSr = (url: string) =>
  (url.includes('/new-developments/') && (hasMapAreaKeys(url) || url.includes('loc='))) ||
  /^\/new-developments\/\w{2,3}\/(?:in-.+\/)?$/s.test(pathOf(url))
/**
 * A search by `loc=` or by map can sit on the bare `/new-developments/` path. The landing is asked
 * before the search, so it has to rule the search out itself.
 */
const isProjectLanding = (url: string) =>
  /new-developments\/?$/.test(pathOf(url)) && !isProjectSr(url)
const isProjectDetail = (url: string) => isProjectPath(pathOf(url)) && !hasIdKey(url)
const isProjectChildDetail = (url: string) => isProjectPath(pathOf(url)) && hasIdKey(url)

const isSchoolCatchmentSr = (url: string) =>
  /^\/school-catchment\/.[^-]*-.+-\w{2,3}-\d{4}\/$/s.test(pathOf(url)) ||
  (url.includes('/school-catchment/') && hasMapAreaKeys(url))
const isSchoolCatchmentLanding = (url: string) =>
  pathOf(url) === '/school-catchment/' && !isSchoolCatchmentSr(url)

/**
 * Finds a hyphen and four digits anywhere, as in `-3121`. Longer numbers match as well, so a city
 * or region link passes only while its own number has at most three digits.
 */
const hasFourDigitMark = (path: string) => /-\d{4}/.test(path)

const isProfileLandingUrl = (url: string) => pathOf(url) === '/location/'
/**
 * Accepts a single segment only: `/vic/` hands on `vic`, while `/vic/richmond-3121/` has a word
 * character on both sides of a slash and is refused.
 */
const isStateProfile = (url: string) => {
  const path = pathOf(url)
  const [state] = path.replace(/^\//, '').split('/')
  return !/\w\/\w/.test(path) && !!CommonHelpers.isValidStateForLocationProfile(state)
}
const isCityProfile = (url: string) => {
  const path = pathOf(url)
  return (
    /-city-\d+\/?$/.test(path) &&
    !hasFourDigitMark(path) &&
    !!CommonHelpers.isValidCity(/\b(\w+)-city/.exec(path)?.[1])
  )
}
const isRegionProfile = (url: string) => {
  const path = pathOf(url)
  return /-region-\d+\/?$/.test(path) && !hasFourDigitMark(path)
}
/**
 * A broad pattern that relies on narrower ones standing before it in the table:
 * `/property/vic/richmond-3121/12-smith-st-987/` also contains `-3121` and ends in a number. The
 * agent and agency searches stand after it, so `/real-estate-agents/richmond-vic-3121/` has to be
 * excluded by name.
 */
const isSuburbProfile = (url: string) => {
  const path = pathOf(url)
  return (
    /-\d+\/?$/.test(path) &&
    hasFourDigitMark(path) &&
    !/^\/real-estate-(?:agents|agencies)/.test(path)
  )
}
const isStreetProfile = (url: string) => {
  const path = pathOf(url)
  return /-\d+\/\w/.test(path) && !/-(?:city|region)-/.test(path)
}
const isLgaProfile = (url: string) => /^\/\w{2,3}\/.*-council\/$/s.test(pathOf(url))

const isTrackedPropertyDetail = (url: string) => {
  const { path, query } = splitUrl(url)
  return path === '/account/track-properties/details/' && !!query?.includes('trackId=')
}

const isAiSearchResultUrl = (url: string) => /^\/ai-search\/results\/?$/.test(pathOf(url))

/**
 * The path is put in lower case first, so the link's own case does not matter. A number may close
 * it, as in `/news/property/2/`, but the two segments must still be a pair that `isSubCategoryOf`
 * accepts.
 */
const isArticleCategory = (url: string) => {
  const match = /^\/([a-z-]+)\/([a-z-]+)\/(?:\d+\/)?$/.exec(pathOf(url).toLowerCase())
  return !!match && isSubCategoryOf(match[1] ?? '', match[2] ?? '')
}
const isArticleDetailNewStructure = (url: string) => /^\/news\/[a-z\d%-]+\/$/i.test(pathOf(url))
/**
 * `query` comes first and must not be empty; after it only `category` may follow, as often as it
 * likes. `?query=unit&page=2` is therefore refused.
 */
const isArticleSrPage = (url: string) =>
  /^\/(?:news|editors-picks|halvo-living|guides-insights|money-markets)\/search\/\?query=[^=&]+(?:&category=[a-z%-]+)*$/.test(
    url,
  )
const isAuthorDetail = (url: string) => /^\/author\/[a-z-]+-\d+(?:\/\d+)?\/$/i.test(pathOf(url))

/** Many pages fit several tests: the first that fits decides, so the order is part of the rule. */
const pageTypes: readonly (readonly [(url: string) => boolean, EResiPageType])[] = [
  [isBuyLandingPage, EResiPageType.BuyLanding],
  [isRentLandingPage, EResiPageType.RentLanding],
  [isSoldLandingPage, EResiPageType.SoldLanding],
  [isListingSrUrl, EResiPageType.ListignSearchResult],
  [isInspectionListingSrUrl, EResiPageType.InspectionListignSearchResult],
  [isAuctionListingSrUrl, EResiPageType.AuctionListignSearchResult],
  [isPropertyDetails, EResiPageType.PropertyDetail],
  [isFindAgentLanding, EResiPageType.FindAgentLanding],
  [isAgentDetail, EResiPageType.AgentDetail],
  [isAgencySearchResult, EResiPageType.AgencySearchResult],
  [isAgencyDetail, EResiPageType.AgencyDetail],
  [isAuctionLanding, EResiPageType.AuctionLanding],
  [isAuctionSearchResultUrl, EResiPageType.AuctionSearchResult],
  [isAuctionMultipleSearchResultUrl, EResiPageType.AuctionMultipleSearchResult],
  [isPriceEstimatorLanding, EResiPageType.PriceEstimatorLanding],
  [isPriceEstimatorSearchResult, EResiPageType.PriceEstimatorSearchResult],
  [isProjectLanding, EResiPageType.ProjectLanding],
  [isProjectDetail, EResiPageType.ProjectDetail],
  [isProjectChildDetail, EResiPageType.ProjectChildDetail],
  [isProjectSr, EResiPageType.ProjectSr],
  [isSchoolCatchmentLanding, EResiPageType.SchoolCatchmentLanding],
  [isSchoolCatchmentSr, EResiPageType.SchoolCatchmentSr],
  [isProfileLandingUrl, EResiPageType.ProfileLandingPage],
  [isStateProfile, EResiPageType.StateProfile],
  [isCityProfile, EResiPageType.CityProfile],
  [isRegionProfile, EResiPageType.RegionProfile],
  [isSuburbProfile, EResiPageType.SuburbProfile],
  [isStreetProfile, EResiPageType.StreetProfile],
  [isLgaProfile, EResiPageType.LgaProfile],
  [isTrackedPropertyDetail, EResiPageType.TrackedPropertyDetail],
  [isAgentsSearchResultUrl, EResiPageType.AgentsSearchResult],
  [isAgenciesSearchResultUrl, EResiPageType.AgenciesSearchResult],
  [isAiSearchResultUrl, EResiPageType.AiSearchResult],
]

export const UrlType = {
  getType: (url: string): EResiPageType | undefined =>
    pageTypes.find(([accepts]) => accepts(url))?.[1],

  isBuyLandingPage,
  isRentLandingPage,
  isSoldLandingPage,
  isListingSrUrl,
  isInspectionListingSrUrl,
  isAuctionListingSrUrl,
  isPropertyDetails,
  isFindAgentLanding,
  isAgentDetail,
  isAgencySearchResult,
  isAgencyDetail,
  isAuctionLanding,
  isAuctionSearchResultUrl,
  isAuctionMultipleSearchResultUrl,
  isPriceEstimatorLanding,
  isPriceEstimatorSearchResult,
  isProjectLanding,
  isProjectDetail,
  isProjectChildDetail,
  isProjectSr,
  isSchoolCatchmentLanding,
  isSchoolCatchmentSr,
  isProfileLandingUrl,
  isStateProfile,
  isCityProfile,
  isRegionProfile,
  isSuburbProfile,
  isStreetProfile,
  isLgaProfile,
  isTrackedPropertyDetail,
  isAgentsSearchResultUrl,
  isAgenciesSearchResultUrl,
  isAiSearchResultUrl,

  isArticleCategory,
  isArticleDetailNewStructure,
  isArticleSrPage,
  isAuthorDetail,

  isBuySearchResultPage,
  isRentSearchResultPage,
  isSoldSearchResultPage,
  // From here to the spread the tests are plain substrings of the whole link, so the words count
  // wherever they stand.
  isBuySearchResultPageWithInspection: (url: string) =>
    url.includes('for-sale/open-for-inspection'),
  isBuySearchResultPageWithAuction: (url: string) => url.includes('/upcoming-auctions'),
  isRentSearchResultPageWithInspection: (url: string) =>
    url.includes('for-rent/open-for-inspection'),
  isBuyPropertyDetails: (url: string) => url.includes('/property-details-buy-'),
  isRentPropertyDetails: (url: string) => url.includes('/property-details-rent-'),
  isSoldPropertyDetails: (url: string) => url.includes('/property-details-sold-'),
  ...PreListingSrUrlType,
}
