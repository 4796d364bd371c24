/*
 * Sends note requests through the subscriber service and keeps a `loading` flag for them. Both
 * functions resolve to the server's answer, or to undefined once a failure has been reported.
 */
import { useState } from 'react'
import { useSharedService } from '../contexts'
import { isSessionOver, reportFailure } from '../failures'
import type { ItemId, SaveNoteBody } from './records'

/** Sends notes and leaves the results on screen alone. `loading` stays on after an answer. */
export function useNoteApiRequest() {
  const { toasterService, subscriberService, authorizedService } = useSharedService()
  const [loading, setLoading] = useState(false)

  const editOrSaveNote = async (body: SaveNoteBody, propertyId: ItemId) => {
    setLoading(true)
    try {
      // Without `await` a rejection would pass by this `catch` and reach the caller unreported.
      return await subscriberService.addNoteToProperty(body, propertyId)
    } catch (problem) {
      reportFailure(problem, authorizedService, toasterService)
      // Turns `loading` off after any failure, while `deleteNote` does so just when the session is
      // over.
      setLoading(false)
      return undefined
    }
  }

  const deleteNote = async (noteId: number) => {
    setLoading(true)
    try {
      return await subscriberService.removeNoteFromListing({ subscriberListingId: noteId })
    } catch (problem) {
      reportFailure(problem, authorizedService, toasterService)
      if (isSessionOver(problem)) setLoading(false)
      return undefined
    }
  }

  return { editOrSaveNote, deleteNote, loading }
}
