import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { type SearchState, type SearchValues, startValues } from './values'

const replaces =
  <Name extends keyof SearchValues>(name: Name) =>
  (state: SearchState, { payload }: PayloadAction<SearchState[Name]>) => {
    state[name] = payload
  }

const slice = createSlice({
  name: 'listingSr',
  initialState: startValues as SearchState,
  reducers: {
    setListingSrResponse: replaces('listingSrResponse'),
    setAppliedFilters: replaces('appliedFilters'),
    setIsListingSrLoading: replaces('isListingSrLoading'),
    setIsMapSrLoading: replaces('isMapSrLoading'),
    setSelectedLocationName: replaces('selectedLocationName'),
    setSrPageUrl: replaces('srPageUrl'),
    setIsCollapseBottomSheet: replaces('isCollapseBottomSheet'),
    setCompareProperties: replaces('compareProperties'),
    setSrMapInstance: replaces('srMapInstance'),
    setToggleSeeAll: replaces('toggleSeeAll'),
    setIsSortChange: replaces('isSortChange'),
    setDeviceType: replaces('deviceType'),
    setIsFrom: replaces('isFrom'),
    setPreviewSelection: replaces('previewSelection'),
    setListingDetailSelection: replaces('listingDetailSelection'),
    setPropertyDetailSelection: replaces('propertyDetailSelection'),
    setIsShowSchoolDisclaimer: replaces('isShowSchoolDisclaimer'),
    setNewDevelopmentDetailSelection: replaces('newDevelopmentDetailSelection'),
    setSchoolInfo: replaces('schoolInfo'),
    setRunningSearches: replaces('runningSearches'),
  },
})

export const listingSrReducer = slice.reducer

/** The action that replaces one value. */
export const replaceValue = <Name extends keyof SearchValues>(
  name: Name,
  payload: SearchValues[Name],
) => ({ type: `${slice.name}/set${name.charAt(0).toUpperCase()}${name.slice(1)}`, payload })
