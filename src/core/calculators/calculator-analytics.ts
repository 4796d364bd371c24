/*
 * Reports use of the repayment calculator as analytics events. Each public method names one action
 * with its matching type, and all pass through a single private method that adds the category.
 * That category is fixed by the subclass, so callers pick a service for their page and pass just
 * the optional dimensions and url. The base class is not exported.
 */
import {
  EAnalyticsEventAction as Action,
  EAnalyticsEventCategory,
  type EventDimensions,
  EAnalyticsEventType as Type,
} from '#/analytics/events'
import { type ReportedEvent, sendEvent } from '../analytics/send-event'
import type { AnalyticsPort } from '../ports'

/** Reports what is done with the repayment calculator of a page. */
class CalculatorAnalyticsService {
  constructor(
    private readonly analyticsService: AnalyticsPort,
    private readonly category: string,
  ) {}

  trackCalculatorUsage(dimensions?: EventDimensions, url?: string) {
    this.send(Action.RepaymentCalculator, Type.RepaymentCalculator, dimensions, url)
  }

  trackOnRepaymentCTA(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ViewRepaymentCalculator, Type.ViewRepaymentCalculator, dimensions, url)
  }

  trackOnRepaymentExpertAdvice(dimensions?: EventDimensions, url?: string) {
    this.send(
      Action.ClickRepaymentCalculatorExpertAdvice,
      Type.ClickRepaymentCalculatorExpertAdvice,
      dimensions,
      url,
    )
  }

  trackRepaymentBrokerEnquiry(dimensions?: EventDimensions, url?: string) {
    this.send(
      Action.SubmitRepaymentCalculatorBrokerEnquiry,
      Type.SubmitRepaymentCalculatorBrokerEnquiry,
      dimensions,
      url,
    )
  }

  private send(
    action: string,
    type: ReportedEvent['type'],
    dimensions: EventDimensions | undefined,
    url: string | undefined,
  ) {
    // The event is handed over as a function that builds it, so its fields are put together when
    // sendEvent calls that function.
    sendEvent(this.analyticsService, () => ({
      category: this.category,
      action,
      type,
      dimensions,
      url,
    }))
  }
}

/**
 * Typed by CalculatorInteractionsUseCase as the source of trackCalculatorUsage.
 */
export class ListingCalculatorAnalyticsService extends CalculatorAnalyticsService {
  constructor(analyticsService: AnalyticsPort) {
    super(analyticsService, EAnalyticsEventCategory.Listings)
  }
}

export class OrbelCalculatorAnalyticsService extends CalculatorAnalyticsService {
  constructor(analyticsService: AnalyticsPort) {
    super(analyticsService, EAnalyticsEventCategory.Orbel)
  }
}

/**
 * Adds both services to the registry's types by declaration merging. This has no effect at run
 * time: it neither creates nor registers an instance.
 */
declare module '#/core/registry' {
  interface Services {
    ListingCalculatorAnalyticsService: ListingCalculatorAnalyticsService
    OrbelCalculatorAnalyticsService: OrbelCalculatorAnalyticsService
  }
}
