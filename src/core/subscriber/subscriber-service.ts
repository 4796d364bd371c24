/*
 * Tells from the stored text who is signed in, and hands the other calls to the repository with
 * arguments and promises unchanged. `isLoggedIn` builds on `getUser`; neither sends a request. The
 * forwarding methods take their parameter types from the repository, so the shape of a request is
 * declared in one place.
 */
import { KOR_USER } from '#/shell/session-keys'
import type { StoragePort } from '../ports'
import { readStoredRecord } from '../stored-json'
import type { StoredUserRecord } from './records'
import type { SubscriberRepositoryImpl } from './subscriber-repository'

/**
 * `keyof` a class lists its public members only. Without the private fields in the type, a plain
 * object with the same methods fits as well.
 */
type Repository = Pick<SubscriberRepositoryImpl, keyof SubscriberRepositoryImpl>
/**
 * The argument list of one repository method, so that a changed signature there carries over to
 * the method here.
 */
type Sent<Name extends keyof Repository> = Parameters<Repository[Name]>

/** Who is signed in, and what the server keeps for them. */
export class SubscriberService {
  constructor(
    private readonly repo: Repository,
    private readonly storageService: Pick<StoragePort, 'getItem'>,
  ) {}

  /** Empty when nobody is signed in. Read anew each time, since signing out only removes the text. */
  readonly getUser = (): Partial<StoredUserRecord> =>
    readStoredRecord<StoredUserRecord>(this.storageService, KOR_USER) ?? {}

  /**
   * Like `getUser`, an arrow function in a field, so it keeps its `this` when taken off the
   * instance; the test relies on that. A `userId` that is 0 or missing gives false.
   */
  readonly isLoggedIn = (): boolean => Boolean(this.getUser().userId)

  addListingsToComparisonGroup(...sent: Sent<'addListingsToComparisonGroup'>) {
    return this.repo.addListingsToComparisonGroup(...sent)
  }

  getSubscriberComparisonGroups() {
    return this.repo.getSubscriberComparisonGroups()
  }

  addNewComparisonGroup(...sent: Sent<'addNewComparisonGroup'>) {
    return this.repo.addNewComparisonGroup(...sent)
  }

  sendInquiryToAgent(...sent: Sent<'sendInquiryToAgent'>) {
    return this.repo.sendInquiryToAgent(...sent)
  }

  addPropertyToRecentlyViewed(...sent: Sent<'addPropertyToRecentlyViewed'>) {
    return this.repo.addPropertyToRecentlyViewed(...sent)
  }

  addPropertyToShortlist(...sent: Sent<'addPropertyToShortlist'>) {
    return this.repo.addPropertyToShortlist(...sent)
  }

  removePropertyFromShortlist(...sent: Sent<'removePropertyFromShortlist'>) {
    return this.repo.removePropertyFromShortlist(...sent)
  }

  getSubscriberPropertyDetails() {
    return this.repo.getSubscriberPropertyDetails()
  }

  /**
   * Two arguments travel in `sent`, the body and then the property's id, in the repository's
   * order.
   */
  addNoteToProperty(...sent: Sent<'addNoteToProperty'>) {
    return this.repo.addNoteToProperty(...sent)
  }

  removeNoteFromListing(...sent: Sent<'removeNoteFromListing'>) {
    return this.repo.removeNoteFromListing(...sent)
  }

  saveSearchListingSrPage(...sent: Sent<'saveSearchListingSrPage'>) {
    return this.repo.saveSearchListingSrPage(...sent)
  }
}

declare module '#/core/registry' {
  interface Services {
    SubscriberService: SubscriberService
  }
}
