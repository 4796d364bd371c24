import { useServices } from '../contexts'
import { EAccessDeviceType } from '../enums'
import type { SearchPresentation } from '../search/listing-sr-mapper'
import {
  useReadSearchState,
  useRunSearch,
  useSetAppliedFilters,
  useSetListingSrResponse,
  useSetSelectedLocationName,
  useSetSrPageUrl,
} from '../state'

const START_ZOOM = 15

/** Searches the area in view and puts its homes on the screens. */
function useSearchArea() {
  const runSearch = useRunSearch()
  const setSrPageUrl = useSetSrPageUrl()
  const setAppliedFilters = useSetAppliedFilters()
  const setListingSrResponse = useSetListingSrResponse()
  const setSelectedLocationName = useSetSelectedLocationName()

  const show = ({ url, filters, response }: SearchPresentation) => {
    if (url) setSrPageUrl(url)
    setAppliedFilters(filters)
    setListingSrResponse(response.data)
  }

  return (search: () => Promise<SearchPresentation | undefined>): Promise<void> => {
    setSelectedLocationName(['Map Area'])
    return runSearch(search, show)
  }
}

/** For the end of a drag of the map. */
export function useMapPan() {
  const { mapPanUseCase } = useServices()
  const readState = useReadSearchState()
  const searchArea = useSearchArea()

  const execute = async ({ firstMapMove }: { firstMapMove?: boolean }): Promise<void> => {
    const { srMapInstance, deviceType, appliedFilters, isFrom } = readState()
    if (!srMapInstance) return
    if (deviceType === EAccessDeviceType.Desktop) {
      srMapInstance.removeOverlaysToolTip('overlay-popup')
    }
    await searchArea(() =>
      mapPanUseCase.execute({
        filters: appliedFilters,
        srMapInstance,
        fromModuleType: isFrom,
        deviceType,
        firstMapMove,
      }),
    )
  }

  return { execute }
}

type ZoomChange = { isFirstMapMove?: boolean; previousZoomLevel?: number }

/** For the end of a change of the map's zoom. */
export function useMapZoom() {
  const { mapZoomInUseCase, mapZoomOutUseCase } = useServices()
  const readState = useReadSearchState()
  const searchArea = useSearchArea()

  const execute = async ({ isFirstMapMove, previousZoomLevel }: ZoomChange): Promise<void> => {
    const { srMapInstance, deviceType, appliedFilters, isFrom, listingSrResponse } = readState()
    if (!srMapInstance) return
    const zoom = Math.round(srMapInstance.getCurrentZoomLevel() || START_ZOOM)
    const isCloser = previousZoomLevel !== undefined && zoom > previousZoomLevel
    const useCase = isCloser ? mapZoomInUseCase : mapZoomOutUseCase
    await searchArea(() =>
      useCase.execute({
        filters: appliedFilters,
        srMapInstance,
        fromModuleType: isFrom,
        deviceType,
        listingSrResponse,
        isFirstMapMove,
        zoom,
        prevZoom: previousZoomLevel,
      }),
    )
  }

  return { execute }
}
