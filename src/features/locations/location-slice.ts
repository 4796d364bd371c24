import { combineReducers, createAsyncThunk } from '@reduxjs/toolkit'
import { EListingPageType } from '#/core/enums'
import { unlessEmpty } from '#/core/records'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { get } from '#/shell/requests'
import { createPagesReducer, type LoadedPages } from './loaded-pages'
import {
  trackCityProfilePageViewPost,
  trackCouncilProfileInSearchResult,
  trackCouncilProfilePageViewPost,
  trackStateProfilePageViewPost,
} from './location-analytics'
import type {
  CityProfileRecord,
  CouncilProfileRecord,
  ProfileLinkRecord,
  StateProfileRecord,
} from './place-records'
import { startReport } from './place-reports'
import { type PlaceSearchState, placeSearchReducer } from './place-search-slice'
import { mapSize } from './suburb-slice'

type LocationState = {
  search: PlaceSearchState
  /** All states with their councils, under one key. */
  locationProfile: LoadedPages<readonly ProfileLinkRecord[]>
  /** By code. */
  state: LoadedPages<StateProfileRecord>
  /** By id. */
  city: LoadedPages<CityProfileRecord>
  lga: LoadedPages<CouncilProfileRecord>
}

declare module '#/shell/store' {
  interface RootState {
    location: LocationState
  }
}

/** Gives nothing when there is no such page. */
async function getPage<Page extends object>(
  request: 'fetchLocation' | 'fetchStateLocation' | 'fetchCityLocation' | 'fetchLgaLocation',
  query?: object,
): Promise<Page | undefined> {
  try {
    const { data, status } = await get<{ data?: Page | null }>(MobileApiEndpoints[request], query)
    return status === 200 ? unlessEmpty(data?.data) : undefined
  } catch (error) {
    logError({ error, eventName: `/locationProfile/${request}` })
    throw error
  }
}

export const fetchLocation = createAsyncThunk('location/fetchLocation', () =>
  getPage<readonly ProfileLinkRecord[]>('fetchLocation'),
)

export const fetchStateLocation = createAsyncThunk(
  'location/fetchStateLocation',
  async (code: string) => {
    const report = startReport('fetchStateLocation')
    const state = await getPage<StateProfileRecord>('fetchStateLocation', { code })
    if (state) report(() => trackStateProfilePageViewPost(state))
    return state
  },
)

export const fetchCityLocation = createAsyncThunk(
  'location/fetchCityLocation',
  async (id: number) => {
    const report = startReport('fetchCityLocation')
    const city = await getPage<CityProfileRecord>('fetchCityLocation', { id })
    if (city) report(() => trackCityProfilePageViewPost(city))
    return city
  },
)

type CouncilPlace = { state: string; lgaName: string }

export const fetchLgaLocation = createAsyncThunk(
  'location/fetchLgaLocation',
  async ({ state, lgaName }: CouncilPlace) => {
    const report = startReport('fetchLgaLocation')
    const { width, height } = mapSize.suburbProfile
    const query = { state, lgaName, map_width: width, map_height: height }
    const council = await getPage<CouncilProfileRecord>('fetchLgaLocation', query)
    if (!council) return undefined
    report(
      () => trackCouncilProfilePageViewPost(council),
      () => trackCouncilProfileInSearchResult({ args: council, value: EListingPageType.buy }),
    )
    return council
  },
)

export const allStates = 'all'
export const councilKey = ({ state, lgaName }: CouncilPlace) => `${state} ${lgaName}`.toLowerCase()

export const locationReducer = combineReducers({
  search: placeSearchReducer,
  locationProfile: createPagesReducer(fetchLocation, () => allStates),
  state: createPagesReducer(fetchStateLocation, (code) => code),
  city: createPagesReducer(fetchCityLocation, String),
  lga: createPagesReducer(fetchLgaLocation, councilKey),
})
