import './debugging'
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit'
import { listingSrReducer } from '#/core'
import { accountSettingReducer } from '#/features/account/account-setting-slice'
import { loginReducer } from '#/features/account/login-slice'
import { myAccountReducer } from '#/features/account/my-account-slice'
import { agencyFilterReducer } from '#/features/agents/agency-filter-slice'
import { findAgentReducer } from '#/features/agents/find-agent-slice'
import { auctionReducer } from '#/features/auctions/auction-slice'
import { estimationReducer } from '#/features/estimates/estimation-slice'
import { trackedPropertiesReducer } from '#/features/estimates/tracked-properties-slice'
import { listingReducer } from '#/features/forms/fields/suburb-search-slice'
import { homeReducer } from '#/features/home/home-slice'
import { locationReducer } from '#/features/locations/location-slice'
import { suburbReducer } from '#/features/locations/suburb-slice'
import { listingSrMapReducer } from '#/features/map/map-slices'
import { mapReducer, projectProfileReducer } from '#/features/map/unread-slices'
import { notificationReducer } from '#/features/notifications/notification-slice'
import { listingSearchAuctionReducer } from '#/features/results/days/auction-slice'
import { listingSearchInspectionReducer } from '#/features/results/days/inspection-slice'
import { listingSearchListReducer } from '#/features/results/list/listing-search-list-slice'
import {
  photoGalleryReducer,
  priceFilterReducer,
  savedPropertiesReducer,
} from '#/features/results/unread-slices'
import { enquireAndOffersReducer } from '#/features/saved/enquire-and-offers-slice'
import { mspReducer } from '#/features/saved/msp-slice'
import { searchAndAlertsReducer } from '#/features/saved/search-and-alert-slice'
import { filterReducer } from '#/features/search/filter-slice'
import { listingSearchReducer } from '#/features/search/listing-search-slice'
import { sessionEnded } from '#/shell/session/session-end'
import { clDisclaimersReducer } from '#/shell/store/disclaimers-slice'
import { globalReducer } from '#/shell/store/global-slice'
import { netInfoReducer } from '#/shell/store/net-info-slice'
import { splashReducer } from '#/shell/store/splash-slice'

const slices = combineReducers({
  suburb: suburbReducer,
  location: locationReducer,
  listing: listingReducer,
  estimation: estimationReducer,
  login: loginReducer,
  Home: homeReducer,
  findAgent: findAgentReducer,
  auction: auctionReducer,
  listingSearch: listingSearchReducer,
  listingSearchList: listingSearchListReducer,
  listingSearchAuction: listingSearchAuctionReducer,
  listingSearchInspection: listingSearchInspectionReducer,
  global: globalReducer,
  myAccount: myAccountReducer,
  priceFilter: priceFilterReducer,
  photoGallery: photoGalleryReducer,
  savedProperties: savedPropertiesReducer,
  searchAndAlert: searchAndAlertsReducer,
  trackedProperties: trackedPropertiesReducer,
  MSP: mspReducer,
  enquireAndOffers: enquireAndOffersReducer,
  Map: mapReducer,
  ClDisclaimers: clDisclaimersReducer,
  listingSrMap: listingSrMapReducer,
  listingSr: listingSrReducer,
  projectProfile: projectProfileReducer,
  filter: filterReducer,
  accountSetting: accountSettingReducer,
  agencyFilter: agencyFilterReducer,
  notification: notificationReducer,
  splash: splashReducer,
  netInfo: netInfoReducer,
})

/** Only what belongs to the device outlives a session: the next user finds nothing of the last. */
const reducer = (state: ReturnType<typeof slices> | undefined, action: UnknownAction) => {
  if (!state || !sessionEnded.match(action)) return slices(state, action)
  const fresh = slices(undefined, action)
  const { splash, netInfo, notification, login } = state
  return {
    ...fresh,
    splash,
    netInfo,
    notification: { ...fresh.notification, notificationAllowed: notification.notificationAllowed },
    login: { ...fresh.login, isAppVersionIsNotUpdated: login.isAppVersionIsNotUpdated },
  }
}

export const store = configureStore({
  reducer,
  middleware: (defaults) =>
    defaults({
      serializableCheck: false,
      // The map object changes inside.
      immutableCheck: { ignoredPaths: ['listingSr.srMapInstance'] },
    }),
  devTools: false,
})
