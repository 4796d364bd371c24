/*
 * Ties the shared listings hook to one agent, with the agent's own use cases for the first few
 * listings and for further pages. Paging, filter state and events are left to the shared hook.
 */
import { useSharedService } from '../contexts'
import { PropertyListingsRepositoryImpl } from './agent-repositories'
import {
  AgentPropertyListingsUseCase,
  SeeMoreAgentListingsUseCase,
} from './profile-listings-use-cases'
import type { AgentRecord } from './records'
import { type ListingsSaleMethod, useProfileListings } from './use-profile-listings'

type Options = {
  agentId: number | string
  agentProfile: AgentRecord
  initialSaleMethod: ListingsSaleMethod
  url: string
}

/** The listings on an agent's profile. */
export function useAgentPropertyListings({
  agentId,
  agentProfile,
  initialSaleMethod,
  url,
}: Options) {
  const { httpService, configService } = useSharedService()
  const repository = new PropertyListingsRepositoryImpl(httpService, configService)
  // Requests are limited by the agent's id alone; the agency's id and source go only into the
  // events. No property type is passed, so the list starts with "all".
  return useProfileListings({
    owner: { agentId },
    listings: agentProfile.listings,
    initialSaleMethod,
    firstPage: new AgentPropertyListingsUseCase(repository),
    furtherPages: new SeeMoreAgentListingsUseCase(repository),
    dimensions: {
      agentId,
      agencyId: agentProfile.agencyId,
      agencySource: agentProfile.agencyDetail?.agencySource,
    },
    url,
  })
}
