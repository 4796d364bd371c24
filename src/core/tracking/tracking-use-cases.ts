import type { TrackPropertyRequest } from './records'
import type {
  TrackPropertyDetailRepository,
  TrackPropertyRepository,
} from './tracking-repositories'

export class AddTrackPropertyUseCase {
  constructor(private readonly repository: Pick<TrackPropertyRepository, 'addTrackProperty'>) {}

  execute(body: TrackPropertyRequest) {
    return this.repository.addTrackProperty(body)
  }
}

export class GetAllTrackedPropertiesUseCase {
  constructor(
    private readonly repository: Pick<TrackPropertyRepository, 'getAllTrackProperties'>,
  ) {}

  execute<Data>() {
    return this.repository.getAllTrackProperties<Data>()
  }
}

export class RemoveTrackPropertyUseCase {
  constructor(private readonly repository: Pick<TrackPropertyRepository, 'removeTrackProperty'>) {}

  execute(tracked: { trackId: number }) {
    return this.repository.removeTrackProperty(tracked)
  }
}

export class GetTrackPropertyDetailUseCase {
  constructor(
    private readonly repository: Pick<TrackPropertyDetailRepository, 'getTrackPropertyDetail'>,
  ) {}

  execute<Data>(tracked: { trackId: number }) {
    return this.repository.getTrackPropertyDetail<Data>(tracked)
  }
}
