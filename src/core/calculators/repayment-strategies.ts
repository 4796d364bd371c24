import type { ERepaymentType } from './enums'
import type { RepaymentCalculatorService } from './repayment-calculator'

export type CalculateRepaymentCommand = {
  propertyPrice: number
  savings: number
  loanAmount: number
  /** Percent a year. */
  interestRate: number
  /** In years. */
  loanTerm: number
  repaymentType: ERepaymentType
}

export interface RepaymentStrategy {
  /** Dollars a month. */
  calculate(command: CalculateRepaymentCommand): number
}

export class PrincipalInterestStrategy implements RepaymentStrategy {
  constructor(private readonly service: RepaymentCalculatorService) {}

  calculate(command: CalculateRepaymentCommand): number {
    return this.service.calculatePrincipalInterest(command)
  }
}

export class InterestOnlyStrategy implements RepaymentStrategy {
  constructor(private readonly service: RepaymentCalculatorService) {}

  calculate({ loanAmount, interestRate }: CalculateRepaymentCommand): number {
    return this.service.calculateInterestOnly(loanAmount, interestRate)
  }
}
