import {
  combineReducers,
  createAsyncThunk,
  createSlice,
  type PayloadAction,
} from '@reduxjs/toolkit'
import { AsyncfetchSavedSearch } from '#/features/home/home-slice'
import { createPagesReducer, type LoadedPages } from '#/features/locations/loaded-pages'
import type { ChosenLocation } from '#/features/search/search-input'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { get, post } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { upperCaseToLowerCase } from '#/ui/common-helpers'
import { CommonHelpers } from '#/urls'
import {
  trackAlphabetInSearchList,
  trackAuctionSuburbSearchPageViewPost,
  trackLocationProfileInSearchResult,
} from './auction-analytics'
import type {
  AuctionLandingRecord,
  AuctionResultsRecord,
  SuburbAuctionRecord,
} from './auction-records'

type Suburbs = readonly SuburbAuctionRecord[]

type AuctionState = {
  /** Of the whole state, under one key. */
  auctionLandingPage: LoadedPages<AuctionLandingRecord>
  selectedTab: string
  /** By the first letter of their names. */
  auctionSearchByAlphabet: LoadedPages<Suburbs>
  /** By the suburbs that were searched together. */
  auctionBySuburb: LoadedPages<Suburbs>
}

declare module '#/shell/store' {
  interface RootState {
    auction: AuctionState
  }
}

export const Alphabets = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

type Answer<Data> = { success?: boolean; message?: string; data?: Data | null }

/** How the latest week of auctions went in Victoria. */
export const fetchAuctionLandingPage = createAsyncThunk(
  'auction/fetchAuctionLandingPage',
  async (): Promise<AuctionLandingRecord | undefined> => {
    const { data } = await get<Answer<AuctionLandingRecord>>(
      MobileApiEndpoints.auctionResultsLandingPage,
    )
    if (!data.data) throw new Error('There are no statistics')
    return data.data
  },
)

/** The results of all suburbs whose names begin with a letter. */
export const getAuctionSearchByAlphabet = createAsyncThunk(
  'auction/getAuctionSearchByAlphabet',
  async (character: string): Promise<Suburbs | undefined> => {
    const { data } = await get<Answer<AuctionResultsRecord>>(
      MobileApiEndpoints.auctionResultsAlphabetSearch,
      { character },
    )
    const suburbs = readSuburbs(data)
    suburbs.forEach(trackAlphabetInSearchList)
    return suburbs
  },
)

type SuburbSearch = { locations: readonly ChosenLocation[]; searchText?: string }

export const getAuctionBySuburb = createAsyncThunk(
  'auction/getAuctionBySuburb',
  async ({ locations, searchText }: SuburbSearch): Promise<Suburbs | undefined> => {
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
    const suburbs = readSuburbs(data)
    trackAuctionSuburbSearchPageViewPost(suburbs, locations, searchText)
    for (const suburb of suburbs) {
      trackLocationProfileInSearchResult(suburb.locationRecords)
      trackAlphabetInSearchList(suburb)
    }
    return suburbs
  },
)

function readSuburbs({ success, message, data }: Answer<AuctionResultsRecord>): Suburbs {
  const suburbs = data?.auctionResults?.WeeklyResultsList
  if (!success || !suburbs) throw new Error(message ?? 'There are no results')
  return suburbs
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
    if (!data.success) return handleToast(data.message, false)
    const objection = data.data?.toastMsg
    handleToast(objection || AppStrings.savedSuccessfully, !objection)
    // A change of the list among the user's alerts sends all of it.
    dispatch(AsyncfetchSavedSearch())
  },
)

const tabSlice = createSlice({
  name: 'auction',
  initialState: 'A',
  reducers: { updateAuctionByalphabet: (_, { payload }: PayloadAction<string>) => payload },
})

export const { updateAuctionByalphabet } = tabSlice.actions

export const wholeState = 'vic'

export const suburbsKey = (locations: readonly ChosenLocation[]) =>
  locations.map(({ suburbName, postcode }) => `${suburbName} ${postcode}`.toLowerCase()).join('|')

export const auctionReducer = combineReducers({
  auctionLandingPage: createPagesReducer(fetchAuctionLandingPage, () => wholeState),
  selectedTab: tabSlice.reducer,
  auctionSearchByAlphabet: createPagesReducer(getAuctionSearchByAlphabet, (letter) => letter),
  auctionBySuburb: createPagesReducer(getAuctionBySuburb, ({ locations }) => suburbsKey(locations)),
})
