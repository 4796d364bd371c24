/*
 * Works out the price text of a listing and shortens such a text to a map-pin label, `$1,250,000`
 * to `$1.25m`. `getModifiedPriceText` chooses the text from status, hidden flags and amounts.
 * `getMapPriceText` finds the amount in a text by pattern, scales it to k, m or b, and adds `/w`
 * for a lease or `+` when the text says more. `getModifiedPriceTextWithMap` joins the two steps. A
 * text without an amount gives no label, while a listing without a price gets a contact line.
 */
import { formatPriceForPriceText, type ListingPrice } from './address-and-price-texts'
import { EListingCategories, EListingStatus, ESaleMethod } from './enums'

export type PricedListing = ListingPrice & { status?: string | null }

type AdvertisedPrice = Pick<PricedListing, 'saleMethod' | 'priceText' | 'status'>

/** The second amount is empty when a range is open ("$650,000 - offers invited"). */
type MatchedPrice = { first: string; second?: string }

/**
 * The unit must follow the amount at once, so `$650 - $700 per week` matches at 700. This pattern
 * and the next expect text in lower case.
 */
const rentPattern = /\$\s*([\d,.]+)\s*(?:pw|p\/w|per\s*week)/
/**
 * One letter is taken after the digits: `$1.5mil` gives `1.5m`. The second group may match
 * nothing, which yields an empty text after a dash and undefined where there is no dash.
 */
const pricePattern = /\$\s*([\d,.]+[km]?)(?:\s*-\s*\$?\s*([\d,.]*[km]?))?/
const plainPricePattern = /^\$[\d,.]+(?:k|mil|m|b)?$/i

const isLease = (listing: AdvertisedPrice) => listing.saleMethod === ESaleMethod.lease

/**
 * `parseFloat` stops at the first letter, so `1.25m` gives 1.25; `,.` gives NaN.
 */
const toAmount = (text: string) => Number.parseFloat(text.replaceAll(',', ''))

function getMapPriceText(listing: AdvertisedPrice): string | undefined {
  const matchedPrice = getMatchedPrice(listing)
  const price = matchedPrice && getPriceString(listing, matchedPrice)
  return price && price + getSuffixFixForPriceText(listing, matchedPrice)
}

function getMatchedPrice(listing: AdvertisedPrice): MatchedPrice | undefined {
  const pattern = isLease(listing) ? rentPattern : pricePattern
  const [, first, second] = pattern.exec(listing.priceText?.toLowerCase() ?? '') ?? []
  return first === undefined ? undefined : { first, second }
}

function getPriceString(listing: AdvertisedPrice, { first }: MatchedPrice): string | undefined {
  if (!isLease(listing)) return getFormattedPrice(first)
  // The commas go before rounding: `1,200` becomes 1200, then `$1.2k/w`. NaN passes through as
  // text and ends as undefined.
  const rent = getFormattedPrice(String(Math.round(toAmount(first))))
  return rent && `${rent}/w`
}

/** "+" says that the listing asks for more than this amount, or says more about its price. */
function getSuffixFixForPriceText(listing: AdvertisedPrice, { second }: MatchedPrice): '' | '+' {
  const priceText = listing.priceText ?? ''
  // An empty second amount means a dash with no number after it. 'Private Sale $650,000' has no
  // dash, so it keeps its plus.
  const isOpenPrivateSale = second === '' && priceText.toLowerCase().includes('private sale')
  const isExact =
    isLease(listing) ||
    listing.status === EListingStatus.sold ||
    isOpenPrivateSale ||
    plainPricePattern.test(priceText)
  return isExact ? '' : '+'
}

function getFormattedPrice(amountText: string): string | undefined {
  const amount = toAmount(amountText)
  if (Number.isNaN(amount)) return undefined
  // A unit in the text comes first, since `650k` parses to 650 and would otherwise show as `$650`.
  if (amountText.endsWith('m')) return getScaledPrice(amount, 'm')
  if (amountText.endsWith('k')) return getScaledPrice(amount, 'k')
  if (amount <= 999) return `$${amount}`
  if (amount <= 999_999) return getScaledPrice(amount / 1e3, 'k')
  // The limit lies just under a billion so that 999,999,999 shows as `$1b`, not `$1000m`.
  if (amount < 999_999_999) return getScaledPrice(amount / 1e6, 'm')
  return getScaledPrice(amount / 1e9, 'b')
}

const getScaledPrice = (amount: number, postFix: string) =>
  removeTrailingZerosFromPriceText({ postFix, priceText: `$${amount.toFixed(2)}${postFix}` })

/** Of "$1.50m" the piece "0m", of "$1.00m" the piece ".00m". */
const getReplaceString = (priceText: string) =>
  /(?:\.00|(?<=\.\d)0)[kmb]?$/.exec(priceText)?.[0] ?? ''

function removeTrailingZerosFromPriceText(price: { postFix: string; priceText: string }): string {
  const replaced = getReplaceString(price.priceText)
  // The piece cut off includes the unit, hence `postFix` is put back: `$1.50m` loses `0m` and
  // becomes `$1.5m`. Without the test for an empty piece, `slice(0, -0)` would give an empty text.
  return replaced ? price.priceText.slice(0, -replaced.length) + price.postFix : price.priceText
}

function getModifiedPriceText(listing: PricedListing): string {
  return listing.status === EListingStatus.sold
    ? getPriceDisplayValueForSold(listing)
    : getPriceDisplayValueForSaleOrRent(listing)
}

const getModifiedPriceTextWithMap = (listing: PricedListing) =>
  getMapPriceText({ ...listing, priceText: getModifiedPriceText(listing) })

/**
 * The order decides: an advertised text is shown even when the price is hidden, and a hidden price
 * stops before an amount is used. A weekly rent of 0 counts as missing and falls through to
 * `priceFrom`.
 */
function getPriceDisplayValueForSaleOrRent(listing: PricedListing): string {
  const { priceText, isPriceHidden, category, saleMethod, rentPerWeek, priceFrom } = listing
  if (priceText) return priceText
  if (isPriceHidden) {
    const isBusiness = category?.toLowerCase() === EListingCategories.Business.toLowerCase()
    return isBusiness ? 'Contact Broker' : 'Contact Agent'
  }
  if (saleMethod?.toLowerCase() === ESaleMethod.lease.toLowerCase() && rentPerWeek) {
    return `${formatPriceForPriceText(rentPerWeek)} per week`
  }
  return priceFrom ? formatPriceForPriceText(priceFrom) : 'Contact Agent'
}

/** A sold price shows only when the listing says that it may. */
const getPriceDisplayValueForSold = ({ isSoldPriceHidden, soldPrice }: PricedListing) =>
  isSoldPriceHidden === false && soldPrice ? formatPriceForPriceText(soldPrice) : 'Contact Agent'

export const ListingPriceTextService = {
  getMapPriceText,
  getModifiedPriceText,
  getModifiedPriceTextWithMap,
  formatPriceForPriceText,
  getPriceDisplayValueForSaleOrRent,
  getPriceDisplayValueForSold,
  getMatchedPrice,
  getPriceString,
  getSuffixFixForPriceText,
  getFormattedPrice,
  getReplaceString,
  removeTrailingZerosFromPriceText,
}
