import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import type { ScrollViewProps } from 'react-native'
import { listingSrReducer, StateManagementProvider } from '#/core'
import { ServiceContext } from '#/core/contexts'
import type { SearchItem } from '#/core/records'
import { provideStore } from '#/shell/store'
import { clearSrListings, listingSearchReducer } from './listing-search-slice'
import { useShownResults } from './use-shown-results'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn(), provideErrorPost: jest.fn() }))

const homesFrom = (first: number, count: number): SearchItem[] =>
  Array.from({ length: count }, (_, index) => ({ id: first + index, entityType: 'listing' }))

/** The list over a search with many results, whose pages fail when the test says so. */
function openList(count: number, filterTotal: number) {
  const asked: number[] = []
  const server = { isDown: false }
  const pageChangeUseCase = {
    async execute({ pageNumber }: { pageNumber: number }) {
      asked.push(pageNumber)
      if (server.isDown) return undefined
      return { filters: { page: pageNumber }, listings: homesFrom(pageNumber * 100, 25) }
    },
  }
  const store = configureStore({
    reducer: { listingSr: listingSrReducer, listingSearch: listingSearchReducer },
  })
  provideStore(store as never)
  const find = (listings: SearchItem[]) => {
    const { listingSrResponse } = store.getState().listingSr
    const payload = { ...listingSrResponse, listings, filterTotal }
    store.dispatch({ type: 'listingSr/setListingSrResponse', payload })
  }
  find(homesFrom(100, count))
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StateManagementProvider type="redux" store={store}>
      <ServiceContext value={{ pageChangeUseCase } as never}>{children}</ServiceContext>
    </StateManagementProvider>
  )
  const { result } = renderHook(useShownResults, { wrapper })
  const reachEnd = () => act(async () => result.current.furtherPages.onEndReached())
  const push = () =>
    act(async () => {
      const list: ScrollViewProps = result.current.furtherPages
      list.onMomentumScrollBegin?.({} as never)
    })
  const ids = () => result.current.shown.rows.map(({ id }) => id)
  return { asked, server, store, find, reachEnd, push, ids }
}

it('asks for one page with each push of the user, and for no more than four', async () => {
  const { asked, reachEnd, push, ids } = openList(25, 300)
  await push()
  await reachEnd()
  await reachEnd()
  expect(asked).toEqual([2])
  expect(ids()).toHaveLength(50)

  for (let pushes = 0; pushes < 5; pushes += 1) {
    await push()
    await reachEnd()
  }
  expect(asked).toEqual([2, 3, 4])
  expect(new Set(ids()).size).toBe(100)
})

it('asks for nothing while it is laid out, and makes up for it with the first push', async () => {
  const { asked, reachEnd, push } = openList(25, 300)
  await reachEnd()
  expect(asked).toEqual([])
  await push()
  expect(asked).toEqual([2])
})

it('asks for nothing after a short first page', async () => {
  const { asked, reachEnd, push } = openList(24, 30)
  await push()
  await reachEnd()
  expect(asked).toEqual([])
})

it('asks again for a page that did not come', async () => {
  const { asked, server, reachEnd, push, ids } = openList(25, 300)
  server.isDown = true
  await push()
  await reachEnd()
  server.isDown = false
  await push()
  expect(asked).toEqual([2, 2])
  expect(ids()).toHaveLength(50)
})

it('starts anew with another search, and keeps its homes until that has an answer', async () => {
  const { store, find, reachEnd, push, ids } = openList(25, 300)
  await push()
  await reachEnd()
  await act(async () => store.dispatch(clearSrListings(true)))
  expect(store.getState().listingSearch.isResetData).toBe(false)
  expect(ids()).toHaveLength(50)

  await act(async () => find(homesFrom(900, 3)))
  expect(ids()).toEqual([900, 901, 902])
})

it('renews the records of the last page in their places', async () => {
  const { find, reachEnd, push, ids } = openList(25, 300)
  await push()
  await reachEnd()
  const before = ids()
  await act(async () => find(homesFrom(200, 25)))
  expect(ids()).toEqual(before)
})
