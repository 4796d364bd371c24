import type { GeoPoint } from './address'
import type { Loose, Maybe } from './api-record'
import type { AgencySummary } from './listing'
import type { ListingDetailRecord } from './listing-detail'
import type { ProjectRecord } from './project'

/** Times of a certain day; each tells its own distance from UTC. */
export type ProjectOpening = {
  startAt?: string
  endAt?: string
  appointmentOnly?: boolean
  calenderUrl?: string
}

/** Times of every week, by the clock at the display suite; 0 is Sunday. */
export type WeeklyOpening = {
  weekDays?: (number | string)[]
  timeStart?: string
  timeEnd?: string
  appointmentOnly?: boolean
  calenderUrl?: string
}

export type DisplaySuite = Loose<{
  streetNumber: string | number
  streetName: string
  suburbName: string
  state: string
  postcode: string
}>

/** A new development as its page shows it, or one home in it. */
export type ProjectDetailRecord = Omit<
  ProjectRecord,
  'location' | 'inspections' | 'recurringInspections'
> & {
  location?: Partial<GeoPoint>
  agency?: AgencySummary & { hidePropertyReview?: boolean }
  inspections?: ProjectOpening[]
  recurringInspections?: WeeklyOpening[]
  /** Paths of two segments, like those of pictures; the second is the file name. */
  floorPlans?: { url?: string }[]
  /** The id of the clip. */
  videoURL?: string
  brochureUrl?: string
  updatedText?: string
  studyroomText?: string
  landSize?: number
  landSizeSystem?: string | null
  totalProperties?: number
  completionDate?: string
  staticMapUrl?: string
  descriptionTitle?: string
  /** HTML. */
  description?: string
  suppliers?: Loose<{ type: string; businessName: string }>[]
  displaySuite?: Maybe<DisplaySuite>
  partnerDisclaimersLogo?: string
  nearbySchoolsKor?: ListingDetailRecord['nearbySchoolsKor']
  childcareData?: ListingDetailRecord['childcareData']
  suburbMonthlyYearlyTrend?: ListingDetailRecord['suburbMonthlyYearlyTrend']
  suburbTrends?: ListingDetailRecord['suburbTrends']
  adProjectId?: number

  // Of one home in a development
  projectId?: number
  adPropertyId?: number
  parentPriceText?: string
  parentTitle?: string
  parentDetailLink?: string
  bedrooms?: number
  bathrooms?: number
  carparks?: number
}
