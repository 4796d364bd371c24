import { EGroupIcon } from '../enums'
import type { LocationRecord } from '../records'
import type { FindAgentSearchRepositoryImpl } from './agent-repositories'
import { EGroupType } from './enums'
import type { FindAgentSuggestion, FindAgentSuggestionResponse } from './records'

export type SuggestionOption = {
  id: string
  displayText: string
  /** Counted through all groups, from 0. */
  optionIndex: number
  data: FindAgentSuggestion
}

export type SuggestionGroup = {
  groupId: EGroupType
  groupLabel: string
  groupIconType: EGroupIcon
  optionsList: SuggestionOption[]
}

export const GroupSearchSuggestionMapper = {
  /** Groups without a match are left out. */
  toPresentation({ locations, agencies, agents }: FindAgentSuggestionResponse): SuggestionGroup[] {
    const { locationPin, building } = EGroupIcon
    const groups: SuggestionGroup[] = [
      {
        groupIconType: locationPin,
        groupId: EGroupType.SUBURB,
        groupLabel: 'Location',
        optionsList: locations.map((location, index) => ({
          id: String(location.locationId),
          displayText: location.displayText,
          optionIndex: index,
          data: { ...location, type: EGroupType.SUBURB },
        })),
      },
      {
        groupIconType: building,
        groupId: EGroupType.AGENCY,
        groupLabel: 'Agency',
        optionsList: agencies.map((agency, index) => ({
          id: String(agency.id),
          displayText: agency.displayText,
          optionIndex: locations.length + index,
          data: { ...agency, type: EGroupType.AGENCY },
        })),
      },
      {
        groupIconType: building,
        groupId: EGroupType.AGENT,
        groupLabel: 'Agent',
        optionsList: agents.map((agent, index) => ({
          id: String(agent.id),
          displayText: agent.displayText,
          optionIndex: locations.length + agencies.length + index,
          data: { ...agent, type: EGroupType.AGENT },
        })),
      },
    ]
    return groups.filter(({ optionsList }) => optionsList.length > 0)
  },
}

type Keyword = { searchKeyword: string }

/** Suburbs, agencies and agents for a text, by kind. */
export class SearchSuggestionUseCase {
  constructor(
    private readonly repository: Pick<
      FindAgentSearchRepositoryImpl,
      'getSearchSuggestionsBySearchKeyWord'
    >,
  ) {}

  async execute(keyword: Keyword): Promise<SuggestionGroup[]> {
    const answer = await this.repository.getSearchSuggestionsBySearchKeyWord(keyword)
    return GroupSearchSuggestionMapper.toPresentation(answer)
  }
}

/** Addresses of single homes for a text. */
export class PropertySearchSuggestionUseCase {
  constructor(
    private readonly repository: Pick<
      FindAgentSearchRepositoryImpl,
      'getPropertySearchSuggestionsBySearchKeyWord'
    >,
  ) {}

  execute(keyword: Keyword): Promise<LocationRecord[]> {
    return this.repository.getPropertySearchSuggestionsBySearchKeyWord(keyword)
  }
}
