import type {
  AreaStatistics,
  ChildcareService,
  Figure,
  NearbySchoolLists,
  PocketInsights,
} from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { SuburbTrendRecord } from '#/core/suburb-trends/records'

/** A home that is for sale or for rent in a place. */
export type RecentListingRecord = Loose<{
  listingUrl: string
  image: string
  imageUrlSlug: string
  address: string
  price: number | string
  bed: number
  bath: number
  car: number
  propertyType: string
  saleMethod: string
  status: string
  listingSource: string
}>

export type PlaceListings = Loose<{
  sale: readonly RecentListingRecord[]
  lease: readonly RecentListingRecord[]
}>

type Profile = {
  headline: string
  description: string
  /** By position, for the sections of the page. */
  images: readonly Maybe<Loose<{ fileName: string }>>[]
}

export type SuburbStreetRecord = Loose<{ streetName: string; streetSlug: string }>

export type LocalAgencyRecord = { id: number } & Loose<{
  name: string
  /** Where in the suburb it is. */
  streetName: string
  image: string
  /** With or without a "#" in front. */
  brandColour: string
  numberOfSoldListings: number
  numberOfBuyListings: number
  numberOfRentListings: number
  agencySource: string
}>

/** The names of the places come in capitals. */
export type SuburbProfileRecord = Loose<{
  Suburb: string
  PostCode: string
  State: string
  city: string
  lgaName: string
  suburbId: number
  profile: Loose<Profile>
  SuburbMapImgUrl: string
  streets: readonly SuburbStreetRecord[]
  agencies: readonly LocalAgencyRecord[]
  PocketInsights: PocketInsights
  listings: PlaceListings
  nearbySchoolsKor: NearbySchoolLists
  /** Of houses, then of apartments and units. */
  suburbMonthlyYearlyTrend: readonly (SuburbTrendRecord | null)[]
  childcareData: readonly ChildcareService[]
}>

/** A way to the profile of a place. A page has more for the places that it lists than another. */
export type ProfileLinkRecord = Loose<{
  id: number
  name: string
  headline: string
  /** The path of its page on the web site. */
  slug: string
  profileSlug: string
  /** Of a state. */
  code: string
  /** Of the state around it. */
  state_code: string
  state: string
  lgaName: string
  suburbCount: number
  buy_count: number
  rent_count: number
  lgas: readonly ProfileLinkRecord[]
}>

export type StateProfileRecord = Loose<{
  id: number
  state: string
  name: string
  synopsis: string
  description: string
  cities: readonly ProfileLinkRecord[]
  lgas: readonly ProfileLinkRecord[]
}>

export type CityProfileRecord = Loose<{
  id: number
  name: string
  city: string
  state: string
  headline: string
  synopsis: string
  description: string
  lgas: readonly ProfileLinkRecord[]
}>

/** Medians over time, paired by their place in the lists. */
export type MedianSeries = Loose<{
  SortLabels: readonly string[]
  Series: readonly Maybe<number>[]
}>

export type CouncilTrendRecord = Loose<{
  MedianSalePrice: MedianSeries
  /** Of a week. */
  MedianRentalPrice: MedianSeries
  LatestMedianPrice: number | string
  LatestMedianLease: number | string
}>

export type CouncilWages = Loose<{
  Labels: readonly string[]
  LgaValues: Loose<{ Values: readonly Figure[] }>
}>

export type CouncilSuburbRecord = Loose<{
  suburbName: string
  state: string
  postcode: string
  city: string
}>

export type CouncilProfileRecord = Loose<{
  LgaName: string
  LgaId: number
  State: string
  LgaMapImgUrl: string
  /** Its second description is about the property market. */
  profile: Loose<Profile & { description2: string }>
  LgaTrends: Loose<{
    LocalityTrendsHouse: CouncilTrendRecord
    LocalityTrendsApartmentAndUnit: CouncilTrendRecord
  }>
  listings: PlaceListings
  PocketInsights: Loose<{ AreaStatistics: AreaStatistics; Wages: CouncilWages }>
  suburbs: readonly CouncilSuburbRecord[]
  nearbySchoolsKor: NearbySchoolLists
  /** Goes before the other list where there is one. */
  nearbySchools: NearbySchoolLists
}>
