import { ESchoolCatchmentSrPageType } from '#/urls'
import type { ListingFilter, MapBox } from '../records'
import { UrlMapper } from '../search/listing-sr-mapper'
import { SortFilterMapper } from '../search/sort-filter-mapper'

export const MapMapper = {
  /** The filters of a search in an area of the map, which names no places. */
  toUrlBody(filters: ListingFilter, corners: Partial<MapBox> = {}, page = 1): ListingFilter {
    const { pageType } = filters
    return {
      ...UrlMapper.toAppliedFilterUrlData({ ...filters, ...corners, locations: [], page }),
      ...(pageType && pageType !== ESchoolCatchmentSrPageType.listing && { pageType }),
    }
  },

  toMapApiBody: SortFilterMapper.toMapApiBody,
}
