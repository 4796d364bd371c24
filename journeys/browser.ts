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

const post = (path: string, body?: object) =>
  askSandbox(path, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  })

/** Makes the next answers of a path go wrong. */
export const breakAnswers = (fault: { path: string; kind: string; times: number }) =>
  post('faults', fault)

/** Signs in somebody who has used the app for a while, and has saved a few things. */
export async function signIn(page: Page, email: string) {
  await post(`people/${email}/history`)
  await enterCode(page, email)
}

/** Signs up a new user, who is asked for a name and then for what brings them here. */
export async function signUp(page: Page) {
  await enterCode(page, `robin${Date.now()}@example.com`, async () => {
    await page.getByLabel('Enter your first name').fill('Robin')
    await page.getByLabel('Enter your last name').fill('Hart')
  })
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByText('Step 1 of 2').waitFor()
  await page.getByRole('button', { name: 'Close' }).last().click()
}

async function enterCode(page: Page, email: string, beforeCode?: () => Promise<void>) {
  await page.getByRole('button', { name: 'Continue with email' }).click()
  await page.getByLabel('Email address').fill(email)
  await page.getByRole('button', { name: 'Send code' }).click()
  const firstDigit = page.getByLabel('Digit 1 of 4')
  await firstDigit.waitFor()
  await beforeCode?.()
  const { code } = await askSandbox<{ code: number }>(`codes/${email}`)
  await firstDigit.focus()
  await page.keyboard.type(String(code).padStart(4, '0'))
}

/** Searches homes to buy from the home screen, with the filter as it stands. */
export async function searchSuburb(page: Page, suburb: string) {
  await page.getByRole('button', { name: 'Search suburb, school or street' }).click()
  await page.getByPlaceholder('Search suburb, school or street').fill(suburb.slice(0, 5))
  await page.getByText(suburb, { exact: true }).last().click()
  await page.getByRole('button', { name: 'Search', exact: true }).click()
}
