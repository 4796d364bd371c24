import type { EventDimensions } from '#/analytics/events'
import type { ListingCalculatorAnalyticsService } from './calculator-analytics'
import { ERepaymentType } from './enums'
import type { RepaymentCalculatorService } from './repayment-calculator'
import {
  type CalculateRepaymentCommand,
  InterestOnlyStrategy,
  PrincipalInterestStrategy,
  type RepaymentStrategy,
} from './repayment-strategies'

type Interaction = {
  command: CalculateRepaymentCommand
  /** Reported, unless the page has nothing to tell about itself. */
  firstUserInteraction?: boolean
  matomoDetails?: EventDimensions
  url?: string
}

export class CalculatorInteractionsUseCase {
  constructor(
    private readonly repaymentCalculatorService: RepaymentCalculatorService,
    private readonly analyticsService: Pick<
      ListingCalculatorAnalyticsService,
      'trackCalculatorUsage'
    >,
  ) {}

  /** Gives the repayment of a month, 0 when there is nothing to reckon with. */
  execute({ command, firstUserInteraction, matomoDetails, url }: Interaction): number {
    const { propertyPrice, loanAmount, interestRate, repaymentType } = command
    if (propertyPrice <= 0 || loanAmount === 0 || interestRate <= 0) return 0
    if (firstUserInteraction && matomoDetails) {
      this.analyticsService.trackCalculatorUsage(matomoDetails, url)
    }
    return this.getStrategy(repaymentType).calculate(command)
  }

  getStrategy(repaymentType: ERepaymentType): RepaymentStrategy {
    return repaymentType === ERepaymentType.INTEREST_ONLY
      ? new InterestOnlyStrategy(this.repaymentCalculatorService)
      : new PrincipalInterestStrategy(this.repaymentCalculatorService)
  }
}

/** The terms as screens edit them. */
export type RepaymentInputs = Omit<CalculateRepaymentCommand, 'interestRate' | 'loanTerm'> & {
  /** With or without a per cent sign. */
  interestRate: string
  /** A number of years, alone or with a word after it. */
  loanTerm: string
}

export const RepaymentCalculatorMapper = {
  toCalculateRepaymentCommand: (inputs: RepaymentInputs): CalculateRepaymentCommand => ({
    ...inputs,
    interestRate: Number(inputs.interestRate.replace('%', '')),
    loanTerm: Number(inputs.loanTerm.split(' ', 1)[0]),
  }),
}
