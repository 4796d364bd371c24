export * from './hooks'
export { listingSrReducer } from './listing-sr-slice'
export { newestSearch, useRunPage, useRunSearch } from './running-searches'
export { StateManagementProvider } from './StateManagementProvider'
export type { StateManager } from './state-interface'
export {
  getStateManagementStrategy,
  getStateManager,
  setStateManagementStrategy,
  useReadSearchState,
} from './strategy'
export type { SearchState, SearchValues } from './values'
