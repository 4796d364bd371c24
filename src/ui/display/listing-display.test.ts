import {
  calenderEventDate,
  getChildcareList,
  getHeroImage,
  getInspectionAddress,
  getPropertyPrice,
  getSaleMethod,
  getSaleMethodType,
  getTransactionStatus,
  renderInspectionDayDate,
  renderInspectionTime,
} from './listing-display'

const listing = {
  id: 7,
  unitNumber: '3',
  streetNumber: '12',
  streetAddress: 'smith-street',
  suburbName: 'richmond',
  state: 'vic',
  postcode: '3121',
}

test.each([
  [{}, '3/12 Smith Street, Richmond, VIC 3121'],
  [{ unitNumber: '' }, '12 Smith Street, Richmond, VIC 3121'],
  [{ unitNumber: '', streetNumber: '' }, 'Smith Street, Richmond, VIC 3121'],
  [{ isStreetHidden: true }, 'Richmond, VIC 3121'],
  [{ streetAddress: null }, 'Richmond, VIC 3121'],
  [{ postcode: null }, null],
])('calendar address with %p', (fields, address) => {
  expect(getInspectionAddress({ ...listing, ...fields })).toBe(address)
})

test('times are shown as they are written', () => {
  expect(renderInspectionDayDate('2024-05-04 23:30:00')).toBe('Saturday, 4 May 2024')
  expect(renderInspectionTime('2024-05-04 14:30:00', '2024-05-04 15:00:00')).toBe(
    '2:30 pm - 3:00 pm',
  )
  expect(renderInspectionTime('2024-05-04 14:30:00', 'soon')).toBeNull()
})

test('calendar dates follow the clocks of Sydney unless a zone is named', () => {
  expect(calenderEventDate('2024-01-06 10:00:00')).toBe('2024-01-05T23:00:00.000Z')
  expect(calenderEventDate('2024-01-06 10:00:00', 'Australia/Perth')).toBe(
    '2024-01-06T02:00:00.000Z',
  )
  expect([calenderEventDate(''), calenderEventDate('soon')]).toEqual([null, null])
})

test('prices, methods and transactions', () => {
  const avmEstimate = { avmLow: 850_000, avmHigh: 1_250_000 }
  expect(getPropertyPrice({ itemType: 'orbelProperties', avmEstimate })).toBe('$850K - $1.3M')
  expect(getPropertyPrice({ status: null, priceText: '$1' })).toBeNull()
  expect(getPropertyPrice({ status: 'Coming Soon', priceText: '$1' })).toBe('Coming Soon')
  expect(getSaleMethodType({ saleMethod: 'Sale' })).toBe(' for Sale')
  expect(getSaleMethodType({ saleMethod: 'Sold' })).toBe('')
  expect(getSaleMethod('sold', 'Sale')).toBe('Sale')
  expect(getSaleMethod('On Market', 'Auction')).toBe('Sale')
  expect([4, 9].map(getTransactionStatus)).toEqual(['Leased', null])
})

test('a childcare service tells its places when it has any', () => {
  const service = { serviceName: 'Bees', serviceType: 'Care', careType: ['Long day'] }
  const tags = [1, 0, 40].map(
    (numberOfApprovedPlaces) => getChildcareList([{ ...service, numberOfApprovedPlaces }])[0]?.tags,
  )
  expect(tags).toEqual([
    ['Care', 'Long day', '1 place'],
    ['Care', 'Long day'],
    ['Care', 'Long day', '40 places'],
  ])
})

test.each([
  [{ heroImageUrl: 'listing/123/a.jpg', imageUrlSlug: 's' }, 'images/listing/s/750-min/a.jpg'],
  [{ heroImageUrl: 'listing/a.jpg', imageUrlSlug: 's' }, undefined],
  [{ heroImageUrl: 'a.jpg', imageUrlSlug: 's', status: 'Coming Soon' }, 'images/comingsoon.webp'],
])('the hero picture of %p', (fields, end) => {
  const uri = getHeroImage(fields)?.uri
  expect(end ? uri?.endsWith(end) : uri === undefined).toBe(true)
})
