import { createSlice } from '@reduxjs/toolkit'

export const trackedPropertiesReducer = createSlice({
  name: 'trackedProperties',
  initialState: {
    thirdPartyPropertyImages: [],
    trackedPropertyImage: { src: '', type: '' },
  },
  reducers: {},
}).reducer
