import type { Browser } from 'playwright-core'
import { type Figure, least } from './figures'
import { onPhone } from './phone'

const rounds = 5

/** From the address to the first screen that can be used, beside an app of one text. */
export async function measureColdStart(
  browser: Browser,
  appUrl: string,
  blankUrl: string,
): Promise<Figure[]> {
  const times: { app: number; blank: number }[] = []
  for (let round = 0; round < rounds; round++) {
    const blank = await timeToText(browser, blankUrl, '^Blank$')
    times.push({ blank, app: await timeToText(browser, appUrl, '^Continue with email$') })
  }
  const app = least(times.map((time) => time.app))
  const blank = least(times.map((time) => time.blank))
  return [
    {
      name: 'Cold start to the first usable screen',
      measured: `${Math.round(app)} ms`,
      reference: `${Math.round(blank)} ms for a blank app: ${(app / blank).toFixed(1)} times`,
      wanted: 'at most 2 times',
      isReached: app <= 2 * blank,
    },
  ]
}

const timeToText = (browser: Browser, url: string, text: string) =>
  onPhone(browser, async ({ page, slowDown }) => {
    await slowDown()
    await page.addInitScript((pattern) => {
      Object.assign(globalThis, { shownAt: probes.whenShown(pattern) })
    }, text)
    await page.goto(url, { waitUntil: 'commit' })
    return page.evaluate<number>('shownAt')
  })
