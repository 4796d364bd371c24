import type { AddressParts, GeoPoint } from './address'
import type { AgencySummary, AgentSummary, ListingStatus, SortKeys, UserFlags } from './listing'

/** One home inside a new development. */
export type ProjectChildRecord = AddressParts &
  UserFlags & {
    id: number
    /** The project it belongs to. */
    listingId?: number
    title?: string
    bedrooms?: number
    bathrooms?: number
    carparks?: number
    propertyType?: string
    priceFrom?: number | null
    priceText?: string | null
    isHidden?: boolean
    heroImageUrl?: string
    imageUrlSlug?: string
    landSize?: number
    landSizeSystem?: string | null
    listingDetailLink?: string
    developmentContactNo?: string
    inspections?: { startAt?: string; endAt?: string }[]
  }

export type ProjectRecord = AddressParts &
  SortKeys &
  UserFlags & {
    id: number
    entityType: 'project'
    title?: string
    projectSlug?: string
    developmentContactNo?: string
    status?: ListingStatus
    saleMethod?: 'Sale'
    rank?: 'Basic' | 'Standard' | 'Feature' | 'Premium'
    priceText?: string | null
    bedroomText?: string
    bathroomText?: string
    carparkText?: string
    location?: GeoPoint
    primaryPropertyType?: string
    propertyTypes?: string[]
    images?: { url?: string; imageUrlSlug?: string }[]
    /** A path of two segments; the second is the file name. */
    heroImageUrl?: string
    imageUrlSlug?: string
    listingDetailLink?: string
    inspections?: { startAt?: string; endAt?: string }[]
    /** Openings of every week; 0 is Sunday. */
    recurringInspections?: {
      weekDays?: (number | string)[]
      timeStart?: string
      timeEnd?: string
    }[]
    agency?: AgencySummary
    agencyId?: number
    agents?: AgentSummary[]
    agentId?: number[]
    properties?: ProjectChildRecord[]
  }
