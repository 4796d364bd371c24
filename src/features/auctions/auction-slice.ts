import {
  createAsyncThunk,
  createSlice,
  type PayloadAction,
  type UnknownAction,
} from '@reduxjs/toolkit'
import { shallowEqual } from 'react-redux'
import { AsyncfetchSavedSearch } from '#/features/home/home-slice'
import type { LoadedPages } from '#/features/locations/loaded-pages'
import { findVictorianSuburbs } from '#/features/saved/victorian-suburbs'
import type { ChosenLocation } from '#/features/search/search-input'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { isRefusal, refusalText } from '#/shell/refusal'
import { get, post } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { upperCaseToLowerCase } from '#/ui/display/common-helpers'
import { handleSearchTextLength } from '#/ui/search/search-navigation'
import { CommonHelpers } from '#/urls'
import {
  trackAlphabetInSearchList,
  trackAuctionSuburbSearchPageViewPost,
  trackLocationProfileInSearchResult,
} from './auction-analytics'
import type { AuctionLandingRecord, AuctionResultsRecord } from './auction-records'
import { type ShownSuburb, transformAuctionByAlphabet } from './auction-texts'
import { createNewestPagesReducer, isOvertaken } from './newest-pages'

type Suburbs = readonly ShownSuburb[]

type AuctionState = {
  /** Of the whole state, under one key. */
  auctionLandingPage: LoadedPages<AuctionLandingRecord>
  selectedTab: string
  /** By the first letter of their names. */
  auctionSearchByAlphabet: LoadedPages<Suburbs>
  /** By the suburbs that were searched together. */
  auctionBySuburb: LoadedPages<Suburbs>
  /** The suburbs that the typed text may mean. */
  auctionSearchResult?: ChosenLocation[]
  noDataFound: boolean
  /** The one request whose suggestions are still wanted. */
  suggestionRequestId?: string
}

export const auctionInitialState: AuctionState = {
  auctionLandingPage: {},
  selectedTab: 'A',
  auctionSearchByAlphabet: {},
  auctionBySuburb: {},
  auctionSearchResult: [],
  noDataFound: false,
}

declare module '#/shell/store' {
  interface RootState {
    auction: AuctionState
  }
}

export const Alphabets = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

type Answer<Data> = { success?: boolean; message?: string; data?: Data }
type WithAuctions = { state: { auction: AuctionState } }

/** How the latest week of auctions went in Victoria. */
export const fetchAuctionLandingPage = createAsyncThunk(
  'auction/fetchAuctionLandingPage',
  async (): Promise<AuctionLandingRecord | undefined> => {
    const { data } = await get<Answer<AuctionLandingRecord>>(
      MobileApiEndpoints.auctionResultsLandingPage,
    )
    if (isRefusal(data) || !data.data?.mostRecentWeek) throw new Error('There are no statistics')
    return data.data
  },
)

type TypedSearch = { searchText: string; excludeLocations?: readonly ChosenLocation[] }

/** Shorter texts match half the state. */
const shortestSearch = 3

/** Suggests suburbs beside the chosen ones. Gives nothing for a text of the wrong length. */
export const getAuctionSearchResult = createAsyncThunk(
  'auction/getAuctionSearchResult',
  async ({
    searchText,
    excludeLocations = [],
  }: TypedSearch): Promise<ChosenLocation[] | undefined> => {
    if (handleSearchTextLength(searchText)) return undefined
    const found = await findVictorianSuburbs(
      searchText,
      excludeLocations.flatMap(({ state, locationId }) =>
        locationId ? { state, locationId, locationType: 'suburb' as const } : [],
      ),
    )
    if (!found) throw new Error('The suburbs could not be searched')
    if (searchText.length < shortestSearch) return undefined
    // A suburb that a link named has no id by which the back end could leave it out.
    const known = excludeLocations.map((suburb) => suburbsKey([suburb]))
    return found.filter((suburb) => !known.includes(suburbsKey([suburb])))
  },
)

/** The results of all suburbs whose names begin with a letter. */
export const getAuctionSearchByAlphabet = createAsyncThunk<
  Suburbs | undefined,
  string,
  WithAuctions
>('auction/getAuctionSearchByAlphabet', async (character, { getState, requestId }) => {
  const { data } = await get<Answer<AuctionResultsRecord>>(
    MobileApiEndpoints.auctionResultsAlphabetSearch,
    { character },
  )
  if (isOvertaken(getState().auction.auctionSearchByAlphabet, requestId)) return undefined
  const suburbs = readSuburbs(data) ?? []
  suburbs.forEach(trackAlphabetInSearchList)
  return suburbs
})

