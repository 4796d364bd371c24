import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  type Router,
  StackActions,
  TabActions,
} from '@react-navigation/native'
import { type ParamsOf, type RouteName, RouteNames, type Routes } from './routes'

type Params<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>]

type Route = NavigationState['routes'][number]
type ScreenState = NavigationState | PartialState<NavigationState>

/** The app's one navigation container. */
export const navigationRef = createNavigationContainerRef<Routes>()

type Action = Parameters<typeof navigationRef.dispatch>[0]

/** Before the first navigator shows there is nothing to move: calls are dropped then. */
const dispatch = (action: Action) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

/** Screens to return to: what was opened above them goes. */
const leadsBack: ReadonlySet<string> = new Set([
  RouteNames.appStackTab,
  RouteNames.signIn,
  RouteNames.auctionHome,
])

/** Moves between screens from anywhere in the app. */
export const NavigationService = {
  /** Opens a screen above the others, unless one of that name is on top or leads back. */
  navigate<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
    dispatch(CommonActions.navigate(name, params, { pop: leadsBack.has(name) }))
  },

  push<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
    if (isSecondTap(name, params)) return
    lastPush = Date.now()
    dispatch(StackActions.push(name, params))
  },

  replace<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
    dispatch(StackActions.replace(name, params))
  },

  popToTop() {
    if (NavigationService.canGoBack()) dispatch(StackActions.popToTop())
  },

  /** To the home screen of the first tab, also out of results that were opened from another tab. */
  goHome() {
    NavigationService.popToTop()
    NavigationService.jumpTo(RouteNames.tabDiscover)
  },

  jumpTo<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
    dispatch(TabActions.jumpTo(name, params))
  },

  goBack() {
    if (NavigationService.canGoBack()) navigationRef.goBack()
  },

  canGoBack: (): boolean => navigationRef.isReady() && navigationRef.canGoBack(),

  getCurrentRoute: () =>
    navigationRef.isReady() ? (navigationRef.getCurrentRoute() ?? null) : null,

  /** Tells later whether the screen of now is still the one on top. */
  noteScreen(): () => boolean {
    const key = NavigationService.getCurrentRoute()?.key
    return () => NavigationService.getCurrentRoute()?.key === key
  },

  /**
   * Opens the results in tabs of their own, above the screen that asked for them. Earlier results
   * leave the stack, so that there are never two: with their tabs, unless those are the app's own.
   */
  navigateToListingSearch(params: ParamsOf<typeof RouteNames.listingSearch>) {
    const root = navigationRef.isReady() && navigationRef.getRootState()
    if (!root) return
    const tabs = { name: RouteNames.appStackTab, params: { state: tabsWithSearch(params) } }
    if (!root.routes.some(hasSearch)) return dispatch(StackActions.push(tabs.name, tabs.params))
    const [first, ...above] = root.routes
    const kept = above.filter((route) => !hasSearch(route))
    const routes = [...(first ? [withoutSearch(first)] : []), ...kept, tabs]
    dispatch({
      ...CommonActions.reset({ ...root, index: routes.length - 1, routes }),
      target: root.key,
    })
  },
}

let lastPush = 0

/** Both halves of a double tap can come before the page that the first one opens is drawn. */
function isSecondTap(name: string, params: object | undefined): boolean {
  const top = NavigationService.getCurrentRoute()
  return (
    Date.now() - lastPush < 1000 &&
    top?.name === name &&
    JSON.stringify(top.params) === JSON.stringify(params)
  )
}

/**
 * For a stack that takes the place of another one. The container hands over the open routes, and one
 * that both stacks know would stay: alone, with no screen to go back to.
 */
export const withoutForeignRoutes = <
  State extends NavigationState,
  Action extends NavigationAction,
>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForRouteNamesChange: (state, options) =>
    router.getStateForRouteNamesChange(state, { ...options, routeKeyChanges: options.routeNames }),
})

const tabsWithSearch = (
  params: ParamsOf<typeof RouteNames.listingSearch>,
): PartialState<NavigationState> => ({
  index: 0,
  routes: [
    {
      name: RouteNames.tabDiscover,
      state: { routes: [{ name: RouteNames.listingSearch, params }] },
    },
    { name: RouteNames.tabShortlist },
    { name: RouteNames.tabNotification },
    { name: RouteNames.tabMyProperties },
    { name: RouteNames.tabMyAccount },
  ],
})

/** Tabs that have not been drawn yet still have their state in the params. */
const tabsOf = ({ state, params }: Route): ScreenState | undefined =>
  state ?? (params as { state?: ScreenState } | undefined)?.state

const isSearch = ({ name }: { name: string }) => name === RouteNames.listingSearch

const hasSearch = (route: Route): boolean =>
  route.name === RouteNames.appStackTab &&
  (tabsOf(route)?.routes[0]?.state?.routes.some(isSearch) ?? false)

/** The Discover tab is back on its home screen; the other tabs stay as they are. */
function withoutSearch(route: Route): Route {
  const tabs = tabsOf(route)
  if (!tabs || !hasSearch(route)) return route
  const routes = tabs.routes.map((tab) => {
    if (tab.name !== RouteNames.tabDiscover || !tab.state) return tab
    const screens = tab.state.routes.filter((screen) => !isSearch(screen))
    return { ...tab, state: { ...tab.state, index: screens.length - 1, routes: screens } }
  })
  return { ...route, state: { ...tabs, routes } as ScreenState }
}
