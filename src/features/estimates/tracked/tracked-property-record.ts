import type { NewsArticleRecord, OrbelDetailRecord, Sponsor } from '#/core/records'
import type { Loose } from '#/core/records/api-record'
import type { SuburbTrendRecord } from '#/core/suburb-trends/records'

/** A home on the list of those that the user tracks. */
export type TrackedPropertyRecord = Loose<{
  trackId: number
  seoSlug: string
  gnafId: string
  fullAddress: string
  /** A slug, like the name of the suburb. */
  streetAddress: string
  suburbName: string
  state: string
  postcode: string
  location: Loose<{ latitude: number; longitude: number }>
  images: TrackedPropertyImages
  isAlternatePage: boolean
  propertyRelationship: string
  isOnMarket: boolean
  onMarketListing: Loose<{ saleMethod: string }>
  avmEstimate: Loose<{ avmLow: number; avmHigh: number; avmConfidenceBand: string }>
  /** As it is shown. */
  updatedAt: string
  /** What a bank would lend on the home, less what is owed on it. */
  usableEquity: number
}>

/** File names or paths, by where the pictures come from. */
export type TrackedPropertyImages = Loose<{
  photos: string | readonly string[]
  google: string
  coreLogic: string
  satellite: string
}>

/** The answer with all homes that the user tracks. */
export type TrackedPropertyList = Loose<{
  result: readonly TrackedPropertyRecord[]
  articles: readonly NewsArticleRecord[]
}>

/** The page of one tracked home. */
export type TrackedPropertyDetailRecord = Loose<{
  propertyDetail: OrbelDetailRecord
  trackedPropertyInfo: TrackedPropertyInfo
  /** The agency that pays to stand beside the home. */
  sponsoredAgency: SponsoredAgency
  suburbTrendsMetrics: SuburbTrendRecord
  /** Those of the sponsoring agency. */
  agents: readonly TrackedPropertyAgent[]
  /** With a sponsoring agency the first one is its own record. */
  agencies: readonly TrackedPropertyAgency[]
  articleDetails: readonly NewsArticleRecord[]
  comparableSoldListings: readonly SoldListing[]
}>

export type TrackedPropertyInfo = Loose<{
  trackId: number
  gnafId: string
  propertyRelationship: string
  /** What the equity calculator was left at. */
  propertyValue: number
  loanBalance: number
  isTolvPropertyValue: boolean
}>

export type SponsoredAgency = Sponsor &
  Loose<{ agencyFontColor: string; absoluteUrl: string; agencySource: string }>

export type TrackedPropertyAgent = Loose<{
  id: number
  agentFullName: string
  firstName: string
  lastName: string
  position: string
  agentPhotoFileName: string
  phone: string
  agentUrl: string
  /** Leads the sales. */
  isPrimaryContact: boolean
  stats: Loose<{
    /** In the suburb. */
    soldListingCount: number
    /** In all suburbs. */
    totalSoldListingCount: number
  }>
}>

export type TrackedPropertyAgency = Loose<{
  id: number
  name: string
  address: string
  url: string
  logoFileName: string
  brandColour: string
  brandContrastColour: string
  postcode: string
  city: string
  state: string
  lgaName: string
  suburbName: string
  agencySource: string
  numberOfSoldListings: number
  numberOfBuyListings: number
}>

/** A home like the tracked one that was sold. */
export type SoldListing = Loose<{
  /** Of its page on the site. */
  url: string
  heroImageUrl: string
  fullAddress: string
  bedrooms: number
  bathrooms: number
  carParks: number
  isPriceHidden: boolean
  priceFrom: number
  priceTo: number
  soldPrice: number | string
  isSoldPriceHidden: boolean
  daysOnMarket: number
}>
