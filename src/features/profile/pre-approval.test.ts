import { getExpiryRange, getStartDate, shiftMonth } from './calendar-dates'
import { getPreApprovalStatusConfig, validatePreApprovalAmount } from './pre-approval'

beforeAll(() => jest.useFakeTimers())
afterAll(() => jest.useRealTimers())

const expiry = '2025-03-05'

test.each([
  ['2025-03-03T12:00', 'OFFER_READY', 'Offer ready', 'Valid for 2 more days.'],
  ['2025-03-04T23:59', 'offer_ready', 'Offer ready', 'Valid for 1 more day.'],
  ['2025-03-04T08:00', 'EXPIRING_SOON', 'Expiring soon', 'Your pre-approval ends in 1 day.'],
  ['2025-03-05T08:00', 'EXPIRING_SOON', 'Expiring soon', 'Your pre-approval is expiring today.'],
  ['2025-04-01T08:00', 'EXPIRED', 'Expired', 'Your pre-approval expired on 05/03/2025.'],
])('at %s the status %s reads "%s"', (now, status, badge, message) => {
  jest.setSystemTime(new Date(now))
  expect(getPreApprovalStatusConfig(expiry, status)).toMatchObject({
    badge: { text: badge },
    message,
  })
})

test.each(['', 'WITHDRAWN'])('the status "%s" has no words', (status) => {
  expect(getPreApprovalStatusConfig(expiry, status)).toBeUndefined()
})

test.each([
  ['', true],
  ['0', false],
  ['49999', false],
  ['50000', true],
  ['20000000', true],
  ['20000001', false],
])('an amount of "%s" is fine: %s', (amount, isFine) => {
  expect(validatePreApprovalAmount(amount) === '').toBe(isFine)
})

test('the calendar covers 90 days, over the end of a year too', () => {
  jest.setSystemTime(new Date('2025-11-30T07:00'))
  const range = getExpiryRange()
  expect(range).toEqual({ earliest: '2025-11-30', latest: '2026-02-28' })

  expect(getStartDate('', range)).toBe('2025-11-30')
  expect(getStartDate('2025-01-01', range)).toBe('2025-11-30')
  expect(getStartDate('2026-01-14', range)).toBe('2026-01-14')
  expect(getStartDate('2026-12-01', range)).toBe('2026-02-28')

  expect(shiftMonth('2025-12-01', 1, range)).toBe('2026-01-01')
  expect(shiftMonth('2025-12-01', -1, range)).toBe('2025-11-01')
  expect(shiftMonth('2025-11-01', -1, range)).toBeUndefined()
  expect(shiftMonth('2026-02-01', 1, range)).toBeUndefined()
})
