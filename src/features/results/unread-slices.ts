import { createAction, createSlice } from '@reduxjs/toolkit'

/** Values of the store that no screen reads. */

const slider = { showText: true, inProgressText: 0, slide: 0, value: 0, sliderProgress: 0 }
const priceFilter = { min: slider, max: slider, steps: 0, stepArray: [], showError: false }
const photoGallery = { inProgressSwipe: false, inProgressZoom: false }
const savedProperties = { loading: false }

declare module '#/shell/store' {
  interface RootState {
    priceFilter: typeof priceFilter
    photoGallery: typeof photoGallery
    savedProperties: typeof savedProperties
  }
}

export const { reducer: priceFilterReducer } = createSlice({
  name: 'priceFilter',
  initialState: priceFilter,
  reducers: {},
})

export const { reducer: photoGalleryReducer } = createSlice({
  name: 'photoGallery',
  initialState: photoGallery,
  reducers: {},
})

// The saved items are a feature of their own; their requests are known here by type alone.
const requests = ['savedProperties/favouriteProperty', 'savedProperties/removeFavouriteProperty']

export const { reducer: savedPropertiesReducer } = createSlice({
  name: 'savedProperties',
  initialState: savedProperties,
  reducers: {},
  extraReducers: (builder) => {
    for (const request of requests) {
      builder.addCase(createAction(`${request}/pending`), () => ({ loading: true }))
      builder.addCase(createAction(`${request}/fulfilled`), () => ({ loading: false }))
    }
  },
})
