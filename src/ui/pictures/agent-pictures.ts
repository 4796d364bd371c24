import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import { isValidString } from '../display/common-helpers'

/** The address of an agency's logo or an agent's photo. */
export const getProfilePicture = (
  fileName: string,
  size: string = AppStrings.imageResolution500,
): string =>
  [apiConstants.imageBasePath, AppStrings.listingURLWithoutSlash, size, fileName].join('')

export const getAgentImage = (path: unknown): string | null =>
  isValidString(path)
    ? `${apiConstants.imageBasePath}listing/150-w/${path.replace(/^\//, '')}`
    : null
