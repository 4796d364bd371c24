/*
 * Translates sale methods, statuses and ranks into the fixed words that pages and analytics use.
 * The sale method functions share one lookup table, whereas the status functions share a test for
 * "sold" that ignores case.
 */
import { ESaleMethod } from '#/urls'
import { EListingPageType, EListingRank } from '../enums'
import type { Maybe } from '../records/api-record'

type PageType = Exclude<EListingPageType, 'AUCTION'>

const isSold = (status: Maybe<string>) => status?.toLowerCase() === 'sold'

const pageTypes = new Map<string, PageType>([
  [ESaleMethod.sale, EListingPageType.buy],
  [ESaleMethod.auction, EListingPageType.buy],
  [ESaleMethod.lease, EListingPageType.rent],
  [ESaleMethod.sold, EListingPageType.sold],
])

/**
 * An unknown method becomes an empty list, which flatMap removes, so the first known method
 * decides: ["Other", "Lease"] gives RENT. Without a known method the result is undefined.
 */
export function getListingSrPageType(saleMethods: readonly string[]): PageType | undefined {
  return saleMethods.flatMap((method) => pageTypes.get(method) ?? [])[0]
}

export const ifPageTypeSold = (status: Maybe<string>): 'SOLD' | null =>
  isSold(status) ? EListingPageType.sold : null

/**
 * A sold status outranks the sale method, so "Sold" with "Lease" is SOLD. Whatever is neither sold
 * nor a lease counts as BUY, a missing sale method included.
 */
export function getListingType(status: Maybe<string>, saleMethod: Maybe<string>): PageType {
  if (isSold(status)) return EListingPageType.sold
  return saleMethod?.toLowerCase() === 'lease' ? EListingPageType.rent : EListingPageType.buy
}

/** Auctions add nothing: they come together with sales. */
export const getListingTypeFromPageType = (saleMethods: readonly string[]): PageType[] =>
  [ESaleMethod.sale, ESaleMethod.lease, ESaleMethod.sold]
    .filter((method) => saleMethods.includes(method))
    .flatMap((method) => pageTypes.get(method) ?? [])

/**
 * Two ranks have a different name in analytics; the others are just put in capitals, as "standard"
 * becomes "STANDARD".
 */
export function getListingTierType(rank: string): string {
  if (rank === EListingRank.Basic) return 'FREEMIUM'
  return rank === EListingRank.Feature ? 'FEATURED' : rank.toUpperCase()
}
