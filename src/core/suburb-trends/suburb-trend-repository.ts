/*
 * Fetches the market trend of a suburb and turns a refusal into a thrown error, so callers meet
 * refusals and failed requests the same way. The use case passes the query on and the promise
 * back.
 */
import { isRefusal, refusalText } from '#/shell/refusal'
import type { ConfigPort, HttpPort } from '../ports'
import type { ApiAnswer } from '../records'
import type { SuburbTrendQuery, SuburbTrendRecord } from './records'

export class SuburbTrendRepository {
  constructor(
    private readonly httpService: Pick<HttpPort, 'get'>,
    private readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  /** Gives nothing for a suburb without a market. */
  async getSuburbTrend(queryParams: SuburbTrendQuery) {
    const path = this.configService.getApiPaths().suburbTrends
    const answer = await this.httpService.get<ApiAnswer<SuburbTrendRecord | null> | undefined>({
      path,
      queryParams,
    })
    // Comes before `data` is read, or a refusal could pass for a suburb without a market.
    if (isRefusal(answer)) throw new Error(refusalText(answer))
    // Null or undefined when there is no record, so callers must expect both.
    return answer?.data
  }
}

export class SuburbTrendFilterUseCase {
  constructor(private readonly repository: Pick<SuburbTrendRepository, 'getSuburbTrend'>) {}

  execute(query: SuburbTrendQuery) {
    return this.repository.getSuburbTrend(query)
  }
}
