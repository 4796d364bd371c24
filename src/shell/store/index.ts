import type { EnhancedStore, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'

/**
 * The state of the whole app. Its keys are declared where the store is put together, by merging
 * into this interface, so that every layer can read the store and none has to import the top one.
 */
// biome-ignore lint/suspicious/noEmptyInterface: its members come by declaration merging
export interface RootState {}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>

let current: EnhancedStore<RootState> | undefined

const provided = () => {
  if (!current) throw new Error('The store was read before it was put together')
  return current
}

/** Called once, while the app loads. */
export const provideStore = (store: EnhancedStore<RootState>) => {
  current = store
}

export const store = {
  getState: (): RootState => provided().getState(),
  dispatch: ((action: UnknownAction) => provided().dispatch(action)) as AppDispatch,
}

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()
