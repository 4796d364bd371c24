/** Days since 1970, counted in Sydney. */
export type Day = number

const DAY_MS = 86_400_000

const sydney = new Intl.DateTimeFormat('en-CA', { timeZone: 'Australia/Sydney' })

let read = { at: 0, day: 0 }

export function today(): Day {
  const now = Date.now()
  if (now - read.at > 10_000 || now < read.at) {
    read = { at: now, day: Date.parse(sydney.format(now)) / DAY_MS }
  }
  return read.day
}

/** "2025-03-08" */
export const dateText = (day: Day) => new Date(day * DAY_MS).toISOString().slice(0, 10)

/** Sunday is 0. */
export const weekdayOf = (day: Day) => (day + 4) % 7

export const SATURDAY = 6

const twoDigits = (number: number) => String(number).padStart(2, '0')

/** "2025-03-08 10:30:00", as read from a clock on the wall there. */
export const wallClock = (day: Day, minutes: number) =>
  `${dateText(day)} ${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}:00`

const SYDNEY_AHEAD_MS = 10 * 3_600_000

/**
 * A moment some days ago, as "2025-03-08T00:30:00.000Z". What happened today happened in the small
 * hours: nothing may lie in the future.
 */
export function momentAgo(days: number, minutes: number) {
  const ofDay = days > 0 ? minutes : minutes / 10
  const wall = (today() - days) * DAY_MS + Math.floor(ofDay) * 60_000
  return new Date(wall - SYDNEY_AHEAD_MS).toISOString()
}

const ZONES: Record<string, string> = {
  VIC: 'Australia/Melbourne',
  NSW: 'Australia/Sydney',
  ACT: 'Australia/Sydney',
  QLD: 'Australia/Brisbane',
  SA: 'Australia/Adelaide',
  WA: 'Australia/Perth',
  TAS: 'Australia/Hobart',
  NT: 'Australia/Darwin',
}

const clocks = new Map(
  Object.entries(ZONES).map(([state, timeZone]) => [
    state,
    new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'medium' }),
  ]),
)

/** When the clocks of a state show this time, as "2025-03-07T23:30:00.000Z". */
export function momentAt(day: Day, minutes: number, state: string) {
  const wall = day * DAY_MS + minutes * 60_000
  const clock = clocks.get(state)
  const ahead = clock ? Date.parse(`${clock.format(wall - SYDNEY_AHEAD_MS)}Z`) - wall : 0
  return new Date(wall - SYDNEY_AHEAD_MS - ahead).toISOString()
}

/** The last Saturday that is over. */
export const lastAuctionDay = (now = today()): Day =>
  now - (((weekdayOf(now) - SATURDAY + 6) % 7) + 1)
