import dayjs from 'dayjs'
import type { AgencySummary, AgentSummary } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { ConstImages } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { getNextInspection } from '#/ui/display/property-times'
import { CommonHelpers, EListingStatus } from '#/urls'
import { allowPermissionMatomo } from './notification-analytics'
import { NotificationType } from './notification-enums'
import type { NotificationListing } from './notification-records'
import { requestUserPermission } from './push-service'

/** What stands for a notification about several homes. */
export const getIconProps = (type: string) =>
  type === NotificationType.multipleShortlistListings
    ? { iconName: iconConstants.shortlistTab, viewBox: '0 0 24 24' }
    : { iconName: iconConstants.home, viewBox: '0 0 22 22' }

export const isSingleListing = (type: string): boolean =>
  type === NotificationType.singleSavedSearchListing ||
  type === NotificationType.singleShortlistListing

export function onPressAllowPermission(): void {
  requestUserPermission()
  allowPermissionMatomo()
}

// Pictures

const { imageBasePath } = apiConstants
const { pic, listingURL, listingURLWithoutSlash, imageResolution5, imageResolution6 } = AppStrings

export const getNotifiImage = (url: Maybe<string>, slug: Maybe<string>): string =>
  url ? pictureAddress(url, slug) : ConstImages.noImage

export function getNotifiCarouselImages(listing: NotificationListing): string[] {
  const { images, heroImageUrl, imageUrlSlug, streetAddress } = listing
  if (images?.length) {
    const slug = imageUrlSlug || CommonHelpers.slugify(streetAddress)
    return images.flatMap(({ url }) => (url ? pictureAddress(url, slug) : []))
  }
  if (!heroImageUrl) return []
  const file = heroImageUrl.split('/')[2] ?? ''
  return [`${imageBasePath}${listingURL}${imageUrlSlug}${imageResolution5}${file}`]
}

/** Only pictures kept as "pics" lie in a folder of their listing. */
function pictureAddress(url: string, slug: Maybe<string>): string {
  if (!url.includes(pic))
    return `${imageBasePath}${listingURLWithoutSlash}${imageResolution5}${url}`
  const file = url.slice(url.lastIndexOf('/') + 1)
  return `${imageBasePath}${listingURL}${slug}${imageResolution5}${file}`
}

const brandPicture = (file: Maybe<string>) =>
  file ? `${imageBasePath}${listingURLWithoutSlash}${imageResolution6}${file}` : ''

export const getNotifiAgencyLogo = (agency: Maybe<AgencySummary>): string =>
  brandPicture(agency?.logoFileName)

export const getNotifiImageSrc = (agents: Maybe<readonly AgentSummary[]>): string =>
  brandPicture(agents?.[0]?.agentPhotoFileName)

// Texts

export function getNotifiAgentName(agents: Maybe<readonly AgentSummary[]>): string {
  const { firstName, lastName } = agents?.[0] ?? {}
  return firstName || lastName ? `${firstName ?? ''} ${lastName ?? ''}` : ''
}

export const getNotifiPropertyPrice = ({ status, priceText }: NotificationListing): string =>
  status === EListingStatus.comingSoon ? AppStrings.comingSoon : (priceText ?? '')

export const getNotifiFullAddressSR = (listing: NotificationListing): string =>
  CommonHelpers.getFullAddress({ ...listing, streetName: listing.streetAddress ?? '' })

export const getNotifiAuctionDate = (auctionAt: Maybe<string>): string =>
  datedText('Auction', auctionAt, 'ddd DD MMM')

export const getNotifiInspection = ({ inspections, state }: NotificationListing): string =>
  datedText('Inspection', getNextInspection(inspections, state), 'ddd DD MMM')

export const getNotifiSoldDate = (soldAt: Maybe<string>): string =>
  datedText('Sold', soldAt, 'DD MMM YYYY')

function datedText(event: string, time: Maybe<string>, format: string): string {
  const date = dayjs(time || null)
  return date.isValid() ? `${event} ${date.format(format)}` : ''
}
