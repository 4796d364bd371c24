import type { Loose, Maybe } from '#/core/records/api-record'
import { EFollowPropertyRelationship } from '#/core/tracking/records'
import { apiConstants } from '#/shell/configuration'
import { capitalizeFirstLetter, getConfidenceText as getWordsOfBand } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { ESaleMethod, UrlService } from '#/urls'
import { capitalizeFirstLetterOfEachWord, groupDigits, isValidString } from './common-helpers'
import { transformCurrency } from './formats'

export { capitalizeFirstLetter, EFollowPropertyRelationship }

export const resisterDetailsSteps = [
  { title: 'Register your details', description: '' },
  {
    title: 'Understanding your needs',
    description: 'A member of our team will reach out to establish your property needs.',
  },
  {
    title: 'Connect with a property specialist',
    description: 'We will match you with a property specialist in the area.',
  },
]

/** The estimate, in the form of the estimate pages or in that of recently viewed items. */
export type EstimateRecord = Loose<{
  avmEstimate: Loose<{ avmLow: number; avmHigh: number; avmConfidenceBand: string }>
  AvmEstimatedPrice: Loose<{ Minimum: number; Maximum: number }>
  onMarketListing: Loose<{ id: number | string; agencyId: number | string; saleMethod: string }>
  isAlternatePage: boolean
  similarProperties: Loose<{ listings: readonly unknown[] }>
  nearByProperties: readonly unknown[]
  sponsor: Loose<{ logoResultsUrl: string }>
  location: Loose<{ lat: number; lon: number }>
  postcode: string | number
  state: string
  streetAddress: string
  suburbName: string
}>

type PriceRange = [low: Maybe<number>, high: Maybe<number>]

/** A bound of 0 stands for no estimate. */
const isUsable = ([low, high]: PriceRange) => low !== 0 && high !== 0

function getAvmRange({ avmEstimate }: EstimateRecord): PriceRange | undefined {
  if (!avmEstimate) return undefined
  const range: PriceRange = [avmEstimate.avmLow, avmEstimate.avmHigh]
  return isUsable(range) ? range : undefined
}

function getRecentlyViewedRange({ AvmEstimatedPrice }: EstimateRecord): PriceRange | undefined {
  if (!AvmEstimatedPrice) return undefined
  const range: PriceRange = [AvmEstimatedPrice.Minimum, AvmEstimatedPrice.Maximum]
  return isUsable(range) ? range : undefined
}

const getAnyRange = (property: EstimateRecord) =>
  getAvmRange(property) ?? getRecentlyViewedRange(property)

const isListedFor = (property: Maybe<EstimateRecord>, saleMethods: readonly string[]) =>
  Boolean(property?.onMarketListing?.id) &&
  saleMethods.includes(property?.onMarketListing?.saleMethod ?? '')

/** Whether to offer an appraisal. */
export function showGetApprailsalSection(property: Maybe<EstimateRecord>): boolean | null {
  if (!property || Object.keys(property).length === 0) return null
  return !isListedFor(property, [ESaleMethod.sale])
}

export function showBrandingButton(property: Maybe<EstimateRecord>): boolean | null {
  if (!property) return null
  const { avmLow, avmHigh } = property.avmEstimate ?? {}
  return (
    typeof avmLow === 'number' &&
    avmLow !== 0 &&
    typeof avmHigh === 'number' &&
    isValidString(property.sponsor?.logoResultsUrl)
  )
}

export function similarPropertiesSection(property: Maybe<EstimateRecord>): boolean | null {
  if (!property) return null
  return (
    typeof property.isAlternatePage === 'boolean' &&
    Boolean(property.similarProperties?.listings?.length)
  )
}

export function nearByPropertiesSection(property: Maybe<EstimateRecord>): boolean | null {
  if (!property) return null
  return property.isAlternatePage === true && Boolean(property.nearByProperties?.length)
}

export const isOnMarketPropertyListing = (property: Maybe<EstimateRecord>): boolean | null =>
  property ? checkIsContactAgent(property) : null

/** A home that is let counts as off the market. */
export function checkIsContactAgent({ onMarketListing }: EstimateRecord): boolean {
  return (
    Boolean(onMarketListing?.id && onMarketListing.agencyId) &&
    onMarketListing?.saleMethod !== ESaleMethod.lease
  )
}

export function isShowEstimationInfo(property: Maybe<EstimateRecord>): boolean | null {
  if (!property) return null
  return !property.isAlternatePage && !checkIsContactAgent(property)
}

export const renderEstimateBadge = (property: Maybe<EstimateRecord>): true | null =>
  property && isShowEstimationInfo(property) && getAvmRange(property) ? true : null

export const renderEstimateBadgeCondition = (property: Maybe<EstimateRecord>): boolean =>
  Boolean(property && isShowEstimationInfo(property) && getAnyRange(property))

/** Whether to offer improving the estimate. */
export function showImproveEstimate(property: Maybe<EstimateRecord>): boolean | null {
  if (!property) return null
  const { avmLow, avmHigh } = property.avmEstimate ?? {}
  return [avmLow, avmHigh].every((bound) => typeof bound === 'number' && bound !== 0)
}

