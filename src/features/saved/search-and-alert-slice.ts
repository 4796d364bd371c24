import { createAsyncThunk, createSlice, isAnyOf } from '@reduxjs/toolkit'
import type { SavedSearchRecord } from '#/core/records'
import { boxCorners } from '#/core/search/map-box'
import { AsyncfetchSavedSearch } from '#/features/home/home-slice'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { isRefusal, refusalText } from '#/shell/refusal'
import { post, put, remove } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import type { AppDispatch } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { saveSearchTrackEvent } from './searches-and-alerts-analytics'

declare module '#/shell/store' {
  interface RootState {
    searchAndAlert: { loading: boolean }
  }
}

/** `data` may say why a change is refused. */
type Answer = { data?: unknown }
type Send = typeof post

/**
 * Sends a change of the saved searches or auction suburbs, and reads both again after it. Gives the
 * answer when the change was made.
 */
async function change(send: Send, address: string, body: object, dispatch: AppDispatch) {
  const { data, status } = await send<Answer>(address, body, sessionHeader())
  if (status !== 200) return undefined
  dispatch(AsyncfetchSavedSearch())
  if (!isRefusal(data)) return { ...data }
  handleToast(typeof data.data === 'string' && data.data ? data.data : refusalText(data), false)
}

type ThunkApi = { dispatch: AppDispatch }

/** Saves a search with its alerts switched on or off. */
export const updateSaveSearch = createAsyncThunk<Answer | undefined, SavedSearchRecord, ThunkApi>(
  'searchAndAlerts/updateSaveSearch',
  async (search, { dispatch }) => {
    const { sendAlert } = search
    try {
      const address = MobileApiEndpoints.saveSearchFilter
      const answer = await change(put, address, toUpdateBody(search), dispatch)
      if (!answer) return
      saveSearchTrackEvent(
        search,
        sendAlert ? AppStrings.EnableNotification : AppStrings.DisableNotification,
      )
      handleToast(
        sendAlert
          ? AppStrings.frequencyChangeMessage
          : `${AppStrings.savedSearchesNotificationMessage} off.`,
      )
      return answer
    } catch (error) {
      logError({ error, eventName: '/searchAndAlerts/getSearchAndAlertsInfo' })
    }
  },
)

const areaFields = [...boxCorners, 'mapAreaDisplayName'] as const

const criteriaFields = [
  'locations',
  'bedrooms',
  'bathrooms',
  'carSpaces',
  'priceFrom',
  'priceTo',
  'landSizeFrom',
  'landSizeTo',
  ...areaFields,
  'exactBaths',
  'exactCars',
  'exactBeds',
  'buildStatus',
] as const

const isSet = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value))

/** The back end takes the property types by id, and only the criteria that are set. */
export function toUpdateBody(search: SavedSearchRecord) {
  const { id, saleMethod, alertType, sendFrequency, sendAlert, propertyTypes } = search
  return {
    id,
    saleMethod,
    alertType,
    sendFrequency,
    sendAlert,
    propertyTypes: (propertyTypes ?? []).map((type) => type.id),
    ...Object.fromEntries(
      criteriaFields.flatMap((field) => (isSet(search[field]) ? [[field, search[field]]] : [])),
    ),
  }
}

export const deleteSaveSearch = createAsyncThunk<Answer | undefined, number, ThunkApi>(
  'searchAndAlerts/deleteSaveSearch',
  async (id, { dispatch }) => {
    try {
      const answer = await change(remove, MobileApiEndpoints.saveSearchFilter, { id }, dispatch)
      if (answer) handleToast(AppStrings.savedSearchesDeleteMessage)
      return answer
    } catch (error) {
      logError({ error, eventName: '/searchAndAlerts/deleteSaveSearch' })
    }
  },
)

/** Adds one suburb to those whose auction results the user is told of. */
export const addSuburb = createAsyncThunk<Answer | undefined, number, ThunkApi>(
  'searchAndAlerts/addSuburb',
  async (locationId, { dispatch }) => {
    try {
      const body = { suburbs: [locationId] }
      const answer = await change(post, MobileApiEndpoints.suburbAuctionResults, body, dispatch)
      if (answer) handleToast(AppStrings.savedSuccessfully)
      return answer
    } catch (error) {
      logError({ error, eventName: '/searchAndAlerts/addSuburb' })
    }
  },
)

/** Takes the suburbs that stay. */
export const removeAuctionSuburb = createAsyncThunk<Answer | undefined, number[], ThunkApi>(
  'searchAndAlerts/removeAuctionSuburb',
  async (suburbs, { dispatch }) => {
    try {
      const address = MobileApiEndpoints.suburbAuctionResults
      const answer = await change(put, address, { suburbs }, dispatch)
      if (answer) handleToast(AppStrings.savedSuccessfully)
      return answer
    } catch (error) {
      logError({ error, eventName: '/searchAndAlerts/removeAuctionSuburb' })
    }
  },
)

const changes = [updateSaveSearch, deleteSaveSearch, addSuburb, removeAuctionSuburb] as const

const searchAndAlertSlice = createSlice({
  name: 'searchAndAlerts',
  initialState: { loading: false },
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addMatcher(isAnyOf(...changes.map(({ pending }) => pending)), () => ({ loading: true }))
      .addMatcher(isAnyOf(...changes.map(({ fulfilled }) => fulfilled)), () => ({ loading: false }))
  },
})

export const searchAndAlertsReducer = searchAndAlertSlice.reducer
