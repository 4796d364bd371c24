import type { ConfigPort, HttpPort } from '../ports'

export class PropertyRepositoryImpl {
  constructor(
    private readonly httpClient: Pick<HttpPort, 'get'>,
    private readonly config: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  /** The page of the listing that stands at an address, when there is one. */
  async getDetailUrl(gnafId: string): Promise<string | null | undefined> {
    const { data } = await this.httpClient.get<{ data?: string | null }>({
      path: this.config.getApiPaths().listingUrlForOrbelProperty,
      queryParams: { gnafId },
    })
    return data
  }
}

declare module '#/core/registry' {
  interface Services {
    PropertyRepository: PropertyRepositoryImpl
  }
}
