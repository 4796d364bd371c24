import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { ServiceContext } from '../contexts'
import { listingSrReducer, StateManagementProvider } from '../state'
import { replaceValue } from '../state/listing-sr-slice'
import { startValues } from '../state/values'
import type { SearchPresentation } from './listing-sr-mapper'
import type { ResultPage } from './page-change-use-case'
import { useLocationChange } from './useLocationChange'
import { usePageChange } from './usePageChange'
import { useSeeAllToggle } from './useSeeAllToggle'
import { useFilters } from './useSortAndFilter'
import type { WhenShown } from './when-shown'

type Answer = (result?: SearchPresentation | ResultPage) => Promise<void>

/** The hooks over use cases that answer when the test says so, in whatever order. */
function renderSearches() {
  const answers: Answer[] = []
  const reported: unknown[] = []
  const execute = ({ whenShown }: { whenShown: WhenShown }) =>
    new Promise((resolve) => {
      answers.push((result) => {
        whenShown(() => reported.push(result?.url ?? result?.filters.page))
        return act(async () => resolve(result))
      })
    })
  const useCase = { execute }
  const services = {
    locationChangeUseCase: useCase,
    filtersUseCase: useCase,
    pageChangeUseCase: useCase,
    onSeeAllToggleUseCase: useCase,
  }
  const store = configureStore({ reducer: { listingSr: listingSrReducer } })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StateManagementProvider type="redux" store={store}>
      <ServiceContext value={services as never}>{children}</ServiceContext>
    </StateManagementProvider>
  )
  const { result } = renderHook(
    () => ({
      places: useLocationChange(),
      filters: useFilters(),
      pages: usePageChange(),
      seeAll: useSeeAllToggle(),
    }),
    { wrapper },
  )
  const start = async (run: (searches: typeof result.current) => unknown): Promise<Answer> => {
    await act(async () => {
      run(result.current)
    })
    const answer = answers.at(-1)
    if (!answer) throw new Error('No search has started')
    return answer
  }
  const state = () => store.getState().listingSr
  return { start, searches: () => result.current, state, reported, store }
}

const results = (url: string): SearchPresentation => ({
  url,
  filters: { saleMethod: ['Sale'], page: 1 },
  response: { success: true, data: { ...startValues.listingSrResponse, seoDescription: url } },
})
const secondPage: ResultPage = {
  filters: { saleMethod: ['Sale'], page: 2 },
  listings: [{ id: 26, entityType: 'listing' }],
}
const place = (groupId: string) => ({ selectedLocations: [{ displayName: '', groupId }] })
const request = { filters: { saleMethod: ['Sale'] } }

it('shows and reports the newest search only, and its loading until it ends', async () => {
  const { start, state, reported } = renderSearches()
  const first = await start(({ places }) => places.execute(place('suburb')))
  const second = await start(({ filters }) => filters.execute(request))
  await first(results('/first/'))
  expect(state()).toMatchObject({ srPageUrl: '', isListingSrLoading: true, isMapSrLoading: true })
  await second(results('/second/'))
  expect(state()).toMatchObject({
    srPageUrl: '/second/',
    listingSrResponse: { seoDescription: '/second/' },
    selectedLocationName: ['Map Area'],
    isListingSrLoading: false,
    isMapSrLoading: false,
  })
  expect(reported).toEqual(['/second/'])
})

it('leaves an area its name when another filter is applied', async () => {
  const { start, state, store } = renderSearches()
  store.dispatch(replaceValue('selectedLocationName', ['Current Location']))
  const search = await start(({ filters }) => filters.execute(request))
  await search(results('/around/'))
  expect(state().selectedLocationName).toEqual(['Current Location'])
})

it('ends the loading of a search that a home has taken over from', async () => {
  const { start, state } = renderSearches()
  const suburb = await start(({ places }) => places.execute(place('suburb')))
  const home = await start(({ places }) => places.execute(place('property')))
  await home(results('/home/'))
  expect(state().isMapSrLoading).toBe(true)
  await suburb(results('/suburb/'))
  expect(state()).toMatchObject({ srPageUrl: '/home/', isMapSrLoading: false })
})

it('keeps the results when a search fails, and says that it has failed', async () => {
  const { start, state } = renderSearches()
  const search = await start(({ filters }) => filters.execute(request))
  await search(undefined)
  expect(state()).toEqual({
    ...startValues,
    runningSearches: expect.objectContaining({ hasFailed: true }),
  })
})

it('leaves the results as they were when "See all" fails', async () => {
  const { start, state } = renderSearches()
  const search = await start(({ filters }) => filters.execute(request))
  await search(results('/kew/'))
  const on = await start(({ seeAll }) => seeAll.executeOnSeeAllToggle(true))
  await on(undefined)
  expect(state()).toMatchObject({
    toggleSeeAll: false,
    appliedFilters: { includeOrbelProperties: false },
    listingSrResponse: { seoDescription: '/kew/' },
    runningSearches: { hasFailed: false },
    isMapSrLoading: false,
  })
})

it('drops a page whose results were replaced meanwhile', async () => {
  const { start, state, reported } = renderSearches()
  const early = await start(({ pages }) => pages.execute({ pageNumber: 2 }))
  await early(secondPage)
  expect(state()).toMatchObject({
    appliedFilters: { page: 2 },
    listingSrResponse: { listings: secondPage.listings },
    isListingSrLoading: false,
  })
  const late = await start(({ pages }) => pages.execute({ pageNumber: 2 }))
  const search = await start(({ filters }) => filters.execute(request))
  await search(results('/new/'))
  await late(secondPage)
  expect(state()).toMatchObject({
    appliedFilters: { page: 1 },
    listingSrResponse: { seoDescription: '/new/', listings: [] },
    isListingSrLoading: false,
  })
  expect(reported).toEqual([2, '/new/'])
})

it('does not bring the estimates back after they were switched off', async () => {
  const { start, searches, state } = renderSearches()
  const filters = { saleMethod: ['Sale'], includeOrbelProperties: true }
  const orbelProperties = { total: 1, data: [{ seoSlug: 'a-home', gnafId: '1' }] }
  const withEstimates = (url: string): SearchPresentation => ({
    url,
    filters,
    response: { success: true, data: { ...startValues.listingSrResponse, orbelProperties } },
  })
  const on = await start(({ seeAll }) => seeAll.executeOnSeeAllToggle(true))
  await on(withEstimates('/on/'))
  expect(state().listingSrResponse.orbelProperties.total).toBe(1)

  const other = await start((hooks) => hooks.filters.execute({ filters }))
  act(() => searches().seeAll.executeOffSeeAllToggle(false))
  await other(withEstimates('/late/'))
  expect(state()).toMatchObject({
    srPageUrl: '/late/',
    toggleSeeAll: false,
    appliedFilters: { includeOrbelProperties: false },
    listingSrResponse: { orbelProperties: { total: 0, data: [] } },
    isListingSrLoading: false,
  })
})

it('does not wait for a search of another store, which may never end', async () => {
  await renderSearches().start(({ filters }) => filters.execute(request))
  const { start, state } = renderSearches()
  const page = await start(({ pages }) => pages.execute({ pageNumber: 2 }))
  await page(secondPage)
  expect(state()).toMatchObject({ appliedFilters: { page: 2 }, isListingSrLoading: false })
})
