import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import {
  getFilterBodyParams,
  getSearchBodyParamsForMapStore,
} from '#/features/search/request-bodies'
import { MobileApiEndpoints } from '#/shell/endpoints'
import type { RootState } from '#/shell/store'
import { INSPECTION_AUCTION_DATA_PER_PAGE } from '#/ui/search/search-navigation'
import { readDays } from './day-dates'
import { type DayList, type DayPage, emptyDayList, fetchDayPage, withDayPage } from './day-list'

export type AuctionDay = { date: string; auctions?: number; auctionSrPageLink?: string }

type Days = { auctionsByDate: AuctionDay[] }

declare module '#/shell/store' {
  interface RootState {
    listingSearchAuction: DayList & Days
  }
}

export const auctionInitialstate: DayList & Days = { ...emptyDayList(), auctionsByDate: [] }

export const asyncFetchAuctionList = createAsyncThunk<
  DayPage<Days> | undefined,
  number,
  { state: RootState }
>('listingSearchAuction/asyncFetchAuctionList', (page, { getState }) =>
  fetchDayPage<Days>({
    address: MobileApiEndpoints.auctionSearchResultPage,
    page,
    getState,
    getList: (state) => state.listingSearchAuction,
    buildBody: (state, auctionAt) => {
      const { finishedFilter } = state.filter
      const { mapLatLongs, selectedProperty } = state.listingSearch
      return {
        page,
        ...getSearchBodyParamsForMapStore(mapLatLongs, selectedProperty),
        includeSurrounding: finishedFilter.includeSurrounding,
        ...getFilterBodyParams(finishedFilter),
        excludeUnderContract: false,
        size: INSPECTION_AUCTION_DATA_PER_PAGE,
        auctionAt,
      }
    },
    completeDays: (sent) => ({ auctionsByDate: readDays(sent.auctionsByDate) }),
    failed: auctionInitialstate,
    eventName: '/listingSearchAuction/asyncFetchAuctionList',
  }),
)

const auctionSlice = createSlice({
  name: 'listingSearchAuction',
  initialState: auctionInitialstate,
  reducers: {
    setAuctionDate(state, { payload }: PayloadAction<string>) {
      state.selectedDate = payload
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(asyncFetchAuctionList.pending, (state) => ({ ...state, loading: true }))
      .addCase(asyncFetchAuctionList.fulfilled, (state, { payload }) =>
        payload
          ? { ...withDayPage(state, payload), auctionsByDate: payload.auctionsByDate }
          : { ...state, loading: false },
      )
      .addCase(asyncFetchAuctionList.rejected, (state) => ({ ...state, loading: false })),
})

export const { setAuctionDate } = auctionSlice.actions
export const listingSearchAuctionReducer = auctionSlice.reducer
