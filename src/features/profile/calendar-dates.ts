import dayjs, { type Dayjs } from 'dayjs'

/** A day as "2025-03-31". */
const toDateText = (day: Dayjs): string => day.format('YYYY-MM-DD')

/** Lenders stand by a pre-approval for this long. */
const validDays = 90

export function getExpiryRange() {
  const today = dayjs()
  return { earliest: toDateText(today), latest: toDateText(today.add(validDays, 'day')) }
}

export type DateRange = ReturnType<typeof getExpiryRange>

/** The day that the calendar opens on: the value, or what the range has that comes nearest to it. */
export function getStartDate(value: string, { earliest, latest }: DateRange): string {
  const day = dayjs(value)
  const date = day.isValid() ? toDateText(day) : earliest
  if (date < earliest) return earliest
  return date > latest ? latest : date
}

export const startOfMonth = (date: string): string => toDateText(dayjs(date).startOf('month'))

export const monthLabel = (month: string): string => dayjs(month).format('MMMM YYYY')

/** Undefined where the range has no day of that month. */
export function shiftMonth(
  month: string,
  months: number,
  { earliest, latest }: DateRange,
): string | undefined {
  const shifted = toDateText(dayjs(month).add(months, 'month'))
  return shifted >= startOfMonth(earliest) && shifted <= latest ? shifted : undefined
}
