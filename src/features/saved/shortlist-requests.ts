import { createAsyncThunk } from '@reduxjs/toolkit'
import type { SavedPropertyRecord } from '#/core/records'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { isRefusal, refusalText } from '#/shell/refusal'
import { post, remove } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import type { AppDispatch } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { deletedProperty } from './saved-properties-analytics'

// The hearts go through the core. These are the same requests for code outside of screens.

/** A listing by its id as text, a whole new development, or one home of it. */
type ShortlistBody =
  | { shortlistProperty: string }
  | { projectId: number | string; projectPropertiesId?: number | string }

type ThunkApi = { dispatch: AppDispatch }

const changeRequest = (type: string, send: typeof post) =>
  createAsyncThunk<unknown, ShortlistBody, ThunkApi>(type, async (body, { dispatch }) => {
    try {
      const answer = await send(MobileApiEndpoints.shortlistedListings, body, sessionHeader())
      if (answer.status !== 200) return 'data not saved'
      if (isRefusal(answer.data)) {
        handleToast(refusalText(answer.data), false)
        return 'data not saved'
      }
      dispatch(AsyncfetchSavedProperties())
      return answer
    } catch (error) {
      logError({ error, eventName: `/${type}` })
    }
  })

export const favouriteProperty = changeRequest('savedProperties/favouriteProperty', post)

export const removeFavouriteProperty = changeRequest(
  'savedProperties/removeFavouriteProperty',
  remove,
)

type Removal = { bodyParams: ShortlistBody; houseData: SavedPropertyRecord }

/** Takes a home off the shortlist and tells the user. */
export const AsyncDeleteSavedProperties = createAsyncThunk<string | undefined, Removal, ThunkApi>(
  'homeScreen/AsyncDeleteSavedProperties',
  async ({ bodyParams, houseData }, { dispatch }) => {
    try {
      const { data, status } = await remove(
        MobileApiEndpoints.shortlistedListings,
        bodyParams,
        sessionHeader(),
      )
      if (status !== 200 || isRefusal(data)) {
        handleToast(refusalText(data), false)
        return
      }
      handleToast(AppStrings.shortlistRemovedPropertyMessage)
      dispatch(AsyncfetchSavedProperties())
      deletedProperty(houseData)
      return 'Properties deleted succesfully.'
    } catch {
      handleToast(AppStrings.genericError, false)
    }
  },
)
