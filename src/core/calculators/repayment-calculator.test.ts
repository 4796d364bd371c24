import { CalculatorRepositoryImpl, RepaymentCalculatorService } from './repayment-calculator'

const service = new RepaymentCalculatorService(
  new CalculatorRepositoryImpl({
    getAppConfig: () => {
      throw new Error('The formulas need no settings')
    },
  }),
)

test.each([
  [30, 281.39],
  [25, 304.66],
])('a loan over %i years costs $%d a month', (loanTerm, expected) => {
  const loan = { interestRate: 5.42, loanTerm, loanAmount: 50_000 }
  expect(service.calculatePrincipalInterest(loan)).toBe(expected)
})

test('interest alone costs less', () => {
  expect(service.calculateInterestOnly(50_000, 5.42)).toBe(225.83)
})
