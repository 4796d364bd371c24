import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type {
  AuctionAlertSuburb,
  NewsArticleRecord,
  SavedPropertiesRecord,
  SavedSearches,
} from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { type ChosenLocation, normalizeText } from '#/features/search/search-input'
import {
  homeSections,
  type SuggestionSection,
  suggestPlaces,
} from '#/features/search/suggestion-sections'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { isRefusal } from '#/shell/refusal'
import { get } from '#/shell/requests'
import { getLoginToken, sessionHeader } from '#/shell/session/token'
import { handleSearchTextLength } from '#/ui/search/search-navigation'
import type { FeaturedListing, HomePage, HomePageRecord, ViewedEntry } from './home-records'
import { getRecentViewedItem } from './recently-viewed-items'

type HomeState = {
  featuredListings?: FeaturedListing[]
  LatestNews?: NewsArticleRecord[]
  transformedRecentlyViewedListingsLogin?: Maybe<ViewedEntry>[]
  featuredListingLoading: boolean
  SavedProperties: SavedPropertiesRecord
  /** Of the latest request. */
  savedPropertiesStatus: 'loading' | 'loaded' | 'failed'
  SavedSearch: SavedSearches
  savedSearchLoading: boolean
  savedSearchFailed: boolean
  /** Suggestions by kind. */
  sectionedProperty: SuggestionSection[]
  noDataFound: boolean
  /** What was typed first since the chosen places were last emptied. */
  selectedSearch: string
  selectedProperty: readonly ChosenLocation[]
  showSearchModal: boolean
  /** The requests whose answers count; those asked before them may still arrive. */
  latestRequests: { suggestions?: string; savedProperties?: string; savedSearches?: string }
}

declare module '#/shell/store' {
  interface RootState {
    Home: HomeState
  }
}

const nothingSaved: SavedPropertiesRecord = {
  onMarketListings: [],
  soldListings: [],
  orbelProperties: [],
  friendsCount: 0,
}

const initialState: HomeState = {
  featuredListings: [],
  LatestNews: [],
  transformedRecentlyViewedListingsLogin: [],
  featuredListingLoading: false,
  SavedProperties: nothingSaved,
  savedPropertiesStatus: 'loading',
  SavedSearch: { subAucResults: [], filters: [] },
  savedSearchLoading: false,
  savedSearchFailed: false,
  sectionedProperty: [],
  noDataFound: false,
  selectedSearch: '',
  selectedProperty: [],
  showSearchModal: false,
  latestRequests: {},
}

type SuggestionSearch = {
  suburb: string
  isMultiSearchEnabled?: boolean
  /** Places that have been chosen already. */
  excludeLocations?: readonly Pick<ChosenLocation, 'state' | 'locationType' | 'locationId'>[]
  /** Asks for addresses alone. */
  isPropertiesOnly?: boolean
}

/** Suggests places for a typed text. Completes without a result when the text is too long. */
export const getListSearchResult = createAsyncThunk(
  'homeScreen/getListSearchResult',
  async (search: SuggestionSearch): Promise<readonly ChosenLocation[] | undefined> => {
    const { suburb, isMultiSearchEnabled, excludeLocations = [] } = search
    if (handleSearchTextLength(suburb)) return undefined
    return suggestPlaces({
      searchText: normalizeText(suburb),
      scope: getSearchScope(search),
      ...(isMultiSearchEnabled && { excludeLocationSearch: excludeLocations }),
    })
  },
)

function getSearchScope({
  isPropertiesOnly = false,
  isMultiSearchEnabled: isMulti = false,
}: SuggestionSearch) {
  if (isPropertiesOnly) {
    return {
      excludeLocations: true,
      excludeStreets: true,
      excludeProperties: false,
      excludeProject: true,
      excludeSchool: true,
    }
  }
  return {
    excludeLocations: false,
    excludeStreets: isMulti,
    excludeProperties: true,
    excludeProject: isMulti,
    excludeSchool: isMulti,
    locationScope: {
      excludeState: isMulti,
      excludeCity: isMulti,
      excludeLga: isMulti,
      excludeRegion: isMulti,
    },
  }
}

/** What the home page shows; nothing when it could not be had. */
export async function AsyncfetchFeaturedListing(): Promise<HomePage | undefined> {
  try {
    const { data, status } = await get<{ data?: HomePageRecord }>(
      MobileApiEndpoints.homePageListing,
    )
    if (status !== 200 || !data?.data) return undefined
    const page = data.data
    if (!page.recentlyViewedListings?.length) return page
    const viewed = await getRecentViewedItem(page.recentlyViewedListings)
    return { ...page, transformDataRecentlyViewedLogin: viewed }
  } catch (error) {
    logError({ error, eventName: '/homeScreen/AsyncfetchFeaturedListing' })
    return undefined
  }
}

/** Reads the user's shortlist. When that fails, the one read before stays. */
export const AsyncfetchSavedProperties = createAsyncThunk(
  'homeScreen/AsyncfetchSavedProperties',
  async (): Promise<Partial<SavedPropertiesRecord> | undefined> => {
    try {
      const { data, status } = await get<{ data?: Partial<SavedPropertiesRecord> }>(
        MobileApiEndpoints.shortlistedListings,
        undefined,
        sessionHeader(),
      )
      if (isRefusal(data)) return undefined
      return status === 200 && data ? data.data : nothingSaved
    } catch (error) {
      logError({ error, eventName: '/homeScreen/AsyncfetchSavedProperties' })
      return undefined
    }
  },
)

