import { AgencyDetailRepositoryImpl, AgentProfileRepositoryImpl } from './agent-repositories'
import { AgencyDetailUseCase, AgentProfileUseCase } from './profile-use-cases'

test.each([
  [undefined, undefined],
  [{ phone: '03 9000 0000' }, undefined],
  [{ id: 0 }, undefined],
  [{ id: 7 }, 7],
])('the profile in an answer of %j has the id %s', async (data, id) => {
  const http = { get: async () => ({ data }) } as never
  const config = { getApiPaths: () => ({}) } as never
  const request = { id: 7, mapWidth: '375', mapHeight: '281' }
  const agency = new AgencyDetailUseCase(new AgencyDetailRepositoryImpl(http, config))
  const agent = new AgentProfileUseCase(new AgentProfileRepositoryImpl(http, config))
  expect((await agency.execute(request))?.id).toBe(id)
  expect((await agent.execute(request))?.id).toBe(id)
})
