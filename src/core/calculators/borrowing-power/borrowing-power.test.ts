/*
 * Checks the borrowing power reckoning from whole households down to single formulas. The table
 * runs complete inputs through one shared use case, and its households spread `single`, so a
 * change there can shift the expected figures of the others. The later tests call the services
 * directly at the edges of tax brackets, loan limits and benchmark bands. Expected amounts follow
 * from the tables in rules.ts.
 */
import {
  type BorrowingPowerInput,
  CalculateBorrowingPowerUseCase,
} from './calculate-borrowing-power'
import { ExpenseCalculationService, TaxCalculationService } from './household-services'
import { LoanCalculationService } from './loan-calculation-service'
import { useBorrowingPowerCalculator } from './useBorrowingPowerCalculator'

const nothing = { amount: 0, frequency: 'MONTHLY' } as const

/**
 * Net income is (100_000 - 20_788 tax - 2000 levy) / 12 = 6434. The benchmark, 2150 * 1.1 = 2365,
 * exceeds the 2000 of stated expenses, which leaves 4069 a month.
 */
const single: BorrowingPowerInput = {
  applicantIncomes: [{ incomes: [{ amount: 100_000, frequency: 'ANNUAL', category: 'primary' }] }],
  applicantType: 'single',
  dependants: 0,
  expenses: {
    livingExpenses: { amount: 2000, frequency: 'MONTHLY' },
    creditCardLimits: 0,
    currentHomeLoanRepayments: nothing,
    otherLoanRepayments: nothing,
  },
  interestRate: 0.0575,
  loanTermYears: 30,
  repaymentType: 'principal_interest',
  propertyPurpose: 'owner_occupied',
}

/**
 * Rental income counts at 0.8: 90_000 + 500 * 52 * 0.8 = 110_800 for the first person, and 3000 *
 * 26 = 78_000 for the second. Commitments are 10_000 * 0.038 + 300 * 26 / 12 = 1030, and three
 * dependants give (4900 + 600) * 1.25 = 6875.
 */
const couple: BorrowingPowerInput = {
  ...single,
  applicantIncomes: [
    {
      incomes: [
        { amount: 90_000, frequency: 'ANNUAL', category: 'primary' },
        { amount: 500, frequency: 'WEEKLY', category: 'rental' },
      ],
    },
    { incomes: [{ amount: 3000, frequency: 'FORTNIGHTLY', category: 'primary' }] },
  ],
  applicantType: 'couple',
  dependants: 3,
  expenses: {
    ...single.expenses,
    livingExpenses: { amount: 4000, frequency: 'MONTHLY' },
    creditCardLimits: 10_000,
    otherLoanRepayments: { amount: 300, frequency: 'FORTNIGHTLY' },
  },
  interestRate: 0.0625,
  repaymentType: 'interest_only',
  interestOnlyTermYears: 5,
  propertyPurpose: 'investment',
}

/**
 * 0.02 + 0.03 stays below the minimum of 0.0575, so the minimum holds. The surplus would carry
 * more than 6 * 300_000, so the cap sets the loan.
 */
const wealthy: BorrowingPowerInput = {
  ...single,
  applicantIncomes: [{ incomes: [{ amount: 300_000, frequency: 'ANNUAL', category: 'primary' }] }],
  expenses: { ...single.expenses, livingExpenses: { amount: 1000, frequency: 'MONTHLY' } },
  interestRate: 0.02,
}

const useCase = new CalculateBorrowingPowerUseCase()

test.each([
  [
    'one person',
    single,
    {
      maximumBorrowAmount: 517_000,
      repaymentMonthly: 3017,
      repaymentFortnightly: 1392,
      repaymentWeekly: 696,
      dtiRatio: 5.17,
      dtiCapApplied: false,
      breakdown: {
        totalGrossAnnualIncome: 100_000,
        totalNetMonthlyIncome: 6434,
        hemBenchmark: 2365,
        effectiveLivingExpenses: 2365,
        totalMonthlyCommitments: 0,
        availableForNewLoan: 4069,
      },
    },
  ],
  [
    'a couple that invests',
    couple,
    {
      maximumBorrowAmount: 505_000,
      repaymentMonthly: 2630,
      repaymentFortnightly: 1214,
      repaymentWeekly: 607,
      propertyPurpose: 'investment',
      breakdown: {
        totalGrossAnnualIncome: 188_800,
        totalNetMonthlyIncome: 12_234,
        hemBenchmark: 6875,
        totalMonthlyCommitments: 1030,
        availableForNewLoan: 4329,
      },
    },
  ],
  [
    'a high income at a low rate',
    wealthy,
    {
      maximumBorrowAmount: 1_800_000,
      assessmentRate: 0.0575,
      dtiCapApplied: true,
      dtiRatio: 6,
      repaymentMonthly: 6653,
    },
  ],
  [
    'interest alone for the whole term',
    { ...couple, interestOnlyTermYears: 30 },
    { maximumBorrowAmount: 0, repaymentMonthly: 0 },
  ],
])('borrowing power of %s', (_name, input, expected) => {
  // Fields that a row leaves out are not compared. In the last row 30 interest-only years out of
  // 30 leave no time to repay, hence a loan of 0.
  expect(useCase.execute(input)).toMatchObject(expected)
})

test('a smaller loan than possible changes the repayments alone', () => {
  const { recalculateWithBorrowAmount } = useBorrowingPowerCalculator()
  // The ratio still belongs to the largest loan, 517_000, while the repayments follow the 400_000.
  expect(recalculateWithBorrowAmount(single, 400_000)).toMatchObject({
    maximumBorrowAmount: 400_000,
    repaymentMonthly: 2334,
    repaymentFortnightly: 1077,
    repaymentWeekly: 539,
    dtiRatio: 5.17,
  })
})

test('income tax', () => {
  const tax = new TaxCalculationService()
  // Both sides of bracket edges: 18_201 is taxed on one dollar at 0.16, and 200_000 gives 51_638 +
  // 10_000 * 0.45 = 56_138.
  const incomes = [-1, 0, 18_200, 18_201, 45_000, 135_000, 190_000, 200_000]
  const taxes = [0, 0, 0, 0.16, 4288, 31_288, 51_638, 56_138]
  expect(incomes.map((income) => tax.calculateIncomeTax(income))).toEqual(
    taxes.map((amount) => expect.closeTo(amount, 6)),
  )
})

test('limits and benchmarks', () => {
  const loans = new LoanCalculationService()
  expect([19_000, 20_000, 2_500_000].map((amount) => loans.applyLoanLimits(amount))).toEqual([
    0, 20_000, 2_000_000,
  ])
  // Without interest the loan is split evenly over 120 payments.
  expect(loans.calculateMonthlyRepayment(120_000, 0, 10)).toBe(1000)

  const expenses = new ExpenseCalculationService()
  // 3450 for two dependants, plus 600 for the third and again for the fourth.
  expect([3, 4].map((count) => expenses.getHEMBenchmark('single', count, 0))).toEqual([4050, 4650])
  // An income between two bands.
  expect(expenses.getHEMBenchmark('single', 0, 79_999.5)).toBe(2150)
})
