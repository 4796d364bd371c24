/** The kind of client that runs the search. */
export const EAccessDeviceType = {
  MobileAppIOS: 'mobile-app-iOS',
  MobileAppAndroid: 'mobile-app-android',
  MobileWeb: 'mobile-web',
  Desktop: 'desktop',
} as const
export type EAccessDeviceType = (typeof EAccessDeviceType)[keyof typeof EAccessDeviceType]

export const ECookies = {
  uiNotificationCookie: 'uiNotificationCookie',
  BRIXTOKEN: 'BRIXTOKEN',
  DROSSELTOKEN: 'DROSSELTOKEN',
} as const
export type ECookies = (typeof ECookies)[keyof typeof ECookies]

/** The store key of the recently viewed homes of a signed-out user. */
export { RECENT_VIEWED_PROPERTY_KEY } from '#/shell/session-keys'

export const storageKeys = { recentSearchLocations: 'RECENT_SEARCH_LOCATIONS' } as const

/** Milliseconds. */
export const debounceDelayKeys = {
  delay: 100,
  twoHundredDelay: 200,
  threeHundredDelay: 300,
  mapInteractionDelay: 500,
  listingSrLocationSearchDelayForMobile: 400,
  listingSrLocationSearchDelayForDesktop: 300,
} as const

export const ANALYTICS = { BATCH_SIZE: 25, BATCH_INTERVAL_MS: 2500 } as const
