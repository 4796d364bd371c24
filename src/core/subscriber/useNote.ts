/*
 * Joins the note use cases to the results in the store. Each action waits for its use case first,
 * and only an outcome that is not empty goes on to `showNote`, which rewrites listings and pins
 * together. After a failure the results stay as they were.
 */
import { useServices } from '../contexts'
import { useReadSearchState, useSetListingSrResponse } from '../state'
import { NoteMapper } from './note-mapper'
import type { DeleteNoteInput, SavedNote, SaveNoteInput } from './note-use-cases'

type NotedItem = Pick<SaveNoteInput, 'note' | 'propertyId' | 'childId'> & { noteId: number }

/** Saves and deletes notes, also in the results on screen. */
export function useNote() {
  const { saveNoteUseCase, deleteNoteUseCase } = useServices()
  const readState = useReadSearchState()
  const setListingSrResponse = useSetListingSrResponse()

  const showNote = ({ note, noteId, propertyId, childId }: NotedItem) => {
    // Read after the request has ended, so results that changed in the meantime are not
    // overwritten by older ones.
    const response = readState().listingSrResponse
    const { listings, pins } = response
    const change = { note, noteId, childId }
    setListingSrResponse({
      ...response,
      listings: NoteMapper.applyNoteToListings({ listings, propertyId, ...change }),
      pins: NoteMapper.applyNoteToPins({ pins, pinId: propertyId, ...change }),
    })
  }

  const executeSaveNote = async (input: SaveNoteInput): Promise<SavedNote | undefined> => {
    const saved = await saveNoteUseCase.execute(input)
    if (saved) showNote({ ...input, noteId: saved.noteId })
    return saved
  }

  const executeDeleteNote = async (input: DeleteNoteInput): Promise<{ success: boolean }> => {
    const deleted = await deleteNoteUseCase.execute(input)
    if (!deleted) return { success: false }
    // Deleting is shown as an empty note with id 0. Both stand after the spread to win over values
    // of the input.
    showNote({ ...input, note: '', noteId: 0 })
    return deleted
  }

  return { executeSaveNote, executeDeleteNote }
}
