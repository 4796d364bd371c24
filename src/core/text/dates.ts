export const dayNames = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
]

const monthNames = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ')

/** "5 Mar 2024 - 2.05pm", in the device's own time. */
export function getFormattedDate(dateTime: string): string {
  if (dateTime === '-') return dateTime
  const date = new Date(dateTime)
  const hours = date.getHours()
  const minutes = String(date.getMinutes()).padStart(2, '0')
  const day = `${date.getDate()} ${monthNames[date.getMonth()]} ${date.getFullYear()}`
  return `${day} - ${hours % 12 || 12}.${minutes}${hours < 12 ? 'am' : 'pm'}`
}

/** "Today", "Yesterday" or "Mar 5", for a text like "05-03-2024 10:15:00 AM". */
export function getRelativeDay(dayMonthYear: string): string {
  const [day = 1, month = 1, year = 0] = dayMonthYear.split(/[- ]/).map(Number)
  const now = new Date()
  const isDaysAgo = (count: number) =>
    new Date(now.getFullYear(), now.getMonth(), now.getDate() - count).getTime() ===
    new Date(year, month - 1, day).getTime()

  if (isDaysAgo(0)) return 'Today'
  if (isDaysAgo(1)) return 'Yesterday'
  if (isDaysAgo(6)) return `Last ${dayNames[new Date(year, month - 1, day).getDay()]}`
  return `${monthNames[month - 1]} ${day}`
}

/** The next date of each weekday, each counted from the one before: "2024-03-05". */
export function getFutureDates(weekdays: readonly string[]): string[] {
  const date = new Date()
  return weekdays.map((weekday, index) => {
    const step = (dayNames.indexOf(weekday) - date.getDay() + 7) % 7
    date.setDate(date.getDate() + (step === 0 && index > 0 ? 7 : step))
    return localDay(date)
  })
}

const localDay = (date: Date) =>
  [
    date.getFullYear(),
    String(date.getMonth() + 1).padStart(2, '0'),
    String(date.getDate()).padStart(2, '0'),
  ].join('-')
