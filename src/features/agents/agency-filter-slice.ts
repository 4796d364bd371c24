import { createSlice } from '@reduxjs/toolkit'

export const agencyFilterReducer = createSlice({
  name: 'agencyFilterSlice',
  initialState: { finishedFilter: { selectedTab: 'agents', propertyTypes: [] } },
  reducers: {},
}).reducer
