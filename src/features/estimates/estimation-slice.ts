import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { withSeoSlug } from '#/features/search/place-pages'
import type { ChosenLocation } from '#/features/search/search-input'
import { searchLocations } from '#/features/search/search-locations'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { get } from '#/shell/requests'
import { handleSearchTextLength } from '#/ui/search/search-navigation'

/** An address as the search for estimates finds it. */
type PropertyAddressRecord = ChosenLocation & { sa1Code?: string }

/** A row of the estimate address search. */
type EstimateSearchItem = PropertyAddressRecord & { displayText: string }

type EstimateFaqItem = {
  heading: string
  /** HTML. */
  bodyText: string
}

type EstimationState = {
  /** What the last address search found. */
  searchEstimationData: EstimateSearchItem[]
  /** The address that was chosen in the search; none without an id. */
  selectedSearchData: PropertyAddressRecord
  priceEstimateFAQ: EstimateFaqItem[]
  noDataFound: boolean
  /** The search whose answer counts; those of earlier ones may still arrive. */
  latestSearch?: string
}

declare module '#/shell/store' {
  interface RootState {
    estimation: EstimationState
  }
}

/** Stands for no address. */
export const emptyAddress: PropertyAddressRecord = {}

const initialState: EstimationState = {
  searchEstimationData: [],
  selectedSearchData: emptyAddress,
  priceEstimateFAQ: [],
  noDataFound: false,
  latestSearch: undefined,
}

/** Shorter texts fit too many addresses. */
const minLength = 3

const propertiesOnly = {
  excludeLocations: true,
  excludeStreets: true,
  excludeProperties: false,
  excludeProject: true,
  excludeSchool: true,
}

/** Finds addresses for a typed text. Completes without a list where the found ones are to stay. */
export const searchPropertyEstimation = createAsyncThunk(
  'estimation/fetchEstimation',
  async (searchText: string): Promise<PropertyAddressRecord[] | undefined> => {
    if (handleSearchTextLength(searchText)) return undefined
    try {
      const found = await searchLocations<PropertyAddressRecord>(
        { searchText, scope: propertiesOnly },
        { 'Content-Type': 'application/json' },
      )
      return searchText.length >= minLength ? found.filter(({ address }) => address) : undefined
    } catch (error) {
      logError({ error, eventName: '/PriceListingSearch/searchPropertyEstimation' })
      throw error
    }
  },
)

const isWhole = (item: Partial<EstimateFaqItem>): item is EstimateFaqItem =>
  Boolean(item.heading && item.bodyText)

/** Loads what people ask about estimates. */
export const priceEstimateFAQ = createAsyncThunk(
  'FAQ/priceEstimateFAQ',
  async (): Promise<EstimateFaqItem[] | undefined> => {
    try {
      const { data, status } = await get<{ data?: Partial<EstimateFaqItem>[] }>(
        MobileApiEndpoints.estimateFAQ,
      )
      return status === 200 && Array.isArray(data.data) ? data.data.filter(isWhole) : []
    } catch (error) {
      logError({ error, eventName: '/FAQ/priceEstimateFAQ' })
      return undefined
    }
  },
)

/** Found addresses as rows of the search. */
export const transformSearch = (addresses: readonly PropertyAddressRecord[]) =>
  addresses.map(
    (found): EstimateSearchItem => ({ ...withSeoSlug(found), displayText: found.address ?? '' }),
  )

const estimationSlice = createSlice({
  name: 'estimation',
  initialState,
  reducers: {
    updateSearchEstimation: (state, { payload }: PayloadAction<EstimateSearchItem[]>) => ({
      ...state,
      searchEstimationData: payload,
      noDataFound: false,
      latestSearch: undefined,
    }),
    getSelectedSearchInfo: (
      state,
      { payload }: PayloadAction<PropertyAddressRecord | undefined>,
    ) => ({ ...state, selectedSearchData: payload ?? emptyAddress }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(searchPropertyEstimation.pending, (state, { meta }) => ({
        ...state,
        selectedSearchData: emptyAddress,
        noDataFound: false,
        latestSearch: meta.requestId,
      }))
      .addCase(searchPropertyEstimation.fulfilled, (state, { payload, meta }) => {
        if (!payload || state.latestSearch !== meta.requestId) return state
        return {
          ...state,
          searchEstimationData: transformSearch(payload),
          noDataFound: payload.length === 0,
        }
      })
      // The addresses of an earlier text are no answer to this one.
      .addCase(searchPropertyEstimation.rejected, (state, { meta }) => {
        if (state.latestSearch === meta.requestId) state.searchEstimationData = []
      })
      .addCase(priceEstimateFAQ.fulfilled, (state, { payload }) => {
        state.priceEstimateFAQ = payload ?? []
      }),
})

export const { updateSearchEstimation, getSelectedSearchInfo } = estimationSlice.actions

export const estimationReducer = estimationSlice.reducer
