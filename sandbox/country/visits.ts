import { type Day, SATURDAY, today, weekdayOf } from './calendar'
import type { Listing } from './listings'
import type { Project } from './projects'
import { drawsFrom, wholeFrom } from './random'

/** A time at which people may come and look, in minutes of the day. */
export type Visit = { day: Day; from: number; to: number }

const HALF_HOUR = 30
const clock = (hours: number) => hours * 60

/** The next such weekday, today included. */
const coming = (weekday: number, from: Day) => from + ((weekday - weekdayOf(from) + 7) % 7)

/** Wednesday, Thursday and the other days on which an agent opens a door after work. */
const WORKING_DAYS = [3, 4, 2, 5, 1]

const isOpen = ({ market, status }: Listing) => market !== 'sold' && status === 'On Market'

export function inspectionsOf(listing: Listing, now = today()): Visit[] {
  if (!isOpen(listing)) return []
  const next = drawsFrom(listing.id * 5)
  const visits: Visit[] = []
  const add = (day: Day, from: number) => visits.push({ day, from, to: from + HALF_HOUR })
  const slot = (from: number, to: number) => clock(from) + wholeFrom(next, 0, (to - from) * 2) * 30

  const onSaturday = next() < 0.62
  const onSunday = next() < (onSaturday ? 0.1 : 0.25)
  const onWorkingDay = next() < (listing.market === 'lease' ? 0.5 : 0.22)
  const again = next() < 0.45
  if (onSaturday) {
    const from = slot(9, 15)
    add(coming(SATURDAY, now), from)
    if (again) add(coming(SATURDAY, now) + 7, from)
  }
  if (onSunday) add(coming(0, now), slot(10, 15))
  if (onWorkingDay) {
    const weekday = WORKING_DAYS[wholeFrom(next, 0, WORKING_DAYS.length - 1)] ?? 3
    add(coming(weekday, now), slot(12, 18))
  }
  return visits.sort((a, b) => a.day - b.day || a.from - b.from)
}

/** The display suite of a development is open on the coming Saturday, from ten to twelve. */
export const openingsOf = ({ status }: Project, now = today()): Visit[] =>
  status === 'On Market' ? [{ day: coming(SATURDAY, now), from: clock(10), to: clock(12) }] : []

const WEEKLY = { weekdays: [3, 0], from: clock(11), to: clock(15) }

/** Every other display suite also opens each week on the same days; some of them by appointment. */
export const weeklyOpeningOf = ({ id, status }: Project) =>
  id % 2 && status === 'On Market' ? { ...WEEKLY, byAppointment: id % 4 === 3 } : undefined

/** All times of the coming week at which a display suite is open. */
export function visitsOfProject(project: Project, now = today()): Visit[] {
  const weekly = weeklyOpeningOf(project)
  const recurring = (weekly?.weekdays ?? []).map((weekday) => ({
    day: coming(weekday, now),
    from: WEEKLY.from,
    to: WEEKLY.to,
  }))
  return [...openingsOf(project, now), ...recurring]
}

export type Auction = { day: Day; at: number }

export function auctionOf(listing: Listing, now = today()): Auction | undefined {
  if (!listing.byAuction || !isOpen(listing)) return undefined
  const next = drawsFrom(listing.id * 11)
  const kind = next()
  const weeksAhead = wholeFrom(next, 0, 3)
  const at = clock(9) + wholeFrom(next, 0, 15) * HALF_HOUR
  if (kind < 0.1) return { day: coming(4, now) + weeksAhead * 7, at: clock(18) }
  return { day: coming(kind < 0.17 ? 0 : SATURDAY, now) + weeksAhead * 7, at }
}
