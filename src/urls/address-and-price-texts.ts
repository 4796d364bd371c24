import { EListingCategories, ESaleMethod } from './enums'
import { nameOf } from './slugs'

type Maybe<T> = T | null | undefined

export type AddressFields = {
  unitNumber?: Maybe<string | number>
  streetNumber?: Maybe<string | number>
  streetName?: Maybe<string>
  isStreetHidden?: Maybe<boolean>
  suburbName?: Maybe<string>
  state?: Maybe<string>
  postcode?: Maybe<string | number>
}

export type ListingPrice = {
  priceText?: Maybe<string>
  isPriceHidden?: Maybe<boolean>
  category?: Maybe<string>
  saleMethod?: Maybe<string>
  rentPerWeek?: Maybe<number>
  priceFrom?: Maybe<number>
  isSoldPriceHidden?: Maybe<boolean>
  soldPrice?: Maybe<number>
}

export type AgencyAddress = {
  hideAddress?: Maybe<boolean>
  addressLine1?: Maybe<string>
  addressLine2?: Maybe<string>
  suburbName?: Maybe<string>
}

export function getStreetAddress(listing: AddressFields): string {
  if (listing.isStreetHidden) return nameOf(listing.suburbName)
  const number = [listing.unitNumber, listing.streetNumber].filter(Boolean).join('/')
  const street = nameOf(listing.streetName)
  return number ? `${number} ${street}` : street
}

/** "3/12 Smith Street, Richmond, VIC 3121", or as much of it as is known. */
export function getFullAddress(listing: AddressFields): string {
  const state = [listing.state?.toUpperCase(), listing.postcode].filter(Boolean).join(' ')
  const street = listing.isStreetHidden ? '' : getStreetAddress(listing)
  return [street, nameOf(listing.suburbName), state].filter(Boolean).join(', ')
}

export function getAgencyAddress(agency: AgencyAddress): string | undefined {
  if (agency.hideAddress === true) return undefined
  const lines = [capitalizeFirstLetter(agency.addressLine1)]
  if (agency.addressLine2) lines.push(capitalizeFirstLetter(agency.addressLine2))
  return [...lines, (agency.suburbName ?? '').toUpperCase()].join(', ')
}

export function capitalizeFirstLetter(text: Maybe<string>): string {
  return (text ?? '')
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')
}

const isSameText = (text: Maybe<string>, other: string) =>
  text?.toLowerCase() === other.toLowerCase()

export function getPriceDisplayValueForSaleOrRent(listing: ListingPrice): string {
  if (listing.priceText) return listing.priceText
  if (listing.isPriceHidden && isSameText(listing.category, EListingCategories.Residential)) {
    return 'Contact Agent'
  }
  if (listing.isPriceHidden && isSameText(listing.category, EListingCategories.Business)) {
    return 'Contact Broker'
  }
  if (isSameText(listing.saleMethod, ESaleMethod.lease) && listing.rentPerWeek) {
    return `${formatPriceForPriceText(listing.rentPerWeek)} per week`
  }
  return listing.priceFrom ? formatPriceForPriceText(listing.priceFrom) : 'Contact Agent'
}

export function getPriceDisplayValueForSold(listing: ListingPrice): string {
  return listing.isSoldPriceHidden || !listing.soldPrice
    ? 'Contact Agent'
    : formatPriceForPriceText(listing.soldPrice)
}

export const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',')

/** Written by hand: the script engines of the two phones round currencies differently. */
export function formatPriceForPriceText(amount: number): string {
  // Shifting the decimal text keeps 1.005 a half, which a multiplication by 100 would not.
  const cents = Math.round(Number(`${Math.abs(amount)}e2`))
  const [dollars = '', decimals] = (cents / 100).toFixed(2).split('.')
  const price = `${amount < 0 ? '-' : ''}$${groupThousands(dollars)}`
  return decimals === '00' ? price : `${price}.${decimals}`
}

const countThresholds = [1000, 500, 200, 100, 50, 25, 10]

export function getDisplayCountsThresholdLabel(count: number): string {
  const threshold = countThresholds.find((value) => value <= count)
  return threshold === undefined ? String(count) : `${threshold}+`
}
