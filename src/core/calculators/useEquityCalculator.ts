import { useState } from 'react'
import { useSharedService } from '../contexts'
import {
  EquityCalculatorRepositoryImpl,
  EquityCalculatorService,
  EquityCalculatorUseCase,
} from './equity-calculator'

export type EquityCalculatorOptions = {
  propertyValue?: number | null
  loanBalance?: number | null
  minPropertyValue: number
  maxPropertyValues: number
  /** The share of the value that a bank lends. */
  lvr?: number
  /** With `trackId` it names a tracked home, whose figures are kept on the server. */
  seoSlug?: string | null
  trackId?: number | null
  /** Told when the figures of a tracked home are on the server, be it after the screen has closed. */
  onSaved?: () => void
}

const usualLvr = 0.8

/** The value of a home and what is owed on it, and how much of it could be borrowed again. */
export function useEquityCalculator(options: EquityCalculatorOptions) {
  const { httpService, configService, toasterService } = useSharedService()
  const [service] = useState(
    () => new EquityCalculatorService(options.maxPropertyValues, options.minPropertyValue),
  )
  const [useCase] = useState(
    () =>
      new EquityCalculatorUseCase(
        new EquityCalculatorRepositoryImpl(httpService, configService),
        toasterService,
        options.onSaved,
      ),
  )

  const reckon = (propertyValue: number, loanBalance: number, firstTimeUser: boolean) => ({
    propertyValue,
    loanBalance,
    usableEquity: useCase.execute({
      propertyValue,
      loanBalance,
      firstTimeUser,
      lvr: options.lvr || usualLvr,
      seoSlug: options.seoSlug || undefined,
      trackId: options.trackId || undefined,
    }),
  })

  const [firstTimeInteraction, setFirstTimeInteraction] = useState(false)
  const [amounts, setAmounts] = useState(() =>
    reckon(options.propertyValue || 0, options.loanBalance ?? 0, false),
  )
  const { propertyValue, loanBalance, usableEquity } = amounts
  /** What the user has said to owe: it stands again once a value that is typed is complete. */
  const [ownLoan, setOwnLoan] = useState(loanBalance)

  const change = (value: number, loan: number, isInteraction: boolean) => {
    if (isInteraction) setFirstTimeInteraction(true)
    if (value === propertyValue && loan === loanBalance) return
    setAmounts(reckon(value, loan, isInteraction || firstTimeInteraction))
  }

  /** Nobody owes more than the home is worth. */
  const changeValue = (value: number, isInteraction: boolean) =>
    change(value, Math.min(ownLoan, value), isInteraction)

  const changeLoan = (loan: number, isInteraction: boolean) => {
    setOwnLoan(loan)
    change(propertyValue, Math.min(loan, propertyValue), isInteraction)
  }

  return {
    onChangePropertyInput: (value: number) =>
      changeValue(Math.min(value, options.maxPropertyValues), true),
    onBlurPropertyInputValue: () =>
      changeValue(service.onBlurPropertyInputValue(propertyValue), false),
    onPropertyValueSlider: (percent: number) =>
      changeValue(service.onPropertyValueSlider(percent), true),
    onChangeLoanInput: (value: number) => changeLoan(value, true),
    onBlurLoanInput: () => changeLoan(service.onBlurLoanInput(loanBalance, propertyValue), false),
    onLoanSlider: (percent: number) =>
      changeLoan(service.onLoanSlider(percent, propertyValue), true),
    getSlidePropertyPct: () => service.getSlidePropertyPct(propertyValue),
    getSlideLoanPct: () => service.getSlideLoanPct(propertyValue, loanBalance),
    getPropertyValue: () => propertyValue,
    getLoanValue: () => loanBalance,
    /** The same before it was held within the value, which the user may be about to correct. */
    getOwnLoan: () => ownLoan,
    getEquityValue: () => usableEquity,
    /** Whether the user has changed an amount, or tried to. */
    firstTimeInteraction,
  }
}
