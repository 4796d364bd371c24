import { ERepaymentType, PropertyType } from '#/core'
import { formatAUDPrice } from '#/ui/display/formats'

/** What a home is bought for. */
export const EPropertyType = { OWNER: 'owner', INVESTMENT: 'investment' } as const
export type EPropertyType = (typeof EPropertyType)[keyof typeof EPropertyType]

/** As the user and the broker read it. */
export const getPropertyTypeText = (type: EPropertyType): PropertyType =>
  type === EPropertyType.OWNER ? PropertyType.OWNER_OCCUPIER : PropertyType.INVESTMENT

/** The prices that a calculator covers. */
export type PriceBounds = { minPropertyPrice: number; maxPropertyPrice: number }

/** What a home costs to finance, but for the price. */
export type LoanTerms = {
  propertyType: EPropertyType
  repaymentType: ERepaymentType
  /** Percent a year, as it is typed. */
  interestRate: string
  years: number
}

const usualDeposit = 0.2
const longestTerm = 30
const priceStep = 10_000

/** The price that deposit, loan and sliders go by while another one stands in the field. */
export const clampPrice = (
  price: number,
  { minPropertyPrice: min, maxPropertyPrice: max }: PriceBounds,
): number => Math.min(max, Math.max(min, price))

export function getPriceProblem(price: number, bounds: PriceBounds): string | undefined {
  const { minPropertyPrice: min, maxPropertyPrice: max } = bounds
  if (price > max) return `Property price cannot exceed ${formatAUDPrice(max)}`
  if (price < min) return `Property value must be at least ${formatAUDPrice(min)}`
  return undefined
}

/** Where the price lies between its bounds, in per cent. */
export function getPricePercent(price: number, bounds: PriceBounds): number {
  const { minPropertyPrice: min, maxPropertyPrice: max } = bounds
  if (max <= min) return 0
  return Number((((clampPrice(price, bounds) - min) / (max - min)) * 100).toFixed(2))
}

export function getPriceAt(percent: number, bounds: PriceBounds): number {
  const { minPropertyPrice: min, maxPropertyPrice: max } = bounds
  return Math.round((min + (percent / 100) * (max - min)) / priceStep) * priceStep
}

/** A user who knows what they can borrow pays the rest; others pay a fifth. */
export function splitPrice(price: number, borrowingPower: number | undefined) {
  const loanAmount = borrowingPower ? Math.min(borrowingPower, price) : price - usualDeposit * price
  return { savings: price - loanAmount, loanAmount }
}

/** Terms come as "25", or as "25 years" once the user has edited them. */
export const getYears = (loanTerm: string): number =>
  Math.min(longestTerm, Math.max(1, Math.round(Number.parseInt(loanTerm, 10) || longestTerm)))

export const getYearsText = (years: number): string => `${years} ${years === 1 ? 'year' : 'years'}`

type Rates = Record<
  'interestRate' | 'interestOnlyRate' | 'investmentInterestRate' | 'investmentInterestOnlyRate',
  string
>

/** What lenders ask at the moment, by the use of the home and the kind of repayment. */
export function getUsualRate(
  rates: Rates,
  { propertyType, repaymentType }: Pick<LoanTerms, 'propertyType' | 'repaymentType'>,
): string {
  const isInterestOnly = repaymentType === ERepaymentType.INTEREST_ONLY
  if (propertyType === EPropertyType.INVESTMENT) {
    return isInterestOnly ? rates.investmentInterestOnlyRate : rates.investmentInterestRate
  }
  return isInterestOnly ? rates.interestOnlyRate : rates.interestRate
}

/** The number in what was typed or pasted: "5.99% p.a." gives "5.99". */
export const readRate = (text: string): string => text.match(/\d+\.?\d*|\.\d*/)?.[0] ?? ''

type RateBounds = { minInterestRate: number; maxInterestRate: number }

/** A loan at a rate that nobody asks would only mislead. */
export function getRateProblem(
  rate: string,
  { minInterestRate: min, maxInterestRate: max }: RateBounds,
): string | undefined {
  const percent = Number(rate || Number.NaN)
  return percent >= min && percent <= max
    ? undefined
    : `Enter an interest rate between ${min}% and ${max}%`
}

/** "30 years term, 5.42% Principal & Interest $480,000 loan" */
export const getTermsText = (
  { years, interestRate, repaymentType }: Omit<LoanTerms, 'propertyType'>,
  loanAmount: number,
): string =>
  `${getYearsText(years)} term, ${interestRate}% ${repaymentType} ${formatAUDPrice(loanAmount)} loan`
