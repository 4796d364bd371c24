import { createSlice } from '@reduxjs/toolkit'

export const findAgentReducer = createSlice({
  name: 'findAgent',
  initialState: {
    setSearchtext: '',
    selectedAgentSearch: [],
    uiSearch: [],
    findAgentActiveTab: 'agents',
    isResetAgentAgencySearch: false,
  },
  reducers: {},
}).reducer
