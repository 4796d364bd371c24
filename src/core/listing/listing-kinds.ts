/*
 * Maps the status, sale method and rank of a home to the badge, page types and tier name shown for
 * it. The badge builds on `getStatus`, while the two page type lookups work on their own, one from
 * a list of methods and one from a single home.
 */
import { EListingStatus, ESaleMethod } from '#/urls'
import { EBadgeColors, EListingPageType, EListingRank } from '../enums'

const UNLISTED = 'Unlisted'

/** What a badge tells of a home: how it is sold, or that it is not on the market. */
export function getStatus(status?: string, saleMethod?: string): string | undefined {
  // Sold is tested first, so a sold home with the method 'Lease' is not badged as a rental.
  if (status === EListingStatus.sold) return ESaleMethod.sold
  return status === 'Estimate' ? UNLISTED : saleMethod
}

export function getBadgeTextAndColor(saleMethod?: string, status?: string) {
  // The arguments change places here; both are optional strings, so the type checker would not
  // notice a mix-up.
  switch (getStatus(status, saleMethod)) {
    case ESaleMethod.sold:
      return { text: 'Sold', color: EBadgeColors.Primary }
    case ESaleMethod.lease:
      return { text: 'Rent', color: EBadgeColors.Primary }
    case UNLISTED:
      return { text: UNLISTED, color: EBadgeColors.Dull }
    default:
      return { text: 'Buy', color: EBadgeColors.Primary }
  }
}

const pageTypes = [
  [ESaleMethod.sale, EListingPageType.buy],
  [ESaleMethod.lease, EListingPageType.rent],
  [ESaleMethod.sold, EListingPageType.sold],
] as const

/**
 * Results follow the order of `pageTypes`, not of the argument; repeats give one entry and unknown
 * methods none.
 */
export const getListingTypeBySaleMethod = (saleMethods: readonly string[]): EListingPageType[] =>
  pageTypes.flatMap(([method, type]) => (saleMethods.includes(method) ? [type] : []))

export function getListingTypeByStatus(status?: string, saleMethod?: string): EListingPageType[] {
  if (status?.toLowerCase() === 'sold') return [EListingPageType.sold]
  return [saleMethod?.toLowerCase() === 'lease' ? EListingPageType.rent : EListingPageType.buy]
}

/** The advertising tier as reports name it. */
export function getTierTypeByRank(rank?: string): string {
  if (rank === EListingRank.Basic) return 'FREEMIUM'
  return rank === EListingRank.Feature ? 'FEATURED' : (rank?.toUpperCase() ?? '')
}
