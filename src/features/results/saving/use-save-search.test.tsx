import { NavigationRouteContext } from '@react-navigation/native'
import { configureStore, createAction, createReducer } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { listingSrReducer, StateManagementProvider } from '#/core'
import { ServiceContext, SharedContext } from '#/core/contexts'
import { useSetAppliedFilters } from '#/core/state'
import { listingSearchReducer, saveMapLatLongs } from '#/features/search/listing-search-slice'
import { provideStore } from '#/shell/store'
import { useSaveSearch } from './use-save-search'

jest.mock('../results-analytics', () => ({ trackDismissSaveSearchCTAClick: jest.fn() }))

const area = {
  topLeftLatitude: -37,
  topLeftLongitude: 144,
  bottomRightLatitude: -38,
  bottomRightLongitude: 145,
}
const sale = { saleMethod: ['Sale'] }
const deleted = createAction('deleted')

function openResults(params: object) {
  const store = configureStore({
    reducer: {
      listingSr: listingSrReducer,
      listingSearch: listingSearchReducer,
      Home: createReducer({ SavedSearch: { filters: [{ id: 7 }] } }, (builder) =>
        builder.addCase(deleted, () => ({ SavedSearch: { filters: [] } })),
      ),
    },
  })
  provideStore(store as never)
  store.dispatch(saveMapLatLongs(area))
  const execute = jest.fn(async () => ({ success: true }))
  const storageService = { getItem: () => null, setItem: jest.fn(), removeItem: jest.fn() }
  const route = { key: 'results', name: 'results', params }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StateManagementProvider type="redux" store={store}>
      <ServiceContext value={{ saveSearchUseCase: { execute } } as never}>
        <SharedContext value={{ storageService } as never}>
          <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
        </SharedContext>
      </ServiceContext>
    </StateManagementProvider>
  )
  const { result } = renderHook(
    () => ({ ...useSaveSearch(), setFilters: useSetAppliedFilters() }),
    { wrapper },
  )
  const run = (step: (results: typeof result.current) => unknown) =>
    act(async () => void step(result.current))
  return { result, run, store, execute }
}

it('keeps a search once, and knows it again after another', async () => {
  const { result, run, execute } = openResults({})
  await run(({ setFilters }) => setFilters(sale))
  await run(({ save }) => [save(), save()])
  await run(({ save }) => save())
  expect(execute).toHaveBeenCalledTimes(1)
  const shown = []
  for (const filters of [sale, { ...sale, bedrooms: 2 }, { ...sale, sort: 'priceAsc' }]) {
    await run(({ setFilters }) => setFilters(filters))
    shown.push(result.current.isSaved)
  }
  expect(shown).toEqual([true, false, true])
})

it('has a search from the account as saved, until one is deleted there', async () => {
  const { result, run, store } = openResults({ isSaved: true })
  expect(result.current.isSaved).toBe(true)
  await run(() => store.dispatch(deleted()))
  expect(result.current.isSaved).toBe(false)
})
