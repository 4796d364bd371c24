import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { SharedContext } from '../contexts'
import { shouldSkipFilterCountFetch } from '../listing/searched-places'
import type { ListingFilter } from '../records'
import { useListingsByFilters } from './useListingsByFilters'

const kew: ListingFilter = { saleMethod: ['Sale'], locations: [{ state: 'vic' }], page: 3 }

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

function renderCount(groupId = 'suburb') {
  const answers: ((text: string) => Promise<void>)[] = []
  const getListingsCount = jest.fn(
    (_body: object) =>
      new Promise((resolve) => {
        answers.push((listingCountDisplayString) =>
          act(async () => resolve({ success: true, data: { listingCountDisplayString } })),
        )
      }),
  )
  const services = {
    listingService: { getListingsCount, shouldSkipFilterCountFetch },
    toasterService: { customToaster: () => undefined },
  }
  const hook = renderHook(() => useListingsByFilters(kew, { groupId }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <SharedContext value={services as never}>{children}</SharedContext>
    ),
  })
  const choose = (bedrooms: number) =>
    act(() => hook.result.current.setToSelectedFilters({ ...kew, bedrooms }))
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
  return { ...hook, answers, getListingsCount, choose, wait }
}

it('counts the last of a burst of changes and shows the newest count', async () => {
  const { result, answers, getListingsCount, choose, wait } = renderCount()
  choose(1)
  wait(199)
  choose(2)
  wait(200)
  expect(getListingsCount.mock.calls).toEqual([
    [{ saleMethod: ['Sale'], locations: kew.locations, bedrooms: 2 }],
  ])
  choose(3)
  wait(200)
  await answers[1]?.('Show 3 homes')
  await answers[0]?.('Show 2 homes')
  expect(result.current).toMatchObject({ searchBtnText: 'Show 3 homes', isLoading: false })
})

it('counts nothing for a single home, nor after the panel has closed', () => {
  const home = renderCount('property')
  home.wait(200)
  expect(home.getListingsCount).not.toHaveBeenCalled()

  const closed = renderCount()
  closed.unmount()
  closed.wait(200)
  expect(closed.getListingsCount).not.toHaveBeenCalled()
})
