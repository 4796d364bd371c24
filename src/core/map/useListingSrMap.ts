import { useServices } from '../contexts'
import { deviceTypeLatLong, EAccessDeviceType, EModuleType } from '../enums'
import type { LonLat } from '../ports'
import { useListingSrFilters } from '../search/useListingSrFilters'
import {
  useReadSearchState,
  useSetAppliedFilters,
  useSetListingSrResponse,
  useSetToggleSeeAll,
} from '../state'
import { useListingsByGridIds } from './useListingsByGridIds'

/** What the results map does with the search. */
export function useListingSrMap() {
  const { srAnalyticsService } = useServices()
  const { onFilterChange } = useListingSrFilters()
  const { retrieveListingsByGridIds } = useListingsByGridIds()
  const readState = useReadSearchState()
  const setToggleSeeAll = useSetToggleSeeAll()
  const setAppliedFilters = useSetAppliedFilters()
  const setListingSrResponse = useSetListingSrResponse()

  /** Adds the estimates to the results, or takes them away. */
  const onToggleSeeAllButton = (includeOrbelProperties: boolean, url?: string): void => {
    const { appliedFilters, listingSrResponse, srMapInstance, isFrom } = readState()
    const { locationESRecords, streetESRecords } = listingSrResponse
    setToggleSeeAll(true)
    srAnalyticsService.trackSeeAllButtonInteraction(
      appliedFilters,
      locationESRecords,
      streetESRecords,
      url,
    )
    srMapInstance?.removeOverlaysToolTip('overlay-popup')

    const filters = { ...appliedFilters, page: 1, includeOrbelProperties }
    setAppliedFilters(filters)
    if (!includeOrbelProperties) {
      setListingSrResponse({ ...listingSrResponse, orbelProperties: { total: 0, data: [] } })
      return
    }
    const isProject = isFrom === EModuleType.PROJECT
    // The search reads the see-all mode as it starts, and reports nothing while it is on.
    onFilterChange(filters, isProject ? EModuleType.PROJECT : EModuleType.HOME)
    setToggleSeeAll(false)
  }

  const getMapCenter = (): LonLat => {
    const isDesktop = readState().deviceType === EAccessDeviceType.Desktop
    return [...(isDesktop ? deviceTypeLatLong.desktop : deviceTypeLatLong.mobile)]
  }

  const getListingsByGridIds = async (zoom: number): Promise<void> => {
    const { srMapInstance, deviceType, appliedFilters } = readState()
    if (!srMapInstance) return
    if (deviceType === EAccessDeviceType.Desktop) {
      srMapInstance.removeOverlaysToolTip('overlay-popup')
    }
    await retrieveListingsByGridIds({ ...appliedFilters, zoom })
  }

  return { onToggleSeeAllButton, getMapCenter, getListingsByGridIds }
}
