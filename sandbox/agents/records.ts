import type { AgencyRecord, AgentAgency, AgentRecord } from '#/core/agents/records'
import { type Agency, type Agent, agentLink } from '../country/agencies'
import { randomFrom } from '../country/random'
import { inHtml, placeFields } from '../search/listing-record'

export const agencyFields = (agency: Agency): AgentAgency => ({
  id: agency.id,
  name: inHtml(agency.name),
  slug: agency.slug,
  logoFileName: agency.logoFileName,
  brandColour: agency.brandColour,
  brandContrastColour: agency.contrastColour,
  ...placeFields(agency.place),
  agencySource: agency.source,
  listingSource: agency.source,
})

export const officeAddress = ({ address, place }: Agency) =>
  `${address}, ${place.name}, ${place.state} ${place.postcode}`

export const agencyRecord = (agency: Agency): AgencyRecord => ({
  ...agencyFields(agency),
  id: agency.id,
  address: officeAddress(agency),
})

const POSITIONS = [
  'Sales Agent',
  'Senior Sales Agent',
  'Sales Consultant',
  'Property Manager',
  'Licensed Estate Agent',
  '',
]

/** The first of an office leads it. */
const positionOf = ({ id }: Agent) =>
  id % 100 === 1 ? 'Director' : randomFrom(`position ${id}`).pick(POSITIONS)

const hasPhoto = ({ id }: Agent) => id % 9 !== 4

export const agentRecord = (agent: Agent): AgentRecord => ({
  id: agent.id,
  firstName: agent.firstName,
  lastName: inHtml(agent.lastName),
  position: positionOf(agent),
  ...(hasPhoto(agent) && { agentPhotoFileName: agent.photoFileName }),
  url: agentLink(agent),
  mobile: agent.mobile,
  agencyId: agent.agency.id,
})
