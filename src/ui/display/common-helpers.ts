import type { Loose, Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { AppColors, getColors } from '#/theme/colors'
import { AppStrings, validateEmail } from '#/theme/strings'
import { CommonHelpers, EListingStatus, ESaleMethod } from '#/urls'

export const EListingPageType = { buy: 'BUY', rent: 'RENT', sold: 'SOLD' } as const
export type EListingPageType = (typeof EListingPageType)[keyof typeof EListingPageType]

export const MapMode = { MAP: 'MAP', SATELLITE: 'SATELLITE' } as const
export type MapMode = (typeof MapMode)[keyof typeof MapMode]

export const LISTING_STATUS = {
  sold: 'Sold',
  onMarket: 'On Market',
  withdrawn: 'Withdrawn',
  leased: 'Leased',
  underContract: 'Under Contract',
} as const

/** Street and suburb are slugs or names. */
export type ListingAddress = Loose<{
  streetAddress: string
  suburbName: string
  state: string
  postcode: string | number
  unitNumber: string | number
  streetNumber: string | number
  isStreetHidden: boolean
  itemType: string
}>

/** Saved and recently viewed items carry an `itemType`; their cards have no room for the state. */
export function getListingFullAddress(listing: ListingAddress): string {
  const address = { ...listing, streetName: listing.streetAddress ?? '' }
  if (listing.itemType) return getFullAddresswithoutState(address)
  if (listing.isStreetHidden) return getSuburbNameOnly(listing.suburbName)
  return CommonHelpers.getFullAddress(address)
}

export function getFullAddresswithoutState(
  listing: ListingAddress & { streetName?: Maybe<string> },
): string {
  const street = listing.isStreetHidden ? '' : CommonHelpers.getStreetAddress(listing)
  return [street, getSuburbNameOnly(listing.suburbName)].filter(Boolean).join(', ')
}

export function getStreetAddress(listing: Maybe<ListingAddress>): string | undefined {
  if (
    typeof listing?.streetAddress !== 'string' ||
    typeof listing.suburbName !== 'string' ||
    typeof listing.isStreetHidden !== 'boolean'
  ) {
    return undefined
  }
  return CommonHelpers.getStreetAddress({ ...listing, streetName: listing.streetAddress })
}

type SuburbParts = { [Part in 'suburbName' | 'state' | 'postcode']?: Maybe<string | number> }

/** "Kew, VIC 3101", or as much of it as is known. */
export const getSuburbLine = ({ suburbName, state, postcode }: SuburbParts): string =>
  [suburbName, [state, postcode].filter(Boolean).join(' ')].filter(Boolean).join(', ')

export const getSuburbNameOnly = (suburbName: Maybe<string>): string =>
  CommonHelpers.nameOf(suburbName)

/** The maps provider's pictures come through the portal's own server, which holds the key. */
export function getStaticMapImageUrl(address: unknown): string | undefined {
  if (!isValidString(address)) return undefined
  return address.includes('maps.googleapis.com')
    ? `${apiConstants.googleLocationImage}${address}`
    : address
}

/** Groups the digits alone; the formats module has the Australian layout. */
export function formatPhoneNumber(text: string): string {
  const digits = text.replace(/\D/g, '')
  if (digits.length < 8 || digits.length > 15) return digits
  if (digits.length === 8) return digits.replace(/^.{4}/, '$& ')
  if (digits.length === 9) return digits.replace(/^(.{3})(.{3})/, '$1 $2 ')
  if (/^0[2378].{8}$/.test(digits)) return digits.replace(/^(..)(.{4})/, '$1 $2 ')
  return digits.replace(/^.{4}|.{3}(?=.)/g, '$& ')
}

export const removeExtraSpacesInNumber = (value: unknown): string | undefined =>
  isValidString(value) ? value.replace(/\s/g, '') : undefined

export const formatCurrency = (value: number, currency = 'USD'): string =>
  new Intl.NumberFormat('en-US', {
    style: 'currency',
    currency,
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  }).format(value)

/** Made when first needed: the first number format of a run has the system load its locale data. */
let groupedNumbers: Intl.NumberFormat | undefined

export function groupDigits(value: number): string {
  groupedNumbers ??= new Intl.NumberFormat('en-AU')
  return groupedNumbers.format(value)
}

export function addCommaInCurrency<Value>(value: Value): string | Value {
  const amount = Number(value ?? 0)
  return Number.isNaN(amount) ? value : `$${groupDigits(amount)}`
}

export function getAgentInitials(name: string, isTwoLetters = false): string {
  const initials = name.split(' ').map((word) => word.charAt(0))
  return initials
    .join('')
    .slice(0, isTwoLetters ? 2 : 1)
    .toUpperCase()
}

export function capitalizeFirstLetterOfEachWord(value: string): string
export function capitalizeFirstLetterOfEachWord(value: unknown): string | undefined
export function capitalizeFirstLetterOfEachWord(value: unknown): string | undefined {
  if (typeof value !== 'string') return undefined
  return value
    .toLowerCase()
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')
}

export const upperCaseToLowerCase = (value: unknown): string =>
  typeof value === 'string' ? value.toLowerCase() : ''

/** The API writes brand colours with and without the hash that a colour needs. */
export function removeHashFromString(color: unknown): string {
  if (!isValidString(color)) return AppColors.transparent
  return color.startsWith('#') ? color : `#${color}`
}

export function getLevelColor(level: string): { color: string } {
  const name = level.toLowerCase()
  if (name === 'low' || name === 'low-medium') return { color: AppColors.cgRed }
  if (name === 'medium' || name === 'medium-high') return { color: AppColors.orange }
  return { color: AppColors.success }
}

export function showUnderContract(listing: Maybe<Loose<{ status: string }>>): string {
  if (listing?.status === EListingStatus.underContract) return AppStrings.underOffer
  return listing?.status === EListingStatus.comingSoon ? AppStrings.comingSoon : ''
}

export function renderPageType(saleMethods: unknown): EListingPageType | undefined {
  if (!Array.isArray(saleMethods)) return undefined
  if (saleMethods.includes(ESaleMethod.sale)) return EListingPageType.buy
  return saleMethods.includes(ESaleMethod.lease) ? EListingPageType.rent : EListingPageType.sold
}

export type FeaturedBadge = {
  banner: string
  color: string
  backgroundColor: string
  borderColor: string
}

/** A listing without a status cannot have a badge; its place stays empty. */
export function transformDataForFeaturedListing<
  Listing extends Loose<{ saleMethod: string; status: string }>,
>(listings: Maybe<readonly Listing[]>): ((Listing & FeaturedBadge) | null)[] {
  if (!simpleArrayValidation(listings)) return []
  return listings.map((listing) => {
    const { saleMethod, status } = listing
    if (typeof saleMethod !== 'string' || typeof status !== 'string') return null
    const { text, color } = getColors(saleMethod, status)
    return {
      ...listing,
      banner: text,
      color: color.textColor,
      backgroundColor: color.bgColor,
      borderColor: color.borderColor,
    }
  })
}

export const transfromDataForListingMap = <Filter extends object, Location>(
  filter: Filter,
  locations: Location[],
) => ({ locations, filter: { ...filter } })

export const getBlurEffect = <Style extends object>(
  style: Style,
  isDisabled: boolean,
): Style & { opacity: number } => ({ ...style, opacity: isDisabled ? 0.5 : 1 })

type Named = { full_name?: Maybe<string> }

/** Lists of schools, each in the order of their names: capitals come before small letters. */
export const sortEducationData = <School extends Named>(
  schools: Maybe<Readonly<Record<string, readonly School[]>>>,
): Record<string, School[]> =>
  Object.fromEntries(
    Object.entries(schools ?? {}).map(([category, list]) => [category, [...list].sort(byName)]),
  )

const byName = (one: Named, other: Named) => {
  if (one.full_name === other.full_name) return 0
  return (one.full_name ?? '') < (other.full_name ?? '') ? -1 : 1
}

export const simpleArrayValidation = <Item>(
  value: Maybe<readonly Item[]>,
): value is readonly [Item, ...Item[]] => Array.isArray(value) && value.length > 0

export const isValidString = (value: unknown): value is string =>
  typeof value === 'string' && value !== ''

const maxFieldLength = 40

/** The style of a form field: neutral until it has been touched. */
export function styleValidation<Style>(
  isShown: boolean,
  neutral: Style,
  value: Maybe<string>,
  valid: Style,
  error: Style,
  isEmail = false,
  label = '',
): Style {
  if (!isShown) return neutral
  const isTooLong = (text: string) => text.length > maxFieldLength && label !== AppStrings.message
  if (value === '' || (value && isTooLong(value))) return error
  return isEmail && validateEmail(value, label) ? error : valid
}
