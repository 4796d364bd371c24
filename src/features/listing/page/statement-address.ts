/*
 * Builds the web address of a listing's first statement, or gives undefined when it has no file
 * name.
 */
import { slugify } from '#/core'
import type { ListingDetailRecord } from '#/core/records'
import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'

/** Statements among the pictures lie in the listing's own folder. */
export function getStatementAddress({
  statementOfInfo,
  imageUrlSlug,
  streetAddress,
}: ListingDetailRecord): string | undefined {
  const fileName = statementOfInfo?.[0]?.fileName
  if (!fileName) return undefined
  const root = `${apiConstants.imageBasePath}listing/`
  if (!fileName.includes(AppStrings.pic)) return root + fileName
  // Keeps what follows the last slash; without a slash the whole name stays.
  const file = fileName.slice(fileName.lastIndexOf('/') + 1)
  return `${root}${imageUrlSlug || slugify(streetAddress ?? '')}/750-w/${file}`
}
