import {
  EAnalyticsEventAction as Action,
  EAnalyticsEventCategory,
  EAnalyticsTitleType,
  type EventDimensions,
  EAnalyticsEventType as Type,
} from '#/analytics/events'
import { sendEvent, sendPageView } from '../analytics/send-event'
import type { AnalyticsPort } from '../ports'

class AgentEvents {
  constructor(private readonly analyticsService: AnalyticsPort) {}

  protected send(
    action: string,
    type: Type,
    dimensions?: EventDimensions,
    url?: string,
    category: string = EAnalyticsEventCategory.Agent,
  ) {
    sendEvent(this.analyticsService, () => ({ category, action, type, dimensions, url }))
  }

  protected view(title: string, url: string, dimensions?: EventDimensions) {
    sendPageView(this.analyticsService, () => ({ title, url, dimensions }))
  }
}

/** What is done with agents and agencies, in the lists, on the profiles and in the forms. */
export class FindAgentAnalyticsService extends AgentEvents {
  trackAdBanner(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ClickSubscribeToday, Type.ClickSubscribeToday, dimensions, url)
  }

  trackSearchAddress(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ClickSearchAddress, Type.ClickSearchAddress, dimensions, url)
  }

  /** Other areas open the appraisal form too, under their own category. */
  trackFreeAppraisal(dimensions?: EventDimensions, url?: string, category?: string) {
    const { ClickAgentPropertyAppraisal } = Type
    this.send(
      Action.ClickAgentPropertyAppraisal,
      ClickAgentPropertyAppraisal,
      dimensions,
      url,
      category,
    )
  }

  trackWatchAgencyVideo(dimensions?: EventDimensions, url?: string) {
    this.send(Action.WatchAgencyVideo, Type.WatchAgencyVideo, dimensions, url)
  }

  trackFilterProperties(dimensions?: EventDimensions, url?: string) {
    this.send(Action.FilterProperties, Type.FilterProperties, dimensions, url)
  }

  trackClickContactAgent(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ClickContactAgent, Type.ClickContactAgent, dimensions, url)
  }

  trackSponsoredAgencyEnquiry(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ClickSponsoredAgencyEnquiry, Type.ClickSponsoredAgencyEnquiry, dimensions, url)
  }

  trackSponsoredAgencies(dimensions?: EventDimensions, url?: string) {
    this.send(Action.DisplaySponsoredAgencies, Type.DisplaySponsoredAgencies, dimensions, url)
  }

  trackSubmitFreeAppraisal(dimensions?: EventDimensions, url?: string, category?: string) {
    const { SubmitAgentPropertyAppraisal } = Type
    this.send(
      Action.SubmitAgentPropertyAppraisal,
      SubmitAgentPropertyAppraisal,
      dimensions,
      url,
      category,
    )
  }

  trackCallAgent(dimensions?: EventDimensions, url?: string) {
    this.send(Action.CallAgent, Type.CallAgent, dimensions, url)
  }

  trackAgentEnquiry(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ClickAgentEnquiry, Type.ClickAgentEnquiry, dimensions, url)
  }

  trackClickAgencyEnquiry(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ViewEnquire, Type.ViewEnquire, dimensions, url)
  }

  trackSubmitAgencyEnquiry(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ClickEnquire, Type.ClickEnquire, dimensions, url)
  }
}

/** The pages of the agent search, and what they list. */
export class FindAgentPageViewAnalyticsService extends AgentEvents {
  trackHomePage(url?: string) {
    this.view(EAnalyticsTitleType.AgentSearchPage, url || '/home/agent/')
  }

  trackSearchAgentPage(dimensions?: EventDimensions, url = '') {
    this.view(EAnalyticsTitleType.SearchAgentPage, url, dimensions)
  }

  trackSearchAgencyPage(dimensions?: EventDimensions, url = '') {
    this.view(EAnalyticsTitleType.SearchAgencyPage, url, dimensions)
  }

  trackAgentSrPage(dimensions?: EventDimensions, url?: string) {
    this.send(Action.InAgentSearchResult, Type.AgentSrListing, dimensions, url)
  }

  trackAgencySrPage(dimensions?: EventDimensions, url?: string) {
    this.send(Action.InSearchResult, Type.AgencySrListing, dimensions, url)
  }

  trackAgencyDetailPage(dimensions?: EventDimensions, url?: string) {
    this.view(EAnalyticsTitleType.AgencyPage, url || '/agency/', dimensions)
  }

  trackAgentDetailPage(dimensions?: EventDimensions, url?: string) {
    this.view(EAnalyticsTitleType.AgentPage, url || '/agent/', dimensions)
  }

  trackAgentAgencyPropertyListings(dimensions?: EventDimensions, url?: string) {
    const { Listings } = EAnalyticsEventCategory
    this.send(Action.InSearchResult, Type.AgencyDetailListing, dimensions, url, Listings)
  }
}

export class FindAgentSearchAnalyticsService extends AgentEvents {
  trackSearchSelection(dimensions?: EventDimensions, url?: string) {
    this.send(Action.Search, Type.AgentSearch, dimensions, url)
  }
}

export class AgencyProfileAnalytics extends AgentEvents {
  trackClickAgencyPhone(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ViewAgencyPhone, Type.ViewAgencyPhone, dimensions, url)
  }

  trackViewEmailUs(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ViewEmailUs, Type.ViewEmailUs, dimensions, url)
  }

  trackClickEmailUs(dimensions?: EventDimensions, url?: string) {
    this.send(Action.ClickEmailUs, Type.ClickEmailUs, dimensions, url)
  }
}

/** For searches that the user has not asked for, such as the next page of a list. */
export class NullAnalyticsService implements AnalyticsPort {
  async sendEvent() {}
  async trackEvent() {}
  async trackPageView() {}
  async outlinkTrackEvent() {}
}
