import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { post } from '#/shell/requests'
import { EListingSortTypes } from '#/urls'
import { defaultFilters, type PanelFilter } from './listing-filter'

type CountRecord = { listingCountDisplayString?: string }

type FilterState = {
  /** While true, the results open their search modal on the filter panel. */
  show: boolean
  sort: string
  /** The filter that was last applied. */
  finishedFilter: PanelFilter
  searchCount: { loading: boolean; count?: CountRecord; latest?: string }
}

const initialState: FilterState = {
  show: false,
  sort: EListingSortTypes.recommended,
  finishedFilter: defaultFilters,
  searchCount: { loading: false },
}

/** Completes without a record when there is no count; the response policy has told the user. */
export const getSearchFilterCount = createAsyncThunk(
  'ListingFilter/getSearchFilterCount',
  async (body: object): Promise<CountRecord | undefined> => {
    try {
      const { status, data } = await post<{ data?: CountRecord }>(
        MobileApiEndpoints.unifiedSearchResultPageCount,
        body,
      )
      return status === 200 ? data?.data : undefined
    } catch {
      return undefined
    }
  },
)

const filterSlice = createSlice({
  name: 'filterSlice',
  initialState,
  reducers: {
    toggleFilter(state) {
      state.show = !state.show
    },
    // Both copies share their lists with the original: a later comparison goes by identity.
    setFilter: (state, { payload }: PayloadAction<PanelFilter>) => ({
      ...state,
      finishedFilter: { ...payload },
    }),
    resetFilters: (state) => ({ ...state, finishedFilter: { ...defaultFilters } }),
    updateSort(state, { payload }: PayloadAction<string>) {
      state.sort = payload
    },
    inCludeSurroundingSubrub(state, { payload }: PayloadAction<boolean>) {
      state.finishedFilter.includeSurrounding = payload
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(getSearchFilterCount.pending, (state, { meta }) => {
        state.searchCount.loading = true
        state.searchCount.latest = meta.requestId
      })
      .addCase(getSearchFilterCount.fulfilled, (state, { payload, meta }) => {
        if (state.searchCount.latest !== meta.requestId) return
        state.searchCount = { loading: false, count: payload }
      }),
})

export const { toggleFilter, setFilter, resetFilters, updateSort, inCludeSurroundingSubrub } =
  filterSlice.actions

export const filterReducer = filterSlice.reducer

declare module '#/shell/store' {
  interface RootState {
    filter: FilterState
  }
}
