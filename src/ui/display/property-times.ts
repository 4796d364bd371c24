import type { Dayjs } from 'dayjs'
import { EModuleType } from '#/core/enums'
import type { Maybe } from '#/core/records/api-record'
import { EListModeForListingSr, UrlService } from '#/urls'
import {
  type AustralianZone,
  clockIn,
  type Moment,
  readClock,
  zoneOfState,
} from './australian-time'
import { dayjs } from './utc-dates'

const sydney = 'Australia/Sydney'
const startOfDay = 'YYYY-MM-DD 00:00:00'
/** Links may ask for a day up to this many days ahead. */
const lastDayAhead = 13

/** Analytics take the wall-clock time of a property as if it were UTC. */
export function dateToUnixTimestamp(text: string): number {
  // The date library would take a missing text for the current time.
  if (!text) throw new Error('A date and time was expected')
  return dayjs.utc(text).unix()
}

export const getEpochTimeStamp = dateToUnixTimestamp

/** The day of a results page, as the local midnight in seconds that page views carry. */
export function getInspectionAuctoinDateForMatomo(
  url: Maybe<string>,
  moduleType: Maybe<string>,
  listMode: Maybe<string>,
): number {
  const linked = url && listMode ? dayOfLink(url, moduleType, listMode) : undefined
  const day = linked && isOffered(linked) ? dayjs(linked) : weekendDay(dayjs())
  return day.startOf('day').unix()
}

function dayOfLink(url: string, moduleType: Maybe<string>, listMode: string): Maybe<string> {
  const page =
    moduleType === EModuleType.SCHOOL
      ? UrlService.SchoolCatchmentSr.getDataFromSchoolCatchmentSrUrl(url)
      : UrlService.ListingSr.getDataFromAnyListingSrUrl(url)
  return listMode === EListModeForListingSr.inspection ? page?.inspectionDate : page?.auctionDate
}

/** Older links name a day by a word, which does not count. */
function isOffered(day: string): boolean {
  const today = dayjs.utc(clockIn(sydney, Date.now()).format('YYYY-MM-DD'))
  const date = dayjs.utc(day)
  const daysAhead = date.diff(today, 'day')
  return date.format('YYYY-MM-DD') === day && daysAhead >= 0 && daysAhead <= lastDayAhead
}

/** The day itself at the weekend, else the coming Saturday. */
const weekendDay = (day: Dayjs) => (day.day() === 0 ? day : day.day(6))

/** The day whose inspections and auctions are shown until the user picks another. */
export const getInspectionAuctionListingDate = (
  zone: AustralianZone = sydney,
  format = startOfDay,
): string => weekendDay(clockIn(zone, Date.now())).format(format)

/** On a Sunday the coming Saturday is six days ahead. */
export const isNearestSaturday = (date: Moment, zone: AustralianZone = sydney): boolean => {
  const saturday = clockIn(zone, Date.now()).day(6)
  return clockIn(zone, date).format(startOfDay) === saturday.format(startOfDay)
}

type Inspections = Maybe<readonly { startAt?: Maybe<string>; endAt?: Maybe<string> }[]>

/** The start of the first inspection that is not over yet by the clocks of the state. */
export function getNextInspection(inspections: Inspections, state: Maybe<string>): Maybe<string> {
  if (!inspections?.length) return undefined
  const zone = zoneOfState(state)
  const now = clockIn(zone, Date.now())
  return inspections.find(({ startAt, endAt }) => {
    const end = endAt || startAt
    return end && readClock(zone, end).isAfter(now)
  })?.startAt
}

/** The day on which the app was started. */
export const todayDate = clockIn(sydney, Date.now()).format(startOfDay)

export const isTodayDate = (date: Moment): boolean => dayjs(date).isSame(dayjs(), 'day')

export const newsCardFormatDate = (text: string): string => dayjs(text).format('MMMM D, YYYY')
