import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import {
  AnalyticsManagerService,
  BoundingBoxService,
  EAppsPageType,
  EModuleType,
  listingSrReducer,
  StateManagementProvider,
} from '#/core'
import { ServiceContext, SharedContext } from '#/core/contexts'
import { useSetIsFrom, useSetToggleSeeAll } from '#/core/state'
import { listingSrMapReducer } from '#/features/map/map-slices'
import { filterReducer } from '#/features/search/filter-slice'
import { defaultFilters, PRICE_MAX, PRICE_MIN } from '#/features/search/listing-filter'
import {
  listingSearchReducer,
  setIsSearchModal,
  setRouteValue,
  updateSelectedSearch,
} from '#/features/search/listing-search-slice'
import type { ChosenLocation } from '#/features/search/search-input'
import { useStartSearch } from '#/features/search/start-search'
import { provideStore } from '#/shell/store'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import type { ListingSearchParams } from '../results-params'
import { useResultsSearch } from './use-results-search'
import { useApplyFilter, useSearchOnResults } from './use-search-again'
import { useSendSearch } from './use-send-search'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/features/search/search-analytics', () => ({ userLocationTrackEvent: jest.fn() }))

type Sent = {
  body: object
  keyword?: string
  answer: (name: string) => Promise<void>
  fail: () => Promise<void>
}

function useResults(params: ListingSearchParams, placesOfWindow: ChosenLocation[]) {
  useResultsSearch(params)
  const startSearch = useStartSearch()
  const send = useSendSearch()
  return {
    tryAgain: () => startSearch({}, send),
    applyFilter: useApplyFilter(),
    searchWindow: useSearchOnResults(placesOfWindow),
    setIsFrom: useSetIsFrom(),
    setToggleSeeAll: useSetToggleSeeAll(),
  }
}

/** The search over a back end that answers when the test says so. */
function openResults(initialProps: ListingSearchParams, placesOfWindow: ChosenLocation[] = []) {
  const sent: Sent[] = []
  const boundingBoxService = new BoundingBoxService()
  const analyticsManagerService = new AnalyticsManagerService(EAppsPageType.SchoolSr)
  const send = (body: object, keyword?: string) =>
    new Promise((resolve, reject) => {
      sent.push({
        body,
        keyword,
        answer: (seoDescription) =>
          act(async () => resolve({ success: true, data: { listings: [], seoDescription } })),
        fail: () => act(async () => reject({ status: 504 })),
      })
    })
  const useCase = {
    execute: (request: { filters?: object; appliedFilters?: object; searchKeyword?: string }) => {
      const filters = request.filters ?? request.appliedFilters
      return send({ ...filters }, request.searchKeyword).then(
        (response) => ({ response, filters }),
        () => undefined,
      )
    },
  }
  const services = {
    locationChangeUseCase: useCase,
    filtersUseCase: useCase,
    boundingBoxService,
    analyticsManagerService,
    listingSrService: {
      getListingsBySurroundedBoundaries: (body: object) => send(body),
      getStreetLocationWithArray: () => [],
      getUrlFromListingSrData: () => '/for-sale/',
    },
  }
  const store = configureStore({
    reducer: {
      listingSr: listingSrReducer,
      listingSearch: listingSearchReducer,
      listingSrMap: listingSrMapReducer,
      filter: filterReducer,
    },
  })
  provideStore(store as never)
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StateManagementProvider type="redux" store={store}>
      <ServiceContext value={services as never}>
        <SharedContext value={{} as never}>{children}</SharedContext>
      </ServiceContext>
    </StateManagementProvider>
  )
  const { result, rerender } = renderHook(
    (params: ListingSearchParams) => useResults(params, placesOfWindow),
    { wrapper, initialProps },
  )
  const run = (step: (results: typeof result.current) => unknown) =>
    act(async () => void step(result.current))
  const state = () => store.getState().listingSr
  return { sent, boundingBoxService, analyticsManagerService, run, rerender, store, state }
}

const corners = {
  topLeftLatitude: -37,
  topLeftLongitude: 144,
  bottomRightLatitude: -38,
  bottomRightLongitude: 145,
}
const here = { ...corners, locationType: 'userLocation', filter: { saleMethod: 'Buy' } }

it('searches an area, from then on the one that filters and sorting search', async () => {
  const { sent, boundingBoxService, state } = openResults({
    ...here,
    locations: [{ state: 'vic' }],
  })
  expect(sent[0]?.body).toMatchObject({ ...corners, saleMethod: ['Sale'] })
  expect(sent[0]?.body).not.toHaveProperty('locations')
  await sent[0]?.answer('here')
  expect(boundingBoxService.getBoundingBox()).toEqual([144, -38, 145, -37])
  expect(state()).toMatchObject({
    listingSrResponse: { seoDescription: 'here' },
    selectedLocationName: ['Current Location'],
    isMapSrLoading: false,
  })
})

it('drops the answer to what the screen showed before', async () => {
  const { sent, rerender, state } = openResults(here)
  rerender({ ...here, topLeftLatitude: -36 })
  await sent[1]?.answer('new')
  await sent[0]?.answer('old')
  expect(state().listingSrResponse.seoDescription).toBe('new')
})

const kew = { state: 'vic', suburbName: 'Kew', postcode: '3101' }
const carlton = { state: 'vic', suburbName: 'Carlton', postcode: '3053' }

