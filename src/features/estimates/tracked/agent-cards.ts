import type { Maybe } from '#/core/records/api-record'
import { getProfilePicture } from '#/ui/pictures/agent-pictures'
import type {
  SponsoredAgency,
  TrackedPropertyAgency,
  TrackedPropertyAgent,
  TrackedPropertyDetailRecord,
} from './tracked-property-record'

const textOf = (value: Maybe<string | number>) => (value || value === 0 ? String(value) : '')

const pictureOf = (fileName: Maybe<string>) => (fileName ? getProfilePicture(fileName) : '')

const placeOf = ({ postcode, city, state, lgaName }: TrackedPropertyAgency) => ({
  postcode,
  city,
  state,
  lgaName,
})

/** The agency as the appraisal form takes it. */
const describeAgency = (agency: TrackedPropertyAgency) => ({
  logoFileName: agency.logoFileName,
  brandColour: agency.brandColour,
  brandContrastColour: agency.brandContrastColour,
  agencyId: agency.id,
  agencyName: agency.name,
  agencyProfileLink: agency.url,
  suburbName: agency.suburbName,
  ...placeOf(agency),
})

const describeAgent = (agent: TrackedPropertyAgent, agency: TrackedPropertyAgency) => ({
  id: agent.id,
  agentName: agent.agentFullName,
  agentPhotoFileName: pictureOf(agent.agentPhotoFileName),
  phone: agent.phone ?? '',
  agentUrl: agent.agentUrl ?? '',
  ...(agency.agencySource && { agencySource: agency.agencySource }),
  ...placeOf(agency),
  firstName: agent.firstName,
  lastName: agent.lastName,
})

const getAgentCard = (
  agent: TrackedPropertyAgent,
  agency: TrackedPropertyAgency,
  sponsor: SponsoredAgency,
) => ({
  agencyBanner: {
    brandColorHex: sponsor.agencyBackgroundColor ?? '',
    logoFileName: pictureOf(agency.logoFileName),
    id: agency.id,
  },
  data: {
    title: agent.agentFullName ?? '',
    role: agent.position,
    subtitle: sponsor.agencyName,
    boxOneText: textOf(agent.stats?.soldListingCount),
    boxTwoHeading: 'Total sales',
    boxTwoText: textOf(agent.stats?.totalSoldListingCount),
    isLeadAgent: agent.isPrimaryContact,
    id: agent.id,
  },
  agencyData: describeAgency(agency),
  agentData: describeAgent(agent, agency),
})

const getAgencyCard = (agency: TrackedPropertyAgency) => ({
  agencyBanner: {
    brandColorHex: agency.brandColour ?? '',
    logoFileName: pictureOf(agency.logoFileName),
    id: agency.id,
  },
  data: {
    title: agency.name ?? '',
    subtitle: agency.address,
    boxOneText: textOf(agency.numberOfSoldListings),
    boxTwoHeading: 'For sale',
    boxTwoText: textOf(agency.numberOfBuyListings),
    id: agency.id,
  },
  agencyData: { ...describeAgency(agency), agencySource: agency.agencySource },
})

/** An agent, or else an agency, who could sell the home. */
export type AgentAgencyCard = {
  agencyBanner: ReturnType<typeof getAgencyCard>['agencyBanner']
  data: ReturnType<typeof getAgencyCard>['data'] & {
    role?: Maybe<string>
    isLeadAgent?: Maybe<boolean>
  }
  agencyData: ReturnType<typeof describeAgency> & { agencySource?: Maybe<string> }
  agentData?: ReturnType<typeof describeAgent>
}

/** The agents of the sponsoring agency; where there is none, agencies around the home. */
export function getAgentAgencyCards({
  sponsoredAgency: sponsor,
  agents,
  agencies,
}: TrackedPropertyDetailRecord): AgentAgencyCard[] {
  if (!sponsor) return (agencies ?? []).map(getAgencyCard)
  const agency = agencies?.[0]
  return agency ? (agents ?? []).map((agent) => getAgentCard(agent, agency, sponsor)) : []
}
