/*
 * Talks to the AI search API: it posts searches and feedback and reads the popular searches. Each
 * call looks up its path in the client's configuration first, and optional ids are left out of a
 * body when they are empty.
 */
import type { AiSearchPathName, ConfigPort, HttpPort } from '../ports'
import { given, type Sent } from '../records'
import { completeHomes } from '../search/search-answer'
import type { AiSearchFeedbackRequest, AiSearchRequest, AiSearchResponse } from './records'

/** Searches in the visitor's own words. */
export class AISearchRepositoryImpl {
  constructor(
    private readonly httpClient: Pick<HttpPort, 'get' | 'post'>,
    private readonly config: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  async getAiSearchResults({
    internalTesting,
    sessionId,
    url: _,
    ...request
  }: AiSearchRequest): Promise<AiSearchResponse> {
    // The page URL was taken out above and isn't sent. The testing flag goes out under an
    // all-lowercase key.
    const { data } = await this.httpClient.post<{ data?: Sent<AiSearchResponse> }>({
      path: this.pathOf('aiSearchResult'),
      body: { ...request, internaltesting: internalTesting, ...(sessionId && { sessionId }) },
    })
    // The spread keeps the metadata, whose session id further pages need; only the listings are
    // replaced.
    return { ...data, listings: completeHomes(given(data).listings) }
  }

  async getPopularSearches(): Promise<unknown> {
    const { data } = await this.httpClient.get<{ data?: { popularSearches?: unknown } }>({
      path: this.pathOf('aiPopularSearches'),
    })
    return data?.popularSearches
  }

  async sendFeedback({ clarityUserId, ...request }: AiSearchFeedbackRequest): Promise<unknown> {
    return this.httpClient.post({
      path: this.pathOf('aiSearchFeedback'),
      body: { ...request, ...(clarityUserId && { clarityUserId }) },
    })
  }

  private pathOf(name: AiSearchPathName): string {
    // A client may lack a path, and then the call fails before any request is made.
    const path = this.config.getApiPaths()[name]
    if (!path) throw new Error(`This client has no API path "${name}"`)
    return path
  }
}
