/*
 * Keeps the finished agent filter in the store, where it is either replaced as a whole or put back
 * to the defaults.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { EAgentAgencyTab } from '#/core'

export type AgentFilter = {
  selectedTab: EAgentAgencyTab
  /** In the order of choosing; empty for any type. */
  propertyTypes: string[]
}

/**
 * This only types the state: the store has to mount the reducer under `agencyFilter`, which is not
 * the slice's name.
 */
declare module '#/shell/store' {
  interface RootState {
    agencyFilter: { finishedFilter: AgentFilter }
  }
}

export const defaultAgentFilters: AgentFilter = {
  selectedTab: EAgentAgencyTab.AGENT,
  propertyTypes: [],
}

const initialState = { finishedFilter: defaultAgentFilters }

const agencyFilterSlice = createSlice({
  name: 'agencyFilterSlice',
  initialState,
  reducers: {
    setFilter(state, { payload }: PayloadAction<AgentFilter>) {
      // Nothing is merged with the old filter, so the payload has to carry both fields.
      state.finishedFilter = { ...payload }
    },
    resetFilters(state) {
      state.finishedFilter = { ...defaultAgentFilters }
    },
  },
})

export const { setFilter, resetFilters } = agencyFilterSlice.actions

export const agencyFilterReducer = agencyFilterSlice.reducer
