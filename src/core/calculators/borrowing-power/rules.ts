import type { EApplicantType, EIncomeCategory, EIncomeFrequency } from './enums'

// Amounts are in dollars, rates are fractions.

/** Income tax of residents: the base, and the rate on what lies above the bracket before. */
export const TAX_BRACKETS_2024_25 = [
  { min: 0, max: 18_200, rate: 0, base: 0 },
  { min: 18_201, max: 45_000, rate: 0.16, base: 0 },
  { min: 45_001, max: 135_000, rate: 0.3, base: 4288 },
  { min: 135_001, max: 190_000, rate: 0.37, base: 31_288 },
  { min: 190_001, max: Number.POSITIVE_INFINITY, rate: 0.45, base: 51_638 },
] as const

export const MEDICARE_LEVY = { rate: 0.02 } as const

/** A borrower has to be able to pay this much more than the rate of today, and never less than the minimum. */
export const APRA_BUFFER = 0.03
export const MINIMUM_ASSESSMENT_RATE = 0.0575

/** What a card costs a month, whether it is used or not, as a share of its limit. */
export const CREDIT_CARD_COMMITMENT_FACTOR = 0.038

/** The share of an income that lenders count on. */
export const INCOME_SHADING = {
  primary: 1,
  rental: 0.8,
  dividends: 0.8,
  overtime: 0.8,
  other: 0.8,
} as const satisfies Record<EIncomeCategory, number>

/** Least living expenses of a month with no, one and two dependants. */
export const HEM_BASE_BENCHMARKS_2026 = {
  single: [2150, 2800, 3450],
  couple: [3600, 4250, 4900],
} as const satisfies Record<EApplicantType, readonly [number, number, number]>

/** For each dependant beyond two. */
export const HEM_ADDITIONAL_DEPENDANT_COST = 600

/** Those who earn more spend more. */
export const HEM_INCOME_MULTIPLIERS_2026 = [
  { minIncome: 0, maxIncome: 79_999, multiplier: 1 },
  { minIncome: 80_000, maxIncome: 150_000, multiplier: 1.1 },
  { minIncome: 150_001, maxIncome: Number.POSITIVE_INFINITY, multiplier: 1.25 },
] as const

export const FREQUENCY_TO_ANNUAL = {
  ANNUAL: 1,
  MONTHLY: 12,
  FORTNIGHTLY: 26,
  WEEKLY: 52,
} as const satisfies Record<EIncomeFrequency, number>

// What a form can start with.
export const DEFAULT_MARKET_RATE = 0.0575
export const DEFAULT_MARKET_RATE_INVESTMENT = 0.0625
export const DEFAULT_LOAN_TERM = 30
export const DEFAULT_IO_TERM = 5

/** Most that is lent, in yearly incomes. */
export const DTI_CAP = 6
export const MIN_LOAN_AMOUNT = 20_000
export const MAX_LOAN_AMOUNT = 2_000_000
