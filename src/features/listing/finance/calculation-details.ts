/*
 * Merges a listing's saved borrowing-power result with the calculator's defaults, field by field.
 * The loan's rate and type sit in a JSON string that is parsed first; whatever is absent or
 * unreadable there falls back singly, so a broken string still leaves the saved amount and term in
 * use.
 */
import { ERepaymentType, type RepaymentCalculatorService } from '#/core'
import type { ListingDetailRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { logError } from '#/shell/error-log'

type Defaults = ReturnType<RepaymentCalculatorService['getDefaultCalculatorValues']>

/**
 * Keyed by unknown, so an undefined or unfamiliar type can be looked up and simply finds nothing.
 */
const repaymentTypes = new Map<unknown, ERepaymentType>([
  ['PI', ERepaymentType.PRINCIPAL_INTEREST],
  ['IO_ARR', ERepaymentType.INTEREST_ONLY],
])

type Priced = Pick<
  ListingDetailRecord,
  'borrowingPowerCalculatorDetails' | 'calculatorDisplayValue'
>

/** What the repayment calculator starts from: the user's last borrowing-power result, if any. */
export function getCalculationDetails(property: Maybe<Priced>, defaults: Defaults) {
  const { minPropertyPrice, maxPropertyPrice, minInterestRate, maxInterestRate } = defaults
  const saved = property?.borrowingPowerCalculatorDetails
  const loan = saved ? readLoan(saved.calculatorMetrics) : undefined
  // The || fallbacks treat 0 as not given. The term becomes text, so 25 saved years give '25'.
  return {
    interestRate: readRate(loan?.interestRate) ?? defaults.interestRate,
    loanTerm: String(saved?.repaymentYears || defaults.loanTerm),
    repaymentType: repaymentTypes.get(loan?.repaymentType) ?? defaults.repaymentType,
    propertyPrice: property?.calculatorDisplayValue?.propertyValue || minPropertyPrice,
    savings: defaults.deposit,
    loanAmount: saved?.borrowingAmount || minPropertyPrice,
    minInterestRate,
    maxInterestRate,
    minPropertyPrice,
    maxPropertyPrice,
    interestOnlyRate: defaults.interestOnlyRate,
  }
}

type Loan = Loose<{ interestRate: number | string; repaymentType: string }>
type Metrics = { dataList?: { id?: string; input?: { repaymentModel?: Loan } }[] }

function readLoan(metrics: Maybe<string>): Loan | undefined {
  if (!metrics) return undefined
  try {
    const { dataList }: Metrics = JSON.parse(metrics)
    // Goes by the ending of the id, so the text before it may vary; each missing level gives
    // undefined.
    return dataList?.find(({ id }) => id?.endsWith('-repayment-widget'))?.input?.repaymentModel
  } catch (error) {
    logError({ error, eventName: '/ListingDetails/getBorrowingPowerCalculationDetails' })
    return undefined
  }
}

/** Percent a year. The web calculator keeps some rates as fractions. */
function readRate(value: Loan['interestRate']): string | undefined {
  // Number('') and Number(null) are 0, so empty values are made NaN first and end in the default
  // rate.
  const rate = Number(value || Number.NaN)
  if (!Number.isFinite(rate)) return undefined
  // 0.0615 becomes '6.15' and 5.9 stays '5.9'; exactly 1 counts as percent.
  return rate < 1 ? (rate * 100).toFixed(2) : String(rate)
}