it('leaves the box and the places of an earlier search behind for a saved area', async () => {
  const { sent, boundingBoxService, rerender, state, store } = openResults({ locations: [kew] })
  boundingBoxService.setBoundingBox([150, -34, 151, -33])
  await sent[0]?.answer('kew')
  rerender(corners)
  await sent[1]?.answer('area')
  expect(boundingBoxService.getBoundingBox()).toEqual([144, -38, 145, -37])
  expect(state().appliedFilters).toMatchObject(corners)
  expect(store.getState().listingSearch).toMatchObject({
    selectedProperty: [],
    mapLatLongs: corners,
  })
})

it('counts an area among the listings, be it after the search for a school', async () => {
  const { sent, analyticsManagerService, run, rerender, state } = openResults({ locations: [kew] })
  await run(({ setIsFrom }) => setIsFrom(EModuleType.SCHOOL))
  rerender(corners)
  await sent[1]?.answer('area')
  expect(analyticsManagerService.get()).toBe(EAppsPageType.ListingSr)
  expect(state().isFrom).toBe(EModuleType.HOME)
})

it('goes on from the search that failed, not from the homes before it', async () => {
  const { sent, run, state } = openResults({ locations: [kew] }, [carlton])
  await sent[0]?.answer('kew')
  await run(({ applyFilter }) => applyFilter({ ...defaultFilters, saleMethod: 'Rent' }))
  await sent[1]?.fail()
  await run(({ searchWindow }) => searchWindow())
  await sent[2]?.fail()
  expect(state().runningSearches.hasFailed).toBe(true)

  await run(({ tryAgain }) => tryAgain())
  expect(sent[3]?.body).toMatchObject({ saleMethod: ['Lease'], locations: [carlton] })
  await sent[3]?.answer('carlton')
  expect(state().runningSearches.hasFailed).toBe(false)
})

it('reports what was typed with the one search that it was typed for', async () => {
  const { sent, run, rerender, store } = openResults({ locations: [kew], searchKeyword: 'ke' }, [
    carlton,
  ])
  const searchFromWindow = (typed: string) =>
    run(({ searchWindow }) => {
      store.dispatch(setIsSearchModal(true))
      if (typed) store.dispatch(updateSelectedSearch(typed))
      return searchWindow()
    })
  await searchFromWindow('carl')
  await searchFromWindow('')
  rerender({ locations: [kew] })
  expect(sent.map(({ keyword }) => keyword)).toEqual(['ke', 'carl', '', undefined])
})

it('leaves the see-all mode of the map with a search that asks for no estimates', async () => {
  const { run, rerender, state } = openResults({ locations: [kew] })
  await run(({ setToggleSeeAll }) => setToggleSeeAll(true))
  rerender({ locations: [carlton], filter: { saleMethod: 'Buy' } })
  expect(state().toggleSeeAll).toBe(false)
})

it('filters the chosen places after their first search has failed', async () => {
  const { sent, run } = openResults({ locations: [kew] })
  await sent[0]?.fail()
  await run(({ applyFilter }) => applyFilter({ ...defaultFilters, bedrooms: 2 }))
  expect(sent[1]?.body).toMatchObject({ bedrooms: 2, locations: [kew] })
})

it('keeps a choice of no limit for the filter panel, which would else fill in one', () => {
  const filter = { ...defaultFilters, priceFrom: PRICE_MIN, priceTo: PRICE_MAX }
  const { sent, store } = openResults({ locations: [kew], filter })
  expect(sent[0]?.body).not.toHaveProperty('priceTo')
  expect(store.getState().filter.finishedFilter.priceTo).toBe(PRICE_MAX)
})

it('searches nearby too for every new place, whatever was chosen for the one before', async () => {
  const { sent, run, store } = openResults({ locations: [kew] }, [
    { state: 'vic', lgaName: 'Yarra' },
  ])
  await run(({ applyFilter }) => applyFilter({ ...defaultFilters, includeSurrounding: false }))
  await run(({ searchWindow }) => searchWindow())
  expect(sent.slice(1).map(({ body }) => body)).toMatchObject([
    { includeSurrounding: false },
    { includeSurrounding: true },
  ])
  expect(store.getState().filter.finishedFilter.includeSurrounding).toBe(true)
})

it('searches around the device for the list too while a day tab is open', async () => {
  const device = { ...corners, locationType: 'userLocation' }
  const { sent, run, store } = openResults({ locations: [kew] }, [device])
  await sent[0]?.answer('kew')
  await run(() => store.dispatch(setRouteValue(EListingSrTabs.inspectionTab)))
  await run(({ searchWindow }) => searchWindow())
  expect(sent[1]?.body).toMatchObject(corners)
  expect(store.getState().listingSearch.route).toBe(EListingSrTabs.inspectionTab)
})

it.each([
  [kew, 'Kew, VIC 3101'],
  [{ ...kew, streetName: 'High Street' }, 'High Street, Kew, VIC 3101'],
  [{ ...kew, schoolName: 'Kew High School', schoolNameSlug: 'a' }, 'Kew High School, VIC 3101'],
  [{ state: 'vic', lgaName: 'Yarra City Council' }, 'Yarra City Council, VIC'],
  [{ state: 'vic', city: 'Melbourne' }, 'Melbourne, VIC (City)'],
  [{ state: 'vic' }, 'Victoria'],
])('names the place of a link before there is an answer: %j', (place, displayText) => {
  const { store } = openResults({ locations: [place] })
  expect(store.getState().listingSearch.selectedProperty).toMatchObject([{ displayText }])
})
