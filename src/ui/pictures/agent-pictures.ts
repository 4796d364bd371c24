import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'

/** The address of an agency's logo or an agent's photo. */
export const getProfilePicture = (
  fileName: string,
  size: string = AppStrings.imageResolution500,
): string =>
  [apiConstants.imageBasePath, AppStrings.listingURLWithoutSlash, size, fileName].join('')
