import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import {
  suburbProfileAgentInSearchResult,
  trackSuburbPageViewPost,
  trackSuburbProfileListingsBuyButtonClick,
} from './suburb-profile-analytics'

jest.mock('#/analytics/tracker', () => ({
  trackMatomoEvent: jest.fn(),
  trackMatomoPageView: jest.fn(),
}))

const darwin = {
  State: 'NT',
  city: 'Darwin',
  lgaName: 'DARWIN',
  Suburb: 'DARWIN CITY',
  PostCode: '0800',
}
const events = () =>
  jest.mocked(trackMatomoEvent).mock.calls.map(([event]) => event.customInformation)

beforeEach(() => jest.clearAllMocks())

test('a suburb page reports its view and its agencies', () => {
  trackSuburbPageViewPost(darwin)
  suburbProfileAgentInSearchResult({ ...darwin, agencies: [{ id: 5, agencySource: 'A' }] })

  const place = { dimension6: 'NT', dimension8: 'DARWIN', dimension9: 'Darwin City' }
  const [view] = jest.mocked(trackMatomoPageView).mock.lastCall ?? []
  expect(view?.customInformation).toEqual({ ...place, dimension7: 'Darwin', dimension17: 800 })
  expect(events()).toEqual([{ ...place, dimension4: 5, dimension17: '0800', dimension44: 'A' }])
})

test('every home is told by its page address and its kind', () => {
  const sale = [
    { listingUrl: '/property/nt/stuart-park-0820/5-high-street-765/', bed: 3, car: 0 },
    {
      entityType: 'project',
      listingUrl: '/new-developments/nt/parap-0820/the-tower/',
      projectSlug: 'the-tower',
      bedroomText: '1 - 3',
      streetName: 'Main North Road',
    },
    { listingUrl: '/elsewhere/' },
  ]
  trackSuburbProfileListingsBuyButtonClick({ ...darwin, listings: { sale } })

  const council = { dimension8: 'Darwin' }
  const place = { ...council, dimension6: 'NT', dimension17: '0820' }
  expect(events()).toEqual([
    { ...place, dimension1: 765, dimension2: 'BUY', dimension9: 'Stuart Park', dimension10: 3 },
    {
      ...place,
      dimension1: 'the-tower',
      dimension9: 'Parap',
      dimension48: '1 - 3',
      dimension51: 'main-north road',
    },
    { ...council, dimension2: 'BUY' },
  ])
})
