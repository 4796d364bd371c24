import { AgentAgencySearchUseCase } from './agent-agency-search-use-case'
import { FindAgentSearchRepositoryImpl } from './agent-repositories'
import type { EAgentAgencyTab } from './enums'
import type { AgentAgencySearchRequest } from './records'
import { SearchSuggestionUseCase } from './search-suggestions'
import { type SearchChoice, SearchUseCase } from './search-use-case'

const paths = { agentSearchResult: 'agents', agencySearchResult: 'agencies' }

function setUp(data: unknown = {}) {
  const get = jest.fn(async (_request: object) => ({ data }))
  const repository = new FindAgentSearchRepositoryImpl(
    { get, post: jest.fn() } as never,
    { getApiPaths: () => paths } as never,
  )
  const trackSearchSelection = jest.fn()
  const customToaster = jest.fn()
  const search = new AgentAgencySearchUseCase(
    repository,
    { customToaster },
    { trackSearchSelection },
  )
  return { get, repository, search, trackSearchSelection }
}

const richmond = { suburbNameSlug: 'richmond', postcode: '3121', state: 'VIC' }
const place = 'suburbNameSlug=richmond&postcode=3121&state=VIC'

it.each<[AgentAgencySearchRequest, string]>([
  [
    { ...richmond, activeTab: 'agents', propertyTypes: ['House', 'Apartment & Unit'], page: 2 },
    `agents?${place}&propertyTypes%5B%5D=House&propertyTypes%5B%5D=Apartment+%26+Unit&page=2&size=10`,
  ],
  [
    { ...richmond, activeTab: 'agencies', propertyTypes: [], sort: 'sold', page: 0 },
    `agencies?${place}&page=1&size=10&sort=sold`,
  ],
])('asks for a page of results %#', async (request, path) => {
  const { get, search, trackSearchSelection } = setUp()
  await search.execute(request)
  expect(get).toHaveBeenCalledWith({ path })
  expect(trackSearchSelection).not.toHaveBeenCalled()
})

it('searches no list that there is not', async () => {
  const { get, search } = setUp()
  const request = { ...richmond, activeTab: 'suburbs' as EAgentAgencyTab }
  await expect(search.execute(request)).rejects.toThrow('Invalid tab type')
  expect(get).not.toHaveBeenCalled()
})

it.each<[SearchChoice, EAgentAgencyTab | undefined, string | undefined]>([
  [
    { type: 'SUBURB', suburbName: 'St Kilda', state: 'VIC', postcode: '3182' },
    undefined,
    '/real-estate-agents/st-kilda-vic-3182/',
  ],
  [
    { type: 'SUBURB', suburbName: 'St Kilda', state: 'VIC', postcode: '3182' },
    'agencies',
    '/real-estate-agencies/st-kilda-vic-3182/',
  ],
  [{ type: 'AGENCY', slug: 'barramoor', _id: 5 }, 'agents', '/real-estate-agency/barramoor-5/'],
  [
    { type: 'AGENT', firstName: 'Mia', lastName: 'Quorn', _id: '77' },
    undefined,
    '/agent-profile/mia-quorn-77/',
  ],
  [{ suburbName: 'St Kilda' }, undefined, undefined],
])('reports a choice and hands on its page %#', async (choice, tab, url) => {
  const navigateTo = jest.fn()
  const trackSearchSelection = jest.fn()
  const search = new SearchUseCase({ navigateTo }, { trackSearchSelection })
  await search.execute(choice, { state: 'VIC' }, 'page', tab)
  expect(trackSearchSelection).toHaveBeenCalledWith({ state: 'VIC' }, 'page')
  expect(navigateTo.mock.calls).toEqual(url ? [[url]] : [])
})

it('counts the suggestions through their groups and leaves out empty ones', async () => {
  const agencies = [1, 2].map((id) => ({ id, displayText: `Agency ${id}` }))
  const agents = [{ id: 3, displayText: 'Mia Quorn' }]
  const { repository } = setUp({ locations: [], agencies, agents })
  const groups = await new SearchSuggestionUseCase(repository).execute({ searchKeyword: ' mi' })
  expect(
    groups.map(({ groupLabel, optionsList }) => [
      groupLabel,
      optionsList.map(({ optionIndex }) => optionIndex),
    ]),
  ).toEqual([
    ['Agency', [0, 1]],
    ['Agent', [2]],
  ])
})
