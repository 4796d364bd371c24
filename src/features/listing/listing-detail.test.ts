import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { get } from '#/shell/requests'
import { getListingDisclaimers, getPropertyDetails } from './listing-detail'

jest.mock('#/analytics/tracker', () => ({
  trackMatomoEvent: jest.fn(({ customEventAction }) => mockSteps.push(customEventAction)),
  trackMatomoPageView: jest.fn(({ customTitle }) => mockSteps.push(customTitle)),
}))
jest.mock('#/shell/requests', () => ({ get: jest.fn() }))
jest.mock('#/shell/session', () => ({ getDeviceIP: async () => '203.0.113.7' }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

/** What goes out, in its order. */
const mockSteps: string[] = []

beforeEach(() => {
  mockSteps.length = 0
  jest.clearAllMocks()
})

const answers = (status: number, listing: object, disclaimer?: object) =>
  jest.mocked(get).mockImplementation(async (address) => {
    if (!address.endsWith('partner-disclaimer')) return { status, data: listing as never }
    mockSteps.push('disclaimer')
    if (!disclaimer) throw { status: 500 }
    return { status: 200, data: { data: disclaimer } as never }
  })

const listing = {
  id: 7,
  state: 'New South Wales',
  saleMethod: 'Sale',
  showHomeEnergyScore: true,
  homeEnergyScore: { score: 5 },
}

test.each([
  ['a status other than 200', 201, { data: listing }],
  ['a redirect', 200, { data: listing, redirectUrl: '/for-sale/' }],
  ['no listing', 200, {}],
])('finds no listing in an answer with %s', async (_what, status, body) => {
  answers(status, body)
  expect(await getPropertyDetails(7, '/property/x/', 'token')).toEqual({
    error: 'Listing not found!',
    data: null,
  })
  expect(mockSteps).toEqual([])
})

test('reports a listing, which waits for no disclaimer', async () => {
  answers(200, { data: listing })
  expect(await getPropertyDetails(7, undefined, '')).toEqual({ error: null, data: listing })
  expect(mockSteps).toEqual(['Listings Page', 'InSearchResult', 'DisplayEnergyEfficiencyScore'])
})

test('asks for the disclaimers of its state', async () => {
  answers(200, {}, { partnerDisclaimersLogo: 'logo.png' })
  expect(await getListingDisclaimers(listing)).toEqual({
    partnerDisclaimersLogo: 'logo.png',
    currentPage: 'listingDetail',
  })
  expect(get).toHaveBeenLastCalledWith(expect.any(String), {
    pageType: 'listingDetail',
    state: 'newsouthwales',
  })
})

test('reports a withdrawn listing as a page that is gone, if at all', async () => {
  const gone = { ...listing, withdrawnOrLeasedDetails: { status: 'Withdrawn' } }
  answers(200, { data: gone })
  expect(await getPropertyDetails(7, undefined, '')).toEqual({ error: null, data: gone })
  expect(mockSteps).toEqual([])

  await getPropertyDetails(7, '/property/x/', '')
  expect(mockSteps).toEqual(['Error / Page Not Found'])
  expect(trackMatomoPageView).toHaveBeenCalledTimes(1)
  expect(trackMatomoEvent).not.toHaveBeenCalled()
})
