import { ESchoolCatchmentSrPageType } from '#/urls'
import { removeObjectKeys } from '../collections'
import { EModuleType } from '../enums'
import type { GridResult } from '../map/map-grid-service'
import type {
  ListingFilter,
  LocationRecord,
  SearchLocation,
  SearchRequest,
  StreetRecord,
} from '../records'
import { capitalizeEachWord } from '../text/words'
import { UrlMapper } from './listing-sr-mapper'

export const SortFilterMapper = {
  /** The filters that the new results are shown and remembered with. */
  toUrlBody(filters: ListingFilter, pageNo?: number, moduleType?: EModuleType): ListingFilter {
    const pageType =
      moduleType === EModuleType.PROJECT ? ESchoolCatchmentSrPageType.project : filters.pageType
    const isListing = filters.pageType === ESchoolCatchmentSrPageType.listing
    return {
      ...UrlMapper.toAppliedFilterUrlData(filters),
      page: pageNo || 1,
      ...(pageType && !isListing && { pageType }),
    }
  },

  /** The body of a search in the area of the map. */
  toMapApiBody(
    filters: ListingFilter,
    { gridIds, gridLevel }: Partial<GridResult> = {},
    moduleType?: EModuleType,
  ): SearchRequest {
    const isProject =
      moduleType === EModuleType.PROJECT || filters.pageType === ESchoolCatchmentSrPageType.project
    return {
      ...removeObjectKeys(filters, ['locations', 'pageType']),
      page: 1,
      ...(gridIds?.length && { gridIds }),
      ...(gridLevel && { gridLevel }),
      ...(isProject && { onlyProject: true }),
    }
  },

  /** The places of the results on screen, as reports name them. */
  toAnalyticsLocation: (
    locations: readonly LocationRecord[] = [],
    streets: readonly StreetRecord[] = [],
  ): SearchLocation[] =>
    streets.length > 0
      ? SortFilterMapper.getStreetData(streets)
      : SortFilterMapper.getLocationData(locations),

  getLocationData: (locations: readonly LocationRecord[]): SearchLocation[] =>
    locations.map(({ state = '', city, lgaName, suburbName, postcode }) => ({
      state: state.toUpperCase(),
      city: capitalizeEachWord(city),
      lgaName: capitalizeEachWord(lgaName),
      suburbName: capitalizeEachWord(suburbName),
      postcode: capitalizeEachWord(postcode),
    })),

  getStreetData: (streets: readonly StreetRecord[]): SearchLocation[] =>
    streets.map(({ state = '', streetName, suburbName, postcode }) => ({
      state: state.toUpperCase(),
      streetName: capitalizeEachWord(streetName),
      suburbName: capitalizeEachWord(suburbName),
      postcode: capitalizeEachWord(postcode),
    })),
}
