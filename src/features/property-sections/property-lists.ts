import type { NearbyProperty } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import type { PropertyImageMap } from '#/shell/property-image-request'
import { AppStrings } from '#/theme/strings'
import { buildNearbyPropertiesImageData, getNearbyPicture } from '#/ui/pictures/property-pictures'

// Cards of the homes around a property, for map pictures that are listed by address, not by slug.

type Homes = Maybe<readonly NearbyProperty[]>

/** A home's own picture, or else the map picture under either of its addresses. */
export const getImageFrom3rdParty = (home: NearbyProperty, pictures: PropertyImageMap) =>
  getNearbyPicture({ ...home, addressText: home.fullAddress }, only(pictures, home.fullAddress)) ??
  getNearbyPicture(home, only(pictures, home.addressText))

const only = (pictures: PropertyImageMap, address: Maybe<string>): PropertyImageMap =>
  Object.fromEntries(Object.entries(pictures).filter(([key]) => key === address))

export const getTransfromNeighboursProperties = (homes: Homes, pictures: PropertyImageMap = {}) =>
  homes?.map((home) => ({
    ...home,
    fullAddress: home.fullAddress ?? '',
    image: getImageFrom3rdParty(home, pictures),
  }))

export const getTransfromNearByProperty = (homes: Homes, pictures: PropertyImageMap = {}) =>
  homes?.map((home) => ({
    ...home,
    fullAddress: home.addressText,
    image: getImageFrom3rdParty(home, pictures),
    seoSlug: home.slug,
    isNearbyProperty: true,
    priceText: '',
  }))

/** What to ask pictures for, of the nearby homes whose address and place are known. */
export const getemptyimageInsideOrbel = (homes: Homes) =>
  buildNearbyPropertiesImageData(
    homes?.map(({ slug, addressText, gnafId, location }) => ({
      slug,
      addressText,
      gnafId,
      location,
    })),
    { strict: true },
  )

/** What to ask pictures for, of all homes next door. */
export const getImageForNeighboursProperties = (homes: Homes) =>
  buildNearbyPropertiesImageData(homes?.map(({ addressText: _, location: __, ...home }) => home))

export const handlePriceText = (price: unknown): string =>
  typeof price === 'string' ? price : AppStrings.contactAgent
