import { EListingCategory } from '#/core'
import { RouteNames } from '#/shell/routes'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import {
  type AgentOrAgencySrData,
  EResiPageType,
  isLocationValid,
  type ListingSrData,
  UrlService,
} from '#/urls'

/** Path, query and fragment of a web address. */
export function fetchPathFromURL(url: string): string {
  const address = url.replace(/https?:\/\//, '')
  const start = address.indexOf('/')
  return start === -1 ? '/' : address.slice(start)
}

/**
 * The screen that shows what a page of the web site shows, with what the page's address says. An
 * address that says too little, or that the app doesn't know, leads to the home tab.
 */
export function getScreenNameWithParams(address: string) {
  const path = withFinalSlash(address)
  switch (UrlService.UrlType.getType(path)) {
    case EResiPageType.FindAgentLanding:
      return { screenName: RouteNames.findAnAgentHome }
    case EResiPageType.AgentsSearchResult:
      return agentSearch('agents', UrlService.AgentSr.getDataFromAgentSrUrl(path))
    case EResiPageType.AgenciesSearchResult:
      return agentSearch('agencies', UrlService.AgencySr.getDataFromAgencySrUrl(path))
    case EResiPageType.AgentDetail:
      return withData(RouteNames.agentDetail, UrlService.AgentDetails.getAgentDataFromUrl(path))
    case EResiPageType.AgencyDetail:
      return withData(RouteNames.agencyProfile, UrlService.AgencyDetails.getAgencyDataFromUrl(path))
    case EResiPageType.AgencySearchResult:
      return withData(RouteNames.agentSearch, UrlService.AgencySr.getDataFromAgencySrUrl(path))
    case EResiPageType.PriceEstimatorSearchResult:
      return withData(
        RouteNames.pageEstimationDetails,
        UrlService.PriceEstimator.getDataFromUrl(path),
      )
    case EResiPageType.PropertyDetail:
      return withData(
        RouteNames.listingDetails,
        UrlService.ListingDetail.getDataFromListingDetailUrl(path),
      )
    case EResiPageType.ListignSearchResult:
      return search(EListingSrTabs.listTab, UrlService.ListingSr.getDataFromListingSrUrl(path))
    case EResiPageType.InspectionListignSearchResult:
      return search(
        EListingSrTabs.inspectionTab,
        UrlService.ListingSr.getDataFromInspectionUrl(path),
      )
    case EResiPageType.AuctionListignSearchResult:
      return search(EListingSrTabs.auctionTab, UrlService.ListingSr.getDataFromAuctionSrUrl(path))
    case EResiPageType.SchoolCatchmentSr:
      return search(
        EListingSrTabs.listTab,
        UrlService.SchoolCatchmentSr.getDataFromSchoolCatchmentSrUrl(path),
      )
    case EResiPageType.AuctionLanding:
      return { screenName: RouteNames.auctionHome }
    case EResiPageType.AuctionSearchResult:
      return withData(
        RouteNames.auctionSearch,
        // The reader would take a year in the query for the postcode.
        UrlService.Auctions.getAuctionDataFromUrl(path.split(/[?#]/)[0] ?? ''),
      )
    case EResiPageType.ProjectDetail:
      return project(false, UrlService.ProjectDetail.getDataFromProjectDetailUrl(path))
    case EResiPageType.ProjectChildDetail:
      return project(true, UrlService.ProjectDetail.getDataFromProjectChildDetailUrl(path))
    case EResiPageType.LgaProfile:
      return withData(
        RouteNames.councilScreen,
        UrlService.LocationProfiles.getDataFromLgaProfileUrl(path),
      )
    case EResiPageType.SuburbProfile:
      return withData(
        RouteNames.subUrbScreen,
        UrlService.LocationProfiles.getDataFromSuburbProfileUrl(path),
      )
    case EResiPageType.RentLanding:
      return searchOrLanding(path, EListingCategory.rent)
    case EResiPageType.SoldLanding:
      return searchOrLanding(path, EListingCategory.sold)
    default:
      return address.split('#')[1] === 'budget' ? { ...home, topTab: 'budget' } : home
  }
}

/** The site's patterns ask for the last slash and know no "#"; addresses that people pass on may differ. */
const withFinalSlash = (address: string): string => {
  const [, path = '', query = ''] = /^([^?#]*)(\?[^#]*)?/.exec(address) ?? []
  return `${path.endsWith('/') ? path : `${path}/`}${query}`
}

const home: { screenName: typeof RouteNames.appStackTab; tabType?: string; topTab?: string } = {
  screenName: RouteNames.appStackTab,
}

const withData = <Name extends string, Data extends object>(
  screenName: Name,
  data: Data | undefined,
) => (data ? { ...data, screenName } : home)

const search = (tabType: EListingSrTabs, data: ListingSrData | undefined) =>
  data ? { ...data, tabType, screenName: RouteNames.listingSearch } : home

/** A search whose places stand in the query passes for the landing page of its kind. */
function searchOrLanding(path: string, tabType: EListingCategory) {
  const data = UrlService.ListingSr.getDataFromListingSrUrl(path)
  return data && isLocationValid(data) ? search(EListingSrTabs.listTab, data) : { ...home, tabType }
}

const project = <Data extends object>(isChild: boolean, data: Data | undefined) =>
  data ? { ...data, isChild, screenName: RouteNames.projectProfileDetails } : home

function agentSearch(activeTab: 'agents' | 'agencies', data: AgentOrAgencySrData | undefined) {
  return {
    screenName: RouteNames.agentSearch,
    activeTab,
    state: data?.state,
    lgaName: data?.lgaName,
    suburb: data?.suburbName,
    postCode: data?.postcode,
    searchKeyword: data?.searchKeyword,
    suburbNameSlug: data?.suburbNameSlug,
    ...(data?.propertyTypes && { propertyTypes: data.propertyTypes }),
    ...(data?.sort && { sort: data.sort }),
  }
}
