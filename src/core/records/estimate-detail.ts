import type { PartnerDisclaimer } from '#/shell/partner-disclaimer'
import type { SuburbTrendRecord } from '../suburb-trends/records'
import type { EFollowPropertyRelationship } from '../tracking/records'
import type { AddressParts, GeoPoint } from './address'
import type { Loose } from './api-record'
import type {
  ChildcareService,
  NearbySchoolLists,
  PlanningZoneRecord,
  PocketInsights,
} from './surroundings'

/** A sale or a lease of a home, as its history lists it. */
export type HistoryEntry = Loose<{
  /** As it is shown. */
  date: string
  /** One of the codes of `getTransactionStatus`. */
  transactionStatus: number
  /** Null when it is not disclosed. */
  price: number
  agencyName: string
}>

/** A home like that of an estimate, sold or for sale. */
export type ComparableSale = AddressParts &
  Loose<{
    seoSlug: string
    address: string
    gnafId: string
    price: number
    priceText: string
    bedrooms: number
    bathrooms: number
    carparks: number
    landSize: number
    sourcePropertyType: string
    /** The name that its pictures lie under, where that is not the address. */
    imageUrlSlug: string
    korOrClImg: Loose<{ photo: string }>
    photos: readonly string[]
  }>

/** A listing in the suburb of an estimate. */
export type SimilarListing = Loose<{
  id: number
  saleMethod: string
  rank: string
  agency: Loose<{ logoFileName: string; brandColour: string }>
  image: string
  priceText: string
  fullAddress: string
  bedrooms: number
  bathrooms: number
  totalCarSpaces: number
  /** In square metres. */
  sqm: number
  sourcePropertyType: string
}>

export type PropertyPictures = Loose<{
  photo: string
  coreLogic: string
  google: string
  satellite: string
}>

/** A property around the one of an estimate page. */
export type NearbyProperty = Loose<{
  slug: string
  addressText: string
  fullAddress: string
  gnafId: string
  location: Loose<{ lat: number; lon: number }>
  latitude: number
  longitude: number
  korImage: readonly string[]
  clImage: readonly string[]
  image: PropertyPictures
  images: readonly string[]
  suburbName: string
  streetName: string
  state: string
  postcode: string
}>

/** The home before or after that of an estimate, in the same street. */
export type Neighbour = NearbyProperty & AddressParts

export type OnMarketListing = Loose<{
  id: number
  agencyId: number
  saleMethod: string
  status: string
  rank: string
  state: string
  suburbName: string
  postcode: string
  streetName: string
  propertyTypes: readonly string[]
}>

export type Sponsor = Loose<{
  agencyId: number
  agencyName: string
  logoResultsUrl: string
  /** A hex colour without "#". */
  agencyBackgroundColor: string
}>

/** What is known about a home and its value. A record without any field stands for no home. */
export type OrbelDetailRecord = Loose<{
  _id: string
  /** Names the home in addresses of pages and pictures. */
  seoSlug: string
  gnafId: string
  fullAddress: string
  streetAddress: string
  streetName: string
  suburbName: string
  postcode: string
  state: string
  city: string
  lgaName: string
  sa1Code: string
  location: Partial<GeoPoint>
  propertyType: string
  sourcePropertyType: string
  bedrooms: number
  bathrooms: number
  carSpaces: number
  /** In square metres. */
  landArea: number
  landPricePerSqm: number
  /** A bound of 0 stands for no estimate. */
  avmEstimate: Loose<{ avmLow: number; avmHigh: number; avmConfidenceBand: string }>
  /** When the estimate was made, as it is shown. */
  updatedAt: string
  calculatorDisplayValue: Loose<{ propertyValue: number }>
  /** The page of an address without an estimate of its own. */
  isAlternatePage: boolean
  onMarketListing: OnMarketListing
  sponsor: Sponsor
  history: readonly HistoryEntry[]
  avmProperties: readonly ComparableSale[]
  similarProperties: Loose<{ listings: readonly SimilarListing[]; listingSrPageLink: string }>
  nearByProperties: readonly Neighbour[]
  previousProperty: Neighbour
  nextProperty: Neighbour
  /** Under which the user tracks the home. */
  trackId: number
  propertyRelationship: EFollowPropertyRelationship
  images: Loose<{ photos: readonly string[]; otherPhotos: readonly string[] }>
  image: Loose<{ coreLogic: string }>
  /** A description that was written by a program. */
  pyloGraph: string
  nearbySchools: NearbySchoolLists
  PocketInsights: PocketInsights
  zoningDetails: PlanningZoneRecord
  childcareData: readonly ChildcareService[]
  suburbMonthlyYearlyTrend: SuburbTrendRecord
  /** What the user's last borrowing-power calculation gave. */
  borrowingPowerCalculatorDetails: Loose<{
    borrowingAmount: number
    monthlyRepaymentAmount: number
    repaymentYears: number
    /** JSON. */
    calculatorMetrics: string
  }>
  /** The partner's texts for the state of the home; added by the app. */
  clDisclaimers: PartnerDisclaimer
}>
