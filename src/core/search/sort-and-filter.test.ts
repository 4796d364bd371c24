import { BoundingBoxService } from '../map/bounding-box-service'
import type { GeoSpatialPort, SrAnalyticsPort } from '../ports'
import type { SearchRequest, SearchResponseBody } from '../records'
import { startValues } from '../state/values'
import type { ListingSrRepositoryImpl } from './listing-sr-repository'
import { OnSeeAllToggleUseCase } from './see-all-use-cases'
import { ApplySortUseCase } from './sort-and-filter-use-cases'
import type { SortFilterRequest } from './sort-filter-handler'

const street = { streetName: 'HIGH ST', suburbName: 'kew', state: 'vic', postcode: '3101' }
const shown = { ...startValues.listingSrResponse, streetESRecords: [street] }
const kew = { state: 'vic', suburbName: 'Kew', suburbNameSlug: 'kew', postcode: '3101' }
const balwyn = { groupId: 'suburb', displayName: '', value: { ...kew, suburbName: 'Balwyn' } }
const box = {
  topLeftLatitude: -37.7,
  topLeftLongitude: 144.9,
  bottomRightLatitude: -37.9,
  bottomRightLongitude: 145.1,
}

function createUseCase(
  UseCase: typeof ApplySortUseCase | typeof OnSeeAllToggleUseCase,
  answer: Partial<SearchResponseBody> = { success: true, data: shown },
) {
  const steps: [step: string, detail: unknown][] = []
  const post = (path: string) => async (body: SearchRequest) => {
    steps.push([path, body])
    return answer
  }
  const repository = {
    getSearchResultsByLocation: post('places'),
    getListingsByGridIds: post('area'),
  }
  const analytics: Partial<SrAnalyticsPort> = {
    trackFilterSearchInteraction: (_filters, locations) => steps.push(['filter event', locations]),
    processPageViewEvents: (_device, _filters, _data, url) => steps.push(['page view', url]),
    trackSeeAllButtonInteraction: () => steps.push(['see-all event', undefined]),
  }
  const useCase = new UseCase(
    repository as Partial<ListingSrRepositoryImpl> as ListingSrRepositoryImpl,
    { addLocationToRecentSearches: (tab) => steps.push(['remembered', tab]) },
    { handleRecentlyViewedUpdates: (response) => response },
    { customToaster: (message, type) => steps.push([`${type} toast`, message]) },
    new BoundingBoxService(),
    {} as GeoSpatialPort,
    analytics as SrAnalyticsPort,
  )
  return { useCase, steps }
}

const request = (filters: Partial<SortFilterRequest['filters']>): SortFilterRequest => ({
  filters: { saleMethod: ['Lease'], sort: 'price-asc', pageType: 'listing', zoom: 14, ...filters },
  fromModuleType: 'HOME',
  listingSrResponse: shown,
})

it('searches the chosen places when the filters name any', async () => {
  const { useCase, steps } = createUseCase(ApplySortUseCase)
  const result = await useCase.execute({
    ...request({ locations: [kew] }),
    selectedLocations: [balwyn],
  })
  const locations = [{ ...kew, suburbName: 'Balwyn', suburbNameSlug: 'balwyn' }]
  const url = '/for-rent/vic/in-kew-3101/?sort=price-asc'
  expect(steps).toEqual([
    [
      'filter event',
      [{ state: 'VIC', streetName: 'High St', suburbName: 'Kew', postcode: '3101' }],
    ],
    ['places', { saleMethod: ['Lease'], sort: 'price-asc', page: 1, locations }],
    ['page view', url],
    ['remembered', 'Rent'],
  ])
  expect(result).toMatchObject({ url, filters: { page: 1, locations } })
  expect(result?.filters).not.toHaveProperty('pageType')
})

it('searches the area of the map when the filters name no place', async () => {
  const { useCase, steps } = createUseCase(ApplySortUseCase)
  const result = await useCase.execute(request({ locations: [], ...box }))
  expect(steps[1]).toEqual([
    'area',
    { saleMethod: ['Lease'], sort: 'price-asc', zoom: 14, page: 1, ...box },
  ])
  expect(steps.map(([step]) => step)).toEqual(['filter event', 'area', 'page view'])
  expect(result?.filters).toStrictEqual({
    saleMethod: ['Lease'],
    sort: 'price-asc',
    page: 1,
    ...box,
  })
})

it.each([
  ['places', { locations: [kew] }],
  ['area', box],
])('neither reports nor remembers homes of the %s that are not shown', async (path, where) => {
  const { useCase, steps } = createUseCase(ApplySortUseCase)
  await useCase.execute({ ...request(where), whenShown: () => undefined })
  expect(steps.map(([step]) => step)).toEqual(['filter event', path])
})

it('reports the estimates that were asked for, and no search', async () => {
  const { useCase, steps } = createUseCase(OnSeeAllToggleUseCase)
  await useCase.execute(request({ locations: [kew] }))
  expect(steps.map(([step]) => step)).toEqual(['places', 'see-all event'])
})

it('tells of a refused search in the area, and fails for one of places', async () => {
  const refusal = { success: false, message: 'Too wide' }
  const area = createUseCase(ApplySortUseCase, refusal)
  await expect(area.useCase.execute(request(box))).resolves.toBeUndefined()
  expect(area.steps.at(-1)).toEqual(['error toast', 'Too wide'])

  const places = createUseCase(ApplySortUseCase, refusal)
  await expect(places.useCase.execute(request({ locations: [kew] }))).rejects.toThrow('Too wide')
  await expect(places.useCase.execute(request({}))).rejects.toThrow('URL not generated')
})

it.each([
  ['places', { locations: [kew] }],
  ['area', box],
])('tells in a toast that is seen when "See all" is refused for the %s', async (_, where) => {
  const { useCase, steps } = createUseCase(OnSeeAllToggleUseCase, { success: false })
  await expect(useCase.execute(request(where))).resolves.toBeUndefined()
  expect(steps.at(-1)).toEqual(['refusal toast', 'Something went wrong!'])
})
