import type { ApiPathName, ConfigPort, HttpPort } from '../ports'
import type {
  ApiAnswer,
  ListingSrResponse,
  ListingsByIdsRequest,
  SearchItem,
  SearchRequest,
  SearchResponseBody,
  Sent,
} from '../records'
import { completeAnswer, completeHomes, completeResults } from './search-answer'

/** An enquiry that could not be sent is told by `err`, not by a rejection. */
export type EnquiryAnswer = { success?: boolean; message?: string; err?: unknown }

export class ListingSrRepositoryImpl {
  constructor(
    private readonly httpClient: HttpPort,
    private readonly config: ConfigPort,
  ) {}

  getSearchResultsByLocation(body: SearchRequest) {
    return this.search('searchListingsByLocation', body)
  }

  async getListingsByIds(body: ListingsByIdsRequest): Promise<ApiAnswer<SearchItem[]>> {
    return completeAnswer(await this.post<SearchItem[]>('listingsByIds', body), completeHomes)
  }

  getListingsByGridIds(body: SearchRequest) {
    return this.search('listingsByBBox', body)
  }

  getListingsBySurroundedBoundaries(body: SearchRequest) {
    return this.search('listingsByBBox', body)
  }

  async postEnquiryToAgent(body: object): Promise<EnquiryAnswer> {
    try {
      return await this.httpClient.post<EnquiryAnswer>({
        path: this.config.getApiPaths().sentInquiryToAgent,
        body,
        config: { credentials: 'include' },
      })
    } catch (err) {
      return { success: false, err }
    }
  }

  private async search(path: ApiPathName, body: SearchRequest): Promise<SearchResponseBody> {
    return completeAnswer(await this.post<ListingSrResponse>(path, body), completeResults)
  }

  private post<Data>(path: ApiPathName, body: object) {
    return this.httpClient.post<Partial<ApiAnswer<Sent<Data>>>>({
      path: this.config.getApiPaths()[path],
      body,
    })
  }
}

declare module '#/core/registry' {
  interface Services {
    ListingSrRepository: ListingSrRepositoryImpl
  }
}
