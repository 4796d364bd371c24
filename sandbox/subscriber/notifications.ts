import type { Listing } from '../country/listings'
import { listingWithAgent } from './saved-items'
import type { SavedSearch } from './saved-searches'

export type NotificationType =
  | 'single-saved-search-listing'
  | 'multiple-saved-search-listings'
  | 'single-shortlist-listing'
  | 'multiple-shortlist-listings'

export type Notification = {
  id: string
  type: NotificationType
  title: string
  body: string
  listings: Listing[]
  search?: SavedSearch
  sentAt: string
  readAt?: string
}

/** As many as a row of the inbox has room for. */
const MOST_THUMBNAILS = 5

/** A notification about one home shows its rooms, one about several the fronts of all. */
function picturesOf({ listings }: Notification) {
  const records = listings.map(listingWithAgent)
  const [only] = records.length === 1 ? records : []
  if (only) {
    return (only.images ?? []).map(({ url }) => ({ url, imageUrlSlug: only.imageUrlSlug }))
  }
  return records.flatMap(({ heroImageUrl: url, imageUrlSlug }) =>
    url ? [{ url, imageUrlSlug }] : [],
  )
}

export function inboxRecord(notification: Notification) {
  const { id, type, title, body, sentAt, readAt } = notification
  const pictures = picturesOf(notification)
  // The first picture of a single home leads the row.
  const leading = notification.listings.length === 1 ? 1 : 0
  return {
    id,
    notificationType: type,
    title,
    body,
    createdAt: sentAt,
    ...(readAt ? { readAt } : {}),
    listingImages: pictures.slice(0, leading + MOST_THUMBNAILS),
    imageCount: pictures.length,
  }
}

export const notificationDetail = ({ listings, search }: Notification) => ({
  listings: listings.map(listingWithAgent),
  ...(search ? { searchCriteria: search, savedSearchUrl: search.saveSearchUrl } : {}),
})

/** What a push message about the notification carries. */
export const pushData = ({ id, type, title, body }: Notification) => ({
  notificationId: id,
  notificationType: type,
  title,
  body,
})
