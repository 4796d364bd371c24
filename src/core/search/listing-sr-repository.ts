import type { ApiPathName, ConfigPort, HttpPort } from '../ports'
import type {
  ApiAnswer,
  ListingsByIdsRequest,
  SearchItem,
  SearchRequest,
  SearchResponseBody,
} from '../records'

/** An enquiry that could not be sent is told by `err`, not by a rejection. */
export type EnquiryAnswer = { success?: boolean; message?: string; err?: unknown }

export class ListingSrRepositoryImpl {
  constructor(
    private readonly httpClient: HttpPort,
    private readonly config: ConfigPort,
  ) {}

  getSearchResultsByLocation(body: SearchRequest) {
    return this.post<SearchResponseBody>('searchListingsByLocation', body)
  }

  getListingsByIds(body: ListingsByIdsRequest) {
    return this.post<ApiAnswer<SearchItem[]>>('listingsByIds', body)
  }

  getListingsByGridIds(body: SearchRequest) {
    return this.post<SearchResponseBody>('listingsByBBox', body)
  }

  getListingsBySurroundedBoundaries(body: SearchRequest) {
    return this.post<SearchResponseBody>('listingsByBBox', body)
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

  private post<Answer>(path: ApiPathName, body: object) {
    return this.httpClient.post<Answer>({ path: this.config.getApiPaths()[path], body })
  }
}

declare module '#/core/registry' {
  interface Services {
    ListingSrRepository: ListingSrRepositoryImpl
  }
}
