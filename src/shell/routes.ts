import type { NavigatorScreenParams } from '@react-navigation/native'

/** The names that navigators register screens under, and a few texts that headers share. */
export const RouteNames = {
  subUrbScreen: 'Suburb Profile',
  auctionHome: 'Auction Result',
  auctionSearch: 'Auction Search',
  findAnAgentHome: 'Find An Agent Home',
  agentSearch: 'Find Agents Search',
  appStackTab: 'appStackTab',
  tabDiscover: 'TabDiscover',
  tabShortlist: 'TabShortlist',
  tabNotification: 'TabNotification',
  tabMyProperties: 'TabMyProperties',
  tabMyAccount: 'TabMyAccount',
  homeScreen: 'HomeScreen',
  saved: 'Shortlist',
  notification: 'Notification',
  notificationScreen: 'Notification Screen',
  notificationDetail: 'Notification Detail',
  moreScreen: 'More Screen',
  listingScreen: 'Listing Details',
  cityScreen: 'City Profile',
  locationScreen: 'Location Profiles',
  stateScreen: 'State Profile',
  councilScreen: 'Council Profile',
  photoGallery: 'Photo Gallery',
  priceListingSearch: 'Price Estimator',
  pageEstimationDetails: 'Price Estimation Details',
  loginOptions: 'loginOptions',
  otp: 'OTP Verify',
  signIn: 'Sign In',
  signInDetails: 'signInDetails',
  listingDetails: 'Listing Details',
  stateprofileuppertext: 'City in',
  agencyProfile: 'Agency Profile',
  agentDetail: 'Agent Detail',
  commonWebView: 'Common Web View Screen',
  listingSearch: 'Listing Search',
  myAccount: 'Account',
  myAccountScreen: 'My Account Screen',
  myProfile: 'My Profile',
  searchAndAlerts: 'Searches and Alerts',
  accountSetting: 'Account Setting',
  enquireAndOffers: 'My Enquiries And Offers',
  projectProfileDetails: 'Project Profile Details',
  myProperties: 'My Properties',
  trackedProperties: 'Tracked Properties',
  trackedPropertyDetail: 'Tracked Property Detail',
  affordabilitySearch: 'Affordability Search',
  homeLoans: 'Home Loans',
  homeLoanRepaymentCalculator: 'Home Loans Repayment Calculator',
  homeLoanEquityCalculator: 'Home Loans Equity Calculator',
  formRenderer: 'Form Renderer',
} as const

type HeaderText = 'notification' | 'stateprofileuppertext' | 'myAccount' | 'myProperties'

/** The name of a screen or of a navigator inside another one. */
export type RouteName = (typeof RouteNames)[Exclude<keyof typeof RouteNames, HeaderText>]

export type ListingDetailsParams = {
  listingId: number | string
  saleMethod?: string
  pageUrl?: string
  isForBorrowingPowerCalculator?: boolean
}

/**
 * What the routes take, by name. Params that carry records of a higher layer are declared there,
 * by merging into this interface; until then the route takes any record.
 */
export interface RouteParams {
  [RouteNames.appStackTab]: NavigatorScreenParams<Tabs> | undefined
  [RouteNames.tabDiscover]: NavigatorScreenParams<DiscoverRoutes> | undefined
  [RouteNames.tabShortlist]: NavigatorScreenParams<ShortlistRoutes> | undefined
  [RouteNames.tabNotification]: NavigatorScreenParams<NotificationRoutes> | undefined
  [RouteNames.tabMyProperties]: NavigatorScreenParams<MyPropertiesRoutes> | undefined
  [RouteNames.tabMyAccount]: NavigatorScreenParams<MyAccountRoutes> | undefined

  [RouteNames.homeScreen]: { tabType?: string; topTab?: string } | undefined
  [RouteNames.saved]: undefined
  [RouteNames.notificationScreen]: undefined
  [RouteNames.trackedProperties]: undefined
  [RouteNames.myAccountScreen]: undefined

  [RouteNames.loginOptions]: undefined
  [RouteNames.signIn]: undefined
  [RouteNames.otp]: { email: string }
  [RouteNames.signInDetails]: { email: string }

  [RouteNames.listingDetails]: ListingDetailsParams
  [RouteNames.subUrbScreen]: { state: string; postcode: string; name: string }
  [RouteNames.councilScreen]: { slug: string } | { state: string; lgaName: string }
  [RouteNames.stateScreen]: { code: string }
  [RouteNames.agencyProfile]: { id: number | string; resetScroll?: boolean }
  [RouteNames.agentDetail]: { id: number | string; saleMethod?: string }
  [RouteNames.agentSearch]:
    | {
        /** Without it the screen ignores all others. */
        useRouteParams?: boolean
        state?: string
        lgaName?: string
        suburb?: string
        postcode?: string
        searchKeyword?: string
        suburbNameSlug?: string
        activeTab?: 'agents' | 'agencies'
        sort?: string
        propertyTypes?: string[]
      }
    | undefined
  [RouteNames.trackedPropertyDetail]: { trackId: number | string }
  [RouteNames.enquireAndOffers]: { selectedTab?: number } | undefined
  [RouteNames.affordabilitySearch]:
    | { budgetRange?: [number, number]; skipStep1?: boolean }
    | undefined
  [RouteNames.auctionHome]: undefined
  [RouteNames.findAnAgentHome]: undefined
  [RouteNames.locationScreen]: undefined
  [RouteNames.priceListingSearch]: undefined
  [RouteNames.moreScreen]: undefined
  [RouteNames.myProfile]: undefined
  [RouteNames.searchAndAlerts]: undefined
  [RouteNames.accountSetting]: undefined
  [RouteNames.homeLoans]: undefined
  [RouteNames.homeLoanRepaymentCalculator]: undefined
  [RouteNames.homeLoanEquityCalculator]: undefined
}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object | undefined

/** The param list of every navigator; each registers its own part of the names. */
export type Routes = { [Name in RouteName]: ParamsOf<Name> }

type Tabs = Pick<
  Routes,
  'TabDiscover' | 'TabShortlist' | 'TabNotification' | 'TabMyProperties' | 'TabMyAccount'
>
type DiscoverRoutes = Pick<Routes, 'HomeScreen' | 'Listing Search'>
type ShortlistRoutes = Pick<Routes, 'Shortlist'>
type NotificationRoutes = Pick<Routes, 'Notification Screen' | 'Notification Detail'>
type MyPropertiesRoutes = Pick<Routes, 'Tracked Properties'>
type MyAccountRoutes = Pick<Routes, 'My Account Screen'>
