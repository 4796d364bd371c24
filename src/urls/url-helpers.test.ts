import { CommonHelpers } from './url-helpers'
import { UrlServiceHelper } from './url-service-helper'

const { slugify, slugToName, decodeQueryParams, encodeQueryParams } = CommonHelpers
const { decodeQueryParamsForListing, encodeQueryParamsForListing } = UrlServiceHelper

test.each([
  ['St Kilda East', undefined, 'st-kilda-east'],
  [' Mount  Waverley, VIC 3149 ', undefined, 'mount-waverley-vic-3149'],
  ['Café Street', undefined, 'caf-street'],
  ["O'Connor", undefined, 'o-connor'],
  ["Saint Mary's College (Boys)", '+', 'saint+mary+s+college+boys+'],
  ['(!)', undefined, ''],
  [undefined, undefined, ''],
])('the slug of "%s" with separator %s is "%s"', (text, slugifyChar, slug) => {
  expect(slugify(text, { slugifyChar })).toBe(slug)
})

test.each([
  ['box-hill-north/', undefined, 'Box Hill North'],
  ['SMITH STREET', undefined, 'Smith Street'],
  ["o'connor", undefined, "O'Connor"],
  ['12a-smith-st', undefined, '12a Smith St'],
  ['richmond+primary+school', '+', 'Richmond Primary School'],
  [42, undefined, '42'],
])('the name of "%s" with separator %s is "%s"', (slug, replaceChar, name) => {
  expect(slugToName(slug, { replaceChar })).toBe(name)
})

test('the clean-up keeps 0, false, emptied records and the length of lists', () => {
  const record = {
    zero: 0,
    off: false,
    text: '',
    nan: Number.NaN,
    none: null,
    list: [] as string[],
  }
  const nested = { ...record, inner: { text: '' }, holed: ['a', '', 'b'] }
  expect(CommonHelpers.removeEmptyValues(nested)).toBe(nested)
  expect(Object.keys(nested)).toEqual(['zero', 'off', 'inner', 'holed'])
  expect(nested.inner).toStrictEqual({})
  expect(nested.holed).toHaveLength(3)
  expect(1 in nested.holed).toBe(false)
})

test.each([
  ['', undefined],
  ['?', { '': undefined }],
  ['?a=1&a=2', { a: '2' }],
  ['a=1=2&b', { a: '1', b: undefined }],
  ['a%3D1%26b%3D2', { a: '1', b: '2' }],
  ['a=100%&b=c+d%20e', { b: 'c+d e' }],
  ['a=%E0%A4%A', undefined],
  ['__proto__=x&constructor=y', undefined],
])('the query "%s" holds %j', (query, params) => {
  expect(decodeQueryParams(query)).toStrictEqual(params)
})

test.each([
  [
    'page=2&priceFrom=0&keywords=pool,garage&sort=price-asc&flag=',
    { page: 2, priceFrom: 0, keywords: ['pool', 'garage'], sort: 'price-asc' },
  ],
  ['propertyTypes=House,house', { propertyTypes: ['House', ''] }],
  [
    'topLeft=-37.8,144.9&zoom=1e1&street=0x1',
    { topLeft: ['-37.8', '144.9'], zoom: 10, street: '0x1' },
  ],
  ['loc&name=A%26B&bad=%ZZ&__proto__=1', { name: 'A&B' }],
  ['loc', undefined],
])('the search query "%s" holds %j', (query, params) => {
  expect(decodeQueryParamsForListing(query)).toStrictEqual(params)
})

test('new-development searches keep their property types as written', () => {
  const query = 'propertyTypes=Apartment&buildStatus=isHomeAndLand'
  expect(UrlServiceHelper.decodeQueryParamsForNewDevelopment(query)).toEqual({
    propertyTypes: ['Apartment'],
    buildStatus: 'isHomeAndLand',
  })
})

test('the two encoders write lists and escapes differently', () => {
  expect(encodeQueryParams({ loc: ['a b', 'c/d'], page: 2, none: null })).toBe(
    '?loc=a%20b&loc=c/d&page=2',
  )
  expect(
    encodeQueryParamsForListing({ loc: ['a b', '', 'c,d'], off: false, empty: [''], none: null }),
  ).toBe('?loc=a%20b,c%2Cd&off=false')
  expect(encodeQueryParams({}) + encodeQueryParamsForListing({ text: '' })).toBe('')
  expect(encodeQueryParams({ cut: 'half an emoji \uD83D' })).toBe(
    '?cut=half%20an%20emoji%20%EF%BF%BD',
  )
})

