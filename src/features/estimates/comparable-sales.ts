import { slugify } from '#/core'
import type { ComparableSale } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import { formattedCurrency } from '#/ui/display/estimate-display'

export type ComparableSaleCard = ComparableSale & { propertyImage: string; priceText: string }

/** Comparable sales as their cards show them. */
export const getTransformedAvmProperties = (
  sales: Maybe<readonly ComparableSale[]>,
): ComparableSaleCard[] =>
  (sales ?? []).map((sale) => ({
    ...sale,
    propertyImage: getPropertyImage(sale),
    priceText: sale.price ? `$${formattedCurrency(sale.price)}` : handlePriceText(sale.priceText),
  }))

export const handlePriceText = (text: Maybe<string>): string => text || AppStrings.contactAgent

function getPropertyImage({
  korOrClImg,
  photos,
  seoSlug,
  imageUrlSlug,
  address,
}: ComparableSale): string {
  const { listingURL, peImageURL, imageResolution5: size } = AppStrings
  const root = apiConstants.imageBasePath
  const path = korOrClImg?.photo
  // Paths of our own photos hold the id of the listing, which their addresses do without.
  if (path?.toLowerCase().includes('pics')) {
    const slug = imageUrlSlug || slugify(address ?? '')
    return `${root}${listingURL}${slug}/750-w/${path.split('/').at(-1)}`
  }
  if (path) return `${root}listing${size}${path}`
  return photos?.[0] && seoSlug ? `${root}${peImageURL}${seoSlug}${size}${photos[0]}` : ''
}
