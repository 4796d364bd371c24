import type { AddressParts, ListingRecord, NewsArticleRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { RecentlyViewedEntry, RecentlyViewedItem } from './recently-viewed-items'

/** A listing as the home page features it. */
export type FeaturedListing = Partial<ListingRecord>

/** A listing, a new development or an estimate that the user has looked at. */
type ViewedItem = RecentlyViewedItem &
  AddressParts &
  Omit<FeaturedListing, keyof RecentlyViewedItem | 'entityType' | 'id' | 'images'> & {
    id?: number
    entityType?: string
    title?: string
    projectSlug?: string
    bedroomText?: string
    bathroomText?: string
    carparkText?: string
    landArea?: number
    sponsor?: Loose<{ agencyId: number }>
  }

export type ViewedEntry = RecentlyViewedEntry<ViewedItem>

export type HomePageRecord = {
  featuredListings?: FeaturedListing[]
  articles?: { news?: NewsArticleRecord[] }
  recentlyViewedListings?: ViewedItem[]
}

/** The answer with its recently viewed items ready to be drawn; some places may be empty. */
export type HomePage = HomePageRecord & {
  transformDataRecentlyViewedLogin?: Maybe<ViewedEntry>[]
}
