import { AnalyticsManagerService } from '../analytics/analytics-manager-service'
import { InMemoryCacheService } from '../listing/in-memory-cache-service'
import { RecentSearchService } from '../listing/recent-search-service'
import { RecentlyViewService } from '../listing/recently-view-service'
import type {
  ApiPaths,
  ConfigPort,
  HttpBody,
  HttpPort,
  SrAnalyticsPort,
  StoragePort,
} from '../ports'
import type { ListingFilter, LocationRecord, SelectedLocation } from '../records'
import { startValues } from '../state/values'
import { ListingSrRepositoryImpl } from './listing-sr-repository'
import type { LocationChange } from './location-change'
import { LocationChangeUseCase } from './location-change-use-case'

const kew: LocationRecord = {
  locationType: 'suburb',
  suburbName: 'Kew',
  state: 'VIC',
  postcode: '3101',
}
const pins = [7, 8].map((id) => ({ id, isListing: true as const, entityType: 'listing' as const }))
const results = { ...startValues.listingSrResponse, pins, pinsTotal: 2, locationESRecords: [kew] }

/** Everything around the search, in the order in which it was used. */
function createSearch(answer: () => unknown = () => ({ success: true, data: results })) {
  const steps: [step: string, detail: unknown][] = []
  const stored = new Map([['__halvo_recently_viewed_new', '[{"id":8}]']])
  const http: Partial<HttpPort> = {
    post: async <Answer>({ path, body }: HttpBody) => {
      steps.push([path, body])
      return answer() as Answer
    },
  }
  const paths: Partial<ApiPaths> = { searchListingsByLocation: 'by-location' }
  const config = { getApiPaths: () => paths } as ConfigPort
  const storage = {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => {
      stored.set(key, value)
    },
  } as StoragePort
  const analytics: Partial<SrAnalyticsPort> = {
    trackFilterSearchInteraction: (_filters, _locations, keyword) => {
      steps.push(['filter event', keyword])
    },
    processPageViewEvents: (_device, _filters, _data, url) => {
      steps.push(['page view', url])
      throw new Error('Reports must not stop a search')
    },
    trackProjectDetailInteraction: () => {
      steps.push(['project event', undefined])
    },
  }
  const pageType = new AnalyticsManagerService('ListingSr')
  const subscriber = { isLoggedIn: () => false, addPropertyToRecentlyViewed: async () => ({}) }
  const recentSearches = new RecentSearchService(storage)
  const useCase = new LocationChangeUseCase(
    analytics as SrAnalyticsPort,
    new InMemoryCacheService(),
    recentSearches,
    {
      navigateToDetailPage: (url) => steps.push(['navigation', url]),
      navigateTo: () => undefined,
      reloadPage: () => undefined,
    },
    new ListingSrRepositoryImpl(http as HttpPort, config),
    pageType,
    new RecentlyViewService(subscriber, storage, config),
    { customToaster: (message, type) => steps.push([`${type} toast`, message]) },
  )
  return { useCase, steps, recentSearches, pageType }
}

const choose = (groupId: string, value: LocationRecord): SelectedLocation[] => [
  { displayName: 'As chosen', groupId, value },
]

const storedFilters = Object.freeze({
  saleMethod: Object.freeze(['Sale', 'Auction']) as string[],
  page: 5,
  zoom: 14,
  bedrooms: 2,
  topLeftLatitude: -37,
}) as ListingFilter

const suburbSearch: LocationChange = {
  selectedLocations: choose('suburb', kew),
  appliedFilters: storedFilters,
  searchKeyword: 'ke',
  fromModuleType: 'HOME',
}

it('searches a suburb from the chosen place to the flagged and remembered results', async () => {
  const { useCase, steps, recentSearches } = createSearch()
  const found = await useCase.execute(suburbSearch)

  const url = '/for-sale/vic/in-kew-3101/2-bedrooms/'
  const locations = [{ state: 'vic', suburbNameSlug: 'kew', suburbName: 'Kew', postcode: '3101' }]
  const request = { saleMethod: ['Sale'], page: 1, bedrooms: 2, locations }
  expect(steps).toEqual([
    ['filter event', 'ke'],
    ['by-location', request],
    ['page view', url],
  ])
  expect(found).toMatchObject({ url, fromModuleType: 'HOME' })
  expect(found?.filters).toStrictEqual({ ...request, page: 5, zoom: 14 })
  expect(found?.response.data.pins).toEqual([pins[0], { ...pins[1], isRecentlyViewed: true }])
  expect(recentSearches.getRecentSearchList('Buy')).toMatchObject([
    { displayName: ['Kew, VIC 3101'], pageUrl: url, filters: request, locations },
  ])
})

it('remembers a school as it was chosen', async () => {
  const { useCase, recentSearches, pageType } = createSearch()
  const school = { ...kew, schoolName: 'Kew High' }
  const found = await useCase.execute({
    selectedLocations: choose('school', school),
    appliedFilters: { saleMethod: ['Lease'], pageType: 'listing' },
  })
  expect(pageType.get()).toBe('SchoolSr')
  expect(found).toMatchObject({ fromModuleType: 'SCHOOL' })
  expect(found?.url).toMatch(/^\/school-catchment\/kew\+high-kew-vic-3101\//)
  expect(found?.filters).not.toHaveProperty('pageType')
  expect(recentSearches.getRecentSearchList('Rent')).toMatchObject([
    { displayName: ['As chosen'], locations: [school] },
  ])
})

it.each([
  ['suburb', kew],
  ['school', { ...kew, schoolName: 'Kew High' }],
])('neither reports nor remembers the homes of a %s that are not shown', async (kind, place) => {
  const { useCase, steps, recentSearches } = createSearch()
  const selectedLocations = choose(kind, place)
  await useCase.execute({ ...suburbSearch, selectedLocations, whenShown: () => undefined })
  expect(steps.map(([step]) => step)).toEqual(['filter event', 'by-location'])
  expect(recentSearches.getLatestThreeSearches()).toEqual([])
})

it('opens a new development instead of searching', async () => {
  const { useCase, steps } = createSearch()
  const selectedLocations = choose('project', { ...kew, projectSlug: 'the-tower' })
  await expect(
    useCase.execute({ ...suburbSearch, selectedLocations, screenName: 'Project' }),
  ).resolves.toBeUndefined()
  expect(steps).toEqual([
    ['project event', undefined],
    ['navigation', '/new-developments/vic/kew-3101/the-tower/'],
  ])
})

it.each<[string, Partial<LocationChange>, (() => unknown) | undefined, unknown[]]>([
  ['no place', { selectedLocations: [] }, undefined, []],
  [
    'no page URL',
    { selectedLocations: choose('school', { state: 'VIC' }) },
    undefined,
    ['URL not generated from UrlService'],
  ],
  ['a failed request', {}, () => Promise.reject({ status: 500 }), ['Something went wrong!']],
  ['a refusal', {}, () => ({ success: false, message: 'Too many places' }), ['Too many places']],
])('gives nothing for %s', async (_, change, answer, toasts) => {
  const { useCase, steps, recentSearches } = createSearch(answer)
  await expect(useCase.execute({ ...suburbSearch, ...change })).resolves.toBeUndefined()
  expect(steps.flatMap(([step, text]) => (step === 'error toast' ? [text] : []))).toEqual(toasts)
  expect(recentSearches.getLatestThreeSearches()).toEqual([])
})
