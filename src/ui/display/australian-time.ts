import type { Dayjs } from 'dayjs'
import type { Maybe } from '#/core/records/api-record'
import { dayjs } from './utc-dates'

const hour = 60
const minute = 60_000
const day = 24 * hour * minute

/** Minutes ahead of UTC in winter, and whether the clocks go forward in summer. */
const zones = {
  'Australia/Sydney': { offset: 10 * hour, hasSummerTime: true },
  'Australia/Melbourne': { offset: 10 * hour, hasSummerTime: true },
  'Australia/Hobart': { offset: 10 * hour, hasSummerTime: true },
  'Australia/Brisbane': { offset: 10 * hour, hasSummerTime: false },
  'Australia/Adelaide': { offset: 9.5 * hour, hasSummerTime: true },
  'Australia/Darwin': { offset: 9.5 * hour, hasSummerTime: false },
  'Australia/Perth': { offset: 8 * hour, hasSummerTime: false },
} as const

export type AustralianZone = keyof typeof zones

/** Never a missing one, which the date library would take for now. */
export type Moment = string | number | Date | Dayjs

const zonesOfStates: Record<string, AustralianZone> = {
  vic: 'Australia/Melbourne',
  victoria: 'Australia/Melbourne',
  tas: 'Australia/Hobart',
  tasmania: 'Australia/Hobart',
  qld: 'Australia/Brisbane',
  queensland: 'Australia/Brisbane',
  sa: 'Australia/Adelaide',
  southaustralia: 'Australia/Adelaide',
  nt: 'Australia/Darwin',
  northernterritory: 'Australia/Darwin',
  wa: 'Australia/Perth',
  westernaustralia: 'Australia/Perth',
}

/** The zone of a state given by its code, name or slug; Sydney's for any other text. */
export const zoneOfState = (state: Maybe<string>): AustralianZone =>
  zonesOfStates[(state ?? '').replace(/[-\s]/g, '').toLowerCase()] ?? 'Australia/Sydney'

/**
 * What the clocks of the zone show at a moment: a date in UTC mode whose fields are theirs.
 *
 * The rules stand here because the script engine of iPhones mixes up the parts of a time in another
 * zone, which the date library reckons with.
 */
export const clockIn = (zone: AustralianZone, moment: Moment): Dayjs =>
  dayjs.utc(dayjs(moment).valueOf()).add(offsetAt(moment, zone), 'minute')

/** The clocks of the zone at the time of a text; one without an offset tells what they show. */
export const readClock = (zone: AustralianZone, text: string): Dayjs =>
  /(?:z|[+-]\d\d:?\d\d)$/i.test(text) ? clockIn(zone, text) : dayjs.utc(text)

/** The moment at which the clocks of the zone show the time of the text. */
export function momentIn(zone: AustralianZone, text: string): Dayjs {
  const winter = zones[zone].offset
  const clock = dayjs.utc(text)
  const inSummer = clock.subtract(winter + hour, 'minute')
  return offsetAt(inSummer, zone) > winter ? inSummer : clock.subtract(winter, 'minute')
}

/** Summer time: first Sunday of October to first Sunday of April, both at two, winter time. */
function offsetAt(moment: Moment, zone: AustralianZone): number {
  const { offset, hasSummerTime } = zones[zone]
  if (!hasSummerTime) return offset
  // Long lists ask for each of their cards: plain numbers take a fraction of the time.
  const winterClock = dayjs(moment).valueOf() + offset * minute
  const year = new Date(winterClock).getUTCFullYear()
  const change = (month: number) => {
    const first = Date.UTC(year, month, 1, 2)
    return first + ((7 - new Date(first).getUTCDay()) % 7) * day
  }
  const isSummer = winterClock < change(3) || winterClock >= change(9)
  return isSummer ? offset + hour : offset
}
