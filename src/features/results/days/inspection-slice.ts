import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { getSaleMethod } from '#/features/search/listing-filter'
import {
  getFilterBodyParams,
  getSearchBodyParamsForMapStore,
} from '#/features/search/request-bodies'
import { MobileApiEndpoints } from '#/shell/endpoints'
import type { RootState } from '#/shell/store'
import { INSPECTION_AUCTION_DATA_PER_PAGE } from '#/ui/search/search-navigation'
import { readDays } from './day-dates'
import { type DayList, type DayPage, emptyDayList, fetchDayPage, withDayPage } from './day-list'

export type InspectionDay = { date: string; inspections?: number; inspectionSrPageLink?: string }

type Days = { inspectionsByDate: InspectionDay[] }

declare module '#/shell/store' {
  interface RootState {
    listingSearchInspection: DayList & Days
  }
}

export const inspectionInitialState: DayList & Days = { ...emptyDayList(), inspectionsByDate: [] }

export const asyncFetchInspectionList = createAsyncThunk<
  DayPage<Days> | undefined,
  number,
  { state: RootState }
>('listingSearchInspection/asyncFetchInspectionList', (page, { getState }) =>
  fetchDayPage<Days>({
    address: MobileApiEndpoints.inspectionSearchResultPage,
    page,
    getState,
    getList: (state) => state.listingSearchInspection,
    buildBody: (state, inspectionStartAt) => {
      const { finishedFilter } = state.filter
      const { mapLatLongs, selectedProperty } = state.listingSearch
      return {
        saleMethod: getSaleMethod(finishedFilter.saleMethod),
        page,
        size: INSPECTION_AUCTION_DATA_PER_PAGE,
        ...getSearchBodyParamsForMapStore(mapLatLongs, selectedProperty),
        ...getFilterBodyParams(finishedFilter),
        includeSurrounding: finishedFilter.includeSurrounding,
        excludeUnderContract: false,
        inspectionStartAt,
      }
    },
    completeDays: (sent) => ({ inspectionsByDate: readDays(sent.inspectionsByDate) }),
    failed: inspectionInitialState,
    eventName: '/listingSearchInspection/asyncFetchInspectionList',
  }),
)

const inspectionSlice = createSlice({
  name: 'listingSearchInspection',
  initialState: inspectionInitialState,
  reducers: {
    setInspectionDate(state, { payload }: PayloadAction<string>) {
      state.selectedDate = payload
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(asyncFetchInspectionList.pending, (state) => ({ ...state, loading: true }))
      .addCase(asyncFetchInspectionList.fulfilled, (state, { payload }) =>
        payload
          ? { ...withDayPage(state, payload), inspectionsByDate: payload.inspectionsByDate }
          : { ...state, loading: false },
      )
      .addCase(asyncFetchInspectionList.rejected, (state) => ({ ...state, loading: false })),
})

export const { setInspectionDate } = inspectionSlice.actions
export const listingSearchInspectionReducer = inspectionSlice.reducer
