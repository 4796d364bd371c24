import { slugify } from '#/core'
import type { SavedPropertyRecord } from '#/core/records'
import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import { isProject } from '#/ui/display/listing-kinds'
import { EListingStatus } from '#/urls'
import type { FriendsItem } from './friends'

const root = apiConstants.imageBasePath

/** What stands where a listing has its price. */
export function getPriceLine(home: SavedPropertyRecord): string {
  if (home.status === EListingStatus.comingSoon) return AppStrings.comingSoon
  return (isProject(home) ? home.title : home.priceText) || AppStrings.contactAgent
}

export function getSavedPicture(home: SavedPropertyRecord): string | undefined {
  const { heroImageUrl, imageUrlSlug, streetAddress } = home
  if (!heroImageUrl) return undefined
  const segments = heroImageUrl.split('/')
  if (isProject(home)) return `${root}project-profile/400-w/${segments[1]}`
  if (!heroImageUrl.includes('pics')) return `${root}listing/400-min/${heroImageUrl}`
  const slug = imageUrlSlug || slugify(streetAddress ?? '')
  return `${root}listing/${slug}/400-min/${segments.at(-1)}`
}

type Dated = Pick<SavedPropertyRecord, 'shortlistPropertyCreatedAt'> &
  Pick<FriendsItem, 'createdAt'>

/** The newest first. Those without a date go last; equal ones keep their order. */
export const sortByDate = <Item extends Dated>(
  items: readonly Item[],
  field: keyof Dated,
): Item[] => {
  const timeOf = (item: Item) => Date.parse(item[field] ?? '') || 0
  return [...items].sort((one, other) => timeOf(other) - timeOf(one))
}
