/*
 * Tests the paged AI search hook with a fake HTTP service that answers by page number. One test
 * loads all pages with a failure on the way, the other checks when a search starts at all.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { SharedServiceProvider } from '../contexts'
import type { ListingRecord } from '../records'
import { diContainer } from '../registry'
import { useAiSearchResults } from './useAiSearchResults'

type Sent = { body: { page: number; sessionId?: string } }

/**
 * Pages 1 and 2 hold 25 listings and page 3 holds 10, which makes the total of 60. Ids start at
 * 100, 200 and 300, so no two pages share one.
 */
const pageOf = ({ body: { page } }: Sent) => {
  const listings = Array.from({ length: page === 3 ? 10 : 25 }, (_, index): ListingRecord => {
    return { id: page * 100 + index, entityType: 'listing' }
  })
  return { data: { listings, metadata: { sessionId: 's1', totalCount: 60 } } }
}
const post = jest.fn(async (sent: Sent) => pageOf(sent))
const trackEvent = jest.fn(async (..._event: unknown[]) => undefined)

const services: Record<string, unknown> = {
  HttpService: { post },
  ConfigService: { getApiPaths: () => ({ aiSearchResult: 'ai-search' }) },
  AnalyticsService: { trackEvent },
  ToasterService: { customToaster: jest.fn() },
  SubscriberService: { isLoggedIn: () => false },
  ListingService: {
    updateListingsWithShortListings: jest.fn(),
    getListingTypeByStatus: () => ['BUY'],
  },
}

/**
 * The trigger is the only prop that a rerender can change.
 */
const render = (content: string, searchTrigger: number) =>
  renderHook(
    (trigger: number) =>
      useAiSearchResults({ content, saleMethod: 'Sale', visitorId: 'v1', searchTrigger: trigger }),
    { wrapper: SharedServiceProvider, initialProps: searchTrigger },
  )

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations given to jest.fn, so the fakes go on
  // answering.
  jest.clearAllMocks()
  // Services asked for by name come from the table above.
  jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)
})
afterAll(() => jest.restoreAllMocks())

it('adds page after page until all listings are there', async () => {
  const { result } = render('by the sea', 1)
  await waitFor(() => expect(result.current.listings).toHaveLength(25))
  expect(post.mock.calls[0]?.[0].body).not.toHaveProperty('sessionId')

  await act(() => result.current.handleLoadMore())
  expect(post.mock.calls[1]?.[0].body).toMatchObject({ page: 2, sessionId: 's1' })
  // Only the next request fails; the one after it gets a normal answer again.
  post.mockRejectedValueOnce({ status: 500 })
  await act(() => expect(result.current.handleLoadMore()).rejects.toEqual({ status: 500 }))
  // The page number is still 2 after the failure, so the next attempt asks for page 3 again and
  // nothing is skipped.
  expect(result.current).toMatchObject({ canLoadMore: true, isLoadingMore: false, currentPage: 2 })

  await act(() => result.current.handleLoadMore())
  expect(result.current.listings).toHaveLength(60)
  expect(result.current.canLoadMore).toBe(false)
  // That is 25 + 25 + 10: each listing is reported once, and the failed request adds none.
  expect(trackEvent.mock.calls.filter(([, action]) => action === 'InSearchResult')).toHaveLength(60)
})

it('searches when it is told to, for more than three characters', async () => {
  render('sea', 1)
  const { rerender } = render('by the sea', 0)
  // Neither has searched: "sea" has too few characters, and the longer text has a trigger of 0.
  expect(post).not.toHaveBeenCalled()
  await act(() => rerender(1))
  expect(post).toHaveBeenCalledTimes(1)
})
