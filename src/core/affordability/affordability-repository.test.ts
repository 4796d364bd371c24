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

test('a refused request gives no regions and no suburbs, but is told for a single suburb', async () => {
  get.mockRejectedValue({ status: 500 })
  expect(await repository.getTouristRegionsOptions({ state: 'vic' })).toEqual([])
  const query = { tourismRegionId: '1', propertyType: 'House', priceTo: 1 }
  expect(await repository.getSuburbOptions(query)).toEqual({
    data: { suburbListingCount: { data: [], total: 0 }, totalSuburbs: 0 },
  })
  const detail = { propertyType: 'House', suburbId: '1', priceTo: '1' }
  await expect(repository.getSuburbTrendsAndListings(detail)).rejects.toEqual({ status: 500 })
})
