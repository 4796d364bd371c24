/*
 * Turns a listing or a home of a new development into one row form for the compare table, and
 * turns such rows back into the id groups a request needs. Both mappers spread the same shared
 * fields first and then add their own. Only project homes get a `projectProfileId`, and the
 * grouping step later tells the kinds apart by it. The group name check works on its text alone.
 */
import { CommonHelpers, EListingStatus } from '#/urls'
import type { AppConfig } from '../ports'
import type { CompareEntry, ListingRecord, ProjectChildRecord } from '../records'
import { getListingFullAddress } from '../search/home-texts'
import { getFormattedDate } from '../text/dates'

type Images = Pick<AppConfig, 'imagePath'>

/** A listing as the compare table shows it. */
export function compareListing(listing: ListingRecord, { imagePath }: Images): CompareEntry {
  const { images, imageUrlSlug, status, saleMethod, priceText, auctionAt } = listing
  // Missing or empty `images` leaves `picture` undefined, and the spread below then adds no
  // `imageUrl` key at all.
  const [picture] = images ?? []
  // The file name is the third segment of the url: 'a/b/c.jpg' gives 'c.jpg'.
  return {
    ...sharedFields(listing),
    ...(picture?.url && {
      imageUrl: `${imagePath}/listing/${imageUrlSlug}/150-w/${picture.url.split('/')[2]}`,
    }),
    priceText: status === EListingStatus.comingSoon ? 'Coming Soon' : (priceText ?? ''),
    address: getListingFullAddress(listing),
    auctionDate: auctionAt ? getFormattedDate(auctionAt) : '-',
    propertyType: listing.primaryPropertyType || '-',
    saleMethod,
    status,
  }
}

/** One home of a new development, in the same form. */
export function compareProjectHome(home: ProjectChildRecord, { imagePath }: Images): CompareEntry {
  const { heroImageUrl, imageUrlSlug, unitNumber, isUnitNumberHidden } = home
  // Here the file name is the second segment, so 'a/b.jpg' gives 'b.jpg'. In the address,
  // `unitNumber` must come after `...home`, or a hidden number would show again.
  return {
    ...sharedFields(home),
    ...(heroImageUrl && {
      imageUrl: `${imagePath}/project-profile/${imageUrlSlug}/150-w/${heroImageUrl.split('/')[1]}`,
    }),
    priceText: home.priceText ?? '',
    address: CommonHelpers.getFullAddress({
      ...home,
      streetName: home.streetAddress ?? '',
      unitNumber: isUnitNumberHidden ? undefined : unitNumber,
    }),
    auctionDate: '-',
    propertyType: home.propertyType || '-',
    projectProfileId: home.listingId,
  }
}

const sharedFields = (home: ListingRecord | ProjectChildRecord) => ({
  id: home.id || '',
  inspectionDate: home.inspections?.[0]?.startAt
    ? getFormattedDate(home.inspections[0].startAt)
    : '-',
  bedrooms: home.bedrooms,
  bathroom: home.bathrooms,
  carParks: home.carparks,
  land: { landSize: home.landSize || 0, landSizeSystem: home.landSizeSystem },
  url: home.listingDetailLink,
  externalImageUrl: true,
  imageUrlSlug: home.imageUrlSlug,
})

/** Compared homes as the server keeps them: estimates by their slug. */
export function getListingAndPropertiesForComparison(compared: readonly CompareEntry[]) {
  // Project homes are taken out first, since their numeric ids would otherwise be sent as listing
  // ids too.
  const homes = compared.filter(({ projectProfileId }) => !projectProfileId)
  // The type of the id decides the group: a number is a listing, a string is an estimate.
  const listings = homes.flatMap(({ id }) => (typeof id === 'number' ? [id] : []))
  const properties = homes.flatMap(({ id }) => (typeof id === 'string' ? [id] : []))
  const projectAndPropertyIds = compared
    .filter(({ projectProfileId }) => projectProfileId)
    .map(({ projectProfileId, id }) => ({ projectId: projectProfileId, projectPropertiesId: id }))
  // A length of 0 spreads nothing, so an empty group has no key and no rows give `{}`.
  return {
    ...(listings.length && { listings }),
    ...(properties.length && { properties }),
    ...(projectAndPropertyIds.length && { projectAndPropertyIds }),
  }
}

/** Empty for a name that can be used. */
export function getCompareGroupErrorMessage(groupName: string): string {
  // Lengths are measured after trimming, so ' a ' counts as 1 and is too short; 2 and 40 both
  // pass.
  const name = groupName.trim()
  if (!name) return 'Group Name is required'
  if (name.length < 2) return 'Group Name must be at least 2 characters long'
  if (name.length > 40) return 'Group Name must not be more than 40 characters'
  return /^[a-z\d\s]+$/i.test(name) ? '' : 'Special characters are not allowed'
}
