import { useEffect, useEffectEvent, useState } from 'react'
import { EModuleType, useListingsByGridIds, useLocationChange, useServices } from '#/core'
import type { ListingFilter, ListingSrResponse } from '#/core/records'
import {
  useIsListingSrLoading,
  useListingSrResponse,
  useReadSearchState,
  useRunSearch,
  useSetIsMapSrLoading,
  useSetListingSrResponse,
  useSetSchoolInfo,
  useSetSelectedLocationName,
} from '#/core/state'
import { saveUserLocation, setMapScreenMapDisplayType } from '#/features/map/map-slices'
import { setFilter } from '#/features/search/filter-slice'
import { guarded } from '#/features/search/guarded'
import { setFilterData } from '#/features/search/listing-filter'
import { getSelectedLocationObj } from '#/features/search/search-input'
import { store, useAppDispatch } from '#/shell/store'
import { isAndroid } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { isCurrentLocationSelected } from '#/ui/search-navigation'
import { saveMapLatLongs, saveSelectedProperty } from './listing-search-slice'
import type { ListingSearchParams } from './results-params'
import { useClearPreviews } from './use-clear-previews'
import { useTrailingCall } from './use-trailing-call'

const noResults: ListingSrResponse = {
  listings: [],
  orbelProperties: { total: 0, data: [] },
  pins: [],
  seoDescription: '',
  pinsTotal: 0,
  filterTotal: 0,
  size: 0,
}

/**
 * Searches what the screen was opened with, and again whenever it is opened with something else.
 * Gives whether that failed, with the way to try it once more.
 */
export function useResultsSearch(params: ListingSearchParams) {
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const response = useListingSrResponse()
  const isLoading = useIsListingSrLoading()
  const setListingSrResponse = useSetListingSrResponse()
  const setSelectedLocationName = useSetSelectedLocationName()
  const setIsMapSrLoading = useSetIsMapSrLoading()
  const afterSearch = useTrailingCall(500)
  const searchArea = useAreaSearch()
  const searchPlaces = usePlacesSearch()
  const [failedFrom, setFailedFrom] = useState<ListingSrResponse>()

  const search = async () => {
    const isArea = Boolean(params.topLeftLatitude)
    const before = readState().listingSrResponse
    setFailedFrom(undefined)
    const running = guarded('/ListingSr/handleFetchDataEffect', () =>
      isArea ? searchArea(params) : searchPlaces(params),
    )
    if (isArea) await running
    afterSearch(() => setIsMapSrLoading(false))
    await running
    // The search has told the user of a failure; here it shows by the results being the old ones.
    setFailedFrom(readState().listingSrResponse === before ? before : undefined)
  }

  const open = useEffectEvent(() => {
    dispatch(setMapScreenMapDisplayType(''))
    search()
    const { filter } = params
    if (filter) {
      guarded('/ListingSr/setFilter', () => dispatch(setFilter(setFilterData(filter, true))))
    }
  })

  const leave = useEffectEvent(() => {
    dispatch(saveUserLocation(undefined))
    setListingSrResponse({ ...noResults })
    if (isAndroid) setSelectedLocationName([])
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies(params): they are what is searched
  useEffect(() => {
    open()
    return () => leave()
  }, [params])

  return { hasFailed: failedFrom === response && !isLoading, searchAgain: search }
}

/** Searches an area of the map. */
function useAreaSearch() {
  const { listingSrService, boundingBoxService } = useServices()
  const readState = useReadSearchState()
  const runSearch = useRunSearch()
  const { getPageUrl } = useListingsByGridIds()
  const clearCards = useClearCards()
  const setListingSrResponse = useSetListingSrResponse()
  const setSelectedLocationName = useSetSelectedLocationName()

  return async (params: ListingSearchParams) => {
    const body = toAreaRequest(params, readState().appliedFilters)
    const isAroundUser = isCurrentLocationSelected([params])
    clearCards()
    await runSearch(
      async () => {
        const answer = await listingSrService.getListingsBySurroundedBoundaries(body)
        if (!answer.success) throw new Error(answer.message)
        return answer
      },
      ({ data }) => {
        setListingSrResponse(data)
        if (isAroundUser || !boundingBoxService.getBoundingBox().length) {
          boundingBoxService.setBoundingBox([
            body.topLeftLongitude,
            body.bottomRightLatitude,
            body.bottomRightLongitude,
            body.topLeftLatitude,
          ])
        }
        getPageUrl(readState().appliedFilters)
        setSelectedLocationName([isAroundUser ? AppStrings.currentLocation : 'Map Area'])
      },
    )
  }
}

/** The corners of the filter go before those beside it; places have no part in such a search. */
const toAreaRequest = ({ filter, ...params }: ListingSearchParams, applied: ListingFilter) => ({
  topLeftLatitude: params.topLeftLatitude ?? 0,
  topLeftLongitude: params.topLeftLongitude ?? 0,
  bottomRightLatitude: params.bottomRightLatitude ?? 0,
  bottomRightLongitude: params.bottomRightLongitude ?? 0,
  ...setFilterData(filter ?? applied),
})

/** Searches the chosen places. */
function usePlacesSearch() {
  const dispatch = useAppDispatch()
  const clearCards = useClearCards()
  const { execute } = useLocationChange()

  return async ({ locations, filter }: ListingSearchParams) => {
    if (!locations?.length) throw new Error('The results were opened without a place to search')
    dispatch(saveMapLatLongs(undefined))
    dispatch(saveSelectedProperty(locations))
    clearCards()
    await execute({
      searchKeyword: store.getState().Home.selectedSearch,
      selectedLocations: getSelectedLocationObj(locations),
      appliedFilters: filter && setFilterData(filter),
      fromModuleType: EModuleType.HOME,
    })
  }
}

/** Takes the cards and the schools of the last search off the map. */
function useClearCards() {
  const readState = useReadSearchState()
  const clearPreviews = useClearPreviews()
  const setSchoolInfo = useSetSchoolInfo()

  return () => {
    clearPreviews()
    if (readState().schoolInfo.length) setSchoolInfo([])
  }
}
