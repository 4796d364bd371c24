import { compareFilters, defaultFilters, type PanelFilter, setFilterData } from './listing-filter'

const bare = {
  page: 1,
  includeSurrounding: true,
  excludeUnderContract: false,
  propertyTypes: [],
  features: [],
  buildStatus: [],
}
const noRooms = { carparks: 0, bathrooms: 0, bedrooms: 0 }
const notExact = { exactBaths: false, exactBeds: false, exactCars: false }

it.each([
  ['a tab alone', { saleMethod: 'Buy' }, { saleMethod: ['Sale'] }],
  ['the defaults', defaultFilters, { saleMethod: ['Sale'], ...notExact }],
  ['a tab of sold homes', { saleMethod: 'Sold' }, { saleMethod: ['Sold'], soldWithin: '1year' }],
  [
    'several sale methods',
    { saleMethod: ['Sale', 'Sold'], soldWithin: '2years' },
    { saleMethod: ['Sale'], soldWithin: '2years' },
  ],
  [
    'a sold period of homes to rent',
    { saleMethod: 'Rent', soldWithin: 'any' },
    { saleMethod: ['Lease'] },
  ],
  [
    'types by name, and what is zero or unknown',
    {
      saleMethod: ['Auction'],
      propertyTypes: [{ name: 'House' }, 'Land'],
      buildStatus: ['isHomeAndLand', 'other'],
      bedrooms: 2,
      bathrooms: 0,
      landSizeFrom: 0,
      landSizeTo: 500,
      includeOrbelProperties: false,
      topLeftLatitude: -37.5,
      size: 20,
    },
    {
      saleMethod: ['Auction'],
      propertyTypes: ['House', 'Land'],
      buildStatus: ['isHomeAndLand'],
      bedrooms: 2,
      landSizeTo: 500,
      topLeftLatitude: -37.5,
    },
  ],
])('searches for %s', (_, filter, expected) => {
  expect(setFilterData(filter)).toStrictEqual({ ...bare, ...expected })
})

it.each([
  ['Buy', { saleMethod: 'Buy' }, {}],
  ['Rent', { saleMethod: ['Lease'], bedrooms: 2 }, { bedrooms: 2 }],
  ['Sold', { saleMethod: ['Sold'] }, { soldWithin: '1year' }],
  ['Sold', { saleMethod: ['Auction'], sort: 'price-asc' }, {}],
])('shows the tab %s for %j', (saleMethod, filter, expected) => {
  expect(setFilterData(filter, true)).toStrictEqual({
    ...bare,
    ...noRooms,
    saleMethod,
    ...expected,
  })
})

it.each([
  ['Rent', 50, 5000, {}],
  ['Rent', 50, 1000, { priceTo: 1000 }],
  [['Lease'], 100, 5000, { priceFrom: 100 }],
  ['Buy', 50_000, 20_000_000, {}],
  ['Buy', 60_000, 20_000_000, { priceFrom: 60_000 }],
  ['Sold', 50, 5000, { priceFrom: 50, priceTo: 5000 }],
  // A cleared price leaves the other one as it is.
  ['Buy', null, 20_000_000, { priceTo: 20_000_000 }],
  ['Buy', 50_000, undefined, {}],
])('limits the price of %s from %s to %s', (saleMethod, priceFrom, priceTo, expected) => {
  const { priceFrom: from, priceTo: to } = setFilterData({ saleMethod, priceFrom, priceTo })
  expect({ priceFrom: from, priceTo: to }).toEqual(expected)
})

it('takes lists for the same only if they are one', () => {
  const changed = (changes: Partial<PanelFilter>) =>
    compareFilters({ ...defaultFilters, ...changes }, defaultFilters)
  expect(changed({})).toBe(false)
  expect(changed({ features: [] })).toBe(true)
  expect(changed({ priceTo: 900_000 })).toBe(true)
})

test('a saved search that comes without its sale method is one for homes to buy', () => {
  expect(setFilterData({}).saleMethod).toEqual(['Sale'])
  expect(setFilterData({}, true).saleMethod).toBe('Buy')
})
