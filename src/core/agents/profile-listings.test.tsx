import { act, renderHook } from '@testing-library/react-native'
import { SharedContext } from '../contexts'
import type { AgencyRecord, ProfileListingRecord } from './records'
import { checkFindAgentListingSaleMethod } from './use-profile-listings'
import { useAgencyPropertyListings } from './useAgencyPropertyListings'

const homes = (count: number, from = 1): ProfileListingRecord[] =>
  Array.from({ length: count }, (_, index) => ({ id: from + index }))

function open(total: number, first = homes(Math.min(10, total))) {
  const answers: { resolve: (body: unknown) => void; reject: (problem: unknown) => void }[] = []
  const get = jest.fn(
    (_request: { queryParams: object }) =>
      new Promise<unknown>((resolve, reject) => answers.push({ resolve, reject })),
  )
  const trackEvent = jest.fn(async (_category: string, _action: string) => {})
  const services = {
    httpService: { get },
    configService: { getApiPaths: () => ({ agencyListings: 'agency-listings' }) },
    analyticsService: { trackEvent },
  }
  const agencyProfile: AgencyRecord = {
    id: 7,
    listings: { data: first, total },
  }
  const { result } = renderHook(
    () =>
      useAgencyPropertyListings({
        agencyId: 7,
        agencyProfile,
        initialSaleMethod: 'Sold',
        initialPropertyType: 'all',
        url: 'page',
      }),
    {
      wrapper: ({ children }) => (
        <SharedContext value={services as never}>{children}</SharedContext>
      ),
    },
  )
  const press = (action: (state: typeof result.current) => void) =>
    act(async () => action(result.current))
  return {
    result,
    press,
    asked: () => get.mock.lastCall?.[0].queryParams,
    answer: (index: number, listings: ProfileListingRecord[], count = total) =>
      act(async () => answers[index]?.resolve({ data: { listings, total: count } })),
    fail: (index: number) => act(async () => answers[index]?.reject({ status: 503 })),
    filterEvents: () => trackEvent.mock.calls.filter(([, action]) => action === 'FilterProperties'),
  }
}

const sold = { agencyId: 7, saleMethod: 'Sold' }

test('shows three homes, then page after page, and three again', async () => {
  const { result, press, asked, answer, fail } = open(25)
  expect(result.current.listings).toHaveLength(3)

  const pages = [
    { page: 1, from: 1, count: 10, shown: 10 },
    { page: 2, from: 11, count: 10, shown: 20 },
    { page: 3, from: 21, count: 5, shown: 25 },
  ]
  for (const [index, { page, from, count, shown }] of pages.entries()) {
    expect(result.current.hasMore).toBe(true)
    await press((state) => state.onExpandToggle(true))
    expect(asked()).toEqual({ ...sold, page, size: 10 })
    await answer(index, homes(count, from))
    expect(result.current.listings.map(({ id }) => id)).toEqual(homes(shown).map(({ id }) => id))
  }

  expect(result.current).toMatchObject({ hasMore: false, isExpanded: true })
  await press((state) => state.onExpandToggle(false))
  expect(asked()).toEqual({ ...sold, page: 1, size: 3 })
  await fail(pages.length)
  expect(result.current).toMatchObject({ isExpanded: true, listings: homes(25) })
})

test('a home that comes twice stands once, and what never comes is not asked for', async () => {
  const { result, press, answer } = open(12, [...homes(1), ...homes(9)])
  expect(result.current.listings).toEqual(homes(3))
  await press((state) => state.onExpandToggle(true))
  await answer(0, [...homes(1), ...homes(9)])
  await press((state) => state.onExpandToggle(true))
  await answer(1, homes(2, 9))
  expect(result.current).toMatchObject({ listings: homes(10), hasMore: false })
})

test('the latest filter wins, whatever answers last', async () => {
  const { result, press, asked, answer, filterEvents } = open(25)
  await press((state) => state.onTabChange('Lease'))
  expect(asked()).toEqual({ agencyId: 7, saleMethod: 'Lease', page: 1, size: 3 })
  expect(filterEvents()).toHaveLength(0)

  await press((state) => state.onBedroomChange('2'))
  expect(asked()).toMatchObject({ saleMethod: 'Lease', bedrooms: '2' })
  expect(filterEvents()).toHaveLength(1)

  await answer(1, homes(1, 50), 1)
  await answer(0, homes(3, 90), 40)
  expect(result.current).toMatchObject({ listings: homes(1, 50), isLoading: false, hasMore: false })
})

test('a filter that fails gives way to the one whose homes are on show', async () => {
  const { result, press, fail } = open(2)
  await press((state) => state.onTabChange('Sale'))
  expect(result.current).toMatchObject({ listingActiveTab: 'Sale', isLoading: true })
  await fail(0)
  expect(result.current).toMatchObject({
    listingActiveTab: 'Sold',
    isLoading: false,
    listings: homes(2),
  })
})

test.each([
  ['Auction', 'Sold', 'SOLD'],
  ['Auction', 'On Market', 'BUY'],
  ['Lease', 'On Market', 'RENT'],
  [undefined, undefined, undefined],
])('a home of method %s and status %s is reported as %s', (saleMethod, status, type) => {
  expect(checkFindAgentListingSaleMethod(saleMethod, status)).toBe(type)
})
