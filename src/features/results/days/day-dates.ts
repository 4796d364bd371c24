import { entriesWith } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { clockIn, readClock } from '#/ui/display/australian-time'
import { getInspectionAuctionListingDate } from '#/ui/display/property-times'
import { dayjs } from '#/ui/display/utc-dates'

/** Links may ask for a day up to this many days ahead. */
const lastDayAhead = 13

/** The day that a link names, when it is one of those on offer; else the next day at the weekend. */
export function handleSpecialDateCase(value: unknown): string {
  const day = typeof value === 'string' ? /^\d{4}-\d\d-\d\d/.exec(value)?.[0] : undefined
  return day && isOnOffer(day) ? `${day} 00:00:00` : getInspectionAuctionListingDate()
}

const startOfDay = 'YYYY-MM-DD 00:00:00'

export const readToday = (): string => clockIn('Australia/Sydney', Date.now()).format(startOfDay)

/** The days on offer, in the form of the chosen one: they come as other texts too. */
export const readDays = <Day extends { date?: string }>(days: readonly Day[] | undefined) =>
  entriesWith(days, 'date').map((day) => {
    const clock = readClock('Australia/Sydney', day.date)
    return clock.isValid() ? { ...day, date: clock.format(startOfDay) } : day
  })

function isOnOffer(day: string): boolean {
  const date = dayjs.utc(day)
  const today = dayjs.utc(readToday())
  const daysAhead = date.diff(today, 'day')
  return date.format('YYYY-MM-DD') === day && daysAhead >= 0 && daysAhead <= lastDayAhead
}

/** "Sat 5 Dec"; a dash stands for no date. */
export function getFormattedDate(text: string): string {
  if (text === '-') return text
  const date = dayjs(text)
  return date.isValid() ? date.format('ddd D MMM') : ''
}

/** "Sat 05 Dec" */
export const auctionDATE = (date: Maybe<string | Date>): string | undefined =>
  date ? dayjs(date).format('ddd DD MMM') : undefined

export const dateIsSame = (one: string, other: string): boolean => dayjs(one).isSame(dayjs(other))
