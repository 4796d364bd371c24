import { useListingSrContext, useReadContext } from './context-state'
import { useListingSrStore, useReadStore } from './store-state'
import type { SearchState } from './values'

/** Where the search's values live: in the app's store, or in the screen tree. */
export type StateStrategy = 'redux' | 'context'

let current: StateStrategy = 'redux'

export const setStateManagementStrategy = (strategy: StateStrategy) => {
  current = strategy
}

export const getStateManagementStrategy = () => current

/**
 * The hooks of the search's values. To be called at the top of a render, like a hook. Components of
 * this app import the hooks themselves from `#/core/state`: the compiler does not optimise a
 * component whose hooks come out of a call.
 */
export function getStateManager() {
  // The strategy is set once, before anything is drawn.
  // biome-ignore-start lint/correctness/useHookAtTopLevel: see above
  return current === 'context' ? useListingSrContext() : useListingSrStore()
  // biome-ignore-end lint/correctness/useHookAtTopLevel: see above
}

/**
 * Gives a reader of the search's values as they are when it is called. What a hook gave when the
 * screen was drawn is older than that once an answer arrives, or another change came first.
 */
export function useReadSearchState(): () => SearchState {
  // biome-ignore-start lint/correctness/useHookAtTopLevel: the strategy is set once
  return current === 'context' ? useReadContext() : useReadStore()
  // biome-ignore-end lint/correctness/useHookAtTopLevel: see above
}
