import {
  addCommaInCurrency,
  formatPhoneNumber,
  getAgentInitials,
  getListingFullAddress,
  getStaticMapImageUrl,
  getStreetAddress,
  removeHashFromString,
  renderPageType,
  styleValidation,
  transformDataForFeaturedListing,
} from './common-helpers'

const home = {
  unitNumber: '3',
  streetNumber: '12',
  streetAddress: 'main-street',
  suburbName: 'box-hill',
  state: 'vic',
  postcode: '3128',
  isStreetHidden: false,
}

test.each([
  ['a search result', home, '3/12 Main Street, Box Hill, VIC 3128'],
  ['a saved item', { ...home, itemType: 'listing' }, '3/12 Main Street, Box Hill'],
  ['a saved item without a street', { suburbName: 'box-hill', itemType: 'listing' }, 'Box Hill'],
  ['a hidden street', { ...home, isStreetHidden: true }, 'Box Hill'],
  ['a saved hidden street', { ...home, itemType: 'listing', isStreetHidden: true }, 'Box Hill'],
])('address of %s', (_, listing, address) => {
  expect(getListingFullAddress(listing)).toBe(address)
})

test('a street address needs to know whether the street is hidden', () => {
  expect(getStreetAddress(home)).toBe('3/12 Main Street')
  expect(getStreetAddress({ ...home, isStreetHidden: undefined })).toBeUndefined()
})

test.each([
  ['+61 412 345 678', '6141 234 567 8'],
  ['0412 345 678', '0412 345 678'],
  ['(03) 9555-1234', '03 9555 1234'],
  ['1300123456', '1300 123 456'],
  ['13223344', '1322 3344'],
  ['955512345', '955 512 345'],
  ['614123456789', '6141 234 567 89'],
  ['000', '000'],
])('phone number %s is grouped as %s', (text, expected) => {
  expect(formatPhoneNumber(text)).toBe(expected)
})

test.each([
  [1234567, '$1,234,567'],
  ['1234.5', '$1,234.5'],
  ['', '$0'],
  [undefined, '$0'],
  ['Contact agent', 'Contact agent'],
])('amount %p is written %s', (value, expected) => {
  expect(addCommaInCurrency(value)).toBe(expected)
})

test('initials, colours, page types and map pictures', () => {
  expect(getAgentInitials('jo van berg', true)).toBe('JV')
  expect(getAgentInitials(' jo van berg')).toBe('J')
  expect([removeHashFromString('0af'), removeHashFromString('#0af')]).toEqual(['#0af', '#0af'])
  expect(removeHashFromString(null)).toBe('transparent')
  expect(renderPageType(['Lease', 'Sale'])).toBe('BUY')
  expect(getStaticMapImageUrl('https://maps.googleapis.com/a?b')).toMatch(
    /\/google-map-image\/https:\/\/maps\.googleapis\.com\/a\?b$/,
  )
  expect(getStaticMapImageUrl('')).toBeUndefined()
})

test('a featured listing that cannot have a badge keeps its place empty', () => {
  const listings = [
    { id: 1, saleMethod: 'Sale' },
    { id: 2, saleMethod: 'Sale', status: 'Sold' },
  ]
  const [first, second] = transformDataForFeaturedListing(listings)
  expect(first).toBeNull()
  expect(second).toMatchObject({ id: 2, banner: 'Sold' })
})

test.each([
  [false, '', false, 'Name', 'neutral'],
  [true, '', false, 'Name', 'error'],
  [true, 'x'.repeat(41), false, 'Name', 'error'],
  [true, 'x'.repeat(41), false, 'Message', 'valid'],
  [true, 'jo@site', true, 'Email', 'error'],
  [true, 'jo@site.com', true, 'Email', 'valid'],
])('field style: shown %s, value %s', (isShown, value, isEmail, label, expected) => {
  expect(styleValidation(isShown, 'neutral', value, 'valid', 'error', isEmail, label)).toBe(
    expected,
  )
})
