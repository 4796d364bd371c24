/** What a notification is about; the single types concern one home, whose picture leads the row. */
export const NotificationType = {
  singleSavedSearchListing: 'single-saved-search-listing',
  multipleSavedSearchListings: 'multiple-saved-search-listings',
  multipleShortlistListings: 'multiple-shortlist-listings',
  singleShortlistListing: 'single-shortlist-listing',
} as const
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType]

/** Why the inbox reloads. */
export const NotificationStatus = { pageLoad: 'pageLoad', pullRefresh: 'pullRefresh' } as const
export type NotificationStatus = (typeof NotificationStatus)[keyof typeof NotificationStatus]

/** What made the device register for push messages. */
export const RegisterDeviceFromWhere = {
  whenInitialize: 'whenInitialize',
  whenLogin: 'whenLogin',
  whenRefreshToken: 'whenRefreshToken',
} as const
export type RegisterDeviceFromWhere =
  (typeof RegisterDeviceFromWhere)[keyof typeof RegisterDeviceFromWhere]

export const NotificationAppState = { foreground: 'foreground', background: 'background' } as const
export type NotificationAppState = (typeof NotificationAppState)[keyof typeof NotificationAppState]
