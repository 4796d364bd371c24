import type { ConfigPort, HttpPort } from '../ports'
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

const noSuburbs: SuburbsWithListingCount = {
  data: { suburbListingCount: { data: [], total: 0 }, totalSuburbs: 0 },
}

export class AffordabilitySearchRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'get'>,
    private readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  getStateOptions() {
    return stateOptions
  }

  /** Gives no regions when the request fails; it tells the user itself. */
  async getTouristRegionsOptions(queryParams: { state: string }): Promise<TourismRegion[]> {
    const path = this.configService.getApiPaths().affordabilitySearchTouristRegions
    try {
      const answer = await this.httpService.get<{ data: { tourismRegions?: TourismRegion[] } }>({
        path,
        queryParams,
      })
      return answer.data.tourismRegions ?? []
    } catch {
      return []
    }
  }

  /** A failed request gives a region without suburbs, of which there are none. */
  async getSuburbOptions(queryParams: SuburbsQuery): Promise<SuburbsWithListingCount> {
    const path = this.configService.getApiPaths().affordabilitySearchSuburbs
    try {
      return await this.httpService.get<SuburbsWithListingCount>({ path, queryParams })
    } catch {
      return noSuburbs
    }
  }

  getSuburbTrendsAndListings(queryParams: SuburbDetailQuery): Promise<SuburbDetailResponse> {
    const path = this.configService.getApiPaths().affordabilitySearchSuburbTrendsAndListings
    return this.httpService.get<SuburbDetailResponse>({ path, queryParams })
  }
}
