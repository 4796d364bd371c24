import {
  EAnalyticsEventAction,
  EAnalyticsEventCategory,
  type EAnalyticsEventName,
  EAnalyticsEventType,
  type EventDimensions,
} from '#/analytics/events'
import type { AnalyticsPort } from '../ports'

/** Reports how new users answer where they live and what they want to do. */
export class PostSignUpAnalyticsImpl {
  constructor(private readonly analyticsService: Pick<AnalyticsPort, 'trackEvent'>) {}

  trackSelectState(dimensions: EventDimensions, eventName: EAnalyticsEventName, pageUrl: string) {
    this.track('OnSelectState', dimensions, eventName, pageUrl)
  }

  trackSelectSituation(
    dimensions: EventDimensions,
    eventName: EAnalyticsEventName,
    pageUrl: string,
  ) {
    this.track('OnSelectSituation', dimensions, eventName, pageUrl)
  }

  private track(
    question: 'OnSelectState' | 'OnSelectSituation',
    dimensions: EventDimensions,
    eventName: EAnalyticsEventName,
    pageUrl: string,
  ) {
    this.analyticsService.trackEvent(
      EAnalyticsEventCategory.User,
      EAnalyticsEventAction[question],
      eventName,
      '',
      EAnalyticsEventType[question],
      dimensions,
      pageUrl,
    )
  }
}
