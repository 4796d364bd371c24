import type { EModuleType } from '../enums'
import type { IMapService } from '../ports'
import type { ListingFilter } from '../records'
import { ListingSrMapper, type SearchPresentation } from '../search/listing-sr-mapper'
import { withSearchedSaleMethods } from '../search/sale-methods'
import { MapAreaSearch } from './map-area-search'

export type MapPan = {
  filters: ListingFilter
  srMapInstance?: IMapService
  fromModuleType?: EModuleType
  deviceType?: string
  /** True once the first move of the map was reported. */
  firstMapMove?: boolean
}

/** Searches the area that the map was dragged to. */
export class MapPanUseCase extends MapAreaSearch {
  async execute(pan: MapPan): Promise<SearchPresentation | undefined> {
    const { srMapInstance, fromModuleType, deviceType, firstMapMove } = pan
    if (!srMapInstance) return undefined
    const filters = withSearchedSaleMethods(pan.filters)
    const area = this.readArea(srMapInstance, filters, fromModuleType)
    try {
      const answer = await this.search(area)
      const merged = await this.listingSrCacheService.processListingSrResponse({
        response: answer,
        filters: area.filters,
        deviceType,
      })
      const response = this.recentlyViewService.handleRecentlyViewedUpdates(merged)
      if (!firstMapMove) {
        const { locationESRecords, streetESRecords } = answer.data
        this.srAnalyticsService.trackFirstTimeMapMoveInteraction(
          filters,
          locationESRecords,
          streetESRecords,
          area.url,
        )
      }
      this.srAnalyticsService.trackSearchResultsAnalytics(
        deviceType,
        area.filters,
        response.data,
        area.url,
      )
      return ListingSrMapper.toPresentation({
        response,
        filters: area.filters,
        url: area.url,
        location: area.filters.locations,
      })
    } catch (problem) {
      this.tellFailure(problem)
      return undefined
    }
  }
}

declare module '#/core/registry' {
  interface Services {
    MapPanUseCase: MapPanUseCase
  }
}
