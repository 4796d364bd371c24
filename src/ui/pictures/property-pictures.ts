import { EPropertyImageSource } from '#/core/enums'
import type { NearbyProperty, PropertyPictures } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import {
  fetch3rdPartyPropertyImage as fetchMapPictures,
  type PropertyImageMap,
  type PropertyImageRequestItem,
} from '#/shell/property-image-request'
import { isValidString } from '../display/common-helpers'

/** A picture's address, empty when there is none, and where the picture comes from. */
export type PictureChoice = { src: string; type: EPropertyImageSource }

type PicturedProperty = Loose<{
  seoSlug: string
  fullAddress: string
  gnafId: string
  location: Loose<{ lat: number; lon: number }>
  image: PropertyPictures
  images: Loose<{ photos: readonly string[]; otherPhotos: readonly string[] }>
}>

const root = apiConstants.imageBasePath

const listingPhoto = (slug: Maybe<string>, size: string, file: string) =>
  `${root}listing/${slug ?? ''}${size}${file}`
const outsidePhoto = (slug: Maybe<string>, size: string, file: string) =>
  `${root}pe/${slug ?? ''}${size}${file}`
const mapPicture = (size: string, file: string) => `${root}google-map-image${size}${file}`

const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1)

/** The map picture of one property, for which the back end is asked; the empty text for none. */
export async function fetch3rdPartyPropertyImage(
  property: Maybe<PicturedProperty | readonly PropertyImageRequestItem[]>,
): Promise<PictureChoice | '' | undefined> {
  try {
    const items = property ? getRequestItems(property) : []
    if (items.length === 0) return ''
    const [entry] = Object.values((await fetchMapPictures(items)) ?? {})
    const { satellite, google } = entry?.image ?? {}
    if (satellite) {
      return { src: mapPicture('/500-w/', satellite), type: EPropertyImageSource.SATELLITE }
    }
    return google ? { src: mapPicture('/400-min/', google), type: EPropertyImageSource.GOOGLE } : ''
  } catch (error) {
    logError({ error, eventName: '/PriceEstimationDetails/fetch3rdPartyPropertyImage' })
    return undefined
  }
}

const isRequest = (
  property: PicturedProperty | readonly PropertyImageRequestItem[],
): property is readonly PropertyImageRequestItem[] => Array.isArray(property)

function getRequestItems(
  property: PicturedProperty | readonly PropertyImageRequestItem[],
): readonly PropertyImageRequestItem[] {
  if (isRequest(property)) return property
  const { fullAddress, seoSlug, location, gnafId } = property
  // Slugs of records without one have been built from a missing value.
  if (Object.keys(property).length === 0 || seoSlug === 'undefined') return []
  return [
    {
      fullAddress: fullAddress ?? undefined,
      seoSlug: seoSlug ?? undefined,
      latitude: location?.lat ?? undefined,
      longitude: location?.lon ?? undefined,
      ...(gnafId && { gnafId }),
    },
  ]
}

/** The best picture of an estimate: its own photo, an outside one, then a map picture. */
export async function fetchImage(property: PicturedProperty): Promise<PictureChoice | undefined> {
  try {
    const { seoSlug, image, images } = property
    const size = '/400-min/'
    if (image?.photo) {
      const src = listingPhoto(seoSlug, size, lastSegment(image.photo))
      return { src, type: EPropertyImageSource.KOR }
    }
    const outside = image?.coreLogic ? lastSegment(image.coreLogic) : images?.otherPhotos?.[0]
    if (outside) {
      return { src: outsidePhoto(seoSlug, size, outside), type: EPropertyImageSource.TOLV }
    }
    const choice = await fetch3rdPartyPropertyImage(property)
    return choice || { src: '', type: EPropertyImageSource.NONE }
  } catch (error) {
    logError({ error, eventName: '/PriceEstimationDetails/fetchImage' })
    return undefined
  }
}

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
