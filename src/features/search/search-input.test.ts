import type { ListingSrResponse } from '#/core/records'
import { defaultFilters } from './listing-filter'
import {
  type ChosenLocation,
  getDataFromUrl,
  getFilterCount,
  getLocationTypeFromListingSrResponse,
  getSelectedLocationObj,
  normalizeText,
} from './search-input'

test.each<[ChosenLocation, name: string, groupLabel: string, groupId: string, icon: string]>([
  [{ displayText: 'Kew', locationType: 'suburb' }, 'Kew', 'Suburb', 'suburb', 'LOCATION_PIN'],
  [{ displayText: 'Yarra', locationType: 'lga' }, 'Yarra', 'Local Council Area', 'lga', 'STREET'],
  [{ displayText: 'Yarra', locationType: 'Lga' }, 'Yarra', 'Lga', 'lga', 'LOCATION_PIN'],
  [
    { address: '1 A St, Kew', streetAddress: '1 A St', gnafId: 'g' },
    '1 A St, Kew',
    'Property',
    'property',
    'PROPERTY',
  ],
  [{ streetName: 'High', streetAddress: 'High St' }, 'High St', 'Street', 'street', 'STREET'],
  [
    { schoolNameSlug: 'kew-high', displayText: 'Kew High' },
    'Kew High',
    'School',
    'school',
    'SCHOOL',
  ],
  [{ suburbName: 'Kew', state: 'vic' }, 'street', '', '', 'LOCATION_PIN'],
  [{ city: 'Perth', state: 'wa' }, 'street', 'City', 'city', 'LOCATION_PIN'],
])('a chosen place %j is searched as "%s" of the group "%s"', (value, ...expected) => {
  const [place] = getSelectedLocationObj([value])
  expect([place?.displayName, place?.groupLabel, place?.groupId, place?.groupIconType]).toEqual(
    expected,
  )
})

test.each([
  [{}, 0],
  [{ features: ['Pool', 'Gym'], bedrooms: 2 }, 3],
  [{ saleMethod: 'Rent', priceFrom: 50, priceTo: 5000 }, 0],
  [{ saleMethod: 'Buy', priceFrom: 50, priceTo: 5000 }, 1],
  [{ priceFrom: 50_000 }, 1],
  [{ soldWithin: 'any', exactBeds: true, includeSurrounding: false }, 1],
  [{ propertyTypes: ['House', 'Land'], landSizeTo: 500, excludeUnderContract: true }, 3],
])('the badge of %j counts %d', (changes, count) => {
  expect(getFilterCount({ ...defaultFilters, ...changes })).toBe(count)
})

test('chosen places take the names and types of the answer, as far as it has them', () => {
  const kew = {
    locationType: 'suburb',
    locationId: 7,
    suburbName: 'kew',
    state: 'vic',
    postcode: '3101',
  }
  const response = { locationESRecords: [kew] } as unknown as ListingSrResponse
  const chosen = [{ displayText: 'Kew' }, { displayText: 'Perth', locationType: 'City' }]
  expect(getLocationTypeFromListingSrResponse(chosen, response)).toEqual([
    { displayText: 'Kew, VIC 3101', locationType: 'suburb', locationId: 7 },
    { displayText: 'Perth' },
  ])
})

test('a school keeps the slugs that the answer leaves out', () => {
  const chosen = [{ locationType: 'School', schoolNameSlug: 'kew-high', suburbName: 'Kew' }]
  const school = { id: 7, full_name: 'Kew High', state_code: 'VIC', postcode: '3101' }
  const response = {
    schoolInfo: [school],
    locationESRecords: [{ locationType: 'suburb' }],
  } as unknown as ListingSrResponse
  expect(getLocationTypeFromListingSrResponse(chosen, response)).toEqual([
    { ...chosen[0], ...school, displayText: 'Kew High, VIC 3101' },
  ])
})

test('typographic characters become plain ones', () => {
  expect(normalizeText('“O’Connor” – Café…è')).toBe('"O\'Connor" - Cafe...è')
})

test('a page without a day stands for today on Sundays only', () => {
  jest.useFakeTimers().setSystemTime(new Date(2025, 2, 9, 12))
  expect(getDataFromUrl('')).toBe('2025-03-09')
  jest.setSystemTime(new Date(2025, 2, 10, 12))
  expect(getDataFromUrl('')).toBe('')
  const page = '/for-sale/open-for-inspection/vic/in-kew-3101/?inspectionDate=2025-03-08'
  expect(getDataFromUrl(page)).toBe('2025-03-08')
  jest.useRealTimers()
})
