import {
  EAnalyticsEventAction as Action,
  EAnalyticsEventCategory as Category,
  EAnalyticsTitleType,
  type EventDimensions,
  EAnalyticsEventType as Type,
} from '#/analytics/events'
import { type ReportedEvent, sendEvent, sendPageView } from '../analytics/send-event'
import type { AnalyticsPort } from '../ports'

/** What is done in the search by affordability and on its map. */
export class AffordabilitySearchAnalyticsService {
  constructor(private readonly analyticsService: AnalyticsPort) {}

  trackPageView(url = '/affordability-search/') {
    sendPageView(this.analyticsService, () => ({
      title: EAnalyticsTitleType.AffordabilitySearchPage,
      url,
      dimensions: {},
    }))
  }

  trackOnNext(dimensions: EventDimensions, name: string, url?: string) {
    const { OnClickNext } = Type
    this.send({
      category: Category.Common,
      action: Action.OnClickNext,
      type: OnClickNext,
      dimensions,
      name,
      url,
    })
  }

  trackOnBack(dimensions: EventDimensions, name: string, url?: string) {
    const { OnClickBack } = Type
    this.send({
      category: Category.Common,
      action: Action.OnClickBack,
      type: OnClickBack,
      dimensions,
      name,
      url,
    })
  }

  trackOnComplete(dimensions: EventDimensions, name: string, url?: string) {
    this.send({
      category: Category.Common,
      action: Action.OnAffordabilitySearchCompleted,
      type: Type.OnAffordabilitySearchClickCompleted,
      dimensions,
      name,
      url,
    })
  }

  trackViewListings(dimensions: EventDimensions, url?: string) {
    this.view(Category.Listings, Action.ViewListingCard, dimensions, url)
  }

  trackViewProject(dimensions: EventDimensions, url?: string) {
    this.view(Category.NewDevelopments, Action.ViewNewDevelopmentCard, dimensions, url)
  }

  trackClusterPin(dimensions: EventDimensions, url?: string) {
    this.send({
      category: Category.Listings,
      action: Action.OnAffordabilitySearchClickClusterPin,
      type: Type.ClusterMarkerClick,
      dimensions,
      url,
    })
  }

  trackViewListingDetail(dimensions: EventDimensions, url?: string) {
    const { OnAffordabilitySearchViewListingDetail } = Action
    this.view(Category.Listings, OnAffordabilitySearchViewListingDetail, dimensions, url)
  }

  trackViewProjectDetail(dimensions: EventDimensions, url?: string) {
    const { OnAffordabilitySearchViewProjectDetail } = Action
    this.view(Category.NewDevelopments, OnAffordabilitySearchViewProjectDetail, dimensions, url)
  }

  private view(category: string, action: string, dimensions: EventDimensions, url?: string) {
    this.send({ category, action, type: Type.ViewListing, dimensions, url })
  }

  private send(event: ReportedEvent) {
    sendEvent(this.analyticsService, () => event)
  }
}

/** What is done with the tag that tells whether a home is within the user's budget. */
export class AffordabilityTagsAnalyticsService {
  constructor(private readonly analyticsService: AnalyticsPort) {}

  trackAffordabilityTagClickEvent(...event: TagEvent) {
    this.send('AffordabilityTags', event)
  }

  trackAffordabilityTagViewZadiziEnquiryCTAClickEvent(...event: TagEvent) {
    this.send('ViewZadiziEnquiry', event)
  }

  trackAffordabilityTagViewDevadEnquiryCTAClickEvent(...event: TagEvent) {
    this.send('ViewDevadEnquiry', event)
  }

  private send(
    kind: keyof typeof Type & keyof typeof Action,
    [category, dimensions, name, url]: TagEvent,
  ) {
    sendEvent(this.analyticsService, () => ({
      category,
      action: Action[kind],
      type: Type[kind],
      dimensions,
      name,
      url,
    }))
  }
}

type TagEvent = [category: string, dimensions: EventDimensions, name: string, url?: string]
