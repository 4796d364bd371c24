import type { ResultAnswer } from '../calculators/result-answer'

/** What somebody wants to do, as the server keeps it. */
export const SubscriberSituationType = {
  BUY_MY_FIRST_HOME: 'buyMyFirstHome',
  BUY_MY_NEXT_PROPERTY: 'buyMyNextProperty',
  INVESTOR: 'investor',
  RENTING: 'renting',
  SELLING: 'selling',
  TRACK_PROPERTY_VALUE: 'trackPropertyValue',
  JUST_EXPLORING: 'justExploring',
} as const
export type SubscriberSituationType =
  (typeof SubscriberSituationType)[keyof typeof SubscriberSituationType]

/** How often an income is paid. */
export const EFrequencyType = {
  ANNUAL: 'ANNUAL',
  MONTHLY: 'MONTHLY',
  FORTNIGHTLY: 'FORTNIGHTLY',
  WEEKLY: 'WEEKLY',
} as const
export type EFrequencyType = (typeof EFrequencyType)[keyof typeof EFrequencyType]

/** Whether a lender has agreed to a home loan in advance. */
export const EPreApprovalType = {
  approved: 'approved',
  unapproved: 'unapproved',
  undisclosed: 'undisclosed',
} as const
export type EPreApprovalType = (typeof EPreApprovalType)[keyof typeof EPreApprovalType]

export const EPreApprovalStatusType = {
  OFFER_READY: 'OFFER_READY',
  EXPIRING_SOON: 'EXPIRING_SOON',
  EXPIRED: 'EXPIRED',
  DATE_NEEDED: 'DATE_NEEDED',
  AMOUNT_NEEDED: 'AMOUNT_NEEDED',
  DETAILS_NEEDED: 'DETAILS_NEEDED',
} as const
export type EPreApprovalStatusType =
  (typeof EPreApprovalStatusType)[keyof typeof EPreApprovalStatusType]

/** A refusal comes with the same status as a success; only `success` tells them apart. */
export type ApiResult<Data = unknown> = ResultAnswer & { data?: Data }

type Optional<Fields> = { [Name in keyof Fields]?: Fields[Name] | null }

/** The user's own details, and what the app goes by when it chooses homes to show. */
export type ProfileRecord = Optional<{
  firstName: string
  lastName: string
  email: string
  mobile: string
  /** The code of a state; none for somebody abroad. */
  state: string
  isOutsideAus: boolean
  subscriberSituations: readonly string[]
}>

export type IncomeRecord = Optional<{
  incomeAmount: number
  incomeFrequency: string
  totalSavingsAmount: number
}>

export type PreApprovalRecord = Optional<{
  id: number
  hasPreApproval: string
  preApprovalAmount: number
  preApprovalExpiryDate: string
  /** Worked out by the server. */
  preApprovalStatus: string
}>

/** A calculator's result as the server keeps it. Its fields have had several names. */
type Estimate = Optional<{
  id: number
  amount: number
  estimate: number
  updatedAt: string
  asOfDate: string
  calculatedAt: string
  /** Any of these says that another calculation would come to something else. */
  needsRefresh: unknown
  hasUpdates: unknown
}>

export type BorrowingPowerRecord = Estimate &
  Optional<{
    borrowingAmount: number
    borrowingPower: number
    marketChange: unknown
    /** What the result was reckoned with. */
    incomeAmount: number
    incomeFrequency: string
  }>

export type PurchasePowerRecord = Estimate &
  Optional<{
    maxPurchasePower: number
    purchasePower: number
    /** The loan's share of the home's value: 0.8 is 80 per cent. */
    loanValueRatio: number
    lvr: number
    lvrPercent: number
    lvrPercentage: number
    /** What the result was reckoned with. */
    totalSavingsAmount: number
  }>

export type FinanceRecord = Optional<{
  incomeDetails: IncomeRecord
  preApprovalDetails: PreApprovalRecord
  borrowingPowerCalculator: BorrowingPowerRecord
  purchasingPowerCalculator: PurchasePowerRecord
  /** The same under its other name. */
  purchasePowerCalculator: PurchasePowerRecord
}>
