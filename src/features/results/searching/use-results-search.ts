import { useEffect, useEffectEvent } from 'react'
import { getBox } from '#/core/search/map-box'
import {
  startValues,
  useReadSearchState,
  useSetIsMapSrLoading,
  useSetListingSrResponse,
  useSetSchoolInfo,
  useSetSelectedLocationName,
} from '#/core/state'
import { saveUserLocation, setMapScreenMapDisplayType } from '#/features/map/map-slices'
import { useClearPreviews } from '#/features/map/use-clear-previews'
import { setFilterData } from '#/features/search/listing-filter'
import { useStartSearch } from '#/features/search/start-search'
import { guarded } from '#/shell/guarded'
import { useAppDispatch } from '#/shell/store'
import { isAndroid } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { isCurrentLocationSelected } from '#/ui/search/search-navigation'
import type { ListingSearchParams } from '../results-params'
import { useSendSearch } from './use-send-search'

/** What the results hold before their first answer. */
export const initialData = { listingSrResponse: startValues.listingSrResponse }

/** Searches what the screen was opened with, and again whenever it is opened with something else. */
export function useResultsSearch(params: ListingSearchParams): void {
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const setListingSrResponse = useSetListingSrResponse()
  const setSelectedLocationName = useSetSelectedLocationName()
  const setIsMapSrLoading = useSetIsMapSrLoading()
  const setSchoolInfo = useSetSchoolInfo()
  const clearPreviews = useClearPreviews()
  const afterSearch = useTrailingCall(500)
  const startSearch = useStartSearch()
  const send = useSendSearch()

  const search = () => {
    const { appliedFilters, schoolInfo } = readState()
    const filter = params.filter ?? appliedFilters
    clearPreviews()
    if (schoolInfo.length) setSchoolInfo([])
    return startSearch(
      {
        where: getWhere(params),
        filter: { ...setFilterData(filter), zoom: appliedFilters.zoom },
        // A limit that was taken off is a choice too: the panel would else fill in its own.
        panelFilter: {
          ...setFilterData(filter, true),
          ...(filter.priceTo && { priceFrom: filter.priceFrom, priceTo: filter.priceTo }),
        },
      },
      (filters) => send(filters, { searchKeyword: params.searchKeyword }),
    )
  }

  const open = useEffectEvent(async () => {
    dispatch(setMapScreenMapDisplayType(''))
    const searching = guarded('/ListingSr/handleFetchDataEffect', search)
    if (params.topLeftLatitude) await searching
    afterSearch(() => setIsMapSrLoading(false))
  })

  const leave = useEffectEvent(() => {
    dispatch(saveUserLocation(undefined))
    setListingSrResponse({ ...initialData.listingSrResponse })
    if (isAndroid) setSelectedLocationName([])
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies(params): they are what is searched
  useEffect(() => {
    open()
    return () => leave()
  }, [params])
}

/** The corners of the filter go before those beside it. */
function getWhere(params: ListingSearchParams) {
  const box = params.topLeftLatitude && getBox({ ...params, ...setFilterData(params.filter ?? {}) })
  if (!box) return { places: params.locations ?? [] }
  return { box, ...(isCurrentLocationSelected([params]) && { name: AppStrings.currentLocation }) }
}
