/*
 * Reshapes an agent record into agent fields with a nested `agencyDetail`, putting empty strings
 * where optional texts are missing.
 */
import type { AgentRecord } from '#/core/agents/records'
import { UrlService } from '#/urls'
import { getAgentName } from './agent-name'

/** An agent of the results as the appraisal form takes one. */
export function getAppraisalAgent({ agency, ...agent }: AgentRecord) {
  // An agent without an agency still gets a profile link, built from these defaults. They replace
  // `undefined` only, not `null`. `agencyDetail.agencyId` comes from the agent instead.
  const { id: agencyId = 0, slug: agencySlug = '', agencySource } = agency ?? {}
  return {
    id: agent.id,
    agentName: getAgentName(agent),
    agentPhotoFileName: agent.agentPhotoFileName ?? '',
    phone: agent.mobile ?? '',
    agentUrl: agent.url ?? '',
    agencyName: agency?.name ?? '',
    ...(agencySource && { agencySource }),
    agencyDetail: {
      logoFileName: agency?.logoFileName ?? '',
      brandColour: agency?.brandColour ?? '',
      brandContrastColour: agency?.brandContrastColour ?? '',
      agencyId: agent.agencyId,
      agencyProfileLink: UrlService.AgencyDetails.getAgencyUrlFromData({ agencyId, agencySlug }),
    },
  }
}
