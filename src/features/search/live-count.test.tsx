import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { post } from '#/shell/requests'
import { filterReducer } from './filter-slice'
import { defaultFilters, type PanelFilter } from './listing-filter'
import { useLiveCount } from './live-count'

jest.mock('#/shell/requests', () => ({ post: jest.fn() }))

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

it('counts once the choices rest, and again only for another choice or place', async () => {
  const count = { listingCountDisplayString: 'Show 3 properties' }
  jest.mocked(post).mockResolvedValue({ status: 200, data: { data: count } })
  const store = configureStore({ reducer: { filter: filterReducer } })

  const { rerender, unmount } = renderHook(
    ({ filter, city }: { filter: PanelFilter; city: string }) =>
      useLiveCount(filter, {
        selectedProperties: [{ locationType: 'city', state: 'VIC', city }],
        isInspection: false,
        isAuction: false,
        IADate: '',
      }),
    {
      initialProps: { filter: defaultFilters, city: 'Melbourne' },
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  )
  await wait(499)
  const filter = { ...defaultFilters, bedrooms: 2 }
  rerender({ filter, city: 'Melbourne' })
  await wait(499)
  expect(post).not.toHaveBeenCalled()
  await wait(1)
  expect(post).toHaveBeenCalledTimes(1)
  expect(post).toHaveBeenLastCalledWith(
    expect.any(String),
    expect.objectContaining({ bedrooms: 2 }),
  )
  expect(store.getState().filter.searchCount).toEqual({ loading: false, count })

  rerender({ filter, city: 'Melbourne' })
  await wait(1000)
  expect(post).toHaveBeenCalledTimes(1)

  jest.mocked(post).mockRejectedValue({ status: 500 })
  rerender({ filter, city: 'Geelong' })
  unmount()
  await wait(500)
  expect(post).toHaveBeenCalledTimes(2)
  expect(store.getState().filter.searchCount).toEqual({ loading: false, count: undefined })
})
