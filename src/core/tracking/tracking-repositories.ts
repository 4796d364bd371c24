import type { ConfigPort, HttpPort } from '../ports'
import type { TrackPropertyRequest, TrackPropertyResult } from './records'

type Http = Pick<HttpPort, 'get' | 'post' | 'delete'>
type Config = Pick<ConfigPort, 'getApiPaths'>

type Tracked = { trackId: number }

/** The request itself has told the user. */
const failed = (err: unknown) => ({ err })

export class TrackPropertyRepository {
  constructor(
    private readonly httpService: Http,
    private readonly configService: Config,
  ) {}

  getAllTrackProperties<Data>(): Promise<TrackPropertyResult<Data>> {
    return this.httpService.get<TrackPropertyResult<Data>>({ path: this.path }).catch(failed)
  }

  addTrackProperty(body: TrackPropertyRequest) {
    return this.httpService.post<TrackPropertyResult<string | Partial<Tracked>> | undefined>({
      path: this.path,
      body,
    })
  }

  removeTrackProperty(body: Tracked): Promise<TrackPropertyResult> {
    return this.httpService.delete<TrackPropertyResult>({ path: this.path, body }).catch(failed)
  }

  private get path() {
    return this.configService.getApiPaths().trackProperty
  }
}

export class TrackPropertyDetailRepository {
  constructor(
    private readonly httpService: Pick<Http, 'get'>,
    private readonly configService: Config,
  ) {}

  getTrackPropertyDetail<Data>(queryParams: Tracked): Promise<TrackPropertyResult<Data>> {
    const path = this.configService.getApiPaths().trackPropertyDetail
    return this.httpService.get<TrackPropertyResult<Data>>({ path, queryParams }).catch(failed)
  }
}
