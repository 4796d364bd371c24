import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { listingSrReducer, StateManagementProvider } from '#/core'
import { ServiceContext, SharedContext } from '#/core/contexts'
import type { ListingFilter, ListingSrResponse } from '#/core/records'
import { startValues } from '#/core/state/values'
import { listingSearchReducer } from '#/features/search/listing-search-slice'
import type { MapRegion } from '#/platform/map'
import { provideStore } from '#/shell/store'
import { listingSrMapReducer } from './map-slices'
import { useUserMoves } from './use-user-moves'

const inView = { id: 1, isListing: true, location: { lat: -37.5, lon: 144.5 } }
const outOfView = { id: 2, isListing: true, location: { lat: -30, lon: 150 } }

function renderMap(
  answer: Partial<ListingSrResponse>,
  filters: Partial<ListingFilter> = {},
  map: object | null = { hasGridCells: false },
) {
  let box: number[] = []
  const search = jest.fn(async () => ({ success: true, data: startValues.listingSrResponse }))
  const services = {
    boundingBoxService: {
      getBoundingBox: () => box,
      setBoundingBox: (now: number[]) => (box = now),
    },
    srAnalyticsService: { trackFirstTimeMapMoveInteraction: jest.fn() },
    srCacheService: {
      MAX_PINS: 200,
      clear: jest.fn(),
      updatePins: jest.fn(),
      updateOrbel: jest.fn(),
      updateListings: jest.fn(),
    },
    listingSrService: {
      getUrlFromListingSrData: () => '/for-sale/',
      getListingsByGridIds: search,
      getUpdatedListingsFullData: async () => [],
    },
  }
  const store = configureStore({
    reducer: combineReducers({
      listingSr: listingSrReducer,
      listingSearch: listingSearchReducer,
      listingSrMap: listingSrMapReducer,
    }),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
    preloadedState: {
      listingSr: {
        ...startValues,
        srMapInstance: (map ?? undefined) as never,
        appliedFilters: { saleMethod: ['Sale'], ...filters },
        listingSrResponse: {
          ...startValues.listingSrResponse,
          pins: [inView, outOfView] as never,
          ...answer,
        },
      },
    },
  })
  provideStore(store as never)
  const shared = {
    subscriberService: { isLoggedIn: () => true },
    toasterService: { customToaster: jest.fn() },
  }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StateManagementProvider type="redux" store={store}>
      <ServiceContext value={services as never}>
        <SharedContext value={shared as never}>{children}</SharedContext>
      </ServiceContext>
    </StateManagementProvider>
  )
  const { result } = renderHook(() => useUserMoves(() => {}), { wrapper })
  const move = (zoomLevel: number, isUserInteraction = true) =>
    act(async () => {
      const visibleBounds: MapRegion['visibleBounds'] = [
        [145, -37],
        [144, -38],
      ]
      result.current({ center: [144.5, -37.5], zoomLevel, visibleBounds, isUserInteraction })
    })
  return { move, search, state: () => store.getState().listingSr }
}

/** What the map shows in these tests. */
const area = {
  topLeftLatitude: -37,
  topLeftLongitude: 144,
  bottomRightLatitude: -38,
  bottomRightLongitude: 145,
}
const estimates = (total: number) => ({ orbelProperties: { total, data: [] } })
const withEstimates = { ...area, includeOrbelProperties: true }

test.each<[string, Parameters<typeof renderMap>, from: number, to: number, isSearched: boolean]>([
  ['a step closer with all pins at hand', [{ pinsTotal: 199 }, area], 13, 14, false],
  ['a step closer from places, beside which others lie', [{ pinsTotal: 2 }], 13, 14, true],
  ['a step closer past an edge', [{}, { ...area, topLeftLatitude: -37.1 }], 13, 14, true],
  ['a step closer with too many pins', [{ pinsTotal: 200 }, area], 13, 14, true],
  ['a step closer with few estimates', [estimates(74), withEstimates], 15, 16, false],
  ['a step closer with too many estimates', [estimates(75), withEstimates], 15, 16, true],
  ['a step closer with estimates near the ground', [estimates(99), withEstimates], 16, 17, false],
  ['a step back', [{ pinsTotal: 2 }], 14, 13, true],
  ['a step aside', [{ pinsTotal: 2 }], 14, 14, true],
])('%s', async (_, [answer, filters], from, to, isSearched) => {
  const { move, search, state } = renderMap(answer, filters)
  await move(from, false)
  expect(state().isMapSrLoading).toBe(false)

  await move(to)
  expect(search).toHaveBeenCalledTimes(isSearched ? 1 : 0)
  if (!isSearched) expect(state().listingSrResponse.pins).toEqual([inView])
  expect(state().appliedFilters.zoom).toBe(to + 1)
  expect(state().isMapSrLoading).toBe(false)
})

test('a move that searches nothing ends the loading too', async () => {
  const { move, search, state } = renderMap({}, {}, null)
  await move(14)
  expect(search).not.toHaveBeenCalled()
  expect(state().isMapSrLoading).toBe(false)
})

test('a step closer does not take the pins at hand for those of a search that failed', async () => {
  const { move, search } = renderMap({ pinsTotal: 2 })
  search.mockResolvedValueOnce({ success: false, data: startValues.listingSrResponse })
  await move(10)
  await move(11)
  expect(search).toHaveBeenCalledTimes(2)
})
