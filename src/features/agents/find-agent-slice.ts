import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { EAgentAgencyTab, EGroupType } from '#/core'
import { completeSuggestions } from '#/core/agents/answers'
import type { FindAgentSuggestion, FindAgentSuggestionResponse } from '#/core/agents/records'
import type { Sent } from '#/core/records'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { get } from '#/shell/requests'
import { AppStrings } from '#/theme/strings'

/** A suburb, as a suggestion, a link or the results name it. */
export type SearchedPlace = {
  /** Only a suggestion has one. */
  type?: typeof EGroupType.SUBURB
  state?: string
  city?: string
  lgaName?: string
  /** The name or its slug. */
  suburbName?: string
  postcode?: string
  /** Unknown to a link: the first results tell it. */
  displayText?: string
  sort?: string
}

export type AgentSuggestionSection = { title: string; data: FindAgentSuggestion[] }

type FindAgentState = {
  /** The text that suggestions were last asked for. */
  setSearchtext: string
  /** The results are those of the first. */
  selectedAgentSearch: SearchedPlace[]
  uiSearch: AgentSuggestionSection[]
  findAgentActiveTab: EAgentAgencyTab
  /** Tells the result lists to start anew, also for the place that they show. */
  isResetAgentAgencySearch: boolean
  /** The request whose suggestions count; those asked for before it may still arrive. */
  latestSuggestions: string
}

declare module '#/shell/store' {
  interface RootState {
    findAgent: FindAgentState
  }
}

const initialState: FindAgentState = {
  setSearchtext: '',
  selectedAgentSearch: [],
  uiSearch: [],
  findAgentActiveTab: EAgentAgencyTab.AGENT,
  isResetAgentAgencySearch: false,
  latestSuggestions: '',
}

/** Suggests suburbs, agencies and agents. Completes without any when the request fails. */
export const getFindAgentSearchResult = createAsyncThunk(
  'findAgent/getFindAgentSearchResult',
  async (searchText: string): Promise<Partial<FindAgentSuggestionResponse> | undefined> => {
    if (searchText.length < AppStrings.searchtextLength) return undefined
    try {
      const { data, status } = await get<{ data?: Sent<FindAgentSuggestionResponse> }>(
        MobileApiEndpoints.findAgentSearch,
        { searchText },
      )
      const { locations, agencies, agents } = data.data ?? {}
      const hasList = status === 200 && (locations || agencies || agents)
      return hasList ? completeSuggestions(data.data) : undefined
    } catch (error) {
      logError({ error, eventName: '/findAgent/getFindAgentSearchResult' })
      return undefined
    }
  },
)

const findAgentSlice = createSlice({
  name: 'findAgent',
  initialState,
  reducers: {
    updateAgentSearch(state, { payload }: PayloadAction<AgentSuggestionSection[]>) {
      state.uiSearch = payload
      state.latestSuggestions = ''
    },
    updateAgentSelectedSearch(state, { payload }: PayloadAction<SearchedPlace[]>) {
      state.selectedAgentSearch = payload
    },
    updateSearchText(state, { payload }: PayloadAction<string>) {
      state.setSearchtext = payload
    },
    setFindAgentActiveTab(state, { payload }: PayloadAction<EAgentAgencyTab>) {
      state.findAgentActiveTab = payload
    },
    clearAgentSRListings(state, { payload }: PayloadAction<boolean>) {
      state.isResetAgentAgencySearch = payload
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(getFindAgentSearchResult.pending, (state, { meta }) => {
        state.latestSuggestions = meta.requestId
      })
      .addCase(getFindAgentSearchResult.fulfilled, (state, { payload, meta }) => {
        if (state.latestSuggestions === meta.requestId) {
          state.uiSearch = transformAuctionSearch(payload)
        }
      }),
})

/** The suggestions by kind; a kind without any has no section. */
export function transformAuctionSearch(
  answer: Partial<FindAgentSuggestionResponse> | undefined,
): AgentSuggestionSection[] {
  const { locations, agencies, agents } = answer ?? {}
  const sections: AgentSuggestionSection[] = [
    {
      title: 'Location',
      data: (locations ?? []).map((item) => ({ ...item, type: EGroupType.SUBURB })),
    },
    {
      title: 'Agency',
      data: (agencies ?? []).map((item) => ({ ...item, type: EGroupType.AGENCY })),
    },
    { title: 'Agent', data: (agents ?? []).map((item) => ({ ...item, type: EGroupType.AGENT })) },
  ]
  return sections.filter(({ data }) => data.length > 0)
}

export const {
  updateAgentSearch,
  updateAgentSelectedSearch,
  updateSearchText,
  setFindAgentActiveTab,
  clearAgentSRListings,
} = findAgentSlice.actions

export const findAgentReducer = findAgentSlice.reducer
