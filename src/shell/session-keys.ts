/** Keys of the texts that are kept across launches; `KOR_USER` is in the synchronous store. */
export const EMAIL_ID = 'userEmail'
export const TOKEN = 'token'
export const SUBSCRIBER_ID = 'subscriberID'
export const IS_LOGGED_IN = 'isLoggedIn'
export const HAS_NOTIFICATION = 'has_notification'
export const NOTIFICATION_ALLOWED = 'notification_allowed'
export const IS_DOWNLOADING = 'isOTADownloading'
export const KOR_USER = 'korUser'

/** What a sign-out removes from the asynchronous store. */
export const MULTI_REMOVE_KEYS = [EMAIL_ID, TOKEN, SUBSCRIBER_ID, IS_LOGGED_IN]

/** What the synchronous store holds of a user; the next one on the device must not find it. */
export const PERSONAL_KEYS = [
  KOR_USER,
  '__halvo_recentSearches',
  '__halvo_recently_viewed_new',
  '__halvo_lastSelectedSearch',
  '__halvo_compareProperties',
  '__halvo_consentInfo',
  'saveSearchCtaDismissedUrls',
  'affordability-search-state',
]
