import { createSlice } from '@reduxjs/toolkit'

export const estimationReducer = createSlice({
  name: 'estimation',
  initialState: {
    searchEstimationData: [],
    isSearchModal: false,
    priceEstimateFAQ: [],
    noDataFound: false,
  },
  reducers: {},
}).reducer
