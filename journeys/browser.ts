import { mkdirSync } from 'node:fs'
import { join } from 'node:path'
import { after, before, test } from 'node:test'
import type { Browser, Page } from 'playwright-core'
import { openChromium, phone } from './chromium'

const PICTURES = join(__dirname, 'pictures')

const appUrl = process.env.APP_URL ?? 'http://localhost:8081'

let browser: Browser

before(async () => {
  browser = await openChromium()
})

after(() => browser.close())

/**
 * One way through the app, on a phone-sized page of its own. It fails as well when the app logs an
 * error, and leaves a picture of the moment when it fails.
 */
export function journey(name: string, go: (page: Page) => Promise<void>, expectedError?: RegExp) {
  test(name, { timeout: 300_000 }, async () => {
    const context = await browser.newContext(phone)
    const page = await context.newPage()
    page.setDefaultTimeout(60_000)
    const errors: string[] = []
    page.on('pageerror', (error) => errors.push(String(error)))
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()))
    try {
      await page.goto(appUrl)
      await go(page)
      const surprises = errors.filter((error) => !expectedError?.test(error))
      if (surprises.length > 0) throw new Error(`The app logged errors:\n${surprises.join('\n')}`)
    } catch (failure) {
      mkdirSync(PICTURES, { recursive: true })
      const path = join(PICTURES, `${name.replace(/\W+/g, '-')}.png`)
      await page.screenshot({ path }).catch(() => undefined)
      console.error(`The page as it was then: ${path}`)
      throw failure
    } finally {
      await context.close()
    }
  })
}