type SuburbSearch = { locations: readonly ChosenLocation[]; searchText?: string }

export const getAuctionBySuburb = createAsyncThunk<Suburbs | undefined, SuburbSearch, WithAuctions>(
  'auction/getAuctionBySuburb',
  async ({ locations, searchText }, { getState, requestId }) => {
    const { data } = await post<Answer<AuctionResultsRecord>>(
      MobileApiEndpoints.auctionResultsSuburbSearch,
      {
        locations: locations.map(({ state, suburbName, postcode }) => ({
          state: upperCaseToLowerCase(state),
          suburbNameSlug: CommonHelpers.slugify(upperCaseToLowerCase(suburbName)),
          postcode: String(postcode ?? ''),
        })),
      },
    )
    if (isOvertaken(getState().auction.auctionBySuburb, requestId)) return undefined
    const suburbs = readSuburbs(data)
    if (!suburbs) return []
    trackAuctionSuburbSearchPageViewPost(suburbs, locations, searchText)
    for (const suburb of suburbs) {
      trackLocationProfileInSearchResult(suburb.locationRecords)
      trackAlphabetInSearchList(suburb)
    }
    return suburbs
  },
)

/** Both searches answer in one form. Gives nothing for an answer that has no list. */
function readSuburbs(answer: Answer<AuctionResultsRecord>): Suburbs | undefined {
  if (isRefusal(answer)) throw new Error(refusalText(answer))
  const { data } = answer
  return data?.auctionResults?.WeeklyResultsList ? transformAuctionByAlphabet(data) : undefined
}

/** Has the user told of a suburb's results every week. */
export const auctionAlertApi = createAsyncThunk(
  'auction/auctionAlertApi',
  async (locationId: number, { dispatch }): Promise<void> => {
    const { data } = await post<Answer<{ toastMsg?: string }>>(
      MobileApiEndpoints.suburbAuctionResults,
      { suburbs: [locationId] },
      sessionHeader(),
    )
    if (isRefusal(data)) return handleToast(refusalText(data), false)
    const objection = data.data?.toastMsg
    handleToast(objection || AppStrings.savedSuccessfully, !objection)
    // A change of the list among the user's alerts sends all of it.
    dispatch(AsyncfetchSavedSearch())
  },
)

const auctionSlice = createSlice({
  name: 'auction',
  initialState: auctionInitialState,
  reducers: {
    updateAuctionSearch(state, { payload }: PayloadAction<ChosenLocation[]>) {
      state.auctionSearchResult = payload
      state.noDataFound = false
      state.suggestionRequestId = undefined
    },
    updateAuctionByalphabet(state, { payload }: PayloadAction<string>) {
      state.selectedTab = payload
    },
    /** Forgets the results of suburbs, but for those of screens that the user will come back to. */
    updateRemoveAuction(state) {
      state.auctionBySuburb = Object.fromEntries(
        Object.entries(state.auctionBySuburb).filter(([, { openCount }]) => openCount > 0),
      )
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(getAuctionSearchResult.pending, (state, { meta }) => {
        state.suggestionRequestId = meta.requestId
        state.noDataFound = false
      })
      .addCase(getAuctionSearchResult.fulfilled, (state, { payload, meta }) => {
        if (meta.requestId !== state.suggestionRequestId) return
        state.auctionSearchResult = payload
        state.noDataFound = payload?.length === 0
      }),
})

export const { updateAuctionSearch, updateAuctionByalphabet, updateRemoveAuction } =
  auctionSlice.actions

export const wholeState = 'vic'

export const suburbsKey = (locations: readonly ChosenLocation[]) =>
  locations.map(({ suburbName, postcode }) => `${suburbName} ${postcode}`.toLowerCase()).join('|')

const landingPages = createNewestPagesReducer(fetchAuctionLandingPage, () => wholeState)
const letterPages = createNewestPagesReducer(getAuctionSearchByAlphabet, (letter) => letter)
const suburbPages = createNewestPagesReducer(getAuctionBySuburb, ({ locations }) =>
  suburbsKey(locations),
)

export function auctionReducer(
  before: AuctionState | undefined,
  action: UnknownAction,
): AuctionState {
  const state = auctionSlice.reducer(before, action)
  const withPages = {
    ...state,
    auctionLandingPage: landingPages(state.auctionLandingPage, action),
    auctionSearchByAlphabet: letterPages(state.auctionSearchByAlphabet, action),
    auctionBySuburb: suburbPages(state.auctionBySuburb, action),
  }
  return shallowEqual(state, withPages) ? state : withPages
}
