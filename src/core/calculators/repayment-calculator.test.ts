import {
  CalculatorInteractionsUseCase,
  RepaymentCalculatorMapper,
} from './calculator-interactions-use-case'
import { validateDecimalNumber } from './decimal-input'
import { ERepaymentType } from './enums'
import { CalculatorRepositoryImpl, RepaymentCalculatorService } from './repayment-calculator'

const service = new RepaymentCalculatorService(
  new CalculatorRepositoryImpl({
    getAppConfig: () => {
      throw new Error('The formulas need no settings')
    },
  }),
)

const home = {
  propertyPrice: 600_000,
  savings: 0,
  loanAmount: 50_000,
  interestRate: '5.42%',
  loanTerm: '30 years',
  repaymentType: ERepaymentType.PRINCIPAL_INTEREST,
}

test.each([
  [home, 281.39],
  [{ ...home, interestRate: '5.42', loanTerm: '25' }, 304.66],
  [{ ...home, repaymentType: ERepaymentType.INTEREST_ONLY }, 225.83],
  [{ ...home, propertyPrice: 0 }, 0],
  [{ ...home, loanAmount: 0 }, 0],
  [{ ...home, interestRate: '' }, 0],
])('%j costs $%d a month', (inputs, expected) => {
  const trackCalculatorUsage = jest.fn()
  const useCase = new CalculatorInteractionsUseCase(service, { trackCalculatorUsage })
  const command = RepaymentCalculatorMapper.toCalculateRepaymentCommand(inputs)
  const matomoDetails = { suburb: 'Richmond' }
  expect(useCase.execute({ command, firstUserInteraction: true, matomoDetails })).toBe(expected)
  expect(trackCalculatorUsage).toHaveBeenCalledTimes(expected ? 1 : 0)
})

test.each([
  ['$1,234.567', '1234.56'],
  ['.5', '0.5'],
  ['..5', '0.5'],
  ['1.2.345', '12.345'],
  ['5.', '5.'],
  ['abc', ''],
])('%s is typed as the number %s', (text, expected) => {
  expect(validateDecimalNumber(text)).toBe(expected)
})
