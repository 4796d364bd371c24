import type { Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import type { PropertyImageEntry, PropertyImageRequestItem } from '#/shell/property-image-request'
import { AppStrings } from '#/theme/strings'
import {
  formattedCurrency,
  isEstimateAvailable,
  showFormattedPriceOrbel,
} from '#/ui/display/estimate-display'
import { CommonHelpers, ESaleMethod } from '#/urls'
import type { TrackedPropertyImages, TrackedPropertyRecord } from './tracked-property-record'

const { slugToName } = CommonHelpers

export const checkIsImagesAvailable = ({ images }: TrackedPropertyRecord): boolean =>
  Object.keys(images ?? {}).length > 0

/** What finds a picture of a home that has none of its own. */
export function getPictureRequest({
  gnafId,
  seoSlug,
  streetAddress,
  suburbName,
  state,
  postcode,
  location,
}: TrackedPropertyRecord): PropertyImageRequestItem {
  const street = slugToName(streetAddress ?? '')
  const suburb = slugToName(suburbName ?? '')
  return {
    ...(gnafId && { gnafId }),
    seoSlug: seoSlug ?? undefined,
    fullAddress: `${street}, ${suburb}, ${state?.toUpperCase() ?? ''} ${postcode ?? ''}`,
    ...(location?.latitude && { latitude: location.latitude }),
    ...(location?.longitude && { longitude: location.longitude }),
  }
}

/** The home with the best of the pictures that were found for it. */
export function withFoundPicture(
  home: TrackedPropertyRecord,
  found: readonly PropertyImageEntry[],
): TrackedPropertyRecord {
  const image = found.find(({ seoSlug }) => seoSlug === home.seoSlug)?.image
  const images = image && pickOne(image)
  return images ? { ...home, images } : home
}

function pickOne({
  coreLogic,
  satellite,
  google,
}: NonNullable<PropertyImageEntry['image']>): TrackedPropertyImages | undefined {
  if (coreLogic) return { coreLogic }
  if (satellite) return { satellite }
  return google ? { google } : undefined
}

const size = '/350-w/'

/** The address of a card's picture; none where there is no picture to show. */
export function getCardPicture(home: TrackedPropertyRecord): string | undefined {
  const { images, seoSlug, isAlternatePage } = home
  if (isAlternatePage || !images) return undefined
  const root = apiConstants.imageBasePath
  const photo = typeof images.photos === 'string' ? images.photos : images.photos?.[0]
  if (photo) return `${root}listing/${seoSlug}${size}${photo}`
  if (images.google) return `${root}google-map-image${size}${images.google}`
  if (images.coreLogic) return `${root}pe/${seoSlug}${size}${images.coreLogic.split('/').at(-1)}`
  return images.satellite ? `${root}google-map-image${size}${images.satellite}` : undefined
}

/** What the home may be worth, or that it is on the market. */
export function getValueText(home: TrackedPropertyRecord): string {
  if (home.isOnMarket) {
    return home.onMarketListing?.saleMethod === ESaleMethod.lease ? 'For rent' : 'For sale'
  }
  const { avmEstimate } = home
  return (hasEstimate(home) && showFormattedPriceOrbel({ avmEstimate })) || AppStrings.noEstimation
}

export const hasEstimate = ({ avmEstimate, isAlternatePage }: TrackedPropertyRecord): boolean =>
  isEstimateAvailable({ avmEstimate, isAlternatePage })

/** The usable equity; none until the user has said what is owed on the home. */
export const getEquityText = (equity: Maybe<number>): string | undefined =>
  equity ? `$${formattedCurrency(Math.round(equity))}` : undefined
