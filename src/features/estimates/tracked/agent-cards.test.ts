import { getAgentAgencyCards } from './agent-cards'
import type { TrackedPropertyDetailRecord } from './tracked-property-record'

const agents = [{ id: 1, agentFullName: 'Ann Lee', isPrimaryContact: true }]
const agencies = [{ id: 7, name: 'Lee & Co', brandColour: '#123456', numberOfBuyListings: 0 }]
const sponsoredAgency = { agencyName: 'Lee & Co', agencyBackgroundColor: 'abcdef' }

test.each<[string, TrackedPropertyDetailRecord, string[]]>([
  ['the agents of the sponsor', { sponsoredAgency, agents, agencies }, ['Ann Lee']],
  ['no other agency beside a sponsor without agents', { sponsoredAgency, agencies }, []],
  ['the agencies where nobody pays', { agents, agencies }, ['Lee & Co']],
  ['no agents whose agency is not described', { sponsoredAgency, agents }, []],
  ['nobody', {}, []],
])('shows %s', (_, home, titles) => {
  expect(getAgentAgencyCards(home).map(({ data }) => data.title)).toEqual(titles)
})

test('a card of an agent carries the agency, that of an agency no agent', () => {
  const [agent] = getAgentAgencyCards({ sponsoredAgency, agents, agencies })
  expect(agent).toMatchObject({
    agencyBanner: { id: 7, brandColorHex: 'abcdef' },
    agencyData: { agencyId: 7, agencyName: 'Lee & Co' },
    agentData: { id: 1, agentName: 'Ann Lee' },
  })
  const [agency] = getAgentAgencyCards({ agencies })
  expect(agency).toMatchObject({ data: { boxTwoHeading: 'For sale', boxTwoText: '0' } })
  expect(agency?.agentData).toBeUndefined()
})
