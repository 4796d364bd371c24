import { startValues } from '#/core/state'
import { toSavedSearch } from './saved-search'
import { isStored, type StoredSearch } from './stored-searches'

const kew = { locationId: 7, locationType: 'suburb', state: 'VIC', suburbName: 'Kew' } as const
const richmond = { ...kew, locationId: 8, suburbName: 'Richmond' }

const search = (places: (typeof kew | typeof richmond)[], filter: object = {}) =>
  toSavedSearch({
    response: { ...startValues.listingSrResponse, locationESRecords: places },
    appliedFilters: { saleMethod: ['Sale'], bedrooms: 2, propertyTypes: ['House'], ...filter },
    places,
    mapBox: undefined,
  })

const kept: StoredSearch = {
  saleMethod: 'Sale',
  bedrooms: 2,
  bathrooms: 0,
  // The lowest price that can be chosen is no limit.
  priceFrom: 50_000,
  propertyTypes: [{ id: 1, name: 'House' }],
  locations: [richmond, kew],
}

it.each([
  [true, 'the same', search([kew, richmond]), {}],
  [true, 'one with what cannot be kept', search([kew, richmond], { features: ['Pool'] }), {}],
  [false, 'one in fewer places', search([kew]), {}],
  [false, 'one in another place', search([kew, { ...richmond, locationId: 9 }]), {}],
  [false, 'one with another filter', search([kew, richmond], { bedrooms: 3 }), {}],
  [false, 'one for other homes', search([kew, richmond], { propertyTypes: ['Land'] }), {}],
  [false, 'one for rent', search([kew, richmond], { saleMethod: ['Lease'] }), {}],
  [false, 'one asked in words', search([kew, richmond]), { content: 'Near a park' }],
])('%s: the account keeps %s', (isKept, _, shown, more) => {
  expect(isStored(shown, [{ ...kept, ...more }])).toBe(isKept)
})

const anywhere = { appliedFilters: { saleMethod: ['Sale'] }, places: [], mapBox: undefined }
const response = startValues.listingSrResponse
const box = {
  topLeftLatitude: -37,
  topLeftLongitude: 144,
  bottomRightLatitude: -38,
  bottomRightLongitude: 145,
}

it('tells areas of the map by their corners', () => {
  const area = toSavedSearch({ ...anywhere, response, mapBox: box })
  const keeps = (kept: StoredSearch) => isStored(area, [{ saleMethod: 'Sale', ...kept }])
  expect([keeps(box), keeps({ ...box, topLeftLatitude: -36 })]).toEqual([true, false])
})

it('tells streets by their suburb, which may have been sent without an id', () => {
  const suburb = { suburbName: 'Kew', postcode: '3101' }
  const street = toSavedSearch({
    ...anywhere,
    response: { ...response, streetESRecords: [{ streetName: 'High Street' }] },
    places: [suburb],
  })
  const keeps = (streetName: string) => {
    const place = { ...suburb, locationId: 7, locationType: 'street', streetName }
    return isStored(street, [{ saleMethod: 'Sale', locations: [place] }])
  }
  expect([keeps('High Street'), keeps('Low Street')]).toEqual([true, false])
})
