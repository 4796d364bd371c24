/*
 * Runs a shortlist change from request to toast, and boils the outcome down to a boolean.
 * `execute` holds the whole flow, while the two subclasses supply just the request, through
 * `send`, and the words for success. A caller therefore has no error of the request to catch and
 * shows no toast of its own.
 */
import { isRefusal, refusalText } from '#/shell/refusal'
import { EToastMsg } from '../enums'
import { reportFailure } from '../failures'
import type { AuthorizationPort, ToasterPort } from '../ports'
import type { ShortlistAnswer, ShortlistChange } from './records'
import type { SubscriberService } from './subscriber-service'

/** Sends a change of the shortlist and tells the user how it went. */
abstract class ShortlistUseCase {
  /**
   * Subclass fields are set after this class's constructor has run, so the constructor must not
   * read it.
   */
  protected abstract readonly successText: string

  constructor(
    protected readonly subscriberService: Pick<
      SubscriberService,
      'addPropertyToShortlist' | 'removePropertyFromShortlist'
    >,
    private readonly toasterService: ToasterPort,
    private readonly authorizedService: AuthorizationPort,
  ) {}

  /** Whether the server made the change. */
  async execute(change: ShortlistChange): Promise<boolean> {
    try {
      // Awaited inside the `try`, so that a rejected request lands in the `catch` below.
      const answer = await this.send(change)
      // A refusal comes as an ordinary answer and throws nothing, so it is sorted out before
      // success is told.
      if (isRefusal(answer)) {
        this.toasterService.customToaster(refusalText(answer, EToastMsg.somethingWrong), 'refusal')
        return false
      }
      // With `||` an empty message from the server also gives way to `successText`.
      this.toasterService.customToaster(answer.message || this.successText, 'success')
      return true
    } catch (problem) {
      reportFailure(problem, this.authorizedService, this.toasterService)
      return false
    }
  }

  protected abstract send(change: ShortlistChange): Promise<ShortlistAnswer>
}

export class AddShortlistUseCase extends ShortlistUseCase {
  protected readonly successText = EToastMsg.addFavourite

  protected send(change: ShortlistChange) {
    return this.subscriberService.addPropertyToShortlist(change)
  }
}

export class RemoveShortlistUseCase extends ShortlistUseCase {
  protected readonly successText = EToastMsg.removeFavourite

  protected send(change: ShortlistChange) {
    return this.subscriberService.removePropertyFromShortlist(change)
  }
}

declare module '#/core/registry' {
  interface Services {
    AddShortlistUseCase: AddShortlistUseCase
    RemoveShortlistUseCase: RemoveShortlistUseCase
  }
}
