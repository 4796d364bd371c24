import { EPropertyImageSource } from '#/core'
import type { OrbelPropertyRecord } from '#/core/records'
import { apiConstants } from '#/shell/configuration'

type Picture = OrbelPropertyRecord['image']

const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1)

export const hasPicture = (image: Picture): boolean => Object.keys(image ?? {}).length > 0

/** The address of the picture that an estimate's record tells of; empty when there is none. */
export function getEstimatePicture({ image, seoSlug }: OrbelPropertyRecord): string {
  const root = apiConstants.imageBasePath
  const { photo, coreLogic, google } = image ?? {}
  if (photo) {
    const file = photo.includes('pics') ? `/750-w/${lastSegment(photo)}` : `/200-h/${photo}`
    return `${root}listing/${seoSlug}${file}`
  }
  if (coreLogic) return `${root}pe/${seoSlug}/200-h/${lastSegment(coreLogic)}`
  return google ?? ''
}

export function getImageSource(image: Picture): EPropertyImageSource | undefined {
  if (image?.photo) return EPropertyImageSource.KOR
  return image?.coreLogic ? EPropertyImageSource.TOLV : undefined
}
