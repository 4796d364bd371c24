import { createAsyncThunk } from '@reduxjs/toolkit'
import { AppStrings } from '#/theme/strings'
import { MobileApiEndpoints } from './endpoints'
import { logError } from './error-log'
import { handOver } from './hand-over'
import { isRefusal, refusalText } from './refusal'
import { put, remove } from './requests'
import { sessionHeader } from './session/token'
import { noteSaved, showListingCarousel } from './store/global-slice'
import { handleToast } from './toasts'

const savedPropertiesFetch = handOver<() => Promise<unknown>>('The reading of the saved properties')

/** The saved properties belong to a higher layer; the composition root says how to read them. */
export const provideSavedPropertiesFetch = savedPropertiesFetch.provide

/** Reads them again after a change to the shortlist or its notes. */
export const reloadSavedProperties = () => savedPropertiesFetch.get()()

type NoteAnswer = { response?: { subscriberShortlistListingId?: number } } | undefined

/** Tells the user when the back end has not taken a change. */
function isTaken({ data, status }: { data: NoteAnswer; status: number }): boolean {
  if (status === 200 && !isRefusal(data)) return true
  handleToast(isRefusal(data) ? refusalText(data) : AppStrings.refused, false)
  return false
}

/** Saves a note on a shortlisted property; gives whether that worked. */
export const addNote = createAsyncThunk(
  'global/addNote',
  async (
    { listingId, note, entityType = 'listing' }: AddedNote,
    { dispatch },
  ): Promise<boolean> => {
    try {
      const address = `${MobileApiEndpoints.shortlistListingsNote}${listingId}`
      const answer = await put<NoteAnswer>(address, { note, entityType }, sessionHeader())
      if (!isTaken(answer)) return false
      reloadSavedProperties()
      dispatch(showListingCarousel(true))
      const id = answer.data?.response?.subscriberShortlistListingId
      if (id) dispatch(noteSaved(id))
      handleToast(AppStrings.noteAddedSuccessfulMsg)
      return true
    } catch (error) {
      logError({ error, eventName: '/global/addNote' })
      return false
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
      const answer = await remove<NoteAnswer>(address, {}, sessionHeader())
      if (!isTaken(answer)) return
      reloadSavedProperties()
      dispatch(showListingCarousel(true))
      handleToast(AppStrings.noteDeletedSuccessfulMsg)
      return true
    } catch (error) {
      logError({ error, eventName: '/global/deleteNote' })
    }
  },
)
