import {
  type BorrowingPowerInput,
  type BorrowingPowerResult,
  CalculateBorrowingPowerUseCase,
  getRepayments,
} from './calculate-borrowing-power'
import { FormatterService } from './formatter-service'
import { LoanCalculationService } from './loan-calculation-service'

const useCase = new CalculateBorrowingPowerUseCase()
const loanService = new LoanCalculationService()

const calculator = {
  calculateBorrowingPower: (input: BorrowingPowerInput): BorrowingPowerResult =>
    useCase.execute(input),

  /** The same household with a smaller loan than it could have. */
  recalculateWithBorrowAmount: (
    input: BorrowingPowerInput,
    maximumBorrowAmount: number,
  ): BorrowingPowerResult => ({
    ...useCase.execute(input),
    maximumBorrowAmount,
    ...getRepayments(loanService, input, maximumBorrowAmount),
  }),

  formatterService: new FormatterService(),
}

/** Nothing in it changes, so every screen gets the same. */
export const useBorrowingPowerCalculator = () => calculator
