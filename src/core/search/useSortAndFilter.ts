import { useServices } from '../contexts'
import {
  useReadSearchState,
  useRunSearch,
  useSetAppliedFilters,
  useSetListingSrResponse,
  useSetPreviewSelection,
  useSetSelectedLocationName,
  useSetSrPageUrl,
} from '../state'
import type { SearchPresentation } from './listing-sr-mapper'
import { getSelectedLocationNameFromResponse } from './location-names'
import type { SortFilterRequest } from './sort-filter-handler'
import type { WhenShown } from './when-shown'

/** Puts the results of a repeated search on the screens. */
export function useShowResults() {
  const readState = useReadSearchState()
  const setSrPageUrl = useSetSrPageUrl()
  const setAppliedFilters = useSetAppliedFilters()
  const setListingSrResponse = useSetListingSrResponse()
  const setSelectedLocationName = useSetSelectedLocationName()

  return ({ url, filters, response }: SearchPresentation) => {
    if (url) setSrPageUrl(url)
    setAppliedFilters(filters)
    setListingSrResponse(response.data)
    // An answer cannot tell the place of the device from any other area of the map.
    if (!filters.locations?.length && readState().selectedLocationName.length) return
    setSelectedLocationName(getSelectedLocationNameFromResponse(response.data).slice(0, 1))
  }
}

/** The failure of a search is told where it happened, and noted in the search state. */
export const ignoreFailure = () => undefined

/** Searches with other filters. */
export function useFilters() {
  const { filtersUseCase } = useServices()
  const readState = useReadSearchState()
  const runSearch = useRunSearch()
  const showResults = useShowResults()
  const setPreviewSelection = useSetPreviewSelection()

  const execute = async (request: SortFilterRequest): Promise<void> => {
    const { srMapInstance, deviceType } = readState()
    const search = (whenShown: WhenShown) => {
      if (srMapInstance) {
        setPreviewSelection([])
        srMapInstance.removeOverlaysToolTip('overlay-reference')
      }
      return filtersUseCase.execute({ ...request, srMapInstance, deviceType, whenShown })
    }
    await runSearch(search, showResults).catch(ignoreFailure)
  }

  return { execute }
}

/** Searches in another order. */
export function useSort() {
  const { sortUseCase } = useServices()
  const readState = useReadSearchState()
  const runSearch = useRunSearch()
  const showResults = useShowResults()

  const execute = async (request: SortFilterRequest): Promise<void> => {
    const { srMapInstance, listingSrResponse } = readState()
    const search = (whenShown: WhenShown) =>
      sortUseCase.execute({ ...request, srMapInstance, listingSrResponse, whenShown })
    await runSearch(search, showResults).catch(ignoreFailure)
  }

  return { execute }
}
