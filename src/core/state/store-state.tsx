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

function useValue<Name extends keyof SearchState>(name: Name) {
  return useSelector((state: State) => state.listingSr[name])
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
