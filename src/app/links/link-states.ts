import type { NavigationState, PartialState } from '@react-navigation/native'
import { getDeeplinkingData } from '#/features/notifications/saved-search-navigation'
import { setAuctionDate } from '#/features/results/auction-slice'
import { handleSpecialDateCase } from '#/features/results/day-dates'
import { setInspectionDate } from '#/features/results/inspection-slice'
import { setRouteValue } from '#/features/results/listing-search-slice'
import { setFilter } from '#/features/search/filter-slice'
import { setFilterData } from '#/features/search/listing-filter'
import { apiConstants, deepLinkUrl, pushNotificationAction } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { RouteNames } from '#/shell/routes'
import { store } from '../store'
import { fetchPathFromURL, getScreenNameWithParams } from './page-targets'

type State = PartialState<NavigationState>
type Search = Extract<
  ReturnType<typeof getScreenNameWithParams>,
  { screenName: typeof RouteNames.listingSearch }
>

/** What the links of this app begin with. */
export const prefixes = [apiConstants.brixApiUrl, deepLinkUrl]

/** The screens that a whole link leads to, as `getStateFromPath` finds them without its prefix. */
export function getStateFromLink(link: string): State | undefined {
  const prefix = prefixes.find((each) => link.startsWith(each))
  return prefix === undefined ? undefined : getStateFromPath(link.slice(prefix.length))
}

/**
 * The screens that a link leads to; nothing for a link that is not to be followed. A search link
 * sets the results' tab, filter and day too.
 */
export function getStateFromPath(path: string): State | undefined {
  if (path.includes(pushNotificationAction)) {
    const data = readNotification(path)
    if (data) return overNotifications(data)
  }
  const pageUrl = path.startsWith('http')
    ? path
    : `${apiConstants.brixApiUrl}${path.startsWith('/') ? '' : '/'}${path}`
  return getStateOfPage(pageUrl)
}

/** Any web page can open such a link, so its data is taken only when it is a record. */
function readNotification(path: string): object | undefined {
  const text = path.split('?')[1]
  if (!text) return undefined
  try {
    const data: unknown = JSON.parse(decodeURIComponent(text))
    if (!data || typeof data !== 'object' || Array.isArray(data)) throw new Error('No notification')
    if ('notificationId' in data && !/^[\w-]+$/.test(String(data.notificationId))) {
      throw new Error('No notification has such an id')
    }
    return data
  } catch (error) {
    logError({ error, eventName: 'linking/getStateFromPath' })
    return undefined
  }
}

const overNotifications = (params: object): State =>
  inTab(RouteNames.tabNotification, {
    index: 1,
    routes: [
      { name: RouteNames.notificationScreen },
      { name: RouteNames.notificationDetail, params },
    ],
  })

const inTab = (name: string, state: State): State => ({
  routes: [{ name: RouteNames.appStackTab, state: { routes: [{ name, state }] } }],
})

const overTabs = (name: string, params?: object): State => ({
  routes: [{ name: RouteNames.appStackTab }, { name, params }],
})

function getStateOfPage(pageUrl: string): State | undefined {
  const page = getScreenNameWithParams(fetchPathFromURL(pageUrl))
  switch (page.screenName) {
    case RouteNames.listingSearch:
      return showSearch(page)
    case RouteNames.subUrbScreen:
      return overTabs(page.screenName, {
        state: page.state,
        postcode: page.postalCode,
        name: page.suburb,
      })
    case RouteNames.councilScreen:
      return overTabs(page.screenName, { state: page.state, lgaName: page.lgaName })
    case RouteNames.projectProfileDetails:
      return overTabs(page.screenName, { isChild: page.isChild, projectData: page })
    case RouteNames.agentDetail:
      return overTabs(page.screenName, { id: page.agentId, saleMethod: page.saleMethod })
    case RouteNames.agencyProfile:
      return overTabs(page.screenName, { id: page.agencyId })
    case RouteNames.pageEstimationDetails:
      return overTabs(page.screenName, { seoSlug: page.seoSlug })
    case RouteNames.listingDetails:
      return overTabs(page.screenName, { listingId: page.listingId, pageUrl })
    case RouteNames.agentSearch:
      return overTabs(page.screenName, {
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
      return location && overTabs(page.screenName, { locations: location })
    }
    case RouteNames.findAnAgentHome:
    case RouteNames.auctionHome:
      return overTabs(page.screenName)
    default:
      return {
        routes: [
          {
            name: RouteNames.appStackTab,
            params: {
              screen: RouteNames.tabDiscover,
              params: {
                screen: RouteNames.homeScreen,
                pop: true,
                params: { tabType: page.tabType, topTab: page.topTab },
              },
            },
          },
        ],
      }
  }
}

function showSearch(page: Search): State | undefined {
  if (!page.locations?.length) return undefined
  const { inspectionDate, auctionDate, locations, tabType } = page
  const filter = getDeeplinkingData(page)?.filter
  store.dispatch(setRouteValue(tabType))
  store.dispatch(setFilter(setFilterData(page, true)))
  if (inspectionDate) store.dispatch(setInspectionDate(handleSpecialDateCase(inspectionDate)))
  else if (auctionDate) store.dispatch(setAuctionDate(handleSpecialDateCase(auctionDate)))
  return inTab(RouteNames.tabDiscover, {
    index: 1,
    routes: [
      { name: RouteNames.homeScreen },
      {
        name: RouteNames.listingSearch,
        params: { locations, filter, selectedTab: tabType },
      },
    ],
  })
}
