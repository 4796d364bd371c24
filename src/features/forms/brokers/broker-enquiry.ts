import type { AnalyticsRecord } from '#/analytics/visitor-record'
import { apiConstants } from '#/shell/configuration'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { post } from '#/shell/requests'
import { formatAUDPrice } from '#/ui/display/formats'
import type { Person } from '../fields/person-rules'
import { Broker, type HomeLoanInquiryPageSource } from './home-loan-brokers'

/** What a calculator came to. Money is in dollars. */
export type LoanDetails = {
  propertyPrice?: number
  deposit?: number
  loanAmount?: number
  usableEquity?: number
  maxPurchasePower?: number
  propertyType?: string
  repaymentType?: string
  /** Percent a year. */
  interestRate?: string
  /** In years. */
  loanTerms?: string
  location?: string
}

/** Names that replace the usual ones. */
export type LoanDetailsLabels = Partial<
  Record<'propertyPrice' | 'loanAmount' | 'usableEquity', string>
>

/** The states of the purchase-power calculator. */
export const HomeLoanLocation: Readonly<Record<string, string | undefined>> = {
  VIC: 'VIC',
  NSW: 'NSW',
  QLD: 'QLD',
  SA: 'SA',
  ACT: 'ACT',
  TAS: 'TAS',
  NT: 'NT',
  WA_METRO: 'WA(Metro)',
  WA_REGIONAL: 'WA(Regional)',
}

export type LoanFigures = {
  loanDetails?: LoanDetails
  loanDetailsLabels?: LoanDetailsLabels
  maxPurchasePower?: number
  /** They come from the purchase-power calculator. */
  isPurchasePower?: boolean
}

/** The figures as the user checks them before they are sent. */
export function getLoanRows({
  loanDetails: loan = {},
  loanDetailsLabels: labels = {},
  maxPurchasePower,
  isPurchasePower,
}: LoanFigures): { label: string; value: string }[] {
  const money = (amount: number | undefined) =>
    amount === undefined ? undefined : formatAUDPrice(amount)
  const rows = [
    ['Max purchasing power', money(maxPurchasePower)],
    [labels.propertyPrice || 'Property price', money(loan.propertyPrice)],
    [isPurchasePower ? 'Savings' : 'Deposit', money(loan.deposit)],
    [labels.loanAmount || 'Loan amount', money(loan.loanAmount)],
    [labels.usableEquity || 'Usable equity', money(loan.usableEquity)],
    ['Property type', loan.propertyType],
    ['Repayment type', loan.repaymentType],
    ['Location', loan.location && HomeLoanLocation[loan.location]],
  ] as const
  return rows.flatMap(([label, value]) => (value ? { label, value } : []))
}

/** The same as the back end takes them: its price is always deposit plus loan. */
export function getLoanRecord({ loanDetails: loan, ...figures }: LoanFigures) {
  if (!loan) return undefined
  const { deposit = 0, loanAmount = 0 } = loan
  if (figures.isPurchasePower) {
    return {
      deposit,
      loanAmount,
      location: loan.location && HomeLoanLocation[loan.location],
      maxPurchasePower: loan.maxPurchasePower ?? (figures.maxPurchasePower || 0),
    }
  }
  return {
    propertyPrice: deposit + loanAmount,
    deposit,
    loanAmount,
    propertyType: loan.propertyType,
    interestRate: loan.interestRate,
    repaymentType: loan.repaymentType,
    loanTerms: loan.loanTerms || '30',
    usableEquity: loan.usableEquity || undefined,
  }
}

type Enquiry = {
  person: Person & { goals: string; timeline: string }
  broker: Broker | undefined
  pageSource: HomeLoanInquiryPageSource | undefined
  eventName: string | undefined
  loanDetails: ReturnType<typeof getLoanRecord>
  subscriberId: number | undefined
  visitor: AnalyticsRecord | undefined
}

export function getEnquiryBody({ person, broker, visitor, ...enquiry }: Enquiry) {
  return {
    pageSource: enquiry.pageSource,
    email: person.email,
    firstName: person.firstName,
    lastName: person.lastName,
    phone: person.phone,
    propertyPurchasePurpose: person.goals,
    purchaseTimeline: person.timeline,
    portal: 'res',
    broker: broker === Broker.ZADIZI ? Broker.ZADIZI : Broker.DEVAD,
    analytics: {
      userAgent: '',
      deviceResolution: '',
      urlRef: '',
      ...visitor,
      userId: enquiry.subscriberId ? String(enquiry.subscriberId) : '',
      url: getBrokerPage(broker),
    },
    eventName: enquiry.eventName || undefined,
    loanDetails: enquiry.loanDetails,
  }
}

// biome-ignore lint/complexity/noStaticOnlyClass: it has no state
export class RepaymentHomeLoanRepository {
  /** Never rejects: a failure is given as `err`. */
  static submitRepaymentHomeLoanEnquiry(
    body: ReturnType<typeof getEnquiryBody>,
    headers: Record<string, string>,
  ): Promise<{ data: unknown; status: number } | { err: unknown }> {
    return post(MobileApiEndpoints.repaymentHomeLoan, body, headers).catch((err) => ({ err }))
  }
}

/** The page of the site that belongs to a broker. */
export const getBrokerPage = (broker: Broker = Broker.DEVAD): string =>
  `${apiConstants.domainUrl}/${broker}`
