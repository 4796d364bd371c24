import type { Page } from 'playwright-core'
import { signIn } from '../journeys/steps'

/** Signs in and searches, up to the button that shows the results. */
export async function askForResults(page: Page, appUrl: string, search: () => Promise<void>) {
  await page.goto(appUrl)
  await signIn(page, `bench${Date.now()}@example.com`)
  await search()
  return page.getByRole('button', { name: /^Show [\d,]+ properties/ })
}

export async function openResults(page: Page, appUrl: string, search: () => Promise<void>) {
  const button = await askForResults(page, appUrl, search)
  await button.click()
  await page
    .getByRole('link', { name: /, VIC \d+$/ })
    .first()
    .waitFor()
}
