import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { ServiceContext, SharedContext } from '../contexts'
import type { IMapService } from '../ports'
import type { ListingFilter, SearchRequest } from '../records'
import { UrlServiceFactory } from '../search/url-service-factory'
import type { WhenShown } from '../search/when-shown'
import {
  listingSrReducer,
  StateManagementProvider,
  useSetIsMapSrLoading,
  useSetSrMapInstance,
} from '../state'
import { startValues } from '../state/values'
import { BoundingBoxService } from './bounding-box-service'
import { useListingsByGridIds } from './useListingsByGridIds'

const found = (seoDescription: string) => ({
  success: true,
  data: { ...startValues.listingSrResponse, seoDescription },
})

type MapRequest = [
  device: string,
  filters: ListingFilter,
  body: SearchRequest,
  url: string,
  whenShown: WhenShown,
]

function renderMapSearch(
  search: (body: SearchRequest) => Promise<unknown>,
  report: (homes: unknown) => void = () => {},
) {
  const boundingBoxService = new BoundingBoxService()
  const toasts: unknown[] = []
  const services = {
    boundingBoxService,
    geoSpatialService: {},
    listingSrService: {
      getUrlFromListingSrData: (moduleType: string, filters: ListingFilter) =>
        UrlServiceFactory.getUrlStrategy(moduleType)?.getUrlFromSrData(filters),
      getListingsByGridIds: async (...[, , body, , whenShown]: MapRequest) => {
        const answer = await search(body)
        whenShown(() => report(answer))
        return answer
      },
    },
  }
  const shared = {
    subscriberService: { isLoggedIn: () => true },
    toasterService: { customToaster: (message: string) => toasts.push(message) },
  }
  const store = configureStore({ reducer: { listingSr: listingSrReducer } })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StateManagementProvider type="redux" store={store}>
      <ServiceContext value={services as never}>
        <SharedContext value={shared as never}>{children}</SharedContext>
      </ServiceContext>
    </StateManagementProvider>
  )
  const { result } = renderHook(
    () => ({
      ...useListingsByGridIds(),
      setMap: useSetSrMapInstance(),
      setLoading: useSetIsMapSrLoading(),
    }),
    { wrapper },
  )
  const showMap = () => act(() => result.current.setMap({ hasGridCells: false } as IMapService))
  return {
    hook: result.current,
    state: () => store.getState().listingSr,
    boundingBoxService,
    showMap,
    toasts,
  }
}

const filters: ListingFilter = {
  saleMethod: ['Sale', 'Auction'],
  locations: [{ state: 'vic' }],
  zoom: 14,
  size: 25,
  page: 2,
  pageType: 'listing',
}
const corners = {
  topLeftLatitude: -37.7,
  topLeftLongitude: 144.8,
  bottomRightLatitude: -37.9,
  bottomRightLongitude: 145,
}

it('has no page before the map was drawn, and none of its places after that', () => {
  const { hook, state, boundingBoxService } = renderMapSearch(async () => found(''))
  act(() => expect(hook.getPageUrl(filters)).toBeUndefined())
  expect(state()).toMatchObject({ srPageUrl: '', selectedLocationName: [] })

  boundingBoxService.setBoundingBox([144.8, -37.9, 145, -37.7])
  const applied = { saleMethod: ['Sale'], page: 1, ...corners }
  act(() => expect(hook.getPageUrl(filters)).toEqual(applied))
  expect(state().appliedFilters).toEqual({ ...applied, zoom: 14, pageType: 'listing' })
  expect(state().srPageUrl).toContain('144.8')
  expect(state().selectedLocationName).toEqual(['Map Area'])
})

it('shows and reports the homes of the newest area only', async () => {
  const answers: ((answer: unknown) => void)[] = []
  const search = jest.fn((_body: SearchRequest) => new Promise((resolve) => answers.push(resolve)))
  const report = jest.fn()
  const { hook, state, boundingBoxService, showMap, toasts } = renderMapSearch(search, report)
  boundingBoxService.setBoundingBox([144.8, -37.9, 145, -37.7])
  await act(() => hook.retrieveListingsByGridIds(filters))
  expect(search).not.toHaveBeenCalled()

  showMap()
  const start = () => act(async () => void hook.retrieveListingsByGridIds(filters))
  const answer = (index: number, given: unknown) => act(async () => answers[index]?.(given))
  await start()
  await start()
  expect(search).toHaveBeenLastCalledWith({ saleMethod: ['Sale'], page: 1, zoom: 14, ...corners })
  await answer(1, found('second'))
  await answer(0, found('first'))
  expect(state()).toMatchObject({
    listingSrResponse: { seoDescription: 'second' },
    isMapSrLoading: false,
    isListingSrLoading: false,
  })

  await start()
  expect(state().isMapSrLoading).toBe(true)
  await answer(2, { success: false, message: 'Too wide' })
  expect(state()).toMatchObject({
    listingSrResponse: { seoDescription: 'second' },
    isMapSrLoading: false,
  })
  expect(toasts).toEqual(['Too wide'])
  expect(report.mock.calls).toEqual([[found('second')]])
})

it.each([
  ['map', false],
  ['page', true],
])('ends the loading that its caller began when there is no %s', async (_, hasMap) => {
  const { hook, state, showMap } = renderMapSearch(async () => found(''))
  if (hasMap) showMap()
  act(() => hook.setLoading(true))
  await act(() => hook.retrieveListingsByGridIds(filters))
  expect(state()).toMatchObject({ isMapSrLoading: false, isListingSrLoading: false })
})
