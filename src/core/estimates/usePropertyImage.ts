/*
 * Gives a screen one function that fetches pictures of homes. A call builds the request, sends it,
 * writes the pictures into the viewed homes kept on the device and then returns them. An
 * unsuccessful or empty answer gives `undefined` silently, while a failure also shows a toast.
 */
import { useServices, useSharedService } from '../contexts'
import { RECENT_VIEWED_PROPERTY_KEY } from '../enums'
import { messageOf } from '../failures'
import type { LocalRecentlyViewedEntry } from '../listing/device-viewed-homes'
import { readStoredList } from '../stored-json'
import type { PropertyImageRecord, PropertyImageRequest } from './property-image-service'

/** A listing has a `listingId`, an estimate has none. */
export type PropertyWithoutPicture = PropertyImageRequest['property'][number]

/** Asks for pictures of homes that have none of their own. */
export function usePropertyImage() {
  const { propertyImageService, toasterService, listingService, storageService } =
    useSharedService()
  const { priceEstimatorService } = useServices()

  const refreshViewedHomes = (pictures: readonly PropertyImageRecord[]) => {
    const viewed = readStoredList<LocalRecentlyViewedEntry>(
      storageService,
      RECENT_VIEWED_PROPERTY_KEY,
    )
    // With nothing stored there is nothing to refresh, and no empty list is written.
    if (viewed.length === 0) return
    const bySlug = new Map(pictures.map((picture) => [picture.seoSlug, picture]))
    const refreshed = viewed.map((entry) => {
      // Entries without a slug, or without a picture in this answer, stay as they are.
      const picture = 'seoSlug' in entry ? bySlug.get(entry.seoSlug) : undefined
      if (!picture) return entry
      const { imageUrl } = priceEstimatorService.constructImageUrl(picture, 400)
      return { ...entry, image: { photo: imageUrl } }
    })
    listingService.storeRecentlyViewed(refreshed)
  }

  const fetchImage = async (
    properties: PropertyWithoutPicture[],
    width?: number,
    height?: number,
  ): Promise<PropertyImageRecord[] | undefined> => {
    try {
      const request = imageRequest(properties, width, height)
      const { success, data } = await propertyImageService.getDynamicImage(request)
      const pictures = data?.propertiesWithImages
      if (!success || !pictures?.length) return undefined
      // Stands inside the `try`, so a throw while storing also ends in a toast and `undefined`.
      refreshViewedHomes(pictures)
      return pictures
    } catch (problem) {
      toasterService.customToaster(messageOf(problem), 'error')
      return undefined
    }
  }

  return { fetchImage }
}

/**
 * Each home carries at most one id: with both present, only `listingId` is sent. `excludeClImg` is
 * true only when no home of the batch has a `listingId`, so one listing among ten estimates makes
 * it false. The dimension needs both sides: a width of 400 without a height sends none.
 */
const imageRequest = (
  properties: readonly PropertyWithoutPicture[],
  width?: number,
  height?: number,
): PropertyImageRequest => ({
  property: properties.map(({ seoSlug, fullAddress, latitude, longitude, gnafId, listingId }) => ({
    seoSlug,
    fullAddress,
    latitude,
    longitude,
    ...(listingId ? { listingId } : gnafId && { gnafId }),
  })),
  options: {
    excludeClImg: !properties.some(({ listingId }) => listingId),
    ...(width && height && { satelliteImageDimension: { width, height } }),
  },
})
