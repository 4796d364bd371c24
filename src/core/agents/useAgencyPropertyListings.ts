/*
 * Ties the shared listings hook to one agency. It builds a repository from the shared services and
 * passes on two use cases, one for the first few listings and one for further pages, with the
 * listings that came with the profile. Paging, filter state and events are left to the shared
 * hook.
 */
import { useSharedService } from '../contexts'
import { PropertyListingsRepositoryImpl } from './agent-repositories'
import {
  AgencyPropertyListingsUseCase,
  SeeMoreAgencyListingsUseCase,
} from './profile-listings-use-cases'
import type { AgencyRecord } from './records'
import {
  type ListingsPropertyType,
  type ListingsSaleMethod,
  useProfileListings,
} from './use-profile-listings'

type Options = {
  agencyId: number | string
  agencyProfile: AgencyRecord
  initialSaleMethod: ListingsSaleMethod
  initialPropertyType: ListingsPropertyType
  url: string
}

/** The listings on an agency's profile. */
export function useAgencyPropertyListings({
  agencyId,
  agencyProfile,
  initialSaleMethod,
  initialPropertyType,
  url,
}: Options) {
  const { httpService, configService } = useSharedService()
  // Made anew on each render, which resets nothing: the shared hook keeps no loader in its state.
  const repository = new PropertyListingsRepositoryImpl(httpService, configService)
  return useProfileListings({
    owner: { agencyId },
    listings: agencyProfile.listings,
    initialSaleMethod,
    initialPropertyType,
    firstPage: new AgencyPropertyListingsUseCase(repository),
    furtherPages: new SeeMoreAgencyListingsUseCase(repository),
    dimensions: { agencyId, agencySource: agencyProfile.agencySource },
    url,
  })
}
