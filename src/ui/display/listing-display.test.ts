import { addToCalendar } from '#/platform/calendar'
import { apiConstants } from '#/shell/configuration'
import { openToastHost } from '#/shell/toasts'
import {
  calenderEventDate,
  getChildcareList,
  getHeroImage,
  getInspectionAddress,
  getPropertyPrice,
  getSaleMethod,
  getSaleMethodType,
  getTransactionStatus,
  handleAddEvent,
  renderInspectionDayDate,
  renderInspectionTime,
} from './listing-display'

jest.mock('#/platform/calendar', () => ({ addToCalendar: jest.fn() }))
jest.mock('#/analytics/tracker', () => ({ trackMatomoEvent: jest.fn() }))
jest.mock('#/shell/requests', () => ({ post: jest.fn() }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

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

test.each([
  ['forbidden', ['Failed to Add Calendar!']],
  ['not-saved', ['Failed to Add Calendar!']],
  ['handed-over', []],
] as const)('an event that ends as %s tells %j', async (result, told) => {
  const toasts: string[] = []
  const closeHost = openToastHost(({ message }) => toasts.push(message), false)
  jest.mocked(addToCalendar).mockResolvedValueOnce(result)
  await handleAddEvent({ date: '2024-01-06 10:00:00' }, listing)
  closeHost()
  expect(toasts).toEqual(told)
})

test('an auction goes into the calendar at the time of its own state', async () => {
  const toasts: string[] = []
  const closeHost = openToastHost(({ message }) => toasts.push(message), false)
  jest.mocked(addToCalendar).mockClear().mockResolvedValueOnce('saved')

  const auction = { date: '2024-01-06 10:00:00', calenderUrl: 'calendar/7.ics' }
  await handleAddEvent(auction, { ...listing, state: 'wa' })
  await handleAddEvent({ calenderUrl: 'calendar/7.ics' }, listing)
  closeHost()

  expect(jest.mocked(addToCalendar).mock.calls).toEqual([
    [
      {
        title: 'Property Auction',
        start: new Date('2024-01-06T02:00:00Z'),
        location: '3/12 Smith Street, Richmond, WA 3121',
        notes: 'Property Auction time for 3/12 Smith Street, Richmond, WA 3121',
        fileUrl: `${apiConstants.pindleAPI}calendar/7.ics`,
      },
    ],
  ])
  expect(toasts).toEqual(['Auction added to calendar successfully.'])
})
