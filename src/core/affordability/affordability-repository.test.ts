import { AffordabilitySearchRepositoryImpl } from './affordability-repository'
import { RetrieveSuburbsUseCase, SuburbDetailUseCase } from './location-use-cases'

const get = jest.fn()
const configService = {
  getApiPaths: () => ({
    affordabilitySearchTouristRegions: 'regions',
    affordabilitySearchSuburbs: 'suburbs',
    affordabilitySearchSuburbTrendsAndListings: 'suburb',
  }),
} as ConstructorParameters<typeof AffordabilitySearchRepositoryImpl>[1]
const repository = new AffordabilitySearchRepositoryImpl({ get }, configService)

test('only the rooms that are asked for are sent', async () => {
  get.mockResolvedValue({ data: {} })
  await new RetrieveSuburbsUseCase(repository).execute({
    touristRegionId: 12,
    propertyType: 'House',
    priceTo: 900_000,
    bedrooms: 3,
  })
  await new SuburbDetailUseCase(repository).execute({
    propertyType: 'House',
    suburbId: '7',
    priceTo: '900000',
    bathrooms: '2',
  })
  const wish = { propertyType: 'House', priceTo: 900_000 }
  expect(get.mock.calls.map(([request]) => request)).toEqual([
    { path: 'suburbs', queryParams: { ...wish, tourismRegionId: '12', bedrooms: 3 } },
    { path: 'suburb', queryParams: { ...wish, priceTo: '900000', suburbId: '7', bathrooms: 2 } },
  ])
})

const loadAll = () => [
  repository.getTouristRegionsOptions({ state: 'vic' }),
  repository.getSuburbOptions({ tourismRegionId: '1', propertyType: 'House', priceTo: 1 }),
  repository.getSuburbTrendsAndListings({ propertyType: 'House', suburbId: '1', priceTo: '1' }),
]

test.each([
  ['fails', () => Promise.reject({ status: 500 })],
  ['is refused', async () => ({ success: false })],
])('a request that %s is not taken for an empty answer', async (_, answer) => {
  get.mockImplementation(answer)
  const outcomes = await Promise.allSettled(loadAll())
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected'])
})

test('what an answer lacks is empty or 0', async () => {
  get.mockResolvedValue({})
  expect(await Promise.all(loadAll())).toMatchObject([
    [],
    { data: { suburbListingCount: { data: [], total: 0 }, totalSuburbs: 0 } },
    { data: { surroundingSuburbs: [], listings: { data: [] }, suburbTrendsMetrics: {} } },
  ])
})

test('records that cannot be drawn are left out, and so is half a box', async () => {
  const kew = { suburbId: 1, suburbName: 'Kew' }
  const suburbs = [{ ...kew, bboxCoordinates: [[145, -37], [145]] }, { suburbId: 2 }]
  const home = { id: 1, location: { lat: -37, lon: 145 } }
  get.mockResolvedValue({
    data: {
      tourismRegions: [{ id: 1 }, { tourismRegionName: 'Hume' }],
      suburbListingCount: { data: suburbs },
      surroundingSuburbs: [{ suburbName: 'Hawthorn' }],
      listings: { data: [home, { id: 2, location: { lat: -37 } }, { location: home.location }] },
    },
  })
  expect(await Promise.all(loadAll())).toMatchObject([
    [],
    { data: { suburbListingCount: { data: [{ ...kew, bboxCoordinates: [] }] } } },
    { data: { surroundingSuburbs: [], listings: { data: [home] } } },
  ])
})
