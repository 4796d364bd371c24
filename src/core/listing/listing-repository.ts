/*
 * Posts a filter body to the configured summary path and hands back what the HTTP port returns.
 * The path is looked up at each call, not when the repository is built.
 */
import type { ConfigPort, HttpPort } from '../ports'
import type { ApiAnswer, Sent } from '../records'

/** How many homes a filter would give, written for the user. */
export type ListingsCount = { listingCountDisplayString: string }

export class ListingRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'post'>,
    private readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  getListingsCount(body: object) {
    const path = this.configService.getApiPaths().filterResultsSummary
    return this.httpService.post<Sent<ApiAnswer<ListingsCount>>>({ path, body })
  }
}

/**
 * Adds the name to the registry's types only; nothing is registered at run time.
 */
declare module '#/core/registry' {
  interface Services {
    ListingRepository: ListingRepositoryImpl
  }
}
