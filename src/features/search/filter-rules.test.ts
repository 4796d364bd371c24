import {
  changeFilter,
  getCountBody,
  getFilteredPropertyOptions,
  getFirstFilter,
  isSectionVisible,
  withPurchasePower,
} from './filter-rules'
import { filterReducer, getSearchFilterCount, resetFilters, setFilter } from './filter-slice'
import { defaultFilters, type PanelFilter } from './listing-filter'

const filterWith = (changes: Partial<PanelFilter>): PanelFilter => ({
  ...defaultFilters,
  ...changes,
})

it.each([
  ['saleMethod', 'Rent', { propertyTypes: ['House', 'Studio'], soldWithin: '1year' }],
  ['saleMethod', 'Buy', { soldWithin: '1year' }],
  ['bedrooms', 0, { propertyTypes: ['House'], priceTo: 900_000 }],
  ['exactCars', true, { propertyTypes: ['House', 'Studio'], priceTo: 900_000 }],
  ['propertyTypes', 'House', { propertyTypes: ['Land', 'Studio'], priceTo: 900_000 }],
  ['propertyTypes', '', { propertyTypes: [], priceTo: 900_000 }],
] as const)('a choice of %s %s changes what depends on it', (field, value, expected) => {
  const chosen = { propertyTypes: ['House', 'Land', 'Studio'], soldWithin: '6months' }
  const filter = filterWith({ ...chosen, priceTo: 900_000 })
  const kept = Array.isArray(filter[field]) ? {} : { [field]: value }
  expect(changeFilter(filter, field, value)).toEqual(
    filterWith({ ...chosen, ...kept, ...expected }),
  )
})

it.each([
  [{}, 8],
  [{ saleMethod: 'Rent' }, 7],
  [{ exactBaths: true }, 7],
  [{ carparks: 1, bedrooms: 1 }, 6],
])('%j leaves %i property types to choose from', (changes, count) => {
  expect(getFilteredPropertyOptions(filterWith(changes))).toHaveLength(count)
})

it.each([
  [[], ['bedrooms', 'bathrooms']],
  [['Land'], []],
  [['Studio'], ['bathrooms']],
  [['Land', 'Studio'], ['bathrooms']],
  [
    ['Land', 'House'],
    ['bedrooms', 'bathrooms'],
  ],
])('%j has rooms to choose: %j', (propertyTypes, expected) => {
  const filter = filterWith({ propertyTypes })
  expect(['bedrooms', 'bathrooms'].filter((room) => isSectionVisible(room, filter))).toEqual(
    expected,
  )
})

it('opens with the tab of the host until a filter was applied', () => {
  const applied = (action: Parameters<typeof filterReducer>[1]) =>
    filterReducer(undefined, action).finishedFilter
  expect(getFirstFilter(applied(resetFilters()), 'Rent').saleMethod).toBe('Rent')
  const unticked = changeFilter(changeFilter(defaultFilters, 'features', 'Gym'), 'features', 'Gym')
  expect(getFirstFilter(applied(setFilter(unticked)), 'Rent').saleMethod).toBe('Buy')
})

it('keeps the count that was asked for last, whichever comes last', () => {
  const { pending, fulfilled } = getSearchFilterCount
  const [first, last] = [{ listingCountDisplayString: '453' }, { listingCountDisplayString: '60' }]
  const { searchCount } = [
    pending('1', {}),
    pending('2', {}),
    fulfilled(last, '2', {}),
    fulfilled(first, '1', {}),
  ].reduce(filterReducer, filterReducer(undefined, resetFilters()))
  expect(searchCount).toEqual({ loading: false, count: last })
})

it('counts what a search would find', () => {
  const kew = { locationType: 'suburb', suburbName: 'Kew', state: 'VIC', postcode: '3101' }
  const filter = filterWith({ saleMethod: 'Rent', priceFrom: 50, priceTo: 900, soldWithin: 'any' })
  const scope = { selectedProperties: [kew], isInspection: true, isAuction: false, IADate: '' }
  const common = {
    saleMethod: 'Lease',
    propertyTypes: [],
    priceTo: 900,
    inspectionStartAt: '',
    exactBaths: false,
    exactBeds: false,
    exactCars: false,
    includeSurrounding: true,
    excludeUnderContract: false,
    soldWithin: 'any',
  }
  expect(getCountBody(filter, scope)).toEqual({
    ...common,
    locations: [{ suburbName: 'kew', suburbNameSlug: 'kew', state: 'vic', postcode: '3101' }],
  })

  const corners = { topLeftLatitude: -37, topLeftLongitude: 145, bottomRightLatitude: -38 }
  const area = { ...corners, bottomRightLongitude: 146, locationType: 'MapLatLong' }
  const mapLatLongs = { topLeftLatitude: -36.5, topLeftLongitude: 0 }
  expect(getCountBody(filter, { ...scope, selectedProperties: [area], mapLatLongs })).toEqual({
    ...common,
    topLeftLatitude: -36.5,
    topLeftLongitude: '145.0000000',
    bottomRightLatitude: '-38.0000000',
    bottomRightLongitude: '146.0000000',
  })
})

it.each([
  ['the purchase power', {}, {}, 1_090_000],
  ['that of the last search to buy', {}, { priceTo: 800_000 }, 800_000],
  ['never a weekly rent', {}, { saleMethod: 'Rent', priceTo: 650 }, 1_090_000],
  ['what the user has set', { priceTo: 4_000_000 }, { priceTo: 800_000 }, 4_000_000],
  ['never below the lowest', { priceFrom: 2_000_000 }, { priceFrom: 2_000_000 }, undefined],
])("a buyer's highest price is %s", (_, prices, applied, expected) => {
  const filter = withPurchasePower(
    { ...defaultFilters, ...prices },
    { ...defaultFilters, ...applied },
    1_090_000,
  )
  expect(filter.priceTo).toBe(expected)
})
