import type {
  AffordabilitySearchRepositoryImpl,
  SuburbDetailQuery,
  SuburbsQuery,
} from './affordability-repository'
import type { BoundaryMap } from './boundary-map'

type Repository<Method extends keyof AffordabilitySearchRepositoryImpl> = Pick<
  AffordabilitySearchRepositoryImpl,
  Method
>

export class RetrieveStatesUseCase {
  constructor(private readonly repository: Repository<'getStateOptions'>) {}

  /** Shows the whole country again to a user who comes back to choose another state. */
  execute({
    mapService,
    selectedStateId,
  }: {
    mapService?: BoundaryMap | null
    selectedStateId?: string | null
  }) {
    const states = this.repository.getStateOptions()
    if (mapService && selectedStateId) mapService.fitMapToArea(selectedStateId, mapService, states)
    return states
  }
}

export class RetrieveTouristRegionsUseCase {
  constructor(private readonly repository: Repository<'getTouristRegionsOptions'>) {}

  execute(query: { state: string }) {
    return this.repository.getTouristRegionsOptions(query)
  }
}

export type SuburbsCommand = Omit<SuburbsQuery, 'tourismRegionId'> & {
  touristRegionId: string | number
}

export const RetrieveSuburbsMapper = {
  toSuburbOption: (command: SuburbsCommand): SuburbsQuery => ({
    tourismRegionId: String(command.touristRegionId),
    propertyType: command.propertyType,
    priceTo: command.priceTo,
    ...toRooms(command),
  }),
}

export class RetrieveSuburbsUseCase {
  constructor(private readonly repository: Repository<'getSuburbOptions'>) {}

  execute(command: SuburbsCommand) {
    return this.repository.getSuburbOptions(RetrieveSuburbsMapper.toSuburbOption(command))
  }
}

export type SuburbDetailCommand = Omit<SuburbDetailQuery, 'bedrooms' | 'bathrooms'> & {
  bedrooms?: string
  bathrooms?: string
}

export const SuburbDetailMapper = {
  toSuburbDetail: (command: SuburbDetailCommand): SuburbDetailQuery => ({
    propertyType: command.propertyType,
    suburbId: command.suburbId,
    priceTo: command.priceTo,
    ...toRooms(command),
  }),
}

export class SuburbDetailUseCase {
  constructor(private readonly repository: Repository<'getSuburbTrendsAndListings'>) {}

  execute(command: SuburbDetailCommand) {
    return this.repository.getSuburbTrendsAndListings(SuburbDetailMapper.toSuburbDetail(command))
  }
}

type Rooms = { bedrooms?: number | string; bathrooms?: number | string }

/** Only the rooms that are asked for. */
function toRooms({ bedrooms, bathrooms }: Rooms) {
  const [beds, baths] = [Number(bedrooms), Number(bathrooms)]
  return { ...(beds && { bedrooms: beds }), ...(baths && { bathrooms: baths }) }
}
