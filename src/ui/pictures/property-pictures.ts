import { EPropertyImageSource } from '#/core/enums'
import type { NearbyProperty, PropertyPictures } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import type { PropertyImageMap, PropertyImageRequestItem } from '#/shell/property-image-request'
import { isValidString } from '../display/common-helpers'

/** A picture's address, empty when there is none, and where the picture comes from. */
export type PictureChoice = { src: string; type: EPropertyImageSource }

export type PicturedProperty = Loose<{
  seoSlug: string
  fullAddress: string
  gnafId: string
  location: Loose<{ lat: number; lon: number }>
  image: PropertyPictures
  images: Loose<{ photos: readonly string[]; otherPhotos: readonly string[] }>
}>

const root = apiConstants.imageBasePath

export const listingPhoto = (slug: Maybe<string>, size: string, file: string) =>
  `${root}listing/${slug ?? ''}${size}${file}`
export const outsidePhoto = (slug: Maybe<string>, size: string, file: string) =>
  `${root}pe/${slug ?? ''}${size}${file}`
export const mapPicture = (size: string, file: string) => `${root}google-map-image${size}${file}`

export const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1)

/** The best picture that a search item itself tells of. */
export function fetchImageOrbel(
  image: Maybe<PropertyPictures>,
  seoSlug: Maybe<string>,
): string | null {
  const size = '/750-min/'
  const photo = image?.photo?.split('/')[2]
  if (photo && seoSlug) return listingPhoto(seoSlug, size, photo)
  if (image?.coreLogic && seoSlug) return outsidePhoto(seoSlug, size, lastSegment(image.coreLogic))
  const map = image?.google || image?.satellite
  return map ? mapPicture(size, map) : null
}

export function getImageSources(
  property: Maybe<PicturedProperty>,
  source: Maybe<string>,
): { imageSource: string }[] {
  const size = '/750-min/'
  const { seoSlug, images } = property ?? {}
  if (source === EPropertyImageSource.KOR) {
    return (images?.photos ?? []).map((file) => ({
      imageSource: listingPhoto(seoSlug, size, file),
    }))
  }
  if (source === EPropertyImageSource.TOLV) {
    return (images?.otherPhotos ?? []).map((file) => ({
      imageSource: outsidePhoto(seoSlug, size, file),
    }))
  }
  return []
}

/** How a picture fills its box. */
export function imageContainType(source: Maybe<string>): 'contain' | 'cover' | null {
  if (!source) return null
  return source === EPropertyImageSource.NONE ? 'contain' : 'cover'
}

/** What to ask pictures for; `strict` leaves out what has no address or no position. */
export function buildNearbyPropertiesImageData(
  properties: Maybe<readonly NearbyProperty[]>,
  { strict = false } = {},
): PropertyImageRequestItem[] | null {
  if (!properties?.length) return null
  return properties.flatMap((property) => {
    const fullAddress = property.addressText || property.fullAddress
    const latitude = property.location?.lat ?? property.latitude
    const longitude = property.location?.lon ?? property.longitude
    if (strict && !(fullAddress && latitude && longitude)) return []
    return {
      seoSlug: property.slug ?? undefined,
      ...(fullAddress && { fullAddress }),
      ...(property.gnafId && { gnafId: property.gnafId }),
      ...(latitude && { latitude }),
      ...(longitude && { longitude }),
    }
  })
}

export function getNearbyPicture(
  property: NearbyProperty,
  answer: Maybe<PropertyImageMap>,
): string | undefined {
  const { slug, korImage, clImage, image, images, addressText } = property
  const size = '/750-min/'
  if (korImage?.[0]) return listingPhoto(slug, size, korImage[0])
  if (clImage?.[0]) return outsidePhoto(slug, size, clImage[0])
  if (isValidString(image?.coreLogic)) return outsidePhoto(slug, size, image.coreLogic)
  if (isValidString(image?.photo)) return listingPhoto(slug, size, image.photo)
  if (images?.[0]) return listingPhoto(slug, size, images[0])

  const byAddress = answer?.[addressText ?? '']?.image
  const bySlug = answer?.[slug ?? '']?.image
  const map = byAddress?.google || byAddress?.satellite || bySlug?.satellite || bySlug?.google
  return map ? mapPicture(size, map) : undefined
}

/** The nearby properties as card records. */
export function getTransfromNearByProperty<Property extends NearbyProperty>(
  properties: Maybe<readonly Property[]>,
  answer: Maybe<PropertyImageMap> = {},
) {
  if (!Array.isArray(properties)) return undefined
  return properties.map((property: Property) => ({
    ...property,
    fullAddress: property.addressText,
    image: getNearbyPicture(property, answer),
    seoSlug: property.slug,
    isNearbyProperty: true,
    priceText: '',
  }))
}

/** The previous and the next property as card records. */
export function getTransfromNeighboursProperties<Property extends NearbyProperty>(
  properties: Maybe<readonly Property[]>,
  answer: Maybe<PropertyImageMap> = {},
) {
  if (!Array.isArray(properties)) return undefined
  return properties.map((property: Property) => ({
    ...property,
    fullAddress: property.fullAddress ?? '',
    image: getNearbyPicture(property, answer),
  }))
}
