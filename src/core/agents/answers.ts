import { entriesWith, type Sent } from '../records'
import type {
  AgencyRecord,
  AgencySearchResultPage,
  AgentRecord,
  AgentSearchResultPage,
  FindAgentSuggestionResponse,
  ProfileListingRecord,
} from './records'

// Answers about agents as the screens rely on them. What has no id cannot be opened, and is left out.

export const completeSuggestions = ({
  locations,
  agencies,
  agents,
}: Sent<FindAgentSuggestionResponse> = {}): FindAgentSuggestionResponse => ({
  locations: entriesWith(locations, 'displayText'),
  agencies: entriesWith(agencies, 'id', 'displayText'),
  agents: entriesWith(agents, 'id', 'displayText'),
})

export const completeAgentResults = ({
  agents,
  ...results
}: Sent<AgentSearchResultPage>): AgentSearchResultPage => ({
  ...results,
  agents: agents && pageOf(agents, completeAgent),
})

export const completeAgencyResults = ({
  agencies,
  premiumAgencies,
  ...results
}: Sent<AgencySearchResultPage>): AgencySearchResultPage => ({
  ...results,
  agencies: agencies && pageOf(agencies, completeAgency),
  premiumAgencies: premiumAgencies && entriesWith(premiumAgencies, 'id').map(completeAgency),
})

type Identified<Whole> = Sent<Whole> & { id: number }

export const completeAgent = ({ listings, ...agent }: Identified<AgentRecord>): AgentRecord => ({
  ...agent,
  listings: listings && completeProfileListings(listings),
})

export const completeAgency = ({
  agents,
  listings,
  topPerformingSuburbs,
  ...agency
}: Identified<AgencyRecord>): AgencyRecord => ({
  ...agency,
  topPerformingSuburbs: topPerformingSuburbs && entriesWith(topPerformingSuburbs, 'suburbName'),
  agents: agents && pageOf(agents, completeAgent),
  listings: listings && completeProfileListings(listings),
})

export const completeProfileListings = (page: {
  data?: Sent<ProfileListingRecord>[]
  total?: number
}) => pageOf(page, (listing): ProfileListingRecord => listing)

function pageOf<Entry extends { id?: number }, Whole>(
  { data = [], total }: { data?: Entry[]; total?: number },
  complete: (entry: Entry & { id: number }) => Whole,
) {
  const entries = data.flatMap((entry) =>
    entry.id === undefined ? [] : [complete({ ...entry, id: entry.id })],
  )
  return { data: entries, total: total ?? entries.length }
}
