import type { Loose, Maybe } from '#/core/records/api-record'
import { CommonHelpers, EListingEntityType, EListingStatus, ESaleMethod } from '#/urls'
import type { ListingAddress } from './common-helpers'

/** The values of a listing's rank. */
export const ListingTier = {
  Basic: 'Basic',
  Standard: 'Standard',
  Premium: 'Premium',
  Feature: 'Feature',
} as const
export type ListingTier = (typeof ListingTier)[keyof typeof ListingTier]

/** Where the price that a calculator starts from was taken. */
export const ECalculatorPropertyPriceType = {
  price: 'price',
  incrementedPrice: 'incremented-price',
  suburbMedianPrice: 'suburb-median-price',
  stateAveragePrice: 'state-average-price',
  defaultPrice: 'default-price',
} as const
export type ECalculatorPropertyPriceType =
  (typeof ECalculatorPropertyPriceType)[keyof typeof ECalculatorPropertyPriceType]

export const isProject = ({ entityType }: Loose<{ entityType: string }>): boolean =>
  entityType === EListingEntityType.project

type ListingKind = Loose<{ status: string; saleMethod: string }>

const isSame = (text: Maybe<string>, other: string) => text?.toLowerCase() === other.toLowerCase()

/** The kind of a whole listing: an auction is a sale, and what is sold is sold whatever the method. */
export function getSaleMethod(listing: ListingKind): Exclude<ESaleMethod, 'Auction'> {
  if (isSame(listing.status, EListingStatus.sold)) return ESaleMethod.sold
  return isSame(listing.saleMethod, ESaleMethod.lease) ? ESaleMethod.lease : ESaleMethod.sale
}

export const updatedGetSaleMethod = getSaleMethod

type LatestMedians = Loose<{
  LatestMedianPrice: string | number
  LatestMedianLease: string | number
}>

export function showSuburbTrends(
  trends: Maybe<
    Loose<{ LocalityTrendsHouse: LatestMedians; LocalityTrendsApartmentAndUnit: LatestMedians }>
  >,
): boolean {
  return [trends?.LocalityTrendsHouse, trends?.LocalityTrendsApartmentAndUnit].some(
    (medians) => medians?.LatestMedianPrice || medians?.LatestMedianLease,
  )
}

export const getStreetAddressForGovPlanning = (listing: ListingAddress): string =>
  CommonHelpers.getStreetAddress({ ...listing, streetName: listing.streetAddress ?? '' })
