import { createAsyncThunk } from '@reduxjs/toolkit'
import { AppStrings } from '#/theme/strings'
import { MobileApiEndpoints } from './endpoints'
import { logError } from './error-log'
import { put, remove } from './requests'
import { sessionHeader } from './session/token'
import { noteSaved, showListingCarousel } from './store/global-slice'
import { handleToast } from './toasts'

let fetchSavedProperties: (() => Promise<unknown>) | undefined

/** The saved properties belong to a higher layer; the composition root says how to read them. */
export const provideSavedPropertiesFetch = (fetch: () => Promise<unknown>) => {
  fetchSavedProperties = fetch
}

/** Reads them again after a change to the shortlist or its notes. */
export const reloadSavedProperties = () => fetchSavedProperties?.()

type NoteAnswer = { success: boolean; response?: { subscriberShortlistListingId: number } }

/** Saves a note on a shortlisted property; gives the id of its entry when that worked. */
export const addNote = createAsyncThunk(
  'global/addNote',
  async (
    { listingId, note, entityType = 'listing' }: AddedNote,
    { dispatch },
  ): Promise<number | undefined> => {
    try {
      const address = `${MobileApiEndpoints.shortlistListingsNote}${listingId}`
      const { data, status } = await put<NoteAnswer>(address, { note, entityType }, sessionHeader())
      if (status !== 200 || !data.success) return
      reloadSavedProperties()
      dispatch(showListingCarousel(true))
      const id = data.response?.subscriberShortlistListingId
      if (!id) return
      dispatch(noteSaved(id))
      handleToast(AppStrings.noteAddedSuccessfulMsg)
      return id
    } catch (error) {
      logError({ error, eventName: '/global/addNote' })
    }
  },
)

type AddedNote = {
  listingId: number | string
  note: string
  entityType?: 'listing' | 'project'
}

/** Deletes a note; gives true when that worked. */
export const deleteNote = createAsyncThunk(
  'global/deleteNote',
  async ({ noteId }: { noteId: number | string }, { dispatch }): Promise<true | undefined> => {
    try {
      const address = `${MobileApiEndpoints.shortlistListingsNote}${noteId}`
      const { data, status } = await remove<NoteAnswer>(address, {}, sessionHeader())
      if (status !== 200 || !data.success) return
      reloadSavedProperties()
      dispatch(showListingCarousel(true))
      handleToast(AppStrings.noteDeletedSuccessfulMsg)
      return true
    } catch (error) {
      logError({ error, eventName: '/global/deleteNote' })
    }
  },
)
