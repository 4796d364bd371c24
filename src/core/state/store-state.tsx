import { createContext, type ReactNode, useContext } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { replaceValue } from './listing-sr-slice'
import { stateInterface } from './state-interface'
import type { SearchState, SearchValues } from './values'

const RootStateContext = createContext<{ rootStateType: unknown } | undefined>(undefined)

export function RootStateProvider({ value, children }: { value: unknown; children?: ReactNode }) {
  return <RootStateContext value={{ rootStateType: value }}>{children}</RootStateContext>
}

export function useRootStateContext() {
  const context = useContext(RootStateContext)
  if (!context) throw new Error('useRootStateContext must be used within a RootStateProvider')
  return context.rootStateType
}

type State = { listingSr: SearchState }

const selects =
  <Name extends keyof SearchState>(name: Name) =>
  (state: State) =>
    state.listingSr[name]

const selectors = {
  selectListingSrResponse: selects('listingSrResponse'),
  selectAppliedFilters: selects('appliedFilters'),
  selectIsListingSrLoading: selects('isListingSrLoading'),
  selectIsMapSrLoading: selects('isMapSrLoading'),
  selectSelectedLocationName: selects('selectedLocationName'),
  selectSrPageUrl: selects('srPageUrl'),
  selectIsCollapseBottomSheet: selects('isCollapseBottomSheet'),
  selectCompareProperties: selects('compareProperties'),
  selectSrMapInstance: selects('srMapInstance'),
  selectToggleSeeAll: selects('toggleSeeAll'),
  selectIsSortChange: selects('isSortChange'),
  selectDeviceType: selects('deviceType'),
  selectIsFrom: selects('isFrom'),
  selectIpAddress: selects('ipAddress'),
  selectPreviewSelection: selects('previewSelection'),
  selectListingDetailSelection: selects('listingDetailSelection'),
  selectPropertyDetailSelection: selects('propertyDetailSelection'),
  selectIsShowSchoolDisclaimer: selects('isShowSchoolDisclaimer'),
  selectNewDevelopmentDetailSelection: selects('newDevelopmentDetailSelection'),
  selectSchoolInfo: selects('schoolInfo'),
  selectRunningSearches: selects('runningSearches'),
} satisfies Record<`select${Capitalize<keyof SearchState>}`, unknown>

export function useRootStateSelectors() {
  useRootStateContext()
  return selectors
}

function useValue<Name extends keyof SearchState>(name: Name) {
  return useSelector(selects(name))
}

function useSetter<Name extends keyof SearchValues>(name: Name) {
  const dispatch = useDispatch()
  return (value: SearchValues[Name]) => {
    dispatch(replaceValue(name, value))
  }
}

const storeState = stateInterface({ useValue, useSetter })

/** The search's values in the app's own store. */
export function useListingSrStore() {
  useRootStateContext()
  return storeState
}

export function useReadStore() {
  const store = useStore<State>()
  return () => store.getState().listingSr
}
