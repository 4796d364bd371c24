import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { EventDimensions } from '#/analytics/events'
import { useSharedService } from '../contexts'
import {
  CalculatorInteractionsUseCase,
  RepaymentCalculatorMapper,
  type RepaymentInputs,
} from './calculator-interactions-use-case'
import { ECalculatorPageType, ERepaymentType } from './enums'

type Options = {
  initialValues: Partial<RepaymentInputs>
  pageType?: ECalculatorPageType
  /** What the first use is reported with; without it nothing is. */
  matomoDetails?: EventDimensions
  /** Of the page that the first use is reported for. */
  url?: string
}

/** The inputs of one repayment calculator and what they come to. */
export function useCalculatorInteractions({
  initialValues,
  pageType,
  matomoDetails,
  url,
}: Options) {
  const {
    repaymentCalculatorService,
    listingCalculatorAnalyticsService,
    orbelCalculatorAnalyticsService,
  } = useSharedService()
  const [propertyPrice, setPropertyPrice] = useState(initialValues.propertyPrice || 0)
  const [savings, setSavings] = useState(initialValues.savings || 0)
  const [loanAmount, setLoanAmount] = useState(initialValues.loanAmount || 0)
  const [interestRate, setInterestRate] = useState(initialValues.interestRate || '')
  const [loanTerm, setLoanTerm] = useState(initialValues.loanTerm || '')
  const [repaymentType, setRepaymentType] = useState<ERepaymentType>(
    initialValues.repaymentType || ERepaymentType.PRINCIPAL_INTEREST,
  )
  const [hasInteracted, setHasInteracted] = useState(true)

  const inputs = { propertyPrice, savings, loanAmount, interestRate, loanTerm, repaymentType }
  const command = RepaymentCalculatorMapper.toCalculateRepaymentCommand(inputs)

  const executeWith =
    (analyticsService: typeof listingCalculatorAnalyticsService) =>
    (firstUserInteraction: boolean, pageUrl?: string): number =>
      new CalculatorInteractionsUseCase(repaymentCalculatorService, analyticsService).execute({
        command,
        firstUserInteraction,
        matomoDetails,
        url: pageUrl,
      })

  const executeMonthRepaymentListing = executeWith(listingCalculatorAnalyticsService)
  const executeMonthlyRepaymentOrbel = executeWith(orbelCalculatorAnalyticsService)
  const execute =
    pageType === ECalculatorPageType.LISTING
      ? executeMonthRepaymentListing
      : executeMonthlyRepaymentOrbel

  const reportFirstUse = useEffectEvent(() => execute(true, url))
  const wasToCome = useRef(hasInteracted)
  useEffect(() => {
    if (wasToCome.current && !hasInteracted) reportFirstUse()
    wasToCome.current = hasInteracted
  }, [hasInteracted])

  return {
    ...inputs,
    monthlyRepayment: execute(false),
    /** True until the user's first interaction, which the screen tells by setting it to false. */
    hasInteracted,
    setPropertyPrice,
    setSavings,
    setLoanAmount,
    setInterestRate,
    setLoanTerm,
    setRepaymentType,
    setHasInteracted,
    /** Both reckon at once, and report a first use with the events of their kind of page. */
    executeMonthRepaymentListing,
    executeMonthlyRepaymentOrbel,
  }
}
