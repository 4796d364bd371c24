import { getDeeplinkingData } from '#/features/notifications/saved-search-navigation'
import { RouteNames } from '#/shell/routes'
import { isLocationValid } from '#/urls'
import { fetchPathFromURL, getScreenNameWithParams } from './page-targets'

/** The screen for a page of the web site, and what it is given; nothing when there is none. */
export function getRouteParamsFromUrl(pageUrl: string) {
  const page = getScreenNameWithParams(fetchPathFromURL(pageUrl))
  switch (page.screenName) {
    case RouteNames.listingSearch:
      return target(
        page.screenName,
        isLocationValid(page)
          ? { page, filter: getDeeplinkingData(page)?.filter ?? page }
          : undefined,
      )
    case RouteNames.subUrbScreen:
      return target(page.screenName, page)
    case RouteNames.councilScreen:
      return target(page.screenName, { state: page.state, lgaName: page.lgaName })
    case RouteNames.projectProfileDetails:
      return target(page.screenName, { isChild: page.isChild, projectData: page })
    case RouteNames.agentDetail:
      return target(page.screenName, { id: page.agentId, saleMethod: page.saleMethod })
    case RouteNames.agencyProfile:
      return target(page.screenName, { id: page.agencyId })
    case RouteNames.pageEstimationDetails:
      return target(page.screenName, { seoSlug: page.seoSlug })
    case RouteNames.listingDetails:
      return target(page.screenName, { listingId: page.listingId, pageUrl })
    case RouteNames.agentSearch:
      return target(page.screenName, {
        state: page.state,
        postcode: page.postCode,
        suburb: page.suburb,
        suburbNameSlug: page.suburbNameSlug,
        activeTab: page.activeTab,
        useRouteParams: true,
        propertyTypes: page.propertyTypes,
        sort: page.sort,
      })
    case RouteNames.auctionSearch: {
      const [location] = page.locations
      return location && target(page.screenName, { locations: location })
    }
    case RouteNames.findAnAgentHome:
    case RouteNames.auctionHome:
      return target(page.screenName, undefined)
    default:
      return target(page.screenName, { tabType: page.tabType, topTab: page.topTab })
  }
}

const target = <Name extends string, Params>(screenName: Name, params: Params) => ({
  screenName,
  params,
})
