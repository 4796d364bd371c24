import type { EventDimensions } from '#/analytics/events'
import { UrlService } from '#/urls'
import type { NavigationPort } from '../ports'
import { EAgentAgencyTab, EGroupType } from './enums'
import type { FindAgentSearchAnalyticsService } from './find-agent-analytics'

/** A suggestion that was taken, or the place that results are shown for, which has no type. */
export type SearchChoice = {
  type?: EGroupType
  state?: string
  suburbName?: string
  postcode?: string
  _id?: number | string
  slug?: string
  firstName?: string
  lastName?: string
}

/** Finds the web page of a choice. */
export class SearchChangeHandleFactory {
  create(choice: SearchChoice, tab?: EAgentAgencyTab): string | undefined {
    const { state = '', suburbName = '', postcode = '', slug = '', firstName, lastName } = choice
    const id = Number(choice._id)
    switch (choice.type) {
      case EGroupType.SUBURB:
        return tab === EAgentAgencyTab.AGENCY
          ? UrlService.AgencySr.getUrlFromAgencySrData({ state, suburbName, postcode })
          : UrlService.AgentSr.getUrlFromAgentSrData({ state, suburbName, postcode })
      case EGroupType.AGENCY:
        return UrlService.AgencyDetails.getAgencyUrlFromData({ agencySlug: slug, agencyId: id })
      case EGroupType.AGENT: {
        const agentName = [firstName, lastName].filter(Boolean).join(' ')
        return UrlService.AgentDetails.getAgentUrlFromData({ agentName, agentId: id })
      }
      default:
        return undefined
    }
  }
}

/** Reports what the user has chosen in the agent search, and hands its page to the client. */
export class SearchUseCase {
  constructor(
    private readonly navigationService: Pick<NavigationPort, 'navigateTo'>,
    private readonly searchAnalytics: Pick<FindAgentSearchAnalyticsService, 'trackSearchSelection'>,
  ) {}

  async execute(
    choice: SearchChoice,
    dimensions?: EventDimensions,
    url?: string,
    tab?: EAgentAgencyTab,
  ): Promise<void> {
    const pageUrl = new SearchChangeHandleFactory().create(choice, tab)
    this.searchAnalytics.trackSearchSelection(dimensions, url)
    if (pageUrl) this.navigationService.navigateTo(pageUrl)
  }
}
