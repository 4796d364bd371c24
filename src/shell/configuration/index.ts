import { cdnPath, settings } from '#/platform/settings'

const siteUrl = settings.siteUrl

export const isDevelopment = settings.ENV === 'development'

export const appName = 'KorMobileApp'
export const deepLinkUrl = 'tarnwick://'
export const pushNotificationAction = 'push-notification-action'
export const pushNotificationActionUrl = `${deepLinkUrl}${pushNotificationAction}?`
export const LOGIN_GUID_PATH = 'auth/loginSignup/login?guid'

export const { applicationId, playStoreUrl, appStoreUrl, dataDomeKey, mapTileServer, publicIpUrl } =
  settings

/** The partners that arrange home loans: where a call is booked, and who calls. */
export const homeLoanBrokers = {
  zadizi: { bookingUrl: settings.zadiziBookingUrl, staff: settings.zadiziBrokers.split(', ') },
  devad: { bookingUrl: settings.devadBookingUrl, staff: settings.devadBrokers.split(', ') },
} as const

/** The outside service that holds the brokers' booking pages. */
export const meetingScheduler = {
  siteUrl: settings.schedulerSiteUrl,
  embedScriptUrl: settings.schedulerEmbedScriptUrl,
} as const

export const apiConstants = {
  brixApiUrl: siteUrl,
  domainUrl: siteUrl,
  domainText: settings.domainText,
  pindleAPI: `${siteUrl}/api/pubui/`,
  socialCallbackURL: `${siteUrl}/api/pubui/login/social/callback`,
  oAuthServer: settings.oAuthServer,
  oAuthCognitoUserPoolClientId: settings.oAuthCognitoUserPoolClientId,
  imageBasePath: `${siteUrl}/halvostatic/images/`,
  imagePath: `${siteUrl}/halvostatic/images`,
  googleLocationImage: `${siteUrl}/halvostatic/google-map-image/`,
  googleApiImagePath: `${siteUrl}/halvostatic/images/google-map-image`,
  cdnPath,
  matomo: { phpUrl: settings.matomoUrl, siteId: 1 },
  clarityTrackingId: settings.clarityTrackingId,
  mapboxUrl: settings.mapboxUrl,
  mapboxSatelliteStyleUrl: settings.mapboxSatelliteStyleUrl,
  mapBox_primary_key: settings.mapBox_primary_key,
  suburbLargeGridId: settings.suburbLargeGridId,
  mapbox_suburb_large_grid_id: settings.mapbox_suburb_large_grid_id,
  brixApiKey: settings.brixApiKey,
  locationSearchApiKey: settings.locationSearchApiKey,
  makeAnOfferURL: settings.makeAnOfferURL,
  makeAnOfferAPIKey: settings.makeAnOfferAPIKey,
  repaymentCalculator: {
    interestRate: '5.42',
    investmentInterestRate: '5.59',
    interestOnlyRate: '6.18',
    investmentInterestOnlyRate: '5.78',
    loanTerm: '30',
    repaymentType: 'Principal & Interest',
    deposit: 20,
    minPropertyPrice: 50000,
    maxPropertyPrice: 20000000,
    minInterestRate: 1,
    maxInterestRate: 10,
  },
  equityCalculator: { minPropertyPrice: 50000, maxPropertyPrice: 20000000 },
} as const
