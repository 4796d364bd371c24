import {
  EAppsPageType,
  EModuleType,
  useListingsByGridIds,
  useLocationChange,
  useServices,
} from '#/core'
import type { ListingFilter } from '#/core/records'
import { getBox } from '#/core/search/map-box'
import {
  useReadSearchState,
  useRunSearch,
  useSetIsFrom,
  useSetListingSrResponse,
  useSetSelectedLocationName,
} from '#/core/state'
import { setFilterData } from '#/features/search/listing-filter'
import { getSelectedLocationObj } from '#/features/search/search-input'
import { isRefusal, refusalText } from '#/shell/refusal'
import { store } from '#/shell/store'

type Origin = { searchKeyword?: string; fromModuleType?: EModuleType }

/** Asks for the homes of a search that has started: those of its places, or else of its area. */
export function useSendSearch() {
  const { execute: searchPlaces } = useLocationChange()
  const searchArea = useAreaSearch()

  return (appliedFilters: ListingFilter, origin?: Origin): Promise<void> => {
    const selectedLocations = getSelectedLocationObj(
      store.getState().listingSearch.selectedProperty,
    )
    return selectedLocations.length
      ? searchPlaces({
          fromModuleType: EModuleType.HOME,
          ...origin,
          selectedLocations,
          appliedFilters,
        })
      : searchArea(appliedFilters)
  }
}

function useAreaSearch() {
  const { listingSrService, analyticsManagerService } = useServices()
  const readState = useReadSearchState()
  const runSearch = useRunSearch()
  const setIsFrom = useSetIsFrom()
  const { getPageUrl } = useListingsByGridIds()
  const setListingSrResponse = useSetListingSrResponse()
  const setSelectedLocationName = useSetSelectedLocationName()

  return (filters: ListingFilter) =>
    runSearch(
      async () => {
        if (!getBox(filters)) throw new Error('The results were opened without a place to search')
        // The results before may have been those of a school.
        analyticsManagerService.set(EAppsPageType.ListingSr)
        const answer = await listingSrService.getListingsBySurroundedBoundaries(
          setFilterData(filters),
        )
        if (isRefusal(answer)) throw new Error(refusalText(answer))
        return answer
      },
      ({ data }) => {
        const { selectedLocationName } = readState()
        setListingSrResponse(data)
        setIsFrom(EModuleType.HOME)
        getPageUrl(filters)
        // Getting its page calls every area "Map Area", the one around the device too.
        setSelectedLocationName(selectedLocationName)
      },
    )
}
