import { ESchoolCatchmentSrPageType } from '#/urls'
import { removeObjectKeys } from '../collections'
import type { EModuleType } from '../enums'
import type { ListingFilter, SearchLocation, SearchRequest, SearchResponseBody } from '../records'
import { boxCorners } from './map-box'

/** What a search gives back to the screens. */
export type SearchPresentation = {
  response: SearchResponseBody
  filters: ListingFilter
  /** The page URL of the results. */
  url?: string
  fromModuleType?: EModuleType
}

export const ListingSrMapper = {
  /** The body of a search by places. */
  toApiRequest(filters: ListingFilter, locations: SearchLocation[]): LocationSearchRequest {
    return {
      ...removeObjectKeys(filters, ['pageType', 'zoom', 'size']),
      page: 1,
      locations,
      ...(filters.pageType === ESchoolCatchmentSrPageType.project && { onlyProject: true }),
    }
  },

  /** Without a location the filters name no places: the next search is one of the map's area. */
  toPresentation({
    response,
    filters,
    url,
    fromModuleType,
    location,
  }: SearchPresentation & { location?: SearchLocation[] }): SearchPresentation {
    return {
      response,
      filters: {
        ...removeObjectKeys(filters, ['locations']),
        ...(location && { locations: location }),
      },
      url,
      ...(fromModuleType && { fromModuleType }),
    }
  },

  toSchoolApiRequest: (filters: ListingFilter) => ({
    ...removeObjectKeys(filters, ['pageType']),
    page: 1,
  }),

  /** A search by places leaves the area of the map behind. */
  toHandlerFilter: (filters: ListingFilter): ListingFilter => removeObjectKeys(filters, boxCorners),
}

export type LocationSearchRequest = SearchRequest & {
  saleMethod: string[]
  locations: SearchLocation[]
}

/** Filters as the page URLs take them. */
export const UrlMapper = {
  toUrlData: (filters: ListingFilter) => removeObjectKeys(filters, ['zoom', 'size']),

  toAppliedFilterUrlData: (filters: ListingFilter) =>
    removeObjectKeys(filters, ['zoom', 'size', 'pageType']),
}
