import { createAsyncThunk } from '@reduxjs/toolkit'
import { unlessEmpty } from '#/core/records'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { get } from '#/shell/requests'
import { createPagesReducer, type LoadedPages } from './loaded-pages'
import type { SuburbProfileRecord } from './place-records'
import { startReport } from './place-reports'
import {
  suburbProfileAgentInSearchResult,
  trackSuburbPageViewPost,
  trackSuburbProfileListingsBuyButtonClick,
} from './suburb-profile-analytics'

declare module '#/shell/store' {
  interface RootState {
    suburb: LoadedPages<SuburbProfileRecord>
  }
}

type SuburbPlace = { state: string; postalCode: string; name: string }

/** The sizes of the map pictures that the server draws. */
export const mapSize = { suburbProfile: { width: '440', height: '180' } }

/** Loads the page of a suburb. Completes without a record when there is none. */
export const fetchSuburb = createAsyncThunk(
  'suburb/fetchSuburb',
  async ({ state, postalCode, name }: SuburbPlace): Promise<SuburbProfileRecord | undefined> => {
    const report = startReport('fetchSuburb')
    const { width, height } = mapSize.suburbProfile
    const { data, status } = await get<{ data?: SuburbProfileRecord | null }>(
      MobileApiEndpoints.fetchSuburbProfile,
      { state, postcode: postalCode, suburb: name, map_width: width, map_height: height },
    )
    const suburb = unlessEmpty(data?.data)
    if (status !== 200 || !suburb) return undefined
    report(
      () => trackSuburbPageViewPost(suburb),
      () => trackSuburbProfileListingsBuyButtonClick(suburb),
      () => suburbProfileAgentInSearchResult(suburb),
    )
    return suburb
  },
)

export const suburbKey = ({ state, postalCode, name }: SuburbPlace) =>
  `${state} ${postalCode} ${name}`.toLowerCase()

export const suburbReducer = createPagesReducer(fetchSuburb, suburbKey)
