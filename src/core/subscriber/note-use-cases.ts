import { EAnalyticsEventAction } from '#/analytics/events'
import { isRefusal, refusalText } from '#/shell/refusal'
import type { EListingEntityType } from '#/urls'
import { EToastMsg } from '../enums'
import { reportFailure } from '../failures'
import type { AuthorizationPort, ListingAnalyticsPort, ToasterPort } from '../ports'
import { NoteMapper } from './note-mapper'
import type { ItemId } from './records'
import type { SubscriberService } from './subscriber-service'

/** The page that the note is written on, for the tracker. */
type NotePage = {
  /** Nothing is tracked without one. */
  eventCategory?: string
  projectSlug?: string
  url?: string
}

export type SaveNoteInput = NotePage & {
  note: string
  entityType: EListingEntityType
  /** The listing's id, or the project's, also for a home of the project. */
  propertyId: ItemId
  /** The home of the project that the note is for. */
  childId?: ItemId
}

export type DeleteNoteInput = NotePage & {
  noteId: number
  propertyId: ItemId
  childId?: ItemId
  /** The text that is deleted. */
  note: string
  /** The text of a home's note that goes with it. */
  childNote?: string
}

export type SavedNote = { isShortListed: true; note: string; noteId: number }

export class SaveNoteUseCase {
  constructor(
    private readonly subscriberService: Pick<SubscriberService, 'addNoteToProperty'>,
    private readonly authorizedService: AuthorizationPort,
    private readonly toasterService: ToasterPort,
    private readonly listingAnalyticsService: ListingAnalyticsPort,
  ) {}

  /** Gives nothing when the note was not saved. */
  async execute(input: SaveNoteInput): Promise<SavedNote | undefined> {
    const { note, entityType, propertyId, childId, eventCategory, projectSlug, url } = input
    try {
      const answer = await this.subscriberService.addNoteToProperty(
        NoteMapper.toSaveNote(note, entityType, childId),
        propertyId,
      )
      const noteId = answer.response?.subscriberShortlistListingId
      if (isRefusal(answer) || !noteId) {
        const text = isRefusal(answer) ? refusalText(answer) : EToastMsg.somethingWrong
        this.toasterService.customToaster(text, 'refusal')
        return undefined
      }

      if (eventCategory && note) {
        this.listingAnalyticsService.saveOrDeleteNoteTrackEvent(
          eventCategory,
          EAnalyticsEventAction.SaveNote,
          note,
          projectSlug || String(propertyId),
          url,
        )
      }
      this.toasterService.customToaster(EToastMsg.noteAddedSuccessfully, 'success')
      return { isShortListed: true, note, noteId }
    } catch (problem) {
      reportFailure(problem, this.authorizedService, this.toasterService)
      return undefined
    }
  }
}

export class DeleteNoteUseCase {
  constructor(
    private readonly subscriberService: Pick<SubscriberService, 'removeNoteFromListing'>,
    private readonly authorizedService: AuthorizationPort,
    private readonly toasterService: ToasterPort,
    private readonly listingAnalyticsService: ListingAnalyticsPort,
  ) {}

  /** Gives nothing when the note was not deleted. */
  async execute(input: DeleteNoteInput): Promise<{ success: true } | undefined> {
    const { noteId, note, childNote, propertyId, projectSlug } = input
    try {
      const answer = await this.subscriberService.removeNoteFromListing({
        subscriberListingId: noteId,
      })
      if (isRefusal(answer)) {
        this.toasterService.customToaster(refusalText(answer), 'refusal')
        return undefined
      }
      if (!noteId) return undefined

      this.track(input, note, projectSlug || String(propertyId))
      this.track(input, childNote, String(propertyId))
      this.toasterService.customToaster(EToastMsg.noteDeletedSuccessfully, 'success')
      return { success: true }
    } catch (problem) {
      reportFailure(problem, this.authorizedService, this.toasterService)
      return undefined
    }
  }

  private track({ eventCategory, url }: NotePage, note: string | undefined, label: string): void {
    if (!eventCategory || !note) return
    const action = EAnalyticsEventAction.DeleteNote
    this.listingAnalyticsService.saveOrDeleteNoteTrackEvent(eventCategory, action, note, label, url)
  }
}

declare module '#/core/registry' {
  interface Services {
    SaveNoteUseCase: SaveNoteUseCase
    DeleteNoteUseCase: DeleteNoteUseCase
  }
}
