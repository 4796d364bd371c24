/*
 * Works out how much a household can borrow and what that loan costs it. Gross income comes first,
 * since the benchmark of living expenses and the cap on the loan both depend on it; the monthly
 * surplus after tax, expenses and commitments then sets the size of the loan. That size is judged
 * at the raised assessment rate, but the repayments are reckoned at the rate of the input. The
 * services hold no state, so one instance can be reused.
 */
import type { EApplicantType, EBorrowingRepaymentType, EPropertyPurpose } from './enums'
import {
  type ApplicantIncome,
  ExpenseCalculationService,
  type HouseholdExpenses,
  IncomeCalculationService,
  TaxCalculationService,
} from './household-services'
import { LoanCalculationService } from './loan-calculation-service'

export type BorrowingPowerInput = {
  /** One for each person. */
  applicantIncomes: readonly ApplicantIncome[]
  /**
   * Picks the row of benchmarks alone; how many people are taxed follows from applicantIncomes.
   */
  applicantType: EApplicantType
  dependants: number
  expenses: HouseholdExpenses
  /** A yearly fraction. */
  interestRate: number
  loanTermYears: number
  repaymentType: EBorrowingRepaymentType
  /**
   * Read for interest-only loans, where a missing value counts as 0. These years come off the time
   * left to repay: 30 with 5 leaves 25.
   */
  interestOnlyTermYears?: number
  propertyPurpose: EPropertyPurpose
}

export type BorrowingPowerResult = {
  /**
   * From execute this is 0 or lies between 20_000 and 2_000_000, in whole thousands unless the
   * income cap sets it.
   */
  maximumBorrowAmount: number
  repaymentMonthly: number
  repaymentFortnightly: number
  repaymentWeekly: number
  /** The rate that the household has to be able to pay. */
  assessmentRate: number
  propertyPurpose: EPropertyPurpose
  /** The loan in yearly incomes. */
  dtiRatio: number
  /** Whether the income allowed for less than the surplus. */
  dtiCapApplied: boolean
  /**
   * Rounded copies: the loan is sized from the exact amounts. availableForNewLoan is negative when
   * expenses and commitments exceed the net income.
   */
  breakdown: {
    totalGrossAnnualIncome: number
    totalNetMonthlyIncome: number
    effectiveLivingExpenses: number
    hemBenchmark: number
    totalMonthlyCommitments: number
    /** A month. */
    availableForNewLoan: number
  }
}

/** How much a household can borrow for a home, and what the loan costs it. */
export class CalculateBorrowingPowerUseCase {
  private readonly incomeService = new IncomeCalculationService()
  private readonly taxService = new TaxCalculationService()
  private readonly expenseService = new ExpenseCalculationService()
  private readonly loanService = new LoanCalculationService()

  execute(input: BorrowingPowerInput): BorrowingPowerResult {
    const { applicantIncomes, interestRate } = input
    const grossIncome = this.incomeService.calculateTotalGrossAnnualIncome(applicantIncomes)
    // Everybody pays tax on their own income.
    const netMonthlyIncome = applicantIncomes.reduce((total, applicant) => {
      // Brackets are progressive, so taxing the sum would cost more: 110_800 and 78_000 both stay
      // in the 0.3 bracket, while 188_800 together would reach the 0.37 one.
      const income = this.incomeService.calculateApplicantGrossAnnualIncome(applicant)
      return total + this.taxService.calculateNetMonthlyIncome(income)
    }, 0)

    const { hemBenchmark, effectiveLivingExpenses, totalMonthlyCommitments } =
      this.expenseService.calculateAllExpenses(
        input.applicantType,
        input.dependants,
        grossIncome,
        input.expenses,
      )
    const surplus = netMonthlyIncome - effectiveLivingExpenses - totalMonthlyCommitments

    const { maximumBorrowAmount, dtiCapApplied } = this.loanService.calculateMaxBorrowAmount(
      surplus,
      interestRate,
      input.loanTermYears,
      input.repaymentType,
      grossIncome,
      input.interestOnlyTermYears,
    )

    // dtiRatio is taken from the final loan, after all limits. A gross income of 400_000 has a cap
    // of 2_400_000, but the limit of 2_000_000 brings the ratio to 5, even where dtiCapApplied is
    // true.
    return {
      maximumBorrowAmount,
      ...getRepayments(this.loanService, input, maximumBorrowAmount),
      assessmentRate: this.loanService.getAssessmentRate(interestRate),
      propertyPurpose: input.propertyPurpose,
      dtiRatio: grossIncome > 0 ? maximumBorrowAmount / grossIncome : 0,
      dtiCapApplied,
      breakdown: {
        totalGrossAnnualIncome: Math.round(grossIncome),
        totalNetMonthlyIncome: Math.round(netMonthlyIncome),
        effectiveLivingExpenses: Math.round(effectiveLivingExpenses),
        hemBenchmark,
        totalMonthlyCommitments: Math.round(totalMonthlyCommitments),
        availableForNewLoan: Math.round(surplus),
      },
    }
  }
}

/** In whole dollars. */
export function getRepayments(
  service: LoanCalculationService,
  { interestRate, loanTermYears, repaymentType }: BorrowingPowerInput,
  amount: number,
) {
  // Each amount is rounded from its own exact value, so they need not be multiples of one another:
  // 400_000 at 0.0575 gives 1077 a fortnight but 539 a week.
  const { repaymentMonthly, repaymentFortnightly, repaymentWeekly } =
    service.calculateAllRepayments(amount, interestRate, loanTermYears, repaymentType)
  return {
    repaymentMonthly: Math.round(repaymentMonthly),
    repaymentFortnightly: Math.round(repaymentFortnightly),
    repaymentWeekly: Math.round(repaymentWeekly),
  }
}
