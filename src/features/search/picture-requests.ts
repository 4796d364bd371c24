import { EPropertyImageSource } from '#/core/enums'
import type { Maybe } from '#/core/records/api-record'
import { logError } from '#/shell/error-log'
import {
  fetch3rdPartyPropertyImage as fetchMapPictures,
  type PropertyImageRequestItem,
} from '#/shell/property-image-request'
import {
  lastSegment,
  listingPhoto,
  mapPicture,
  outsidePhoto,
  type PictureChoice,
  type PicturedProperty,
} from '#/ui/pictures/property-pictures'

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
