import type { RecentlyViewService } from '../listing/recently-view-service'
import type { ListingSrResponse, MarkerSelection } from '../records'
import { getSelectedMarkersData } from '../search/markers'

type MarkerClick = { selectedMarker: MarkerSelection[]; listingSrResponse: ListingSrResponse }

/** Remembers the homes behind the tapped markers, and marks them in the results. */
export class MarkerClickUseCase {
  constructor(
    private readonly recentlyViewService: Pick<RecentlyViewService, 'handleMarkerRecentViewUpdate'>,
  ) {}

  readonly getSelectedMarkersData = getSelectedMarkersData

  execute({ selectedMarker, listingSrResponse }: MarkerClick): Promise<ListingSrResponse> {
    const homes = selectedMarker.flatMap(
      (marker) => getSelectedMarkersData(listingSrResponse, marker) ?? [],
    )
    return this.recentlyViewService.handleMarkerRecentViewUpdate(listingSrResponse, homes)
  }
}

declare module '#/core/registry' {
  interface Services {
    MarkerClickUseCase: MarkerClickUseCase
  }
}
