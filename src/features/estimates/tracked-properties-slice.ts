import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { TrackPropertyStatus } from '#/core/tracking/records'
import type { PropertyImageEntry } from '#/shell/property-image-request'

type TrackedPropertiesState = {
  /** Pictures for the tracked homes that have none of their own. */
  thirdPartyPropertyImages: PropertyImageEntry[]
  /** Of the homes whose pages were opened: several may show the same one. */
  trackPropertyStatus: Partial<Record<string, TrackPropertyStatus>>
  /** How often the tracked homes have changed: lists that were read before tell of the old ones. */
  changes: number
}

declare module '#/shell/store' {
  interface RootState {
    trackedProperties: TrackedPropertiesState
  }
}

const initialState: TrackedPropertiesState = {
  thirdPartyPropertyImages: [],
  trackPropertyStatus: {},
  changes: 0,
}

const trackedPropertiesSlice = createSlice({
  name: 'trackedProperties',
  initialState,
  reducers: {
    setThirdPartyPropertyImages(state, { payload }: PayloadAction<PropertyImageEntry[]>) {
      state.thirdPartyPropertyImages = payload
    },
    setTrackPropertyStatus(
      state,
      { payload }: PayloadAction<{ home: string; status: TrackPropertyStatus }>,
    ) {
      state.trackPropertyStatus[payload.home] = payload.status
    },
    trackedPropertiesChanged(state) {
      state.changes += 1
    },
  },
})

export const { setThirdPartyPropertyImages, setTrackPropertyStatus, trackedPropertiesChanged } =
  trackedPropertiesSlice.actions

export const trackedPropertiesReducer = trackedPropertiesSlice.reducer
