import { createContext, type ReactNode, useContext, useRef, useState } from 'react'
import { stateInterface } from './state-interface'
import { type SearchState, type SearchValues, startValues } from './values'

type Held = {
  values: SearchState
  /** The values as they are now, also before the screens are drawn with them. */
  read(): SearchState
  replace<Name extends keyof SearchValues>(name: Name, value: SearchValues[Name]): void
}

const ListingSrContext = createContext<Held | undefined>(undefined)

type Props = { initialData?: Partial<SearchState>; children?: ReactNode }

/** Holds the search's values in the screen tree, for a client without a store. */
export function ListingSrProvider({ initialData = {}, children }: Props) {
  const [values, setValues] = useState(() => valuesFrom(initialData))
  const newest = useRef(values)
  const read = () => newest.current
  const replace: Held['replace'] = (name, value) => {
    newest.current = { ...newest.current, [name]: value }
    setValues(newest.current)
  }

  return <ListingSrContext value={{ values, read, replace }}>{children}</ListingSrContext>
}

function valuesFrom(initialData: Partial<SearchState>): SearchState {
  const given = Object.fromEntries(Object.entries(initialData).filter(([, value]) => value))
  const { isShowSchoolDisclaimer, schoolInfo } = startValues
  return { ...startValues, ipAddress: '', ...given, isShowSchoolDisclaimer, schoolInfo }
}

function useHeld() {
  const held = useContext(ListingSrContext)
  if (!held) throw new Error('useListingSrContext must be used within a ListingSrProvider')
  return held
}

function useValue<Name extends keyof SearchState>(name: Name) {
  return useHeld().values[name]
}

function useSetter<Name extends keyof SearchValues>(name: Name) {
  const { replace } = useHeld()
  return (value: SearchValues[Name]) => replace(name, value)
}

const contextState = stateInterface({ useValue, useSetter })

export function useListingSrContext() {
  useHeld()
  return contextState
}

export const useReadContext = () => useHeld().read
