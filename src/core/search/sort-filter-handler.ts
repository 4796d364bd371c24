import { ELocationGroupId, EModuleType, EToastMsg } from '../enums'
import { messageOf, withoutFailing } from '../failures'
import type { BoundingBoxService } from '../map/bounding-box-service'
import { MapGridService } from '../map/map-grid-service'
import type {
  GeoSpatialPort,
  IMapService,
  ReportedFilter,
  SrAnalyticsPort,
  ToasterPort,
} from '../ports'
import type { ListingFilter, ListingSrResponse, SearchLocation, SelectedLocation } from '../records'
import { ListingSrMapper, type SearchPresentation } from './listing-sr-mapper'
import type { ListingSrRepositoryImpl } from './listing-sr-repository'
import { noPageUrl } from './location-change'
import { LocationMapper } from './location-mapper'
import { getSelectedLocationNameFromResponse } from './location-names'
import { confirmed } from './refused-answer'
import { getRecentSearchesTab, withSearchedSaleMethods } from './sale-methods'
import type { RecentlyViewed, RecentSearchesKeeper } from './search-memory'
import { SortFilterMapper } from './sort-filter-mapper'
import { UrlServiceFactory } from './url-service-factory'
import { atOnce, type WhenShown } from './when-shown'

export type SortFilterRequest = {
  /** With places, they are searched; without any, the area of the map is. */
  filters: ListingFilter
  fromModuleType?: EModuleType
  pageNo?: number
  srMapInstance?: IMapService
  deviceType?: string
  /** The places chosen in the search entry, which go before those of the filters. */
  selectedLocations?: SelectedLocation[]
  /** The results on screen. */
  listingSrResponse?: ListingSrResponse
  /** The page that the user was on. */
  url?: string
  whenShown?: WhenShown
}

/** One search on its way, with the page URL that its results will have. */
type Search = {
  request: SortFilterRequest
  filters: ListingFilter
  /** What the results are shown with. */
  urlBody: ListingFilter
  url: string
  chosen: SearchLocation[] | undefined
}

/** Searches once more after the filters, the order or the estimates were changed. */
export class SortFilterHandler {
  constructor(
    private readonly listingSrRepository: ListingSrRepositoryImpl,
    private readonly recentSearchService: RecentSearchesKeeper,
    private readonly recentlyViewService: RecentlyViewed,
    protected readonly toasterService: ToasterPort,
    private readonly boundingBoxService: BoundingBoxService,
    private readonly geoSpatialService: GeoSpatialPort,
    protected readonly srAnalyticsService: SrAnalyticsPort,
  ) {}

  async handle(request: SortFilterRequest): Promise<SearchPresentation | undefined> {
    const { selectedLocations, listingSrResponse } = request
    const filters = withSearchedSaleMethods(request.filters)
    const urlBody = SortFilterMapper.toUrlBody(filters, request.pageNo, request.fromModuleType)
    const urls = UrlServiceFactory.getUrlStrategy(this.determineModuleType(request))
    const url = urls?.getUrlFromSrData(urlBody)

    const shownLocations = SortFilterMapper.toAnalyticsLocation(
      listingSrResponse?.locationESRecords,
      listingSrResponse?.streetESRecords,
    )
    this.trackFilterSearchInteractionEvent(filters, shownLocations, request.url)
    if (!url) throw noPageUrl()

    const chosen = selectedLocations?.length
      ? LocationMapper.toLocations(selectedLocations)
      : undefined
    const search = { request, filters, urlBody, url, chosen }
    return this.isCheckLocationsInUrlData(filters)
      ? this.searchByLocation(search)
      : this.searchByGrid(search)
  }

  determineModuleType({
    selectedLocations,
    filters,
    fromModuleType,
  }: SortFilterRequest): EModuleType | undefined {
    const isSchool =
      selectedLocations?.[0]?.groupId === ELocationGroupId.SCHOOL ||
      filters.locations?.[0]?.schoolNameSlug
    return isSchool ? EModuleType.SCHOOL : fromModuleType
  }

  isCheckLocationsInUrlData({ locations }: ListingFilter): boolean {
    return Boolean(locations?.length)
  }

  /** Only a new order keeps the places on screen. */
  trackFilterSearchInteractionEvent(
    filters: ListingFilter,
    shownLocations: SearchLocation[],
    url?: string,
  ): void {
    const locations = filters.sort ? shownLocations : filters.locations
    this.srAnalyticsService.trackFilterSearchInteraction(filters, locations, '', undefined, url)
  }

  trackPageViewEvents(
    deviceType: string | undefined,
    filters: ReportedFilter,
    data: ListingSrResponse,
    url: string,
  ): void {
    withoutFailing(() =>
      this.srAnalyticsService.processPageViewEvents(deviceType, filters, data, url),
    )
  }

  private async searchByLocation(search: Search): Promise<SearchPresentation> {
    const { request, filters, urlBody, url, chosen } = search
    const locations = chosen ?? filters.locations ?? []
    const body = ListingSrMapper.toApiRequest(filters, locations)
    const answer = confirmed(await this.listingSrRepository.getSearchResultsByLocation(body))
    const { whenShown = atOnce } = request
    whenShown(() => {
      this.trackPageViewEvents(request.deviceType, body, answer.data, url)
      this.addToRecentSearch(search, answer.data)
    })
    return ListingSrMapper.toPresentation({
      response: this.recentlyViewService.handleRecentlyViewedUpdates(answer),
      filters: urlBody,
      url,
      location: locations,
    })
  }

  private async searchByGrid(search: Search): Promise<SearchPresentation | undefined> {
    const { request, filters, urlBody, url, chosen } = search
    try {
      const grids = await new MapGridService(
        request.srMapInstance,
        this.geoSpatialService,
        this.boundingBoxService,
      ).getGrids()
      const body = SortFilterMapper.toMapApiBody(filters, grids, request.fromModuleType)
      const answer = confirmed(await this.listingSrRepository.getListingsByGridIds(body))
      const response = this.recentlyViewService.handleRecentlyViewedUpdates(answer)
      const { whenShown = atOnce } = request
      whenShown(() => this.trackPageViewEvents(request.deviceType, filters, response.data, url))
      return ListingSrMapper.toPresentation({ response, filters: urlBody, url, location: chosen })
    } catch (problem) {
      this.tellFailure(problem)
      return undefined
    }
  }

  protected tellFailure(problem: unknown): void {
    this.toasterService.customToaster(messageOf(problem) ?? EToastMsg.somethingWrong, 'error')
  }

  protected addToRecentSearch(
    { request, filters, urlBody, url }: Search,
    data: ListingSrResponse,
  ): void {
    if (request.fromModuleType === EModuleType.PROJECT || !urlBody.locations?.length) return
    const { pageType = filters.pageType } = urlBody
    this.recentSearchService.addLocationToRecentSearches(
      getRecentSearchesTab(urlBody.saleMethod[0]),
      {
        displayName: getSelectedLocationNameFromResponse(data),
        pageUrl: url,
        filters: { ...urlBody, ...(pageType && { pageType }) },
        locations: urlBody.locations,
      },
    )
  }
}
