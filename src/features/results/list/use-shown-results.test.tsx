import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import type { ScrollViewProps } from 'react-native'
import { listingSrReducer, StateManagementProvider } from '#/core'
import { ServiceContext } from '#/core/contexts'
import type { SearchItem } from '#/core/records'
import { clearSrListings, listingSearchReducer } from '#/features/search/listing-search-slice'
import { provideStore } from '#/shell/store'
import { useShownResults } from './use-shown-results'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

const homesFrom = (first: number, count: number): SearchItem[] =>
  Array.from({ length: count }, (_, index) => ({ id: first + index, entityType: 'listing' }))

/** The list over a search with many results, whose pages fail when the test says so. */
function openList(count: number, filterTotal: number, pinCount = filterTotal) {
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
    const pins = homesFrom(0, pinCount)
    const payload = { ...listingSrResponse, listings, filterTotal, pins, size: 25 }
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
  const push = (screensToEnd = 0) =>
    act(async () => {
      const list: ScrollViewProps = result.current.furtherPages
      const nativeEvent = {
        contentOffset: { y: 0 },
        contentSize: { height: 800 * (1 + screensToEnd) },
        layoutMeasurement: { height: 800 },
      }
      list.onMomentumScrollBegin?.({ nativeEvent } as never)
    })
  const ids = () => result.current.shown.rows.map(({ id }) => id)
  return { asked, server, store, find, reachEnd, push, ids, result }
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

it('forgets an end that was reached before the rows came, or that the user has left', async () => {
  const { asked, find, reachEnd, push } = openList(0, 300)
  await reachEnd()
  await act(async () => find(homesFrom(100, 25)))
  await push()
  expect(asked).toEqual([])

  await reachEnd()
  await reachEnd()
  await push(3)
  expect(asked).toEqual([2])
})

it.each([
  ['a short first page', 24, 30, 30],
  ['the last pin', 25, 300, 25],
])('asks for nothing after %s', async (_, count, total, pinCount) => {
  const { asked, reachEnd, push } = openList(count, total, pinCount)
  await push()
  await reachEnd()
  expect(asked).toEqual([])
})

it('offers a page that did not come once more', async () => {
  const { asked, server, reachEnd, push, ids, result } = openList(25, 300)
  server.isDown = true
  await push()
  await reachEnd()
  expect(result.current.shown.hasPageFailed).toBe(true)
  server.isDown = false
  await act(async () => result.current.askForPage())
  expect(asked).toEqual([2, 2])
  expect(ids()).toHaveLength(50)
  expect(result.current.shown.hasPageFailed).toBe(false)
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
