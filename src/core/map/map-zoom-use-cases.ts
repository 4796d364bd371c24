import { EAnalyticsEventCategory } from '#/analytics/events'
import { EAccessDeviceType, EModuleType } from '../enums'
import type { IMapService } from '../ports'
import type { GeoPoint, ListingFilter, ListingSrResponse, SearchResponseBody } from '../records'
import { ListingSrMapper, type SearchPresentation } from '../search/listing-sr-mapper'
import { withSearchedSaleMethods } from '../search/sale-methods'
import type { VisibleMarkers } from './listing-sr-cache-service'
import { type MapArea, MapAreaSearch } from './map-area-search'

export type MapZoom = {
  filters: ListingFilter
  srMapInstance: IMapService
  fromModuleType?: EModuleType
  deviceType?: string
  /** The results on screen. */
  listingSrResponse: ListingSrResponse
  /** True once the first move of the map was reported. */
  isFirstMapMove?: boolean
  zoom: number
  prevZoom?: number
}

/** From this zoom on the map shows the satellite picture. */
const SATELLITE_ZOOM = 18
/** With fewer estimates than this the answer held all of them. */
const MAX_ESTIMATES = 75

abstract class MapZoomUseCase extends MapAreaSearch {
  async execute(move: MapZoom): Promise<SearchPresentation> {
    try {
      return await this.searchAfter({ ...move, filters: withSearchedSaleMethods(move.filters) })
    } catch (problem) {
      this.tellFailure(problem)
      throw problem
    }
  }

  protected trackZoom(_zoom: MapZoom, _url: string): void {}

  protected abstract findHomes(zoom: MapZoom, area: MapArea): Promise<SearchResponseBody>

  private async searchAfter(zoom: MapZoom): Promise<SearchPresentation> {
    const { filters, srMapInstance, deviceType, listingSrResponse } = zoom
    if (deviceType === EAccessDeviceType.Desktop) {
      srMapInstance.removeOverlaysToolTip('overlay-popup')
    }
    const area = this.readArea(srMapInstance, filters, zoom.fromModuleType)
    this.trackZoom(zoom, area.url)
    if (!zoom.isFirstMapMove) {
      const { locationESRecords, streetESRecords } = listingSrResponse
      this.srAnalyticsService.trackFirstTimeMapMoveInteraction(
        filters,
        locationESRecords,
        streetESRecords,
        area.url,
      )
    }
    const answer = await this.findHomes(zoom, area)
    const response = this.recentlyViewService.handleRecentlyViewedUpdates(answer)
    this.srAnalyticsService.trackSearchResultsAnalytics(
      deviceType,
      filters,
      response.data,
      area.url,
    )
    return ListingSrMapper.toPresentation({ response, filters: area.filters, url: area.url })
  }
}

/** Shows the homes that are left in view, and asks for more when the results were cut short. */
export class MapZoomInUseCase extends MapZoomUseCase {
  protected override trackZoom({ zoom, prevZoom = zoom, fromModuleType }: MapZoom, url: string) {
    if (prevZoom >= SATELLITE_ZOOM || zoom < SATELLITE_ZOOM) return
    this.srAnalyticsService.trackMapLayerSwitchInteraction(
      categoryOf(fromModuleType),
      'ViewNearMapSatellite',
      url,
    )
  }

  protected override async findHomes(zoom: MapZoom, area: MapArea): Promise<SearchResponseBody> {
    const { deviceType } = zoom
    if (this.isComplete(zoom)) return { success: true, data: await this.narrow(zoom) }
    const response = await this.search(area)
    return this.listingSrCacheService.processListingSrResponse({
      response,
      filters: area.filters,
      deviceType,
    })
  }

  /** Whether the results on screen hold every home of the narrower view. */
  private isComplete({ filters, listingSrResponse }: MapZoom): boolean {
    const { orbelProperties, pinsTotal } = listingSrResponse
    return filters.includeOrbelProperties
      ? orbelProperties.total < MAX_ESTIMATES
      : pinsTotal < this.listingSrCacheService.MAX_PINS
  }

  private async narrow(zoom: MapZoom): Promise<ListingSrResponse> {
    const { filters, srMapInstance, deviceType, listingSrResponse } = zoom
    const { listingPinsInBound: pins, orbelPinsInBound: estimates } = markersInView(
      srMapInstance,
      listingSrResponse,
    )
    const listings = await this.listingSrCacheService.getUpdatedListingsFullData(
      pins,
      listingSrResponse.listings,
      filters,
      deviceType,
    )
    return {
      ...listingSrResponse,
      pins,
      listings,
      orbelProperties: { total: estimates.length, data: estimates },
      filterTotal: pins.length,
      pinsTotal: pins.length,
    }
  }
}

/** Starts the map afresh with the homes of the wider view. */
export class MapZoomOutUseCase extends MapZoomUseCase {
  protected override findHomes(_zoom: MapZoom, area: MapArea): Promise<SearchResponseBody> {
    this.listingSrCacheService.clear()
    return this.search(area)
  }
}

function markersInView(map: IMapService, response: ListingSrResponse): VisibleMarkers {
  const isInView = ({ location }: { location?: GeoPoint }) =>
    location !== undefined && map.isCoordinateInBoundingBox([location.lon, location.lat])
  return {
    listingPinsInBound: response.pins.filter(isInView),
    orbelPinsInBound: response.orbelProperties.data.filter(isInView),
  }
}

function categoryOf(moduleType?: EModuleType): EAnalyticsEventCategory {
  if (moduleType === EModuleType.SCHOOL) return EAnalyticsEventCategory.SchoolCatchment
  return moduleType === EModuleType.PROJECT
    ? EAnalyticsEventCategory.NewDevelopments
    : EAnalyticsEventCategory.Listings
}

declare module '#/core/registry' {
  interface Services {
    MapZoomInUseCase: MapZoomInUseCase
    MapZoomOutUseCase: MapZoomOutUseCase
  }
}
