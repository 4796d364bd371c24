import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PropertyImageEntry } from '#/shell/property-image-request'

type TrackedPropertiesState = {
  /** Pictures for the tracked homes that have none of their own. */
  thirdPartyPropertyImages: PropertyImageEntry[]
}

declare module '#/shell/store' {
  interface RootState {
    trackedProperties: TrackedPropertiesState
  }
}

const initialState: TrackedPropertiesState = { thirdPartyPropertyImages: [] }

const trackedPropertiesSlice = createSlice({
  name: 'trackedProperties',
  initialState,
  reducers: {
    setThirdPartyPropertyImages(state, { payload }: PayloadAction<PropertyImageEntry[]>) {
      state.thirdPartyPropertyImages = payload
    },
  },
})

export const { setThirdPartyPropertyImages } = trackedPropertiesSlice.actions

export const trackedPropertiesReducer = trackedPropertiesSlice.reducer
