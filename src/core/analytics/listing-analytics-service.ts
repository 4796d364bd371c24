/*
 * Turns actions on one listing or project into analytics events. Public methods choose the action
 * and type, then go one of two ways: notes and the compare view pass through send as they are,
 * while the others go through sendAbout, which adds dimensions picked from the caller's
 * description. The accommodation type selects the strategy that names the bathroom, bedroom and
 * carpark dimensions. Both ways end in sendEvent, and no state is kept between calls.
 */
import {
  EAnalyticsEventAction as Action,
  type EAccommodationType,
  type EventDimensions,
  EAnalyticsEventType as Type,
} from '#/analytics/events'
import { filterObj } from '../collections'
import type { AnalyticsPort, ListingAnalyticsPort } from '../ports'
import { type ReportedEvent, sendEvent } from './send-event'
import type { EntityTypeAnalyticsStrategyFactory } from './strategy-factory'

/**
 * Reports what is done with one listing or project: notes, sharing, shortlist, pictures, compare. The
 * callers describe it by dimensions; a project's texts stand where a listing has its counts.
 */
export class ListingAnalyticsService implements ListingAnalyticsPort {
  constructor(
    private readonly analyticsService: AnalyticsPort,
    private readonly entityTypeAnalyticsStrategyFactory: EntityTypeAnalyticsStrategyFactory,
  ) {}

  addNoteTrackEvent(category: string, url?: string): void {
    this.send({ category, action: Action.AddNote, type: Type.AddNote, url })
  }

  saveOrDeleteNoteTrackEvent(
    category: string,
    action: string,
    message: string,
    listingId?: string,
    url?: string,
  ): void {
    // These dimensions are built here and bypass the list of common dimensions, which has no entry
    // for message.
    const dimensions = { message, listingId_GnafId: listingId }
    this.send({ category, action, type: Type.SaveOrDeleteNote, dimensions, url })
  }

  viewOrSaveCompareTrackEvent(category: string, action: string, url?: string): void {
    this.send({ category, action, type: Type.ViewOrSaveCompare, url })
  }

  /**
   * The rest parameter stands for the listing, the accommodation type and the url, in that order.
   * Callers still pass them as separate arguments, and the last two may be left out.
   */
  selectCompareTrackEvent(category: string, ...[listing, accommodation, url]: AboutListing): void {
    const event = { category, action: Action.SelectCompare, type: Type.SelectCompare, url }
    this.sendAbout(listing, accommodation, event)
  }

  shareListingTrackEvent(
    category: string,
    name: string,
    ...[listing, accommodation, url]: AboutListing
  ): void {
    const event = { category, action: Action.Share, name, type: Type.Share, url }
    this.sendAbout(listing, accommodation, event)
  }

  photocarouselOrGalleryTrackEvent(
    category: string,
    action: string,
    ...[listing, accommodation, url]: AboutListing
  ): void {
    const event = { category, action, type: Type.PhotocarouselOrGallery, url }
    this.sendAbout(listing, accommodation, event)
  }

  emailAgentTrackEvent(
    category: string,
    action: string,
    ...[listing, accommodation, url]: AboutListing
  ): void {
    this.sendAbout(listing, accommodation, { category, action, type: Type.EmailAgent, url })
  }

  shortListOrUnShortListTrackEvent(
    category: string,
    action: string,
    ...[listing, accommodation, url]: AboutListing
  ): void {
    const event = { category, action, type: Type.ShortListOrUnShortList, url }
    this.sendAbout(listing, accommodation, event)
  }

  agentAndAgencyProfileViewTrackEvent(
    category: string,
    action: string,
    ...[listing, accommodation, url]: AboutListing
  ): void {
    this.sendAbout(listing, accommodation, { category, action, type: Type.AgentAgencyProfile, url })
  }

  /**
   * Bathroom, bedroom and carpark are not copied with the common dimensions, because their names
   * depend on the accommodation type. A bedroom of "1 - 3" becomes bedroomRange for the type
   * "Range" and bedroom when no type is given. Null, undefined and empty values are handed to the
   * strategy as 0.
   */
  getListingCommonDimensions(
    listing: EventDimensions,
    accommodationType?: EAccommodationType,
  ): EventDimensions {
    const { bathroom, bedroom, carpark } = listing
    return {
      ...filterObj(commonDimensions, listing),
      ...this.entityTypeAnalyticsStrategyFactory
        .getNewDevAnalyticsService(accommodationType)
        .getAccommodationDetails(bathroom || 0, bedroom || 0, carpark || 0),
    }
  }

  /**
   * The dimensions are worked out inside the callback given to sendEvent, not before the call.
   * They are set after the event is spread, so they would replace dimensions that the event
   * already had.
   */
  private sendAbout(
    listing: EventDimensions,
    accommodation: EAccommodationType | undefined,
    event: ReportedEvent,
  ): void {
    sendEvent(this.analyticsService, () => ({
      ...event,
      dimensions: this.getListingCommonDimensions(listing, accommodation),
    }))
  }

  private send(event: ReportedEvent): void {
    sendEvent(this.analyticsService, () => event)
  }
}

/**
 * The shared tail of the parameter lists above. Changing the order here changes the call signature
 * of each method that spreads it.
 */
type AboutListing = [listing: EventDimensions, accommodationType?: EAccommodationType, url?: string]

/**
 * The dimensions a caller may pass through unchanged; other keys, such as pageNo, are dropped. A
 * new dimension has to be added here before it is reported. "as const" keeps the names as literal
 * types instead of plain strings.
 */
const commonDimensions = [
  'agencyId',
  'agentId',
  'lgaName',
  'listingId_GnafId',
  'listingType',
  'postCode',
  'propertyType',
  'sa1Code',
  'state',
  'street',
  'suburb',
  'tierType',
  'city',
  'imageSource',
  'listingSource',
  'agencySource',
  'landSize',
] as const

declare module '#/core/registry' {
  interface Services {
    ListingAnalyticsService: ListingAnalyticsService
  }
}
