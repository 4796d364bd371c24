/*
 * Reports taps and page views of the calculator through the shared senders, which swallow
 * failures. Most methods are functions made by one builder, each bound to a fixed event name, and
 * the caller adds dimensions, category and address. Nothing is awaited or returned.
 */
import {
  EAnalyticsEventAction,
  EAnalyticsEventCategory,
  EAnalyticsEventType,
  EAnalyticsTitleType,
  type EventDimensions,
} from '#/analytics/events'
import { sendEvent, sendPageView } from '../analytics/send-event'
import type { AnalyticsPort } from '../ports'

/**
 * Keeps only names found in both enums, because reporter looks up the action and the type with the
 * same key. A name missing from either one fails to compile.
 */
type EventName = Extract<
  keyof typeof EAnalyticsEventAction & keyof typeof EAnalyticsEventType,
  `OnBorrowingCalculator${string}`
>

/** Reports the steps of the borrowing-power calculator, which is a page of the site. */
export class BorrowingCalculatorAnalyticsService {
  constructor(private readonly analyticsService: AnalyticsPort) {}

  /**
   * These fields are filled while the object is built, but the port is read only when a report is
   * made. As arrow functions they keep their this when passed on as callbacks.
   */
  trackOnCalculationCompleted = this.reporter('OnBorrowingCalculatorClickCalculate')
  trackOnAboutMe = this.reporter('OnBorrowingCalculatorClickAboutMe')
  trackOnFinance = this.reporter('OnBorrowingCalculatorClickFinance')
  trackOnExpense = this.reporter('OnBorrowingCalculatorClickExpense')
  trackOnCalculateCTA = this.reporter('OnBorrowingCalculatorClickCalculateCTA')
  trackOnReCalculateCTA = this.reporter('OnBorrowingCalculatorClickReCalculateCTA')
  trackExploreOptions = this.reporter('OnBorrowingCalculatorClickExploreOptions')
  trackSaveEstimate = this.reporter('OnBorrowingCalculatorClickSaveEstimate')

  trackDeleteEstimate(dimensions?: EventDimensions, url?: string) {
    // The category is always User here, so unlike for the fields above the caller cannot choose
    // it.
    const report = this.reporter('OnBorrowingCalculatorClickDeleteEstimate')
    report(dimensions, EAnalyticsEventCategory.User, url)
  }

  /**
   * The default path applies when url is left out or undefined; an empty string would be sent as
   * it is.
   */
  trackPageView(url = '/home-loans/borrowing-power-calculator/') {
    const title = EAnalyticsTitleType.BorrowingPowerCalculatorPage
    sendPageView(this.analyticsService, () => ({ title, url }))
  }

  private reporter(event: EventName) {
    return (
      dimensions: EventDimensions | undefined,
      category: EAnalyticsEventCategory,
      url?: string,
    ) => {
      sendEvent(this.analyticsService, () => ({
        category,
        action: EAnalyticsEventAction[event],
        type: EAnalyticsEventType[event],
        dimensions,
        url,
      }))
    }
  }
}
