import type { Store } from '@reduxjs/toolkit'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { ListingSrProvider } from './context-state'
import { RootStateProvider } from './store-state'
import type { StateStrategy } from './strategy'
import type { SearchState } from './values'

type Props = {
  type: StateStrategy
  /** The app's store, for the type "redux". */
  store?: Store
  rootStateType?: unknown
  /** For the type "context". */
  initialData?: Partial<SearchState>
  children?: ReactNode
}

export function StateManagementProvider(props: Props) {
  const { type, store, rootStateType, initialData, children } = props
  if (type === 'context') {
    return <ListingSrProvider initialData={initialData}>{children}</ListingSrProvider>
  }
  if (type !== 'redux') throw new Error(`Unknown state management type: ${type}`)
  if (!store) throw new Error('The state management type "redux" needs a store')
  return (
    <Provider store={store}>
      <RootStateProvider value={rootStateType}>{children}</RootStateProvider>
    </Provider>
  )
}
