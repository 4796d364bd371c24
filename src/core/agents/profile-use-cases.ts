import type { AgencyDetailRepositoryImpl, AgentProfileRepositoryImpl } from './agent-repositories'
import type { AgencyRecord, AgentRecord, ProfileRequest } from './records'

export class AgencyDetailUseCase {
  constructor(private readonly repository: Pick<AgencyDetailRepositoryImpl, 'getAgencyDetails'>) {}

  execute(request: ProfileRequest): Promise<AgencyRecord | undefined> {
    return this.repository.getAgencyDetails(request)
  }
}

export class AgentProfileUseCase {
  constructor(private readonly repository: Pick<AgentProfileRepositoryImpl, 'getAgentProfile'>) {}

  execute(request: ProfileRequest): Promise<AgentRecord | undefined> {
    return this.repository.getAgentProfile(request)
  }
}
