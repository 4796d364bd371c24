import { addToCalendar } from '#/platform/calendar'
import { apiConstants } from '#/shell/configuration'
import { openToastHost } from '#/shell/toasts'
import { handleAddEvent } from './calendar-events'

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
