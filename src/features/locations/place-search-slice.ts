import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { LocationRecord } from '#/core/records'
import { searchLocations } from '#/features/search/search-locations'
import { logError } from '#/shell/error-log'
import { handleSearchTextLength } from '#/ui/search/search-navigation'

/** Suggestions of one kind that follow each other. */
export type LocationSuggestionGroup = { title: string; data: LocationRecord[] }

export type PlaceSearchState = {
  searchSuburbData: LocationSuggestionGroup[]
  noDataFound: boolean
  hasFailed: boolean
  /** The search whose answer counts; those of earlier ones may still arrive. */
  latestSearch?: string
}

const initialState: PlaceSearchState = {
  searchSuburbData: [],
  noDataFound: false,
  hasFailed: false,
  latestSearch: undefined,
}

const placesOnly = {
  excludeLocations: false,
  excludeStreets: true,
  excludeProperties: true,
  excludeProject: true,
  excludeSchool: true,
  locationScope: { excludeState: false, excludeCity: false, excludeLga: false },
}

/** Regions are found too, but have no profile. */
const kindsWithProfile = new Set(['suburb', 'lga', 'city', 'state'])

/** Suggests places that have a profile. Completes without a list when the search fails. */
export const getSearchResult = createAsyncThunk(
  'location/getSearchResult',
  async (searchText: string): Promise<LocationRecord[] | undefined> => {
    if (handleSearchTextLength(searchText)) return undefined
    try {
      const found = await searchLocations<LocationRecord>({ searchText, scope: placesOnly })
      return found.filter(({ locationType = '' }) => kindsWithProfile.has(locationType))
    } catch (error) {
      logError({ error, eventName: '/locationProfile/getSearchResult' })
      return undefined
    }
  },
)

const placeSearchSlice = createSlice({
  name: 'location',
  initialState,
  reducers: {
    updateSearchSuburb: (_, { payload }: PayloadAction<LocationSuggestionGroup[]>) => ({
      ...initialState,
      searchSuburbData: payload,
    }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(getSearchResult.pending, (state, { meta }) => {
        state.latestSearch = meta.requestId
        state.hasFailed = false
      })
      .addCase(getSearchResult.fulfilled, (state, { payload, meta }) => {
        if (state.latestSearch !== meta.requestId) return
        state.searchSuburbData = transformSearchData(payload ?? [])
        state.noDataFound = payload?.length === 0
        state.hasFailed = !payload
      }),
})

export function transformSearchData(places: readonly LocationRecord[]): LocationSuggestionGroup[] {
  const groups: LocationSuggestionGroup[] = []
  for (const place of places) {
    const title = place.locationType ?? ''
    const last = groups.at(-1)
    if (last?.title === title) last.data.push(place)
    else groups.push({ title, data: [place] })
  }
  return groups
}

export const { updateSearchSuburb } = placeSearchSlice.actions
export const placeSearchReducer = placeSearchSlice.reducer
