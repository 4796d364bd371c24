import { accessSync, constants, mkdirSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { after, before, test } from 'node:test'
import { type Browser, chromium, type Page } from 'playwright-core'

const PHONE = { width: 375, height: 812 }
const PICTURES = join(__dirname, 'pictures')

const appUrl = process.env.APP_URL ?? 'http://localhost:8081'
const sandboxUrl = process.env.SANDBOX_URL ?? 'http://localhost:8082'

function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']
  const folders: string[] = (process.env.PATH ?? '').split(delimiter)
  for (const path of names.flatMap((name) => folders.map((folder) => join(folder, name)))) {
    try {
      accessSync(path, constants.X_OK)
      return path
    } catch {}
  }
  throw new Error('No Chromium on the PATH. Install one, or name it in CHROMIUM.')
}

let browser: Browser

before(async () => {
  browser = await chromium.launch({
    executablePath: findChromium(),
    // The map needs WebGL, which a machine without a graphics card draws in software.
    args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
  })
})

after(() => browser.close())

/**
 * One way through the app, on a phone-sized page of its own. It fails as well when the app logs an
 * error, and leaves a picture of the moment when it fails.
 */
export function journey(name: string, go: (page: Page) => Promise<void>, expectedError?: RegExp) {
  test(name, { timeout: 90_000 }, async () => {
    const context = await browser.newContext({
      viewport: PHONE,
      deviceScaleFactor: 2,
      hasTouch: true,
      isMobile: true,
    })
    const page = await context.newPage()
    page.setDefaultTimeout(20_000)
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

/** What the sandbox tells about itself, such as the last code sent to an address. */
export async function askSandbox<Answer>(path: string, request?: RequestInit): Promise<Answer> {
  const answer = await fetch(`${sandboxUrl}/sandbox/${path}`, request)
  return (await answer.json()) as Answer
}

export async function signIn(page: Page, email: string) {
  await page.getByLabel('Email address').fill(email)
  await page.getByRole('button', { name: 'Continue with email' }).click()
  await page.getByLabel('First name').fill('Robin')
  await page.getByLabel('Last name').fill('Hart')
  const { code } = await askSandbox<{ code: number }>(`codes/${email}`)
  await page.getByLabel('Verification code').fill(String(code))
  await page.getByRole('button', { name: 'Verify' }).click()
}
