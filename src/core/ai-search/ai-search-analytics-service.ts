/*
 * Reports an AI search to the analytics: the search itself, a request for a further page, and each
 * listing that comes back. The first two events have a fixed category and take their dimensions
 * from the caller, while a strategy chosen by the listing's entity type supplies both for a
 * result. Events are handed to the sender as functions that return them.
 */
import {
  EAnalyticsEventAction as Action,
  EAnalyticsEventCategory,
  type EventDimensions,
  EAnalyticsEventType as Type,
} from '#/analytics/events'
import type { ListingKinds } from '../analytics/entity-type-strategy'
import { sendEvent } from '../analytics/send-event'
import { EntityTypeAnalyticsStrategyFactory } from '../analytics/strategy-factory'
import { EAppsPageType } from '../enums'
import type { AnalyticsPort } from '../ports'
import type { SearchItem } from '../records'

const category = EAnalyticsEventCategory.Listings

export class AiSearchAnalyticsService {
  constructor(
    private readonly analyticsService: AnalyticsPort,
    private readonly listingService: ListingKinds,
  ) {}

  trackAiSearch(dimensions: EventDimensions, url?: string): void {
    const event = { category, action: Action.AiSearch, type: Type.AiSearch, dimensions, url }
    sendEvent(this.analyticsService, () => event)
  }

  trackLoadMoreAiSearch(dimensions: EventDimensions, url?: string): void {
    const { AILoadMoreClick: action } = Action
    const event = { category, action, type: Type.AILoadMoreClick, dimensions, url }
    sendEvent(this.analyticsService, () => event)
  }

  /**
   * Sends one event for each listing, so an empty page sends none.
   */
  trackAiSearchListings(listings: readonly SearchItem[], url?: string): void {
    const strategies = new EntityTypeAnalyticsStrategyFactory(this.listingService)
    for (const listing of listings) {
      // The strategy is looked up inside the function, so that work is done only when the sender
      // calls it.
      sendEvent(this.analyticsService, () => {
        const strategy = strategies.getStrategy(EAppsPageType.ListingSr, listing.entityType)
        return {
          category: strategy.getEventCategory(),
          action: Action.InSearchResult,
          type: Type.InSearchResult,
          dimensions: strategy.getEventTrackingCommonDimensions(listing),
          url,
        }
      })
    }
  }
}
