import type { SearchState, SearchValues } from './values'

/** How a store reads and writes one value. Both are hooks. */
type Store = {
  useValue<Name extends keyof SearchState>(name: Name): SearchState[Name]
  /** The setter replaces the whole value, and stays the same between renders. */
  useSetter<Name extends keyof SearchValues>(name: Name): (value: SearchValues[Name]) => void
}

export type StateManager = ReturnType<typeof stateInterface>

/** The hooks that screens use, over whichever store. */
export function stateInterface({ useValue, useSetter }: Store) {
  const reads =
    <Name extends keyof SearchState>(name: Name) =>
    () =>
      useValue(name)
  const writes =
    <Name extends keyof SearchValues>(name: Name) =>
    () =>
      useSetter(name)

  return {
    useListingSrResponse: reads('listingSrResponse'),
    useAppliedFilters: reads('appliedFilters'),
    useIsListingSrLoading: reads('isListingSrLoading'),
    useIsMapSrLoading: reads('isMapSrLoading'),
    useSelectedLocationName: reads('selectedLocationName'),
    useSrPageUrl: reads('srPageUrl'),
    useIsCollapseBottomSheet: reads('isCollapseBottomSheet'),
    useCompareProperties: reads('compareProperties'),
    useSrMapInstance: reads('srMapInstance'),
    useToggleSeeAll: reads('toggleSeeAll'),
    useIsSortChange: reads('isSortChange'),
    useDeviceType: reads('deviceType'),
    useIsFrom: reads('isFrom'),
    useIpAddress: reads('ipAddress'),
    usePreviewSelection: reads('previewSelection'),
    useListingDetailSelection: reads('listingDetailSelection'),
    usePropertyDetailSelection: reads('propertyDetailSelection'),
    useIsShowSchoolDisclaimer: reads('isShowSchoolDisclaimer'),
    useNewDevelopmentDetailSelection: reads('newDevelopmentDetailSelection'),
    useSchoolInfo: reads('schoolInfo'),
    useRunningSearches: reads('runningSearches'),

    useSetListingSrResponse: writes('listingSrResponse'),
    useSetAppliedFilters: writes('appliedFilters'),
    useSetIsListingSrLoading: writes('isListingSrLoading'),
    useSetIsMapSrLoading: writes('isMapSrLoading'),
    useSetSelectedLocationName: writes('selectedLocationName'),
    useSetSrPageUrl: writes('srPageUrl'),
    useSetIsCollapseBottomSheet: writes('isCollapseBottomSheet'),
    useSetCompareProperties: writes('compareProperties'),
    useSetSrMapInstance: writes('srMapInstance'),
    useSetToggleSeeAll: writes('toggleSeeAll'),
    useSetIsSortChange: writes('isSortChange'),
    useSetDeviceType: writes('deviceType'),
    useSetIsFrom: writes('isFrom'),
    useSetPreviewSelection: writes('previewSelection'),
    useSetListingDetailSelection: writes('listingDetailSelection'),
    useSetPropertyDetailSelection: writes('propertyDetailSelection'),
    useSetIsShowSchoolDisclaimer: writes('isShowSchoolDisclaimer'),
    useSetNewDevelopmentDetailSelection: writes('newDevelopmentDetailSelection'),
    useSetSchoolInfo: writes('schoolInfo'),
    useSetRunningSearches: writes('runningSearches'),
  }
}
