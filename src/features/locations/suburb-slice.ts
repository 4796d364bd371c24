import { createSlice } from '@reduxjs/toolkit'

export const suburbReducer = createSlice({
  name: 'suburb',
  initialState: { loading: true, error: '', noDataFound: false },
  reducers: {},
}).reducer
