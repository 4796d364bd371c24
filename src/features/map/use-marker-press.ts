import { customUrl } from '#/analytics/page-urls'
import {
  EAnalyticsEventAction,
  getSelectedMarkersData,
  updatePropertiesWithRecentlyView,
  useServices,
} from '#/core'
import type { ListingPinRecord, ProjectRecord } from '#/core/records'
import { useReadSearchState, useSetListingSrResponse, useSetPreviewSelection } from '#/core/state'
import { onNextFrame } from '#/shell/guarded'
import { store, useAppDispatch } from '#/shell/store'
import { EListingEntityType } from '#/urls'
import { setSchoolPreviewData } from './map-slices'
import type { MapMarker, MarkerItem } from './marker-kinds'

/** Opens the cards of the homes behind a marker, and remembers that a signed-in user saw them. */
export function useMarkerPress(): (marker: MapMarker) => void {
  const { markerClickUseCase } = useServices()
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const report = useMarkerReport()
  const setPreviewSelection = useSetPreviewSelection()
  const setListingSrResponse = useSetListingSrResponse()

  const open = async (items: MarkerItem[]) => {
    if (!items.length) return
    if (store.getState().listingSrMap.schoolPreviewData.length) dispatch(setSchoolPreviewData([]))
    report(items)
    setPreviewSelection(items)
    if (!store.getState().login.profile.token) return

    const { listingSrResponse } = readState()
    const viewed = items.map(({ id, isListing }) => (isListing ? { id } : { seoSlug: String(id) }))
    setListingSrResponse(updatePropertiesWithRecentlyView(viewed, listingSrResponse))
    await markerClickUseCase.execute({ selectedMarker: items, listingSrResponse })
  }

  // The press itself must not wait for what it sets off.
  return ({ data }) => onNextFrame('/ListingSr/NewMarkers/onMarkerClicked', () => open(data))
}

function useMarkerReport() {
  const { listingSrService, srAnalyticsService } = useServices()
  const readState = useReadSearchState()

  return (items: MarkerItem[]) => {
    const { appliedFilters, listingSrResponse } = readState()
    if (listingSrService.isSelectedMarkersAreOnSameLocation(items, listingSrResponse)) {
      const { locationESRecords, streetESRecords } = listingSrResponse
      srAnalyticsService.trackClusterMarkerInteraction(
        appliedFilters,
        locationESRecords,
        streetESRecords,
        customUrl.listings,
      )
      return
    }
    const home = items[0] && getSelectedMarkersData(listingSrResponse, items[0])
    if (!home || !('isListing' in home)) return
    const { ViewListingCard, ViewNewDevelopmentCard } = EAnalyticsEventAction
    srAnalyticsService.trackListingDetailInteraction(
      isProject(home) ? home : { ...home, entityType: 'listing' },
      isProject(home) ? ViewNewDevelopmentCard : ViewListingCard,
      customUrl.listings,
    )
  }
}

const isProject = (pin: ListingPinRecord): pin is ListingPinRecord & ProjectRecord =>
  pin.entityType === EListingEntityType.project
