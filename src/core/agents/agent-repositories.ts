import type { ConfigPort, HttpPort } from '../ports'
import type { LocationRecord, Sent } from '../records'
import { given } from '../records'
import {
  completeAgency,
  completeAgencyResults,
  completeAgent,
  completeAgentResults,
  completeProfileListings,
  completeSuggestions,
} from './answers'
import type {
  AgencyEnquiryBody,
  AgencyRecord,
  AgencySearchResultPage,
  AgentAgencyAppraisalBody,
  AgentAgencySearchQuery,
  AgentEnquiryBody,
  AgentRecord,
  AgentSearchResultPage,
  AppraisalAnswer,
  FindAgentSuggestionResponse,
  OrbelAppraisalBody,
  ProfileListingRecord,
  ProfileListingsPage,
  ProfileListingsRequest,
  ProfileRequest,
} from './records'

type Config = Pick<ConfigPort, 'getApiPaths'>
type Data<Content> = { data?: Sent<Content> }

/** The shortest text that is searched for. */
const SHORTEST_KEYWORD = 2

export class FindAgentSearchRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'get' | 'post'>,
    private readonly configService: Config,
  ) {}

  async getSearchSuggestionsBySearchKeyWord({
    searchKeyword,
  }: {
    searchKeyword: string
  }): Promise<FindAgentSuggestionResponse> {
    const searchText = searchKeyword.trimStart()
    if (searchText.length < SHORTEST_KEYWORD) return { locations: [], agencies: [], agents: [] }
    const { data } = await this.httpService.get<Data<FindAgentSuggestionResponse>>({
      path: this.configService.getApiPaths().findAgentSearchSuggestion,
      queryParams: { searchText },
    })
    return completeSuggestions(data)
  }

  /** Addresses of single homes. */
  async getPropertySearchSuggestionsBySearchKeyWord({
    searchKeyword,
  }: {
    searchKeyword: string
  }): Promise<LocationRecord[]> {
    const { data } = await this.httpService.post<{ data?: LocationRecord[] }>({
      path: this.configService.getApiPaths().findPropertySearchSuggestion,
      body: {
        searchText: searchKeyword,
        scope: {
          excludeLocations: true,
          excludeStreets: true,
          excludeProperties: false,
          excludeProject: true,
          excludeSchool: true,
        },
      },
    })
    if (!Array.isArray(data)) throw new Error('The address search gave no list')
    return data
  }

  async getAgencySearchData(query: AgentAgencySearchQuery): Promise<AgencySearchResultPage> {
    const path = getApiUrl(this.configService.getApiPaths().agencySearchResult, query)
    const { data } = await this.httpService.get<Data<AgencySearchResultPage>>({ path })
    return completeAgencyResults(given(data))
  }

  async getAgentSearchData(query: AgentAgencySearchQuery): Promise<AgentSearchResultPage> {
    const path = getApiUrl(this.configService.getApiPaths().agentSearchResult, query)
    const { data } = await this.httpService.get<Data<AgentSearchResultPage>>({ path })
    return completeAgentResults(given(data))
  }
}

/** The server reads a list only from repeated keys with brackets. */
function getApiUrl(path: string, query: AgentAgencySearchQuery): string {
  const { suburbNameSlug, postcode, state, propertyTypes = [], page, size, sort } = query
  const params = new URLSearchParams()
  params.append('suburbNameSlug', suburbNameSlug)
  params.append('postcode', postcode)
  params.append('state', state)
  for (const type of propertyTypes) params.append('propertyTypes[]', type)
  if (page) params.append('page', String(page))
  if (size) params.append('size', String(size))
  if (sort) params.append('sort', sort)
  return `${path}?${params}`
}

export class PropertyListingsRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'get'>,
    private readonly configService: Config,
  ) {}

  getAgentPropertyListings(query: ProfileListingsRequest): Promise<ProfileListingsPage> {
    return this.getListings(this.configService.getApiPaths().agentListings, query)
  }

  getAgencyPropertyListings(query: ProfileListingsRequest): Promise<ProfileListingsPage> {
    return this.getListings(this.configService.getApiPaths().agencyListings, query)
  }

  private async getListings(path: string, queryParams: ProfileListingsRequest) {
    const { data } = await this.httpService.get<
      Data<{ listings: ProfileListingRecord[]; total: number }>
    >({ path, queryParams })
    const { listings, total } = given(data)
    return completeProfileListings({ data: listings, total })
  }
}

export class AgencyDetailRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'get'>,
    private readonly configService: Config,
  ) {}

  async getAgencyDetails(queryParams: ProfileRequest): Promise<AgencyRecord | undefined> {
    const path = this.configService.getApiPaths().agencyDetail
    const { data } = await this.httpService.get<Data<AgencyRecord>>({ path, queryParams })
    return data?.id ? completeAgency({ ...data, id: data.id }) : undefined
  }
}

export class AgentProfileRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'get'>,
    private readonly configService: Config,
  ) {}

  async getAgentProfile(queryParams: ProfileRequest): Promise<AgentRecord | undefined> {
    const path = this.configService.getApiPaths().agentDetail
    const { data } = await this.httpService.get<Data<AgentRecord>>({ path, queryParams })
    return data?.id ? completeAgent({ ...data, id: data.id }) : undefined
  }
}

/** Enquiries and appraisal requests, to agents and agencies and from estimate pages. */
export class SendEnquiryRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'post'>,
    private readonly configService: Config,
  ) {}

  sendAgencyEnquiry(body: AgencyEnquiryBody) {
    const path = this.configService.getApiPaths().sendEnquiry
    return this.httpService.post<unknown>({ path, body })
  }

  sendAgentEnquiry(body: AgentEnquiryBody) {
    const path = this.configService.getApiPaths().sendAgentEnquiry
    return this.httpService.post<unknown>({ path, body })
  }

  sendAppraisal(body: OrbelAppraisalBody) {
    const path = this.configService.getApiPaths().orbelAppraisalEnquiry
    return this.httpService.post<AppraisalAnswer>({ path, body })
  }

  sendAgentAgencyAppraisal(body: AgentAgencyAppraisalBody) {
    const path = this.configService.getApiPaths().sendAgentAgencyAppraisal
    return this.httpService.post<AppraisalAnswer>({ path, body })
  }
}
