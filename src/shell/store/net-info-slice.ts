import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { getNetworkReport, type NetworkReport } from '#/platform/network-state'
import { logError } from '#/shell/error-log'
import type { RootState } from './index'

type NetInfoState = { isConnected: boolean }

declare module './index' {
  interface RootState {
    netInfo: NetInfoState
  }
}

/** A network without internet counts as a connection too. */
export const isOnline = ({ isConnected, isInternetReachable }: NetworkReport) =>
  isConnected || isInternetReachable

export const refreshConnection = createAsyncThunk<boolean, void, { rejectValue: false }>(
  'netInfo/refreshConnection',
  async (_, { rejectWithValue }) => {
    try {
      return isOnline(await getNetworkReport())
    } catch (error) {
      logError({ error, eventName: 'netInfo/refreshConnection' })
      return rejectWithValue(false)
    }
  },
)

const initialState: NetInfoState = { isConnected: true }

const netInfoSlice = createSlice({
  name: 'netInfo',
  initialState,
  reducers: {
    setIsConnected(state, { payload }: PayloadAction<boolean>) {
      state.isConnected = payload
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(refreshConnection.fulfilled, (state, { payload }) => {
        state.isConnected = payload
      })
      .addCase(refreshConnection.rejected, (state) => {
        state.isConnected = false
      })
  },
})

export const { setIsConnected } = netInfoSlice.actions
export const netInfoReducer = netInfoSlice.reducer

export const selectIsConnected = (state: Partial<RootState>): boolean =>
  state.netInfo?.isConnected ?? true