export const isShowLoveThisProperty = (property: Maybe<EstimateRecord>): boolean =>
  !isListedFor(property, [ESaleMethod.sale, ESaleMethod.lease, ESaleMethod.auction])

export const checkIsEstimationAvailable = (property: Maybe<EstimateRecord>): boolean =>
  Boolean(property && getAnyRange(property))

export const isEstimateAvailable = (property: Maybe<EstimateRecord>): boolean =>
  Boolean(property && !property.isAlternatePage && getAvmRange(property))

export const formattedCurrency = (value: string | number): string =>
  typeof value === 'number' ? groupDigits(value) : value

function getRangeText(range: PriceRange): string {
  const bounds = range.filter((bound) => typeof bound === 'number')
  return bounds.map((bound) => `$${formattedCurrency(transformCurrency(bound, 1))}`).join(' - ')
}

export function showFormattedPrice(property: Maybe<EstimateRecord>, short = false): string | null {
  if (!property) return null
  const range = getAnyRange(property)
  return (
    (range && getRangeText(range)) || (short ? AppStrings.notAvailable : AppStrings.noEstimation)
  )
}

export function showFormattedPriceOrbel(property: Maybe<EstimateRecord>): string | null {
  const range = property && getAvmRange(property)
  return (range && getRangeText(range)) || null
}

export function renderPriceText(
  isOnMarket: Maybe<boolean>,
  property: Maybe<EstimateRecord>,
): string | null {
  if (isOnMarket === undefined || isOnMarket === null || !property) return null
  return isOnMarket ? 'Current Advertised Price' : showFormattedPrice(property)
}

export const getConfidenceText = (band: string): string => getWordsOfBand(band) ?? ''

const low = { color: AppColors.cgRed, bgColor: AppColors.bgLowConfidence }
const medium = { color: AppColors.orange, bgColor: AppColors.bgMediumConfidence }

type LevelColor = { color: string; bgColor: string }

const levelColors = new Map<string, LevelColor>([
  ['low', low],
  ['low-medium', low],
  ['medium-low', low],
  ['medium', medium],
  ['medium-high', medium],
  ['high-medium', medium],
  ['high', { color: AppColors.success, bgColor: AppColors.bgHighConfidence }],
])

export const getLevelColor = (level: string): LevelColor =>
  levelColors.get(level.toLowerCase()) ?? {
    color: AppColors.success,
    bgColor: AppColors.bgDefaultConfidence,
  }

export function getPropertyStatusText({ onMarketListing }: EstimateRecord): string {
  if (!onMarketListing?.id) return ''
  return onMarketListing.saleMethod === ESaleMethod.lease ? AppStrings.forRent : AppStrings.forSale
}

export function getCompactPropertyCardDataBadgeText(property: EstimateRecord): string {
  if (property.onMarketListing)
    return capitalizeFirstLetterOfEachWord(getPropertyStatusText(property))
  const { avmLow, avmHigh } = property.avmEstimate ?? {}
  return isUsable([avmLow, avmHigh]) ? AppStrings.unlisted : ''
}

export function renderEstimateBadgeForCompare(property: Maybe<EstimateRecord>) {
  if (!renderEstimateBadge(property)) return null
  return {
    text: AppStrings.unlisted,
    color: {
      textColor: AppColors.iconColor,
      borderColor: AppColors.secondry,
      bgColor: AppColors.greyWhiteColor,
    },
  }
}

export function getBoolean(value: Maybe<string | boolean>): string | boolean | null {
  if (value === 'Yes') return true
  return value === 'No' ? false : value || null
}

export function getdisplayText<
  Suburb extends Loose<{ suburbName: string; state: string; postcode: string | number }>,
>(suburbs: Maybe<readonly Suburb[]>): (Suburb & { displayText: string })[] | undefined {
  if (!suburbs?.length) return undefined
  return suburbs.map((suburb) => {
    const { suburbName, state, postcode } = suburb
    const displayText = `${suburbName ?? ''}, ${state?.toUpperCase() ?? ''} ${postcode ?? ''}`
    return { ...suburb, displayText }
  })
}

export const getLatitude = (property: Maybe<EstimateRecord>): number | undefined =>
  property?.location?.lat ?? undefined

export const getLongitude = (property: Maybe<EstimateRecord>): number | undefined =>
  property?.location?.lon ?? undefined

export const getLatLongOfListing = (property: Maybe<EstimateRecord>) => ({
  Latitude: getLatitude(property) ?? 0,
  Longitude: getLongitude(property) ?? 0,
})

/** The address of the property's estimate page on the web site. */
export function getUrl(property: Maybe<EstimateRecord>): string | null {
  if (!property) return null
  const path = UrlService.PriceEstimator.getUrlFromData({
    postcode: String(property.postcode ?? ''),
    state: property.state ?? '',
    streetAddress: property.streetAddress ?? '',
    suburbName: property.suburbName ?? '',
  })
  return `${apiConstants.brixApiUrl}${path}`
}
