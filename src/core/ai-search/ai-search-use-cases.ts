/*
 * Holds the steps between the AI search screens and the repository. One use case opens the results
 * page for a typed text, another fetches results and shows a message when that fails, and the last
 * two pass popular searches and feedback straight through.
 */
import { ESaleMethod, UrlService } from '#/urls'
import { EListingPageType, EToastMsg } from '../enums'
import { messageOf } from '../failures'
import type { NavigationPort, ToasterPort } from '../ports'
import type { AiSearchAnalyticsService } from './ai-search-analytics-service'
import type { AISearchRepositoryImpl } from './ai-search-repository'
import type { AiSearchFeedbackRequest, AiSearchRequest, AiSearchResponse } from './records'

/** The listing type of a search, as the analytics name it. */
export const searchedListingType = (saleMethod: string) => [
  saleMethod === ESaleMethod.sale ? EListingPageType.buy : EListingPageType.rent,
]

/** Opens the results of what the visitor typed. */
export class AiSearchUseCase {
  constructor(
    private readonly navigationService: Pick<NavigationPort, 'navigateTo'>,
    private readonly aiSearchAnalyticsService: Pick<AiSearchAnalyticsService, 'trackAiSearch'>,
  ) {}

  async execute({
    content,
    saleMethod,
    url,
  }: Pick<AiSearchRequest, 'content' | 'saleMethod' | 'url'>): Promise<void> {
    // The URL is built first, but the event is sent before navigating and also when there is no
    // URL, in which case the visitor stays on the page.
    const resultsUrl = UrlService.AiSearchResultUrl.getUrlFromAiSearchData({
      queryString: content,
      saleMethod,
    })
    // Whatever isn't the sale method counts as rent.
    const listingType = searchedListingType(saleMethod)
    this.aiSearchAnalyticsService.trackAiSearch({ searchKeyword: content, listingType }, url)
    if (resultsUrl) this.navigationService.navigateTo(resultsUrl)
  }
}

/**
 * Fetches one page of results. A failure is shown to the visitor and then thrown again, so the
 * caller can still restore its own state.
 */
export class SearchResultsUseCase {
  constructor(
    private readonly aiSearchRepository: Pick<AISearchRepositoryImpl, 'getAiSearchResults'>,
    private readonly toasterService: ToasterPort,
  ) {}

  async execute(request: AiSearchRequest): Promise<AiSearchResponse> {
    try {
      // The await matters: without it a rejected promise would leave the method without reaching
      // the catch below.
      return await this.aiSearchRepository.getAiSearchResults(request)
    } catch (problem) {
      // The failure's own message is preferred, with a general one where it has none.
      this.toasterService.customToaster(messageOf(problem) ?? EToastMsg.somethingWrong, 'error')
      throw problem
    }
  }
}

/**
 * Shows no message on failure; the rejection goes to the caller as it is.
 */
export class PopularSearchUseCase {
  constructor(
    private readonly aiSearchRepository: Pick<AISearchRepositoryImpl, 'getPopularSearches'>,
  ) {}

  execute(): Promise<unknown> {
    return this.aiSearchRepository.getPopularSearches()
  }
}

/**
 * As with the popular searches, a failed request is left to the caller.
 */
export class FeedbackUseCase {
  constructor(private readonly aiSearchRepository: Pick<AISearchRepositoryImpl, 'sendFeedback'>) {}

  execute(request: AiSearchFeedbackRequest): Promise<unknown> {
    return this.aiSearchRepository.sendFeedback(request)
  }
}
