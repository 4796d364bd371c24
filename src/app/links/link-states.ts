import type { NavigationState, PartialState } from '@react-navigation/native'
import { getBox } from '#/core/search/map-box'
import { setAuctionDate } from '#/features/results/days/auction-slice'
import { handleSpecialDateCase } from '#/features/results/days/day-dates'
import { setInspectionDate } from '#/features/results/days/inspection-slice'
import { setFilter } from '#/features/search/filter-slice'
import { setFilterData } from '#/features/search/listing-filter'
import { setRouteValue } from '#/features/search/listing-search-slice'
import { apiConstants, deepLinkUrl, pushNotificationAction } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { RouteNames } from '#/shell/routes'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { store } from '../store'
import { getRouteParamsFromUrl } from './route-targets'

type State = PartialState<NavigationState>
type RouteTarget = NonNullable<ReturnType<typeof getRouteParamsFromUrl>>
type Search = Extract<RouteTarget, { screenName: typeof RouteNames.listingSearch }>['params']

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
  const target = getRouteParamsFromUrl(pageUrl)
  return target && getStateOfTarget(target)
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

function getStateOfTarget({ screenName, params }: RouteTarget): State | undefined {
  switch (screenName) {
    case RouteNames.listingSearch:
      return params && showSearch(params)
    case RouteNames.subUrbScreen:
      return overTabs(screenName, {
        state: params.state,
        postcode: params.postalCode,
        name: params.suburb,
      })
    case RouteNames.appStackTab: {
      const home = { screen: RouteNames.homeScreen, pop: true, params }
      return {
        routes: [{ name: screenName, params: { screen: RouteNames.tabDiscover, params: home } }],
      }
    }
    default:
      return overTabs(screenName, params)
  }
}

function showSearch({ page, filter }: NonNullable<Search>): State {
  const { inspectionDate, auctionDate, tabType } = page
  // Searches find a region by its name, the way they find a city.
  const locations = page.locations?.map(({ region, regionSlug, ...place }) =>
    region ? { ...place, city: region, citySlug: regionSlug } : place,
  )
  store.dispatch(setRouteValue(tabType))
  store.dispatch(setFilter(setFilterData(page, true)))
  // A page that names no day is about the next one.
  if (tabType === EListingSrTabs.inspectionTab) {
    store.dispatch(setInspectionDate(handleSpecialDateCase(inspectionDate)))
  } else if (tabType === EListingSrTabs.auctionTab) {
    store.dispatch(setAuctionDate(handleSpecialDateCase(auctionDate)))
  }
  return inTab(RouteNames.tabDiscover, {
    index: 1,
    routes: [
      { name: RouteNames.homeScreen },
      {
        name: RouteNames.listingSearch,
        params: {
          ...(locations?.length ? { locations } : getBox(page)),
          filter,
          selectedTab: tabType,
        },
      },
    ],
  })
}
