import { apiConstants } from '#/shell/configuration'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { addCommaInCurrency } from '#/ui/display/common-helpers'
import { CommonHelpers } from '#/urls'
import type { RecentListingRecord } from './place-records'

export function getListingPicture({ image, imageUrlSlug, address }: RecentListingRecord): string {
  if (!image) return ConstImages.noImage
  const { imageBasePath } = apiConstants
  const { listingURLWithoutSlash, listingURL, imageResolution6, imageResolution9 } = AppStrings
  if (!image.includes(AppStrings.pic)) {
    return `${imageBasePath}${listingURLWithoutSlash}${imageResolution6}${image}`
  }
  const folder = imageUrlSlug || CommonHelpers.slugify(address ?? '')
  return `${imageBasePath}${listingURL}${folder}${imageResolution9}${image.split('/').at(-1)}`
}

/** A price of 0 is none. Some prices are words of the agent. */
export const getListingPrice = ({ price }: RecentListingRecord): string =>
  !price || Number(price) === 0 ? '' : String(addCommaInCurrency(price))
