import type { Browser, BrowserContextOptions } from 'playwright-core'
import { signIn } from '../journeys/steps'
import { type Figure, least } from './figures'
import { onPhone } from './phone'

const rounds = 5
const searchField = 'Search suburb, school or street'

/** From the address to the first screen that can be used, beside an app of one text. */
export async function measureColdStart(
  browser: Browser,
  appUrl: string,
  blankUrl: string,
): Promise<Figure[]> {
  const session = await storedSession(browser, appUrl)
  const times = { blank: [] as number[], signedOut: [] as number[], signedIn: [] as number[] }
  for (let round = 0; round < rounds; round++) {
    times.blank.push(await timeToText(browser, blankUrl, '^Blank$'))
    times.signedOut.push(await timeToText(browser, appUrl, '^Continue with email$'))
    times.signedIn.push(await timeToText(browser, appUrl, `^${searchField}$`, session))
  }
  const blank = least(times.blank)
  return [
    besideBlank('Cold start to the sign-in screen', least(times.signedOut), blank),
    besideBlank('Cold start of a signed-in user to the home screen', least(times.signedIn), blank),
  ]
}

const besideBlank = (name: string, time: number, blank: number): Figure => ({
  name,
  measured: `${Math.round(time)} ms`,
  reference: `${Math.round(blank)} ms for a blank app: ${(time / blank).toFixed(1)} times`,
  wanted: 'at most 2 times',
  isReached: time <= 2 * blank,
})

/** What the app has stored after a visit of somebody who stays signed in. */
const storedSession = (browser: Browser, appUrl: string) =>
  onPhone(browser, async ({ page }) => {
    await page.goto(appUrl)
    await signIn(page, `bench${Date.now()}@example.com`)
    await page.getByRole('button', { name: searchField }).waitFor()
    // The answers for the home screen are stored a second after they came.
    await page.waitForTimeout(3000)
    return page.context().storageState()
  })

const timeToText = (
  browser: Browser,
  url: string,
  text: string,
  stored?: BrowserContextOptions['storageState'],
) =>
  onPhone(
    browser,
    async ({ page, slowDown }) => {
      await slowDown()
      await page.addInitScript((pattern) => {
        Object.assign(globalThis, { shownAt: probes.whenShown(pattern) })
      }, text)
      await page.goto(url, { waitUntil: 'commit' })
      return page.evaluate<number>('shownAt')
    },
    stored,
  )
