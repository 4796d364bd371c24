/*
 * Turns each call into one HTTP request and gives back the port's promise as it is, so refusals
 * and failures are left to the callers. The types given to the port describe the expected answer
 * but check nothing at run time. Comparison groups, the shortlist and notes each use one path for
 * two methods, and there the HTTP verb alone decides what happens.
 */
import type { ApiPaths, ConfigPort, HttpPort } from '../ports'
import type {
  CompareGroup,
  ItemId,
  RecentlyViewedEntry,
  SaveNoteAnswer,
  SaveNoteBody,
  ShortlistAnswer,
  ShortlistChange,
  SubscriberInfoRecord,
} from './records'

/** The signed-in user's own data on the server. */
export class SubscriberRepositoryImpl {
  constructor(
    private readonly httpClient: HttpPort,
    private readonly configService: ConfigPort,
  ) {}

  addListingsToComparisonGroup(body: object) {
    return this.httpClient.post<unknown>({ path: this.paths.saveListingsForComparison, body })
  }

  getSubscriberComparisonGroups() {
    return this.httpClient.get<{ data?: CompareGroup[] }>({ path: this.paths.fetchGroups })
  }

  addNewComparisonGroup(body: { groupName: string }) {
    // The path is that of the fetched groups; POST adds a group where GET lists them.
    return this.httpClient.post<unknown>({ path: this.paths.fetchGroups, body })
  }

  sendInquiryToAgent(body: object) {
    return this.httpClient.post<unknown>({ path: this.paths.sentInquiryToAgent, body })
  }

  addPropertyToRecentlyViewed(body: RecentlyViewedEntry[]) {
    return this.httpClient.post<{ success?: boolean } | undefined>({
      path: this.paths.recentlyViewed,
      body,
    })
  }

  addPropertyToShortlist(body: ShortlistChange) {
    return this.httpClient.post<ShortlistAnswer>({ path: this.paths.shortlistListings, body })
  }

  removePropertyFromShortlist(body: ShortlistChange) {
    // The path names no property, so the delete has to say in its body what is to go.
    return this.httpClient.delete<ShortlistAnswer>({ path: this.paths.shortlistListings, body })
  }

  getSubscriberPropertyDetails() {
    return this.httpClient.get<{ data?: SubscriberInfoRecord }>({
      path: this.paths.subscriberShortlistFollowProperties,
    })
  }

  addNoteToProperty(body: SaveNoteBody, propertyId: ItemId) {
    // The id is joined on directly, so any separator must already stand at the end of the
    // configured path.
    return this.httpClient.put<SaveNoteAnswer>({
      path: `${this.paths.addEditNote}${propertyId}`,
      body,
    })
  }

  removeNoteFromListing(body: { subscriberListingId: number }) {
    // Here the path ends in `subscriberListingId`, where `addNoteToProperty` puts the property's
    // id. The body carries the same number once more.
    return this.httpClient.delete<{ success?: boolean; message?: string }>({
      path: `${this.paths.addEditNote}${body.subscriberListingId}`,
      body,
    })
  }

  saveSearchListingSrPage(body: object) {
    return this.httpClient.post<{ success?: boolean; message?: string }>({
      path: this.paths.saveSearchListingSrPage,
      body,
    })
  }

  private get paths(): ApiPaths {
    // Asked for at each request, so paths are not fixed when the repository is built.
    return this.configService.getApiPaths()
  }
}

declare module '#/core/registry' {
  interface Services {
    SubscriberRepository: SubscriberRepositoryImpl
  }
}
