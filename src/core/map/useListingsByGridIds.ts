import { ESchoolCatchmentSrPageType } from '#/urls'
import { removeObjectKeys } from '../collections'
import { useServices, useSharedService } from '../contexts'
import { EModuleType, EToastMsg } from '../enums'
import { messageOf } from '../failures'
import type { ListingFilter, ListingSrResponse, SearchRequest } from '../records'
import { confirmed } from '../search/refused-answer'
import { withSearchedSaleMethods } from '../search/sale-methods'
import type { WhenShown } from '../search/when-shown'
import {
  useEndLoading,
  useReadSearchState,
  useRunSearch,
  useSetAppliedFilters,
  useSetListingSrResponse,
  useSetSelectedLocationName,
  useSetSrPageUrl,
} from '../state'
import { type GridResult, MapGridService } from './map-grid-service'

/** Searches in the part of the map that is in view. */
export function useListingsByGridIds() {
  const {
    listingSrService,
    listingSrServiceWithNullAnalyticsService,
    geoSpatialService,
    boundingBoxService,
  } = useServices()
  const { listingService, subscriberService, toasterService } = useSharedService()
  const readState = useReadSearchState()
  const runSearch = useRunSearch()
  const endLoading = useEndLoading()
  const setAppliedFilters = useSetAppliedFilters()
  const setListingSrResponse = useSetListingSrResponse()
  const setSelectedLocationName = useSetSelectedLocationName()
  const setSrPageUrl = useSetSrPageUrl()

  const mapGrid = () =>
    new MapGridService(readState().srMapInstance, geoSpatialService, boundingBoxService)

  /** Applies the filters to the area in view. Nothing when there is no page for it. */
  const applyToArea = ({ zoom, pageType, ...given }: ListingFilter) => {
    const filters: ListingFilter = {
      ...removeObjectKeys(withSearchedSaleMethods(given), ['size', 'locations']),
      ...mapGrid().formatBoundingBox(boundingBoxService.getBoundingBox()),
      page: 1,
    }
    setAppliedFilters({ ...filters, zoom, pageType })
    const isListing = pageType === ESchoolCatchmentSrPageType.listing
    const url = listingSrService.getUrlFromListingSrData(readState().isFrom, {
      ...filters,
      ...(!isListing && { pageType }),
    })
    if (!url) return undefined
    setSelectedLocationName(['Map Area'])
    setSrPageUrl(url)
    return { filters, url }
  }

  const searchArea = async (
    { filters, url }: { filters: ListingFilter; url: string },
    { zoom, pageType }: ListingFilter,
    whenShown: WhenShown,
  ): Promise<ListingSrResponse> => {
    const { toggleSeeAll, deviceType, isFrom } = readState()
    const isProject =
      isFrom === EModuleType.PROJECT || pageType === ESchoolCatchmentSrPageType.project
    const body: SearchRequest = {
      ...filters,
      ...knownCells(await mapGrid().getGrids()),
      zoom,
      ...(isProject && { onlyProject: true }),
    }
    const service = toggleSeeAll ? listingSrServiceWithNullAnalyticsService : listingSrService
    const { data } = confirmed(
      await service.getListingsByGridIds(deviceType, filters, body, url, whenShown),
    )
    return subscriberService.isLoggedIn()
      ? data
      : listingService.updatePropertiesWithRecentlyView(data)
  }

  const getPageUrl = (filters: ListingFilter): ListingFilter | undefined =>
    applyToArea(filters)?.filters

  const retrieveListingsByGridIds = async (filters: ListingFilter): Promise<void> => {
    try {
      const area = readState().srMapInstance ? applyToArea(filters) : undefined
      if (area) {
        const search = (whenShown: WhenShown) => searchArea(area, filters, whenShown)
        return await runSearch(search, setListingSrResponse)
      }
    } catch (problem) {
      toasterService.customToaster(messageOf(problem) ?? EToastMsg.somethingWrong, 'error')
    }
    endLoading()
  }

  return { getPageUrl, retrieveListingsByGridIds }
}

const knownCells = ({ gridIds, gridLevel }: Partial<GridResult> = {}) =>
  gridIds?.length && gridLevel ? { gridIds, gridLevel } : {}
