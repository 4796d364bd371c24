/*
 * Turns listing records into the data for their cards, and a sale method into the listing type for
 * reports. Missing room counts and land sizes become 0, so a card can no longer tell "none" from
 * "not known", while price and property types pass through as they are.
 */
import { EListingPageType } from '#/core'
import type { ProfileListingRecord } from '#/core/agents/records'
import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import { getHeroImageWhenNoImagesAvailable } from '#/ui/pictures/listing-pictures'
import { CommonHelpers, ESaleMethod } from '#/urls'

/** What the cards of a profile's listings show. */
export const transformListings = (listings: readonly ProfileListingRecord[]) =>
  listings.map((listing) => ({
    id: listing.id,
    price: listing.priceText,
    address: CommonHelpers.getFullAddress(listing),
    propertyType: listing.primaryPropertyType,
    sourcePropertyType: listing.sourcePropertyType,
    bedrooms: listing.bedrooms ?? 0,
    bathrooms: listing.bathrooms ?? 0,
    parking: listing.carparks ?? 0,
    imageUrl: getHeroImageWhenNoImagesAvailable(
      listing.heroImageUrl,
      listing.imageUrlSlug,
      AppStrings.imageResolution300,
    ),
    landSize: listing.landSize ?? 0,
    propertyUrl: `${apiConstants.brixApiUrl}${listing.url ?? ''}`,
  }))

/**
 * Derived from the function's result, so a field added there appears here by itself.
 */
export type ProfileListingCard = ReturnType<typeof transformListings>[number]

/** The listing type as reports name it. */
export function getMatomoSaleMethod(saleMethod?: string): [EListingPageType] {
  // The result is a tuple of one, as in `[EListingPageType.rent]` for a lease. Any other value,
  // `undefined` included, counts as buy.
  switch (saleMethod) {
    case ESaleMethod.auction:
      return [EListingPageType.auction]
    case ESaleMethod.lease:
      return [EListingPageType.rent]
    case ESaleMethod.sold:
      return [EListingPageType.sold]
    default:
      return [EListingPageType.buy]
  }
}
