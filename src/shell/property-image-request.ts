import {
  imageCarouselHeight,
  propertyDetailCardImageHeight,
  propertyDetailCardWidth,
  trackedPropertyDetailCardHeight,
  trackedPropertyDetailCardWidth,
  WIDTH,
} from '#/theme/device-constants'
import { MobileApiEndpoints } from './endpoints'
import { logError } from './error-log'
import { NavigationService } from './navigation'
import { post } from './requests'
import { RouteNames } from './routes'

/** A property to find a picture for. */
export type PropertyImageRequestItem = {
  seoSlug?: string
  fullAddress?: string
  gnafId?: string
  latitude?: number
  longitude?: number
  listingId?: number | string
}

/** The pictures found for a property, as file names. */
export type PropertyImageEntry = {
  gnafId?: string
  seoSlug: string
  fullAddress?: string
  image?: { satellite?: string; google?: string; coreLogic?: string }
}

export type PropertyImageMap = Record<string, PropertyImageEntry>

/** Asks for map pictures of properties without photos; by their slug, or as the list that came. */
export function fetch3rdPartyPropertyImage(
  properties: readonly PropertyImageRequestItem[],
  asList?: false,
): Promise<PropertyImageMap | undefined>
export function fetch3rdPartyPropertyImage(
  properties: readonly PropertyImageRequestItem[],
  asList: true,
): Promise<PropertyImageEntry[] | undefined>
export async function fetch3rdPartyPropertyImage(
  properties: readonly PropertyImageRequestItem[],
  asList = false,
): Promise<PropertyImageMap | PropertyImageEntry[] | undefined> {
  try {
    const { status, data: answer } = await post<{
      success: boolean
      data?: { propertiesWithImages?: PropertyImageEntry[] }
    }>(MobileApiEndpoints.orbelPropertyImage, {
      property: properties,
      options: { excludeClImg: true, satelliteImageDimension: getSatelliteImageDimension() },
    })
    const isAnswered = status === 200 && answer.success
    const entries = (isAnswered && answer.data?.propertiesWithImages) || []
    return asList ? entries : Object.fromEntries(entries.map((entry) => [entry.seoSlug, entry]))
  } catch (error) {
    logError({ error, eventName: '/estimate/fetch3rdPartyPropertyImage' })
    return undefined
  }
}

/** Satellite pictures are cut to the size of the place where the open screen shows them. */
export function getSatelliteImageDimension(): { width: number; height: number } {
  const windowWidth = Math.round(WIDTH)
  switch (NavigationService.getCurrentRoute()?.name) {
    case RouteNames.homeScreen:
      return { width: propertyDetailCardWidth, height: propertyDetailCardImageHeight }
    case RouteNames.trackedProperties:
    case RouteNames.myProfile:
      return { width: trackedPropertyDetailCardWidth, height: trackedPropertyDetailCardHeight }
    case RouteNames.enquireAndOffers:
      return { width: windowWidth - 24, height: 200 }
    default:
      return { width: windowWidth, height: imageCarouselHeight }
  }
}
