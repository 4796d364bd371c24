import { get } from '#/shell/requests'
import {
  priceEstimationAlternatePageViewPost,
  priceEstimationNotFoundPageViewPost,
} from './estimate-analytics'
import { getDisclaimer, getPriceEstimationDetail } from './estimate-detail'

jest.mock('#/shell/requests', () => ({ get: jest.fn(), post: jest.fn() }))
jest.mock('#/shell/partner-disclaimer', () => ({
  ...jest.requireActual('#/shell/partner-disclaimer'),
  partnerDisclaimerAPI: async (_page: string, state: string) => ({ partnerDisclaimersLogo: state }),
}))
jest.mock('./estimate-analytics', () => ({
  priceEstimationAlternatePageViewPost: jest.fn(),
  priceEstimationNotFoundPageViewPost: jest.fn(),
}))

const answer = (data?: object) => Promise.resolve({ status: 200, data: { data } })

const alternate = { state: 'VIC', isAlternatePage: true }
const valued = { state: 'South Australia', avmEstimate: { avmLow: 1, avmHigh: 2 } }

test.each([
  ['a known home', () => answer(valued), { error: null, data: valued }, [0, 0]],
  [
    'an address without an estimate',
    () => answer(alternate),
    { error: null, data: alternate },
    [1, 0],
  ],
  [
    'an empty record is no home',
    () => answer({}),
    { error: 'Listing not found!', data: null },
    [0, 1],
  ],
  [
    'a failed request does not say that there is no such home',
    () => Promise.reject({ status: 400 }),
    { error: 'Something went wrong, Try again later!', data: null },
    [0, 0],
  ],
])('%s', async (_what, respond, expected, [alternateViews, notFoundViews]) => {
  jest.clearAllMocks()
  jest.mocked(get).mockImplementation(respond as typeof get)
  expect(await getPriceEstimationDetail({ seoSlug: 'home' })).toEqual(expected)
  expect(priceEstimationAlternatePageViewPost).toHaveBeenCalledTimes(alternateViews ?? 0)
  expect(priceEstimationNotFoundPageViewPost).toHaveBeenCalledTimes(notFoundViews ?? 0)
})

test('only an estimate has a partner, whose texts depend on the state', async () => {
  expect(await getDisclaimer(valued)).toEqual({ partnerDisclaimersLogo: 'southaustralia' })
  expect(await getDisclaimer(alternate)).toBeUndefined()
})
