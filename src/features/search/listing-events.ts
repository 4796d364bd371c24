import { mapEventDimensions, type NumberedDimensions } from '#/analytics/dimensions'
import { EAnalyticsEventCategory } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { type MatomoEventRequest, trackMatomoEvent } from '#/analytics/tracker'
import {
  getListingDetailsMatomoApiParams,
  type TrackedListing,
} from '#/core/analytics/tracked-listing'
import type { Maybe } from '#/core/records/api-record'

/** Tells that an inspection or auction went into the calendar; the time is in seconds. */
export function inpsectionAuctionTrackEvent(
  listing: Maybe<TrackedListing>,
  time: Maybe<number>,
  action: string,
): void {
  if (!listing) return
  sendListingEvent(action, {
    ...getListingDetailsMatomoApiParams(listing),
    ...mapEventDimensions({ dateTime: time }),
  })
}

export function detailPageAdditionalListTrackEvent(
  listing: Maybe<TrackedListing>,
  action: string,
): void {
  if (listing) sendListingEvent(action, getListingDetailsMatomoApiParams(listing))
}

export function sendListingEvent(
  action: string,
  dimensions?: NumberedDimensions,
  others?: Partial<MatomoEventRequest>,
): void {
  trackMatomoEvent({
    customEventCategory: EAnalyticsEventCategory.Listings,
    customEventAction: action,
    customInformation: dimensions,
    customUrl: customUrl.listings,
    ...others,
  })
}
