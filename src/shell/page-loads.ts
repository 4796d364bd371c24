import { baseUrl } from './endpoints'
import { NavigationService } from './navigation'
import { type RouteName, RouteNames } from './routes'

/** The paths that bring a page its content. Whatever else a page asks for, it can stand without. */
const pageLoads: Partial<Record<RouteName, RegExp>> = {
  [RouteNames.listingSearch]: /^listings\/search-result-page\/listings-by-(location|bbox)$/,
  [RouteNames.listingDetails]: /^listings\/\d+$/,
  [RouteNames.projectProfileDetails]: /^project\/detail(\/child)?$/,
  [RouteNames.pageEstimationDetails]: /^orbel\/detail\/$/,
  [RouteNames.trackedPropertyDetail]: /^v2\/subscriber\/track-properties\/detail-page$/,
  [RouteNames.locationScreen]: /^profile\/landing-page$/,
  [RouteNames.stateScreen]: /^profile\/state-page$/,
  [RouteNames.cityScreen]: /^profile\/city-page$/,
  [RouteNames.councilScreen]: /^profile\/lga-page$/,
  [RouteNames.subUrbScreen]: /^profile\/suburb-page$/,
  [RouteNames.agentSearch]: /^v2\/find-agent\/agen(t|cy)-search-result$/,
  [RouteNames.agentDetail]: /^v2\/find-agent\/agent-profile$/,
  [RouteNames.agencyProfile]: /^v2\/find-agent\/agency-profile$/,
  [RouteNames.auctionHome]: /^auction-results\/search\/alphabet$/,
  [RouteNames.auctionSearch]: /^auction-results\/search\/suburb$/,
  [RouteNames.notificationDetail]: /^push-notification\/[^/]+\/details\//,
  [RouteNames.enquireAndOffers]: /^subscriber\/listing-offers-enquiries$/,
  [RouteNames.accountSetting]: /^subscriber\/notifications$/,
}

/** By route record: the navigator makes a new one when a screen is given other params. */
const loadCounts = new WeakMap<object, number>()

/** By route key: results that are given another place to search stay, and offer to try again. */
const openedResults = new Set<string>()

/**
 * Notes a request as it is sent. The function given back says whether the page on top is still
 * waiting for it to open. A page that has asked again, for a second page of results or another
 * order, has something to show or a way to try again.
 */
export async function notePageLoad(address: string): Promise<() => boolean> {
  // The first screen of a launch asks a moment before its navigator is ready to name it.
  await Promise.resolve()
  const page = NavigationService.getCurrentRoute()
  const [path = ''] = address.startsWith(baseUrl) ? address.slice(baseUrl.length).split('?') : []
  if (!page || !pageLoads[page.name]?.test(path)) return () => false
  loadCounts.set(page, (loadCounts.get(page) ?? 0) + 1)
  const isOpen = openedResults.has(page.key)
  if (page.name === RouteNames.listingSearch) openedResults.add(page.key)
  return () => !isOpen && loadCounts.get(page) === 1 && NavigationService.getCurrentRoute() === page
}
