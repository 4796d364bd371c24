import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { LocationRecord } from '#/core/records'
import { searchLocations } from '#/features/search/search-locations'
import { apiConstants } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { handleSearchTextLength } from '#/ui/search/search-navigation'

type ListingState = {
  /** Suggestions for the suburb of a property review. */
  searchSuburbData?: LocationRecord[]
  noDataFound: boolean
}

declare module '#/shell/store' {
  interface RootState {
    listing: ListingState
  }
}

const minLength = 3

const suburbsOnly = {
  excludeLocations: false,
  excludeStreets: true,
  excludeProperties: true,
  excludeProject: true,
  excludeSchool: true,
  locationScope: { excludeState: true, excludeCity: true, excludeLga: true },
}

export const getSuburbSearchResult = createAsyncThunk(
  'listingDetails/getSuburbSearchResult',
  async (searchText: string): Promise<LocationRecord[] | undefined> => {
    if (handleSearchTextLength(searchText)) return undefined
    try {
      const found = await searchLocations<LocationRecord>(
        { searchText, scope: suburbsOnly },
        { 'x-kor-apikey': apiConstants.locationSearchApiKey },
      )
      return searchText.length >= minLength ? found : undefined
    } catch (error) {
      logError({ error, eventName: '/listingDetails/getSuburbSearchResult' })
      return undefined
    }
  },
)

const initialState: ListingState = { searchSuburbData: [], noDataFound: false }

const listingSlice = createSlice({
  name: 'listingDetails',
  initialState,
  reducers: {
    updateListingSearchSuburb(state, { payload }: PayloadAction<LocationRecord[]>) {
      state.searchSuburbData = payload
    },
  },
  extraReducers: (builder) =>
    builder.addCase(getSuburbSearchResult.fulfilled, (state, { payload }) => {
      state.searchSuburbData = payload
      state.noDataFound = payload?.length === 0
    }),
})

export const { updateListingSearchSuburb } = listingSlice.actions

export const listingReducer = listingSlice.reducer
