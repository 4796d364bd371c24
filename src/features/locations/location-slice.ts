import { createSlice } from '@reduxjs/toolkit'

export const locationReducer = createSlice({
  name: 'location',
  initialState: {
    loading: false,
    searchSuburbData: [],
    noDataFound: false,
    locationProfile: [],
  },
  reducers: {},
}).reducer
