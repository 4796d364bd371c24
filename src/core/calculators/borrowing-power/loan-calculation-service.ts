/*
 * Converts between loans and repayments, and sizes the largest loan that a monthly surplus can
 * carry. Sizing runs in a fixed order: repayment formula at the assessment rate, rounding down to
 * thousands, income cap, then the absolute limits. The two formulas for loans with repayment of
 * the principal are inverses of each other, so a change to one needs the same change in the other.
 */
import { EBorrowingRepaymentType } from './enums'
import {
  APRA_BUFFER,
  DTI_CAP,
  MAX_LOAN_AMOUNT,
  MIN_LOAN_AMOUNT,
  MINIMUM_ASSESSMENT_RATE,
} from './rules'

const { PRINCIPAL_INTEREST, INTEREST_ONLY } = EBorrowingRepaymentType

/** Rates are yearly fractions. */
export class LoanCalculationService {
  /** The rate that a borrower has to be able to pay. */
  getAssessmentRate(rate: number): number {
    // The buffer decides from a rate of 0.0275 upwards; below that the minimum does. So 0.0575 is
    // assessed at 0.0875, and 0.02 at 0.0575.
    return Math.max(rate + APRA_BUFFER, MINIMUM_ASSESSMENT_RATE)
  }

  calculateMonthlyRepayment(
    amount: number,
    annualRate: number,
    years: number,
    type: EBorrowingRepaymentType = PRINCIPAL_INTEREST,
  ): number {
    if (amount <= 0) return 0
    const rate = annualRate / 12
    const payments = years * 12
    if (type === INTEREST_ONLY) return amount * rate
    // At a rate of 0 growth would be 1, and the formula below would divide 0 by 0.
    if (rate === 0) return amount / payments
    const growth = (1 + rate) ** payments
    return (amount * rate * growth) / (growth - 1)
  }

  calculateMaxLoanFromRepayment(
    payment: number,
    annualRate: number,
    years: number,
    type: EBorrowingRepaymentType = PRINCIPAL_INTEREST,
  ): number {
    if (payment <= 0) return 0
    const rate = annualRate / 12
    const payments = years * 12
    if (type === INTEREST_ONLY) return payment / rate
    if (rate === 0) return payment * payments
    const growth = (1 + rate) ** payments
    return (payment * (growth - 1)) / (rate * growth)
  }

  /**
   * Not half a month: 26 fortnights make up the year, so 2600 a month is 1200 a fortnight.
   */
  calculateFortnightlyRepayment(monthly: number): number {
    return (monthly * 12) / 26
  }

  calculateWeeklyRepayment(monthly: number): number {
    return (monthly * 12) / 52
  }

  /** An interest-only loan costs interest alone for its whole term, however long that period is. */
  calculateAllRepayments(
    amount: number,
    rate: number,
    years: number,
    type: EBorrowingRepaymentType,
  ) {
    const repaymentMonthly = this.calculateMonthlyRepayment(amount, rate, years, type)
    return {
      repaymentMonthly,
      repaymentFortnightly: this.calculateFortnightlyRepayment(repaymentMonthly),
      repaymentWeekly: this.calculateWeeklyRepayment(repaymentMonthly),
      assessmentRate: this.getAssessmentRate(rate),
    }
  }

  /** Keeps a loan within so many yearly incomes. */
  applyDTICap(amount: number, grossIncome: number) {
    const cap = grossIncome * DTI_CAP
    // A loan exactly at the cap does not count as capped.
    const dtiCapApplied = amount > cap
    const cappedAmount = dtiCapApplied ? cap : amount
    return {
      cappedAmount,
      dtiRatio: grossIncome > 0 ? cappedAmount / grossIncome : 0,
      dtiCapApplied,
    }
  }

  applyLoanLimits(amount: number): number {
    // Below the minimum there is no loan at all, rather than the minimum: 19_000 gives 0.
    return amount < MIN_LOAN_AMOUNT ? 0 : Math.min(amount, MAX_LOAN_AMOUNT)
  }

  /** The largest loan that the surplus of a month pays off, whatever the type of the repayments. */
  calculateMaxBorrowAmount(
    monthlySurplus: number,
    rate: number,
    years: number,
    type: EBorrowingRepaymentType,
    grossIncome: number,
    interestOnlyYears = 0,
  ) {
    // The principal has to be repaid in the years after the interest-only period, and fewer years
    // mean a smaller loan. The formula is therefore called without a type, which makes it reckon
    // with principal and interest.
    const repaidYears = type === INTEREST_ONLY ? years - interestOnlyYears : years
    const loan = this.calculateMaxLoanFromRepayment(
      monthlySurplus,
      this.getAssessmentRate(rate),
      repaidYears,
    )
    // Rounding down comes before the minimum, so 20_400 still passes as 20_000. An interest-only
    // period longer than the term makes the loan negative, which becomes 0 here.
    const inThousands = Math.max(0, Math.floor(loan / 1000) * 1000)
    const { cappedAmount, dtiCapApplied } = this.applyDTICap(inThousands, grossIncome)
    return { maximumBorrowAmount: this.applyLoanLimits(cappedAmount), dtiCapApplied }
  }
}
