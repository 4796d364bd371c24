export * from './hooks'
export { listingSrReducer } from './listing-sr-slice'
export { useEndLoading, useHasSearchFailed, useRunPage, useRunSearch } from './running-searches'
export { StateManagementProvider } from './StateManagementProvider'
export type { StateManager } from './state-interface'
export {
  getStateManagementStrategy,
  getStateManager,
  setStateManagementStrategy,
  useReadSearchState,
} from './strategy'
export { type SearchState, startValues } from './values'
