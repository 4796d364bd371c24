import type { AgentSummary, ListingRecord, LocationRecord, MapBox } from '#/core/records'

/** The data of a push message: texts only, and more of them than are named here. */
export type PushNotificationData = {
  notificationId?: string
  notificationType?: string
  title?: string
  body?: string
  [field: string]: string | undefined
}

/** One row of the inbox. */
export type NotificationHistoryItem = {
  id: number | string
  notificationType: string
  title?: string
  body?: string
  /** Missing while the notification is unread. */
  readAt?: string
  createdAt?: string
  listingImages?: { url?: string; imageUrlSlug?: string }[]
  /** May exceed the pictures sent. */
  imageCount?: number
}

export type NotificationListing = ListingRecord & {
  agent?: AgentSummary[]
  projectSlug?: string
}

export type SavedSearchCriteria = Partial<MapBox> & {
  locations?: LocationRecord[]
  saleMethod?: string
  priceFrom?: number | null
  priceTo?: number | null
  bedrooms?: number
  bathrooms?: number
  carSpaces?: number
  carparks?: number
  /** The search's page on the web site. */
  saveSearchUrl?: string
}

/** What the open notification is about; the search is there for notifications of a saved one. */
export type NotificationDetailsRecord = {
  listings?: NotificationListing[]
  searchCriteria?: SavedSearchCriteria
  savedSearchUrl?: string
}
