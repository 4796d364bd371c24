import { getFormattedDate, getFutureDates, getRelativeDay } from './dates'
import { formatPrice } from './numbers'
import { getUtmString } from './referral-query'
import { getStateFullName, getStateShortName } from './states'
import { addPlural, capitalizeEachWord, getMultiplePropertyTypesWithComma } from './words'

it.each([
  [formatPrice(0), 0],
  [formatPrice(1500), '1.50K'],
  [formatPrice(1000000), '1M'],
  [formatPrice(-2500, 1), '-2.5K'],
  [formatPrice(1_150_000, 1), '1.2M'],
  [formatPrice(1_950_000, 1), '2.0M'],
  [formatPrice(1_149_999, 1), '1.1M'],
  [formatPrice(1_005_000), '1.01M'],
  [formatPrice(999999), '1000.00K'],
  [capitalizeEachWord("O'BRIEN st-kilda"), "O'Brien St-Kilda"],
  [capitalizeEachWord(), ''],
  [addPlural(1, 'bed'), '1 bed'],
  [addPlural(0, 'bed'), '0 bed'],
  [addPlural(2, 'bed'), '2 beds'],
  [getMultiplePropertyTypesWithComma(['House']), 'Houses'],
  [getMultiplePropertyTypesWithComma([]), 's'],
  [
    getMultiplePropertyTypesWithComma(['House', 'Unit', 'Townhouse']),
    'Houses, Units and Townhouses',
  ],
  [getStateFullName('ot'), 'Other Territory'],
  [getStateFullName('xx'), 'Australia'],
  [getStateShortName('new-South Wales'), 'NSW'],
  [getStateShortName('vic'), 'VIC'],
  [getStateShortName('Overseas'), 'OVERSEAS'],
  [
    getUtmString('/a/?gclid=x%20y&utm_source=mail'),
    'utm_campaign=google-ad&utm_source=gclid&utm_id=x+y',
  ],
  [getUtmString('/a/?utm_source=a&page=2&utm_source=b%'), 'utm_source=b%25'],
  [getUtmString('/a/'), ''],
])('%#: gives %j', (given, expected) => {
  expect(given).toBe(expected)
})

describe('dates, by the clock and the calendar of the device', () => {
  beforeEach(() => {
    // A Wednesday morning, which is still Tuesday in UTC wherever the device is east of it.
    jest.useFakeTimers({ now: new Date(2024, 2, 6, 8, 0) })
  })
  afterEach(() => {
    jest.useRealTimers()
  })

  it.each([
    [['Wednesday'], ['2024-03-06']],
    [
      ['Wednesday', 'Wednesday'],
      ['2024-03-06', '2024-03-13'],
    ],
    [
      ['Friday', 'Monday'],
      ['2024-03-08', '2024-03-11'],
    ],
  ])('the next %j are %j', (weekdays, dates) => {
    expect(getFutureDates(weekdays)).toEqual(dates)
  })

  it.each([
    ['06-03-2024 10:15:00 AM', 'Today'],
    ['05-03-2024 10:15:00 AM', 'Yesterday'],
    ['29-02-2024 10:15:00 AM', 'Last Thursday'],
    ['01-03-2024 10:15:00 AM', 'Mar 1'],
  ])('%s is %s', (date, expected) => {
    expect(getRelativeDay(date)).toBe(expected)
  })

  it.each([
    ['2024-03-05T14:05:00', '5 Mar 2024 - 2.05pm'],
    ['2024-03-05T00:30:00', '5 Mar 2024 - 12.30am'],
    ['-', '-'],
  ])('%s reads %s', (date, expected) => {
    expect(getFormattedDate(date)).toBe(expected)
  })
})
