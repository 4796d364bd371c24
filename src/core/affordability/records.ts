import type { Corners, ListingPinRecord } from '../records'
import type { SuburbTrendPoint } from '../suburb-trends/records'

/** Something the map can frame; an empty list stands for no box. */
export type Boxed = { bboxCoordinates?: Corners | readonly [] }

export type StateOption = {
  /** The state's code in small letters. */
  value: string
  label: string
  bboxCoordinates: Corners
}

export type TourismRegion = Boxed & { id: number | string; tourismRegionName: string }

export type AffordabilitySuburb = Boxed & {
  suburbId: number
  suburbName: string
  postcode?: string
  /** The state's code in capitals. */
  state?: string
  lgaName?: string
  listingCount?: number
}

export type SuburbsWithListingCount = {
  data: {
    /** The suburbs that fit the budget and the needs; `total` counts them. */
    suburbListingCount: { data: AffordabilitySuburb[]; total: number }
    /** All suburbs of the region. */
    totalSuburbs: number
  }
}

/** A home for sale, or a new development, whose page is at `url`. */
export type AffordabilityListing = Omit<ListingPinRecord, 'isListing'> & {
  url?: string
  agencySource?: string
}

export type SuburbTrendsMetrics = Partial<{
  medianPrice: number
  entryLevelPrice: number
  highEndPrice: number
  /** In percent, as is the yield. */
  last12MonthsGrowth: number
  last12MonthsRentalYield: number
  last12MonthsRentalMedianWeeklyPrice: number
  soldYearTrends: SuburbTrendPoint[]
  soldMonthTrends: SuburbTrendPoint[]
}>

/** The counts that start with "filter" are of homes within the budget and the needs. */
export type ListingCountMetrics = Partial<{
  totalSaleCount: number
  filterSaleCount: number
  totalSoldCount: number
  filterSoldCount: number
  totalLeaseCount: number
}>

export type SuburbDetailResponse = {
  data: {
    suburbTrendsMetrics: SuburbTrendsMetrics
    listingCountMetrics: ListingCountMetrics
    surroundingSuburbs: AffordabilitySuburb[]
    listings: { data: AffordabilityListing[]; total?: number | string }
  }
}
