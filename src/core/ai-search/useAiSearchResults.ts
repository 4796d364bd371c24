/*
 * Runs an AI search and gathers its pages for a screen. A raised trigger starts a search from page
 * 1, and loading more asks for the following page with the session id of the last answer. Each
 * answer is combined with the visitor's shortlist before it is stored, and its listings are then
 * reported. Both paths share one loader, which sets the matching busy flag and passes failures on.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useSharedService } from '../contexts'
import { isSessionOver, messageOf } from '../failures'
import type { SearchItem } from '../records'
import type { SubscriberInfoRecord } from '../subscriber/records'
import { AiSearchAnalyticsService } from './ai-search-analytics-service'
import { AISearchRepositoryImpl } from './ai-search-repository'
import { SearchResultsUseCase, searchedListingType } from './ai-search-use-cases'
import type { AiSearchRequest, AiSearchResponse } from './records'

const PAGE_SIZE = 25
const MIN_CONTENT_LENGTH = 4

type Search = Omit<AiSearchRequest, 'page' | 'size' | 'sessionId'> & {
  /** Raised by the caller to start a search; typing alone starts none. */
  searchTrigger?: number
}

type Results = {
  /** All pages so far. */
  listings: SearchItem[]
  freshListings: SearchItem[]
  searchResultResponse: AiSearchResponse | null
  currentPage: number
  sessionId: string | null
  totalListings: number
}

const noResults: Results = {
  listings: [],
  freshListings: [],
  searchResultResponse: null,
  currentPage: 1,
  sessionId: null,
  totalListings: 0,
}

/** The homes that answer what the visitor typed, page by page. */
export function useAiSearchResults({ searchTrigger = 0, ...search }: Search) {
  const { content, saleMethod, url } = search
  const services = useSharedService()
  const { analyticsService, listingService, subscriberService, authorizedService } = services
  const [results, setResults] = useState(noResults)
  const [subscriberInfo, setSubscriberInfo] = useState<SubscriberInfoRecord>()
  const [isLoading, setIsLoading] = useState(false)
  const [isLoadingMore, setIsLoadingMore] = useState(false)
  const analytics = new AiSearchAnalyticsService(analyticsService, listingService)

  const { sessionId, currentPage, totalListings } = results
  // A total of 60 makes three pages of 25 (2.4 rounded up), so more can be loaded on page 2 but
  // not on page 3. Without a session id there is no further page to ask for.
  const canLoadMore = Boolean(sessionId) && currentPage < Math.ceil(totalListings / PAGE_SIZE)

  // Read again with each page, so that changes to the shortlist since the last one are taken in. A
  // visitor who isn't logged in keeps what was read before, if anything.
  const readShortlist = async () => {
    if (!subscriberService.isLoggedIn()) return subscriberInfo
    const { data } = await subscriberService.getSubscriberPropertyDetails()
    setSubscriberInfo(data)
    return data
  }

  // With results given, it fetches the page after them in the same session; without, it starts at
  // page 1 with no session.
  const fetchPage = async (shown?: Results) => {
    const page = shown ? shown.currentPage + 1 : 1
    const repository = new AISearchRepositoryImpl(services.httpService, services.configService)
    const response = await new SearchResultsUseCase(repository, services.toasterService).execute({
      ...search,
      page,
      size: PAGE_SIZE,
      sessionId: shown?.sessionId ?? undefined,
    })
    // This comes before the results are stored, so if the shortlist can't be read, the page isn't
    // added either.
    const shortlist = (await readShortlist())?.shortListings?.listings ?? []

    setResults((current) => {
      // The listings already on show are copied because the service below updates the list it is
      // given, and the objects of the earlier state should stay as they were.
      const held = shown ? current.listings.map((listing) => ({ ...listing })) : []
      const listings = [...held, ...response.listings]
      listingService.updateListingsWithShortListings(listings, shortlist)
      return {
        listings,
        freshListings: response.listings,
        searchResultResponse: response,
        currentPage: page,
        sessionId: response.metadata?.sessionId ?? null,
        totalListings: response.metadata?.totalCount ?? 0,
      }
    })
    // Only the new page is reported, as the earlier ones were reported when they came.
    analytics.trackAiSearchListings(response.listings, url)
  }

  /** Searches anew, or adds the page after the ones that are shown. */
  const load = async (shown?: Results): Promise<void> => {
    // Text of three characters or fewer leaves everything as it is, earlier results included.
    if (content.length < MIN_CONTENT_LENGTH) return
    const setBusy = shown ? setIsLoadingMore : setIsLoading
    setBusy(true)
    // Clearing the session id also turns off loading more until the new search has answered.
    if (!shown) setResults({ ...results, listings: [], currentPage: 1, sessionId: null })
    try {
      await fetchPage(shown)
    } catch (problem) {
      if (isSessionOver(problem)) authorizedService.handle401Error(messageOf(problem))
      // A failed new search empties everything, while a failed further page keeps the pages before
      // it, so it can be asked for again.
      if (!shown) setResults(noResults)
      setBusy(false)
      throw problem
    }
    setBusy(false)
  }

  // An effect event sees the text and sale method as they are when the trigger changes, so typing
  // doesn't have to be a dependency of the effect.
  const startSearch = useEffectEvent(() => {
    // The visitor has been told of a failure by then.
    if (searchTrigger > 0) load().catch(() => undefined)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the trigger starts the search
  useEffect(() => startSearch(), [searchTrigger])

  const handleLoadMore = async (): Promise<void> => {
    if (!content || !canLoadMore) return
    const listingType = searchedListingType(saleMethod)
    // Reported before the request, so an attempt that fails is counted too.
    analytics.trackLoadMoreAiSearch({ listingType, pageNo: currentPage + 1 }, url)
    await load(results)
  }

  return {
    ...results,
    isLoading,
    isLoadingMore,
    canLoadMore,
    handleLoadMore,
    // Replaces only the listings; page, session and total stay, so loading more goes on from the
    // same place.
    setListings: (listings: SearchItem[]) => setResults((current) => ({ ...current, listings })),
  }
}
