import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { BoundingBoxService, listingSrReducer, StateManagementProvider } from '#/core'
import { ServiceContext, SharedContext } from '#/core/contexts'
import { homeReducer } from '#/features/home/home-slice'
import { listingSrMapReducer } from '#/features/map/map-slices'
import { filterReducer } from '#/features/search/filter-slice'
import { provideStore } from '#/shell/store'
import { listingSearchReducer } from './listing-search-slice'
import type { ListingSearchParams } from './results-params'
import { useResultsSearch } from './use-results-search'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn(), provideErrorPost: jest.fn() }))

type Sent = { body: object; answer: (name: string) => Promise<void>; fail: () => Promise<void> }

/** The search over a back end that answers when the test says so. */
function openResults(initialProps: ListingSearchParams) {
  const sent: Sent[] = []
  const boundingBoxService = new BoundingBoxService()
  const send = (body: object) =>
    new Promise((resolve, reject) => {
      sent.push({
        body,
        answer: (seoDescription) =>
          act(async () => resolve({ success: true, data: { listings: [], seoDescription } })),
        fail: () => act(async () => reject({ status: 504 })),
      })
    })
  const services = {
    boundingBoxService,
    listingSrService: {
      getListingsBySurroundedBoundaries: send,
      getUrlFromListingSrData: () => '/for-sale/',
    },
  }
  const store = configureStore({
    reducer: {
      listingSr: listingSrReducer,
      listingSearch: listingSearchReducer,
      listingSrMap: listingSrMapReducer,
      filter: filterReducer,
      Home: homeReducer,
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
  const { result, rerender } = renderHook(useResultsSearch, { wrapper, initialProps })
  return { sent, boundingBoxService, result, rerender, state: () => store.getState().listingSr }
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

it('offers a failed search once more', async () => {
  const { sent, result } = openResults(here)
  await sent[0]?.fail()
  expect(result.current.hasFailed).toBe(true)
  act(() => {
    result.current.searchAgain()
  })
  await sent[1]?.answer('here')
  expect(result.current.hasFailed).toBe(false)
})
