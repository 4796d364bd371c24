import type { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { searchPageTrackEvent } from '#/features/search/search-analytics'
import {
  featurePageTrackEvent,
  homePageViewPost,
  onPressBudgetModalTrackEvent,
  recentlyOrbelViewPageTrackEvent,
  recentlyProjectViewEvent,
  recentlyViewPageTrackEvent,
} from './home-analytics'

const mockEvent = jest.fn<void, Parameters<typeof trackMatomoEvent>>()
const mockView = jest.fn<void, Parameters<typeof trackMatomoPageView>>()
jest.mock('#/analytics/tracker', () => ({
  trackMatomoEvent: (...event: Parameters<typeof trackMatomoEvent>) => mockEvent(...event),
  trackMatomoPageView: (...view: Parameters<typeof trackMatomoPageView>) => mockView(...view),
}))

beforeEach(() => jest.clearAllMocks())

const place = { state: 'vic', suburbName: 'box hill north', postcode: '3129' }

test.each([
  [
    'a featured listing',
    () =>
      featurePageTrackEvent({ rank: 'Premium', saleMethod: 'Auction', bedrooms: 0, agentId: [17] }),
    ['Listings', 'ViewFeaturedProperty'],
    { dimension2: 'BUY', dimension3: 'PREMIUM', dimension5: 17 },
  ],
  [
    'a viewed listing that is sold',
    () => recentlyViewPageTrackEvent({ status: 'SOLD', saleMethod: 'Sale', rank: 'Feature' }),
    ['Listings', 'ViewRecentProperty'],
    { dimension2: 'SOLD', dimension3: 'FEATURED' },
  ],
  [
    'a viewed listing without a sale method',
    () => recentlyViewPageTrackEvent({ status: 'Sold' }),
    ['Listings', 'ViewRecentProperty'],
    {},
  ],
  [
    'a viewed estimate',
    () => recentlyOrbelViewPageTrackEvent({ gnafId: 'GA1', carSpaces: 0, carparks: 2 }),
    ['Orbel', 'ViewRecentProperty'],
    { dimension1: 'GA1', dimension12: 2, dimension15: 'NONE' },
  ],
  [
    'a viewed project',
    () => recentlyProjectViewEvent({ ...place, projectSlug: 'the-mill', bedroomText: '1 - 3' }),
    ['NewDevelopments', 'ViewRecentProperty'],
    {
      dimension1: 'the-mill',
      dimension6: 'VIC',
      dimension9: 'Box Hill North',
      dimension17: '3129',
      dimension48: '1 - 3',
    },
  ],
  [
    'a search that opened a home',
    () =>
      searchPageTrackEvent('smi', { gnafId: 'GA1', streetName: 'SMITH ST', streetAddress: 'x' }),
    ['Listings', 'Search'],
    { dimension1: 'GA1', dimension24: 'smi', dimension51: 'Smith St' },
  ],
  [
    'a search that opened a project',
    () =>
      searchPageTrackEvent(
        '',
        { locationType: 'Projects', projectSlug: 'the-mill' },
        'NewDevelopments',
      ),
    ['NewDevelopments', 'Search'],
    {
      dimension1: 'the-mill',
      ...Object.fromEntries(
        [13, 25, 26, 46, 47, 48, 49, 50, 52].map((slot) => [`dimension${slot}`, 'Any']),
      ),
    },
  ],
  [
    'a budget',
    () => onPressBudgetModalTrackEvent({ min: 200_000, max: 300_000 }),
    ['Common', 'SearchByAffordability'],
    { dimension25: 200_000, dimension26: 300_000 },
  ],
])('tells of %s', (_, send, [category, action], dimensions) => {
  send()
  expect(mockEvent).toHaveBeenCalledWith({
    customEventCategory: category,
    customEventAction: action,
    customInformation: dimensions,
  })
})

test('the page view names the tabs', () => {
  homePageViewPost([0, 2])
  expect(mockView.mock.calls[0]?.[0].customTitle).toBe('Buy,Sold Home Page')
})
