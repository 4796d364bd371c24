import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import { AccountSetting } from '#/features/account/AccountSetting'
import { AffordabilitySearch } from '#/features/affordability/AffordabilitySearch'
import { FindAgentHome } from '#/features/agents/home/FindAgentHome'
import { AgencyProfileScreen } from '#/features/agents/profile/AgencyProfileScreen'
import { AgentDetail } from '#/features/agents/profile/AgentDetail'
import { FindAgentSearch } from '#/features/agents/results/FindAgentSearch'
import { AuctionResultsHome } from '#/features/auctions/AuctionResultsHome'
import { AuctionSearch } from '#/features/auctions/AuctionSearch'
import { PriceEstimationDetails } from '#/features/estimates/PriceEstimationDetails'
import { PriceListingSearch } from '#/features/estimates/PriceListingSearch'
import { TrackedPropertyDetail } from '#/features/estimates/tracked/TrackedPropertyDetail'
import { FormRendererScreen } from '#/features/forms/FormRendererScreen'
import { HomeLoanEquityCalculator } from '#/features/home-loans/HomeLoanEquityCalculator'
import { HomeLoanRepaymentCalculator } from '#/features/home-loans/HomeLoanRepaymentCalculator'
import { HomeLoansPage } from '#/features/home-loans/HomeLoansPage'
import { ListingDetails } from '#/features/listing/ListingDetails'
import { PhotoGallery } from '#/features/listing/media/PhotoGallery'
import { ProjectProfileDetails } from '#/features/listing/project/ProjectProfileDetails'
import { CityProfile } from '#/features/locations/CityProfile'
import { CouncilProfile } from '#/features/locations/CouncilProfile'
import { LocationProfile } from '#/features/locations/LocationProfile'
import { StateProfile } from '#/features/locations/StateProfile'
import { SuburbScreen } from '#/features/locations/SuburbScreen'
import { KorMore } from '#/features/more/KorMore'
import { MyProfile } from '#/features/profile/MyProfile'
import { EnquiresAndOffers } from '#/features/saved/EnquiresAndOffers'
import { SearchesAndAlerts } from '#/features/saved/SearchesAndAlerts'
import { CommonWebView } from '#/features/web/CommonWebView'
import { withoutForeignRoutes } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { getCommonNavHeader } from '#/ui/screen/NavigationHeader'
import { SafeScreen } from '#/ui/screen/SafeScreen'
import { headerHiddenConfig } from '#/ui/search/search-navigation'
import { screenInBoundary } from '#/ui/states/FaultBoundary'
import { BottomTabs } from './BottomTabs'

const Stack = createNativeStackNavigator<Routes>()

const withBackHeader: [name: keyof Routes, getScreen: () => ComponentType][] = [
  [RouteNames.pageEstimationDetails, () => PriceEstimationDetails],
  [RouteNames.trackedPropertyDetail, () => TrackedPropertyDetail],
  [RouteNames.auctionSearch, () => AuctionSearch],
  [RouteNames.councilScreen, () => CouncilProfile],
  [RouteNames.cityScreen, () => CityProfile],
  [RouteNames.stateScreen, () => StateProfile],
  [RouteNames.subUrbScreen, () => SuburbScreen],
  [RouteNames.listingDetails, () => ListingDetails],
  [RouteNames.agencyProfile, () => AgencyProfileScreen],
  [RouteNames.agentSearch, () => FindAgentSearch],
  [RouteNames.auctionHome, () => AuctionResultsHome],
  [RouteNames.findAnAgentHome, () => FindAgentHome],
  [RouteNames.locationScreen, () => LocationProfile],
  [RouteNames.priceListingSearch, () => PriceListingSearch],
  [RouteNames.projectProfileDetails, () => ProjectProfileDetails],
  [RouteNames.enquireAndOffers, () => EnquiresAndOffers],
  [RouteNames.accountSetting, () => AccountSetting],
  [RouteNames.agentDetail, () => AgentDetail],
  [RouteNames.affordabilitySearch, () => AffordabilitySearch],
  [RouteNames.myProfile, () => MyProfile],
  [RouteNames.searchAndAlerts, () => SearchesAndAlerts],
  [RouteNames.homeLoans, () => HomeLoansPage],
  [RouteNames.homeLoanRepaymentCalculator, () => HomeLoanRepaymentCalculator],
  [RouteNames.homeLoanEquityCalculator, () => HomeLoanEquityCalculator],
  [RouteNames.formRenderer, () => FormRendererScreen],
]

const withoutHeader: [name: keyof Routes, getScreen: () => ComponentType][] = [
  [RouteNames.photoGallery, () => PhotoGallery],
  [RouteNames.commonWebView, () => CommonWebView],
]

/**
 * On these a finger draws pictures, charts, sliders or maps sideways. New iPhones would go back a
 * page at that, wherever it begins; here only a swipe from the edge does.
 */
const movedSideways = new Set<string>([
  // Results open in tabs of their own, and their map is dragged.
  RouteNames.appStackTab,
  RouteNames.photoGallery,
  RouteNames.listingDetails,
  RouteNames.projectProfileDetails,
  RouteNames.pageEstimationDetails,
  RouteNames.trackedPropertyDetail,
  RouteNames.subUrbScreen,
  RouteNames.councilScreen,
  RouteNames.affordabilitySearch,
  RouteNames.homeLoanRepaymentCalculator,
  RouteNames.homeLoanEquityCalculator,
  RouteNames.commonWebView,
])

/** Screens that are a page of their own for each record, where one is open already. */
const identities: { [Name in keyof Routes]?: (route: { params?: object }) => string } = {
  [RouteNames.trackedPropertyDetail]: ({ params = {} }) =>
    'trackId' in params ? String(params.trackId) : '',
}

// Wrapped here, once: wrapping while drawing would mount the screen anew each time.
const wrapped = (routes: typeof withBackHeader) =>
  routes.map(([name, getScreen]) => ({ name, component: SafeScreen(getScreen) }))

const backHeaderScreens = wrapped(withBackHeader)
const headerlessScreens = wrapped(withoutHeader)
const MoreScreen = SafeScreen(() => KorMore)

export const AppStack = () => (
  <Stack.Navigator
    screenLayout={screenInBoundary}
    screenOptions={({ route }) => ({
      fullScreenGestureEnabled: movedSideways.has(route.name) ? false : undefined,
    })}
    UNSTABLE_router={withoutForeignRoutes}
  >
    <Stack.Screen
      name={RouteNames.appStackTab}
      component={BottomTabs}
      options={headerHiddenConfig}
    />
    {backHeaderScreens.map((screen) => (
      <Stack.Screen
        key={screen.name}
        {...screen}
        getId={identities[screen.name]}
        options={getCommonNavHeader}
      />
    ))}
    {headerlessScreens.map((screen) => (
      <Stack.Screen key={screen.name} {...screen} options={headerHiddenConfig} />
    ))}
    <Stack.Screen
      name={RouteNames.moreScreen}
      component={MoreScreen}
      options={({ navigation }) => getCommonNavHeader({ navigation, headerTitle: AppStrings.more })}
    />
  </Stack.Navigator>
)
