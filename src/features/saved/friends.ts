import type { SavedPropertyRecord } from '#/core/records'
import { type ParamsOf, RouteNames } from '#/shell/routes'
import { EListingEntityType } from '#/urls'

/** Somebody whose shortlist the user sees. The id goes back to the server as it came. */
export type Friend = { sfid: number | string; firstName?: string; lastName?: string }

/** A home on the shortlist of one or several friends. */
export type FriendsItem = SavedPropertyRecord & {
  isListing?: boolean
  isProperty?: boolean
  seoSlug?: string
  createdAt?: string
}

type NavigationParams =
  | {
      screenName: typeof RouteNames.listingDetails
      navigationObject: ParamsOf<typeof RouteNames.listingDetails>
    }
  | {
      screenName: typeof RouteNames.pageEstimationDetails
      navigationObject: { seoSlug: string }
    }

export type ShownFriendsItem = FriendsItem & { navigationParams?: NavigationParams }

/** Ticks a friend who is not in the list yet, and takes out one who is. */
export function getFriends(friends: readonly Friend[], friend: Friend): Friend[] {
  const others = friends.filter(({ sfid }) => sfid !== friend.sfid)
  return others.length < friends.length ? others : [...friends, friend]
}

export const generateFilterString = (ids: readonly Friend['sfid'][]): string =>
  ids.map((id) => `filterBy%5B%5D=${id}`).join('&')

/**
 * Says where each item leads; new developments lead to the page of their own link. Items that lead
 * nowhere are left out, since they could not be drawn either.
 */
export const transformPropertiesForRecentlyViewdScreen = (
  items: readonly FriendsItem[],
): ShownFriendsItem[] =>
  items.flatMap((item): ShownFriendsItem[] => {
    const { entityType, isListing, isProperty, id, seoSlug } = item
    if (entityType === EListingEntityType.project) return [item]
    if (isListing && typeof id === 'number') {
      const navigationObject = { listingId: id }
      const screenName = RouteNames.listingDetails
      return [{ ...item, navigationParams: { screenName, navigationObject } }]
    }
    if (isProperty && typeof seoSlug === 'string') {
      const screenName = RouteNames.pageEstimationDetails
      return [{ ...item, navigationParams: { screenName, navigationObject: { seoSlug } } }]
    }
    return []
  })

export const getFullName = ({ firstName, lastName }: Friend): string =>
  [firstName, lastName].filter(Boolean).join(' ')
