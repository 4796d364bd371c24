import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { MapBox } from '#/core/records'
import { EListingSrTabs, handleSearchTextLength } from '#/ui/search/search-navigation'
import { type ChosenLocation, normalizeText } from './search-input'
import { searchStarted } from './start-search'
import { homeSections, type SuggestionSection, suggestPlaces } from './suggestion-sections'

type ListingSearchState = {
  /** The places to search in; none while the search is for an area of the map. */
  selectedProperty: readonly ChosenLocation[]
  mapLatLongs?: Partial<MapBox>
  /** The tab of the results on show. */
  route: EListingSrTabs
  propertyList: readonly ChosenLocation[]
  /** The same suggestions by kind. */
  sectionedProperty: SuggestionSection[]
  /** What was typed first since the window was opened, or its places were last emptied. */
  selectedSearch: string
  isSearchModal: boolean
  noDataFound: boolean
  /** Asks the lists to drop their rows and to start again at page 1. */
  isResetData: boolean
  isAffordableSearchHeadingVisible: boolean
  selectedTabs: number[]
  isRent: boolean
  noDataComponentLoading: boolean
  propertyImage: { src: string; type: string }
  selectedPropertyForMatomo?: readonly ChosenLocation[]
}

declare module '#/shell/store' {
  interface RootState {
    listingSearch: ListingSearchState
  }
}

export const listingSearchInititalState: ListingSearchState = {
  selectedProperty: [],
  mapLatLongs: undefined,
  route: EListingSrTabs.listTab,
  propertyList: [],
  sectionedProperty: [],
  selectedSearch: '',
  isSearchModal: false,
  noDataFound: false,
  isResetData: false,
  isAffordableSearchHeadingVisible: false,
  selectedTabs: [0],
  isRent: false,
  noDataComponentLoading: true,
  propertyImage: { src: '', type: '' },
}

/** What tells the location search to leave a place out: it has been chosen already. */
export type ExcludedLocation = Pick<ChosenLocation, 'state' | 'locationType' | 'locationId'>

type SuggestionSearch = {
  suburb: string
  isMultiSearchEnabled?: boolean
  excludeLocations?: readonly ExcludedLocation[]
}

/** Suggests places for a typed text. Completes without a result when the text is too long. */
export const getListSearchResult = createAsyncThunk(
  'listView/getListSearchResult',
  async ({
    suburb,
    isMultiSearchEnabled: isMulti = false,
    excludeLocations = [],
  }: SuggestionSearch): Promise<readonly ChosenLocation[] | undefined> => {
    if (handleSearchTextLength(suburb)) return undefined
    return suggestPlaces({
      searchText: normalizeText(suburb),
      scope: {
        excludeLocations: false,
        excludeStreets: isMulti,
        excludeProperties: true,
        excludeProject: isMulti,
        excludeSchool: isMulti,
        locationScope: { excludeState: isMulti, excludeCity: isMulti, excludeLga: isMulti },
      },
      ...(isMulti && { excludeLocationSearch: excludeLocations }),
    })
  },
)

const listingSearchSlice = createSlice({
  name: 'listingSearch',
  initialState: listingSearchInititalState,
  reducers: {
    saveSelectedProperty: (state, { payload }: PayloadAction<readonly ChosenLocation[]>) => ({
      ...state,
      selectedProperty: payload,
    }),
    /** An area of the map takes the place of the chosen places; no area leaves them alone. */
    saveMapLatLongs: (state, { payload }: PayloadAction<Partial<MapBox> | undefined>) => ({
      ...state,
      mapLatLongs: payload,
      selectedProperty: payload && state.selectedProperty.length ? [] : state.selectedProperty,
    }),
    setRouteValue(state, { payload }: PayloadAction<EListingSrTabs>) {
      state.route = payload
    },
    updateListingSearch: (state, { payload }: PayloadAction<readonly ChosenLocation[]>) => ({
      ...state,
      sectionedProperty: homeSections(payload),
      propertyList: payload,
      noDataComponentLoading: true,
    }),
    setIsSearchModal(state, { payload }: PayloadAction<boolean>) {
      state.isSearchModal = payload
      state.selectedSearch = ''
    },
    clearSrListings(state, { payload }: PayloadAction<boolean>) {
      state.isResetData = payload
    },
    updateSelectedSearch(state, { payload }: PayloadAction<string>) {
      state.selectedSearch = payload
    },
    updateSelectedPropertyMatomo: (
      state,
      { payload }: PayloadAction<readonly ChosenLocation[]>,
    ) => ({ ...state, selectedPropertyForMatomo: payload }),
    setIsAffordableSearchHeadingVisible(state, { payload }: PayloadAction<boolean>) {
      state.isAffordableSearchHeadingVisible = payload
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(searchStarted, (state, { payload }) => ({
        ...state,
        ...(payload && { selectedProperty: payload.places, mapLatLongs: payload.box }),
        isResetData: true,
      }))
      .addCase(getListSearchResult.pending, (state) => {
        state.noDataComponentLoading = true
        state.noDataFound = false
      })
      .addCase(getListSearchResult.fulfilled, (state, { payload }) => ({
        ...state,
        sectionedProperty: homeSections(payload),
        propertyList: payload ?? [],
        noDataFound: payload?.length === 0,
        noDataComponentLoading: false,
      }))
      .addCase(getListSearchResult.rejected, (state) => {
        state.noDataComponentLoading = false
      }),
})

export const {
  saveSelectedProperty,
  saveMapLatLongs,
  setRouteValue,
  updateListingSearch,
  setIsSearchModal,
  clearSrListings,
  updateSelectedSearch,
  updateSelectedPropertyMatomo,
  setIsAffordableSearchHeadingVisible,
} = listingSearchSlice.actions

export const listingSearchReducer = listingSearchSlice.reducer
