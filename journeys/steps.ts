import type { Page } from 'playwright-core'

export const sandboxUrl = process.env.SANDBOX_URL ?? 'http://localhost:8082'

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
export const breakAnswers = (fault: {
  path: string
  kind: string
  times: number
  status?: number
  message?: string
  seed?: number
  share?: number
}) => post('faults', fault)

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
  await searchRegion(page, suburb)
  await page.getByRole('button', { name: 'Search', exact: true }).click()
}

/** Suburbs can be searched together and wait for a press; a region is searched at once. */
export async function searchRegion(page: Page, region: string) {
  await page.getByRole('button', { name: 'Search suburb, school or street' }).click()
  await page.getByPlaceholder('Search suburb, school or street').fill(region.slice(0, 5))
  await page.getByText(region, { exact: true }).last().click()
}
