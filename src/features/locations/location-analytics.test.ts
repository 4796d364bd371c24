import { trackMatomoEvent } from '#/analytics/tracker'
import { trackLocationProfileCouncilSearch } from '#/features/property-sections/profile-search-event'
import {
  trackCouncilProfileInSearchResult,
  trackLocationProfileViewLga,
} from './location-analytics'

jest.mock('#/analytics/tracker', () => ({ trackMatomoEvent: jest.fn() }))

const events = () =>
  jest
    .mocked(trackMatomoEvent)
    .mock.calls.map(([event]) => [event.customEventAction, event.customInformation])

beforeEach(() => jest.clearAllMocks())

test('a picked place and a council are told by what is known of them', () => {
  trackLocationProfileCouncilSearch({ state: 'VIC', suburbName: 'ST KILDA', postcode: '3182' })
  trackLocationProfileViewLga({ name: 'Yarra', slug: '/vic/yarra-city-council/' })
  trackLocationProfileViewLga({ name: 'Yarra', slug: '/elsewhere/' })
  expect(events()).toEqual([
    ['Search', { dimension6: 'vic', dimension9: 'St Kilda', dimension17: '3182' }],
    ['ViewCouncil', { dimension6: 'vic', dimension8: 'Yarra City Council' }],
    ['ViewCouncil', {}],
  ])
})

test('the homes of a council are told by their page addresses, without the number of the house', () => {
  const listings = {
    sale: [{ listingUrl: '/property/vic/port-melbourne-3207/3-12-smith-street-765/', bed: 2 }],
    lease: [{ bed: 1 }],
  }
  const council = { State: 'VIC', LgaName: 'Port Phillip', listings }
  trackCouncilProfileInSearchResult({ args: council, value: 'BUY' })
  trackCouncilProfileInSearchResult({ args: council, value: 'RENT' })

  const place = { dimension6: 'VIC', dimension8: 'Port Phillip' }
  const sale = {
    ...place,
    dimension1: 765,
    dimension2: 'BUY',
    dimension9: 'Port Melbourne',
    dimension10: 2,
    dimension17: '3207',
    dimension51: 'Smith Street',
  }
  expect(events()).toEqual([
    ['InSearchResult', sale],
    ['InSearchResult', { ...place, dimension2: 'RENT', dimension10: 1 }],
  ])
})
