import type { EnhancedStore, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { handOver } from '../hand-over'

/**
 * The state of the whole app. Its keys are declared where the store is put together, by merging
 * into this interface, so that every layer can read the store and none has to import the top one.
 */
// biome-ignore lint/suspicious/noEmptyInterface: its members come by declaration merging
export interface RootState {}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>

const provided = handOver<EnhancedStore<RootState>>('The store')

export const provideStore = provided.provide

export const store = {
  getState: (): RootState => provided.get().getState(),
  dispatch: ((action: UnknownAction) => provided.get().dispatch(action)) as AppDispatch,
}

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()
