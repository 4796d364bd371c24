import { type AustralianZone, clockIn, momentIn, zoneOfState } from './australian-time'

const zones: AustralianZone[] = [
  'Australia/Sydney',
  'Australia/Melbourne',
  'Australia/Hobart',
  'Australia/Brisbane',
  'Australia/Adelaide',
  'Australia/Darwin',
  'Australia/Perth',
]

test.each(zones)('the clocks of %s show what the time-zone database says', (zone) => {
  const official = new Intl.DateTimeFormat('sv-SE', {
    timeZone: zone,
    dateStyle: 'short',
    timeStyle: 'medium',
  })
  // The clocks change at one of these times, seen from UTC, or not at all.
  const times = [
    [15, 59],
    [16, 0],
    [16, 29],
    [16, 30],
  ] as const
  const wrong: string[] = []
  for (let day = 0; day < 2 * 365; day++) {
    for (const [hour, minute] of times) {
      const moment = Date.UTC(2026, 0, 1 + day, hour, minute)
      const clock = clockIn(zone, moment).format('YYYY-MM-DD HH:mm:ss')
      if (clock !== official.format(moment)) wrong.push(clock)
    }
  }
  expect(wrong).toEqual([])
})

test.each([
  ['Australia/Sydney', '2024-05-04 10:00:00', '2024-05-04T00:00:00.000Z'],
  ['Australia/Sydney', '2024-01-06 10:00:00', '2024-01-05T23:00:00.000Z'],
  ['Australia/Sydney', '2024-10-06 01:59:00', '2024-10-05T15:59:00.000Z'],
  ['Australia/Sydney', '2024-10-06 03:00:00', '2024-10-05T16:00:00.000Z'],
  ['Australia/Sydney', '2024-04-07 03:00:00', '2024-04-06T17:00:00.000Z'],
  ['Australia/Perth', '2024-01-06 10:00:00', '2024-01-06T02:00:00.000Z'],
  ['Australia/Adelaide', '2024-01-06 10:00:00', '2024-01-05T23:30:00.000Z'],
] as const)('in %s it is %s at %s', (zone, clock, moment) => {
  expect(momentIn(zone, clock).toISOString()).toBe(moment)
})

test.each([
  ['WA', 'Australia/Perth'],
  ['south-australia', 'Australia/Adelaide'],
  ['Northern Territory', 'Australia/Darwin'],
  ['act', 'Australia/Sydney'],
  [undefined, 'Australia/Sydney'],
])('the zone of %s is %s', (state, zone) => {
  expect(zoneOfState(state)).toBe(zone)
})
