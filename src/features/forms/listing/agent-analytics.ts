import {
  type EventDimensions,
  mapEventDimensions,
  type NumberedDimensions,
} from '#/analytics/events'
import {
  getListingDetailsMatomoApiParams,
  type TrackedListing,
} from '#/core/analytics/tracked-listing'
import type { Loose, Maybe } from '#/core/records/api-record'
import { sendListingEvent } from '#/features/search/listing-events'
import { AppStrings } from '#/theme/strings'

/** A listing with the one agent who is called. */
type ListingOfAgent = Omit<TrackedListing, 'agentId'> &
  Loose<{ agentId: number | string; agentNumber: string }>

export function callAgentTrackEvent(listing: Maybe<ListingOfAgent>): void {
  if (!listing) return
  sendListingEvent(
    AppStrings.callAgentEventAction,
    withAgent(listing, { agentId: listing.agentId }),
  )
}

export function smsAgentTrackEvent(listing: Maybe<ListingOfAgent>): void {
  if (!listing) return
  sendListingEvent(AppStrings.clickAgentSMS, withAgent(listing, { agentId: listing.agentId }))
}

export function listingsViewAgentProfile(
  listing: Maybe<ListingOfAgent>,
  agentId: Maybe<number | string>,
): void {
  if (!listing) return
  sendListingEvent(
    AppStrings.viewAgentProfile,
    withAgent(listing, { agentId, phone: listing.agentNumber }),
  )
}

function withAgent(listing: ListingOfAgent, agent: EventDimensions): NumberedDimensions {
  return {
    ...getListingDetailsMatomoApiParams({ ...listing, agentId: undefined }),
    ...mapEventDimensions(agent),
  }
}
