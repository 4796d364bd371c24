import { customUrl } from '#/analytics/page-urls'
import {
  EAgentAgencyTab,
  FindAgentAnalyticsService,
  FindAgentPageViewAnalyticsService,
  useSharedService,
} from '#/core'
import { suburbDimensions } from '#/core/agents/agent-dimensions'
import type { AgentSearchResultPage } from '#/core/agents/records'
import { withoutRepeats } from '#/core/records'
import { AGENT_SORT_OPTIONS } from '#/ui/search/search-navigation'
import { AgentItem } from './AgentItem'
import { EstimateTile } from './EstimateTile'
import { ResultList } from './ResultList'
import { type AnsweredSearch, useAgentResults } from './use-agent-results'
import type { AgentSearch } from './use-own-search'

/** The agents who work in the searched place. */
export function AgentLists({ search }: { search: AgentSearch }) {
  const { analyticsService: port } = useSharedService()
  const analyticsService = new FindAgentAnalyticsService(port)

  const list = useAgentResults({
    search,
    tab: EAgentAgencyTab.AGENT,
    sortOptions: AGENT_SORT_OPTIONS,
    getResults: ({ agents }) => agents,
    onAnswer: (answer, answered) =>
      reportAgents(new FindAgentPageViewAnalyticsService(port), answer, answered),
    eventName: '/AgentLists/fetchAgentData',
  })

  return (
    <ResultList
      tab={EAgentAgencyTab.AGENT}
      list={list}
      sortOptions={AGENT_SORT_OPTIONS}
      title="Real estate agents in"
      emptyText="No agents found"
      renderCard={(agent) => <AgentItem item={agent} analyticsService={analyticsService} />}
      estimateTile={
        <EstimateTile
          place={list.place}
          pageUrl={customUrl.agentSr}
          analyticsService={analyticsService}
        />
      }
    />
  )
}

function reportAgents(
  pageViews: FindAgentPageViewAnalyticsService,
  { agents }: AgentSearchResultPage,
  { place, propertyTypes, sort, page }: AnsweredSearch,
) {
  if (!agents?.data.length) return
  pageViews.trackSearchAgentPage(
    { ...suburbDimensions(place), pageNo: page, sortBy: sort, propertyType: propertyTypes },
    customUrl.agentSr,
  )
  for (const { id, agency } of withoutRepeats(agents.data, ({ id }) => id)) {
    pageViews.trackAgentSrPage({ agentId: id, ...suburbDimensions(agency) }, customUrl.agentDetail)
  }
}
