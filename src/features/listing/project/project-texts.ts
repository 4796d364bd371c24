import { getMultiplePropertyTypesWithComma } from '#/core'
import type { ProjectDetailRecord } from '#/core/records'
import { AppStrings } from '#/theme/strings'
import {
  getHeroImageProfile,
  getImageForPhotoGallery,
  getLink,
} from '#/ui/pictures/listing-pictures'
import { CommonHelpers } from '#/urls'

/** A home is known by the development it belongs to, and that without a name by its street. */
export const getDevelopmentName = (project: ProjectDetailRecord): string =>
  project.parentTitle ||
  project.title ||
  CommonHelpers.getStreetAddress({ ...project, streetName: project.streetAddress })

export const getTeamHeading = (name: string): string =>
  `${/^the\s/i.test(name) ? '' : 'The '}${name} team`

export function getDisplaySuiteAddress({ displaySuite, isStreetHidden }: ProjectDetailRecord) {
  if (!displaySuite) return ''
  return CommonHelpers.getFullAddress({
    ...displaySuite,
    isStreetHidden: isStreetHidden || !displaySuite.streetName,
  })
}

export const getPropertyTypesText = ({
  propertyTypes,
  primaryPropertyType,
}: ProjectDetailRecord) =>
  propertyTypes?.length ? getMultiplePropertyTypesWithComma(propertyTypes) : primaryPropertyType

const family = 'project-profile'

/** The pictures of the header; an entry that does not read stays empty in its place. */
export function getProjectImages(project: ProjectDetailRecord): string[] {
  const { images, heroImageUrl, imageUrlSlug } = project
  const size = AppStrings.imageResolution5
  if (images?.length) return images.map((image) => getLink(imageUrlSlug, image?.url, size, family))
  return heroImageUrl ? [getHeroImageProfile(heroImageUrl, imageUrlSlug, size)] : []
}

export const getProjectGallery = (project: ProjectDetailRecord) =>
  getImageForPhotoGallery(
    project.imageUrlSlug,
    AppStrings.imageWidth3,
    family,
    project.images,
    project.floorPlans,
    project,
  )

/** Tags count as parts of the words they touch; the renderer closes what the cut leaves open. */
export function firstWords(html: string, count: number): string {
  const words = html.trim().split(' ')
  return words.length > count ? `${words.slice(0, count).join(' ')}...` : html
}
