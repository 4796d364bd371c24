import type { ListingPinRecord, ListingSrResponse } from '../records'
import { startValues } from '../state/values'
import { getPropertyPriceText } from './home-texts'
import { getSelectedLocationNameFromSrPageResponse } from './location-names'
import { updatePropertiesWithRecentlyView } from './recently-viewed-flags'
import { getSaleMethodIntent } from './sale-methods'

const empty = startValues.listingSrResponse
const places = [
  { locationType: 'suburb', suburbName: 'CARLTON', state: 'vic', postcode: '3053' },
  { locationType: 'lgaName', lgaName: 'MORELAND', state: 'vic' },
  { locationType: 'city', city: 'melbourne', state: 'vic' },
  { locationType: 'state', state: 'vic' },
] as const
const street = { streetName: 'SMITH ST', suburbName: 'carlton', state: 'VIC', postcode: '3053' }
const school = { id: 1, full_name: 'Springfield School', state_code: 'vic', postcode: '3000' }

it.each<[Partial<ListingSrResponse>, string[]]>([
  [{}, ['Map Area']],
  [
    { locationESRecords: [...places] },
    ['Carlton, VIC 3053', 'Moreland, VIC', 'Melbourne, VIC (City)', 'Victoria'],
  ],
  [{ schoolInfo: [school], locationESRecords: [] }, ['Springfield School, VIC 3000']],
  [{ streetESRecords: [street], locationESRecords: [...places] }, ['Smith St, Carlton, VIC 3053']],
])('names what was searched %#', (response, names) => {
  expect(getSelectedLocationNameFromSrPageResponse({ ...empty, ...response })).toEqual(names)
})

it('flags copies of the viewed homes and leaves the others alone', () => {
  const pins: ListingPinRecord[] = [1, 2].map((id) => ({
    id,
    isListing: true,
    entityType: 'listing',
  }))
  const orbelProperties = { total: 1, data: [{ seoSlug: 'a' }] }
  const flagged = updatePropertiesWithRecentlyView([{ id: 2 }, { seoSlug: 'a' }], {
    ...empty,
    pins,
    orbelProperties,
  })
  expect(flagged.pins[0]).toBe(pins[0])
  expect(flagged.pins[1]).toEqual({ ...pins[1], isRecentlyViewed: true })
  expect(flagged.orbelProperties.data).toEqual([{ seoSlug: 'a', isRecentlyViewed: true }])
  expect(pins[1]).not.toHaveProperty('isRecentlyViewed')
})

it.each([
  [getPropertyPriceText({ seoSlug: '', avmLow: 1200000, avmHigh: 1400000 }), '$1.2M - $1.4M'],
  [getPropertyPriceText({ seoSlug: '', avmHigh: 900000 }), '$900K'],
  [getPropertyPriceText({ seoSlug: '', avmLow: 0 }), 'Estimate unavailable'],
  [getSaleMethodIntent(['Lease', 'Sold', 'Sale']), 'for Sale, Rent and Sold'],
  [getSaleMethodIntent(['Lease']), 'for Rent'],
])('reads %s', (given, expected) => {
  expect(given).toBe(expected)
})
