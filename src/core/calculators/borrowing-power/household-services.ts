/*
 * Reckons the household's side of a loan: what its people earn, what tax leaves them and what they
 * spend. Amounts arrive with a frequency and pass through a yearly figure, which is the basis for
 * tax and for the benchmark band; tax and expenses then end in monthly amounts that can be
 * subtracted from one another. The three services share no state and take their rates from
 * rules.ts.
 */
import type { EApplicantType, EIncomeCategory, EIncomeFrequency } from './enums'
import {
  CREDIT_CARD_COMMITMENT_FACTOR,
  FREQUENCY_TO_ANNUAL,
  HEM_ADDITIONAL_DEPENDANT_COST,
  HEM_BASE_BENCHMARKS_2026,
  HEM_INCOME_MULTIPLIERS_2026,
  INCOME_SHADING,
  MEDICARE_LEVY,
  TAX_BRACKETS_2024_25,
} from './rules'

export type PeriodicAmount = { amount: number; frequency: EIncomeFrequency }
export type IncomeItem = PeriodicAmount & { category: EIncomeCategory }
export type ApplicantIncome = { incomes: readonly IncomeItem[] }

export type HouseholdExpenses = {
  livingExpenses: PeriodicAmount
  /** Of all cards together. */
  creditCardLimits: number
  currentHomeLoanRepayments: PeriodicAmount
  otherLoanRepayments: PeriodicAmount
}

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0)

export class IncomeCalculationService {
  convertToAnnual(amount: number, frequency: EIncomeFrequency): number {
    return amount * FREQUENCY_TO_ANNUAL[frequency]
  }

  getIncomeShading(category: EIncomeCategory): number {
    return INCOME_SHADING[category] ?? 1
  }

  /**
   * The result is already shaded, so tax, benchmark and loan cap all build on the reduced figure:
   * 26_000 of rent counts as 20_800.
   */
  calculateApplicantGrossAnnualIncome({ incomes }: ApplicantIncome): number {
    return sum(
      incomes.map(
        ({ amount, frequency, category }) =>
          this.convertToAnnual(amount, frequency) * this.getIncomeShading(category),
      ),
    )
  }

  calculateTotalGrossAnnualIncome(applicants: readonly ApplicantIncome[]): number {
    return sum(applicants.map((applicant) => this.calculateApplicantGrossAnnualIncome(applicant)))
  }
}

/** Yearly amounts, unless a name says otherwise. */
export class TaxCalculationService {
  calculateIncomeTax(income: number): number {
    // Brackets are searched by their upper end alone, so an income with cents finds one too:
    // 18_200.5 lands in the second bracket and is taxed on half a dollar.
    const bracket = income > 0 && TAX_BRACKETS_2024_25.find(({ max }) => income <= max)
    if (!bracket) return 0
    // The + 1 is needed because min is the first dollar inside the bracket: 45_001 is taxed on one
    // dollar above 45_000. For 100_000 this gives 4288 + 55_000 * 0.3 = 20_788.
    return bracket.base + (income - bracket.min + 1) * bracket.rate
  }

  calculateMedicareLevy(income: number): number {
    return income * MEDICARE_LEVY.rate
  }

  calculateTotalTax(income: number): number {
    return this.calculateIncomeTax(income) + this.calculateMedicareLevy(income)
  }

  calculateNetAnnualIncome(income: number): number {
    return income - this.calculateTotalTax(income)
  }

  calculateNetMonthlyIncome(income: number): number {
    return this.calculateNetAnnualIncome(income) / 12
  }
}

/** Monthly amounts. */
export class ExpenseCalculationService {
  toMonthly({ amount, frequency }: PeriodicAmount): number {
    // Goes through the year, because a month is not four weeks: 300 a fortnight is 300 * 26 / 12 =
    // 650, not 600.
    return (amount * FREQUENCY_TO_ANNUAL[frequency]) / 12
  }

  /** What a household like this one spends at least. */
  getHEMBenchmark(applicantType: EApplicantType, dependants: number, grossIncome: number): number {
    const [alone, withOne, withTwo] = HEM_BASE_BENCHMARKS_2026[applicantType]
    const more = Math.max(0, dependants - 2) * HEM_ADDITIONAL_DEPENDANT_COST
    // Index 0 or 1 finds its own base; from two dependants on the lookup is undefined and withTwo
    // applies, with 600 for each one beyond two.
    const base = [alone, withOne][dependants] ?? withTwo + more
    // Incomes with cents can lie between two bands: the lower one holds until the next begins.
    const band = HEM_INCOME_MULTIPLIERS_2026.findLast(({ minIncome }) => grossIncome >= minIncome)
    // An income below 0 matches no band and keeps the multiplier 1.
    return Math.round(base * (band?.multiplier ?? 1))
  }

  calculateCreditCardCommitment(limits: number): number {
    return limits * CREDIT_CARD_COMMITMENT_FACTOR
  }

  calculateEffectiveLivingExpenses(livingExpenses: PeriodicAmount, benchmark: number): number {
    // The benchmark is a floor: stating lower expenses than it does not raise the loan.
    return Math.max(this.toMonthly(livingExpenses), benchmark)
  }

  /**
   * Cards count by their limit, not by what is owed: a limit of 10_000 takes 380 a month.
   */
  calculateTotalMonthlyCommitments(expenses: HouseholdExpenses): number {
    return (
      this.calculateCreditCardCommitment(expenses.creditCardLimits) +
      this.toMonthly(expenses.currentHomeLoanRepayments) +
      this.toMonthly(expenses.otherLoanRepayments)
    )
  }

  calculateAllExpenses(
    applicantType: EApplicantType,
    dependants: number,
    grossIncome: number,
    expenses: HouseholdExpenses,
  ) {
    const hemBenchmark = this.getHEMBenchmark(applicantType, dependants, grossIncome)
    return {
      hemBenchmark,
      effectiveLivingExpenses: this.calculateEffectiveLivingExpenses(
        expenses.livingExpenses,
        hemBenchmark,
      ),
      totalMonthlyCommitments: this.calculateTotalMonthlyCommitments(expenses),
    }
  }
}
