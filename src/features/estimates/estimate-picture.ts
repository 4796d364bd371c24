import { createAsyncThunk } from '@reduxjs/toolkit'
import { EPropertyImageSource } from '#/core/enums'
import type { OrbelDetailRecord } from '#/core/records'
import { fetch3rdPartyPropertyImage } from '#/features/search/picture-requests'
import { apiConstants } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { AppStrings } from '#/theme/strings'
import { getImageSources, type PictureChoice } from '#/ui/pictures/property-pictures'

/** Before a picture has been chosen, and where choosing one failed, its type is the empty text. */
export type PropertyImageChoice = { src: string; type: PictureChoice['type'] | '' }

export const noPicture: PropertyImageChoice = { src: '', type: '' }

const { KOR, TOLV, NONE } = EPropertyImageSource

async function choosePicture(property: OrbelDetailRecord): Promise<PictureChoice> {
  for (const type of [KOR, TOLV]) {
    const [first] = getImageSources(property, type)
    if (first) return { src: first.imageSource, type }
  }
  const { image, seoSlug } = property
  if (image?.coreLogic) {
    const file = image.coreLogic.split('/').at(-1)
    const folder = `${apiConstants.imageBasePath}${AppStrings.peImageURL}${seoSlug}`
    return { src: `${folder}${AppStrings.imageResolution5}${file}`, type: TOLV }
  }
  return (await fetch3rdPartyPropertyImage(property)) || { src: '', type: NONE }
}

/** The best picture of a home: its own photo, a partner's, or else one from above or the street. */
export async function fetchImage(property: OrbelDetailRecord): Promise<PictureChoice> {
  try {
    return await choosePicture(property)
  } catch (error) {
    logError({ error, eventName: '/PriceListingSearch/fetchImage' })
    return { src: '', type: NONE }
  }
}

/** The same choice for a tracked home. Each page keeps its own, as several can be open. */
export const fetchImageForTrackedProperty = createAsyncThunk(
  'estimation/thirdPartyPropertyImage',
  async (property: OrbelDetailRecord): Promise<PropertyImageChoice> => {
    try {
      return await choosePicture(property)
    } catch (error) {
      logError({ error, eventName: '/trackedProperties/fetchImageForTrackedProperty' })
      return noPicture
    }
  },
)

/** The pictures of a page: all photos from the source of the chosen one, or else that one alone. */
export function trackedPropertyImages(
  property: OrbelDetailRecord,
  picture: PropertyImageChoice,
): string[] {
  const photos = getImageSources(property, picture.type).map(({ imageSource }) => imageSource)
  return photos.length || !picture.src ? photos : [picture.src]
}