test('property types, states and cities are found by the rules of their tables', () => {
  expect(CommonHelpers.getPropertyTypeSlugByDisplayName('Apartment & Unit')).toBe('apartments')
  expect(CommonHelpers.getUpdatedPropertyTypeSlugByDisplayName('Apartment')).toBe('')
  expect(CommonHelpers.getUpdatedPropertyTypeDisplayNameBySlug('apartment')).toBe('')
  expect(CommonHelpers.getPreviousPropertyTypeDisplayNameBySlug('Units/')).toBe('Unit')
  expect(CommonHelpers.isValidStateForLocationProfile('ot')).toEqual({ state: 'OT' })
  expect(CommonHelpers.isValidState('ot')).toBeUndefined()
  expect(CommonHelpers.isValidState(undefined)).toBeUndefined()
  expect(CommonHelpers.isValidCity('MELBOURNE')?.state).toBe('VIC')
})

test('addresses follow what is hidden', () => {
  const home = {
    unitNumber: '3',
    streetNumber: '12',
    streetName: 'smith-street',
    suburbName: 'richmond',
    state: 'vic',
    postcode: '3121',
  }
  expect(CommonHelpers.getFullAddress(home)).toBe('3/12 Smith Street, Richmond, VIC 3121')
  expect(CommonHelpers.getFullAddress({ ...home, isStreetHidden: true })).toBe('Richmond, VIC 3121')
  expect(CommonHelpers.getFullAddress({ suburbName: 'richmond', state: 'vic' })).toBe(
    'Richmond, VIC',
  )
  expect(CommonHelpers.getStreetAddress({ ...home, streetNumber: '' })).toBe('3 Smith Street')
  const written = { streetName: 'McDonald ROAD', suburbName: 'Mount Ku-ring-gai', state: 'NSW' }
  expect(CommonHelpers.getFullAddress(written)).toBe('McDonald Road, Mount Ku-ring-gai, NSW')
  const slugs = { streetName: 'old-mcdonald-road', suburbName: 'mckinnon', state: 'vic' }
  expect(CommonHelpers.getFullAddress(slugs)).toBe('Old McDonald Road, McKinnon, VIC')
  const agency = { addressLine1: 'level 2 10 smith st', suburbName: 'Richmond' }
  expect(CommonHelpers.getAgencyAddress(agency)).toBe('Level 2 10 Smith St, RICHMOND')
  expect(CommonHelpers.getAgencyAddress({ ...agency, hideAddress: true })).toBeUndefined()
})

test.each([
  [{ priceText: 'Offers', isPriceHidden: true, category: 'Business' }, 'Offers'],
  [
    { isPriceHidden: true, category: 'residential', saleMethod: 'Lease', rentPerWeek: 450 },
    'Contact Agent',
  ],
  [{ isPriceHidden: true, category: 'Business' }, 'Contact Broker'],
  [{ isPriceHidden: true, saleMethod: 'lease', rentPerWeek: 450 }, '$450 per week'],
  [{ saleMethod: 'Lease', priceFrom: 500 }, '$500'],
  [{ rentPerWeek: 450 }, 'Contact Agent'],
])('the price of %j is "%s"', (listing, text) => {
  expect(CommonHelpers.getPriceDisplayValueForSaleOrRent(listing)).toBe(text)
})

test.each([
  [450, '$450'],
  [1500000, '$1,500,000'],
  [1250.5, '$1,250.50'],
  [999.999, '$1,000'],
  [1.005, '$1.01'],
  [-1234.5, '-$1,234.50'],
])('%d is written as %s', (amount, text) => {
  expect(CommonHelpers.formatPriceForPriceText(amount)).toBe(text)
})

test('counts are rounded down to a threshold', () => {
  const labels = [9, 9.5, 10, 24, 25, 999, 12000].map(CommonHelpers.getDisplayCountsThresholdLabel)
  expect(labels).toEqual(['9', '9.5', '10+', '10+', '25+', '500+', '1000+'])
})
