import dayjs from 'dayjs'
import { UrlService } from '#/urls'
import {
  dateToUnixTimestamp,
  getEpochTimeStamp,
  getInspectionAuctionListingDate,
  getInspectionAuctoinDateForMatomo,
  getNextInspection,
  isNearestSaturday,
  newsCardFormatDate,
} from './property-times'

const setClock = (moment: string) => jest.useFakeTimers({ now: new Date(moment) })

afterEach(() => jest.useRealTimers())

test('analytics take the clock of the property as UTC', () => {
  const seconds = Date.UTC(2024, 4, 4, 10) / 1000
  expect(dateToUnixTimestamp('2024-05-04 10:00:00')).toBe(seconds)
  expect(getEpochTimeStamp('2024-05-04 10:00:00')).toBe(seconds)
  expect(() => dateToUnixTimestamp('')).toThrow()
})

test.each([
  ['a Wednesday', '2024-05-01T02:00:00Z', '2024-05-04 00:00:00'],
  ['a Sunday', '2024-05-05T02:00:00Z', '2024-05-05 00:00:00'],
  ['Saturday in Sydney, still Friday in Perth', '2024-05-03T15:30:00Z', '2024-05-04 00:00:00'],
  ['Sunday in Sydney, still Saturday in UTC', '2024-05-04T20:00:00Z', '2024-05-05 00:00:00'],
  ['Monday in Sydney, still Sunday in UTC', '2024-05-05T20:00:00Z', '2024-05-11 00:00:00'],
])('the first day shown on %s', (_, now, day) => {
  setClock(now)
  expect(getInspectionAuctionListingDate()).toBe(day)
})

test.each([
  ['before the first', '2024-05-03T20:00:00Z', 'vic', '2024-05-04 10:00:00'],
  ['during the first', '2024-05-04T00:15:00Z', 'vic', '2024-05-04 10:00:00'],
  ['in the evening', '2024-05-04T08:00:00Z', 'vic', '2024-05-05 12:00:00'],
  ['over in Melbourne, to come in Perth', '2024-05-04T01:00:00Z', 'WA', '2024-05-04 10:00:00'],
  ['after the last', '2024-05-06T00:00:00Z', 'vic', undefined],
])('the next inspection %s', (_, now, state, startAt) => {
  setClock(now)
  const inspections = [
    { startAt: '2024-05-04 10:00:00', endAt: '2024-05-04 10:30:00' },
    { startAt: '2024-05-05 12:00:00' },
  ]
  expect(getNextInspection(inspections, state)).toBe(startAt)
})

test('on a Sunday the coming Saturday is six days ahead', () => {
  setClock('2024-05-05T02:00:00Z')
  expect(isNearestSaturday('2024-05-05T02:00:00Z')).toBe(false)
  expect(isNearestSaturday('2024-05-11T02:00:00Z')).toBe(true)
})

test.each([
  ['today', '2024-05-01', '2024-05-01'],
  ['13 days ahead', '2024-05-14', '2024-05-14'],
  ['14 days ahead', '2024-05-15', '2024-05-04'],
  ['yesterday', '2024-04-30', '2024-05-04'],
  ['a word', 'tomorrow', '2024-05-04'],
  ['no date', '', '2024-05-04'],
])('the page-view day of a link for %s', (_, linked, expected) => {
  setClock('2024-05-01T02:00:00Z')
  const url = UrlService.ListingSr.getUrlFromInspectionSrData({
    saleMethod: ['Sale'],
    locations: [{ state: 'vic', suburbName: 'Richmond', postcode: '3121' }],
    inspectionDate: linked,
  })
  expect(url).toBeTruthy()
  expect(getInspectionAuctoinDateForMatomo(url, 'HOME', 'inspection')).toBe(dayjs(expected).unix())
})

test('news dates', () => {
  expect(newsCardFormatDate('2024-05-04T09:00:00')).toBe('May 4, 2024')
})
