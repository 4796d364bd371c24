import type { OrbelPropertyRecord } from './estimate'
import type { ListingRecord } from './listing'
import type { LocationRecord, SchoolInfoRecord, SearchLocation, StreetRecord } from './location'
import type { ProjectChildRecord, ProjectRecord } from './project'

export type SearchItem = ListingRecord | ProjectRecord

/** One entry of a whole result set: what the map draws and what the pages are cut from. */
export type ListingPinRecord = Omit<ListingRecord, 'entityType'> & {
  isListing: true
  entityType: 'listing' | 'project'
  title?: string
  projectSlug?: string
  bedroomText?: string
  bathroomText?: string
  carparkText?: string
  properties?: ProjectChildRecord[]
}

export type ListingSrResponse = {
  /** The full records of the current page, in display order. */
  listings: SearchItem[]
  /** Every listing and project of the result set, in the same order. */
  pins: ListingPinRecord[]
  pinsTotal: number
  filterTotal: number
  size: number
  orbelProperties: { total: number; data: OrbelPropertyRecord[] }
  seoDescription: string
  locationESRecords?: LocationRecord[]
  streetESRecords?: StreetRecord[]
  schoolInfo?: SchoolInfoRecord[]
  agentBanner?: { fileName?: string; webLink?: string; agencyId?: number; agencySource?: string }
  localExpert?: {
    listings: ListingRecord[]
    agencySource?: string
    agencyProfileLink?: string
    agencyLogo?: string
    agencyBrandColour?: string
  }
  surroundingLocListingStartIndex?: number
  suburbProfile?: { link?: string }
  auctionResult?: string
  /** When it is there, the results have no further pages. */
  appliedFilters?: unknown
}

export type MapBox = {
  topLeftLatitude: number
  topLeftLongitude: number
  bottomRightLatitude: number
  bottomRightLongitude: number
}

export type SearchFilter = {
  saleMethod: string | string[]
  propertyTypes?: string[]
  priceFrom?: number
  priceTo?: number
  bedrooms?: number
  bathrooms?: number
  carparks?: number
  exactBeds?: boolean
  exactBaths?: boolean
  exactCars?: boolean
  landSizeFrom?: number
  landSizeTo?: number
  features?: string[]
  keywords?: string[]
  buildStatus?: ('isNewConstruction' | 'isHomeAndLand')[]
  soldWithin?: string
  includeSurrounding?: boolean
  excludeUnderContract?: boolean
  inspectionStartAt?: string
  auctionAt?: string
}

/** The body of a search by places or by map box. */
export type SearchRequest = SearchFilter &
  Partial<MapBox> & {
    page?: number
    size?: number
    zoom?: number
    sort?: string
    locations?: SearchLocation[]
    gridIds?: string[]
    gridLevel?: 'large' | 'medium' | 'small'
    onlyProject?: boolean
    includeOrbelProperties?: boolean
  }

/** The filters of the results on screen. The search request leaves some of them out. */
export type ListingFilter = Omit<
  SearchRequest,
  'saleMethod' | 'gridIds' | 'gridLevel' | 'onlyProject'
> & {
  saleMethod: string[]
  /** Which list is shown, one of `ESchoolCatchmentSrPageType`. */
  pageType?: string
}

export type ListingsByIdsRequest = { listingIds: number[]; saleMethod: string }

export type ApiAnswer<Data> = { success: boolean; message?: string; data: Data }

export type SearchResponseBody = ApiAnswer<ListingSrResponse>

/** A marker on the map: a pin by its `id`, an estimate by its `seoSlug`. */
export type MarkerSelection = { id: number | string; isListing: boolean }
