import { mapEventDimensions, type NumberedDimensions } from '#/analytics/dimensions'
import { customUrl } from '#/analytics/page-urls'
import { type MatomoEventRequest, trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { getListingSrPageType } from '#/core/analytics/listing-words'
import { getListingDetailsMatomoApiParams } from '#/core/analytics/tracked-listing'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'
import { removeHyphens } from '#/ui/display/formats'
import { NotificationType } from './notification-enums'
import type { NotificationDetailsRecord, NotificationListing } from './notification-records'

export function notificationPageViewPost(): void {
  trackMatomoPageView({
    customTitle: AppStrings.notificationHomeMatomoTitle,
    customUrl: customUrl.notificationUrl,
  })
}

export function notificationDetailPageViewPost(): void {
  trackMatomoPageView({
    customTitle: AppStrings.notificationDetailMatomoTitle,
    customUrl: customUrl.notificationDetailUrl,
  })
}

export const onNotificationPressMatomo = () =>
  sendUserEvent(AppStrings.viewNotification, { customUrl: customUrl.notificationDetailUrl })

export const notificationSettingsRedirectMatomo = () =>
  sendUserEvent(AppStrings.notificationSettingsRedirect)

export const allowPermissionMatomo = () =>
  sendUserEvent(AppStrings.requestPermission, { customUrl: customUrl.notificationUrl })

export const backToSearchPageMatomo = () =>
  sendUserEvent(AppStrings.SearchResultPageNavigation, {
    customUrl: customUrl.notificationDetailUrl,
  })

const clickNames = new Map<string, string>([
  [NotificationType.singleSavedSearchListing, AppStrings.singleSavedSearchNotificationMatomo],
  [NotificationType.singleShortlistListing, AppStrings.singleShortlistNotificationMatomo],
  [NotificationType.multipleSavedSearchListings, AppStrings.multipleSavedSearchNotificationMatomo],
  [NotificationType.multipleShortlistListings, AppStrings.multipleShortlistNotificationMatomo],
])

/** Tells what kind of notification was opened, and of which home when it concerns a single one. */
export function notificationClickMatomo(details: NotificationDetailsRecord, type: string): void {
  const customEventName = clickNames.get(type)
  if (!customEventName) return
  sendUserEvent(AppStrings.notificationClick, {
    customEventName,
    customInformation: clickDimensions(details, type),
  })
}

function clickDimensions(details: NotificationDetailsRecord, type: string) {
  const listing = details.listings?.[0]
  if (type === NotificationType.singleShortlistListing) return listing && shortlisted(listing)
  if (type !== NotificationType.singleSavedSearchListing) return undefined
  return mapEventDimensions({
    state: listing?.state,
    city: listing?.city,
    lgaName: listing?.lgaName,
    suburb: capitalizeFirstLetterOfEachWord(listing?.suburbName),
    postCode: listing?.postcode,
    schoolName: details.searchCriteria?.locations?.[0]?.schoolName,
  })
}

/** A new development goes by its slug here, and a sold home by the way it was sold. */
const shortlisted = (listing: NotificationListing): NumberedDimensions => ({
  ...getListingDetailsMatomoApiParams(listing, true),
  ...mapEventDimensions({
    listingId_GnafId: listing.projectSlug || String(listing.id),
    listingType: listing.saleMethod && getListingSrPageType([listing.saleMethod]),
    street: removeHyphens(listing.streetAddress),
  }),
})

export const notificationListingShareTrackEvent = (listing?: NotificationListing) =>
  sendListingEvent(AppStrings.shareEventAction, listing)

export const notificationListinPhotoCarouselTrackEvent = (listing?: NotificationListing) =>
  sendListingEvent(AppStrings.photoCarouselTrackEvent, listing)

function sendListingEvent(customEventAction: string, listing: NotificationListing | undefined) {
  if (!listing) return
  trackMatomoEvent({
    customEventCategory: AppStrings.listingEventCategory,
    customEventAction,
    customUrl: customUrl.notificationDetailUrl,
    customInformation: getListingDetailsMatomoApiParams(listing, true),
  })
}

function sendUserEvent(customEventAction: string, event?: Partial<MatomoEventRequest>) {
  trackMatomoEvent({ customEventCategory: AppStrings.user, customEventAction, ...event })
}