/**
 * Reads the saved searches and the suburbs whose auction results the user follows. When that fails,
 * those read before stay.
 */
export const AsyncfetchSavedSearch = createAsyncThunk(
  'homeScreen/AsyncfetchSavedSearch',
  async (): Promise<SavedSearches | undefined> => {
    if (!getLoginToken()) return undefined
    try {
      const { data, status } = await get<{ data?: Partial<SavedSearches> }>(
        MobileApiEndpoints.saveSearchFilter,
        undefined,
        sessionHeader(),
      )
      if (status !== 200 || isRefusal(data) || !data.data) return undefined
      // What has no id could be neither changed nor removed.
      const { filters = [], subAucResults = [] } = data.data
      return {
        filters: filters.filter(({ id }) => id),
        subAucResults: subAucResults.filter(({ locationId }) => locationId),
      }
    } catch (error) {
      logError({ error, eventName: '/homeScreen/AsyncfetchSavedSearch' })
      return undefined
    }
  },
)

const isOutdated = (latest: string | undefined, requestId: string) =>
  latest !== undefined && latest !== requestId

/** No request has this id. */
const NO_REQUEST = ''

const homeSlice = createSlice({
  name: 'homeScreen',
  initialState,
  reducers: {
    setFeaturedListing: (state, { payload }: PayloadAction<HomePage>) => ({
      ...state,
      featuredListings: payload.featuredListings,
      LatestNews: payload.articles?.news,
      transformedRecentlyViewedListingsLogin: payload.transformDataRecentlyViewedLogin,
    }),
    setFeaturedListingLoading(state, { payload }: PayloadAction<boolean>) {
      state.featuredListingLoading = payload
    },
    saveSelectedProperty: (state, { payload }: PayloadAction<readonly ChosenLocation[]>) => ({
      ...state,
      selectedProperty: payload,
    }),
    updateListingSearch: (state, { payload }: PayloadAction<readonly ChosenLocation[]>) => ({
      ...state,
      sectionedProperty: homeSections(payload),
      latestRequests: { ...state.latestRequests, suggestions: NO_REQUEST },
    }),
    setAuctionSuburbs(state, { payload }: PayloadAction<AuctionAlertSuburb[]>) {
      state.SavedSearch.subAucResults = payload
    },
    updateSelectedSearchtext(state, { payload }: PayloadAction<string>) {
      state.selectedSearch = payload
    },
    toggleSearchModal(state, { payload }: PayloadAction<boolean>) {
      state.showSearchModal = payload
      // What was typed serves one search: it stays only with the places that it found.
      if (!state.selectedProperty.length) state.selectedSearch = ''
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getListSearchResult.pending, (state, { meta }) => {
        state.noDataFound = false
        state.latestRequests.suggestions = meta.requestId
      })
      .addCase(getListSearchResult.fulfilled, (state, { payload, meta }) => {
        if (isOutdated(state.latestRequests.suggestions, meta.requestId)) return state
        return {
          ...state,
          sectionedProperty: homeSections(payload),
          noDataFound: payload?.length === 0,
        }
      })
      .addCase(AsyncfetchSavedProperties.pending, (state, { meta }) => {
        state.latestRequests.savedProperties = meta.requestId
        state.savedPropertiesStatus = 'loading'
      })
      .addCase(AsyncfetchSavedProperties.fulfilled, (state, { payload, meta }) => {
        if (isOutdated(state.latestRequests.savedProperties, meta.requestId)) return
        state.savedPropertiesStatus = payload ? 'loaded' : 'failed'
        if (payload) state.SavedProperties = toSavedProperties(payload)
      })
      .addCase(AsyncfetchSavedSearch.pending, (state, { meta }) => {
        state.latestRequests.savedSearches = meta.requestId
        state.savedSearchLoading = true
      })
      .addCase(AsyncfetchSavedSearch.fulfilled, (state, { payload, meta }) => {
        if (isOutdated(state.latestRequests.savedSearches, meta.requestId)) return
        state.savedSearchFailed = !payload
        state.savedSearchLoading = false
        if (payload) state.SavedSearch = payload
      })
      .addCase(AsyncfetchSavedSearch.rejected, (state) => {
        state.savedSearchLoading = false
      })
  },
})

/** Each item names its list, by which cards outside these lists tell saved items. */
function toSavedProperties(answer: Partial<SavedPropertiesRecord>): SavedPropertiesRecord {
  const { friendsCount } = answer
  const named = (itemType: 'onMarketListings' | 'soldListings' | 'orbelProperties') =>
    (answer[itemType] ?? [])
      .filter(({ id }) => itemType === 'orbelProperties' || id)
      .map((item) => ({ itemType, ...item }))
  return {
    onMarketListings: named('onMarketListings'),
    soldListings: named('soldListings'),
    orbelProperties: named('orbelProperties'),
    friendsCount,
  }
}

export const {
  setFeaturedListing,
  setFeaturedListingLoading,
  saveSelectedProperty,
  updateListingSearch,
  setAuctionSuburbs,
  updateSelectedSearchtext,
  toggleSearchModal,
} = homeSlice.actions

export const homeReducer = homeSlice.reducer
