import type { ESaveSearchFrequency } from '../enums'
import type { ListingRecord } from './listing'
import type { LocationRecord } from './location'
import type { ProjectRecord } from './project'
import type { MapBox } from './search'

/** What the shortlist adds to a listing, a new development or one home in it. */
type SavedFields = {
  itemType?: keyof Omit<SavedPropertiesRecord, 'friendsCount'>
  propertyType?: string
  note?: string
  /** The id of the note. */
  subscriberShortlistListingId?: number
  shortlistPropertyCreatedAt?: string
  /** Of one home in a new development. */
  childId?: number
  parentId?: number
  listingId?: number
  friendsInListing?: { firstName?: string }[]
}

export type SavedPropertyRecord = Omit<Partial<ListingRecord>, 'entityType'> &
  Omit<Partial<ProjectRecord>, 'entityType' | keyof ListingRecord> &
  SavedFields & { id: number; entityType?: 'listing' | 'project' }

export type SavedPropertiesRecord = {
  onMarketListings: SavedPropertyRecord[]
  soldListings: SavedPropertyRecord[]
  /** Estimates. */
  orbelProperties: SavedPropertyRecord[]
  /** How many friends share their shortlists with the user. */
  friendsCount?: number
}

/** A saved search as the back end lists it. */
export type SavedSearchRecord = Partial<MapBox> & {
  id: number
  saleMethod?: string
  /** "AI_SEARCH" was asked in words, which `content` holds. */
  alertType?: string
  content?: string
  sendAlert?: boolean
  sendFrequency?: ESaveSearchFrequency
  locations?: (LocationRecord & { street?: string })[]
  /** Names an area of the map that was searched instead of places. */
  mapAreaDisplayName?: string
  propertyTypes?: { id?: number; name?: string }[]
  priceFrom?: number | null
  priceTo?: number | null
  bedrooms?: number
  bathrooms?: number
  carSpaces?: number
  exactBeds?: boolean
  exactBaths?: boolean
  exactCars?: boolean
  landSizeFrom?: number
  landSizeTo?: number
  buildStatus?: string[]
  saveSearchUrl?: string
  GnafId?: string
}

/** A suburb whose weekly auction results the user is told of. */
export type AuctionAlertSuburb = Pick<
  LocationRecord,
  'displayText' | 'state' | 'locationType' | 'suburbName' | 'city' | 'lgaName' | 'postcode'
> & { locationId: number }

export type SavedSearches = { filters: SavedSearchRecord[]; subAucResults: AuctionAlertSuburb[] }
