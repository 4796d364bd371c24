import type { Loose, Maybe } from './api-record'

export type NearbySchoolRecord = Loose<{
  full_name: string
  /** "School", "TAFE" or "University". */
  kor_organisation_name: string
  school_level: string
  religion: string
  gender: string
  /** The kind of institute or course. */
  type: string
  suburb: string
  state_code: string
  postcode: string | number
  distanceInKm: number
  /** Whether the home lies in the school's catchment. */
  isZoned: boolean
  /** The site's page with the homes for sale in the school's catchment. */
  schoolSrUrl: string
}>

/** By the values of the education tabs. */
export type NearbySchoolLists = Readonly<Record<string, readonly NearbySchoolRecord[]>>

export type ChildcareService = Loose<{
  serviceName: string
  serviceType: string
  fullAddress: string
  serviceAddress: string
  careType: readonly string[]
  numberOfApprovedPlaces: number
}>

/** What may be built on the land of a home, and what threatens or protects it. */
export type PlanningZoneRecord = Loose<{
  /** The local government area. */
  lga: string
  zoning: Loose<{ label: string }>
  has_bushfire_overlay: boolean
  has_flood_overlay: boolean
  has_heritage_overlay: boolean
}>

/** Some come as texts. */
export type Figure = Maybe<number | string>

/** Names and figures, paired by their place in the lists. */
type Listed = Loose<{ Labels: readonly Maybe<string>[]; Values: readonly Figure[] }>
export type AreaShares = Readonly<Record<string, number>>
export type AreaBands = Loose<{
  Labels: readonly Maybe<string>[]
  SuburbValues: Loose<{ Name: string; Values: readonly Figure[] }>
}>

export type AreaStatistics = Loose<{
  AgeGroup: Listed
  Occupation: Listed
  /** By whom homes are owned, in percent. */
  Occupancy: AreaShares
  Households: AreaShares
}>

/** Who lives in a suburb. */
export type PocketInsights = Loose<{
  AreaStatistics: AreaStatistics
  Wages: AreaBands
  MortgageRepayments: AreaBands
}>
