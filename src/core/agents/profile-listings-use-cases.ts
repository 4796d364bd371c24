import type { PropertyListingsRepositoryImpl } from './agent-repositories'
import type { ProfileListingsPage, ProfileListingsRequest } from './records'

type Repository<Operation extends keyof PropertyListingsRepositoryImpl> = Pick<
  PropertyListingsRepositoryImpl,
  Operation
>

/** The few listings that an agent's profile shows at first. */
export class AgentPropertyListingsUseCase {
  constructor(private readonly repository: Repository<'getAgentPropertyListings'>) {}

  execute(request: ProfileListingsRequest): Promise<ProfileListingsPage> {
    return this.repository.getAgentPropertyListings(request)
  }
}

/** The pages that follow them. */
export class SeeMoreAgentListingsUseCase extends AgentPropertyListingsUseCase {}

/** The few listings that an agency's profile shows at first. */
export class AgencyPropertyListingsUseCase {
  constructor(private readonly repository: Repository<'getAgencyPropertyListings'>) {}

  execute(request: ProfileListingsRequest): Promise<ProfileListingsPage> {
    return this.repository.getAgencyPropertyListings(request)
  }
}

/** The pages that follow them. */
export class SeeMoreAgencyListingsUseCase extends AgencyPropertyListingsUseCase {}
