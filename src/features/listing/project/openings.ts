import { dayNames } from '#/core'
import type { DisplaySuite, ProjectDetailRecord, WeeklyOpening } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { type AustralianZone, readClock } from '#/ui/display/australian-time'

export const isSuiteKnown = (suite: Maybe<DisplaySuite>): boolean =>
  Object.values(suite ?? {}).some((part) => part !== null && part !== undefined)

/** The openings to list; those of every week count only with their days. */
export function getOpenings({ inspections, recurringInspections }: ProjectDetailRecord) {
  return {
    single: inspections ?? [],
    weekly: (recurringInspections ?? []).filter(({ weekDays }) => weekDays?.length),
  }
}

const dayName = (day: number | string) => dayNames[Number(day)] ?? ''

export const getRecurringDay = ({ weekDays }: WeeklyOpening): string =>
  (weekDays ?? []).map(dayName).join(', ')

/** The day that goes into the calendar: today, else the first one listed that is still to come. */
export function getDayFromRecurringInspection({ weekDays }: WeeklyOpening, today: number): string {
  const days = (weekDays ?? []).map(Number)
  const day = days.includes(today) ? today : (days.find((one) => one > today) ?? days[0])
  return day === undefined ? '' : dayName(day)
}

const time = 'h:mm a'

/** Days and times are those of the clocks at the development. */
export const getOpeningDay = (startAt: Maybe<string>, zone: AustralianZone): string =>
  format(startAt, 'dddd, D MMMM YYYY', zone)

export const getOpeningTimes = (
  startAt: Maybe<string>,
  endAt: Maybe<string>,
  zone?: AustralianZone,
): string => `${format(startAt, time, zone)} - ${format(endAt, time, zone)}`

/** Times of day, which are the same everywhere. */
export const getWeeklyTimes = ({ timeStart, timeEnd }: WeeklyOpening): string =>
  getOpeningTimes(onAnyDay(timeStart), onAnyDay(timeEnd))

const onAnyDay = (clock: Maybe<string>) => clock && `2000-01-01T${clock}`

function format(
  text: Maybe<string>,
  pattern: string,
  zone: AustralianZone = 'Australia/Sydney',
): string {
  const date = text ? readClock(zone, text) : undefined
  return date?.isValid() ? date.format(pattern) : ''
}
