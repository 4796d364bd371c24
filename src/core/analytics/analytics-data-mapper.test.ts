/*
 * Checks the mapper together with the step that assigns dimensions to numbered slots, since the
 * expected values are what comes out of both. Each row gives a report and the slots it should
 * fill.
 */
import { type EventDimensions, mapEventDimensions } from '#/analytics/events'
import { AnalyticsDataMapperService } from './analytics-data-mapper'

/**
 * The fake returns one tier for any rank, which is why "Basic" is expected as "FREEMIUM".
 */
const mapper = new AnalyticsDataMapperService({ getTierTypeByRank: () => 'FREEMIUM' })

/** The dimensions that arrive, by their slots. */
const sent = (dimensions?: EventDimensions) => mapEventDimensions(mapper.transformData(dimensions))

test.each<[EventDimensions | undefined, ReturnType<typeof sent>]>([
  [undefined, {}],
  [{}, {}],
  [{ listingType: ['SOLD'] }, { dimension2: 'SOLD' }],
  [{ listingType: ['BUY', 'RENT'] }, { dimension2: ['BUY', 'RENT'] }],
  [{ tierType: 'Basic' }, { dimension3: 'FREEMIUM' }],
  [{ state: 'New South-Wales' }, { dimension6: 'NSW' }],
  [
    { suburb: 'glen IRIS', street: "o'brien st" },
    { dimension9: 'Glen Iris', dimension51: "O'Brien St" },
  ],
  [{ propertyType: 'House' }, { dimension13: 'House' }],
  [{ propertyType: ['House'], propertyTypeMul: 'old' }, { dimension13: 'House' }],
  [{ propertyType: ['House', 'Land'] }, { dimension23: 'House||Land' }],
  [{ propertyType: [] }, {}],
  [{ checkBoxes: ['a', 'b'] }, { dimension22: 'a||b' }],
  [{ features: 'Any' }, { dimension52: 'Any' }],
  [{ features: 'Pool' }, {}],
  [{ features: ['Pool', 'Gym'] }, { dimension52: 'Pool||Gym' }],
  [{ features: [], bedroom: 0, includeSurrSuburb: false }, { dimension27: false }],
])('%j is sent as %j', (dimensions, expected) => {
  // toEqual treats a key with an undefined value like a missing one. The last row shows that a
  // bedroom count of 0 isn't sent, while false is.
  expect(sent(dimensions)).toEqual(expected)
})
