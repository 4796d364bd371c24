import { type EModuleType, EToastMsg } from '../enums'
import { messageOf } from '../failures'
import type { GeoSpatialPort, IMapService, SrAnalyticsPort, ToasterPort } from '../ports'
import type { ListingFilter, SearchResponseBody } from '../records'
import type { ListingSrRepositoryImpl } from '../search/listing-sr-repository'
import { noPageUrl } from '../search/location-change'
import { confirmed } from '../search/refused-answer'
import type { RecentlyViewed } from '../search/search-memory'
import { UrlServiceFactory } from '../search/url-service-factory'
import type { BoundingBoxService } from './bounding-box-service'
import type { ListingSrCacheService } from './listing-sr-cache-service'
import { MapGridService } from './map-grid-service'
import { MapMapper } from './map-mapper'

/** The part of the map in view, with the filters and the page URL of its results. */
export type MapArea = {
  grid: MapGridService
  filters: ListingFilter
  url: string
  moduleType?: EModuleType
}

/** What searching after a move of the map takes, whichever way it moved. */
export class MapAreaSearch {
  constructor(
    protected readonly srAnalyticsService: SrAnalyticsPort,
    private readonly geoSpatialService: GeoSpatialPort,
    private readonly boundingBoxService: BoundingBoxService,
    private readonly toasterService: ToasterPort,
    private readonly listingSrRepository: Pick<ListingSrRepositoryImpl, 'getListingsByGridIds'>,
    protected readonly recentlyViewService: RecentlyViewed,
    protected readonly listingSrCacheService: ListingSrCacheService,
  ) {}

  protected readArea(map: IMapService, filters: ListingFilter, moduleType?: EModuleType): MapArea {
    const box = map.getMapBoundingBox()
    this.boundingBoxService.setBoundingBox(box)
    const grid = new MapGridService(map, this.geoSpatialService, this.boundingBoxService)
    const areaFilters = MapMapper.toUrlBody(filters, grid.formatBoundingBox(box))
    const url = UrlServiceFactory.getUrlStrategy(moduleType)?.getUrlFromSrData(areaFilters)
    if (!url) throw noPageUrl()
    return { grid, filters: areaFilters, url, moduleType }
  }

  protected async search({ grid, filters, moduleType }: MapArea): Promise<SearchResponseBody> {
    const body = MapMapper.toMapApiBody(filters, await grid.getGrids(), moduleType)
    return confirmed(await this.listingSrRepository.getListingsByGridIds(body))
  }

  protected tellFailure(problem: unknown): void {
    this.toasterService.customToaster(messageOf(problem) ?? EToastMsg.somethingWrong, 'error')
  }
}
