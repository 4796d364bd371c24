import type { EventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import {
  EGroupType,
  FindAgentSearchAnalyticsService,
  SearchUseCase,
  useSharedService,
} from '#/core'
import { suburbDimensions } from '#/core/agents/agent-dimensions'
import type { FindAgentSuggestion } from '#/core/agents/records'
import { useWindowPlaces } from '#/features/search/use-window-places'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppStrings } from '#/theme/strings'
import type { AgentFilter } from '../agency-filter-slice'
import {
  clearAgentSRListings,
  getFindAgentSearchResult,
  type SearchedPlace,
  setFindAgentActiveTab,
  updateAgentSearch,
  updateAgentSelectedSearch,
  updateSearchText,
} from '../find-agent-slice'
import { AgentAgencyFilter } from './AgentAgencyFilter'
import { AgentAgencySearch } from './AgentAgencySearch'

type Props = {
  showModal: boolean
  onToggleModal: (isOpen: boolean) => void
  /** Opens on the filter. */
  isFilter?: boolean
  onToggleFilter?: (isFilter: boolean) => void
}

/** The agent search in a window of its own. Each opening starts with the place of the results. */
export const AgentAgencyAutoComplete = ({ showModal, ...window }: Props) =>
  showModal ? <OpenSearch {...window} /> : null

type Choice = SearchedPlace | FindAgentSuggestion

function OpenSearch({ onToggleModal, isFilter = false, onToggleFilter }: Omit<Props, 'showModal'>) {
  const dispatch = useAppDispatch()
  const { uiSearch, selectedAgentSearch, setSearchtext, findAgentActiveTab } = useAppSelector(
    ({ findAgent }) => findAgent,
  )
  const { analyticsService, navigationService } = useSharedService()
  const [chosen, setChosen] = useWindowPlaces(selectedAgentSearch)

  const report = (choice: Choice, dimensions: EventDimensions) =>
    new SearchUseCase(
      navigationService,
      new FindAgentSearchAnalyticsService(analyticsService),
    ).execute(choice, { ...dimensions, searchKeyword: setSearchtext }, customUrl.agentDetail)

  const leave = () => {
    dispatch(updateAgentSearch([]))
    onToggleModal(false)
  }

  const searchPlace = (place: SearchedPlace) => {
    dispatch(updateAgentSelectedSearch([place]))
    dispatch(clearAgentSRListings(true))
    NavigationService.navigate(RouteNames.agentSearch)
    report(place, suburbDimensions(place))
    leave()
  }

  /** A suburb waits for the search button; agencies and agents have a page of their own. */
  const choose = ([choice]: Choice[]) => {
    if (choice?.type === EGroupType.AGENCY) {
      const { id, listingSource, agencySource } = choice
      NavigationService.push(RouteNames.agencyProfile, { id })
      report(choice, { agencyId: id, listingSource, agencySource })
      leave()
    } else if (choice?.type === EGroupType.AGENT) {
      const { id, agencyId } = choice
      NavigationService.push(RouteNames.agentDetail, { id })
      report(choice, { agentId: id, agencyId })
      leave()
    } else {
      setChosen(choice ? [choice] : [])
    }
  }

  const fetchSuggestions = async (typed: string) => {
    const text = typed.trimStart()
    const request = dispatch(getFindAgentSearchResult(text))
    dispatch(updateSearchText(text))
    const found = await request.unwrap()
    const wasAsked = text.length >= AppStrings.searchtextLength
    if (wasAsked && !found) throw new Error('The agents could not be searched')
  }

  const applyFilter = ({ selectedTab }: AgentFilter) => {
    if (selectedTab !== findAgentActiveTab) dispatch(setFindAgentActiveTab(selectedTab))
    dispatch(clearAgentSRListings(true))
    onToggleModal(false)
    onToggleFilter?.(false)
  }

  return (
    <AgentAgencySearch
      isModalVisible
      searchResults={uiSearch}
      searchPlaceHolder={AppStrings.searchBySuburbAgencyOrAgent}
      selectedSearch={chosen}
      onToggleModal={onToggleModal}
      fetchSearchResults={fetchSuggestions}
      onUpdateListing={(sections) => dispatch(updateAgentSearch(sections))}
      onChangeLocation={choose}
      onSearchClick={() => chosen[0] && searchPlace(chosen[0])}
      filterComponent={
        <AgentAgencyFilter activeTab={findAgentActiveTab} onShowBtnPress={applyFilter} />
      }
      isDirectFilter={isFilter}
      onBackPress={() => onToggleFilter?.(false)}
    />
  )
}
