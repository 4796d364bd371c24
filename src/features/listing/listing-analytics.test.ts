import { trackMatomoEvent } from '#/analytics/tracker'
import { callAgentTrackEvent } from '#/features/forms/listing/agent-analytics'
import {
  educationTrackEvent,
  getViewListingMatomoDimensions,
  listingHomeEnergyView,
  listingShareTrackEvent,
  otherPropertiesClickTrackEvent,
} from './listing-analytics'

jest.mock('#/analytics/tracker', () => ({ trackMatomoEvent: jest.fn() }))

const listing = {
  id: 7,
  status: 'Sold',
  saleMethod: 'Sale',
  rank: 'Basic',
  agentId: [3, 4],
  suburbName: 'GLEN IRIS HEIGHTS',
  carparks: 0,
  landSize: 450,
  listingSource: 'S',
}
const told = {
  dimension1: 7,
  dimension2: 'SOLD',
  dimension3: 'FREEMIUM',
  dimension5: 3,
  dimension9: 'Glen Iris Heights',
  dimension43: 'S',
}

test.each<[what: string, send: () => void, dimensions: object]>([
  ['a listing', () => listingShareTrackEvent(listing), told],
  ['with its land', () => listingHomeEnergyView(listing), { ...told, dimension55: 450 }],
  [
    'other capitals',
    () => educationTrackEvent(listing),
    { ...told, dimension9: 'Glen iris heights' },
  ],
  [
    'the agent who is called',
    () => callAgentTrackEvent({ ...listing, agentId: 4 }),
    { ...told, dimension5: 4 },
  ],
  [
    'another listing with the sources of this one',
    () => otherPropertiesClickTrackEvent(listing, { id: 9, listingSource: 'T' }),
    { dimension1: 9, dimension43: 'S' },
  ],
  [
    'a home that is on the market again',
    () =>
      getViewListingMatomoDimensions({
        ...listing,
        onMarketDetails: { id: 9, saleMethod: 'Auction', streetName: "o'neil st" },
      }),
    { dimension1: 9, dimension2: 'BUY', dimension43: 'S', dimension51: "O'Neil St" },
  ],
])('tells %s', (_what, send, dimensions) => {
  send()
  expect(jest.mocked(trackMatomoEvent).mock.lastCall?.[0].customInformation).toEqual(dimensions)
})

test('without a listing there is nothing to tell', () => {
  jest.mocked(trackMatomoEvent).mockClear()
  listingShareTrackEvent(undefined)
  callAgentTrackEvent(null)
  expect(trackMatomoEvent).not.toHaveBeenCalled()
})
