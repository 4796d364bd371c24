// Keys of the asynchronous store
export const EMAIL_ID = 'userEmail'
export const TOKEN = 'token'
export const SUBSCRIBER_ID = 'subscriberID'
export const IS_LOGGED_IN = 'isLoggedIn'
export const HAS_NOTIFICATION = 'has_notification'
export const NOTIFICATION_ALLOWED = 'notification_allowed'
export const IS_DOWNLOADING = 'isOTADownloading'

// Keys of the synchronous store
export const KOR_USER = 'korUser'
export const RECENT_SEARCHES_KEY = '__halvo_recentSearches'
export const RECENT_VIEWED_PROPERTY_KEY = '__halvo_recently_viewed_new'
export const LAST_SEARCH_KEY = '__halvo_lastSelectedSearch'
export const COMPARE_LIST_KEY = '__halvo_compareProperties'
export const CONSENT_KEY = '__halvo_consentInfo'
export const DISMISSED_REMINDERS_KEY = 'saveSearchCtaDismissedUrls'
export const AFFORDABILITY_STORAGE_KEY = 'affordability-search-state'

/** What a sign-out removes from the asynchronous store. */
export const MULTI_REMOVE_KEYS = [EMAIL_ID, TOKEN, SUBSCRIBER_ID, IS_LOGGED_IN]

/** What the synchronous store holds of a user; the next one on the device must not find it. */
export const PERSONAL_KEYS = [
  KOR_USER,
  RECENT_SEARCHES_KEY,
  RECENT_VIEWED_PROPERTY_KEY,
  LAST_SEARCH_KEY,
  COMPARE_LIST_KEY,
  CONSENT_KEY,
  DISMISSED_REMINDERS_KEY,
  AFFORDABILITY_STORAGE_KEY,
]
