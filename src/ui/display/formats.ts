import type { Loose, Maybe } from '#/core/records/api-record'
import { inUnits, shortUnitOf, shortUnits } from '#/core/text/numbers'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord, isValidString } from './common-helpers'

export { formatPrice as formatPriceForPriceEstimator } from '#/core/text/numbers'
export { decodeHtmlEntities } from '../text/html-entities'

/** A compact number that never carries into the next unit: 999,999 is 1000K. */
export function formatNumber(value: number, digits = 2): string | number {
  if (!(Math.abs(value) >= 1)) return value
  const { size, letter } = shortUnitOf(value)
  return Number(inUnits(value, size, digits)) + letter
}

/** A compact amount that carries: 999,950 is 1M. Whole amounts below 1000 stay numbers. */
export function transformCurrency(value: number, decimals: number): string | number {
  const index = shortUnits.findIndex(({ size }) => value >= size)
  const unit = shortUnits[index]
  if (!unit) {
    return Number.isInteger(value) ? value : (Math.round(value * 100) / 100).toFixed(decimals)
  }
  const factor = 10 ** decimals
  const scaled = Math.round((value * factor) / unit.size) / factor
  const next = shortUnits[index - 1]
  return scaled === 1000 && next ? `1${next.letter}` : `${scaled}${unit.letter}`
}

export function numberWithCommas(value: number | string): string {
  const [whole = '', ...fraction] = String(value).split('.')
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.')
}

let australianDollars: Intl.NumberFormat | undefined

export function formatAUDPrice(value: number): string {
  australianDollars ??= new Intl.NumberFormat('en-AU', {
    style: 'currency',
    currency: 'AUD',
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  })
  return australianDollars.format(value)
}

/** The Australian layout; the common helpers have one that only groups digits. */
export function formatPhoneNumber(text: string): string {
  const readable = text.replace(/[-()+".\\*]/g, '')
  const digits = readable.replace(/\s/g, '')
  if (digits.length < 10 || /[a-z]/i.test(digits)) return readable

  const inGroups = (number: string, first: number, second: number) =>
    [number.slice(0, first), number.slice(first, first + second), number.slice(first + second)]
      .filter(Boolean)
      .join(' ')
  const hasAreaCode = (number: string) => /^0[2378]/.test(number)

  if (!digits.startsWith('61')) {
    return hasAreaCode(digits) ? inGroups(digits, 2, 4) : inGroups(digits, 4, 3)
  }
  const national = digits.slice(2)
  if (hasAreaCode(national)) return `+61 ${inGroups(national, 2, 4)}`
  return `+61 ${national.startsWith('04') ? inGroups(national, 4, 3) : inGroups(national, 3, 3)}`
}

const priceBands = [
  { label: '<$500k', below: 500_000 },
  { label: '$500k-$750k', below: 750_000 },
  { label: '$750k-$1m', below: 1_000_000 },
  { label: '$1m-$1.5m', below: 1_500_000 },
  { label: '$1.5m-$2m', below: 2_000_000 },
  { label: '$2m-$3m', below: 3_000_000 },
  { label: '$3m-$4m', below: 4_000_000 },
  { label: '$4m-$5m', below: 5_000_000 },
  { label: '$5m-$7m', below: 7_000_000 },
  { label: '$7m-$9m', below: 9_000_000 },
  { label: '$9m-$11m', below: 11_000_000 },
  { label: '$11m+', below: Number.POSITIVE_INFINITY },
]

/** The price bands that enquiry forms offer. */
export const PRICE_RANGE = priceBands.map(({ label }) => ({ label, value: label }))

/** The bands from the price's own upward. A price text, when there is one, decides. */
export function getPriceRangeOptions(
  priceText: Maybe<string>,
  price?: Maybe<number>,
): { label: string; value: string }[] {
  const amount = (priceText ? firstAmount(priceText) : price) || 0
  return PRICE_RANGE.slice(priceBands.findIndex(({ below }) => amount < below))
}

/** Prefers what follows a dollar sign: a price text may begin with a number of bedrooms. */
function firstAmount(priceText: string): number {
  const [, amount = ''] = priceText.match(/\$\s*(\d[\d,]*)/) ?? priceText.match(/(\d[\d,]*)/) ?? []
  return Number(amount.replaceAll(',', ''))
}

export function getLandSizeLabel(size: Maybe<number>): string {
  if (!size) return 'Any'
  return size >= 10_000 ? `${size / 10_000} ha` : `${size} ㎡`
}

export function renderLandSizeSystem(unit: Maybe<string>): string {
  if (!unit) return ''
  return unit.toLowerCase() === AppStrings.squareMeter.toLowerCase() ? 'm²' : unit
}

export function getAgeCaptionTitle(ageGroup: string): string {
  const caption = AppStrings.occupancydescription
  if (ageGroup === '50+') return `${caption} aged 50+`
  if (ageGroup === 'Under 18') return `${caption} under 18 years of age`
  return `${caption} ${ageGroup.replace(/\s/g, '')} years of age`
}

export const getHouseHoldPercentage = (value: Maybe<number>): number => Math.min(value || 0, 100)

export const normalizeStateName = (name: string): string => name.replace(/[-\s]/g, '').toLowerCase()

export const removeHyphens = (text: unknown): string | null =>
  isValidString(text) ? text.replaceAll('-', ' ') : null

export const isYoutubeUrl = (url: Maybe<string>): boolean =>
  /youtube\.com|youtu\.be|youtube-nocookie\.com/i.test(url ?? '')

/** The back end writes "0" for a project without a phone number. */
export function getDevelopmentContactNo(
  project: Maybe<Loose<{ developmentContactNo: string }>>,
): string | undefined {
  const number = project?.developmentContactNo
  return number && number !== '0' ? number : undefined
}

export const getAffordabilityTagMatomoEventName = (label: string): string =>
  capitalizeFirstLetterOfEachWord(label).replaceAll(' ', '')
