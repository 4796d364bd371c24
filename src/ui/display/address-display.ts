import type { ProjectDetailRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import { CommonHelpers, UrlService } from '#/urls'
import { getFullAddresswithoutState, type ListingAddress } from './common-helpers'

/** The small picture of a new development, as image source. */
export function getProjectProfileHeroImage(
  project: Maybe<Loose<{ heroImageUrl: string; imageUrlSlug: string }>>,
): { uri: string } | undefined {
  const { heroImageUrl, imageUrlSlug } = project ?? {}
  if (typeof heroImageUrl !== 'string' || typeof imageUrlSlug !== 'string') return undefined
  const [, file] = heroImageUrl.split('/')
  if (file === undefined) return undefined
  const folder = `${apiConstants.imageBasePath}${AppStrings.projectProfileImageURL}${imageUrlSlug}`
  return { uri: `${folder}${AppStrings.imageResolution2}${AppStrings.imageWidth1}${file}` }
}

/** Saved items carry an `itemType`; their cards have no room for the state. */
export function getListingFullAddress(listing: ListingAddress): string {
  const address = { ...listing, streetName: listing.streetAddress ?? '' }
  return listing.itemType
    ? getFullAddresswithoutState(address)
    : CommonHelpers.getFullAddress(address)
}

export const getProjectAddress = (project: ProjectDetailRecord): string =>
  CommonHelpers.getFullAddress({
    ...project,
    unitNumber: project.isUnitNumberHidden ? undefined : project.unitNumber,
    streetName: project.streetAddress,
  })

export const firstLetterCapital = (text: unknown): string =>
  typeof text === 'string'
    ? text
        .toLowerCase()
        .split(' ')
        .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
        .join(' ')
    : ''

/** What the link of a listing's page tells. The site's links have no sale method any more. */
export function getListingDetailsinfo(
  url: unknown,
): { listingid: number; saleMethod?: string } | undefined {
  if (typeof url !== 'string') return undefined
  const listing = UrlService.ListingDetail.getDataFromListingDetailUrl(url)
  return listing && { listingid: listing.listingId }
}

export const getRecentSearchDisplayName = ({
  displayName,
}: {
  displayName: string | readonly string[]
}): string | undefined => (typeof displayName === 'string' ? displayName : displayName[0])
