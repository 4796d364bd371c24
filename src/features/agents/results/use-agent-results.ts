import { useEffect, useState } from 'react'
import {
  AgentAgencySearchUseCase,
  type EAgentAgencyTab,
  FindAgentSearchAnalyticsService,
  FindAgentSearchRepositoryImpl,
  useSharedService,
} from '#/core'
import type { ResultPages } from '#/core/agents/agent-agency-search-use-case'
import { NullAnalyticsService } from '#/core/agents/find-agent-analytics'
import { logError } from '#/shell/error-log'
import { useAppDispatch } from '#/shell/store'
import { ToasterService } from '#/shell/toaster-service'
import { AGENT_DATA_PER_PAGE } from '#/ui/search/search-navigation'
import { CommonHelpers, EAgentSrSortTypes } from '#/urls'
import { clearAgentSRListings, type SearchedPlace } from '../find-agent-slice'
import type { AgentResultPage } from './result-pages'
import type { SortOption } from './SortBy'
import { getUpdatedLocationNameFromAgentAgencySrResponse } from './searched-place'
import type { AgentSearch } from './use-own-search'
import { useResultPages } from './use-result-pages'

/** What a page of results answers. */
export type AnsweredSearch = {
  place: SearchedPlace | undefined
  propertyTypes: string[]
  sort: string
  page: number
}

type Options<Tab extends EAgentAgencyTab, Result> = {
  search: AgentSearch
  tab: Tab
  sortOptions: readonly SortOption[]
  getResults: (answer: ResultPages[Tab]) => AgentResultPage<Result> | undefined
  onAnswer: (answer: ResultPages[Tab], search: AnsweredSearch) => void
  /** Under which name a failed request is logged. */
  eventName: string
}

/** The agents or agencies of the searched place. */
export function useAgentResults<Tab extends EAgentAgencyTab, Result extends { id: number }>({
  search,
  tab,
  sortOptions,
  getResults,
  onAnswer,
  eventName,
}: Options<Tab, Result>) {
  const searchUseCase = useSearchUseCase()
  const [place] = search.places
  const chosenTypes = search.filter.propertyTypes
  const [sort, setSort] = useSort(sortOptions, place?.sort)
  const resetCount = useResetCount(search.isReset)
  // Choosing the order that is marked already starts the list anew too.
  const [sortChoices, setSortChoices] = useState(0)

  const propertyTypes = chosenTypes.includes('Any') ? [] : chosenTypes
  const request = {
    suburbNameSlug: CommonHelpers.slugify(place?.suburbName ?? ''),
    postcode: place?.postcode ?? '',
    state: place?.state ?? '',
    propertyTypes,
    sort,
    size: AGENT_DATA_PER_PAGE,
    activeTab: tab,
  }

  const loadPage = async (page: number) => {
    try {
      return await searchUseCase.execute({ ...request, page })
    } catch (error) {
      logError({ error, eventName })
      return undefined
    }
  }

  const takeAnswer = (answer: ResultPages[Tab], page: number) => {
    const displayText = getUpdatedLocationNameFromAgentAgencySrResponse(answer)
    // The answer knows more of the place than a link or the auction results do.
    const named = displayText ? { ...answer.suburbDetails, displayText } : undefined
    if (named && page === 1 && displayText !== place?.displayText) search.rename(named)
    onAnswer(answer, { place: named ?? place, propertyTypes, sort, page })
  }

  const pages = useResultPages({
    search: place && describe(request, resetCount + sortChoices),
    isActive: search.activeTab === tab,
    loadPage,
    getResults,
    onAnswer: takeAnswer,
  })

  return {
    ...pages,
    place,
    sortOption: sortOptions.find(({ value }) => value === sort),
    setSortOption: (option: SortOption) => {
      setSort(option.value)
      setSortChoices(sortChoices + 1)
    },
  }
}

/** The server names a place in other letters than a link does: that is no new search. */
const describe = (request: { state: string }, startCount: number) =>
  JSON.stringify([startCount, { ...request, state: request.state.toLowerCase() }])

/** Loading a page of a list is no search of the user's own, and is not reported as one. */
function useSearchUseCase() {
  const { httpService, configService } = useSharedService()
  return new AgentAgencySearchUseCase(
    new FindAgentSearchRepositoryImpl(httpService, configService),
    new ToasterService(),
    new FindAgentSearchAnalyticsService(new NullAnalyticsService()),
  )
}

/** A search can ask for an order of its own; the user's later choice goes before it. */
function useSort(options: readonly SortOption[], askedSort: string | undefined) {
  const [sort, setSort] = useState<string>(EAgentSrSortTypes.recommended)
  const [seenSort, setSeenSort] = useState<string>()
  if (askedSort !== seenSort) {
    setSeenSort(askedSort)
    const asked = options.find(({ value }) => value === askedSort)
    if (asked) setSort(asked.value)
  }
  return [sort, setSort] as const
}

/** How often the lists were told to start anew, be it for the same place. */
function useResetCount(isReset: boolean): number {
  const dispatch = useAppDispatch()
  const [seen, setSeen] = useState({ isReset, count: 0 })
  if (isReset !== seen.isReset) setSeen({ isReset, count: seen.count + (isReset ? 1 : 0) })

  useEffect(() => {
    if (isReset) dispatch(clearAgentSRListings(false))
  }, [dispatch, isReset])
  return seen.count
}
