import type { ConfigPort } from '../ports'

type Loan = { interestRate: number; loanTerm: number; loanAmount: number }

export class CalculatorRepositoryImpl {
  constructor(private readonly configService: Pick<ConfigPort, 'getAppConfig'>) {}

  getDefaultCalculatorValues() {
    return this.configService.getAppConfig().repaymentCalculator
  }
}

/** What a loan costs each month, in dollars and whole cents. Rates are percent a year. */
export class RepaymentCalculatorService {
  constructor(private readonly repository: CalculatorRepositoryImpl) {}

  getDefaultCalculatorValues() {
    return this.repository.getDefaultCalculatorValues()
  }

  calculatePrincipalInterest({ interestRate, loanTerm, loanAmount }: Loan): number {
    const rate = this.calculateMonthlyRate(interestRate)
    const payments = this.calculateNumberOfPayments(loanTerm)
    return toCents((loanAmount * rate) / (1 - (1 + rate) ** -payments))
  }

  calculateInterestOnly(loanAmount: number, interestRate: number): number {
    return toCents(loanAmount * this.calculateMonthlyRate(interestRate))
  }

  calculateMonthlyRate(rate: number): number {
    return rate / 100 / 12
  }

  calculateNumberOfPayments(years: number): number {
    return years * 12
  }
}

const toCents = (amount: number) => Number(amount.toFixed(2))

declare module '#/core/registry' {
  interface Services {
    RepaymentCalculatorRepository: CalculatorRepositoryImpl
    RepaymentCalculatorService: RepaymentCalculatorService
  }
}
