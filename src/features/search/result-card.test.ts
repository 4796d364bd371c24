import { getDisplaySuit, lisitngImages, showBannerAndLocalExpert } from './result-card'

afterEach(() => {
  jest.useRealTimers()
})

/** A Saturday, nine in the morning. */
const now = new Date('2025-04-05T09:00:00+11:00')

it.each([
  ['2025-04-05 14:30:00', [], '', 'Display suite open 02:30 PM today'],
  ['2025-04-06 08:00:00', [], '', ''],
  ['2025-04-06 08:00:00', [3, 'Saturday'], '11:00:00', 'Display suite open 11:00 AM today'],
  ['2025-04-05 14:30:00', [6], '08:00:00', 'Display suite open 02:30 PM today'],
  ['2025-04-04 08:00:00', [6], '08:00:00', ''],
])('with an opening at %s and on %j at %s says "%s"', (startAt, weekDays, timeStart, text) => {
  jest.useFakeTimers({ now })
  expect(getDisplaySuit([{ startAt }], [{ weekDays, timeStart }])).toBe(text)
})

it.each([
  ['VIC', ''],
  ['WA', 'Display suite open 07:00 AM today'],
])('goes by the clocks of %s', (state, text) => {
  jest.useFakeTimers({ now })
  expect(getDisplaySuit([{ startAt: '2025-04-05 07:00:00' }], [], state)).toBe(text)
})

it.each([
  [2, 3, [1]],
  [4, 3, [3]],
  [5, 3, [3]],
  [5, 7, [4]],
  [9, 7, [7]],
])('of %i cards with slot %i one is followed by another card', (cards, slot, expected) => {
  const rows = Array.from({ length: cards }, (_, index) => index)
  expect(rows.filter((row) => showBannerAndLocalExpert(cards, row, slot))).toEqual(expected)
})

it('finds photos by the listing or by their own path', () => {
  const images = [{ url: 'a/pics/front.jpg' }, { url: 'front.jpg' }]
  const addresses = lisitngImages({ images, streetAddress: '5 High St' })
  expect(addresses.map((address) => address.replace(/^.*(?=listing)/, ''))).toEqual([
    'listing/5-high-st/750-min/front.jpg',
    'listing/750-min/front.jpg',
  ])
})
