import type { EventDimensions } from '#/analytics/events'
import { EToastMsg } from '../enums'
import { messageOf } from '../failures'
import type { ToasterPort } from '../ports'
import type { FindAgentSearchRepositoryImpl } from './agent-repositories'
import { EAgentAgencyTab } from './enums'
import type { FindAgentSearchAnalyticsService } from './find-agent-analytics'
import type {
  AgencySearchResultPage,
  AgentAgencySearchQuery,
  AgentAgencySearchRequest,
  AgentSearchResultPage,
} from './records'

type SearchRepository = Pick<
  FindAgentSearchRepositoryImpl,
  'getAgentSearchData' | 'getAgencySearchData'
>

/** What the search of each list gives. */
export type ResultPages = { agents: AgentSearchResultPage; agencies: AgencySearchResultPage }

const toSearchQuery = (request: AgentAgencySearchRequest): AgentAgencySearchQuery => ({
  suburbNameSlug: request.suburbNameSlug,
  postcode: request.postcode,
  state: request.state,
  page: request.page || 1,
  size: request.size || 10,
  ...(request.propertyTypes && { propertyTypes: request.propertyTypes }),
  ...(request.sort && { sort: request.sort }),
})

export const AgencyMapper = {
  toAgentSearchRequest: toSearchQuery,
  toAgencySearchRequest: toSearchQuery,
}

export class AgentSearchHandler {
  constructor(private readonly repository: SearchRepository) {}

  async handle(request: AgentAgencySearchRequest): Promise<AgentSearchResultPage> {
    return this.repository.getAgentSearchData(AgencyMapper.toAgentSearchRequest(request))
  }
}

export class AgencySearchHandler {
  constructor(private readonly repository: SearchRepository) {}

  async handle(request: AgentAgencySearchRequest): Promise<AgencySearchResultPage> {
    return this.repository.getAgencySearchData(AgencyMapper.toAgencySearchRequest(request))
  }
}

/** Picks the search by the list that is on screen. */
export class AgentAgencySrFactory {
  constructor(private readonly repository: SearchRepository) {}

  create(tab: EAgentAgencyTab): AgentSearchHandler | AgencySearchHandler {
    switch (tab) {
      case EAgentAgencyTab.AGENT:
        return new AgentSearchHandler(this.repository)
      case EAgentAgencyTab.AGENCY:
        return new AgencySearchHandler(this.repository)
      default:
        throw new Error('Invalid tab type')
    }
  }
}

/** Fetches a page of the agents or the agencies of a suburb. */
export class AgentAgencySearchUseCase {
  constructor(
    private readonly repository: SearchRepository,
    private readonly toasterService: ToasterPort,
    private readonly searchAnalytics: Pick<FindAgentSearchAnalyticsService, 'trackSearchSelection'>,
  ) {}

  /** With dimensions it is reported as a search of the user's own. */
  async execute<Tab extends EAgentAgencyTab>(
    request: AgentAgencySearchRequest & { activeTab: Tab },
    dimensions?: EventDimensions,
    url?: string,
  ): Promise<ResultPages[Tab]> {
    try {
      const handler = new AgentAgencySrFactory(this.repository).create(request.activeTab)
      const page = await handler.handle(request)
      if (dimensions) this.searchAnalytics.trackSearchSelection(dimensions, url)
      return page
    } catch (problem) {
      this.toasterService.customToaster(messageOf(problem) ?? EToastMsg.somethingWrong, 'error')
      throw problem
    }
  }
}
