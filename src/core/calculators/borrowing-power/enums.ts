/**
 * Gives the fixed choices of the borrowing power calculator as constant objects, each with a type
 * of the same name made of its values, so plain strings such as 'single' fit wherever the type is
 * asked for.
 */
export const EApplicantType = { SINGLE: 'single', COUPLE: 'couple' } as const
export type EApplicantType = (typeof EApplicantType)[keyof typeof EApplicantType]

export const EPropertyPurpose = {
  OWNER_OCCUPIED: 'owner_occupied',
  INVESTMENT: 'investment',
} as const
export type EPropertyPurpose = (typeof EPropertyPurpose)[keyof typeof EPropertyPurpose]

/**
 * The values, not the keys, index FREQUENCY_TO_ANNUAL: MONTH leads to 'MONTHLY' and so to 12.
 */
export const EIncomeFrequency = {
  ANNUAL: 'ANNUAL',
  MONTH: 'MONTHLY',
  FORTNIGHT: 'FORTNIGHTLY',
  WEEK: 'WEEKLY',
} as const
export type EIncomeFrequency = (typeof EIncomeFrequency)[keyof typeof EIncomeFrequency]

export const EBorrowingRepaymentType = {
  PRINCIPAL_INTEREST: 'principal_interest',
  INTEREST_ONLY: 'interest_only',
} as const
export type EBorrowingRepaymentType =
  (typeof EBorrowingRepaymentType)[keyof typeof EBorrowingRepaymentType]

export const EIncomeCategory = {
  PRIMARY: 'primary',
  RENTAL: 'rental',
  DIVIDENDS: 'dividends',
  OVERTIME: 'overtime',
  OTHER: 'other',
} as const
export type EIncomeCategory = (typeof EIncomeCategory)[keyof typeof EIncomeCategory]
