import type { Browser } from 'playwright-core'
import { searchRegion } from '../journeys/steps'
import { type Figure, least } from './figures'
import { framesInTime, frameTimeDuring } from './frames'
import { type BenchPhone, onPhone } from './phone'
import { openResults } from './results'

const rounds = 3
const pins = 1000
const region = 'Greater Geelong City Council, VIC'

/** Moves and zooms the map of the results, beside the same map with nothing on it. */
export async function measureMap(browser: Browser, appUrl: string): Promise<Figure[]> {
  const bare = await moveMapWith(0, browser, appUrl)
  const full = await moveMapWith(pins, browser, appUrl)
  const inTime = framesInTime(full, bare)
  return [
    {
      name: `Moving a map with ${pins} pins`,
      measured: `${inTime} of 100 frames in time`,
      reference: `${bare.toFixed(0)} ms for a frame without pins, ${full.toFixed(0)} ms with them`,
      wanted: 'at least 90',
      isReached: inTime >= 90,
    },
  ]
}

const moveMapWith = (count: number, browser: Browser, appUrl: string) =>
  onPhone(browser, async (phone) => {
    const { page, slowDown } = phone
    await page.route('**/search-result-page/listings-by-*', async (route) => {
      const response = await route.fetch()
      const answer = await response.json()
      answer.data.pins = answer.data.pins?.slice(0, count)
      await route.fulfill({ response, json: answer })
    })
    await openResults(page, appUrl, () => searchRegion(page, region))
    await page.getByRole('button', { name: 'Map', exact: true }).click()
    await page.locator('canvas').waitFor()
    await page.waitForTimeout(5000)
    await slowDown()
    const times: number[] = []
    while (times.length < rounds) {
      times.push(await frameTimeDuring(phone, () => moveAndZoom(phone)))
      // The part of the map that came into view is searched meanwhile.
      await page.waitForTimeout(2000)
    }
    return least(times)
  })

async function moveAndZoom(phone: BenchPhone) {
  for (const way of [
    [-120, 0],
    [0, -150],
    [120, 0],
    [0, 150],
  ] as const) {
    await moveFingers(phone, [{ from: [187, 400], by: way }])
  }
  for (const [distance, reach] of [
    [40, 80],
    [120, -80],
  ] as const) {
    await moveFingers(phone, [
      { from: [187 - distance, 400], by: [-reach, 0] },
      { from: [187 + distance, 400], by: [reach, 0] },
    ])
  }
}

type Way = { from: readonly [x: number, y: number]; by: readonly [x: number, y: number] }

const steps = 40

/** Draws the fingers over the screen, in two thirds of a second. */
async function moveFingers({ page, devices }: BenchPhone, ways: readonly Way[]) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', step = 0) =>
    devices.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        type === 'touchEnd'
          ? []
          : ways.map(({ from, by }, id) => ({
              id,
              x: from[0] + (by[0] * step) / steps,
              y: from[1] + (by[1] * step) / steps,
            })),
    })
  await touch('touchStart')
  const moves: Promise<unknown>[] = []
  for (let step = 1; step <= steps; step++) {
    moves.push(touch('touchMove', step))
    await page.waitForTimeout(16)
  }
  await Promise.all(moves)
  await touch('touchEnd')
}
