import type { GeoPoint } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { PropertyImageRequestItem } from '#/shell/property-image-request'

type SavedItem = Loose<{
  image: Loose<{ photo: string }>
  seoSlug: string
  fullAddress: string
  gnafId: string
  location: GeoPoint
}>

/** Which homes still need a picture: those known to have no photo of their own. */
export function getSavePropertyImageArray(
  items: Maybe<readonly SavedItem[]>,
): PropertyImageRequestItem[] | undefined {
  if (!Array.isArray(items) || !items.length) return undefined
  return items.flatMap(({ image, seoSlug, fullAddress, gnafId, location }: SavedItem) => {
    if (!image || image.photo || !seoSlug) return []
    return {
      seoSlug,
      ...(fullAddress && { fullAddress }),
      ...(gnafId && { gnafId }),
      ...(location?.lat && { latitude: location.lat }),
      ...(location?.lon && { longitude: location.lon }),
    }
  })
}
