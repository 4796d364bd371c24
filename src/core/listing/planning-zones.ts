import type { ConfigPort, HttpPort } from '../ports'
import type { ApiAnswer } from '../records'

/** What may be built at an address. */
export class GovernmentPlaningAndZoneRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'get'>,
    private readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  getGovPlaningAndZones(queryParams: object) {
    const path = this.configService.getApiPaths().govPlaningAndZones
    return this.httpService.get<ApiAnswer<unknown>>({ path, queryParams })
  }
}

export class GovernmentPlaningAndZoneService {
  constructor(
    private readonly repo: Pick<GovernmentPlaningAndZoneRepositoryImpl, 'getGovPlaningAndZones'>,
  ) {}

  getGovPlaningAndZones(queryParams: object) {
    return this.repo.getGovPlaningAndZones(queryParams)
  }
}

declare module '#/core/registry' {
  interface Services {
    GovernmentPlaningAndZonesRepository: GovernmentPlaningAndZoneRepositoryImpl
    GovernmentPlaningAndZoneService: GovernmentPlaningAndZoneService
  }
}
