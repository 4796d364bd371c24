import type { LocationRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { ListingAddress } from '#/ui/display/common-helpers'

/** How the auctions of a week ended, in the whole state or in one suburb. */
export type AuctionWeekRecord = Loose<{
  /** "67.5%" */
  clearanceRate: string
  soldAtAuction: number
  soldBeforeAuction: number
  passedIn: number
}>

export type AuctionLandingRecord = Loose<{ mostRecentWeek: AuctionWeekRecord }>

export type NeighbouringSuburbRecord = Loose<{
  suburbName: string
  state: string
  postcode: string
  locationId: number
}>

export type AuctionLocationRecord = Loose<
  Pick<LocationRecord, 'suburbName' | 'state' | 'postcode' | 'lgaName' | 'city'> & {
    locationId: number
    locationType: string
    profile: Loose<{ images: readonly Maybe<Loose<{ fileName: string }>>[] }>
    neighbouringSuburbsDetail: readonly NeighbouringSuburbRecord[]
  }
>

/** A home that was up for auction. */
export type AuctionSaleRecord = Loose<{
  id: number
  /** Its listing, in digits. */
  korRecordID2: string
  /** Only a home that still has a page can be opened. */
  listingDetailUrl: string
  propertyImageUrl: string
  unitNumber: string
  streetNumber: string
  street: string
  /** "Street", "Rd" */
  streetExt: string
  state: string
  postcode: string
  /** "25-11-2023 12:00:00 PM" */
  soldDateHR: string
  /** A PNG picture in base64: the data partner keeps prices from being read by machines. */
  soldPrice: string
  methodText: string
  agent: string
  propertyType: string
  bedrooms: number

  // For the tracker alone.
  entityType: string
  projectSlug: string
  saleMethod: string
  rank: string
  agencyId: number
  agentId: number | readonly number[]
  city: string
  bathrooms: number
  carparks: number
  primaryPropertyType: string
  propertyTypes: readonly string[]
  bedroomText: string
  bathroomText: string
  carparkText: string
  listingSource: string
  agencySource: string
}>

/** A home or, where there is a title, a new development that is for sale. */
export type HomeForSaleRecord = ListingAddress &
  Loose<{
    title: string
    heroImageUrl: string
    imageUrlSlug: string
    priceText: string
    bedrooms: number
    bathrooms: number
    carparks: number
    listingDetailUrl: string
  }>

/** What a suburb's latest week of auctions brought, and what else there is to see in it. */
export type SuburbAuctionRecord = Loose<{
  /** Empty when nothing is known. */
  Suburb: string
  SuburbResults: readonly AuctionSaleRecord[]
  locationRecords: AuctionLocationRecord
  auctionResultSummary: Loose<{
    isShowAuctionStats: boolean
    lastRefreshedDataAt: string
    mostRecentWeek: AuctionWeekRecord
  }>
  listings: readonly HomeForSaleRecord[]
  findAgentUrl: string
}>

export type AuctionResultsRecord = Loose<{
  auctionResults: Loose<{ WeeklyResultsList: readonly SuburbAuctionRecord[] }>
}>
