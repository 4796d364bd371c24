import type {
  AffordabilityListing,
  AffordabilitySuburb,
  Boxed,
  SuburbDetailResponse,
  SuburbsWithListingCount,
  TourismRegion,
} from './records'

/** The back end may leave out anything. */
export type RegionsAnswer = { data?: { tourismRegions?: Partial<TourismRegion>[] } }

export type SuburbsAnswer = {
  data?: {
    suburbListingCount?: { data?: Partial<AffordabilitySuburb>[]; total?: number }
    totalSuburbs?: number
  }
}

export type SuburbDetailAnswer = {
  data?: Partial<Omit<SuburbDetailResponse['data'], 'surroundingSuburbs' | 'listings'>> & {
    surroundingSuburbs?: Partial<AffordabilitySuburb>[]
    listings?: { data?: Partial<AffordabilityListing>[]; total?: number | string }
  }
}

export const completeRegions = ({ data }: RegionsAnswer): TourismRegion[] =>
  (data?.tourismRegions ?? []).flatMap(({ id, tourismRegionName, ...rest }) =>
    id !== undefined && tourismRegionName ? { ...rest, id, tourismRegionName, ...boxOf(rest) } : [],
  )

export const completeSuburbs = ({ data }: SuburbsAnswer): SuburbsWithListingCount => ({
  data: {
    suburbListingCount: {
      data: toSuburbs(data?.suburbListingCount?.data),
      total: data?.suburbListingCount?.total ?? 0,
    },
    totalSuburbs: data?.totalSuburbs ?? 0,
  },
})

export const completeSuburbDetail = ({ data }: SuburbDetailAnswer): SuburbDetailResponse => ({
  data: {
    suburbTrendsMetrics: data?.suburbTrendsMetrics ?? {},
    listingCountMetrics: data?.listingCountMetrics ?? {},
    surroundingSuburbs: toSuburbs(data?.surroundingSuburbs),
    listings: { ...data?.listings, data: toListings(data?.listings?.data) },
  },
})

const toSuburbs = (suburbs: Partial<AffordabilitySuburb>[] = []): AffordabilitySuburb[] =>
  suburbs.flatMap(({ suburbId, suburbName, ...rest }) =>
    suburbId && suburbName ? { ...rest, suburbId, suburbName, ...boxOf(rest) } : [],
  )

/** Homes are only shown as markers, which need a place. */
const toListings = (listings: Partial<AffordabilityListing>[] = []): AffordabilityListing[] =>
  listings.flatMap(({ id, entityType = 'listing', ...rest }) =>
    id && rest.location?.lat && rest.location.lon ? { ...rest, id, entityType } : [],
  )

/** Part of a box would send the camera nowhere. */
function boxOf({ bboxCoordinates = [] }: Boxed): Boxed {
  const isWhole = bboxCoordinates.flat().filter(Number.isFinite).length >= 4
  return { bboxCoordinates: isWhole ? bboxCoordinates : [] }
}
