import type { EAffordabilityTag } from '../enums'
import type { AddressParts, GeoPoint } from './address'

export type ListingStatus =
  'On Market' | 'Under Contract' | 'Sold' | 'Leased' | 'Withdrawn' | 'Coming Soon'

export type ListingRank = 'Basic' | 'Standard' | 'Feature' | 'Premium'

export type AgencySummary = {
  id?: number
  name?: string
  slug?: string
  logoFileName?: string
  brandColour?: string
  brandContrastColour?: string
  address?: string
  addressLine1?: string
  addressLine2?: string
  suburbName?: string
  hideAddress?: boolean
  agencyProfileLink?: string
  agencySource?: string
}

export type AgentSummary = {
  id?: number
  firstName?: string
  lastName?: string
  agentPhotoFileName?: string
}

/** What the results can be sorted by; listings, projects and pins all carry it. */
export type SortKeys = {
  weightage?: number
  priceFrom?: number | null
  rentPerWeek?: number
  /** A number, or the same number as text. */
  soldPrice?: number | string
  isPriceHidden?: boolean
  isSoldPriceHidden?: boolean
  createdAt?: string
  updatedAt?: string
  soldAt?: string
}

/** Set on the device from the user's own lists, never sent. */
export type UserFlags = {
  isShortListed?: boolean
  note?: string
  noteId?: number
  isRecentlyViewed?: boolean
}

export type ListingRecord = AddressParts &
  SortKeys &
  UserFlags & {
    id: number
    entityType: 'listing'
    status?: ListingStatus
    saleMethod?: 'Sale' | 'Lease' | 'Sold' | 'Auction'
    rank?: ListingRank
    priceText?: string | null
    location?: GeoPoint
    bedrooms?: number
    bathrooms?: number
    carparks?: number
    landSize?: number
    landSizeSystem?: string | null
    landSizeInSqm?: number
    primaryPropertyType?: string
    propertyTypes?: string[]
    sourcePropertyType?: string
    isNewConstruction?: boolean
    isHomeAndLand?: boolean
    /** Paths of three segments; the third is the file name. */
    images?: { url?: string }[]
    heroImageUrl?: string
    imageUrlSlug?: string
    listingDetailLink?: string
    updatedText?: string
    auctionAt?: string
    inspections?: { startAt?: string; endAt?: string }[]
    agency?: AgencySummary
    agencyId?: number
    agents?: AgentSummary[]
    agentId?: number[]
    listingSource?: string
    sa1Code?: string
    affordabilityTag?: EAffordabilityTag
  }
