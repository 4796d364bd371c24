import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { sessionEnded } from '#/features/account/session-end'
import { logError } from '#/shell/error-log'
import type { PropertyImageEntry } from '#/ui/property-image-request'
import { choosePicture, type PropertyImageChoice } from './estimate-picture'
import type { OrbelDetailRecord } from './estimate-record'

type TrackedPropertiesState = {
  /** Pictures for the tracked homes that have none of their own. */
  thirdPartyPropertyImages: PropertyImageEntry[]
  /** Of the tracked home on the screen. */
  trackedPropertyImage: PropertyImageChoice
  /** The choice that counts; earlier ones may still be under way. */
  latestChoice?: string
}

declare module '#/shell/store' {
  interface RootState {
    trackedProperties: TrackedPropertiesState
  }
}

const noPicture: PropertyImageChoice = { src: '', type: '' }

const initialState: TrackedPropertiesState = {
  thirdPartyPropertyImages: [],
  trackedPropertyImage: noPicture,
  latestChoice: undefined,
}

/** Chooses the picture of a tracked home's page. */
export const fetchImageForTrackedProperty = createAsyncThunk(
  'estimation/thirdPartyPropertyImage',
  async (property: OrbelDetailRecord): Promise<PropertyImageChoice | undefined> => {
    try {
      return await choosePicture(property)
    } catch (error) {
      logError({ error, eventName: '/trackedProperties/fetchImageForTrackedProperty' })
      return undefined
    }
  },
)

const trackedPropertiesSlice = createSlice({
  name: 'trackedProperties',
  initialState,
  reducers: {
    setThirdPartyPropertyImages(state, { payload }: PayloadAction<PropertyImageEntry[]>) {
      state.thirdPartyPropertyImages = payload
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(fetchImageForTrackedProperty.pending, (state, { meta }) => {
        state.latestChoice = meta.requestId
      })
      .addCase(fetchImageForTrackedProperty.fulfilled, (state, { payload, meta }) => {
        if (state.latestChoice === meta.requestId) state.trackedPropertyImage = payload ?? noPicture
      })
      .addCase(sessionEnded, () => initialState),
})

export const { setThirdPartyPropertyImages } = trackedPropertiesSlice.actions

export const trackedPropertiesReducer = trackedPropertiesSlice.reducer
