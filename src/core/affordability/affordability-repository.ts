import { isRefusal, refusalText } from '#/shell/refusal'
import type { ConfigPort, HttpPort } from '../ports'
import {
  completeRegions,
  completeSuburbDetail,
  completeSuburbs,
  type RegionsAnswer,
  type SuburbDetailAnswer,
  type SuburbsAnswer,
} from './answers'
import type { SuburbDetailResponse, SuburbsWithListingCount, TourismRegion } from './records'
import { stateOptions } from './state-options'

/** `bedrooms` and `bathrooms` are the least number of them. */
export type SuburbsQuery = {
  tourismRegionId: string
  propertyType: string
  priceTo: number
  bedrooms?: number
  bathrooms?: number
}

export type SuburbDetailQuery = {
  propertyType: string
  suburbId: string
  priceTo: string
  bedrooms?: number
  bathrooms?: number
}

/** A request that fails or is refused rejects, so that nobody takes it for an empty answer. */
export class AffordabilitySearchRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'get'>,
    private readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  getStateOptions() {
    return stateOptions
  }

  async getTouristRegionsOptions(query: { state: string }): Promise<TourismRegion[]> {
    const path = this.configService.getApiPaths().affordabilitySearchTouristRegions
    return completeRegions(await this.get<RegionsAnswer>(path, query))
  }

  async getSuburbOptions(query: SuburbsQuery): Promise<SuburbsWithListingCount> {
    const path = this.configService.getApiPaths().affordabilitySearchSuburbs
    return completeSuburbs(await this.get<SuburbsAnswer>(path, query))
  }

  async getSuburbTrendsAndListings(query: SuburbDetailQuery): Promise<SuburbDetailResponse> {
    const path = this.configService.getApiPaths().affordabilitySearchSuburbTrendsAndListings
    return completeSuburbDetail(await this.get<SuburbDetailAnswer>(path, query))
  }

  private async get<Answer>(path: string, queryParams: Record<string, string | number>) {
    const answer = await this.httpService.get<Answer>({ path, queryParams })
    if (isRefusal(answer)) throw new Error(refusalText(answer))
    return answer
  }
}
