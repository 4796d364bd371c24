import { slugify } from '#/core'
import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import { formatPriceForPriceEstimator, numberWithCommas } from '#/ui/display/formats'
import { UrlService } from '#/urls'
import type { SoldListing } from './tracked-property-record'

const unknown = '-'

/** The price that the home was listed for. */
export function getListedPriceText({ isPriceHidden, priceFrom, priceTo }: SoldListing): string {
  if (isPriceHidden) return AppStrings.contactAgent
  const prices = [priceFrom, priceTo].flatMap((price) => (price ? getShortPrice(price) : []))
  return prices.join(' - ') || unknown
}

/** Whole thousands are close enough, whole millions are not. */
const getShortPrice = (price: number) =>
  `$${formatPriceForPriceEstimator(price < 1_000_000 ? Math.round(price / 1000) * 1000 : price)}`

export function getSoldPriceText({ isSoldPriceHidden, soldPrice }: SoldListing): string {
  if (!soldPrice) return unknown
  return isSoldPriceHidden ? AppStrings.contactAgent : `$${numberWithCommas(soldPrice)}`
}

export const getDaysText = ({ daysOnMarket }: SoldListing): string =>
  daysOnMarket ? String(daysOnMarket) : unknown

export function getSoldListingPicture({ heroImageUrl, fullAddress }: SoldListing): string {
  if (!heroImageUrl) return ''
  const root = `${apiConstants.imageBasePath}listing`
  // Paths of our own photos hold the id of the listing, which their addresses do without.
  return heroImageUrl.includes('pics')
    ? `${root}/${slugify(fullAddress ?? '')}/376-min/${heroImageUrl.split('/').at(-1)}`
    : `${root}/376-min/${heroImageUrl}`
}

export const getListingId = ({ url }: SoldListing) =>
  url ? UrlService.ListingDetail.getDataFromListingDetailUrl(url)?.listingId : undefined
