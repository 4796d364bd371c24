import { createSlice } from '@reduxjs/toolkit'

export const auctionReducer = createSlice({
  name: 'auction',
  initialState: { loading: false, loadingAlpha: false, suburbList: [] },
  reducers: {},
}).reducer
