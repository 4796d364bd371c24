import type { EListingStatus, ESaleMethod } from '#/urls'
import type { EAffordabilityTag } from '../enums'
import type { SuburbTrendRecord } from '../suburb-trends/records'
import type { GeoPoint } from './address'
import type { Loose, Maybe } from './api-record'
import type { ListingRecord } from './listing'
import type { Sent } from './sent'
import type {
  ChildcareService,
  NearbySchoolLists,
  PlanningZoneRecord,
  PocketInsights,
} from './surroundings'

type ListingAgency = Loose<{
  id: number
  name: string
  agencySource: string
  logoFileName: string
  brandColour: string
  hideMakeAnOffer: boolean
  hidePropertyReview: boolean
}>

export type ListingAgent = Loose<{
  id: number
  firstName: string
  lastName: string
  mobile: string
  email: string
  phone: string
  /** Callers get the office then. */
  isMobileHidden: boolean
  agentPhotoFileName: string
  agentProfileLink: string
}>

/** Times are those of the clock at the property, written "YYYY-MM-DD HH:mm:ss". */
export type InspectionRecord = Loose<{ startAt: string; endAt: string; calenderUrl: string }>
type AuctionRecord = Loose<{ date: string; calenderUrl: string }>

export type ListingInsights = Loose<{
  daysOnMarket: number
  onMarketDays: number
  averageDaysOnMarket: number
  medianRent: number
  medianRentPerWeek: number
  medianRentalPrice: number
  lastSoldPrice: number
  lastSoldDate: string
  yearBuilt: number
  priceUpdateHistory: Loose<{ counts: number }>
  priceComparison: Loose<{ priceDifferencePercentage: number; trend: string }>
  historicAdvertisedRent: Loose<{ lastLeasedPrice: number; lastLeasedDate: string }>
  similarPropertiesForSaleCount: number
  buyerInterests: Loose<{ percentage: number }>
  holdPeriod: Loose<{ soldListing: number }>
}>

type HomeEnergyRecord = Loose<{
  score: number
  scoreBenchmark: string
  confidenceBenchmark: string
  averageScoreForState: number
}>

/** An advertised home as its page shows it. */
export type ListingDetailRecord = Loose<{
  id: number
  status: EListingStatus
  saleMethod: ESaleMethod
  rank: string
  listingSource: string
  primaryPropertyType: string
  sourcePropertyType: string
  isNewConstruction: boolean
  isHomeAndLand: boolean
  priceText: string
  updatedText: string
  createdAt: string
  soldAt: string
  /** "YYYY-MM-DD HH:mm:ss" in UTC. */
  availableAt: string
  gnafId: string
  sa1Code: string | number
  affordabilityTag: EAffordabilityTag
  /** The advertisement that offers the same home now. */
  onMarketDetails: Loose<{
    id: number
    saleMethod: string
    rank: string
    state: string
    suburbName: string
    postcode: string
    streetName: string
    propertyTypes: readonly string[]
  }>
  withdrawnOrLeasedDetails: Loose<{ status: string }>
  /** The page of the home's estimate. */
  orbelUrl: string

  unitNumber: string
  streetNumber: string
  streetName: string
  streetAddress: string
  suburbName: string
  postcode: string
  state: string
  city: string
  lgaName: string
  isStreetHidden: boolean
  location: Partial<GeoPoint>
  staticMapUrl: string

  imageUrlSlug: string
  /** Paths of three segments, like those of floor plans; the third is the file name. */
  images: readonly Maybe<Loose<{ url: string }>>[]
  heroImageUrl: string
  floorPlans: readonly Maybe<Loose<{ fileName: string }>>[]
  videoURL: string
  virtualTourURL: string
  externalURL: string
  externalURL2: string
  statementOfInfo: readonly Maybe<Loose<{ fileName: string }>>[]

  bedrooms: number
  bathrooms: number
  carparks: number
  landSize: number
  landSizeSystem: string
  landPricePerSqm: number
  heading: string
  description: string
  featureList: readonly string[]
  inspections: readonly InspectionRecord[]
  auction: AuctionRecord

  agency: ListingAgency
  agencyId: number
  agentId: readonly number[]
  agents: readonly ListingAgent[]
  /** What else the agency offers. */
  similarListings: readonly Sent<ListingRecord>[]
  isHideBybAgency: boolean
  preApprovalDetails: Loose<{ hasPreApproval: string }>

  insights: ListingInsights
  listingInsights: Pick<
    ListingInsights,
    'daysOnMarket' | 'onMarketDays' | 'medianRent' | 'medianRentPerWeek' | 'medianRentalPrice'
  >
  suburbMonthlyYearlyTrend: SuburbTrendRecord &
    Loose<{ medianRent: number; medianRentalPrice: number }>
  suburbTrends: Loose<{ PocketInsights: PocketInsights }>
  nearbySchoolsKor: NearbySchoolLists
  childcareData: readonly ChildcareService[]
  zoningDetails: PlanningZoneRecord
  showHomeEnergyScore: boolean
  homeEnergyScore: HomeEnergyRecord
  beforeYouBuyReport: Loose<{ is_instigated: boolean; report_type: string }>
  /** What the user's last borrowing-power calculation gave. */
  borrowingPowerCalculatorDetails: Loose<{
    borrowingAmount: number
    monthlyRepaymentAmount: number
    repaymentYears: number
    /** JSON. */
    calculatorMetrics: string
  }>
  calculatorDisplayValue: Loose<{ propertyValue: number }>
}>
